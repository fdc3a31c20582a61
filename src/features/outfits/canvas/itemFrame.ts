import { clamp } from '../../../design/geometry/clamp';
import type { Frame, Size } from '../../../design/geometry/containFrame';
import type { Thumbnail } from '../../../widgets/outfit-picker/thumbnail';
import type { Point } from './canvasSpace';

/** A garment on the canvas. Its lengths are in the units of the canvas's own space, whatever the card's size. */
export interface OutfitCanvasItem extends Thumbnail, Size {
  /** Its top left corner. */
  offsetX: number;
  offsetY: number;
  /** Clockwise, in degrees. */
  rotation: number;
  zIndex: number;
}

/** The card, the exported picture and the form's preview all place an item by this, so they can't differ. */
export const itemFrame = (item: OutfitCanvasItem, factor: Point): Frame => ({
  left: item.offsetX * factor.x,
  top: item.offsetY * factor.y,
  width: item.width * factor.x,
  height: item.height * factor.y,
});

/** A dragged item may leave the card in part, but never so far that it can't be taken again. */
export const moveFrame = (frame: Frame, dx: number, dy: number, card: Size): Frame => ({
  ...frame,
  left: clamp(frame.left + dx, -0.35 * frame.width, Math.max(card.width - 0.65 * frame.width, 0)),
  top: clamp(frame.top + dy, 0, Math.max(card.height - 0.5 * frame.height, 0)),
});

export function hasCentreIn(frame: Frame, zone: Frame): boolean {
  const x = frame.left + frame.width / 2 - zone.left;
  const y = frame.top + frame.height / 2 - zone.top;
  return x >= 0 && x <= zone.width && y >= 0 && y <= zone.height;
}
