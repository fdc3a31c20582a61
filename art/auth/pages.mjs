// The full-screen pictures before a person is signed in.
import { inset, place, svg } from '../kit/core.mjs';
import { garment } from '../kit/garments.mjs';
import { appIcon, wordmark } from '../kit/logo.mjs';
import { outfits } from '../kit/outfits.mjs';
import { picture } from '../kit/people.mjs';
import { page, sparkle } from '../kit/scenes.mjs';
import { branches, lamp, onRail, rail, studio } from '../kit/studio.mjs';

const screen = [750, 1624];
/**
 * Runs from top to bottom, `from` and `to` being the opacities at the two ends. The id has to be
 * unique within the drawing, since shapes refer to it by `url(#id)`.
 */
const fade = (id, color, from, to) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${color}" stop-opacity="${from}"/><stop offset="1" stop-color="${color}" stop-opacity="${to}"/></linearGradient>`;

/** The first picture of the app. */
export function startup() {
  // The room has the same 750 by 1290 size as the box it is set into below, so the two must change
  // together.
  const room = studio(outfits.camelCoat, {
    size: [750, 1290],
    view: [208, -300, 1290],
    behind: rail(-300, ['#e9dccb', '#8fae9c', '#f0b9a6', '#b9a6dc']) + lamp(-84, -30, 54),
    beside: branches(508, { height: 330 }),
  });
  // The fade goes from clear to the page's own colour and hides where the room stops at 1290; its
  // extra half unit covers that edge. It must come after the room and before the icon, which
  // straddles the edge from 1246 to 1362. The text is anchored at 378 instead of 375 because
  // letter spacing also adds a gap after the last character, which would pull the words to the
  // left.
  return svg(
    [0, 0, ...screen],
    `<defs>${fade('down', '#fff6ec', 0, 1)}</defs><rect width="750" height="1624" fill="#fff6ec"/>${inset(room, 0, 0, 750, 1290)}<rect y="1090" width="750" height="200.5" fill="url(#down)"/>${inset(appIcon(), 317, 1246, 116, 116)}${inset(wordmark(), 213, 1388, 324, 62)}<text x="378" y="1508" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="27" letter-spacing="7" fill="#8d7e74">让智能走进时尚</text>`,
  );
}

/**
 * Colour and length of the garments on the rail, from left to right. `greeting` derives the place
 * from the index, 55 apart from 18, so the fourteenth hangs at 733 and one more would fall outside
 * the 750 wide page. The shadows are built from the same lengths and follow any change here.
 */
const closet = [
  ['#f3e6d4', 210],
  ['#d9a871', 277],
  ['#fbf5ec', 198],
  ['#8fa6c4', 252],
  ['#e9b7a4', 289],
  ['#f6ead9', 220],
  ['#a9bba4', 265],
  ['#c3b4e4', 208],
  ['#efd3ae', 284],
  ['#fbf6ef', 227],
  ['#c98f76', 257],
  ['#f0dfc9', 202],
  ['#7f8fae', 274],
  ['#f4c9a2', 217],
];

/** The greeting writes on the middle and the foot of its page: the wardrobe hangs above. */
export const greeting = () =>
  svg(
    [0, 0, ...screen],
    `${inset(page({ tone: 'warm' }), 0, 0, ...screen)}<g opacity=".16" filter="url(#b16)" transform="translate(26 30)">${closet.map(([, length], i) => `<rect x="${i * 55 - 12}" y="146" width="50" height="${length - 30}" fill="#7a4a2c"/>`).join('')}</g><path d="M-10 118H760" stroke="#c79a5e" stroke-width="9"/><path d="M-10 116H760" stroke="#f2dcb4" stroke-width="2.4"/>${closet.map(([color, length], i) => onRail(18 + i * 55, 136, i % 3 ? 52 : 60, length, color)).join('')}${place(sparkle(18, '#ffffff'), 652, 66)}`,
  );

/** Somebody stands before the middle of this page, over two lines of text. */
export const welcome = () =>
  svg(
    [0, 0, ...screen],
    `${inset(page({ tone: 'warm' }), 0, 0, ...screen)}<defs>${fade('arch', '#ffffff', 0.85, 0)}${fade('rim', '#f0c590', 0.5, 0)}</defs><path d="M95 1180V440A280 280 0 0 1 655 440V1180Z" fill="url(#rim)"/><path d="M111 1180V446A272 272 0 0 1 655 446V1180Z" fill="url(#arch)"/>`,
  );

/** A garment on a card, with a dotted way to where it is worn. */
function tag([x, y], [toX, toY], kind, options) {
  const side = 92;
  // The dotted way leaves from the card's side that faces the target. A card at x 2 with a target
  // at 146 starts it at 94, its right edge; a card at 326 with a target at 216 starts it at 326,
  // its left edge.
  const from = toX > x ? x + side : x;
  // Dashes of length 0 show up as dots only because of the round caps; without these the way would
  // vanish. The shadow is 6 smaller than the card but 9 lower, so it peeks out 3 below. It uses
  // the filter `b5`, which the surrounding drawing has to define. The card comes after the way and
  // covers its start, and the garment keeps 6 of padding, 80 by 80 inside 92.
  return `<path d="M${from} ${y + side / 2}L${toX} ${toY}" stroke="#e0a25c" stroke-width="2.6" stroke-linecap="round" stroke-dasharray="0 7"/><circle cx="${toX}" cy="${toY}" r="6.5" fill="#fff"/><circle cx="${toX}" cy="${toY}" r="3.6" fill="#ec9a3f"/><rect x="${x + 3}" y="${y + 9}" width="${side - 6}" height="${side - 6}" rx="22" fill="#7a4a2c" opacity=".2" filter="url(#b5)"/><rect x="${x}" y="${y}" width="${side}" height="${side}" rx="24" fill="#fffdfa"/>${inset(garment(kind, options, { square: true }), x + 6, y + 6, side - 12, side - 12)}`;
}

/** A look, and the wardrobe's entries that it is made of. */
export const welcomeHero = () =>
  svg(
    [0, -16, 420, 916],
    inset(picture(outfits.cardigan), 0, -16, 420, 916) +
      tag([2, 236], [146, 262], 'coat', { color: '#9dbbdd' }) +
      tag([326, 130], [216, 240], 'tee', { color: '#f7f1e8' }) +
      tag([4, 560], [168, 690], 'wide', { color: '#e8dcc8' }) +
      tag([326, 720], [246, 852], 'sneaker', { color: '#f4efe8' }),
  );
