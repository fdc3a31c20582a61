import { StyleSheet, View } from 'react-native';
import { communityAssets } from '../../../../assets/figma/community/communityAssets';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { cardShadow } from '../../../../design/shadow/cardShadow';
import { CommunityOutfitCalendarWeekdayRow } from '../CommunityOutfitCalendarWeekdayRow';
import { LoadingState } from '../LoadingState';
import { WeatherBadge } from '../WeatherBadge';
import { CommunityOutfitCalendarDayCell } from './CommunityOutfitCalendarDayCell';
import type { MonthGridCell } from './monthDays';

interface MonthPanelProps {
  days: readonly MonthGridCell[];
  weatherLabel: string;
  loading: boolean;
  onDayPress: (day: string) => void;
}

const WEEKDAYS = ['日', '一', '二', '三', '四', '五', '六'];

/** The sheet of the month, which hangs from the card above it. */
export function CommunityOutfitMonthPanel({ days, weatherLabel, loading, onDayPress }: MonthPanelProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const cellWidth = Math.floor((s(718) - 2 * s(30)) / 7);
  const weeks = Array.from({ length: days.length / 7 }, (_, week) => days.slice(week * 7, week * 7 + 7));
  // The spinner takes the room of the grid that is coming.
  const height = s(42) + s(18) + weeks.length * (s(98) + s(21)) + s(28) + s(52);
  return (
    <View style={styles.panel}>
      {loading ? (
        <LoadingState label="月历加载中..." style={{ height }} />
      ) : (
        <>
          <CommunityOutfitCalendarWeekdayRow labels={WEEKDAYS} itemWidth={cellWidth} />
          <View style={styles.grid}>
            {weeks.map((week) => (
              <View key={week[0]?.key} style={styles.week}>
                {week.map((cell) => (
                  <CommunityOutfitCalendarDayCell
                    key={cell.key}
                    cell={cell}
                    width={cellWidth}
                    onPress={onDayPress}
                  />
                ))}
              </View>
            ))}
          </View>
          <WeatherBadge
            icon={communityAssets.communityMonthWeatherCloud}
            label={weatherLabel}
            style={styles.badge}
          />
        </>
      )}
      <FigmaImage
        source={communityAssets.communityMonthConnector}
        resizeMode="stretch"
        style={styles.connector}
      />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) => {
  const connectorWidth = Math.round(s(718) * 0.7);
  return StyleSheet.create({
    panel: {
      width: s(718),
      marginTop: s(16),
      paddingTop: s(48),
      paddingBottom: s(32),
      paddingHorizontal: s(30) - 1,
      borderWidth: 1,
      borderColor: appPalette.fill,
      borderRadius: s(32),
      backgroundColor: appPalette.white,
      boxShadow: cardShadow(s, 'low'),
    },
    connector: {
      position: 'absolute',
      top: -s(39),
      left: (s(718) - connectorWidth) / 2,
      width: connectorWidth,
      height: s(60),
    },
    grid: { marginTop: s(18) },
    week: { flexDirection: 'row', justifyContent: 'space-between' },
    badge: { marginTop: s(28), backgroundColor: '#F5F3FB' },
  });
};
