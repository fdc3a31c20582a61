import { useMemo } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { communityAssets } from '../../../../assets/figma/community/communityAssets';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../../design/scale/tokens';
import { useStyles } from '../../../../design/scale/useStyles';
import { BottomTabBar } from '../../../../design/tab-bar/BottomTabBar';
import type { BottomTabKey } from '../../../../design/tab-bar/tabs';
import { CalendarHeader } from '../CalendarHeader';
import { WeatherBackground } from '../WeatherBackground';
import { CommunityOutfitCalendarMonthSwitcher } from './CommunityOutfitCalendarMonthSwitcher';
import { CommunityOutfitMonthPanel } from './CommunityOutfitMonthPanel';
import { useMonth } from './useMonth';

interface CommunityOutfitCalendarScreenProps {
  activeBottomTab: BottomTabKey;
  /** With the pressed day. */
  onActionPress: (day: string) => void;
  onSwitchViewPress: () => void;
  onTabPress: (tab: BottomTabKey) => void;
  onBackPress: () => void;
}

/** What was worn, month by month. */
export function CommunityOutfitCalendarScreen({
  activeBottomTab,
  onActionPress,
  onSwitchViewPress,
  onTabPress,
  onBackPress,
}: CommunityOutfitCalendarScreenProps) {
  const styles = useStyles(createStyles);
  const month = useMonth();
  // Paging through the months leaves the bar alone.
  const tabBar = useMemo(
    () => (
      <BottomTabBar
        activeKey={activeBottomTab}
        inactiveLabelColor={appPalette.mutedWarm}
        onTabPress={onTabPress}
      />
    ),
    [activeBottomTab, onTabPress],
  );
  return (
    <View style={styles.screen}>
      <WeatherBackground code={month.weatherCode} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <CalendarHeader
          backIcon={communityAssets.communityLogHeaderBack}
          switchLabel="周视图"
          onBackPress={onBackPress}
          onSwitchViewPress={onSwitchViewPress}
        />
        <View style={styles.card}>
          <Text style={styles.todayPill}>今天</Text>
          <CommunityOutfitCalendarMonthSwitcher
            label={month.label}
            onPrevPress={() => month.moveBy(-1)}
            onNextPress={() => month.moveBy(1)}
          />
        </View>
        <CommunityOutfitMonthPanel
          days={month.days}
          weatherLabel={month.weatherLabel}
          loading={month.loading}
          onDayPress={onActionPress}
        />
      </ScrollView>
      {tabBar}
    </View>
  );
}

const createStyles = (screen: ScreenScale) => {
  const { s, insets } = screen;
  return StyleSheet.create({
    screen: { flex: 1 },
    content: {
      alignItems: 'center',
      paddingTop: insets.top + s(24),
      paddingBottom: calcBottomTabPadding(screen, 24),
    },
    card: {
      justifyContent: 'center',
      width: s(718),
      height: s(168),
      marginTop: s(48),
      overflow: 'hidden',
      borderRadius: s(32),
      backgroundColor: 'rgba(255,255,255,0.86)',
    },
    todayPill: {
      position: 'absolute',
      top: 0,
      left: 0,
      paddingHorizontal: s(30),
      borderBottomRightRadius: s(26),
      fontSize: s(24),
      lineHeight: s(52),
      fontWeight: '500',
      color: appPalette.white,
      backgroundColor: appPalette.violet,
    },
  });
};
