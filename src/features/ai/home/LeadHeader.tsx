/*
 * Shows weather and city on the left and date and occasion on the right, floating over the top of
 * the page. Everything it shows comes in as finished text, and its presses go straight back to the
 * parent. It keeps no state, not even for the occasion list, whose arrow follows `occasionsOpen`.
 * The space it gets depends on the platform and the top inset, which the styles work out.
 */
import { Platform, StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

/**
 * The texts for temperature, city and occasion are also built into the labels of their buttons, so
 * a screen reader hears the current value together with the action.
 */
interface LeadHeaderProps {
  temperatureText: string;
  cityText: string;
  dateText: string;
  occasionName: string;
  /**
   * Turns the arrow by half a circle and is announced as the expanded state. It does not open
   * anything here.
   */
  occasionsOpen: boolean;
  onWeatherPress: () => void;
  /**
   * The button's label announces a new attempt at locating, not a choice of city.
   */
  onCityPress: () => void;
  onOccasionPress: () => void;
}

export function LeadHeader({
  temperatureText,
  cityText,
  dateText,
  occasionName,
  occasionsOpen,
  onWeatherPress,
  onCityPress,
  onOccasionPress,
}: LeadHeaderProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.header}>
      <View style={styles.weather}>
        <PressArea
          label={`天气详情 ${temperatureText}`}
          margin={8}
          style={styles.reading}
          onPress={onWeatherPress}
        >
          <FigmaImage source={aiAssets.homeWeather} resizeMode="contain" style={styles.sky} />
          <Text numberOfLines={1} style={styles.temperature}>
            {temperatureText}
          </Text>
        </PressArea>
        <PressArea
          label={`重新定位 ${cityText}`}
          margin={ROW_MARGIN}
          style={styles.row}
          onPress={onCityPress}
        >
          <Text numberOfLines={1} style={styles.rowText}>
            {cityText}
          </Text>
          <FigmaImage source={aiAssets.homeLocation} resizeMode="contain" style={styles.rowIcon} />
        </PressArea>
      </View>
      <View style={styles.day}>
        <Text style={styles.date}>{dateText}</Text>
        <PressArea
          label={`选择场合 ${occasionName}`}
          aria-expanded={occasionsOpen}
          margin={8}
          style={styles.row}
          onPress={onOccasionPress}
        >
          <Text numberOfLines={1} style={styles.rowText}>
            {occasionName}
          </Text>
          <View style={occasionsOpen && styles.turned}>
            <FigmaImage source={aiAssets.homeSceneArrow} style={styles.rowIcon} />
          </View>
        </PressArea>
      </View>
    </View>
  );
}

/** Not upwards: a press on the temperature is meant for the weather. */
const ROW_MARGIN = { left: 8, right: 8, bottom: 8 };

/**
 * `left` adds half of what the window has beyond the layout, and never less than zero. Counting
 * s(n) as n, a window of 1000 with a layout of 750 gives 125 + 20 = 145. The width is then 750 -
 * 40 = 710, or 410 where the corner is left free, and the floor of 360 takes over on narrow
 * layouts. With a free corner the temperature and date also get smaller type. The reading's height
 * and the date's line height are both 76, which keeps the second rows of the two columns level.
 * Long names shrink and are cut to one line.
 */
const createStyles = ({ s, width, layoutWidth, insets }: ScreenScale) => {
  // A web page that has no status bar over it leaves its upper right corner to its host's controls.
  const freeCorner = Platform.OS === 'web' && insets.top === 0 ? s(300) : 0;
  return StyleSheet.create({
    header: {
      position: 'absolute',
      top: insets.top + s(20),
      left: Math.max(0, (width - layoutWidth) / 2) + s(20),
      width: Math.max(s(360), layoutWidth - s(40) - freeCorner),
      flexDirection: 'row',
      justifyContent: 'space-between',
      gap: s(16),
      paddingTop: s(8),
      paddingHorizontal: s(10),
    },
    weather: { flexShrink: 1, alignItems: 'flex-start' },
    reading: { flexDirection: 'row', alignItems: 'center', gap: s(6), height: s(76) },
    sky: { width: s(78), height: s(68) },
    temperature: {
      fontSize: s(freeCorner ? 40 : 50),
      lineHeight: s(68),
      fontWeight: '700',
      color: appPalette.inkPlum,
    },
    day: { maxWidth: '45%', alignItems: 'flex-end' },
    date: {
      fontSize: s(freeCorner ? 26 : 32),
      lineHeight: s(76),
      fontWeight: '700',
      color: appPalette.inkPlum,
    },
    row: {
      maxWidth: '100%',
      height: s(50),
      flexDirection: 'row',
      alignItems: 'center',
      gap: s(6),
      paddingLeft: s(20),
      paddingRight: s(14),
      borderRadius: s(25),
      backgroundColor: 'rgba(255,255,255,0.5)',
    },
    rowText: {
      flexShrink: 1,
      fontSize: s(26),
      lineHeight: s(36),
      fontWeight: '500',
      color: appPalette.inkPlum,
    },
    rowIcon: { width: s(27), height: s(27) },
    turned: { transform: [{ rotate: '180deg' }] },
  });
};
