// The V with a hanger's hook, the rounded one-line lettering and the app icon.
import { line, place, svg } from './core.mjs';

/** The mark on a 100 x 100 field. */
export const mark = (color, w = 9) =>
  line('M16 36L46 88L70 45C77 33 90 33 90 21C90 11 81 6 73 9C67 11.5 64 16 64 22', color, w);

const letters = [
  ['M0 -58L24 0L45 -42C50 -51 59 -51 59 -60C59 -68 52 -71 46 -69C42 -67.5 40 -64 40 -60', 56],
  ['M0 -20A20 20 0 1 0 40 -20A20 20 0 1 0 0 -20Z', 56],
  ['M0 0V-40M0 -24A15 15 0 0 1 30 -24V0M30 -24A15 15 0 0 1 60 -24V0', 77],
  ['M0 -66V-20A20 20 0 1 0 40 -20A20 20 0 1 0 0 -20', 56],
  ['M0 0V-40M0 -22C0 -34 8 -40 19 -39', 32],
  ['M1 -21H40A20 20 0 1 0 33 -5', 56],
  ['M0 -66V0', 17],
  ['M0 -66V0', 17],
  ['M1 -21H40A20 20 0 1 0 33 -5', 40],
];

export function wordmark({ color = '#3b3632', weight = 8 } = {}) {
  let x = 6;
  const drawn = letters
    .map(([d, step]) => {
      const s = place(line(d, color, weight), x, 78);
      x += step;
      return s;
    })
    .join('');
  return svg([0, 0, x + 6, 88], drawn);
}

const amber =
  '<linearGradient id="icon" x2="0.7" y2="1"><stop offset="0" stop-color="#ffd9a6"/><stop offset="0.5" stop-color="#f2ae66"/><stop offset="1" stop-color="#e48f3a"/></linearGradient>';

/** The app icon on a 512 field without its shine and shadow, for drawings. */
export const flatIcon = () =>
  `<defs>${amber}</defs><rect width="512" height="512" rx="116" fill="url(#icon)"/>${place(mark('#fffaf2', 9.6), 100, 94, 3)}`;

/** App icon; `round: false` gives the full square that stores mask themselves. */
export const appIcon = ({ round = true } = {}) =>
  svg(
    [0, 0, 512, 512],
    `<defs>${amber}<radialGradient id="shine" cx=".2" cy=".08" r=".8"><stop stop-color="#fff" stop-opacity=".6"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs>
  <rect width="512" height="512" rx="${round ? 116 : 0}" fill="url(#icon)"/><rect width="512" height="512" rx="${round ? 116 : 0}" fill="url(#shine)"/>` +
      `<g opacity=".25" filter="url(#b5)">${place(mark('#7a3d12', 9.6), 102, 106, 3)}</g>` +
      place(mark('#fffaf2', 9.6), 100, 94, 3),
  );
