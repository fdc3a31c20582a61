import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { useLeavingTapGuard } from '../../../design/touch/useTapGuard';

interface SelectionBarProps {
  count: number;
  selectedText: string;
  cancelLabel: string;
  removeLabel: string;
  onCancelPress: () => void;
  onRemovePress: () => void;
}

/** What can be done with the picked garments. */
export function SelectionBar({
  count,
  selectedText,
  cancelLabel,
  removeLabel,
  onCancelPress,
  onRemovePress,
}: SelectionBarProps) {
  const styles = useStyles(createStyles);
  useLeavingTapGuard();
  return (
    <View style={styles.bar}>
      <Text accessibilityLiveRegion="polite" style={styles.line}>
        {selectedText} <Text style={styles.count}>{count}</Text> 件单品
      </Text>
      <View style={styles.buttons}>
        <PressArea style={styles.button} onPress={onCancelPress}>
          <Text style={styles.label}>{cancelLabel}</Text>
        </PressArea>
        <PressArea style={[styles.button, styles.remove]} onPress={onRemovePress}>
          <Text style={[styles.label, styles.removeLabel]}>{removeLabel}</Text>
        </PressArea>
      </View>
    </View>
  );
}

const createStyles = ({ s, insets, width, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    // Across the window, with its content in the screen's column.
    bar: {
      alignSelf: 'center',
      width,
      gap: s(20),
      paddingTop: s(16),
      paddingBottom: insets.bottom + s(34),
      paddingHorizontal: (width - layoutWidth) / 2 + s(24),
      backgroundColor: appPalette.white,
      boxShadow: `0px ${s(-6)}px ${s(20)}px rgba(15,14,17,0.05)`,
    },
    line: { fontSize: s(26), lineHeight: s(36), color: appPalette.inkWarm },
    count: { fontWeight: '600', color: appPalette.violet },
    buttons: { flexDirection: 'row', gap: s(16) },
    button: {
      flex: 1,
      height: s(72),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(36),
      backgroundColor: appPalette.fill,
    },
    remove: { flex: 2, backgroundColor: appPalette.charcoal },
    label: { fontSize: s(28), lineHeight: s(40), fontWeight: '500', color: appPalette.inkWarm },
    removeLabel: { color: appPalette.white },
  });
