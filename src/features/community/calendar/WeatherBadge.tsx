import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

interface WeatherBadgeProps {
  icon: ImageSource;
  label: string;
  style: StyleProp<ViewStyle>;
}

/** A day's temperatures in a pill. */
export function WeatherBadge({ icon, label, style }: WeatherBadgeProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.badge, style]}>
      <FigmaImage source={icon} resizeMode="contain" style={styles.icon} />
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    badge: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      gap: s(10),
      height: s(52),
      paddingHorizontal: s(24),
      borderRadius: s(26),
    },
    icon: { width: s(26), height: s(26) },
    label: { fontSize: s(22), lineHeight: s(32), fontWeight: '500', color: appPalette.charcoal },
  });
