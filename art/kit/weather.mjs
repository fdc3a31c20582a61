// Weather as glossy objects, on a 96 grid. They are shown small in headers and large on the weather page.
import { key, light, place, svg } from './core.mjs';

/**
 * The closing stroke of this path is the flat base at y 74. Shadow, body, rims and clip in cloud()
 * all use it, so a change here keeps them in step.
 */
export const cloudOutline =
  'M22 74C9 74 4 64 6.5 55.5C8.5 48.5 14.5 45 20 45C20 31 31 22.5 43 23.5C52 24.2 58.5 29.5 61.5 37C74 34.5 86 42 86 55.5C86 67 77 74 67 74Z';

/** Lit from the upper left; what falls below is a cool shade. */
function cloud(top = '#ffffff', shade = '#a9bfec') {
  // The id comes from both colours because `cloudy` puts two different clouds in one SVG, where a
  // shared id would give the second the gradient of the first.
  const id = key(top + shade);
  // Clipped to the outline, a shifted stroke shows mainly where it moves inward: up and left
  // leaves shade along the lower right, down and right leaves white along the upper left.
  const rim = (dx, dy, color, width, opacity) =>
    `<path d="${cloudOutline}" transform="translate(${dx} ${dy})" fill="none" stroke="${color}" stroke-width="${width}" opacity="${opacity}" filter="url(#b2)"/>`;
  return `<defs><linearGradient id="${id}" x1=".2" y1="0" x2=".6" y2="1"><stop stop-color="${top}"/><stop offset=".55" stop-color="${light(shade, 0.72)}"/><stop offset="1" stop-color="${light(shade, 0.2)}"/></linearGradient><clipPath id="${id}c"><path d="${cloudOutline}"/></clipPath></defs><path d="${cloudOutline}" fill="${shade}" opacity=".34" transform="translate(1 5)" filter="url(#b3)"/><path d="${cloudOutline}" fill="url(#${id})"/><g clip-path="url(#${id}c)">${rim(-2, -3, shade, 8, 0.75)}${rim(2, 2.5, '#ffffff', 5, 0.95)}<ellipse cx="37" cy="37" rx="13" ry="8" fill="#fff" opacity=".9" filter="url(#b3)" transform="rotate(-24 37 37)"/></g>`;
}

/**
 * Drawn round the origin, with lengths that scale with `r`. For r = 20 the rays lie 25.2 to 31.2
 * units out, and the extra 22.5 degrees keep them off the vertical.
 */
const sun = (r) =>
  `<defs><radialGradient id="sun" cx=".34" cy=".28" r=".86"><stop stop-color="#fff3bf"/><stop offset=".4" stop-color="#ffd15c"/><stop offset="1" stop-color="#f58f2c"/></radialGradient></defs><circle r="${r * 1.5}" fill="#fff1c4" opacity=".6" filter="url(#b5)"/>${Array.from(
    { length: 8 },
    (_, i) =>
      `<rect x="${-r * 0.1}" y="${-r * 1.56}" width="${r * 0.2}" height="${r * 0.3}" rx="${r * 0.1}" fill="#ffb23f" transform="rotate(${i * 45 + 22.5})"/>`,
  ).join(
    '',
  )}<circle r="${r}" fill="url(#sun)"/><ellipse cx="${-r * 0.36}" cy="${-r * 0.44}" rx="${r * 0.34}" ry="${r * 0.2}" fill="#fff" opacity=".75" transform="rotate(-38 ${-r * 0.36} ${-r * 0.44})" filter="url(#b1)"/>`;

/**
 * Rain repeats this gradient id three times; the definitions are identical, so it doesn't matter
 * which one a drop finds.
 */
export const drop = (x, y, size) =>
  place(
    '<defs><linearGradient id="drop" x2=".5" y2="1"><stop stop-color="#a9d2ff"/><stop offset="1" stop-color="#3f86ee"/></linearGradient></defs><path d="M0 -9C4.5 -2.5 6 .4 6 3.6A6 6 0 0 1 -6 3.6C-6 .4 -4.5 -2.5 0 -9Z" fill="url(#drop)"/><path d="M-2.8 2.2A3.2 3.2 0 0 0 -.8 6" fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round" opacity=".85"/>',
    x,
    y,
    size,
    14,
  );

/**
 * Later pieces cover earlier ones, so the sun or the darker cloud comes first to lie behind.
 */
const kinds = {
  sunny: () => place(sun(27), 48, 48),
  cloudyDay: () => place(sun(20), 62, 35) + place(cloud(), 3, 16, 0.84),
  cloudy: () => place(cloud('#e9eefa', '#8ea4d3'), 38, 6, 0.6) + place(cloud(), 2, 12, 0.88),
  rain: () =>
    place(cloud('#f4f7ff', '#8fa6d8'), 4, -8, 0.94) + drop(27, 76, 1) + drop(47, 83, 1.1) + drop(67, 75, 1),
};
/**
 * A kind that is not in the table throws a TypeError here.
 */
export const weather = (kind) => svg([0, 0, 96, 96], kinds[kind]());
