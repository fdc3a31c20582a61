import { expect, test } from 'vitest';
import { calcGridHeight, calcGridLayout, placeCell } from './gridLayout';

const garments = { columns: 3, paddingHorizontal: 18, gapRatio: 6 / 109, itemRatio: 117 / 109 };
const outfits = { columns: 2, paddingHorizontal: 20, gapRatio: 16 / 337, itemRatio: 1.24 };

test.each([
  [360, 0.48, {}, { padding: 14, cellWidth: 101, columnGap: 14, rowGap: 14, cellHeight: 106 }],
  [710, 1, garments, { cellWidth: 216, cellHeight: 232, columnGap: 12, rowGap: 12 }],
  [710, 1, outfits, { cellWidth: 327, cellHeight: 405, columnGap: 16 }],
  [20, 1, {}, { cellWidth: 1, cellHeight: 1, columnGap: 0 }],
  [360, 0.48, { columns: 1, rowGapRatio: 0 }, { cellWidth: 332, rowGap: 0 }],
])('cells in %i points at scale %d', (width, scale, shape, expected) => {
  expect(calcGridLayout(width, scale, shape)).toMatchObject(expected);
});

test.each([garments, outfits, {}])('no row is wider than its room: %o', (shape) => {
  for (let width = 300; width <= 800; width++) {
    const scale = width / 750;
    const room = width - 2 * Math.round(20 * scale);
    const grid = calcGridLayout(room, scale, shape);
    const last = placeCell(grid, grid.columns - 1);
    expect(last.style.left + last.width).toBeLessThanOrEqual(room - grid.padding);
  }
});

test('seven cells make three rows', () => {
  const grid = calcGridLayout(710, 1, garments);
  expect(placeCell(grid, 6).style).toEqual({ position: 'absolute', left: 18, top: 2 * (232 + 12) });
  expect(calcGridHeight(grid, 7, true)).toBe(3 * 232 + 2 * 12);
  expect(calcGridHeight(grid, 7, false)).toBe(3 * (232 + 12));
  expect(calcGridHeight(grid, 0, true)).toBe(0);
});
