/*
 * Checks where a released card leads at a width of 300, which puts the distance threshold at 66
 * points.
 */
import { expect, test } from 'vitest';
import { stepOfRelease } from './swipeRules';

test.each([
  ['a slow drag past a fifth', -70, 0, 1],
  ['a slow drag short of it', -60, -0.2, 0],
  ['a short flick', 10, 0.5, -1],
  ['a long drag to the left that ends with a flick back', -70, 0.9, 1],
])('%s', (_case, dx, vx, step) => {
  expect(stepOfRelease(dx, vx, 300)).toBe(step);
});
