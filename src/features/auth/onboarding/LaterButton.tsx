/*
 * Shows a text label as a faint, centred button and passes its press to the caller, with no state
 * of its own.
 */
import { StyleSheet, Text } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface LaterButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The quiet button that skips a step. */
export function LaterButton({ label, disabled, onPress }: LaterButtonProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea disabled={disabled} style={styles.button} onPress={onPress}>
      <Text style={styles.label}>{label}</Text>
    </PressArea>
  );
}

/**
 * The opacity is the same whether the button is disabled or not, so it doesn't tell the two apart.
 * The padding widens the area that takes the press.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: { alignSelf: 'center', marginTop: s(24), padding: s(16), opacity: 0.5 },
    label: { fontSize: s(28), lineHeight: s(40), color: appPalette.inkPlum },
  });
