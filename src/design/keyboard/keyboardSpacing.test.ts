/*
 * Pins down the arithmetic of the keyboard's cover and of the lift above it, with plain frames and
 * windows and no device.
 */
import { expect, test } from 'vitest';
import { coveredOnAndroid, keyboardLift, resolveKeyboardHeight } from './keyboardSpacing';

test.each([
  { where: 'in a whole window', frame: { height: 252, screenY: 500 }, covered: 300 },
  { where: 'floating', frame: { height: -48, screenY: 752 }, covered: 48 },
  { where: 'below the window', frame: { height: 0, screenY: 400 }, bottomInset: 0, covered: 0 },
])('an Android keyboard $where covers $covered points', ({ frame, bottomInset = 48, covered }) => {
  expect(coveredOnAndroid(frame, bottomInset)).toBe(covered);
});

// The taller of window and screen counts: an upper edge at 496 leaves 800 − 496 = 304, more than
// the reported 280. At 900 the difference is negative, and the height stands.
test.each([
  [{ height: 280 }, 280],
  [{ height: 280, screenY: 496 }, 304],
  [{ height: 280, screenY: 900 }, 280],
  [{ height: -5 }, 0],
  [{}, 0],
])('an iOS keyboard at %j covers %i points', (frame, height) => {
  expect(resolveKeyboardHeight(frame, 776, 800)).toBe(height);
});

const wide = { minSpacing: 12, maxSpacing: 90, baseSpacingRatio: 0.2 };
/**
 * Every device factor is 1 here, so a keyboard of 300 gives a gap of exactly 300 × 0.2 = 60.
 */
const phone = { width: 360, height: 640, scale: 2 };

// The large, dense, tall screen: 200 × 0.2 × 0.9 × 0.95 × 1.1 × 1.15 = 43.26, rounded to 43.
test.each([
  { why: 'no factor', keyboard: 300, window: phone, lift: 300 + 60 },
  { why: 'a tiny keyboard', keyboard: 2, window: phone, lift: 12 + 12 },
  { why: 'the largest gap', keyboard: 600, window: phone, lift: 600 + 90 },
  { why: 'an inset', keyboard: 300, window: phone, inset: 34, lift: 266 + 60 },
  {
    why: 'a large, dense, tall screen',
    keyboard: 200,
    window: { width: 390, height: 844, scale: 3 },
    lift: 200 + 43,
  },
  {
    why: 'a small, coarse, squat screen',
    keyboard: 300,
    window: { width: 300, height: 480, scale: 1 },
    lift: 300 + 61,
  },
  {
    why: 'the largest and densest screen',
    keyboard: 300,
    window: { width: 414, height: 736, scale: 4 },
    lift: 300 + 46,
  },
])('the lift with $why', ({ keyboard, window, inset = 0, lift }) => {
  expect(keyboardLift(keyboard, wide, window, inset)).toBe(lift);
});
