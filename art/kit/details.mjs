// What finishes a look: glasses and earrings, and things in a hand. Worn like the clothes of wear.mjs.
import { cloth, curve, dark, light, line, place, pts } from './core.mjs';

/** Drawn in the coordinates of the head, like hats. */
export const glasses =
  ({ color = '#4a3a38', tinted = false } = {}) =>
  (b) => {
    const t = b.pose.head[3] * 4;
    const lens = (s) =>
      `<path d="M${s * 4.6} -50.4Q${s * 15} -54.6 ${s * 26.4} -51.6Q${s * 28} -36 ${s * 16.6} -34.6Q${s * 6} -34.4 ${s * 4.6} -50.4Z" fill="${tinted ? color : '#ffffff'}" fill-opacity="${tinted ? 0.86 : 0.16}" stroke="${color}" stroke-width="1.9"/>${tinted ? `<path d="M${s * 15 - 6} -48L${s * 15 - 1} -39" stroke="#fff" stroke-width="2" opacity=".4" stroke-linecap="round"/>` : ''}`;
    return {
      hat: place(
        `${line('M-4.6 -48.4Q0 -51 4.6 -48.4M-26.4 -50L-35 -47.6M26.4 -50L35 -47.6', color, 1.9)}${lens(-1)}${lens(1)}`,
        t,
        0,
      ),
    };
  };

export const earrings =
  ({ color = '#e8bb6a' } = {}) =>
  () => ({
    hat: [-1, 1]
      .map(
        (s) =>
          `<circle cx="${s * 36.4}" cy="-27" r="5.2" fill="none" stroke="${color}" stroke-width="2"/><circle cx="${s * 36.4 - 1.6}" cy="-31" r="1" fill="#fff" opacity=".8"/>`,
      )
      .join(''),
  });

/** A coffee to go. The fingers close round it, so it is drawn before the arm. */
export const coffee =
  ({ color = '#fbf6ee', side = -1 } = {}) =>
  (b) => {
    const [x, y] = b.arms[side][2];
    return {
      hand: place(
        cloth('M-15 -34H15L11.5 26Q0 30 -11.5 26Z', color, { edge: 7 }) +
          cloth('M-14 -14H14L12.6 12Q0 15 -12.6 12Z', '#c58f5c', { edge: 5 }) +
          cloth('M-17.5 -42Q0 -46 17.5 -42L16.5 -33Q0 -30 -16.5 -33Z', '#5a4038', { edge: 4 }),
        x - side * 11,
        y - 13,
        1,
        side * -6,
      ),
    };
  };

/** Flowers in paper, held low. */
export const bouquet =
  ({ colors = ['#f3a59a', '#fff3e2', '#f6c877'], paper = '#f0e2cf', side = -1 } = {}) =>
  (b) => {
    const [x, y] = b.arms[side][2];
    const flower = (cx, cy, r, color) => {
      const petals = [0, 72, 144, 216, 288].map(
        (turn) =>
          `<ellipse cx="${cx}" cy="${cy - r * 0.6}" rx="${r * 0.46}" ry="${r * 0.6}" fill="${turn % 144 ? color : dark(color, 0.1)}" transform="rotate(${turn} ${cx} ${cy})"/>`,
      );
      return `${petals.join('')}<circle cx="${cx}" cy="${cy}" r="${r * 0.3}" fill="#e9a94f"/>`;
    };
    const leaves = [-40, -14, 16, 42]
      .map(
        (turn) =>
          `<path d="M0 -20C-9 -44 -6 -72 0 -86C6 -72 9 -44 0 -20Z" fill="#8fae88" transform="rotate(${turn})"/>`,
      )
      .join('');
    const heads = [
      [-24, -56, 15],
      [20, -62, 16],
      [-4, -74, 15],
      [-10, -46, 14],
      [12, -42, 15],
      [34, -44, 12],
      [-36, -40, 11],
    ].map(([cx, cy, r], i) => flower(cx, cy, r, colors[i % colors.length]));
    return {
      hand: place(
        leaves +
          heads.join('') +
          cloth(curve(pts('-40,-34! 0,-24 42,-36! 9,46! -8,46!')), paper, { edge: 8 }) +
          line('M-9 20Q0 24 11 20', dark(paper, 0.5), 4),
        x + side * 2,
        y - 4,
        1,
        side * 30,
      ),
    };
  };

/** A shopping bag or a soft tote on long handles. */
export const tote =
  ({ color = '#f3e8d6', print = '#d98f5c', side = -1 } = {}) =>
  (b) => {
    const [x, y] = b.arms[side][2];
    return {
      hand: place(
        line('M-20 66C-20 8 -8 6 0 24C8 6 20 8 20 66', dark(color, 0.35), 4) +
          cloth(curve(pts('-40,62! 40,62! 43,110 41,150! -41,150! -43,110'), { round: 0.3 }), color, {
            edge: 10,
          }) +
          `<circle cx="0" cy="104" r="15" fill="${print}" opacity=".85"/><path d="M-15 104A15 15 0 0 0 15 104Z" fill="${light(print, 0.4)}"/>`,
        x,
        y + 6,
      ),
    };
  };
