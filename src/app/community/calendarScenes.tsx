/*
 * Connects the month and week views of the outfit calendar to the flows that open a record or
 * switch the view. Each scene names its own route when it opens a record, and that origin is what
 * brings the person back to the same view.
 */
import { CommunityOutfitCalendarScreen } from '../../features/community/calendar/month/CommunityOutfitCalendarScreen';
import { CommunityOutfitCalendarWeekScreen } from '../../features/community/calendar/week/CommunityOutfitCalendarWeekScreen';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { useBottomTabs } from '../navigation/useBottomTabs';
import { useGoBack } from '../navigation/useGoBack';
import * as outfitCalendar from './openOutfitCalendar';

export function CalendarMonthScene() {
  const { openOutfitRecord, openOutfitCalendarWeek } = useFlow(outfitCalendar);
  return (
    <CommunityOutfitCalendarScreen
      {...useBottomTabs()}
      onActionPress={(day) => openOutfitRecord('communityOutfitCalendarMonth', day)}
      onSwitchViewPress={openOutfitCalendarWeek}
      onBackPress={useGoBack()}
    />
  );
}

export function CalendarWeekScene() {
  // Serves as the screen's key as well as its first day: when the day changes, the screen is
  // mounted anew and so starts on the new one. An empty value stands for today.
  const day = useCells((state) => state.weekInitialDateValue);
  const { openOutfitRecord, openOutfitCalendarMonth } = useFlow(outfitCalendar);
  return (
    <CommunityOutfitCalendarWeekScreen
      key={day}
      initialDateValue={day}
      onRecordEnter={(date) => openOutfitRecord('communityOutfitCalendarWeek', date)}
      onSwitchViewPress={openOutfitCalendarMonth}
      onBackPress={useGoBack()}
    />
  );
}
