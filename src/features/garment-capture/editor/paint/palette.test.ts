/*
 * Checks that HSL values become six-digit lowercase hex, and that a colour the palette already
 * holds is not added again.
 */
import { expect, it } from 'vitest';
import { buildInitialDraft } from '../draft';
import { addPaintColor, hslToHex } from './palette';

it.each([
  [0, 1, 0.5, '#ff0000'],
  [360, 0.82, 0.64, '#ee5858'],
  [30, 1, 0.5, '#ff8000'],
  [100, 1, 0.5, '#55ff00'],
  [160, 1, 0.5, '#00ffaa'],
  [200, 1, 0.5, '#00aaff'],
  [260, 1, 0.5, '#5500ff'],
  [320, 1, 0.5, '#ff00aa'],
  [0, 0, 0.02, '#050505'],
])('hsl(%d, %d, %d) is %s', (hue, saturation, lightness, color) => {
  expect(hslToHex(hue, saturation, lightness)).toBe(color);
});

it('a colour joins the palette once, however it is spelt', () => {
  const draft = buildInitialDraft();
  expect(addPaintColor(draft, '#afafb1')).toEqual({});
  // The key is the old length plus one, so the initial palette must hold nine colours for this.
  expect(addPaintColor(draft, '#58eeee').paintPalette?.at(-1)).toEqual({
    key: 'paint-added-10',
    value: '#58eeee',
  });
});
