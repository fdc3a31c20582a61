// Line icons: 24 grid, one stroke width, round ends. Shapes come from Lucide; the few below it lacks.
import { createRequire } from 'node:module';
import { garment } from './garments.mjs';

const lucide = createRequire(import.meta.url)('lucide-static/icon-nodes.json');
const own = {
  hanger: [
    ['path', { d: 'M9.5 6.2A2.5 2.5 0 1 1 12 8.7V11' }],
    ['path', { d: 'M12 11l8.4 5.6A1.3 1.3 0 0 1 19.7 19H4.3a1.3 1.3 0 0 1-.7-2.4Z' }],
  ],
  wardrobe: [
    ['rect', { x: 4, y: 3, width: 16, height: 16, rx: 2.5 }],
    ['path', { d: 'M12 3v16M9.3 10v2.5M14.7 10v2.5M7 19v2M17 19v2' }],
  ],
  dress: [
    [
      'path',
      { d: 'M8.5 3v3.5L10 10l-4.4 9.3A1.2 1.2 0 0 0 6.7 21h10.6a1.2 1.2 0 0 0 1.1-1.7L14 10l1.5-3.5V3' },
    ],
    ['path', { d: 'M8.5 6c1.8 1.6 5.2 1.6 7 0M10 10h4' }],
  ],
  trousers: [
    ['path', { d: 'M7 3h10l1.5 18h-4.2L12 9.5 9.7 21H5.5Z' }],
    ['path', { d: 'M6.8 6.5h10.4' }],
  ],
};

const circle = (cx, cy, rx, ry) =>
  `M${cx - rx} ${cy}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0z`;
const polyline = (points) => `M${points.trim().replace(/[\s,]+/g, ' ')}`;
const outlines = {
  // A path that opens with a relative move would follow on from the one before it.
  path: ({ d }) =>
    d.replace(
      /^m\s*(-?\d*\.?\d+)[\s,]*(-?\d*\.?\d+)[\s,]*(?=(.?))/,
      (_, x, y, next) => `M${x} ${y}${/[\d.-]/.test(next) ? 'l' : ''}`,
    ),
  circle: ({ cx, cy, r }) => circle(+cx, +cy, +r, +r),
  ellipse: ({ cx, cy, rx, ry }) => circle(+cx, +cy, +rx, +ry),
  line: ({ x1, y1, x2, y2 }) => `M${x1} ${y1}L${x2} ${y2}`,
  polyline: ({ points }) => polyline(points),
  polygon: ({ points }) => `${polyline(points)}z`,
  rect({ x = 0, y = 0, width, height, rx, ry }) {
    const r = +(rx ?? ry ?? 0);
    const [w, h] = [width - 2 * r, height - 2 * r];
    const turn = (dx, dy) => (r ? `a${r} ${r} 0 0 1 ${dx * r} ${dy * r}` : '');
    return `M${+x + r} ${y}h${w}${turn(1, 1)}v${h}${turn(-1, 1)}h${-w}${turn(-1, -1)}v${-h}${turn(1, -1)}z`;
  },
};

/** The strokes of an icon as one path on its 24 grid. */
export function strokes(name) {
  const node = own[name] ?? lucide[name];
  if (!node) throw new Error(`No icon called ${name}`);
  return node.map(([tag, attributes]) => outlines[tag](attributes)).join('');
}

/** The ten garment categories: small cut-outs in the app's own colours. */
export const categories = {
  top: ['tee', { color: '#f6b877' }],
  bottom: ['jeans', { color: '#6f8fd0' }],
  jumpsuit: ['dress', { color: '#f29a8c', belt: '#6d4bf9' }],
  outerwear: ['blazer', { color: '#d9a56b' }],
  shoes: ['sneaker', { color: '#fbf3ea' }],
  bag: ['handbag', { color: '#e58a4e' }],
  hats: ['cap', { color: '#7d63f2' }],
  jewelry: ['necklace', {}],
  sunglasses: ['sunglasses', { color: '#8a5a3c' }],
  scarf: ['scarf', { color: '#e8766a' }],
};
export const categoryIcon = (name) => garment(...categories[name], { square: true });
