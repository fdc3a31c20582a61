/*
 * Shows a spinner and a line of text on a card over a dimmed backdrop for as long as the parent
 * keeps visible true; it holds no state and gives ModalOverlay no handler for closing.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { EDITOR_COLORS } from './editorColors';

/** Neither a press nor the back key closes it. */
export function SavingOverlay({ visible }: { visible: boolean }) {
  const styles = useStyles(createStyles);
  // The spinner has its own label because it contains no text that a screen reader could read out.
  return (
    <ModalOverlay label="图片保存中" visible={visible} backdropColor="rgba(18,18,18,0.18)">
      <View style={styles.card}>
        <ActivityIndicator accessibilityLabel="保存中" size="large" color={EDITOR_COLORS.accent} />
        <Text style={styles.text}>图片保存中...</Text>
      </View>
    </ModalOverlay>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      gap: s(20),
      paddingVertical: s(40),
      paddingHorizontal: s(56),
      borderRadius: s(28),
      backgroundColor: EDITOR_COLORS.card,
      boxShadow: `0px ${s(8)}px ${s(32)}px ${EDITOR_COLORS.accentBorder}`,
    },
    text: { fontSize: s(28), lineHeight: s(40), color: EDITOR_COLORS.black },
  });
