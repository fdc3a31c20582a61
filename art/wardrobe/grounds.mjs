// Grounds of the wardrobe's pages, sheets and dialogs. Texts and buttons lie over them, so they stay quiet.
import { line, place, svg } from '../kit/core.mjs';
import { hanger, hung } from '../kit/hanging.mjs';
import { glow, sparkle } from '../kit/scenes.mjs';

const shaded = (w, h, from, to, content) =>
  svg(
    [0, 0, w, h],
    `<defs><linearGradient id="ground" x2=".3" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="${w}" height="${h}" fill="url(#ground)"/>${content}`,
  );
/** Pale discs that run over the edges. */
const discs = (...places) =>
  places
    .map(([x, y, r, opacity]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="#fff" opacity="${opacity}"/>`)
    .join('');

/** Behind the top of the wardrobe, fading into whatever colour the page has. */
export const home = () =>
  svg(
    [0, 0, 752, 480],
    `<defs><linearGradient id="fade" x2="0" y2="1"><stop offset=".3" stop-color="#fff"/><stop offset="1" stop-color="#000"/></linearGradient><mask id="page"><rect width="752" height="480" fill="url(#fade)"/></mask><linearGradient id="dawn" x2="1" y2=".4"><stop stop-color="#efe7ff"/><stop offset=".5" stop-color="#fff0e0"/><stop offset="1" stop-color="#ffe7cb"/></linearGradient></defs><g mask="url(#page)"><rect width="752" height="480" fill="url(#dawn)"/>` +
      glow(700, 10, 420, 250, '#ffcf9a', 0.5) +
      glow(50, 50, 360, 230, '#d3c5ff', 0.5) +
      glow(330, 250, 420, 120, '#ffffff', 0.8) +
      '</g>',
  );

/** Cards that ask before something goes. */
export const warning = () =>
  shaded(
    600,
    420,
    '#ffeae3',
    '#ffffff',
    glow(540, 20, 260, 170, '#ffc3b0', 0.75) +
      glow(40, 60, 240, 170, '#e9dcff', 0.8) +
      discs([560, 16, 92, 0.3], [30, 400, 120, 0.5]),
  );

/** Cards that sort clothes and closets. */
export const sorting = () =>
  shaded(
    600,
    600,
    '#fff0dc',
    '#ffffff',
    glow(540, 30, 280, 210, '#ffcf9c', 0.75) +
      glow(30, 70, 260, 210, '#e3d8ff', 0.85) +
      discs([556, 20, 104, 0.3], [26, 560, 150, 0.5]),
  );

/** The sheet that brings clothes in. A cardigan hangs between its title and its close button. */
export const importing = () =>
  shaded(
    750,
    671,
    '#ffefdc',
    '#fffdfa',
    glow(640, 60, 360, 260, '#ffcf9c', 0.8) +
      glow(40, 110, 320, 240, '#e3d8ff', 0.9) +
      discs([520, 96, 128, 0.42], [60, 640, 170, 0.5]) +
      line('M400 6H640', '#e9c79c', 7) +
      place(hanger(), 520, 64, 0.82) +
      hung('cardigan', { color: '#f4e7d6' }, 520, 44, 168, 0) +
      place(sparkle(12, '#f4b364'), 418, 92) +
      place(sparkle(8, '#a58bf7'), 626, 158),
  );

/** The strip at the head of the upload pages. */
export const strip = () =>
  shaded(
    750,
    176,
    '#efe7ff',
    '#ffffff',
    glow(700, 0, 340, 170, '#ffd3a6', 0.8) +
      glow(300, 176, 420, 90, '#ffffff', 0.9) +
      discs([690, 10, 90, 0.3]),
  );

/** The same strip over the camera's black page. */
export const darkStrip = () =>
  shaded(
    750,
    176,
    '#2a2338',
    '#000000',
    glow(700, 0, 320, 150, '#6d4bf9', 0.4) + glow(375, 190, 520, 90, '#000000', 1),
  );
