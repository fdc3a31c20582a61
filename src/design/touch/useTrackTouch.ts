import { useEffect, useMemo, useRef, useState } from 'react';
import { type LayoutChangeEvent, PanResponder } from 'react-native';

/**
 * Follows a finger along a horizontal track and reports its position as a fraction from 0 to 1:
 *
 *     const touch = useTrackTouch(setFraction);
 *     <View style={[styles.track, dragSurface]} {...touch}>
 *
 * Everything inside the track needs `pointerEvents="none"`.
 */
export function useTrackTouch(onFraction: (fraction: number) => void) {
  const [width, setWidth] = useState(1);
  const report = useRef((_x: number) => {});
  useEffect(() => {
    report.current = (x) => onFraction(Math.min(Math.max(x / width, 0), 1));
  });

  const touch = useMemo(() => {
    // Later events measure locationX from whatever view is under the finger, so only the first is read.
    let start = 0;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (event) => {
        start = event.nativeEvent.locationX;
        report.current(start);
      },
      onPanResponderMove: (_event, { dx }) => report.current(start + dx),
    });
  }, []);

  const onLayout = (event: LayoutChangeEvent) => setWidth(Math.max(event.nativeEvent.layout.width, 1));
  return { onLayout, ...touch.panHandlers };
}
