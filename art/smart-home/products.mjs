// Products of the smart-home page, on a 400 x 400 field: plastic, metal and glass in soft light.
import { curve, dark, line, place, pts, svg } from '../kit/core.mjs';
import { body, gleam, ink, oval, shade, shell, slab } from '../kit/objects.mjs';

/**
 * Drawn round the origin with the head at the top and the stem reaching down to about 97, so that
 * place can tilt it and mirror it for the other ear.
 */
const bud = () =>
  body('M-9 6C-12 40 -11 70 -8 88A9 9 0 0 0 9 88C12 64 14 40 16 14Z', shell) +
  body(curve(pts('-30,-4 -18,-32 12,-36 32,-16 30,12 6,26 -20,20')), shell, { depth: 1.2 }) +
  body(curve(pts('-44,-8 -36,-24 -22,-24 -20,6 -34,16 -44,8')), '#cfc6cc') +
  `<ellipse cx="12" cy="-10" rx="5" ry="9" fill="${ink}" opacity=".75" transform="rotate(18 12 -10)"/>` +
  gleam('M-14 -18Q-4 -28 10 -26', 5);

/**
 * Each entry is a function that gives only the content; the frame is added in products below. In
 * earbuds the order does the work: the lid stands behind, the second bud is the first one mirrored
 * about x = 200, and the case comes after both. The stems end near 273 and the case starts at 192,
 * so they seem to stick in it.
 */
const scenes = {
  earbuds: () =>
    shade(200, 330, 120, 11) +
    body('M92 196C92 108 132 84 200 84C268 84 308 108 308 196Z', '#f1ebe6', {
      extra: `<path d="M108 200C108 122 142 100 200 100C258 100 292 122 292 200Z" fill="#d9ced2"/>`,
    }) +
    place(bud(), 160, 176, 1, -8) +
    place(bud(), 240, 176, [-1, 1], 8) +
    body(slab(88, 192, 224, 144, 58), shell, { depth: 1.1 }) +
    line('M90 216H310', '#d5cacd', 2.4) +
    '<circle cx="200" cy="246" r="5" fill="#8fd0a5"/>' +
    gleam('M112 232C112 284 122 312 150 322', 9),

  cable: () => {
    // An ellipse made of two half arcs, from the leftmost point to the rightmost and back. With r
    // = 106 and dy = 2 it runs from 94 to 306 at y = 140 and is 91.16 high on either side.
    const loop = (r, dy) =>
      `M${200 - r} ${138 + dy}A${r} ${r * 0.86} 0 1 1 ${200 + r} ${138 + dy}A${r} ${r * 0.86} 0 1 1 ${200 - r} ${138 + dy}`;
    // Four strokes over the same path, widest first. The dark one of 19 under the 16 leaves a rim
    // of 1.5 on each side, the dashes give the weave, and the thin white line is shifted up and
    // left as a highlight.
    const braid = (d) =>
      line(d, dark('#ee9f55', 0.55), 19) +
      line(d, '#f2ab66', 16) +
      `<path d="${d}" fill="none" stroke="#ffdcb4" stroke-width="12" stroke-dasharray="2 6" opacity=".7"/>` +
      line(d, '#ffffff', 3, 'opacity=".4" transform="translate(-3 -4)"');
    // Drawn with the metal tip up and the sleeve down to 26. A turn of about 180 degrees points
    // the tip down and the sleeve up.
    const plug = (x, y, turn) =>
      place(
        body(slab(-7, -66, 14, 30, 5), '#c9c7cf') +
          body(slab(-15, -42, 30, 50, 9), '#fdf4ea', { depth: 1.2 }) +
          body(slab(-9, 6, 18, 20, 5), '#f2ab66'),
        x,
        y,
        1,
        turn,
      );
    // The plugs come last to cover the cable's ends. Turned over at y = 284, a sleeve reaches up
    // to about 258, while the cable ends at 262, so the two overlap by some 4 units. Both loops
    // pass under the dark tie at the bottom, between 202 and 242. Whoever moves an end must move
    // its plug too.
    return (
      shade(200, 338, 116, 7, 0.2) +
      braid(loop(106, 2)) +
      braid(loop(90, 9)) +
      braid('M236 214C262 226 286 230 292 262') +
      braid('M164 214C138 226 114 230 108 262') +
      body(slab(178, 202, 44, 40, 12), ink, { extra: gleam('M186 211H212', 4, 0.35) }) +
      plug(293, 284, 178) +
      plug(107, 284, 182)
    );
  },

  // The screen sits 10 units inside the lid at the top and sides and 12 at the bottom. The deck
  // begins at 262, exactly where the lid ends, and the front edge is painted last over the deck's
  // lower rim from 298 on.
  laptop: () =>
    shade(200, 312, 168, 12, 0.3) +
    body(slab(72, 84, 256, 178, 14), '#4b4552') +
    body(slab(82, 94, 236, 156, 6), '#b9a6ff', {
      extra:
        '<ellipse cx="270" cy="110" rx="150" ry="90" fill="#ffd3a1" filter="url(#b16)"/><ellipse cx="110" cy="250" rx="130" ry="70" fill="#f5a79c" filter="url(#b16)" opacity=".9"/>' +
        '<path d="M82 206C140 160 190 230 250 186S318 170 318 170V250H82Z" fill="#fff" opacity=".28"/><path d="M82 94L190 94L110 250H82Z" fill="#fff" opacity=".14"/>',
    }) +
    body('M60 262H340L366 296Q368 306 356 306H44Q32 306 34 296Z', '#dedae0', {
      extra: `<path d="M92 270H308L318 284H82Z" fill="#8d8794" opacity=".55"/><path d="M164 289H236L240 300H160Z" fill="#b8b2be"/>`,
    }) +
    body('M34 298H366Q366 312 352 312H48Q34 312 34 298Z', '#aaa4b0'),

  // Built from the floor up: the brushes come first so that the body hides their inner ends, then
  // the side wall, whose straight top at y = 200 vanishes under the oval of the lid. The turret
  // and its cap follow. The two lights sit 11 to either side of the middle, inside their pale
  // plate.
  robot: () =>
    shade(200, 296, 166, 18, 0.3) +
    line('M74 268l-30 14M78 274l-18 26M86 280l-4 28', '#b7aeb6', 5) +
    body('M40 200V236C40 286 112 314 200 314S360 286 360 236V200Z', '#cfc7cc', {
      extra: `<path d="M118 252Q200 286 282 252V282Q200 312 118 282Z" fill="${ink}" opacity=".8"/>`,
    }) +
    body(oval(200, 200, 160, 84), shell, {
      extra: `<ellipse cx="200" cy="206" rx="148" ry="74" fill="none" stroke="#e2d8d6" stroke-width="3"/>`,
    }) +
    body('M146 152V178C146 196 170 206 200 206S254 196 254 178V152Z', '#4a4351') +
    body(oval(200, 150, 54, 26), '#615969', { extra: gleam('M160 144Q180 128 212 130', 6, 0.4) }) +
    body(slab(176, 232, 48, 15, 7.5), '#f0dfd0') +
    '<circle cx="189" cy="239.500" r="3.600" fill="#f2a65a"/><circle cx="211" cy="239.500" r="3.600" fill="#8f78ff"/>' +
    gleam('M62 190C76 150 122 128 150 124', 8),
};

// These two fill their tile.
const room = (from, to, content) => () =>
  `<defs><linearGradient id="room" x2=".5" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="400" height="428" fill="url(#room)"/><path d="M0 300H400V428H0Z" fill="#fff" opacity=".3"/>${content}`;

/**
 * Unlike the scenes above, the content here is a finished string, built once when the module
 * loads; only the ground around it is put together on each call. In the charger the prongs are
 * drawn before the body, which covers their left ends and leaves 32 of their 62 units in sight
 * beyond the side face.
 */
const filled = {
  charger: room(
    '#ffe8cf',
    '#f6c28c',
    shade(208, 336, 118, 14, 0.3) +
      body(slab(246, 150, 62, 13, 4), '#d4cfd6') +
      body(slab(246, 224, 62, 13, 4), '#d4cfd6') +
      body('M110 122L140 96H262L250 122Z', '#fffaf4') +
      body('M250 122L262 96Q276 98 276 112V296Q276 308 264 318L250 330Z', '#d8cdca') +
      body(slab(104, 118, 152, 214, 24), shell, { depth: 1.1 }) +
      [176, 218]
        .map(
          (y) =>
            body(slab(150, y, 60, 20, 10), '#8d8590') +
            `<rect x="162" y="${y + 7}" width="36" height="6" rx="3" fill="#3a3440"/>`,
        )
        .join('') +
      body(slab(156, 262, 48, 22, 4), '#8d8590') +
      '<rect x="162" y="268" width="36" height="7" rx="1.500" fill="#f2a65a"/>' +
      gleam('M122 150V296', 7),
  ),
  projector: room(
    '#5a4a86',
    '#2b2440',
    shade(212, 340, 140, 14, 0.6) +
      body('M86 200L112 176H322L334 200Z', '#fffaf4') +
      body(slab(82, 194, 256, 132, 30), '#f4ece6', { depth: 1.2 }) +
      Array.from({ length: 7 }, (_, i) => line(`M${236 + i * 13} 236V288`, '#b9adb6', 5)).join('') +
      body(oval(148, 260, 50, 50), '#5b5262') +
      body(oval(148, 260, 38, 38), '#2a2330') +
      body(oval(148, 260, 26, 26), '#8f78ff', {
        extra: '<circle cx="138" cy="248" r="14" fill="#ffe9c4" filter="url(#b5)"/>',
      }) +
      '<linearGradient id="beam" x1=".9" y1="1" x2=".1" y2="0"><stop stop-color="#fff3d8" stop-opacity=".85"/><stop offset="1" stop-color="#ffd9a0" stop-opacity="0"/></linearGradient><path d="M130 276L-190 40L120 -120L168 246Z" fill="url(#beam)" filter="url(#b5)"/><circle cx="148" cy="260" r="9" fill="#fffaf0" filter="url(#b2)"/>' +
      body(slab(112, 324, 34, 10, 4), ink) +
      body(slab(276, 324, 34, 10, 4), ink) +
      gleam('M108 206H300', 5, 0.7),
  ),
};

/**
 * One flat table from name to a function that returns the whole picture. Names must differ between
 * the two groups, because a later entry replaces an earlier one. The first group is cropped to
 * 20–380 by 30–360 of its field, while the second shows its ground right up to the edges.
 */
export const products = Object.fromEntries([
  ...Object.entries(scenes).map(([name, draw]) => [name, () => svg([20, 30, 360, 330], draw())]),
  ...Object.entries(filled).map(([name, draw]) => [name, () => svg([0, 0, 400, 426], draw())]),
]);
