/*
 * Follows the keyboard with an animated value and reports its target as plain state. Each move
 * from `watchKeyboard` is measured in the platform's way, turned into a lift by `keyboardLift`,
 * and then given to both the state and the animation. The spacer hook builds on this with the
 * default spacing and turns the offset into an upward shift.
 */
import { useEffect, useState } from 'react';
import { Animated, Dimensions, Easing, Platform, useAnimatedValue } from 'react-native';
import type { KeyboardMove } from '../../platform/keyboard/types';
import { watchKeyboard } from '../../platform/keyboard/watchKeyboard';
import { useLatest } from '../../platform/react/useLatest';
import { useInsets } from '../../platform/window/window';
import { nativeDriver } from '../motion/nativeDriver';
import {
  coveredOnAndroid,
  type KeyboardSpacing,
  keyboardLift,
  resolveKeyboardHeight,
} from './keyboardSpacing';

const IOS = Platform.OS === 'ios';
const SHOW_MS = IOS ? 250 : 220;
const HIDE_MS = IOS ? 220 : 180;
/**
 * One shared object, so setting it again while the keyboard is hidden changes no state.
 */
const HIDDEN = { keyboardInset: 0, keyboardHeight: 0, isKeyboardVisible: false };

/**
 * How far to lift an input above the keyboard. Bind `keyboardOffset` to a transform, so that the move redraws
 * nothing; `keyboardInset` is where it will end, as a number.
 */
export function useKeyboardOffset({
  minSpacing = 16,
  maxSpacing = 48,
  baseSpacingRatio = 0.025,
  animationEnabled = true,
}: Partial<KeyboardSpacing> & { animationEnabled?: boolean } = {}) {
  const { bottom } = useInsets();
  const keyboardOffset = useAnimatedValue(0);
  const [keyboard, setKeyboard] = useState(HIDDEN);

  const moveTo = (toValue: number, duration: number) => {
    if (!animationEnabled) return keyboardOffset.setValue(toValue);
    const easing = Easing.out(Easing.cubic);
    Animated.timing(keyboardOffset, { toValue, duration, easing, useNativeDriver: nativeDriver }).start();
  };

  const follow = useLatest(({ frame, duration }: KeyboardMove) => {
    if (!frame) {
      setKeyboard(HIDDEN);
      return moveTo(0, duration ?? HIDE_MS);
    }
    // Read at each move, so that a turned or resized window counts with its present size.
    const window = Dimensions.get('window');
    const keyboardHeight = IOS
      ? resolveKeyboardHeight(frame, window.height, Dimensions.get('screen').height)
      : coveredOnAndroid(frame, bottom);
    const spacing = { minSpacing, maxSpacing, baseSpacingRatio };
    // On Android the inset was just added to the height, so subtracting it here would cancel it.
    // On iOS the height includes it: 300 with an inset of 34 lifts by 266 plus the gap.
    const keyboardInset = keyboardLift(keyboardHeight, spacing, window, IOS ? bottom : 0);
    setKeyboard({ keyboardInset, keyboardHeight, isKeyboardVisible: true });
    moveTo(keyboardInset, duration ?? SHOW_MS);
  });
  // `follow.current` is looked up at each move, so new options need no new subscription. What
  // `watchKeyboard` returns serves as the effect's cleanup.
  useEffect(() => watchKeyboard((move) => follow.current(move)), [follow]);

  return { keyboardOffset, ...keyboard };
}

/** The `style` of an `Animated.View` that rises with the keyboard. */
export function useKeyboardSpacer() {
  const { keyboardOffset } = useKeyboardOffset();
  // Built once, so that renders don't create new animated nodes. The factor −1 is needed because a
  // positive `translateY` moves down.
  const [style] = useState(() => ({ transform: [{ translateY: Animated.multiply(keyboardOffset, -1) }] }));
  return { style, keyboardOffset };
}
