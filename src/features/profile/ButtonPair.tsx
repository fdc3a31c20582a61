/*
 * Draws two buttons of equal width side by side, cancel at the left and confirm at the right. The
 * caller decides what each press does and when either is disabled; nothing is remembered here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';

interface ButtonPairProps {
  confirmLabel: string;
  /** The confirm button does something that can't be undone. */
  destructive?: boolean;
  /**
   * The two flags are independent, so a dialog can block confirming while cancelling stays
   * possible, or block both during a request.
   */
  cancelDisabled?: boolean;
  confirmDisabled?: boolean;
  onCancelPress: () => void;
  onConfirmPress: () => void;
}

/** The foot of the profile's dialogs: an outlined "取消", and a filled button. */
export function ButtonPair(props: ButtonPairProps) {
  // Destructive swaps the fill colour and nothing else. It asks no further question, so a caller
  // that wants one has to put it before its own action.
  const { confirmLabel, destructive, cancelDisabled, confirmDisabled } = props;
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <PressArea
        disabled={cancelDisabled}
        style={[styles.button, styles.cancel, cancelDisabled && styles.disabled]}
        onPress={props.onCancelPress}
      >
        <Text style={styles.label}>取消</Text>
      </PressArea>
      <PressArea
        disabled={confirmDisabled}
        style={[
          styles.button,
          destructive ? styles.destructive : styles.confirm,
          confirmDisabled && styles.disabled,
        ]}
        onPress={props.onConfirmPress}
      >
        <Text style={[styles.label, styles.confirmLabel]}>{confirmLabel}</Text>
      </PressArea>
    </View>
  );
}

/**
 * The radius is half the height, 40 of 80, which rounds the ends fully. The two numbers have to
 * change together.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: s(24), marginTop: s(40) },
    button: { flex: 1, height: s(80), alignItems: 'center', justifyContent: 'center', borderRadius: s(40) },
    cancel: { borderWidth: 1, borderColor: '#D9D4CF' },
    confirm: { backgroundColor: appPalette.ink },
    destructive: { backgroundColor: appPalette.danger },
    disabled: { opacity: 0.45 },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.inkWarm },
    confirmLabel: { color: appPalette.white },
  });
