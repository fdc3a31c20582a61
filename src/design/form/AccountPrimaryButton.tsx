import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { linearGradient } from '../gradient/linearGradient';
import { appPalette } from '../palette';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';
import { PressArea } from '../touch/PressArea';
import type { TapSeries } from '../touch/useTapGuard';

interface AccountPrimaryButtonProps {
  label: string;
  /** In points, or as wide as what holds it. */
  width: number | '100%';
  height?: number;
  /** For a flat one: how far beyond its edges it takes presses, in points. */
  margin?: number;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  series?: TapSeries;
  onPress: () => void;
}

/** The pill of a page's main action. */
export function AccountPrimaryButton({
  label,
  width,
  height,
  margin,
  style,
  disabled = false,
  series,
  onPress,
}: AccountPrimaryButtonProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea
      disabled={disabled}
      margin={margin}
      series={series}
      style={[
        styles.button,
        disabled && styles.disabled,
        { width },
        height !== undefined && { height },
        style,
      ]}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      ...linearGradient('right', [appPalette.amberLight, appPalette.amber]),
      height: s(88),
      borderRadius: s(84),
      alignItems: 'center',
      justifyContent: 'center',
    },
    disabled: linearGradient('right', ['#E8DDCF', '#D8C9B7']),
    label: { fontSize: s(30), lineHeight: s(42), fontWeight: '700', color: appPalette.white },
  });
