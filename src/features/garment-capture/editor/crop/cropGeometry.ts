import { clamp } from '../../../../design/geometry/clamp';
import type { Size } from '../../../../design/geometry/containFrame';

/** In fractions of the picture, from its top left corner. */
export interface CropRect {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

export type CropCorner = 'lt' | 'rt' | 'lb' | 'rb';

/** A finger's travel, in points. */
interface Travel {
  dx: number;
  dy: number;
}

const MIN_CROP_SIDE = 0.22;

export const CROP_RATIO_OPTIONS = [
  { key: 'free', label: '自由' },
  { key: 'origin', label: '原始' },
  { key: '1:1', label: '1:1' },
  { key: '3:2', label: '3:2' },
  { key: '2:3', label: '2:3' },
  { key: '4:5', label: '4:5' },
] as const;

export type CropRatioKey = (typeof CROP_RATIO_OPTIONS)[number]['key'];

const ratios: Partial<Record<CropRatioKey, number>> = { '1:1': 1, '3:2': 1.5, '2:3': 2 / 3, '4:5': 0.8 };

/** Width by height of the saved picture, where the key fixes that. */
export const getCropAspectRatio = (key: CropRatioKey) => ratios[key];

/** The window that an option starts with, on a picture of this width by height. */
export function createDefaultCropRect(key: CropRatioKey, aspect = 1): CropRect {
  if (key === 'origin') return { x: 0, y: 0, width: 1, height: 1 };
  const ratio = getCropAspectRatio(key);
  if (!ratio) return { x: 0.12, y: 0.12, width: 0.76, height: 0.76 };

  const shape = ratio / aspect;
  // On a very narrow picture the box grows until its short side is long enough, as far as the picture goes.
  const wanted = Math.max(Math.min(0.78, 0.84 * shape), MIN_CROP_SIDE, MIN_CROP_SIDE * shape);
  const width = Math.min(wanted, 1);
  const height = Math.min(wanted / shape, 1);
  return { x: (1 - width) / 2, y: (1 - height) / 2, width, height };
}

export function clampCropRect(rect: CropRect): CropRect {
  const width = clamp(rect.width, MIN_CROP_SIDE, 1);
  const height = clamp(rect.height, MIN_CROP_SIDE, 1);
  return { x: clamp(rect.x, 0, 1 - width), y: clamp(rect.y, 0, 1 - height), width, height };
}

/** `picture` is the size at which the picture is shown. */
export const moveCropRect = (rect: CropRect, { dx, dy }: Travel, picture: Size) =>
  clampCropRect({ ...rect, x: rect.x + dx / picture.width, y: rect.y + dy / picture.height });

/** The opposite corner stays where it is. */
export function resizeCropRectFromCorner(
  rect: CropRect,
  corner: CropCorner,
  { dx, dy }: Travel,
  picture: Size,
  ratio: number | undefined,
): CropRect {
  // Not even the last digit changes, or the history would gain a step.
  if (dx === 0 && dy === 0) return rect;
  const across = dragSide(rect.x, rect.width, dx / picture.width, corner.startsWith('l'));
  const down = dragSide(rect.y, rect.height, dy / picture.height, corner.endsWith('t'));

  let width = clamp(across.length, MIN_CROP_SIDE, across.room);
  let height = clamp(down.length, MIN_CROP_SIDE, down.room);
  if (ratio) {
    const shape = ratio / (picture.width / picture.height);
    // The box grows to cover the finger's distance in both directions.
    const reach = ({ length }: typeof across) => Math.max(MIN_CROP_SIDE, Math.abs(length));
    width = Math.min(Math.max(reach(across), reach(down) * shape), across.room, down.room * shape);
    height = width / shape;
  }
  return clampCropRect({ x: across.startOf(width), y: down.startOf(height), width, height });
}

/** One direction of a corner's drag: the length that the finger asks for, and the most that the picture allows. */
function dragSide(start: number, length: number, travel: number, movesStart: boolean) {
  const end = start + length;
  return movesStart
    ? { length: length - travel, room: end, startOf: (newLength: number) => end - newLength }
    : { length: length + travel, room: 1 - start, startOf: () => start };
}
