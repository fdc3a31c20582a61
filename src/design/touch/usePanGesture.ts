import { useEffect, useState } from 'react';
import { type GestureResponderEvent, PanResponder, type PanResponderGestureState } from 'react-native';
import { useLatest } from '../../platform/react/useLatest';
import { HOLD_MS, useStrayTapTest } from './useTapGuard';

/** A finger that has travelled so many points drags, and is no tap. */
const DRAG_DISTANCE = 10;

/** In points, and points a millisecond. */
export interface Pan {
  /** Where the finger is, measured from where the view's corner was at the start. */
  x: number;
  y: number;
  /** Its travel since the start. */
  dx: number;
  dy: number;
  vx: number;
  vy: number;
}

interface PanGesture {
  disabled?: boolean;
  /** Leaves taps to the buttons inside, and starts only once the finger's travel passes this test. */
  startsWhen?: (dx: number, dy: number) => boolean;
  onStart?: (pan: Pan) => void;
  onMove?: (pan: Pan) => void;
  /** Once for each start. `released` is false when the system took the touch away, or the view is gone. */
  onEnd?: (pan: Pan, released: boolean) => void;
}

/**
 * Follows one finger, with the callbacks of the latest drawing:
 *
 *     const pan = usePanGesture({ onMove: ({ dx }) => shift.setValue(dx) });
 *     <View style={[styles.card, dragSurface]} {...pan}>
 *
 * For `x` and `y` to be true, everything inside the view needs `pointerEvents="none"`.
 */
export function usePanGesture(gesture: PanGesture) {
  const latest = useLatest(gesture);
  const isStray = useStrayTapTest();
  // One responder for the view's life: a new one would count the travel afresh.
  const [{ panHandlers, cancel }] = useState(() => createResponder(latest, isStray));
  useEffect(() => cancel, [cancel]);
  return panHandlers;
}

function createResponder(
  gesture: { readonly current: PanGesture },
  isStray: (event: GestureResponderEvent) => boolean,
) {
  // Later events measure their location from whatever view is under the finger, so only the first is read.
  let start = { x: 0, y: 0 };
  let held: Pan | undefined;
  /** The second touch of a double tap starts only once it has turned out to be a hold or a drag. */
  let waiting: { first: Pan; timer: ReturnType<typeof setTimeout> } | undefined;

  const follow = ({ dx, dy, vx, vy }: PanResponderGestureState) => {
    held = { x: start.x + dx, y: start.y + dy, dx, dy, vx, vy };
    return held;
  };
  const stopWaiting = () => {
    clearTimeout(waiting?.timer);
    waiting = undefined;
  };
  const begin = (first: Pan) => {
    stopWaiting();
    gesture.current.onStart?.(first);
  };
  const end = (released: boolean) => {
    const last = waiting ? undefined : held;
    stopWaiting();
    held = undefined;
    if (last) gesture.current.onEnd?.(last, released);
  };

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => !gesture.current.disabled && !gesture.current.startsWhen,
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      !gesture.current.disabled && (gesture.current.startsWhen?.(dx, dy) ?? true),
    onPanResponderTerminationRequest: () => false,
    onPanResponderGrant: (event, state) => {
      start = { x: event.nativeEvent.locationX, y: event.nativeEvent.locationY };
      const first = follow(state);
      if (gesture.current.startsWhen || !isStray(event)) begin(first);
      else waiting = { first, timer: setTimeout(() => begin(first), HOLD_MS) };
    },
    onPanResponderMove: (_event, state) => {
      const pan = follow(state);
      if (waiting && Math.hypot(pan.dx, pan.dy) >= DRAG_DISTANCE) begin(waiting.first);
      if (!waiting) gesture.current.onMove?.(pan);
    },
    onPanResponderRelease: () => end(true),
    onPanResponderTerminate: () => end(false),
  });
  return { panHandlers, cancel: () => end(false) };
}
