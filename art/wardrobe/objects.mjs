// What stands about in the wardrobe screens: a camera, photos, a closet, a rail of clothes.
import { dark, light, line, mix, place, svg } from '../kit/core.mjs';
import { brass, hanger, hung, wood } from '../kit/hanging.mjs';
import { body, gleam, ink, oval, shade, shell, slab } from '../kit/objects.mjs';
import { sparkle } from '../kit/scenes.mjs';

/** A camera on a 240 x 180 field. */
export const camera = (color) =>
  shade(120, 168, 92, 8, 0.24) +
  body('M78 44L90 18Q93 12 100 12H140Q147 12 150 18L162 44Z', light(color, 0.3)) +
  body(slab(176, 24, 30, 16, 6), dark(color, 0.3)) +
  body(slab(14, 34, 212, 130, 30), color, {
    extra: `<rect x="14" y="78" width="212" height="46" fill="${dark(color, 0.34)}" opacity=".55"/>`,
  }) +
  body(slab(32, 50, 34, 16, 8), '#fff3dc') +
  `<circle cx="198" cy="60" r="6" fill="#ff9d86"/>` +
  body(oval(120, 100, 54), shell) +
  body(oval(120, 100, 43), ink) +
  body(oval(120, 100, 30), mix(color, '#2a1d4a', 0.62), {
    extra: `<circle cx="108" cy="86" r="17" fill="${light(color, 0.5)}" opacity=".75" filter="url(#b5)"/><circle cx="134" cy="116" r="8" fill="#ffd9a8" opacity=".6" filter="url(#b3)"/>`,
  }) +
  '<circle cx="108" cy="87" r="6.500" fill="#fff" opacity=".9"/>' +
  gleam('M30 74V130', 5, 0.55);

/** A print with a white border, round its middle. */
const print = (ground, content) =>
  `<g filter="url(#b5)" opacity=".26"><rect x="-56" y="-60" width="116" height="134" rx="12" fill="#3a2340"/></g>` +
  `<rect x="-58" y="-66" width="116" height="134" rx="12" fill="#fffdfa"/><rect x="-48" y="-56" width="96" height="96" rx="6" fill="${ground}"/>${content}`;

/** Three prints on a 240 x 180 field, a garment on the top one. */
export const photos = () =>
  place(print('#c9bcf7', ''), 78, 98, 0.94, -15) +
  place(print('#bfe0cf', ''), 164, 98, 0.94, 14) +
  place(print('#ffe3c4', hung('tee', { color: '#f28f78' }, 0, -50, 88)), 120, 92, 1.08, -2);

/** A closet with open doors on a 278 x 404 field, hardly anything in it. */
export const emptyCloset = () => {
  // Drawn as the left door, with the hinge at x = 0 and the panel reaching out to -34. For s = -1
  // the factor -s is 1 and the door stays as drawn at x = 40; for s = 1 it is mirrored at x = 238.
  // The outer edge is taller than the hinged one, which makes the door seem to swing towards the
  // viewer.
  const door = (s) =>
    place(
      body('M0 0L-34 -16V312L0 292Z', light(wood, 0.16)) +
        line('M-8 14L-26 5V284L-8 276Z', dark(wood, 0.3), 2, 'opacity=".5"') +
        `<circle cx="-24" cy="152" r="4" fill="${brass}"/>`,
      s < 0 ? 40 : 238,
      42,
      [-s, 1],
    );
  // Painted from back to front: feet, case, dark inside, rail, hangers, dress, drawer and at last
  // the doors, which must lie over the edges of the case. The feet start 6 units above its lower
  // edge so that no gap shows. The two bare hangers are smaller and hang 57 to either side of the
  // dress.
  return svg(
    [0, 0, 278, 404],
    shade(139, 388, 116, 8, 0.24) +
      body(slab(58, 366, 14, 24, 4), dark(wood, 0.4)) +
      body(slab(206, 366, 14, 24, 4), dark(wood, 0.4)) +
      body(slab(28, 24, 222, 348, 16), wood) +
      body(slab(42, 40, 194, 256, 8), '#8a5f48', {
        extra: '<rect x="42" y="40" width="194" height="70" fill="#4a2c28" opacity=".35" filter="url(#b8)"/>',
      }) +
      line('M46 74H232', '#f0cf9b', 6) +
      place(hanger('#f3d3aa'), 82, 106, 0.5, -5) +
      place(hanger('#f3d3aa'), 196, 106, 0.5, 4) +
      place(hanger('#f3d3aa'), 139, 114, 0.66) +
      hung('dress', { color: '#f3a492', belt: '#7a5cf5' }, 139, 106, 176) +
      body(slab(42, 306, 194, 54, 8), light(wood, 0.18)) +
      line('M118 333H160', brass, 5) +
      door(-1) +
      door(1) +
      place(sparkle(13, '#f4b364'), 262, 22) +
      place(sparkle(8, '#a58bf7'), 20, 18),
  );
};

/** Clothes on a rail. */
export const rail = () => {
  // Kind, colour and height, from left to right. The place in the list sets the place on the rail.
  const clothes = [
    ['cardigan', '#e6ddfb', 108],
    ['dress', '#a58bf7', 146],
    ['shirt', '#fbf4ee', 106],
    ['blazer', '#8f78d8', 110],
  ];
  // The bar is drawn after the posts to cover their tops, and the clothes come last, in front of
  // both.
  return svg(
    [0, 0, 252, 208],
    shade(126, 198, 104, 5, 0.2) +
      line('M22 198V26M230 198V26M10 198H36M216 198H242', '#b59be0', 7) +
      line('M14 26H238', '#c9b3f0', 8) +
      clothes
        .map(([kind, color, tall], i) => {
          // Gives 54, 102, 150 and 198. A fifth piece would land at 246, beyond the right post at
          // 230, so the step must shrink if the list grows. The hook goes first: its top bends 5
          // to the right and meets the bar, and the garment covers its lower end.
          const x = 54 + i * 48;
          return (
            line(`M${x} 50V40C${x} 34 ${x + 5} 34 ${x + 5} 25`, '#8f78c9', 3.4) +
            hung(kind, { color }, x, 42, tall)
          );
        })
        .join(''),
  );
};

/** A dress on its hanger, for the smallest of empty places. */
export const loneDress = () =>
  svg(
    [0, 0, 120, 195],
    place(hanger(), 60, 52, 0.76) + hung('dress', { color: '#f3b4a4', belt: '#a58bf7' }, 60, 42, 148),
  );

/**
 * The field is 180 high, so the view starts at -24 to make it a square: 24 free units above and 36
 * below.
 */
export const blueCamera = () => svg([0, -24, 240, 240], camera('#4aa5f5'));
