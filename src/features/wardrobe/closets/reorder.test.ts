import { describe, expect, test } from 'vitest';
import { autoScrollStep, inDraggedOrder, moveKey, slotAt } from './reorder';

test.each([
  [-50, 0],
  [99, 0],
  [250, 1],
  [299, 1],
  [300, 2],
  [999, 3],
])('a centre at %i belongs to slot %i of four', (centre, slot) => {
  expect(slotAt(centre, 100, 4)).toBe(slot);
});

test.each([
  ['a', 2, 'bca'],
  ['c', 0, 'cab'],
  ['b', 1, 'abc'],
])('%s moves to slot %i', (key, slot, expected) => {
  expect(moveKey(['a', 'b', 'c'], key, slot).join('')).toBe(expected);
});

test('closets that change during a drag keep its order; new ones come last, lost ones are gone', () => {
  const items = ['a', 'new', 'c'].map((key) => ({ key, count: 7 }));
  expect(inDraggedOrder(items, ['c', 'b', 'a'])).toEqual([items[2], items[0], items[1]]);
});

describe('the list scrolls by itself', () => {
  test.each([
    [300, 0],
    [80, 0],
    [40, -4.5],
    [0, -8],
    [-80, -15],
    [560, 4.5],
    [600, 8],
  ])('with the finger at %i of 600: %d', (finger, step) => {
    expect(autoScrollStep(finger, 600, 80)).toBeCloseTo(step);
  });
});
