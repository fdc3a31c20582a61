/*
 * Draws a dark pill with a fixed label and passes a press straight to the caller, which does the
 * loading; it holds no state of its own.
 */
import { StyleSheet, Text } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

/** Stands where something couldn't be loaded. */
export function RetryButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles(createStyles);
  return (
    <PressArea style={styles.button} onPress={onPress}>
      <Text style={styles.label}>重新加载</Text>
    </PressArea>
  );
}

/**
 * The radius is half the height, 33 of 66 design units, which rounds the ends fully; change both
 * together.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      height: s(66),
      justifyContent: 'center',
      paddingHorizontal: s(40),
      borderRadius: s(33),
      backgroundColor: appPalette.ink,
    },
    label: { fontSize: s(26), lineHeight: s(36), color: appPalette.white },
  });
