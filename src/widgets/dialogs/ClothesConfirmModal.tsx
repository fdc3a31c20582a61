/*
 * Fills the shared dialog card with a title, an optional message and a pair of buttons in the
 * destructive tone. The texts, the background and the width have defaults, so a caller needs to
 * pass only `visible` and the three handlers. It keeps no state: presses go straight to the
 * caller, who also decides when the card disappears.
 */
import { StyleSheet, Text } from 'react-native';
import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../assets/imageSource';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { DialogButtons } from './DialogButtons';
import { DialogCard } from './DialogCard';

interface ClothesConfirmModalProps {
  visible: boolean;
  background?: ImageSource;
  title?: string;
  /** Without one the card is lower. */
  message?: string;
  cancelLabel?: string;
  confirmLabel?: string;
  confirmDisabled?: boolean;
  /** In design units. */
  maxWidth?: number;
  onCancelPress: () => void;
  /**
   * Pressing doesn't hide the card by itself; the caller has to turn `visible` off.
   */
  onConfirmPress: () => void;
  onBackdropPress: () => void;
}

/** Asks before garments or outfits are deleted. */
export function ClothesConfirmModal({
  visible,
  background = wardrobeClothesAssets.modalDeleteBackground,
  title = '确认',
  message = '确定要执行吗？',
  cancelLabel = '取消',
  confirmLabel = '确定',
  confirmDisabled,
  maxWidth = 520,
  onCancelPress,
  onConfirmPress,
  onBackdropPress,
}: ClothesConfirmModalProps) {
  const styles = useStyles(createStyles);
  // Leaving `message` out brings in the default text. Only an empty or blank string drops the
  // message: "  " trims to "" and gives a card of 270 instead of 330.
  const hasMessage = message.trim() !== '';
  return (
    <DialogCard
      label={title}
      visible={visible}
      height={hasMessage ? 330 : 270}
      maxWidth={maxWidth}
      background={background}
      style={styles.card}
      onBackdropPress={onBackdropPress}
    >
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {hasMessage && <Text style={styles.message}>{message}</Text>}
      <DialogButtons
        tone="destructive"
        cancelLabel={cancelLabel}
        confirmLabel={confirmLabel}
        confirmDisabled={confirmDisabled}
        onCancelPress={onCancelPress}
        onConfirmPress={onConfirmPress}
      />
    </DialogCard>
  );
}

/**
 * The message is 16.5 × 26 = 429 units wide, and the side paddings take 80. It therefore fits the
 * default card of 520, but a `maxWidth` below 509 would be too narrow for it.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      justifyContent: 'space-between',
      paddingTop: s(56),
      paddingBottom: s(36),
      paddingHorizontal: s(40),
    },
    title: {
      marginBottom: s(24),
      fontSize: s(32),
      lineHeight: s(44),
      fontWeight: '500',
      textAlign: 'center',
      color: appPalette.ink,
    },
    message: {
      marginBottom: s(28),
      // Sixteen characters a line at every scale. With one or two more, some messages leave a lone one on the next.
      alignSelf: 'center',
      width: 16.5 * s(26),
      fontSize: s(26),
      lineHeight: s(38),
      textAlign: 'center',
      color: appPalette.mutedWarm,
    },
  });
