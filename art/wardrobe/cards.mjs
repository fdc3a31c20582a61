// The tiles that add something to a closet. Their words stand in the picture, since the screen writes none.
import { place, svg } from '../kit/core.mjs';
import { hanger } from '../kit/hanging.mjs';
import { sparkle } from '../kit/scenes.mjs';
import { camera, photos } from './objects.mjs';

/** A whole import choice. */
const importCard = (word, [from, to, deep], object) =>
  svg(
    [0, 0, 308, 230],
    `<defs><linearGradient id="card" x2=".5" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><clipPath id="round"><rect width="308" height="230" rx="28"/></clipPath></defs><g clip-path="url(#round)"><rect width="308" height="230" fill="url(#card)"/><circle cx="270" cy="14" r="86" fill="#fff" opacity=".3"/><circle cx="36" cy="214" r="70" fill="#fff" opacity=".22"/></g><rect x="1" y="1" width="306" height="228" rx="27" fill="none" stroke="#fff" stroke-width="2" opacity=".8"/>` +
      place(object, 58, 14, 0.8) +
      place(sparkle(10, deep), 270, 52) +
      place(sparkle(6, deep), 42, 48) +
      `<text x="154" y="202" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="30" font-weight="700" fill="#2a2431">${word}</text>`,
  );

/**
 * The three colours are the top and the bottom of the ground and the tone of both sparkles. The
 * object has to be drawn on a 240 x 180 field: at a scale of 0.8 it is 192 wide, and placed at x =
 * 58 it leaves 58 on either side of the 308. It ends at y = 158, clear of the word, whose baseline
 * is at 202. The ids card and round are the same in each card, so every card has to stay a
 * document of its own.
 */
export const albumCard = () => importCard('相册导入', ['#fff0dc', '#fbd3a3', '#f2a65a'], photos());
export const cameraCard = () => importCard('拍照导入', ['#f3eeff', '#cfc0fb', '#8f78ff'], camera('#8f78ff'));

/** The place of a closet that is still to come. */
export const newCloset = () =>
  svg(
    [0, 0, 136, 136],
    `<defs><linearGradient id="tile" x2=".5" y2="1"><stop stop-color="#fff4e6"/><stop offset="1" stop-color="#fde0bd"/></linearGradient></defs><rect width="136" height="136" rx="20" fill="url(#tile)"/>` +
      place(hanger(), 68, 76, 0.72) +
      '<circle cx="100" cy="100" r="18" fill="#f2a65a"/><path d="M100 92V108M92 100H108" stroke="#fff" stroke-width="4" stroke-linecap="round"/>',
  );
