/*
 * Fills a `WardrobeDialog` with a single message and gives it a default background. The title,
 * labels, visibility and callbacks pass through untouched.
 */
import { StyleSheet, Text } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { WardrobeDialog } from './WardrobeDialog';

interface WardrobeConfirmModalProps {
  visible: boolean;
  background?: ImageSource;
  title: string;
  message: string;
  cancelLabel?: string;
  confirmLabel?: string;
  onCancelPress: () => void;
  onConfirmPress: () => void;
  onBackdropPress: () => void;
}

/** Asks before a closet, or all that is in it, goes. */
export function WardrobeConfirmModal({
  background = wardrobeClothesAssets.modalDeleteBackground,
  message,
  ...dialog
}: WardrobeConfirmModalProps) {
  const styles = useStyles(createStyles);
  // Labels left out arrive as undefined, so the defaults in `WardrobeDialog` apply. With its
  // margins, a message of two lines brings the content to 31 + 48 + 57 + 88 + 74 + 72 + 48 = 418
  // of the 420 units; a third line would need 462.
  return (
    <WardrobeDialog {...dialog} background={background} height={420}>
      <Text style={styles.message}>{message}</Text>
    </WardrobeDialog>
  );
}

/**
 * The negative margin eats into the card's padding of 40, so text starts 36 units from the edge.
 * Sixteen characters of 32 units need 512.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    message: {
      // The lines reach 6 units beyond their letters on both sides.
      marginTop: s(57),
      marginBottom: s(74),
      // Room for sixteen characters in a line.
      marginHorizontal: -s(4),
      fontSize: s(32),
      lineHeight: s(44),
      fontWeight: '500',
      textAlign: 'center',
      color: appPalette.inkWarm,
    },
  });
