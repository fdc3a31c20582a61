/*
 * Checks the crop arithmetic with worked numbers for starting windows, free drags and moves, then
 * with rules that must hold over a grid of fixed-ratio drags. Windows are fractions of the
 * picture, while drags are points on a picture shown at 312 by 400.
 */
import { expect, it } from 'vitest';
import {
  type CropRect,
  createDefaultCropRect,
  getCropAspectRatio,
  moveCropRect,
  resizeCropRectFromCorner,
} from './cropGeometry';

/**
 * Rounding removes floating-point remainders, so toEqual can compare the sides exactly.
 */
const sides = ({ x, y, width, height }: CropRect) => [x, y, width, height].map((n) => Number(n.toFixed(4)));
const free = createDefaultCropRect('free');
const picture = { width: 312, height: 400 };

// For '3:2' at aspect 0.4 the shape is 3.75. A width of 0.78 would leave the height below 0.22, so
// the width grows to 0.22 * 3.75 = 0.825.
it.each([
  ['origin', 1, [0, 0, 1, 1]],
  ['1:1', 1, [0.11, 0.11, 0.78, 0.78]],
  ['3:2', 1, [0.11, 0.24, 0.78, 0.52]],
  ['2:3', 1, [0.22, 0.08, 0.56, 0.84]],
  ['4:5', 1, [0.164, 0.08, 0.672, 0.84]],
  ['1:1', 0.5, [0.11, 0.305, 0.78, 0.39]],
  ['3:2', 0.4, [0.0875, 0.39, 0.825, 0.22]],
  ['2:3', 2.8, [0.39, 0.038, 0.22, 0.924]],
] as const)('"%s" on a picture of aspect %d starts at %j', (key, aspect, rect) => {
  expect(sides(createDefaultCropRect(key, aspect))).toEqual(rect);
});

it.each([
  ['lt', 900, [0.66, 0.66, 0.22, 0.22]],
  ['rb', 900, [0.12, 0.12, 0.88, 0.88]],
  ['rt', -900, [0.12, 0, 0.22, 0.88]],
  ['lb', -900, [0, 0.12, 0.88, 0.22]],
] as const)('the free corner %s, dragged by %d, ends at %j', (corner, far, rect) => {
  expect(sides(resizeCropRectFromCorner(free, corner, { dx: far, dy: far }, picture, undefined))).toEqual(
    rect,
  );
});

it('a moved window stays on the picture', () => {
  expect(sides(moveCropRect(free, { dx: -900, dy: 900 }, picture))).toEqual([0, 0.24, 0.76, 0.76]);
});

it.each(['1:1', '3:2', '2:3', '4:5'] as const)(
  '"%s" keeps its shape and its opposite corner in any drag',
  (key) => {
    const start = createDefaultCropRect(key, picture.width / picture.height);
    const ratio = getCropAspectRatio(key);
    const drag = (dx: number, dy: number) =>
      resizeCropRectFromCorner(start, 'lb', { dx, dy }, picture, ratio);
    // A tiny drag must not make the window jump.
    expect(drag(0.01, -0.01).width).toBeCloseTo(start.width, 3);
    for (const dx of [-900, -20, 60, 230, 900]) {
      for (const dy of [-900, -200, -40, 15, 900]) {
        const { x, y, width, height } = drag(dx, dy);
        // Fractions become points before the division, because the picture isn't square.
        expect((width * picture.width) / (height * picture.height)).toBeCloseTo(ratio ?? 0);
        expect(x + width).toBeCloseTo(start.x + start.width);
        expect(y).toBeCloseTo(start.y);
      }
    }
  },
);
