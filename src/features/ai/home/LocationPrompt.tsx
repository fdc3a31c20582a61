/*
 * Shows a dark bar that asks for the location permission, with one button that reports to the
 * parent. The parent mounts it when it is needed and decides its height on the page. Nothing is
 * requested here.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface LocationPromptProps {
  /** Its `top` in the parent. */
  style: StyleProp<ViewStyle>;
  /** A notice lies over it, and would cut its words in two. */
  covered: boolean;
  /**
   * Fires on each press. The bar does not hide itself afterwards, so the parent has to unmount it.
   */
  onEnablePress: () => void;
}

/**
 * While covered, the words turn transparent but keep their space, so the bar holds its size and
 * the button its place. The button remains visible and can still be pressed. `style` comes last in
 * the list and so wins over the bar's own values.
 */
export function LocationPrompt({ style, covered, onEnablePress }: LocationPromptProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={[styles.bar, style]}>
      <Text style={[styles.text, covered && styles.hidden]}>开启定位权限，获取精准服务</Text>
      <PressArea margin={8} style={styles.button} onPress={onEnablePress}>
        <Text style={styles.label}>开启</Text>
      </PressArea>
    </View>
  );
}

/**
 * The width leaves s(24) on either side until it reaches its limit. Counting s(n) as n, a layout
 * of 750 gives min(690, 702) = 690, and one of 700 gives 652.
 */
const createStyles = ({ s, layoutWidth }: ScreenScale) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      alignSelf: 'center',
      width: Math.min(s(690), layoutWidth - s(48)),
      minHeight: s(72),
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: s(30),
      paddingRight: s(12),
      borderRadius: s(24),
      backgroundColor: appPalette.inkPlum,
      boxShadow: `0px ${s(8)}px ${s(24)}px rgba(42,36,49,0.24)`,
    },
    text: { flex: 1, fontSize: s(26), lineHeight: s(36), color: appPalette.white },
    hidden: { opacity: 0 },
    button: {
      paddingVertical: s(8),
      paddingHorizontal: s(30),
      borderRadius: s(28),
      backgroundColor: appPalette.white,
    },
    label: { fontSize: s(24), lineHeight: s(34), fontWeight: '700', color: appPalette.violet },
  });
