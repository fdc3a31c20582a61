// The dressing room that looks are photographed in. It is measured like the figure in it (people.mjs): feet near
// 210, 870, so that any view of it fits any person.
import { cloth, corner, curve, dark, fold, light, line, mix, place, pts, svg } from './core.mjs';
import { person } from './people.mjs';
import { tones } from './scenes.mjs';

const floor = 812;
const both = (f) => [-1, 1].map(f).join('');
const blend = (id, from, to, vector = 'x2=".3" y2="1"') =>
  `<linearGradient id="${id}" ${vector}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** One garment on a rail, seen from its side: the sleeve hangs in front. */
export function onRail(x, y, width, length, color) {
  const [l, r] = [x - width / 2, x + width / 2];
  const cuff = y + Math.min(length * 0.8, 214);
  const outline = curve([
    corner([x - 5, y + 3]),
    corner([x + 6, y + 3]),
    [x + width * 0.3, y + 15],
    [r - 1, y + 44],
    [r + 1, y + length * 0.5],
    corner([r + 4, y + length]),
    [x, y + length + 5],
    corner([l - 3, y + length - 2]),
    [l, y + length * 0.5],
    [l + 2, y + 40],
    [x - width * 0.28, y + 14],
  ]);
  const sleeve = curve([
    corner([x - 1, y + 10]),
    [x + width * 0.25, y + 30],
    [x + width * 0.29, y + length * 0.4],
    corner([x + width * 0.24, cuff]),
    corner([x - width * 0.19, cuff + 3]),
    [x - width * 0.24, y + length * 0.4],
    [x - width * 0.19, y + 32],
  ]);
  const folds = [
    fold([l + width * 0.16, y + 70], [l + width * 0.12, y + length * 0.6], [l + width * 0.2, y + length], 3),
    fold([r - width * 0.12, y + 90], [r - width * 0.16, y + length * 0.7], [r - width * 0.1, y + length], 3),
  ];
  const crease = [fold([x + 2, y + 40], [x - 3, (y + cuff) / 2], [x + 3, cuff - 12], 2.5)];
  return (
    line(`M${x} ${y + 6}V${y - 9}C${x} ${y - 17} ${x + 9} ${y - 17} ${x + 9} ${y - 10}`, '#a88a63', 2.6) +
    cloth(outline, dark(color, 0.12), { folds, edge: 9, depth: 1.1 }) +
    `<path d="${sleeve}" transform="translate(3 3)" fill="${dark(color, 1)}" opacity=".2" filter="url(#b2)"/>` +
    cloth(sleeve, light(color, 0.1), { folds: crease, edge: 6, depth: 0.9 })
  );
}

/** A brass rail with clothes, from `x` on. */
export function rail(x, colors, { top = 250, width = 46 } = {}) {
  const span = colors.length * width + 60;
  const brass = '#c79a5e';
  const foot = (at) =>
    line(`M${at} ${top}V${floor + 34}M${at - 26} ${floor + 38}H${at + 26}`, brass, 7) +
    line(`M${at - 1.6} ${top}V${floor + 30}`, light(brass, 0.6), 2);
  const clothes = colors.map((color, i) =>
    onRail(x + 52 + i * width, top + 17, width * (i % 2 ? 0.94 : 1.06), 250 + ((i * 97) % 4) * 46, color),
  );
  return `${foot(x)}${foot(x + span)}${line(`M${x - 12} ${top}H${x + span + 12}`, brass, 8)}${line(`M${x - 10} ${top - 1.6}H${x + span + 10}`, light(brass, 0.6), 2)}${clothes.join('')}`;
}

const leaf = (length, width) =>
  curve([corner([0, 0]), [width, -length * 0.4], corner([width * 0.2, -length]), [-width, -length * 0.5]]);

/** Branches in a tall vase. */
export function branches(x, { color = '#8fa98c', vase = '#efe4d6', height = 300 } = {}) {
  const stems = [-24, -9, 7, 22].map((turn, i) => {
    const long = height * (0.82 + ((i * 7) % 4) * 0.07);
    const leaves = Array.from({ length: 9 }, (_, k) => {
      const y = -long * (0.3 + k * 0.083);
      const shade = k % 3 ? color : dark(color, 0.3);
      return place(
        `<path d="${leaf(46 - k * 2, 11)}" fill="${mix(shade, '#ffffff', i * 0.05)}"/>`,
        turn * 0.2 * (k / 9),
        y,
        1,
        k % 2 ? 48 : -48,
      );
    });
    return place(
      line(`M0 0Q${turn * 0.3} ${-long * 0.5} 0 ${-long}`, dark(color, 0.5), 2.6) + leaves.join(''),
      0,
      0,
      1,
      turn,
    );
  });
  const pot = curve(pts('-15,-150! 15,-150! 20,-128 40,-80 34,-20 22,0! -22,0! -34,-20 -40,-80 -20,-128'));
  return place(
    `<ellipse cx="16" cy="0" rx="58" ry="9" fill="#3a2340" opacity=".2" filter="url(#b5)"/>${place(stems.join(''), 0, -140)}${cloth(pot, vase, { edge: 16, depth: 1.1 })}`,
    x,
    floor + 40,
  );
}

/** A round stool with a pair of folded knits. */
export function stool(x, colors = ['#e0b48a', '#f4ece0', '#a9b8a4']) {
  const wood = '#c99a6c';
  const pile = colors.map((color, i) =>
    cloth(
      `M${-46 + i * 3} ${-150 - i * 19}h${92 - i * 6}a9 9 0 0 1 0 19h${-92 + i * 6}a9 9 0 0 1 0 -19z`,
      color,
      {
        edge: 6,
      },
    ),
  );
  return place(
    `<ellipse cx="10" cy="2" rx="76" ry="9" fill="#3a2340" opacity=".2" filter="url(#b5)"/>${both((s) => line(`M${s * 34} -120L${s * 48} 0`, dark(wood, s > 0 ? 0.4 : 0.15), 9))}${line('M0 -118V2', dark(wood, 0.3), 9)}${cloth('M-62 -130a62 10 0 0 1 124 0v8a62 10 0 0 1 -124 0z', wood, { edge: 6 })}${pile.join('')}`,
    x,
    floor + 44,
  );
}

/** A mirror that leans on the wall. */
export function mirror(x, { width = 210, top = 170 } = {}) {
  const [r, h] = [width / 2, floor + 26 - top];
  const arch = (inner) => {
    const [w, t] = [r - inner, top + inner];
    return `M${x - w} ${top + h - inner}V${t + w}A${w} ${w} 0 0 1 ${x + w} ${t + w}V${top + h - inner}Z`;
  };
  return `<path d="${arch(-6)}" transform="translate(16 10)" fill="#3a2340" opacity=".16" filter="url(#b8)"/><path d="${arch(0)}" fill="#c79a5e"/><path d="${arch(2)}" fill="none" stroke="#f0d6ac" stroke-width="1.6"/><defs>${blend('glass', '#f7f4f6', '#dcd7e2')}</defs><path d="${arch(9)}" fill="url(#glass)"/><path d="M${x - r * 0.5} ${top + h - 40}L${x + r * 0.42} ${top + 130}M${x - r * 0.1} ${top + h - 40}L${x + r * 0.62} ${top + 220}" stroke="#fff" stroke-width="16" opacity=".5" filter="url(#b3)"/>`;
}

/** A paper globe on a cord. */
export const lamp = (x, y, r = 62) =>
  `<path d="M${x} -700V${y - r}" stroke="#b79a78" stroke-width="2.6"/><circle cx="${x}" cy="${y}" r="${r * 2.3}" fill="#fff3d8" opacity=".42" filter="url(#b40)"/><defs><radialGradient id="globe" cx=".4" cy=".36" r=".72"><stop stop-color="#fffdf6"/><stop offset=".6" stop-color="#fdeccd"/><stop offset="1" stop-color="#ecc997"/></radialGradient></defs><circle cx="${x}" cy="${y}" r="${r}" fill="url(#globe)"/>${[-0.6, -0.2, 0.2, 0.6].map((t) => `<ellipse cx="${x}" cy="${y + r * t}" rx="${r * Math.sqrt(1 - t * t)}" ry="${r * 0.09}" fill="none" stroke="#d9b27c" stroke-width="1" opacity=".5"/>`).join('')}`;

/** Daylight through a window that is out of sight. */
const daylight = (x) =>
  `<g fill="#fff8ea" opacity=".42" filter="url(#b8)" transform="translate(${x} 0) skewX(-17)">${[0, 1].map((column) => [0, 1, 2].map((row) => `<rect x="${column * 128}" y="${-40 + row * 196}" width="112" height="180"/>`).join('')).join('')}</g>`;

/**
 * Somebody in the room. `view` is what the camera sees: its middle, its upper edge and its height. `behind` stands
 * at the wall, a little out of focus; `beside` stands next to the person.
 */
export function studio(who, { size, tone = 'warm', view = [210, -60, 960], behind = '', beside = '' }) {
  const [middle, top, height] = view;
  const width = (height * size[0]) / size[1];
  const left = middle - width / 2;
  const [pale, soft, strong, other] = tones[tone];
  const wall = mix(pale, strong, 0.3);
  const ground = mix(mix(pale, strong, 0.42), '#d9b48c', 0.24);
  const arch = (dx) => `M${-6 + dx} ${floor}V186A216 216 0 0 1 ${426 + dx} 186V${floor}Z`;
  const recess = `<defs>${blend('recess', mix(soft, other, 0.3), mix(soft, other, 0.75))}<clipPath id="niche"><path d="${arch(0)}"/></clipPath></defs><path d="${arch(0)}" fill="${dark(mix(wall, other, 0.4), 0.34)}"/><g clip-path="url(#niche)"><path d="${arch(17)}" fill="url(#recess)"/><path d="${arch(17)}" fill="none" stroke="${dark(wall, 0.7)}" stroke-width="26" opacity=".16" filter="url(#b8)"/></g>`;
  const text = svg(
    [+left.toFixed(1), top, +width.toFixed(1), height],
    `<defs>${blend('wall', light(wall, 0.45), dark(wall, 0.1))}${blend('ground', light(ground, 0.25), dark(ground, 0.16), 'x2="0" y2="1"')}</defs><rect x="-1400" y="-800" width="3200" height="${floor + 800}" fill="url(#wall)"/>${recess}${daylight(20)}<rect x="-1400" y="${floor}" width="3200" height="700" fill="url(#ground)"/><rect x="-1400" y="${floor - 12}" width="3200" height="12" fill="${light(wall, 0.6)}"/><rect x="-1400" y="${floor}" width="3200" height="14" fill="${dark(ground, 0.6)}" opacity=".22" filter="url(#b3)"/><g filter="url(#b1)">${behind}</g>${beside}<ellipse cx="250" cy="866" rx="170" ry="15" fill="#3a2340" opacity=".14" filter="url(#b8)"/>${who ? person(who) : ''}`,
  );
  return text.replace(/width="[\d.]+" height="[\d.]+"/, `width="${size[0]}" height="${size[1]}"`);
}
