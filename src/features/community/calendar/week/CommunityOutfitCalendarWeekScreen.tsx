import { useLayoutEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../../assets/figma/shared/sharedAssets';
import { useBackKey } from '../../../../design/frame/useBackKey';
import { Notice } from '../../../../design/notice/Notice';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { PressArea } from '../../../../design/touch/PressArea';
import { useStableCallback } from '../../../../design/touch/useStableCallback';
import { useTapGuard } from '../../../../design/touch/useTapGuard';
import { CalendarHeader } from '../CalendarHeader';
import { CommunityOutfitCalendarWeekdayRow } from '../CommunityOutfitCalendarWeekdayRow';
import { LoadingState } from '../LoadingState';
import { WeatherBackground } from '../WeatherBackground';
import { resolveWeatherIconSource } from '../weatherLook';
import { DayActionLayers } from './actions/DayActionLayers';
import { useDayActions } from './actions/useDayActions';
import { CityRow } from './CityRow';
import { CommunityOutfitLogCarousel } from './carousel/CommunityOutfitLogCarousel';
import { LocationMenu } from './places/LocationMenu';
import { LocationNotice } from './places/LocationNotice';
import { RegionPicker } from './places/RegionPicker';
import { usePlaces } from './places/usePlaces';
import { useWeek } from './useWeek';

interface CommunityOutfitCalendarWeekScreenProps {
  /** The day to open on, read once. Empty for today. */
  initialDateValue: string;
  onRecordEnter: (day: string) => void;
  onSwitchViewPress: () => void;
  onBackPress: () => void;
}

/** What was worn in one week, a card for each day. */
export function CommunityOutfitCalendarWeekScreen({
  initialDateValue,
  onRecordEnter,
  onSwitchViewPress,
  onBackPress,
}: CommunityOutfitCalendarWeekScreenProps) {
  const styles = useStyles(createStyles);
  const week = useWeek(initialDateValue);
  const places = usePlaces(week.choosePlace);
  const { actions, deleteNotice } = useDayActions(week.changeDays);
  const { days, selectedIndex, selectedDay } = week;

  // The cards also change without a touch, as when a new place is saved late and the week loads again.
  const shownDay = week.loading || week.missing ? undefined : selectedDay;
  useLayoutEffect(() => actions.closeMenuUnlessOver(shownDay), [actions, shownDay]);

  const closeMenus = useStableCallback(() => {
    actions.closeMenu();
    places.closeMenu();
  });
  useBackKey(() => {
    const isMenuOpen = places.shown === 'menu' || actions.store.getState().opened?.layer === 'menu';
    closeMenus();
    return isMenuOpen;
  });
  const handleDaySelect = useStableCallback((index: number) => {
    closeMenus();
    if (days[index]) week.selectDate(days[index].date);
  });
  const handleMorePress = useStableCallback((index: number) => {
    handleDaySelect(index);
    if (days[index]) actions.openMenu(days[index]);
  });
  const handleAddPress = useStableCallback((index: number) => {
    if (days[index]) onRecordEnter(days[index].date);
  });
  const triesAgain = week.placeStatus === 'failed';
  const tryAgain = () => places.choose(week.location);
  const handleCityPress = useStableCallback(() => {
    actions.closeMenu();
    if (triesAgain) tryAgain();
    else places.toggleMenu();
  });
  // A double tap on the city row must not try again and open the places at once.
  useTapGuard(triesAgain ? 'try again' : 'open the places');

  return (
    <View style={styles.screen}>
      <WeatherBackground code={selectedDay?.weatherIconCode} />
      <CalendarHeader
        backIcon={sharedAssets.communityOutfitBack}
        switchLabel="月视图"
        onBackPress={onBackPress}
        onSwitchViewPress={onSwitchViewPress}
      />
      <CityRow label={week.cityLabel} expanded={places.shown === 'menu'} onPress={handleCityPress} />
      <CommunityOutfitCalendarWeekdayRow
        items={days}
        activeIndex={selectedIndex}
        onItemPress={handleDaySelect}
      />
      <View style={styles.cards}>
        {week.loading && <LoadingState label="穿搭加载中..." style={styles.stateCard} />}
        {week.missing && (
          <PressArea style={[styles.stateCard, styles.failedCard]} onPress={tryAgain}>
            <Text style={styles.failedText}>加载失败，点击重试</Text>
          </PressArea>
        )}
        {!week.loading && !week.missing && (
          <CommunityOutfitLogCarousel
            items={days}
            activeIndex={selectedIndex}
            weatherIcon={resolveWeatherIconSource(selectedDay?.weatherIconCode)}
            onTouchBegin={closeMenus}
            onIndexChange={handleDaySelect}
            onAddPress={handleAddPress}
            onMorePress={handleMorePress}
          />
        )}
        <DayActionLayers actions={actions} days={days} cityName={week.cityName} />
      </View>
      {places.shown === 'menu' && (
        <LocationMenu
          locations={places.locations}
          chosenLabel={week.chosenLabel}
          onLocationPress={places.choose}
          onAddPress={places.openPicker}
        />
      )}
      <RegionPicker
        visible={places.shown === 'picker'}
        notice={places.notice}
        onNotice={places.showNotice}
        onSaved={places.addSaved}
        onClose={places.closePicker}
      />
      <Notice text={deleteNotice} style={styles.deleteNotice} pillStyle={styles.deletePill} />
      {places.shown !== 'picker' && <LocationNotice notice={places.notice} />}
    </View>
  );
}

const createStyles = ({ s, insets, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      overflow: 'hidden',
      paddingTop: insets.top + s(24),
      paddingBottom: insets.bottom + s(24),
    },
    cards: { flex: 1, alignSelf: 'stretch', alignItems: 'center', marginTop: s(28) },
    stateCard: {
      width: Math.round(layoutWidth * 0.84),
      minHeight: s(280),
      borderRadius: s(36),
      backgroundColor: 'rgba(255,255,255,0.72)',
    },
    failedCard: { alignItems: 'center', justifyContent: 'center' },
    failedText: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedWarm },
    deleteNotice: { top: insets.top + s(36) },
    // It lies on the title, which must not shine through.
    deletePill: { paddingHorizontal: s(48), backgroundColor: appPalette.charcoal },
  });
