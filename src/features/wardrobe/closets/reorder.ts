import { clamp } from '../../../design/geometry/clamp';

interface Keyed {
  key: string;
}

/** The slot under a row's centre. Slots lie one below the other, beneath a first row that isn't one of them. */
export function slotAt(centre: number, rowHeight: number, slots: number): number {
  return clamp(Math.floor(centre / rowHeight) - 1, 0, slots - 1);
}

export function moveKey(order: readonly string[], key: string, slot: number): string[] {
  const others = order.filter((other) => other !== key);
  return [...others.slice(0, slot), key, ...others.slice(slot)];
}

/** The items in the order of a drag; what has arrived since comes last. */
export function inDraggedOrder<Item extends Keyed>(items: readonly Item[], order: readonly string[]): Item[] {
  const place = ({ key }: Item) => (order.includes(key) ? order.indexOf(key) : order.length);
  return [...items].sort((one, other) => place(one) - place(other));
}

/** How far a finger strays that means to stay where it is, in points. */
export const TREMBLE = 10;

/** A finger's height in a list, and the highest and lowest that it has had since it lifted a row. */
export interface DraggingFinger {
  y: number;
  highest: number;
  lowest: number;
}

export const restFinger = (y: number): DraggingFinger => ({ y, highest: y, lowest: y });

export const moveFinger = ({ highest, lowest }: DraggingFinger, y: number): DraggingFinger => ({
  y,
  highest: Math.min(highest, y),
  lowest: Math.max(lowest, y),
});

/**
 * How far a list scrolls by itself in one frame while a finger is held at the top or bottom edge of the part that it
 * drags in. Beyond the edge it gets ever faster. A finger that has lifted a row there must first move on towards the
 * edge, or the list would run away from under it.
 */
export function autoScrollStep(
  { y, highest, lowest }: DraggingFinger,
  dragHeight: number,
  edge: number,
): number {
  if (y < edge && lowest - y > TREMBLE) return -(1 + 7 * (1 - y / edge));
  if (y > dragHeight - edge && y - highest > TREMBLE) return 1 + 7 * (1 - (dragHeight - y) / edge);
  return 0;
}
