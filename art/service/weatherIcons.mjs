// The service's weather icons, on a 96 grid. The weather page shows them large, and the app takes every filter out
// of them: their light and shade is all gradients.
import { place } from '../kit/core.mjs';
import { cloudOutline, drop } from '../kit/weather.mjs';

/**
 * Full strength holds to 30% of the radius, then fades out. Ids here must keep the forms id="…"
 * and url(#…), which icons.mjs searches for to prefix the icon's name.
 */
const halo = (id, [cx, cy, rx, ry], color, strength) =>
  `<defs><radialGradient id="${id}"><stop offset=".3" stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient></defs><ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="url(#${id})"/>`;

/**
 * Takes exactly three colours, light to dark, since there are three offsets.
 */
const lit = (id, d, colors) =>
  `<defs><radialGradient id="${id}" cx=".36" cy=".2" r=".92">${colors.map((color, i) => `<stop offset="${[0.15, 0.6, 1][i]}" stop-color="${color}"/>`).join('')}</radialGradient></defs><path d="${d}" fill="url(#${id})"/>`;

const white = ['#ffffff', '#eaf0fd', '#a9bfec'];
const wet = ['#ffffff', '#d9e3f8', '#8fa6d8'];
/**
 * The shadow borrows the darkest colour. Two clouds in one icon need different ids, as in cloudy.
 */
const cloud = (id, colors) =>
  halo(`${id}-shadow`, [47, 72, 44, 12], colors[2], 0.5) +
  lit(id, cloudOutline, colors) +
  halo(`${id}-shine`, [38, 37, 14, 10], '#ffffff', 0.7);

/**
 * The half step of 22.5 degrees keeps rays off the vertical and horizontal. They start 34 from the
 * middle, 7 clear of the disc.
 */
const rays = Array.from(
  { length: 8 },
  (_, i) =>
    `<rect x="-2.7" y="-42" width="5.4" height="8" rx="2.7" fill="#ffb23f" transform="rotate(${i * 45 + 22.5})"/>`,
).join('');
const gold = ['#fff0b0', '#ffcb56', '#f58f2c'];
const glow = halo('glow', [0, 0, 46, 46], '#ffe9a8', 0.9);
/**
 * Drawn round the origin, so place can put it anywhere.
 */
const sun = glow + rays + lit('sun', 'M-27 0A27 27 0 1 0 27 0A27 27 0 1 0 -27 0Z', gold);
const moon = lit('moon', 'M4 -30A30 30 0 1 0 29 9A24 24 0 0 1 4 -30Z', gold);
const flake = (x, y) =>
  `<path d="M0 -7V7M-6 -3.5L6 3.5M-6 3.5L6 -3.5" transform="translate(${x} ${y})" stroke="#7db4f5" stroke-width="2.6" stroke-linecap="round"/>`;
/**
 * Lifted by 8 to leave room below for drops, flakes or a bolt.
 */
const overhead = (colors) => place(cloud('cloud', colors), 4, -8, 0.94);

/**
 * The keys must match those of weather in icons.mjs, which looks each one up.
 */
export const weatherIcons = {
  sunny: place(sun, 48, 48),
  cloudyDay: place(sun, 62, 35, 0.74) + place(cloud('cloud', white), 3, 16, 0.84),
  cloudy: place(cloud('far', wet), 38, 6, 0.6) + place(cloud('cloud', white), 2, 12, 0.88),
  rain: overhead(wet) + drop(27, 76, 1) + drop(47, 83, 1.1) + drop(67, 75, 1),
  snow: overhead(white) + flake(27, 76) + flake(47, 84) + flake(67, 76),
  thunder: overhead(['#dcd8f2', '#aaa3d2', '#746c9e']) + lit('bolt', 'M54 50L36 74H47L42 93L63 67H51Z', gold),
  night: place(moon, 66, 32, 0.8) + place(cloud('cloud', ['#ffffff', '#e9e4fb', '#b0a5e0']), 3, 16, 0.84),
};
