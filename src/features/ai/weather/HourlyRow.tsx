import { StyleSheet, Text, View } from 'react-native';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { currentSlot, type HourlyWeatherSlot } from './hourlySlots';

export function HourlyRow({ slots }: { slots: HourlyWeatherSlot[] }) {
  const styles = useStyles(createStyles);
  const now = currentSlot(slots);
  return (
    <View role="list" style={styles.row}>
      {slots.map((slot) => (
        <View
          key={slot.key}
          accessible
          role="listitem"
          aria-label={[slot.time, slot.weatherText, slot.temperature].filter(Boolean).join(' ')}
          style={[styles.card, slot === now ? styles.now : styles.later]}
        >
          <Text numberOfLines={1} style={[styles.time, slot === now && styles.nowTime]}>
            {slot.time}
          </Text>
          {slot.icon ? (
            <FigmaImage source={slot.icon} resizeMode="contain" style={styles.icon} />
          ) : (
            <View style={[styles.icon, styles.noIcon]} />
          )}
          <Text numberOfLines={1} style={styles.temperature}>
            {slot.temperature}
          </Text>
        </View>
      ))}
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { height: s(214), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    card: {
      width: s(112),
      height: s(192),
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(18),
      borderRadius: s(18),
    },
    now: {
      ...linearGradient('bottom', ['#A9DEFF', '#DDF1FF']),
      boxShadow: `0px ${s(8)}px ${s(20)}px rgba(74,150,226,0.22)`,
    },
    later: linearGradient('bottom', ['#E6F4FF', '#F4FAFF']),
    time: { fontSize: s(27), lineHeight: s(34), color: '#586A83' },
    nowTime: { fontWeight: '700', color: appPalette.inkNavy },
    icon: { width: s(54), height: s(54) },
    noIcon: { borderRadius: s(27), backgroundColor: 'rgba(255,255,255,0.7)' },
    temperature: { fontSize: s(31), lineHeight: s(36), fontWeight: '800', color: appPalette.inkNavy },
  });
