import { StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../../../../design/palette';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';

export const LOCATION_ADDED = '添加地址成功';

/** A message in the middle of the window. Its parent has to end at the window's foot. */
export function LocationNotice({ text }: { text: string }) {
  const styles = useStyles(createStyles);
  if (!text) return null;
  return (
    <View style={styles.place}>
      <View role="alert" style={styles.box}>
        {text === LOCATION_ADDED && (
          <Text aria-hidden style={styles.check}>
            ✓
          </Text>
        )}
        <Text style={styles.text}>{text}</Text>
      </View>
    </View>
  );
}

const createStyles = ({ s, height }: ScreenScale) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: Math.round(height * 0.56),
      alignItems: 'center',
      pointerEvents: 'none',
    },
    box: {
      alignItems: 'center',
      gap: s(16),
      paddingVertical: s(28),
      paddingHorizontal: s(40),
      borderRadius: s(24),
      backgroundColor: 'rgba(0,0,0,0.76)',
    },
    check: {
      width: s(56),
      overflow: 'hidden',
      borderRadius: s(28),
      fontSize: s(34),
      lineHeight: s(56),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
      backgroundColor: appPalette.white,
    },
    text: { fontSize: s(28), lineHeight: s(40), color: appPalette.white },
  });
