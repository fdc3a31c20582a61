/*
 * Draws a round button at a place the caller gives, over whatever its parent holds. The scaled
 * styles give size, shape and a default left edge; `top`, `zIndex` and `left` are laid over them,
 * and `style` comes last and can override them all. Its content is either the caller's children or
 * a picture.
 */
import type { ReactNode } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { sharedAssets } from '../../assets/figma/shared/sharedAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../image/FigmaImage';
import type { ScreenScale } from '../scale/createScreenScale';
import { useStyles } from '../scale/useStyles';
import { PressArea } from '../touch/PressArea';

interface WardrobeBackButtonProps {
  /** In points, from the top and the left of the parent. */
  top: number;
  /**
   * Left out, it is `s(30)` from the styles. A 0 counts as given and puts the button at the very
   * edge.
   */
  left?: number;
  zIndex?: number;
  icon?: ImageSource;
  style?: StyleProp<ViewStyle>;
  /**
   * Only reaches the built-in picture or `icon`; children bring their own look.
   */
  iconStyle?: StyleProp<ImageStyle>;
  /** Drawn instead of the picture. */
  children?: ReactNode;
  onPress: () => void;
}

/** The round back button that floats over a screen without a title bar. */
export function WardrobeBackButton({
  top,
  left,
  zIndex = 3,
  icon = sharedAssets.navBack,
  style,
  iconStyle,
  children,
  onPress,
}: WardrobeBackButtonProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea
      label="返回"
      margin={12}
      style={[styles.button, { top, zIndex }, left !== undefined && { left }, style]}
      pressedStyle={styles.pressed}
      onPress={onPress}
    >
      {children ?? <FigmaImage source={icon} style={[styles.icon, iconStyle]} resizeMode="contain" />}
    </PressArea>
  );
}

/**
 * The radius of 26 is half of 52, which makes the circle: a `style` that changes the size has to
 * change the radius too.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      left: s(30),
      width: s(52),
      height: s(52),
      borderRadius: s(26),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(255,255,255,0.88)',
      boxShadow: `0px ${s(8)}px ${s(16)}px rgba(145,131,214,0.24)`,
    },
    pressed: { opacity: 0.82, transform: [{ scale: 0.98 }] },
    icon: { width: s(28), height: s(36) },
  });
