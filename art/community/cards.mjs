// What looks lie on: the page of a post, the cards of the calendar.
import { inset, line, place, svg } from '../kit/core.mjs';
import { outfits } from '../kit/outfits.mjs';
import { person, picture } from '../kit/people.mjs';
import { glow, sparkle } from '../kit/scenes.mjs';

/** A post's look before an arch. The page's pale grey shows round it. */
export const postHero = () =>
  svg(
    [0, 0, 478, 1022],
    `<defs><linearGradient id="arch" x2=".3" y2="1"><stop stop-color="#ffe3c4"/><stop offset=".55" stop-color="#ffd3cb"/><stop offset="1" stop-color="#dccfff"/></linearGradient></defs><path d="M22 960V250A217 217 0 0 1 456 250V960Z" fill="url(#arch)"/><path d="M46 960V256A193 193 0 0 1 432 256V960" fill="none" stroke="#fff" stroke-width="2.4" opacity=".75"/><ellipse cx="246" cy="958" rx="196" ry="16" fill="#3a2340" opacity=".14" filter="url(#b8)"/>${place(person(outfits.cardigan), 14, 34, 1.06)}${place(sparkle(17, '#ffffff'), 380, 210)}${place(sparkle(9, '#ffffff'), 412, 246)}${place(sparkle(12, '#ffffff'), 84, 420)}`,
  );

/** The dark card of the community's home shows it at its upper right. */
export const heroOutfit = () =>
  svg(
    [0, 0, 352, 416],
    `<defs><linearGradient id="disc" x2=".4" y2="1"><stop stop-color="#ffd8a0"/><stop offset="1" stop-color="#ee9f5a"/></linearGradient><clipPath id="frame"><path d="M0 -20H352V392A24 24 0 0 1 328 416H24A24 24 0 0 1 0 392Z"/></clipPath></defs><path d="M16 392V176A160 160 0 0 1 336 176V392A24 24 0 0 1 312 416H40A24 24 0 0 1 16 392Z" fill="url(#disc)"/><g clip-path="url(#frame)">${inset(picture(outfits.leather, { crop: 'half' }), 12, 4, 328, 441)}</g>`,
  );

/** A day's card: an empty stage that a look or the add button stands on. */
export const dayCard = () =>
  svg(
    [0, 0, 654, 930],
    `<defs><linearGradient id="wall" x2=".3" y2="1"><stop stop-color="#fffdfa"/><stop offset="1" stop-color="#fff1e2"/></linearGradient><linearGradient id="niche" x2="0" y2="1"><stop stop-color="#fff0de"/><stop offset="1" stop-color="#ffe6cf"/></linearGradient><linearGradient id="floor" x2="0" y2="1"><stop stop-color="#fbe3ca"/><stop offset="1" stop-color="#fff3e6"/></linearGradient></defs><rect width="654" height="930" fill="url(#wall)"/>${glow(600, 40, 340, 300, '#ffd9a8', 0.55)}${glow(20, 260, 260, 300, '#e4d8ff', 0.6)}<path d="M97 770V410A230 230 0 0 1 557 410V770Z" fill="url(#niche)"/><path d="M97 770V410A230 230 0 0 1 557 410V770" fill="none" stroke="#f3d3ae" stroke-width="10" opacity=".4" filter="url(#b3)"/><rect y="770" width="654" height="160" fill="url(#floor)"/><rect y="766" width="654" height="5" fill="#fff"/><ellipse cx="327" cy="832" rx="190" ry="24" fill="#fff" opacity=".9" filter="url(#b8)"/>${place(sparkle(13, '#ffd9a6'), 130, 210)}${place(sparkle(8, '#d9ccff'), 530, 150)}`,
  );

/** Two rings that hold the month's sheet to the card above it. */
export function connector() {
  const ring = (x) =>
    `<circle cx="${x}" cy="10" r="8" fill="#5a4438" opacity=".3"/><circle cx="${x}" cy="50" r="8" fill="#5a4438" opacity=".3"/><rect x="${x - 5}" y="13" width="12" height="40" rx="6" fill="#5a3a20" opacity=".22" filter="url(#b2)"/><rect x="${x - 6}" y="8" width="12" height="44" rx="6" fill="url(#ring)"/>${line(`M${x - 2} 14V44`, '#ffffff', 2.4, 'opacity=".85"')}`;
  return svg(
    [0, 0, 502, 60],
    `<defs><linearGradient id="ring" x2="1" y2="0"><stop stop-color="#ffe0b0"/><stop offset=".5" stop-color="#f2b469"/><stop offset="1" stop-color="#d98e3f"/></linearGradient></defs>${[24, 478].map(ring).join('')}`,
  );
}

/** It stands where a comment's name would, so it carries words of its own. */
export const badge = () =>
  svg(
    [0, 0, 120, 32],
    `<defs><linearGradient id="pill" x2="1" y2=".3"><stop stop-color="#ffb75e"/><stop offset="1" stop-color="#f0813f"/></linearGradient></defs><rect width="120" height="32" rx="16" fill="url(#pill)"/><path d="M11.5 21.5L10 12.5L14.8 15.3L18 10L21.2 15.3L26 12.5L24.5 21.5Z" fill="#fff" stroke="#fff" stroke-width="1.4" stroke-linejoin="round"/><text x="70" y="22.6" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="18.5" font-weight="700" fill="#fff">穿搭达人</text>`,
  );
