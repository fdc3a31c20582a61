import {
  CANVAS_SPACES,
  type CanvasPresentation,
  type Point,
} from '../../features/outfits/canvas/canvasSpace';

const GARMENT_SIDE = 390;

type Place = readonly [x: number, y: number];

const MIDDLE: Place = [148, 650];
const TWO_ROWS: Place[] = [
  [-61, 90],
  [357, 90],
  [-61, 360],
  [357, 360],
];

/** The top left corners on the tall card, for one garment, two, and so on. Any further ones lie in the middle. */
const ARRANGEMENTS: Place[][] = [
  [[148, 250]],
  [
    [148, 190],
    [148, 590],
  ],
  [
    [126, 142],
    [195, 503],
    [220, 956],
  ],
  [
    [34, 110],
    [262, 110],
    [34, 520],
    [262, 520],
  ],
  TWO_ROWS,
  [...TWO_ROWS, [-61, 650], [357, 650]],
];

/** Kept free around a shrunk arrangement. */
const MARGIN = 16;

/** Where so many garments lie until they are dragged, and the side of their square frames, in the canvas's space. */
export function resolveOutfitCanvasAutoLayout(
  count: number,
  presentation: CanvasPresentation,
): { side: number; offsets: Point[] } {
  const arrangement = ARRANGEMENTS[Math.min(count, ARRANGEMENTS.length) - 1];
  const offsets = Array.from({ length: count }, (_, index) => {
    const [x, y] = arrangement?.[index] ?? MIDDLE;
    return { x, y };
  });
  if (presentation === 'default' && count > 1) return shrinkOntoSquare(offsets);
  const lowest = CANVAS_SPACES[presentation].height - GARMENT_SIDE;
  return { side: GARMENT_SIDE, offsets: offsets.map(({ x, y }) => ({ x, y: Math.min(y, lowest) })) };
}

/** The arrangements are made for the tall card. On the square one they shrink as a whole, and are centred. */
function shrinkOntoSquare(offsets: Point[]) {
  const span = (starts: number[]) => {
    const from = Math.min(...starts);
    return { from, length: Math.max(...starts) + GARMENT_SIDE - from };
  };
  const across = span(offsets.map(({ x }) => x));
  const down = span(offsets.map(({ y }) => y));
  const room = CANVAS_SPACES.default.width;
  const factor = (room - 2 * MARGIN) / Math.max(across.length, down.length);
  const place = (start: number, { from, length }: typeof across) =>
    room / 2 + (start - from - length / 2) * factor;
  return {
    side: GARMENT_SIDE * factor,
    offsets: offsets.map(({ x, y }) => ({ x: place(x, across), y: place(y, down) })),
  };
}
