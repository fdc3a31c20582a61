/*
 * Checks the pure arithmetic behind the reordering of closets: which slot a row belongs to, how
 * keys move, and when the list scrolls by itself. No component is rendered; a drag is played as a
 * series of finger heights.
 */
import { describe, expect, test } from 'vitest';
import { autoScrollStep, inDraggedOrder, moveFinger, moveKey, restFinger, slotAt } from './reorder';

// Rows are 100 high and the first one is no slot, so 250 gives floor(2.5) - 1 = 1. 999 would give
// 8 and is held at 3, the last slot.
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
  // `reduce` also passes an index, which `moveFinger` ignores.
  const stepAfter = (from: number, ...way: number[]) =>
    autoScrollStep(way.reduce(moveFinger, restFinger(from)), 600, 80);

  // At 40 the finger is halfway into the edge of 80: -(1 + 7 * 0.5) = -4.5.
  test.each([
    [300, 0],
    [80, 0],
    [40, -4.5],
    [0, -8],
    [-80, -15],
    [560, 4.5],
    [600, 8],
  ])('with the finger dragged to %i of 600: %d', (finger, step) => {
    expect(stepAfter(300, finger)).toBeCloseTo(step);
  });

  // Only the sign counts here. 560, 564, 556 ends at its own highest point, so it has strayed 0
  // towards the edge and nothing scrolls.
  test.each([
    ['a low row is only lifted', [560, 564, 556], 0],
    ['it is taken on to the edge', [560, 590], 1],
    ['it comes back from there', [560, 590, 560], 0],
    ['it is taken up, and down again', [560, 300, 540], 1],
    ['a high row is only lifted', [40, 36, 44], 0],
    ['it is taken on to the edge', [40, 10], -1],
    ['it comes back from there', [40, 10, 40], 0],
    ['it is taken down, and up again', [40, 300, 60], -1],
  ] as const)('%s %j: %i', (_what, [from, ...way], direction) => {
    expect(Math.sign(stepAfter(from, ...way))).toBe(direction);
  });
});
