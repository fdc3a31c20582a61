// The words that the area files are written in. Each gives one picture. `size` is the box that the app shows it
// in, in design units: one number for a square, else [width, height].
import { place, line as stroke } from './kit/core.mjs';
import { emblem as emblemShapes } from './kit/emblems.mjs';
import { flatWeather } from './kit/flat.mjs';
import { garment } from './kit/garments.mjs';
import { categoryIcon, strokes } from './kit/icons.mjs';
import { flatIcon } from './kit/logo.mjs';
import { mascot, mascotFrames } from './kit/mascot.mjs';
import { outfits } from './kit/outfits.mjs';
import { look as lookText, picture } from './kit/people.mjs';
import { outing as outingText } from './kit/places.mjs';
import { page, sparkle, tones } from './kit/scenes.mjs';
import { sky as skyText } from './kit/skies.mjs';
import { studio } from './kit/studio.mjs';
import { weather as weatherText } from './kit/weather.mjs';

const ink = '#0f0e11';
const box = (size) => (Array.isArray(size) ? size : [size, size]);

// Any key

/** The picture of another key: 'tabHome' of the same table, or 'home.tabHome' of another area. */
export const same = (key) => ({ kind: 'same', key });
/** A picture that no screen shows at present: the key has to answer, but the file may stay small. */
export const spare = (picture) => ({ ...picture, spare: true });

// Drawings, which the app renders itself: flat shapes and gradients, no filters

/** A drawing from SVG shapes. Whatever they draw in `currentColor` takes `color` until a screen tints it. */
export function shape(content, { size = 48, grid = box(size), color = ink } = {}) {
  const tinted = content.includes('currentColor') ? ` color="${color}"` : '';
  return {
    kind: 'drawing',
    size: box(size),
    draw: () =>
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${grid.join(' ')}" width="${grid[0]}" height="${grid[1]}"${tinted}>${content}</svg>`,
  };
}

const stroked = (d, { size, grid, color, width }) => ({
  ...shape(stroke(d, 'currentColor', width), { size, grid, color }),
  stroke: { d, grid, color, width },
});

/** A line icon by its Lucide name, or one of our own: hanger, wardrobe, dress, trousers. */
export const line = (name, { size = 48, color = ink, width = 1.6 } = {}) =>
  stroked(strokes(name), { size, color, width, grid: [24, 24] });

/** A line icon with a wash of its colour. */
export const washed = (name, { size = 40, color = '#6d4bf9', width = 1.8, wash = 0.18 } = {}) =>
  shape(
    `<path d="${strokes(name)}" fill="currentColor" fill-opacity="${wash}" stroke="currentColor" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`,
    { size, grid: [24, 24], color },
  );

/** A chevron that fills its box: left, right, up or down. */
export function chevron(direction, { size = [20, 36], color = ink, width = 3.2 } = {}) {
  const [w, h] = box(size);
  const [l, t, r, b] = [width, width, w - width, h - width];
  const points = {
    left: `${r} ${t}L${l} ${h / 2}L${r} ${b}`,
    right: `${l} ${t}L${r} ${h / 2}L${l} ${b}`,
    up: `${l} ${b}L${w / 2} ${t}L${r} ${b}`,
    down: `${l} ${t}L${w / 2} ${b}L${r} ${t}`,
  };
  return stroked(`M${points[direction]}`, { size, color, width, grid: [w, h] });
}

/** A line icon on a filled ground, round unless `radius` (24 = round) says otherwise. */
export function disc(
  name,
  { size = 56, color = '#ffffff', ground = ink, radius = 24, scale = 1.1, width = 1.8 } = {},
) {
  const icon = `<g transform="translate(${24 - 12 * scale} ${24 - 12 * scale}) scale(${scale})">${stroke(strokes(name), color, width)}</g>`;
  const content = `<rect width="48" height="48" rx="${radius}" fill="${ground}"/>${icon}`;
  return shape(content, { size, grid: [48, 48] });
}

/** A white glyph of kit/emblems.mjs on a coloured tile: amber, violet, coral, blue or green. */
export const emblem = (name, { size = 56, ...tile } = {}) =>
  shape(emblemShapes(name, tile), { size, grid: [48, 48] });

/** A plain card, field or button ground. It is stretched, so give it the proportions of its place. */
export function panel({ size = [686, 300], radius = 28, fill = '#ffffff', to = fill, edge } = {}) {
  const [w, h] = box(size);
  const shade = `<defs><linearGradient id="fill" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="${fill}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;
  const ground = to === fill ? fill : 'url(#fill)';
  const rim = edge ? ` stroke="${edge}" stroke-width="2"` : '';
  const rect = edge ? `x="1" y="1" width="${w - 2}" height="${h - 2}"` : `width="${w}" height="${h}"`;
  const round = radius ? ` rx="${radius}"` : '';
  return shape(`${to === fill ? '' : shade}<rect ${rect}${round} fill="${ground}"${rim}/>`, { size });
}

/** A soft round glow. */
export function glow({ size = 400, color = '#f4bd7e', strength = 0.6 } = {}) {
  const [w, h] = box(size);
  return shape(
    `<defs><radialGradient id="glow" cx="0.5" cy="0.5" r="0.5"><stop offset="0" stop-color="${color}" stop-opacity="${strength}"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient></defs><ellipse cx="${w / 2}" cy="${h / 2}" rx="${w / 2}" ry="${h / 2}" fill="url(#glow)"/>`,
    { size },
  );
}

/** A four-pointed star. */
export const spark = ({ size = 36, color = '#f4b364' } = {}) =>
  shape(place(sparkle(22, 'currentColor'), 24, 24), { size, grid: [48, 48], color });

/** Weather without soft shadows: sunny, cloudyDay, cloudy, rain, snow, thunder, night. */
export const flatSky = (mood, { size = 48 } = {}) => shape(flatWeather[mood], { size, grid: [48, 48] });

// Bitmaps

/**
 * A bitmap from a drawing or from a function that gives SVG text. `opaque` ones are stored as JPEG; `soft` ones,
 * mere glows, need few pixels.
 */
export const png = (source, { size = source.size, opaque = false, soft = false } = {}) => ({
  kind: 'bitmap',
  size: box(size),
  opaque,
  soft,
  draw: source.draw ?? source,
});

/** One of the outfits in front of a studio wall. `zoom` above 1 comes closer. */
export const look = (outfit, { size = [352, 480], tone = 'warm', zoom = 1.15 } = {}) =>
  png(() => lookText(outfits[outfit], { size: box(size), tone, zoom }), { size, opaque: true });

/** One of the outfits in the dressing room of kit/studio.mjs, which tells what `scene` may say. */
export const shot = (outfit, { size = [352, 480], ...scene } = {}) =>
  png(() => studio(outfits[outfit], { size: box(size), ...scene }), { size, opaque: true });

/** One of the outfits in the place `at` of kit/places.mjs. `view` is the middle, upper edge and height of what is seen. */
export const outing = (outfit, { size = [357, 446], ...scene }) =>
  png(() => outingText(outfits[outfit], { size: box(size), ...scene }), { size, opaque: true });

/** One of the outfits on a transparent ground: full, half or bust. */
export const person = (outfit, { size = [220, 480], crop = 'full' } = {}) =>
  png(() => picture(outfits[outfit], { crop }), { size });

/** A face for round frames. */
export const avatar = (outfit, { size = 96, tone = 'warm' } = {}) =>
  png(
    () =>
      picture(outfits[outfit], {
        crop: 'bust',
        background: `<rect width="420" height="300" y="-20" fill="${tones[tone][0]}"/>`,
      }),
    { size, opaque: true },
  );

/** A garment on a transparent ground. */
export const cutout = (kind, { size = 200, ...options } = {}) =>
  png(() => garment(kind, options, { square: true }), { size });

/** The small picture of a garment category. */
export const category = (name, { size = 88 } = {}) => png(() => categoryIcon(name), { size });

/** A page or card ground in one of the tones. */
export const backdrop = (tone, { size = [750, 1624] } = {}) =>
  png(() => page({ size: box(size), tone }), { size, opaque: true });

/** A whole page of weather: the names are in kit/skies.mjs. */
/** Fills the screen, with a pixel to a unit: two are in memory at a time. */
export const sky = (mood) => png(() => skyText(mood), { size: [500, 1083], opaque: true });

export const weather = (kind, { size = 96 } = {}) => png(() => weatherText(kind), { size });

export const robot = ({ size = [240, 286], crop } = {}) => png(() => mascot({ crop }), { size });

/** The robot's head, looking round. */
export const robotGif = ({ size }) => ({ kind: 'gif', size: box(size), draw: mascotFrames });

export const logo = ({ size = 72 } = {}) => shape(flatIcon(), { size, grid: [512, 512] });

/** A button whose word is part of the picture. */
export function button(word, { size = [430, 108], from = '#2a2431', to = ink, color = '#ffffff' } = {}) {
  const [w, h] = box(size);
  return png(
    () =>
      panel({ size, radius: h / 2, fill: from, to })
        .draw()
        .replace(
          '</svg>',
          `<text x="${w / 2}" y="${h * 0.62}" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="${h * 0.33}" font-weight="700" fill="${color}">${word}</text></svg>`,
        ),
    { size },
  );
}
