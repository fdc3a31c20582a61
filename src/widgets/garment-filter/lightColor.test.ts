/*
 * Checks both hex forms around the limit of 208, and unreadable digits, which give `NaN` and so
 * never pass it.
 */
import { expect, test } from 'vitest';
import { isLightColor } from './lightColor';

test.each([
  ['#FFF', true],
  ['#D5D5D5', true],
  ['#E8DCC8', true],
  // Exactly the limit.
  ['#D0D0D0', false],
  ['#D4C4A9', false],
  ['rgba(255,255,255,1)', false],
  ['#zzffff', false],
])('%s is light: %s', (color, light) => {
  expect(isLightColor(color)).toBe(light);
});
