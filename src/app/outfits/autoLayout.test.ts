import { expect, test } from 'vitest';
import { resolveOutfitCanvasAutoLayout } from './autoLayout';

test.each([
  [1, '148,250'],
  [3, '126,142 195,503 220,875'],
  [5, '-61,90 357,90 -61,360 357,360 148,650'],
  [7, '-61,90 357,90 -61,360 357,360 -61,650 357,650 148,650'],
])('%i garments on the tall card, none below its foot', (count, places) => {
  const { side, offsets } = resolveOutfitCanvasAutoLayout(count, 'community');
  expect(side).toBe(390);
  expect(offsets.map(({ x, y }) => `${x},${y}`).join(' ')).toBe(places);
});

test.each([2, 3, 4, 5, 6, 10, 11])('%i garments lie whole and centred on the square card', (count) => {
  const { side, offsets } = resolveOutfitCanvasAutoLayout(count, 'default');
  for (const starts of [offsets.map(({ x }) => x), offsets.map(({ y }) => y)]) {
    const before = Math.min(...starts);
    expect(before).toBeGreaterThan(0);
    expect(686 - Math.max(...starts) - side).toBeCloseTo(before);
  }
});
