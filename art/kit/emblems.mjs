// White glyphs on a coloured tile, on a 48 grid. Gradients only: they serve as drawings and as bitmaps.
import { dark, light, line, mix, place } from './core.mjs';
import { sparkle } from './scenes.mjs';

const hues = {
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
  suitcase: (c) =>
    line('M20 15.6V11.4A1.8 1.8 0 0 1 21.8 9.6H26.2A1.8 1.8 0 0 1 28 11.4V15.6', '#ffffff', 2.4) +
    dot(18.4, 37.2, 1.9) +
    dot(29.6, 37.2, 1.9) +
    rect(13.2, 14.6, 21.6, 22, 4.6) +
    line('M19.4 20V31.4M24 20V31.4M28.6 20V31.4', c, 2),
  briefcase: (c) =>
    line('M18.8 17V13.8A2.6 2.6 0 0 1 21.4 11.2H26.6A2.6 2.6 0 0 1 29.2 13.8V17', '#ffffff', 2.6) +
    rect(10.4, 16, 27.2, 20, 4.6) +
    line('M10.4 24.4Q24 30.4 37.6 24.4', c, 1.9) +
    rect(21.6, 24, 4.8, 5.6, 1.8, c),
  heart: (c) =>
    solid(
      'M24 37.4C18.6 33.4 10.6 27.2 10.6 19.8C10.6 15.4 13.8 12.2 17.8 12.2C20.4 12.2 22.6 13.4 24 15.6C25.4 13.4 27.6 12.2 30.2 12.2C34.2 12.2 37.4 15.4 37.4 19.8C37.4 27.2 29.4 33.4 24 37.4Z',
    ) + line('M15 20.4A4 4 0 0 1 18.4 16.4', mix(c, '#ffffff', 0.4), 2.2),
  building: (c) =>
    rect(23, 18.4, 14, 18.8, 2.6, mix(c, '#ffffff', 0.62)) +
    rect(11.4, 10.4, 16, 26.8, 3) +
    line('M16.4 16.4V18M22.4 16.4V18M16.4 22.4V24M22.4 22.4V24M32.4 24V25.4', c, 2.6) +
    rect(17, 29.4, 4.8, 7.8, 1.2, c),
  ball: (c) =>
    dot(24, 24, 13.4) +
    line('M24 10.6V37.4M10.6 24H37.4M14.6 14.6Q21 24 14.6 33.4M33.4 14.6Q27 24 33.4 33.4', c, 1.9),
  tee: (c) =>
    solid(
      'M18.4 11.6Q24 16.8 29.6 11.6L37.8 16A1.8 1.8 0 0 1 38.4 18.4L35.8 23A1.6 1.6 0 0 1 33.8 23.6L32 22.8V34.6A2.4 2.4 0 0 1 29.6 37H18.4A2.4 2.4 0 0 1 16 34.6V22.8L14.2 23.6A1.6 1.6 0 0 1 12.2 23L9.6 18.4A1.8 1.8 0 0 1 10.2 16Z',
    ) + line('M21 27.4H27', c, 2.2),
  save: () =>
    line('M24 11.4V27.4M17 21.4L24 28.4L31 21.4', '#ffffff', 4) +
    line('M12.4 29.4V33.4A3.2 3.2 0 0 0 15.6 36.6H32.4A3.2 3.2 0 0 0 35.6 33.4V29.4', '#ffffff', 3.6),
  chat: (c) =>
    solid(
      'M24 11C32 11 38 15.8 38 22.4S32 33.8 24 33.8C22.6 33.8 21.2 33.6 20 33.4L13.6 37.2L14.4 31C11.6 28.8 10 25.8 10 22.4C10 15.8 16 11 24 11Z',
    ) +
    dot(17.6, 22.4, 2, c) +
    dot(24, 22.4, 2, c) +
    dot(30.4, 22.4, 2, c),
  photos: (c) =>
    `<g transform="rotate(10 30 20)">${rect(16.4, 10.2, 21.4, 19.4, 4, mix(c, '#ffffff', 0.55))}</g><rect x="10" y="15.2" width="24.6" height="21.6" rx="4.4" fill="${white}" stroke="${c}" stroke-width="1.4"/>` +
    dot(17.6, 21.8, 2.3, c) +
    `<path d="M13.2 33.4L20.2 26.6L23.8 30L27.4 26.2L31.6 30.8V33.4Z" fill="${c}" stroke="${c}" stroke-width="1" stroke-linejoin="round"/>`,
  link: () =>
    line('M21.4 28.6L28.6 21.4', '#ffffff', 3.8) +
    line(
      'M22.6 17.4L26.8 13.2A5.7 5.7 0 0 1 34.8 21.2L30.6 25.4M25.4 30.6L21.2 34.8A5.7 5.7 0 0 1 13.2 26.8L17.4 22.6',
      '#ffffff',
      3.8,
    ),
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
