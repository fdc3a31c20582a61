// Things of plastic, metal, glass and wood: smoother than cloth, in the same light.
import { dark, key, light, line } from './core.mjs';

export const shell = '#fbf7f2';
export const ink = '#3a3440';

/** A body with a lit upper left and a shaded lower right. `extra` is clipped to it. */
export function body(d, color, { depth = 1, extra = '' } = {}) {
  const id = key(d + color);
  return `<defs><linearGradient id="${id}" x2=".7" y2="1"><stop stop-color="${light(color, 0.45 * depth)}"/><stop offset=".5" stop-color="${color}"/><stop offset="1" stop-color="${dark(color, 0.34 * depth)}"/></linearGradient><clipPath id="${id}c"><path d="${d}"/></clipPath></defs><path d="${d}" fill="url(#${id})"/><g clip-path="url(#${id}c)">${extra}</g>`;
}

/** Outlines: a rectangle with round corners, and an oval round its centre. */
export const slab = (x, y, w, h, r) =>
  `M${x + r} ${y}h${w - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${h - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${-(w - 2 * r)}a${r} ${r} 0 0 1 ${-r} ${-r}v${-(h - 2 * r)}a${r} ${r} 0 0 1 ${r} ${-r}z`;
export const oval = (x, y, rx, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;

/** The soft shadow on the ground, and the reflection of a window. */
export const shade = (x, y, rx, ry, opacity = 0.26) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#3a2340" opacity="${opacity}" filter="url(#b8)"/>`;
export const gleam = (d, width = 6, opacity = 0.8) =>
  line(d, '#ffffff', width, `opacity="${opacity}" filter="url(#b2)"`);
