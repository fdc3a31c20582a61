// The small pictures of the sign-in pages: codes, frames, gender cards.
import { inset, line, svg } from '../kit/core.mjs';
import { strokes } from '../kit/icons.mjs';
import { mark } from '../kit/logo.mjs';
import { picture } from '../kit/people.mjs';

const amber = '#f0a047';

/** Four corners of a frame, `arm` long. */
export function corners([w, h], { color = amber, width = 8, radius = 36, arm = 84 } = {}) {
  // The stroke is centred on its path, so the path runs half a width inside the frame and the
  // outer edge of the line just touches it. With the default width of 8 in a frame 100 wide, `a`
  // is 4 and `r` is 96.
  const [a, r, b] = [width / 2, w - width / 2, h - width / 2];
  const turn = (x, y) => `${radius} ${radius} 0 0 1 ${x} ${y}`;
  // Four separate open strokes, drawn clockwise because `turn` fixes the sweep flag at 1. `arm` is
  // counted from the frame's edge, so it has to exceed `a + radius` (4 + 36 = 40 by default), or
  // the straight parts run backwards. A frame narrower or lower than two arms makes neighbouring
  // corners overlap.
  return line(
    `M${a} ${arm}V${a + radius}A${turn(a + radius, a)}H${arm}M${w - arm} ${a}H${r - radius}A${turn(r, a + radius)}V${arm}M${r} ${h - arm}V${b - radius}A${turn(r - radius, b)}H${w - arm}M${arm} ${b}H${a + radius}A${turn(a, b - radius)}V${h - arm}`,
    color,
    width,
  );
}

const side = 29;
/**
 * Top left cells of the three 7 by 7 corner squares. On a grid of 29 the far ones start at 22, so
 * they end flush with cell 28.
 */
const finders = [
  [0, 0],
  [side - 7, 0],
  [0, side - 7],
];
/** Looks like a code on its card, but holds no address: nothing answers a scan yet. */
export function code() {
  // True for a cell that must stay empty: the corner squares with one cell of margin, and a disc
  // around the middle cell (14, 14) for the logo. Cell (19, 15) is about 5.1 away and stays empty,
  // while (19, 16) at about 5.4 may get a dot.
  const free = (x, y) =>
    finders.some(([fx, fy]) => x >= fx - 1 && x <= fx + 7 && y >= fy - 1 && y <= fy + 7) ||
    Math.hypot(x - 14, y - 14) < 5.2;
  // A fixed function of the cell instead of a random number, so drawing again doesn't reshuffle
  // the dots. Subtracting the floor brings negative values into 0 to 1 as well: -3.25 gives 0.75.
  const noise = (x, y) => {
    const n = Math.sin(x * 127.1 + y * 311.7) * 43758.5453;
    return n - Math.floor(n);
  };
  // The index runs row by row, so 30 becomes column 1, row 1. A dot has radius .44 around the
  // middle of its cell, which leaves a gap of .12 to its neighbour, and joining the dots makes one
  // path of them.
  const cells = Array.from({ length: side * side }, (_, i) => [i % side, Math.floor(i / side)])
    .filter(([x, y]) => !free(x, y) && noise(x, y) < 0.48)
    .map(([x, y]) => `M${x + 0.06} ${y + 0.5}a.44 .44 0 1 0 .88 0a.44 .44 0 1 0 -.88 0z`);
  // The outline relies on the default stroke width of 1: a 6 wide square set in by 0.5 then covers
  // exactly 7 cells. The inner square starts at 2, leaving a clear ring one cell wide.
  const eyes = finders.map(
    ([x, y]) =>
      `<rect x="${x + 0.5}" y="${y + 0.5}" width="6" height="6" rx="1.9" fill="none" stroke="#2a2431"/><rect x="${x + 2}" y="${y + 2}" width="3" height="3" rx="1" fill="#2a2431"/>`,
  );
  // The white card reaches from -2.6 to 31.6, so whoever places this must leave room for negative
  // coordinates. The amber tile is centred on 14.5, the middle of the grid, and comes after the
  // dots so that it lies on top.
  return `<rect x="-2.6" y="-2.6" width="34.2" height="34.2" rx="3.4" fill="#ffffff"/><path d="${cells.join('')}" fill="#2a2431"/>${eyes.join('')}<rect x="10.6" y="10.6" width="7.8" height="7.8" rx="2.2" fill="${amber}"/><g transform="translate(11.4 11.3) scale(.062)">${mark('#ffffff', 11)}</g>`;
}

/** A friendly face between four corners, with the light that reads it. */
export function faceFrame([w, h]) {
  // The face is drawn around 0, 0 for a frame of 420 by 460, and the tighter side decides the
  // scale. A frame of 210 by 460 gives 0.5, so the face shrinks instead of being cut off.
  const k = Math.min(w / 420, h / 460);
  const at = `translate(${w / 2} ${h / 2 + 6 * k}) scale(${k})`;
  const [skin, hair, ink] = ['#ffeedb', '#f7cf9f', '#d98f45'];
  // The beam's gradient grows stronger downwards and ends at y 6, where the solid scan line lies.
  // The corners stay outside the scaled group, so their stroke and arms keep their size whatever
  // `k` is.
  return `<defs><linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${amber}" stop-opacity="0"/><stop offset="1" stop-color="${amber}" stop-opacity="0.3"/></linearGradient></defs><g transform="${at}"><path d="M-138 190C-138 136 -96 114 -42 106H42C96 114 138 136 138 190Z" fill="${hair}" opacity="0.7"/><path d="M-36 60H36V106C36 130 -36 130 -36 106Z" fill="#fbdcb9"/><ellipse cx="-94" cy="-14" rx="15" ry="23" fill="#fbdcb9"/><ellipse cx="94" cy="-14" rx="15" ry="23" fill="#fbdcb9"/><path d="M-92 -50C-92 -124 92 -124 92 -50C94 34 58 92 0 92S-94 34 -92 -50Z" fill="${skin}"/><path d="M-98 -18C-118 -112 -66 -164 8 -160C78 -156 116 -100 98 -18C92 -54 78 -78 52 -92C4 -66 -58 -66 -78 -56C-90 -46 -94 -34 -98 -18Z" fill="${hair}"/><ellipse cx="-54" cy="26" rx="16" ry="9" fill="#f9c3a0" opacity="0.6"/><ellipse cx="54" cy="26" rx="16" ry="9" fill="#f9c3a0" opacity="0.6"/><circle cx="-38" cy="-8" r="7.4" fill="${ink}"/><circle cx="38" cy="-8" r="7.4" fill="${ink}"/>${line('M-22 46Q0 64 22 46M-3 14Q0 22 6 20', ink, 5.4)}<path d="M-150 -104H150V6H-150Z" fill="url(#beam)"/><path d="M-150 6H150" stroke="${amber}" stroke-width="5" stroke-linecap="round"/></g>${corners([w, h], { radius: 40, arm: 92 })}`;
}

/** A choice of gender: a portrait on its card, grey until it is chosen. */
export const genderCard = (who, [top, bottom], chosen) =>
  svg(
    [0, 0, 326, 146],
    `<defs><linearGradient id="card" x2=".4" y2="1"><stop stop-color="${chosen ? top : '#f6f3ef'}"/><stop offset="1" stop-color="${chosen ? bottom : '#ebe6e0'}"/></linearGradient><clipPath id="edge"><rect width="326" height="146" rx="24"/></clipPath><filter id="pale"><feColorMatrix type="saturate" values="${chosen ? 1 : 0.3}"/></filter></defs><g clip-path="url(#edge)"><rect width="326" height="146" fill="url(#card)"/><circle cx="163" cy="92" r="84" fill="#fff" opacity=".42"/><g filter="url(#pale)" opacity="${chosen ? 1 : 0.72}">${inset(picture(who, { crop: 'bust' }), 83, 2, 160, 160)}</g></g>`,
  );

/** A hand that is about to press. */
export const tap = () =>
  `<path d="M6 14.6V4a2 2 0 0 1 4 0v5.3a2 2 0 0 1 3.9 -.4a2 2 0 0 1 4 1.3A2 2 0 0 1 22 11v3a8 8 0 0 1 -8 8h-2c-2.8 0 -4.5 -.9 -6 -2.3l-3.6 -3.6a2 2 0 0 1 2.8 -2.9Z" fill="#fffaf2"/>${line(strokes('pointer'), amber, 1.5)}`;
