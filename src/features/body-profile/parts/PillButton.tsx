import type { Ref } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, Text, type View, type ViewStyle } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface PillButtonProps {
  ref?: Ref<View>;
  label: string;
  color?: string;
  backgroundColor?: string;
  disabled?: boolean;
  /** A spinner takes the label's place. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** One of two equal buttons, as high as their row. */
export function PillButton({
  ref,
  label,
  color = appPalette.charcoal,
  backgroundColor = appPalette.fill,
  disabled,
  busy = false,
  style,
  onPress,
}: PillButtonProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea
      ref={ref}
      disabled={disabled}
      style={[styles.button, { backgroundColor }, style]}
      onPress={onPress}
    >
      {busy ? (
        <ActivityIndicator accessibilityLabel={`正在${label}`} color={color} />
      ) : (
        <Text style={[styles.label, { color }]}>{label}</Text>
      )}
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: s(46) },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500' },
  });
