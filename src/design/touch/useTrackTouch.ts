import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { clamp } from '../geometry/clamp';
import { type Pan, usePanGesture } from './usePanGesture';

/**
 * Follows a finger along a horizontal track and reports its position as a fraction from 0 to 1:
 *
 *     const touch = useTrackTouch(setFraction);
 *     <View style={[styles.track, dragSurface]} {...touch}>
 *
 * Everything inside the track needs `pointerEvents="none"`.
 */
export function useTrackTouch(onFraction: (fraction: number) => void, onEnd?: () => void) {
  const width = useRef(1);
  const report = ({ x }: Pan) => onFraction(clamp(x / width.current, 0, 1));
  const pan = usePanGesture({ onStart: report, onMove: report, onEnd });

  const onLayout = (event: LayoutChangeEvent) => {
    width.current = Math.max(event.nativeEvent.layout.width, 1);
  };
  return { onLayout, ...pan };
}
