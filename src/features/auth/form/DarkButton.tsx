import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { TapSeries } from '../../../design/touch/useTapGuard';

interface DarkButtonProps {
  /** What it says. A button that shows something else as `children` keeps the label for screen readers. */
  label: string;
  disabled?: boolean;
  series?: TapSeries;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  children?: ReactNode;
}

/** The dark pill that leads on from page to page before a person has arrived in the app. */
export function DarkButton({ label, disabled, series, style, onPress, children }: DarkButtonProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea
      label={label}
      disabled={disabled}
      series={series}
      style={[styles.button, style]}
      onPress={onPress}
    >
      {children ?? <Text style={styles.label}>{label}</Text>}
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      ...linearGradient('bottom', [appPalette.inkPlum, appPalette.ink]),
      height: s(88),
      borderRadius: s(55),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      boxShadow: `0px ${s(12)}px ${s(28)}px rgba(42, 36, 49, 0.22)`,
    },
    label: { fontSize: s(32), lineHeight: s(44), fontWeight: '700', color: appPalette.white },
  });
