/*
 * Draws a pressable pill with a centred label, either filled with a gradient or outlined. Sizes
 * come in as design units and are scaled here, so callers pass plain numbers and not the result of
 * `s`.
 */
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { linearGradient } from '../../../design/gradient/linearGradient';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface ClothesActionButtonProps {
  label: string;
  variant?: 'primary' | 'outline';
  /** In design units. */
  width: number;
  height?: number;
  labelSize?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * Has to be passed even when there is nothing to do, so that a caller can't forget it by
   * accident; `undefined` must be written out.
   */
  onPress: (() => void) | undefined;
}

/** The pill of the wardrobe's dialogs and action bars. */
export function ClothesActionButton({
  label,
  variant = 'primary',
  width,
  height = 68,
  labelSize = 28,
  style,
  onPress,
}: ClothesActionButtonProps) {
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  const outline = variant === 'outline';
  // Later styles win: the caller's `style` comes last and can override the size and the variant.
  // The font size is set inline because it depends on a prop, which `createStyles` doesn't see.
  return (
    <PressArea
      style={[
        styles.button,
        { width: s(width), height: s(height) },
        outline ? styles.outline : styles.primary,
        style,
      ]}
      onPress={onPress}
    >
      <Text style={[styles.label, { fontSize: s(labelSize) }, outline && styles.outlineLabel]}>{label}</Text>
    </PressArea>
  );
}

/**
 * A radius of 60 is more than half of the default height of 68, so the ends are fully round; that
 * holds up to a height of 120.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: s(60),
    },
    primary: linearGradient('right', [appPalette.amberLight, appPalette.amber]),
    outline: { borderWidth: 1, borderColor: appPalette.hintWarm },
    label: { fontWeight: '500', color: appPalette.white },
    outlineLabel: { color: appPalette.hintWarm },
  });
