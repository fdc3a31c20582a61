import { useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { nativeDriver } from '../../../../design/motion/nativeDriver';
import { usePanGesture } from '../../../../design/touch/usePanGesture';
import { flyOutMs, isSwipe, stepOfRelease, wrapIndex } from './swipeRules';

/** In card widths. */
const FLY_OUT_DISTANCE = 1.35;
const SPRING = { toValue: 0, stiffness: 210, damping: 22, mass: 0.7, useNativeDriver: nativeDriver };

/**
 * Each card that comes to the front gets an offset of its own. Putting one offset back to 0 would show the old
 * card for a frame, or make the new one jump under a finger that has caught it already.
 *
 * The offset is the native driver's from the start: once that has moved a view, Android lets nothing else move it.
 */
const turnOf = (index: number) => ({
  index,
  offset: new Animated.Value(0, { useNativeDriver: nativeDriver }),
});

/** Which card is in front, and how far the finger has moved it. A move redraws nothing but that. */
export function useDeckGesture(count: number, cardWidth: number) {
  const [shown, setShown] = useState(() => turnOf(0));
  const [touched, setTouched] = useState(false);
  // The finger may move again before the next card has been drawn.
  const turn = useRef(shown);
  const landing = useRef<() => void>(undefined);

  function flyCardOut(step: 1 | -1, vx: number) {
    const { index, offset } = turn.current;
    const land = () => {
      if (landing.current !== land) return;
      landing.current = undefined;
      turn.current = turnOf(wrapIndex(Math.min(index, count - 1) + step, count));
      setShown(turn.current);
    };
    landing.current = land;
    Animated.timing(offset, {
      toValue: -step * FLY_OUT_DISTANCE * cardWidth,
      duration: flyOutMs(vx),
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    }).start(land);
  }

  const springCardBack = () => Animated.spring(turn.current.offset, SPRING).start();

  const panHandlers = usePanGesture({
    disabled: count < 2,
    startsWhen: isSwipe,
    onStart() {
      setTouched(true);
      // A card that is still flying counts as gone: the finger holds the next one.
      landing.current?.();
      turn.current.offset.setValue(0);
    },
    onMove: ({ dx }) => turn.current.offset.setValue(dx),
    onEnd({ dx, vx }, released) {
      const step = released ? stepOfRelease(dx, vx, cardWidth) : 0;
      if (step) flyCardOut(step, vx);
      else springCardBack();
    },
  });

  return { index: Math.min(shown.index, count - 1), offset: shown.offset, touched, panHandlers };
}
