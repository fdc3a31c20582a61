// Clothes on hangers.
import { curve, inset, line, place, pts } from './core.mjs';
import { garment } from './garments.mjs';
import { body } from './objects.mjs';

export const wood = '#e3b98a';
export const brass = '#d9a65c';

export const sizeOf = (text) =>
  text
    .match(/width="([\d.]+)" height="([\d.]+)"/)
    .slice(1)
    .map(Number);

/** A garment `tall` units high, its middle at x, its top at y. */
export function hung(kind, options, x, y, tall, turn = 0) {
  const text = garment(kind, options);
  const [w, h] = sizeOf(text);
  const wide = (w / h) * tall;
  return place(inset(text, -wide / 2, 0, wide, tall), x, y, 1, turn);
}

/** A wooden hanger; its hook ends in 0,-58. */
export const hanger = (color = wood, hook = brass) =>
  line('M0 -20V-30C0 -38 12 -38 12 -48C12 -58 -2 -60 -6 -51', hook, 4) +
  body(curve(pts('-62,16 -54,4 -14,-18 0,-22 14,-18 54,4 62,16 52,20 0,-4 -52,20')), color, { depth: 1.2 });
