// The card that invites to an avatar. The app lays fixed press areas over its button and its close mark: their places
// are fractions of the card.
import { inset, line, place, svg } from '../kit/core.mjs';
import { emblem } from '../kit/emblems.mjs';
import { outfits } from '../kit/outfits.mjs';
import { picture } from '../kit/people.mjs';
import { sparkle } from '../kit/scenes.mjs';

export const cardSize = [651, 532];
const [w, h] = cardSize;
/**
 * These fractions have to match the app's press area, so move both together. On this card they
 * give a button about 325 wide from x 163, centred, and 74 high from y 341.
 */
const button = { x: 0.251 * w, y: 0.641 * h, width: 0.499 * w, height: 0.14 * h };
/**
 * The app's area is given by its corner and size, the circle by its middle, hence the added
 * halves: 0.4995 of the width and 0.94 of the height, about 325 and 500.
 */
const close = { x: (0.452 + 0.095 / 2) * w, y: (0.885 + 0.11 / 2) * h };
/**
 * The coloured card ends here, and the 84 units left below it hold the close mark.
 */
const bottom = 448;

/**
 * `y` is the baseline. The words go into the markup unescaped, so they must not contain `<` or
 * `&`.
 */
const text = (words, y, size, weight, color) =>
  `<text x="${w / 2}" y="${y}" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="${size}" font-weight="${weight}" fill="${color}">${words}</text>`;
/**
 * `x` is the middle of the figure, half of 194 being 97. The light ellipse comes first so that the
 * figure stands on it.
 */
const someone = (outfit, x) =>
  `<ellipse cx="${x}" cy="411" rx="72" ry="12" fill="#ffffff" opacity=".9"/>${inset(picture(outfits[outfit]), x - 97, 6, 194, 423)}`;

export const invitation = () =>
  svg(
    [0, 0, w, h],
    `<defs><linearGradient id="card" x2=".3" y2="1"><stop stop-color="#ece4ff"/><stop offset=".5" stop-color="#fff6ec"/><stop offset="1" stop-color="#ffe9cf"/></linearGradient><linearGradient id="press"><stop stop-color="#f4bd7e"/><stop offset="1" stop-color="#eaa04d"/></linearGradient></defs><rect width="${w}" height="${bottom}" rx="44" fill="url(#card)"/>${someone('pleats', 88)}${someone('weekend', w - 84)}${inset(svg([0, 0, 48, 48], emblem('figure', { hue: 'violet' })), w / 2 - 38, 50, 76, 76)}${place(sparkle(11, '#f0a047'), w / 2 + 62, 62)}${place(sparkle(7, '#a58bf7'), w / 2 - 60, 110)}${text('创建你的数字形象', 188, 37, 700, '#2a2431')}${text('上传一张正面照片', 238, 24, 400, '#8d7e74')}${text('每件衣服都能先试后穿', 275, 24, 400, '#8d7e74')}<rect x="${button.x}" y="${button.y}" width="${button.width}" height="${button.height}" rx="${button.height / 2}" fill="url(#press)"/>${text('立即创建', button.y + 48, 30, 700, '#ffffff')}<circle cx="${close.x}" cy="${close.y}" r="26" fill="#8d8a92" stroke="#ffffff" stroke-width="3"/>${line(`M${close.x - 9} ${close.y - 9}l18 18m0 -18l-18 18`, '#ffffff', 3.4)}`,
  );
