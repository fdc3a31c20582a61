/*
 * Draws the cancel and confirm buttons side by side and passes their presses to the caller. The
 * tone decides the size of the pills, the gap between them and the colours of the right one, while
 * the left one keeps its colours in both tones.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

interface DialogButtonsProps {
  cancelLabel: string;
  confirmLabel: string;
  /** What the right button does: something that can't be undone, or anything else. */
  tone: 'destructive' | 'plain';
  confirmDisabled?: boolean;
  onCancelPress: () => void;
  onConfirmPress: () => void;
}

/** Two equal pills at the foot of a dialog. */
export function DialogButtons({
  cancelLabel,
  confirmLabel,
  tone,
  confirmDisabled = false,
  onCancelPress,
  onConfirmPress,
}: DialogButtonsProps) {
  const styles = useStyles(createStyles);
  // The base styles are those of the destructive tone. The plain tone overrides them, with pills
  // of 72 instead of 66 and a gap of 24 instead of 28.
  const plain = tone === 'plain';
  // Later entries of a style array win, so the disabled fill has to stay last to replace the fill
  // of either tone. The label keeps the colour of its tone.
  return (
    <View style={[styles.row, plain && styles.plainRow]}>
      <PressArea style={[styles.pill, plain && styles.plainPill]} onPress={onCancelPress}>
        <Text style={styles.cancelLabel}>{cancelLabel}</Text>
      </PressArea>
      <PressArea
        disabled={confirmDisabled}
        style={[
          styles.pill,
          plain ? [styles.plainPill, styles.plainConfirm] : styles.destructiveConfirm,
          confirmDisabled && styles.disabledConfirm,
        ]}
        onPress={onConfirmPress}
      >
        <Text style={plain ? styles.plainLabel : styles.destructiveLabel}>{confirmLabel}</Text>
      </PressArea>
    </View>
  );
}

/**
 * The radius of 36 is half the height of a plain pill and more than half that of a lower one, so
 * the ends are fully round in both tones.
 */
const createStyles = ({ s }: ScreenScale) => {
  // `as const` keeps the weight as the literal '500'. As a plain string it wouldn't fit the type
  // of a text style.
  const label = { fontSize: s(28), lineHeight: s(40), fontWeight: '500' } as const;
  return StyleSheet.create({
    row: { flexDirection: 'row', gap: s(28) },
    plainRow: { gap: s(24) },
    pill: {
      flex: 1,
      height: s(66),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(36),
      backgroundColor: appPalette.fill,
    },
    plainPill: { height: s(72) },
    plainConfirm: { backgroundColor: appPalette.ink },
    destructiveConfirm: { backgroundColor: '#FFE3E0' },
    disabledConfirm: { backgroundColor: '#D9D4CF' },
    cancelLabel: { ...label, color: appPalette.inkWarm },
    plainLabel: { ...label, color: appPalette.white },
    destructiveLabel: { ...label, color: appPalette.danger },
  });
};
