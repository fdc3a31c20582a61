/*
 * Draws a dark pill with a fixed caption and passes its press to the parent.
 */
import { StyleSheet, Text } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

/** On the garment's picture and on every outfit card. */
export function TryOnPill({ fontSize, onPress }: { fontSize: number; onPress: () => void }) {
  // The caller gives the font size already scaled, as `HeroCard` does with s(26). It is applied as
  // it is; scaling it here would apply the factor twice.
  const styles = useStyles(createStyles);
  return (
    <PressArea style={styles.pill} onPress={onPress}>
      <Text style={[styles.label, { fontSize }]}>试穿</Text>
    </PressArea>
  );
}

/**
 * The line height stays at s(36) whatever font size is passed, so the caption keeps its place in
 * the s(60) pill.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    pill: {
      minWidth: s(158),
      height: s(60),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(30),
      backgroundColor: appPalette.ink,
    },
    label: { lineHeight: s(36), fontWeight: '500', color: appPalette.white },
  });
