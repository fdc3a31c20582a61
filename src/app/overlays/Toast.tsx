/*
 * Shows the app's current message as a coloured card near the top of the screen, redrawn from the
 * toast cells whenever they change.
 */
import { Platform, StyleSheet, Text, View } from 'react-native';
import { appPalette } from '../../design/palette';
import { useCells } from '../coordinator/cells';

export function Toast() {
  const { message, variant, style } = useCells((state) => ({
    message: state.toastMessage,
    variant: state.toastVariant,
    style: state.toastStyle,
  }));
  // With an empty message nothing is mounted, so the cells alone decide whether the band exists.
  if (!message) return null;
  // The band takes no touches, so what lies under it can still be tapped. In the card's style list
  // the later entry wins: "delete" replaces the variant's colour and the card's height, radius and
  // vertical padding.
  return (
    <View
      style={styles.band}
      pointerEvents="none"
      // On the phone `showToast` has it spoken.
      aria-live={Platform.OS === 'web' ? 'polite' : undefined}
    >
      <View style={[styles.card, styles[variant], style === 'delete' && styles.delete]}>
        <Text style={styles.text}>{message}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 72,
    left: 24,
    right: 24,
    alignItems: 'center',
    zIndex: 9999,
    elevation: 9999,
  },
  card: {
    maxWidth: 420,
    minHeight: 44,
    justifyContent: 'center',
    borderRadius: 16,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  info: { backgroundColor: 'rgba(51, 51, 51, 0.94)' },
  success: { backgroundColor: 'rgba(31, 181, 110, 0.94)' },
  error: { backgroundColor: 'rgba(217, 91, 74, 0.94)' },
  delete: { minHeight: 36, borderRadius: 18, paddingVertical: 6, backgroundColor: 'rgba(0,0,0,0.67)' },
  text: { color: appPalette.white, fontSize: 14, lineHeight: 20, fontWeight: '600', textAlign: 'center' },
});
