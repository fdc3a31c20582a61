/*
 * Gives the month sheet one fixed look and passes the other props through.
 */
import { communityAssets } from '../../../assets/figma/community/communityAssets';
import { MonthSheet, type MonthSheetLook, type MonthSheetProps } from './MonthSheet';

const look: MonthSheetLook = {
  backdropColor: 'rgba(15,14,17,0.58)',
  handleIcon: communityAssets.communityLookbookDateSheetHandle,
  rowHeight: 94,
  circle: 56,
  dayFontSize: 22,
  labelFontSize: 20,
  weekdayColor: '#B3BCCB',
};

/** The month sheet of the record screen. */
export function CommunityOutfitDatePickerSheet(props: MonthSheetProps) {
  // `look` follows the spread, so nothing in `props` can replace it.
  return <MonthSheet {...props} look={look} />;
}
