/*
 * Draws one choice in a row as a pressable glyph with a label below it. It keeps no selection of
 * its own: the parent passes that in, and colours the glyph it hands over as children, for which
 * glyphColor gives the matching shade.
 */
import type { ReactNode } from 'react';
import { type PressableProps, StyleSheet, Text, View } from 'react-native';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { EDITOR_COLORS } from './editorColors';

interface ToolOptionProps extends Pick<PressableProps, 'role' | 'aria-checked' | 'disabled'> {
  label: string;
  /**
   * Changes only the label's colour. A screen reader learns of the choice from aria-checked, so
   * the two must be passed together.
   */
  selected: boolean;
  /** Of the box around the glyph, in points. */
  iconHeight: number;
  /**
   * Reaches PressArea with the rest of the props, as role and disabled do.
   */
  onPress: () => void;
  children: ReactNode;
}

export const glyphColor = (selected: boolean) => (selected ? EDITOR_COLORS.black : EDITOR_COLORS.quietGlyph);

/** A glyph above its label. The options of a row share its width. */
export function ToolOption({ label, selected, iconHeight, children, ...area }: ToolOptionProps) {
  const styles = useStyles(createStyles);
  // The icon height is used as given, so the caller scales it first. Equal heights keep the labels
  // of a row level.
  return (
    <PressArea {...area} style={styles.option}>
      <View style={[styles.icon, { height: iconHeight }]}>{children}</View>
      <Text style={[styles.label, selected && styles.selected]}>{label}</Text>
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    option: { flex: 1, alignItems: 'center', gap: s(8) },
    icon: { alignItems: 'center', justifyContent: 'center' },
    label: { fontSize: s(28), lineHeight: s(40), color: EDITOR_COLORS.secondaryText },
    selected: { color: EDITOR_COLORS.black },
  });
