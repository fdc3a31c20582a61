/*
 * Lays out a centred question card over a dimmed backdrop: title, message, then whatever the
 * caller passes as children. It holds no state and never hides itself; the caller must react to
 * `onClose` and to its own buttons by changing `visible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ModalOverlay } from '../../../design/frame/ModalOverlay';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { calcModalCardWidth } from '../../../widgets/dialogs/modalCardWidth';

interface QuestionDialogProps {
  visible: boolean;
  /**
   * Used twice, as the visible heading and as the label of the overlay, so it should make sense
   * when read without the message.
   */
  title: string;
  message: string;
  /** The backdrop and the back key. */
  onClose: () => void;
  /** Its buttons, and what else stands under the message. */
  children: ReactNode;
}

export function QuestionDialog({ visible, title, message, onClose, children }: QuestionDialogProps) {
  const styles = useStyles(createStyles);
  return (
    <ModalOverlay
      label={title}
      visible={visible}
      fadesContent
      backdropColor="rgba(0,0,0,0.45)"
      onBackdropPress={onClose}
    >
      <View style={styles.card}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.message}>{message}</Text>
        {children}
      </View>
    </ModalOverlay>
  );
}

/**
 * No height is set, so the card grows with its message and children. `paddingTop` takes precedence
 * over `padding`, giving 48 units above the title and 40 on the other sides.
 */
const createStyles = ({ s, width, scale }: ScreenScale) =>
  StyleSheet.create({
    card: {
      width: calcModalCardWidth(width, scale, 620),
      padding: s(40),
      paddingTop: s(48),
      borderRadius: s(32),
      backgroundColor: appPalette.white,
    },
    title: {
      fontSize: s(34),
      lineHeight: s(48),
      fontWeight: '700',
      textAlign: 'center',
      color: appPalette.ink,
    },
    message: {
      marginTop: s(20),
      paddingHorizontal: s(30),
      fontSize: s(26),
      lineHeight: s(40),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
  });
