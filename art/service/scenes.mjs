// Places to be seen in. Whoever stands there has the feet at y = 875; what lies behind is out of focus.
import { dark, light, line, place, svg } from '../kit/core.mjs';
import { body, oval, slab } from '../kit/objects.mjs';
import { glow, random } from '../kit/scenes.mjs';

/**
 * The amount only picks a filter by its id, b3 when none is given. No filter is defined here, so
 * another amount works only where the finished picture holds a filter of that id.
 */
const blurred = (content, amount = 3) => `<g filter="url(#b${amount})">${content}</g>`;
/**
 * A band of two colours from top to bottom. It runs from x = -20 to 520, past both sides of the
 * 500-wide frame, so its ends stay out of sight.
 */
const shaded = (y, height, from, to) => {
  // The id is made of the first colour and the top edge: '#f7e3cb' at 0 gives sf7e3cb0. Two bands
  // of one scene must differ in one of them, as height and second colour don't count.
  const id = `s${from.slice(1)}${y}`;
  return `<defs><linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect x="-20" y="${y}" width="540" height="${height}" fill="url(#${id})"/>`;
};
/**
 * One generator serves the whole group, and draw takes as many numbers from it as it likes. An
 * added, dropped or moved next() in a draw function therefore changes everything that comes after
 * it in that group.
 */
const scattered = (count, seed, draw) => {
  const next = random(seed);
  return Array.from({ length: count }, () => draw(next)).join('');
};
/** Round lights far away. */
const bokeh = (count, seed, colors, [x, y, w, h]) =>
  scattered(count, seed, (next) => {
    // The index relies on next() staying below 1; at 1 it would equal the length of the list and
    // the fill would be undefined.
    const color = colors[Math.floor(next() * colors.length)];
    return `<circle cx="${(x + next() * w).toFixed()}" cy="${(y + next() * h).toFixed()}" r="${(6 + next() * 20).toFixed()}" fill="${color}" opacity="${(0.18 + next() * 0.3).toFixed(2)}"/>`;
  });
/**
 * Three overlapping discs, with the largest and highest one last so that it lies over the other
 * two.
 */
const crown = (x, y, r, color) =>
  body(oval(x - r * 0.55, y + r * 0.2, r * 0.66), color) +
  body(oval(x + r * 0.55, y + r * 0.16, r * 0.68), color) +
  body(oval(x, y - r * 0.25, r * 0.84), color);
/**
 * The trunk comes first, so the crown hides its upper end. Everything follows from r: with y = 400
 * and r = 92 the trunk is 18.4 wide and ends at 620.8.
 */
const tree = (x, y, r, color) =>
  line(`M${x} ${y}V${y + r * 2.4}`, '#9a7258', r * 0.2) + crown(x, y, r, color);
/**
 * All four scenes share this field, which keeps the feet line at the same height in each.
 */
const frame = (content) => svg([0, 0, 500, 914], content);

const cafe = () => {
  // The x of the pot is also the seed of its nine leaves, so moving it sideways changes the plant
  // too. Each leaf grows up from its base and turns around it by -65 to 65 degrees. The pot is
  // drawn last and starts 4 units higher, which hides the bases.
  const pot = (x, y) =>
    scattered(9, x, (next) =>
      place(
        '<path d="M0 0C-14 -30 -8 -62 0 -78C8 -62 14 -30 0 0Z" fill="#7fa086"/>',
        x,
        y,
        1,
        next() * 130 - 65,
      ),
    ) + body(slab(x - 26, y - 4, 52, 56, 8), '#d9825c');
  // Painted from back to front. The floor starts at 692, above the end of the wall at 700, so no
  // gap can show, and it covers the counter's lower part, which reaches down to 730.
  return frame(
    shaded(0, 700, '#f7e3cb', '#eecba4') +
      blurred(
        body(slab(300, 150, 190, 470, 95), '#fff6e6') +
          glow(395, 330, 150, 230, '#ffdfae', 0.9) +
          line('M395 150V620M300 340H490M300 470H490', '#b98a5f', 7) +
          body(slab(-30, 470, 250, 260, 10), '#a8744f') +
          body(slab(-40, 452, 270, 26, 6), '#d5a577') +
          [60, 150].map((x) => body(slab(x - 20, 410, 40, 44, 10), '#fffaf2')).join('') +
          line('M18 250H214M18 340H214', '#b98a5f', 9) +
          [36, 74, 112, 150, 188]
            .map((x, i) =>
              body(slab(x - 12, 204 + (i % 2) * 8, 26, 42 - (i % 2) * 8, 6), i % 2 ? '#e9a27c' : '#fdf3e6'),
            )
            .join('') +
          [44, 92, 140, 184].map((x) => body(slab(x - 14, 308, 30, 28, 6), '#cfe0d2')).join('') +
          [110, 250]
            .map(
              (x) =>
                line(`M${x} 0V92`, '#5a4436', 3) +
                body(`M${x - 36} 128Q${x} 66 ${x + 36} 128Z`, '#4a3a3a') +
                glow(x, 136, 80, 60, '#ffe6b0', 0.9),
            )
            .join('') +
          pot(452, 640),
      ) +
      shaded(692, 230, '#d9ad80', '#efcfa8') +
      blurred(glow(390, 790, 200, 60, '#fff0d4', 0.8), 5),
  );
};

const street = () => {
  // Twelve windows stand in three columns and four rows. At a width of 190 the columns are 53.3
  // apart and a window is 43.3 wide, which leaves 10 between them at any width. The last row ends
  // at top + 354.
  const house = (x, width, top, color, awning) => {
    const windows = Array.from({ length: 12 }, (_, i) =>
      body(
        slab(
          x + 18 + (i % 3) * ((width - 30) / 3),
          top + 34 + Math.floor(i / 3) * 88,
          (width - 60) / 3,
          56,
          6,
        ),
        '#fdf1dc',
      ),
    );
    // The wall always ends at 720, whatever its top, just under the street that begins at 716. The
    // awning comes last: it covers the upper 14 units of the shop front and juts out 10 beyond
    // each wall.
    return (
      body(slab(x, top, width, 720 - top, 4), color) +
      windows.join('') +
      body(slab(x + 14, 590, width - 28, 130, 6), '#7b5d5a') +
      body(`M${x + 4} 560H${x + width - 4}L${x + width + 10} 604H${x - 10}Z`, awning)
    );
  };
  return frame(
    shaded(0, 720, '#cfe2f5', '#fff1e0') +
      blurred(
        house(-60, 190, 190, '#eab99a', '#c9645a') +
          house(136, 150, 96, '#f3dcc0', '#8fae9c') +
          house(292, 240, 230, '#dba99f', '#8f83b8') +
          tree(30, 470, 74, '#9dbb92') +
          tree(472, 430, 84, '#b6c98f'),
      ) +
      shaded(716, 200, '#d8ccc4', '#efe6dd') +
      blurred(line('M-20 752H520', '#fffaf2', 9) + glow(120, 840, 260, 40, '#ffffff', 0.6), 2),
  );
};

const seaside = () =>
  frame(
    shaded(0, 520, '#f6b79a', '#ffe9c9') +
      blurred(
        glow(330, 420, 330, 260, '#fff0c8', 1) +
          `<circle cx="330" cy="430" r="58" fill="#fff6dc"/>` +
          [
            [90, 150, 130],
            [360, 210, 170],
            [170, 300, 110],
          ]
            .map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="13" fill="#fff" opacity=".5"/>`)
            .join(''),
        5,
      ) +
      shaded(508, 190, '#e9a99a', '#8fb4c9') +
      blurred(
        scattered(40, 5, (next) => {
          // Glints lie between 516 and 684, and their spread grows with y: up to 57 to either side
          // of the sun's x = 330 at the top, up to 183 at the bottom. That makes the path of light
          // widen towards the beach.
          const y = 516 + next() * 168;
          const wide = 20 + next() * 70;
          return `<rect x="${(330 + (next() - 0.5) * (y - 440) * 1.5 - wide / 2).toFixed()}" y="${y.toFixed()}" width="${wide.toFixed()}" height="3.500" rx="1.700" fill="#fff6dc" opacity="${(0.3 + next() * 0.5).toFixed(2)}"/>`;
        }),
        1,
      ) +
      shaded(694, 230, '#f2d7b0', '#fbead0') +
      blurred(
        '<path d="M-20 700Q110 676 240 702T520 690V716Q380 734 240 718T-20 722Z" fill="#fffaf2" opacity=".9"/>',
        2,
      ),
  );

const park = () =>
  frame(
    shaded(0, 640, '#cfe6f3', '#fdf6df') +
      blurred(
        `<path d="M-20 520Q120 420 260 500T520 470V740H-20Z" fill="#bcd6a4"/>` +
          tree(70, 400, 92, '#8db488') +
          tree(210, 470, 56, '#a9c793') +
          tree(430, 380, 108, '#f3b7b0') +
          tree(330, 480, 50, '#f6cbbf') +
          `<path d="M-20 610Q180 560 520 620V780H-20Z" fill="${light('#a3c58a', 0.2)}"/>`,
        3,
      ) +
      shaded(690, 230, '#b5d199', '#d6e5bd') +
      `<path d="M150 690Q210 760 60 914H440Q330 770 330 690Z" fill="#f4e6cf" filter="url(#b3)"/>` +
      bokeh(26, 9, ['#ffffff', '#ffd9cf', '#fff0c0'], [0, 60, 500, 560]) +
      scattered(
        34,
        4,
        (next) =>
          `<circle cx="${(next() * 500).toFixed()}" cy="${(710 + next() * 190).toFixed()}" r="3" fill="${dark('#fbd0c6', next() * 0.2)}"/>`,
      ),
  );

/**
 * Each draw is the function itself, so a scene is built only when someone calls it.
 */
export const scenes = [
  { id: 'cafe', name: '街角咖啡馆', draw: cafe },
  { id: 'street', name: '城市街头', draw: street },
  { id: 'seaside', name: '海边日落', draw: seaside },
  { id: 'park', name: '春日公园', draw: park },
];
