/*
 * Draws a shield above two flattened rings, as plain decoration that is hidden from screen readers
 * and lets presses through. It is positioned absolutely, so it adds no height to its parent, which
 * must keep the room free itself. The shield is the last child and therefore covers the rings
 * where they meet.
 */
import { StyleSheet, View } from 'react-native';
import { guardianBadge } from '../../../assets/figma/ai/guardianBadge';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** The shield in its two rings, over the upper edge of its parent. */
export function GuardianBadge() {
  const styles = useStyles(createStyles);
  return (
    <View aria-hidden style={styles.area}>
      <View style={[styles.ring, styles.outerRing]} />
      <View style={[styles.ring, styles.innerRing]} />
      <FigmaImage source={guardianBadge} resizeMode="contain" style={styles.shield} />
    </View>
  );
}

/**
 * The rings have no `left`, so the area's `alignItems` centres them. `perspective` has to stand
 * before `rotateX` in the list, or the tilt would show no depth. At 74 degrees a height shrinks to
 * about 0.28 of itself, so the outer ring's s(128) looks roughly s(35) high.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    area: {
      position: 'absolute',
      top: -s(8),
      width: s(520),
      height: s(336),
      alignSelf: 'center',
      alignItems: 'center',
      pointerEvents: 'none',
    },
    ring: {
      position: 'absolute',
      borderRadius: '50%',
      transform: [{ perspective: 800 }, { rotateX: '74deg' }],
    },
    outerRing: {
      top: s(180),
      width: s(438),
      height: s(128),
      borderWidth: s(6),
      borderColor: 'rgba(176,150,255,0.36)',
    },
    innerRing: {
      top: s(192),
      width: s(362),
      height: s(96),
      borderWidth: s(4),
      borderColor: 'rgba(160,128,255,0.6)',
    },
    shield: { width: s(304), height: s(334) },
  });
