import { type ReactNode, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../../../assets/imageSource';
import { linearGradient } from '../../../../design/gradient/linearGradient';
import { appPalette } from '../../../../design/palette';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { CardPicture } from './CardPicture';

/** In a deck of two, the "other" card is both the next and the previous. */
export type LayerRole = 'front' | 'next' | 'previous' | 'other';

interface DeckLayerProps {
  role: LayerRole;
  image: ImageSource;
  /** How far the front card has been moved, in points. */
  offset: Animated.Value;
  width: number;
  children: ReactNode;
}

/**
 * One card. It stays mounted as its role changes, and with it its picture. Only its buttons take touches: a browser
 * loses a drag when the view that it began on goes.
 */
export function DeckLayer({ role, image, offset, width, children }: DeckLayerProps) {
  const styles = useStyles(createStyles);
  const motion = useMemo(() => motionOf(role, offset, width), [role, offset, width]);
  return (
    <Animated.View pointerEvents={role === 'front' ? 'box-none' : 'none'} style={[styles.layer, motion]}>
      <View pointerEvents="none" style={styles.frame}>
        <CardPicture image={image} />
        <View style={styles.shade} />
      </View>
      {children}
    </Animated.View>
  );
}

/** With the front card to the left, at rest, and to the right. */
const opacities = { front: [1, 1, 1], next: [1, 0, 0], previous: [0, 0, 1], other: [1, 0, 1] };

function motionOf(role: LayerRole, offset: Animated.Value, width: number) {
  const across = (reach: number, outputRange: number[] | string[]) =>
    offset.interpolate({ inputRange: [-reach, 0, reach], outputRange, extrapolate: 'clamp' });
  const opacity = across(0.28 * width, opacities[role]);
  if (role !== 'front') return { opacity, transform: [{ scale: across(width, [1, 0.94, 1]) }] };
  return {
    opacity,
    transform: [
      { translateX: offset },
      { rotate: across(width, ['-7deg', '0deg', '7deg']) },
      { scale: across(width, [0.97, 1, 0.97]) },
    ],
  };
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      borderRadius: s(18),
      boxShadow: `0px ${s(14)}px ${s(36)}px rgba(104,66,128,0.2)`,
      // A browser then moves the painted card, and doesn't paint it again at each frame.
      backfaceVisibility: 'hidden',
    },
    frame: { flex: 1, overflow: 'hidden', borderRadius: s(18), backgroundColor: appPalette.white },
    shade: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: '38%',
      ...linearGradient('bottom', [
        'rgba(48,28,52,0) 44%',
        'rgba(48,28,52,0.12) 57%',
        'rgba(48,28,52,0.48) 76%',
        'rgba(48,28,52,0.78)',
      ]),
    },
  });
