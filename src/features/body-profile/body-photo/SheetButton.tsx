/*
 * Draws a full-width button with an optional icon and either a label or a spinner. Its look comes
 * wholly from props: `quiet` swaps the colours, while `busy` blocks presses and puts the spinner
 * in place of the text.
 */
import { ActivityIndicator, StyleSheet, Text } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface SheetButtonProps {
  label: string;
  /**
   * Stays visible while the button is busy; only the label gives way to the spinner.
   */
  icon?: ImageSource;
  /** Grey instead of dark. */
  quiet?: boolean;
  /**
   * The caller must set this back to false when its work ends, because the button has no timer or
   * state of its own.
   */
  busy?: boolean;
  /** The room above it, in design units. */
  gap: number;
  onPress: () => void;
}

/** A button as wide as the sheet. */
export function SheetButton({ label, icon, quiet = false, busy = false, gap, onPress }: SheetButtonProps) {
  // `gap` differs from one use to the next, so it can't live in the shared style sheet. It is
  // scaled here and added last in the style array, which makes it win over the other entries.
  const { s } = useScreenScale();
  const styles = useStyles(createStyles);
  return (
    <PressArea
      disabled={busy}
      style={[styles.button, quiet && styles.quiet, { marginTop: s(gap) }]}
      onPress={onPress}
    >
      {icon && <FigmaImage source={icon} style={styles.icon} />}
      {busy ? (
        <ActivityIndicator accessibilityLabel="正在处理" color={appPalette.white} />
      ) : (
        <Text style={[styles.label, quiet && styles.quietLabel]}>{label}</Text>
      )}
    </PressArea>
  );
}

/**
 * `quiet` and `quietLabel` belong together: one lightens the ground and the other darkens the
 * text, so applying just one would cost the contrast.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      alignSelf: 'stretch',
      height: s(82),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(12),
      borderRadius: s(20),
      backgroundColor: appPalette.ink,
    },
    quiet: { backgroundColor: appPalette.fill },
    icon: { width: s(32), height: s(32) },
    label: { fontSize: s(28), lineHeight: s(38), color: appPalette.white },
    quietLabel: { color: appPalette.ink },
  });
