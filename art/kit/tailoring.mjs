// What garment cut-outs are sewn from: symmetric outlines, lit fabric, seams, sleeves. Centred on x = 200.
import { cloth, curve, dark, fold, line, pts } from './core.mjs';
import { wrinkles } from './textures.mjs';

export const X = 200;
export const flip = (s, points) => points.map(([x, y, c]) => [X + s * x, y, c]);
/** A symmetric outline from its right half, given from the top middle to the bottom middle. */
export const sym = (half, round) =>
  curve(
    [
      ...flip(1, half),
      ...flip(
        -1,
        half.filter(([x]) => x),
      ).reverse(),
    ],
    { round },
  );
export const pair = (f) => [-1, 1].map(f).join('');
export const stitch = (d, c, o = 0.6) => line(d, c, 1.1, `stroke-dasharray="4 2.6" opacity="${o}"`);
export const fabric = (d, color, { seed = 3, turn = 0, soft = 1, extra = '', ...more } = {}) =>
  cloth(d, color, {
    edge: 18,
    depth: 0.9,
    blur: 3,
    ...more,
    extra: (soft ? wrinkles(color, { seed, turn, strength: soft }) : '') + extra,
  });
export const button = (x, y, c, r = 4.6) =>
  `<circle cx="${x + 0.8}" cy="${y + 1.4}" r="${r}" fill="#2a1820" opacity=".3"/><circle cx="${x}" cy="${y}" r="${r}" fill="${c}"/><circle cx="${x}" cy="${y}" r="${r * 0.62}" fill="none" stroke="${dark(c, 0.6)}" stroke-width=".7"/><circle cx="${x - 1}" cy="${y}" r=".7" fill="${dark(c, 0.9)}"/><circle cx="${x + 1}" cy="${y}" r=".7" fill="${dark(c, 0.9)}"/>`;

export const trunk = ({ neck = 44, dip = 92, chest = 98, waist = 94, hem = 97, length = 368 } = {}) =>
  sym(
    [
      [0, dip],
      [neck * 0.62, dip - 9],
      [neck, 54, 1],
      [100, 78, 1],
      [chest + 1, 122],
      [chest, 160, 1],
      [waist, 260],
      [hem, length, 1],
      [0, length + 7],
    ],
    0.34,
  );
export const throat = (color, { neck = 44, dip = 92 } = {}) => {
  const d = sym([
    [0, 62],
    [neck * 0.7, 60],
    [neck, 55, 1],
    [neck * 0.8, dip],
    [0, dip + 6],
  ]);
  return (
    cloth(d, dark(color, 0.42), { edge: 10 }) +
    `<rect x="190" y="67" width="20" height="8" rx="1" fill="#fffaf2" opacity=".85"/>`
  );
};
export const shortSleeve = (s) =>
  curve(flip(s, pts('100,76! 124,96 142,138 157,184! 136,199 108,206! 97,160 94,110')));
export const longSleeve = (s, cuff = 350) =>
  curve(
    flip(s, [
      [100, 76, 1],
      [124, 98],
      [141, 160],
      [151, 250],
      [160, cuff, 1],
      [128, cuff + 6, 1],
      [117, 262],
      [101, 176],
      [94, 110],
    ]),
  );
export const cuff = (s, y = 350, h = 24) =>
  curve(
    flip(s, [
      [161, y - 2, 1],
      [158, y + h, 1],
      [130, y + h + 5, 1],
      [126, y + 4, 1],
    ]),
    { round: 0.1 },
  );
export const sleeves = (shape, color, o = {}) =>
  pair((s) =>
    fabric(shape(s), color, {
      seed: 6 + s,
      turn: -s * 13,
      edge: 14,
      depth: 0.75,
      folds:
        shape === shortSleeve
          ? []
          : [
              fold([X + s * 112, 214], [X + s * 128, 236], [X + s * 148, 228], 5),
              fold([X + s * 116, 252], [X + s * 130, 248], [X + s * 150, 262], 4),
            ],
      ...o,
    }),
  );
export const drape = [
  fold([110, 168], [134, 214], [170, 236], 6),
  fold([291, 170], [266, 220], [232, 246], 6),
  fold([118, 268], [140, 310], [136, 368], 5),
  fold([284, 262], [262, 316], [266, 370], 5),
];
