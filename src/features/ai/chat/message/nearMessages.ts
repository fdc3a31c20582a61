/** The messages that are drawn, by position. `last` is infinite while they reach to the end. */
export interface NearMessages {
  first: number;
  last: number;
}

interface ListMeasures {
  count: number;
  /** Of the messages that have been drawn, in points. */
  heights: readonly (number | undefined)[];
  /** The stretch to fill, as distances from the list's end. */
  from: number;
  to: number;
}

/** Which messages lie in a stretch of the list. It is measured from the end: what came before may be unknown. */
export function findNearMessages(
  drawn: NearMessages,
  { count, heights, from, to }: ListMeasures,
): NearMessages {
  let last = Number.POSITIVE_INFINITY;
  let distance = 0;
  for (let index = count - 1; index > 0; index--) {
    const height = heights[index];
    if (height === undefined && index <= drawn.last) {
      // Either it is drawn and about to be measured, or it is the next to draw: one at a time keeps frames short.
      return { first: Math.min(index, drawn.first), last };
    }
    distance += height ?? 0;
    if (distance < from) last = index - 1;
    if (distance > to) return { first: index, last };
  }
  return { first: 0, last };
}
