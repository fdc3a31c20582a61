/*
 * Decides which elements and attributes of a drawing are kept, and rewrites the value of each kept
 * attribute. Small cleaners are combined into larger ones; they return the cleaned text, or
 * undefined to drop one attribute, while those for paths and points throw and so refuse the whole
 * drawing. The tables tie cleaners to attributes and elements to the children they may hold. The
 * tree reader goes by these tables alone, so what isn't listed is lost.
 */
import { processColor } from 'react-native';
import { cleanPath, cleanPoints, cleanTransform, readNumbers } from './geometry';

/** A value as both a browser and Android can take it, or nothing: then the attribute is left out. */
type Cleaner = (value: string) => string | undefined;
/**
 * Keyed by the name as it is written out; the tree reader camel-cases it to find the parsed prop.
 */
type Attributes = Record<string, Cleaner>;

const oneOf =
  (...words: string[]): Cleaner =>
  (value) =>
    words.includes(value) ? value : undefined;

/**
 * The second is asked only when the first gives undefined: a font weight of `700` is none of the
 * words, but passes as a number.
 */
const either =
  (first: Cleaner, second: Cleaner): Cleaner =>
  (value) =>
    first(value) ?? second(value);

/**
 * Normalises too: `.50` becomes `0.5`, while `1 2` and `1e99` are refused. The result stays text,
 * so that `0` is truthy and passes the checks in `withUnit` and `listOf`.
 */
const number: Cleaner = (value) =>
  readNumbers(value)?.length === 1 ? readNumbers(value)?.join() : undefined;

const withUnit =
  (units: RegExp): Cleaner =>
  (value) => {
    // The unit is cut off for the check and put back afterwards. `1rem` fails because cutting `em`
    // leaves `1r`, which is no number.
    const amount = number(value.replace(units, ''));
    return amount && amount + (units.exec(value)?.[0] ?? '');
  };

const share = withUnit(/%$/);
const length = withUnit(/(%|px|pt|pc|em|ex|mm|cm|in)$/);
/**
 * `parseFloat` ignores the unit, and its NaN for a word such as `auto` fails the comparison, so
 * words and negative sizes are both left out. Zero passes here, but not below.
 */
const size: Cleaner = (value) => (Number.parseFloat(value) >= 0 ? length(value) : undefined);
const positiveSize: Cleaner = (value) => (Number.parseFloat(value) > 0 ? length(value) : undefined);

const listOf =
  (clean: Cleaner): Cleaner =>
  (value) => {
    // One bad entry drops the whole list. `5, 1` becomes `5 1`, but a comma at the end leaves an
    // empty entry and fails.
    const entries = value.split(/[\s,]+/).map(clean);
    return entries.every(Boolean) ? entries.join(' ') : undefined;
  };

const viewBox: Cleaner = (value) => {
  // Missing numbers count as zero and fail the test of the size: `0 0 24` has no height and is
  // refused.
  const [left, top, width = 0, height = 0, ...more] = readNumbers(value) ?? [];
  return width > 0 && height > 0 && more.length === 0 ? [left, top, width, height].join(' ') : undefined;
};

/** The design tool exports a colour as a variable, with the colour itself as its fallback. */
const color: Cleaner = (value) => {
  const plain = value.toLowerCase().replace(/^var\(--[\w-]+,\s*(.*)\)$/, '$1');
  if (/^(rgb|hsl)a?\([\d\s.,%/]+\)$/.test(plain)) return plain;
  // The type is tested, not the value, because `transparent` is the number 0. An unknown name such
  // as `bluish` gives no number.
  return /^#?\w+$/.test(plain) && typeof processColor(plain) === 'number' ? plain : undefined;
};

/** References are kept as "#" and the id, and only those within the drawing. */
const href: Cleaner = (value) => (value.startsWith('#') ? value : undefined);
/**
 * Takes the id with or without quotes: `url('#a')` gives `#a`. An address before the `#` doesn't
 * match.
 */
const url: Cleaner = (value) => /^url\(\s*['"]?(#[^'")]+)/.exec(value)?.[1]?.trim();

const currentColor: Cleaner = (value) =>
  value.toLowerCase() === 'currentcolor' ? 'currentColor' : undefined;
const paint: Cleaner = (value) => {
  // An unreadable reference becomes `url(#)` instead of nothing. No element is filed under a bare
  // `#`, so the writer ends up with `none`, whereas a dropped attribute would let the inherited
  // paint through.
  if (value.startsWith('url(')) return `url(${url(value) ?? '#'})`;
  return oneOf('none')(value) ?? currentColor(value) ?? color(value);
};

const rule = oneOf('nonzero', 'evenodd');
const units = oneOf('userSpaceOnUse', 'objectBoundingBox');
const preserveAspectRatio: Cleaner = (value) =>
  /^(none|xM(in|id|ax)YM(in|id|ax)( meet| slice)?)$/.exec(value)?.[0];

/** How something is drawn. These may also stand in a `style`. */
const LOOK: Attributes = {
  fill: paint,
  'fill-opacity': share,
  'fill-rule': rule,
  stroke: paint,
  'stroke-opacity': share,
  'stroke-width': size,
  'stroke-linecap': oneOf('butt', 'round', 'square'),
  'stroke-linejoin': oneOf('miter', 'round', 'bevel'),
  'stroke-miterlimit': number,
  'stroke-dasharray': either(oneOf('none'), listOf(size)),
  'stroke-dashoffset': length,
  'vector-effect': oneOf('non-scaling-stroke'),
  color,
  opacity: share,
  display: oneOf('none'),
  visibility: oneOf('visible', 'hidden'),
  transform: cleanTransform,
  'clip-path': url,
  'clip-rule': rule,
  mask: url,
  'font-size': positiveSize,
  'font-style': oneOf('normal', 'italic', 'oblique'),
  'font-weight': either(oneOf('normal', 'bold', 'bolder', 'lighter'), number),
  'letter-spacing': length,
  'text-anchor': oneOf('start', 'middle', 'end'),
  'dominant-baseline': oneOf('middle', 'central', 'hanging'),
};

const BOX: Attributes = { x: length, y: length, width: size, height: size };
const CENTRE: Attributes = { cx: length, cy: length };
const ENDS: Attributes = { x1: length, y1: length, x2: length, y2: length };
/**
 * Text may place its letters one by one, so these take lists: `1,  2` becomes `1 2`.
 */
const LETTERS: Attributes = { x: listOf(length), y: listOf(length), dx: listOf(length), dy: listOf(length) };
/**
 * The `href` is kept only until `resolveReferences` has copied the other gradient's values, and is
 * then cleared.
 */
const GRADIENT: Attributes = {
  href,
  gradientUnits: units,
  gradientTransform: cleanTransform,
  spreadMethod: oneOf('pad', 'reflect', 'repeat'),
};

/**
 * `references.ts` uses this list as well, to tell what can make a drawing visible and what `href`
 * may point to.
 */
export const SHAPES = ['path', 'rect', 'circle', 'ellipse', 'line', 'polygon', 'polyline', 'text'];
export const GRADIENTS = ['linearGradient', 'radialGradient'];
/**
 * `stop` and `tspan` are absent because only gradients and text may hold them.
 */
const CONTENT = [...SHAPES, ...GRADIENTS, 'g', 'use', 'defs', 'symbol', 'clipPath', 'mask'];

/** Stands among an element's children for its words. */
export const WORDS = '#text';

/** The elements that are kept, each with its attributes and the elements that it may hold. */
export const ELEMENTS: Record<string, { attributes: Attributes; children?: string[] }> = {
  svg: { attributes: { ...LOOK, viewBox, width: positiveSize, height: positiveSize }, children: CONTENT },
  g: { attributes: LOOK, children: CONTENT },
  defs: { attributes: {}, children: CONTENT },
  symbol: { attributes: { ...LOOK, viewBox, preserveAspectRatio }, children: CONTENT },
  use: { attributes: { ...LOOK, ...BOX, href } },
  path: { attributes: { ...LOOK, d: cleanPath } },
  rect: { attributes: { ...LOOK, ...BOX, rx: size, ry: size } },
  circle: { attributes: { ...LOOK, ...CENTRE, r: size } },
  ellipse: { attributes: { ...LOOK, ...CENTRE, rx: size, ry: size } },
  line: { attributes: { ...LOOK, ...ENDS } },
  polygon: { attributes: { ...LOOK, points: cleanPoints } },
  polyline: { attributes: { ...LOOK, points: cleanPoints } },
  text: { attributes: { ...LOOK, ...LETTERS }, children: [WORDS, 'tspan'] },
  tspan: { attributes: { ...LOOK, ...LETTERS }, children: [WORDS, 'tspan'] },
  clipPath: { attributes: { ...LOOK, clipPathUnits: units }, children: [...SHAPES, 'use'] },
  mask: {
    attributes: { ...LOOK, ...BOX, maskUnits: units, maskContentUnits: units, 'mask-type': oneOf('alpha') },
    children: CONTENT,
  },
  linearGradient: { attributes: { ...GRADIENT, ...ENDS }, children: ['stop'] },
  radialGradient: {
    attributes: { ...GRADIENT, ...CENTRE, r: positiveSize, fx: length, fy: length },
    children: ['stop'],
  },
  stop: { attributes: { offset: share, 'stop-color': either(currentColor, color), 'stop-opacity': share } },
};
