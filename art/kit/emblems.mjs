// White glyphs on a coloured tile, on a 48 grid. Gradients only: they serve as drawings and as bitmaps.
import { dark, light, line, mix, place } from './core.mjs';
import { sparkle } from './scenes.mjs';

export const hues = {
  amber: '#f0a047',
  violet: '#8872f0',
  coral: '#f07f70',
  blue: '#57a3d6',
  green: '#58b38d',
};

const white = 'url(#white)';
const solid = (d) => `<path d="${d}" fill="${white}"/>`;
const rect = (x, y, w, h, r, fill = white) =>
  `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}" fill="${fill}"/>`;
const dot = (x, y, r, fill = white) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;

/** Each takes the shade that its details are cut in. */
const glyphs = {
  person: () =>
    dot(24, 17.6, 6) +
    solid(
      'M12.4 35.2C12.4 28.6 17.6 25.4 24 25.4S35.6 28.6 35.6 35.2C35.6 36.4 34.8 37 33.6 37H14.4C13.2 37 12.4 36.4 12.4 35.2Z',
    ),
  wardrobe: (c) =>
    rect(14.4, 34, 4, 4.4, 1.4) +
    rect(29.6, 34, 4, 4.4, 1.4) +
    rect(11.4, 9.6, 25.2, 26, 4.6) +
    line('M24 10.6V34.6', c, 1.7) +
    line('M20.4 20V25M27.6 20V25', c, 2.3),
  wand: (c) =>
    `<g transform="rotate(45 22 27)">${rect(19.3, 15.6, 5.6, 24, 2.4)}${rect(19.3, 15.6, 5.6, 6.6, 2.4, mix(c, '#ffffff', 0.45))}</g>` +
    place(sparkle(6.4, white), 19, 14.6) +
    place(sparkle(4, white), 36.6, 26.6) +
    dot(36, 12, 1.7),
  search: (c) =>
    `<path d="M30.6 30.6L37 37" stroke="#ffffff" stroke-width="5" stroke-linecap="round"/>` +
    dot(22, 22, 11.6) +
    dot(22, 22, 8.2, mix(c, '#ffffff', 0.2)) +
    line('M17.2 20.8A5.4 5.4 0 0 1 21 17', '#ffffff', 2, 'opacity=".85"'),
  calendar: (c) =>
    rect(10.8, 12.4, 26.4, 24.6, 5) +
    `<path d="M10.8 19.8V17.4a5 5 0 0 1 5 -5H32.2a5 5 0 0 1 5 5V19.8Z" fill="${mix(c, '#ffffff', 0.42)}"/>` +
    line('M17.4 9.8V14.6M30.6 9.8V14.6', '#ffffff', 2.8) +
    line('M18.6 28.2L22.6 32L29.6 24.8', c, 2.9),
  chart: (c) =>
    `<path d="M22.4 13.2A12 12 0 1 0 34.4 25.2H22.4Z" fill="${white}"/><path d="M26 10.2A11.6 11.6 0 0 1 37.6 21.8H26Z" fill="${mix(c, '#ffffff', 0.5)}"/>`,
  bag: (c) =>
    line('M18.2 18V15.4A5.8 5.8 0 0 1 29.8 15.4V18', '#ffffff', 2.6) +
    solid(
      'M14.2 17.4H33.8A2 2 0 0 1 35.8 19.2L37 33.6A3.6 3.6 0 0 1 33.4 37.6H14.6A3.6 3.6 0 0 1 11 33.6L12.2 19.2A2 2 0 0 1 14.2 17.4Z',
    ) +
    line('M19 24.4A5 5 0 0 0 29 24.4', c, 2.4),
  figure: () =>
    dot(24, 13.6, 4.2) +
    solid(
      'M19.6 19.4H28.4C30 19.4 31.2 20.4 31.6 22L33.2 28.6A1.7 1.7 0 0 1 30 29.6L28.4 24.6V37.2A1.8 1.8 0 0 1 24.9 37.4L24 30.6L23.1 37.4A1.8 1.8 0 0 1 19.6 37.2V24.6L18 29.6A1.7 1.7 0 0 1 14.8 28.6L16.4 22C16.8 20.4 18 19.4 19.6 19.4Z',
    ) +
    line(
      'M10 15.4V12.6A3 3 0 0 1 13 9.6H15.4M38 15.4V12.6A3 3 0 0 0 35 9.6H32.6M10 32.6V35.4A3 3 0 0 0 13 38.4H13.6M38 32.6V35.4A3 3 0 0 1 35 38.4H34.4',
      '#ffffff',
      2,
      'opacity=".7"',
    ),
  weather: (c) =>
    dot(29.4, 18.4, 6.6, '#fff0c4') +
    line('M29.4 7.6V9M38.2 11.2L37.2 12.2M40.4 18.4H39M20.8 11.2L21.8 12.2', '#fff0c4', 2.2) +
    `<path d="M17.6 35.4A6.9 6.9 0 0 1 16.9 21.7A8.9 8.9 0 0 1 33.4 23.2A6.2 6.2 0 0 1 33.2 35.4Z" fill="${white}" stroke="${mix(c, '#ffffff', 0.12)}" stroke-width="1.2"/>`,
  trend: (c) =>
    rect(11.2, 26.6, 6.4, 10.4, 2.2) +
    rect(20.8, 21.4, 6.4, 15.6, 2.2) +
    rect(30.4, 15.4, 6.4, 21.6, 2.2) +
    place(sparkle(6, mix(c, '#ffffff', 0.78)), 17, 15.4),
  bell: (c) =>
    dot(24, 35.4, 3.4, mix(c, '#ffffff', 0.5)) +
    solid(
      'M24 9.6C25.5 9.6 26.4 10.5 26.4 11.9C30.6 13 33 16.4 33 21V26.2L35.8 30.6C36.7 32.1 36 33.8 34.2 33.8H13.8C12 33.8 11.3 32.1 12.2 30.6L15 26.2V21C15 16.4 17.4 13 21.6 11.9C21.6 10.5 22.5 9.6 24 9.6Z',
    ),
  shield: (c) =>
    solid(
      'M24 8.8C27.6 11.6 31.4 12.8 35 13C35.8 13 36.4 13.6 36.4 14.4V23C36.4 31 31.2 36.4 24.8 39C24.3 39.2 23.7 39.2 23.2 39C16.8 36.4 11.6 31 11.6 23V14.4C11.6 13.6 12.2 13 13 13C16.6 12.8 20.4 11.6 24 8.8Z',
    ) + line('M18.2 24L22.6 28.2L30.2 20', c, 3.2),
  check: () => line('M14.4 24.6L21.2 31.2L34 17.4', '#ffffff', 4.6),
};

/** `radius` 24 makes the tile round. */
export function emblem(name, { hue = 'amber', radius = 15 } = {}) {
  const color = hues[hue];
  const [x, y] = [0, 1.1];
  const glyph = glyphs[name](color);
  return (
    `<defs><linearGradient id="tile" x1="0.1" y1="0" x2="0.8" y2="1"><stop offset="0" stop-color="${light(color, 0.42)}"/><stop offset="0.55" stop-color="${color}"/><stop offset="1" stop-color="${dark(color, 0.24)}"/></linearGradient><linearGradient id="white" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ffffff"/><stop offset="1" stop-color="${mix(color, '#ffffff', 0.8)}"/></linearGradient></defs>` +
    `<rect width="48" height="48" rx="${radius}" fill="url(#tile)"/>` +
    `<g transform="translate(${x} ${y})" opacity="0.16">${glyph.replace(/url\(#white\)|#[0-9a-f]{6}/g, dark(color, 1))}</g>${glyph}`
  );
}
