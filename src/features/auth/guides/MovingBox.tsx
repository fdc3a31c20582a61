import { type ReactNode, useMemo } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';

/** A box at one end of its way. Lengths in points, the rotation in degrees. */
export interface BoxLayout {
  left: number;
  top: number;
  width: number;
  height: number;
  borderRadius: number;
  rotate: number;
}

interface MovingBoxProps {
  /** From 0 to 1. */
  progress: Animated.Value;
  /** `from` and `to` must be the same objects at every render. */
  from: BoxLayout;
  to: BoxLayout;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function MovingBox({ progress, from, to, style, children }: MovingBoxProps) {
  const layout = useMemo(() => createAnimatedLayout(progress, from, to), [progress, from, to]);
  return <Animated.View style={[style, layout]}>{children}</Animated.View>;
}

function createAnimatedLayout(progress: Animated.Value, from: BoxLayout, to: BoxLayout) {
  const between = (part: keyof BoxLayout) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from[part], to[part]] });
  const rotate = progress.interpolate({
    inputRange: [0, 1],
    outputRange: [`${from.rotate}deg`, `${to.rotate}deg`],
  });
  return {
    position: 'absolute',
    left: between('left'),
    top: between('top'),
    width: between('width'),
    height: between('height'),
    borderRadius: between('borderRadius'),
    transform: [{ rotate }],
  } as const;
}
