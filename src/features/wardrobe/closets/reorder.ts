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

/**
 * How far a list scrolls by itself in one frame while a finger is held at the top or bottom edge of the part that it
 * drags in. Beyond the edge it gets ever faster.
 */
export function autoScrollStep(finger: number, dragHeight: number, edge: number): number {
  if (finger < edge) return -(1 + 7 * (1 - finger / edge));
  if (finger > dragHeight - edge) return 1 + 7 * (1 - (dragHeight - finger) / edge);
  return 0;
}
