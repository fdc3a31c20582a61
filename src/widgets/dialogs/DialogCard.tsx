/*
 * Lays a centred card over a dimmed backdrop and puts the caller's content on its background
 * picture. The width follows from the screen and the scale, while the height is only a minimum.
 * Visibility and presses on the backdrop are left to the overlay and the caller.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../assets/imageSource';
import { ModalOverlay } from '../../design/frame/ModalOverlay';
import { FigmaImageBackground } from '../../design/image/FigmaImageBackground';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { calcModalCardWidth } from './modalCardWidth';

interface DialogCardProps {
  /** For screen readers. */
  label: string;
  visible: boolean;
  /** In design units. A longer text makes the card higher. */
  height: number;
  maxWidth?: number;
  /** Stretched over the card. */
  background?: ImageSource;
  /**
   * Applied last, so it can override the card's own look, and even its width and minimum height.
   */
  style?: StyleProp<ViewStyle>;
  onBackdropPress: () => void;
  children: ReactNode;
}

/** The card in the middle of the screen that the wardrobe's dialogs are drawn on. */
export function DialogCard({
  label,
  visible,
  height,
  maxWidth = 600,
  background,
  style,
  onBackdropPress,
  children,
}: DialogCardProps) {
  const { s, scale, layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  // The narrower of two limits wins. At a scale of 0.5 and a `maxWidth` of 600, a layout 375 wide
  // gives min(375 - 30, 300) = 300, and one 300 wide gives 270.
  const width = calcModalCardWidth(layoutWidth, scale, maxWidth);
  return (
    <ModalOverlay
      label={label}
      visible={visible}
      backdropColor="rgba(30,30,30,0.7)"
      onBackdropPress={onBackdropPress}
    >
      <FigmaImageBackground
        source={background}
        resizeMode="stretch"
        style={[styles.card, { width, minHeight: s(height) }, style]}
      >
        {children}
      </FigmaImageBackground>
    </ModalOverlay>
  );
}

/**
 * Without the clipping, the corners of the background picture would cover the rounded ones of the
 * card.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { overflow: 'hidden', borderRadius: s(24), backgroundColor: '#FFFAF6' },
  });
