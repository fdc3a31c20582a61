// The layers behind "uploaded": streamers and confetti peep out round a card with a medal on its upper edge.
import { cloth, curve, dark, line, place, pts, svg } from '../kit/core.mjs';
import { hanger } from '../kit/hanging.mjs';
import { body, gleam, oval, shade } from '../kit/objects.mjs';
import { glow, random, sparkle } from '../kit/scenes.mjs';

const colors = ['#f4bd7e', '#f28b7d', '#8f78ff', '#b9a6ff', '#ffd982', '#8fcfb4', '#f2a65a'];

/**
 * Draws one of four shapes round the origin: a strip with a folded end, a disc, a sparkle or a
 * wave. All four are built on each call and the remainder picks one.
 */
const bit = (i, color) =>
  [
    `<rect x="-7" y="-12" width="14" height="24" rx="3" fill="${color}"/><path d="M-7 0H7V9a3 3 0 0 1 -3 3H-4a3 3 0 0 1 -3 -3Z" fill="${dark(color, 0.4)}" opacity=".55"/>`,
    `<circle r="8" fill="${color}"/>`,
    sparkle(17, color),
    line('M-15 0Q-7 -15 0 0T15 0', color, 7),
  ][i % 4];

/** Confetti thrown over areas of [x, y, width, height]. */
function thrown(areas, count, seed) {
  const next = random(seed);
  // Pieces go to the areas in turn, not by chance. Each takes six numbers in a fixed order:
  // colour, shape, x, y, scale and turn. One more or one less would move all the pieces after it.
  return Array.from({ length: count }, (_, i) => {
    const [x, y, w, h] = areas[i % areas.length];
    const color = colors[Math.floor(next() * colors.length)];
    return place(
      bit(Math.floor(next() * 4), color),
      x + next() * w,
      y + next() * h,
      +(0.7 + next() * 0.7).toFixed(2),
      next() * 360,
    );
  }).join('');
}

/**
 * The shape is centred on its own middle, 92 up and down, so a turn leaves it where x and y put
 * it.
 */
const streamer = (x, y, color, scale, turn) =>
  place(
    cloth(
      'M-12 -92C46 -80 50 -46 4 -30C-44 -12 -40 20 10 30C56 40 52 76 0 92L-8 72C24 62 26 52 -4 44C-62 28 -64 -20 -10 -42C18 -54 18 -64 -18 -72Z',
      color,
      { edge: 12, depth: 1.3 },
    ),
    x,
    y,
    scale,
    turn,
  );

// Both lie under the lower half of the card, which leaves their edges and the last 200 units in sight.
export const ribbons = () =>
  svg(
    [0, 0, 820, 612],
    streamer(120, 452, '#b9a6ff', 1, 48) +
      streamer(290, 488, '#f28b7d', 0.92, 96) +
      streamer(486, 496, '#f4bd7e', 0.96, 74) +
      streamer(672, 462, '#8fcfb4', 1, 128),
  );
/**
 * The repeated area is a weight. With 56 pieces for 8 entries each gets 7, so the lower band holds
 * 42 and the two narrow side strips 7 each.
 */
export const confetti = () =>
  svg(
    [0, 0, 820, 612],
    thrown(
      [
        [60, 420, 700, 150],
        [60, 420, 700, 150],
        [60, 420, 700, 150],
        [40, 20, 24, 380],
        [60, 420, 700, 150],
        [60, 420, 700, 150],
        [60, 420, 700, 150],
        [756, 20, 24, 380],
      ],
      56,
      21,
    ),
  );

/**
 * Ribbon tails first, then a soft shadow 10 units lower, then the discs from large to small, so
 * each leaves a ring of the one below.
 */
const medal =
  cloth(curve(pts('-52,40! -10,58! -34,142! -54,122! -82,128!'), { round: 0.1 }), '#8f78ff', { edge: 12 }) +
  cloth(curve(pts('52,40! 10,58! 34,142! 54,122! 82,128!'), { round: 0.1 }), '#7a5cf5', { edge: 12 }) +
  `<g filter="url(#b8)" opacity=".3"><circle cy="10" r="86" fill="#a5561c"/></g>` +
  body(
    curve(
      Array.from({ length: 32 }, (_, i) => {
        // Radii of 91 and 83 alternate, which gives 16 scallops. The number of points must stay
        // even, or two equal radii would meet where the outline closes.
        const [a, r] = [(i / 32) * 2 * Math.PI, i % 2 ? 83 : 91];
        return [Math.cos(a) * r, Math.sin(a) * r];
      }),
    ),
    '#f6b860',
    { depth: 1.2 },
  ) +
  body(oval(0, 0, 70), '#ffe1ab', { depth: 0.8 }) +
  body(oval(0, 0, 61), '#f4a94e') +
  place(hanger('#fffaf0', '#fffaf0'), 0, 18, 0.72) +
  gleam('M-56 -28Q-44 -56 -14 -64', 7, 0.85);

/**
 * Here i counts sixteenths of a circle round (435, 150), and halves are fine: ray(0) is "955.0
 * 150.0". From i to i + 0.5 a beam covers 11.25 degrees, and the gap after it is just as wide.
 */
const ray = (i) =>
  `${(435 + Math.cos((i / 16) * 2 * Math.PI) * 520).toFixed(1)} ${(150 + Math.sin((i / 16) * 2 * Math.PI) * 520).toFixed(1)}`;

/**
 * The clipped group opens in one string and closes in a later one, so the order decides what is
 * cut off at the card's edge. Glows and beams lie inside it, and the blurred panel fades them out
 * from about 430 down. The medal comes after the group: at y = 132 it reaches over the upper edge
 * at 206 and would lose its top if clipped.
 */
export const card = () =>
  svg(
    [0, 0, 870, 1010],
    `<defs><linearGradient id="card" x2="0" y2="1"><stop stop-color="#ffe9cd"/><stop offset=".42" stop-color="#fff8f0"/><stop offset="1" stop-color="#ffffff"/></linearGradient><clipPath id="inside"><rect x="95" y="206" width="680" height="712" rx="56"/></clipPath></defs>` +
      thrown(
        [
          [90, 20, 230, 170],
          [550, 20, 230, 170],
        ],
        26,
        8,
      ) +
      shade(435, 900, 300, 24, 0.35) +
      '<rect x="95" y="206" width="680" height="712" rx="56" fill="url(#card)"/><g clip-path="url(#inside)">' +
      glow(170, 240, 260, 170, '#ffc9a8', 0.6) +
      glow(720, 260, 240, 190, '#d9ccff', 0.8) +
      Array.from(
        { length: 16 },
        (_, i) => `<path d="M435 150L${ray(i)}L${ray(i + 0.5)}Z" fill="#fff" opacity=".2"/>`,
      ).join('') +
      '<rect x="95" y="430" width="680" height="500" fill="url(#card)" opacity=".7" filter="url(#b40)"/>' +
      '</g><rect x="97" y="208" width="676" height="708" rx="54" fill="none" stroke="#fff" stroke-width="4" opacity=".9"/>' +
      place(medal, 435, 132) +
      place(sparkle(18, '#ffffff'), 300, 120) +
      place(sparkle(12, '#ffd982'), 580, 92),
  );

/** Light that spreads from behind the card. */
export const halo = () =>
  svg(
    [0, 0, 864, 1004],
    glow(432, 520, 432, 500, '#ffcf94', 0.95) + glow(432, 300, 420, 300, '#b9a6ff', 0.5),
  );
