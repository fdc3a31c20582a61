import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { getAigcClothesAdvice } from '../../../services/api/chat';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import { AdviceCard } from './AdviceCard';
import { HourlyRow } from './HourlyRow';
import { describeNow, FALLBACK_HOURLY_SLOTS } from './hourlySlots';
import { useHourlyWeather } from './useHourlyWeather';

interface AiWeatherDetailScreenProps {
  locationId: string;
  cityText: string;
  /** The day's temperature, shown until the hour's is known. */
  temperatureText: string;
  windText: string;
  /** Shown while the service has given no advice. */
  suggestionText: string;
  onBackPress: () => void;
}

/** The weather now and in the coming hours, and what to wear in it. */
export function AiWeatherDetailScreen({
  locationId,
  cityText,
  temperatureText,
  windText,
  suggestionText,
  onBackPress,
}: AiWeatherDetailScreenProps) {
  const styles = useStyles(createStyles);
  const { slots, loading, failed, reload } = useHourlyWeather(locationId);
  const { temperature, icon, adviceQuestion } = describeNow(slots, { temperatureText, windText });
  const advice = useLatestLoad(
    JSON.stringify(adviceQuestion ?? null),
    async () => adviceQuestion && getAigcClothesAdvice(adviceQuestion),
  );
  const adviceText = advice.value?.trim() || suggestionText.trim();

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <View style={styles.backRow}>
          <PressArea label="返回" margin={12} style={styles.back} onPress={onBackPress}>
            <FigmaImage source={aiAssets.weatherChevronLeft} style={styles.backIcon} />
          </PressArea>
        </View>
        <View style={styles.placeRow}>
          <Text role="heading" numberOfLines={1} style={styles.city}>
            {cityText}
          </Text>
          <FigmaImage source={aiAssets.homeLocation} resizeMode="contain" style={styles.pin} />
          <View style={styles.windChip}>
            <Text style={styles.wind}>↬ {windText}</Text>
          </View>
        </View>
        <View style={styles.now}>
          <FigmaImage source={icon} resizeMode="contain" style={styles.sky} />
          <Text style={styles.temperature}>{temperature}</Text>
        </View>
        <View pointerEvents="none" style={styles.curveArea}>
          <FigmaImage source={aiAssets.weatherTemperatureCurve} resizeMode="contain" style={styles.curve} />
        </View>
        <HourlyRow slots={slots.length > 0 ? slots : FALLBACK_HOURLY_SLOTS} />
        <View style={styles.stateRow}>
          {loading && (
            <ActivityIndicator accessibilityLabel="加载中" size="small" color={appPalette.violet} />
          )}
          {failed && (
            <PressArea margin={12} onPress={reload}>
              <Text style={styles.retry}>天气加载失败，点击重试</Text>
            </PressArea>
          )}
        </View>
        {adviceText !== '' && <AdviceCard text={adviceText} />}
      </ScrollView>
    </View>
  );
}

const createStyles = ({ s, insets, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    page: { flex: 1, ...linearGradient('bottom', ['#BFEFFF', '#EAF8FF 34%', `${appPalette.white} 58%`]) },
    content: {
      alignSelf: 'center',
      width: layoutWidth,
      paddingTop: insets.top + s(22),
      paddingBottom: insets.bottom + s(32),
      paddingHorizontal: s(30),
    },
    backRow: { height: s(82), justifyContent: 'center' },
    back: { width: s(64), height: s(64), marginLeft: -s(12), alignItems: 'center', justifyContent: 'center' },
    backIcon: { width: s(20), height: s(36) },
    placeRow: { height: s(70), flexDirection: 'row', alignItems: 'center', gap: s(8), paddingLeft: s(8) },
    city: { flexShrink: 1, fontSize: s(33), lineHeight: s(46), fontWeight: '700', color: appPalette.inkNavy },
    pin: { width: s(27), height: s(27) },
    windChip: {
      minWidth: s(112),
      height: s(46),
      marginLeft: 'auto',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: s(20),
      borderRadius: s(23),
      backgroundColor: 'rgba(255,255,255,0.7)',
    },
    wind: { fontSize: s(23), lineHeight: s(32), fontWeight: '500', color: appPalette.inkNavy },
    now: { height: s(570), alignItems: 'center', paddingTop: s(132) },
    sky: { width: s(232), height: s(232) },
    temperature: {
      marginTop: s(50),
      fontSize: s(78),
      lineHeight: s(96),
      fontWeight: '900',
      color: appPalette.inkNavy,
    },
    curveArea: { height: s(205), alignItems: 'center', justifyContent: 'center' },
    curve: { width: s(750), height: s(240) },
    stateRow: { height: s(34), alignItems: 'center', justifyContent: 'center' },
    retry: { fontSize: s(24), lineHeight: s(34), color: appPalette.violet },
  });
