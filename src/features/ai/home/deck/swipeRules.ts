// Distances in points, speeds in points a millisecond.
const CLAIM_DISTANCE = 4;
const CLAIM_SLOPE = 0.9;
/** Of the card's width. */
const RELEASE_SHARE = 0.22;
const RELEASE_SPEED = 0.45;

export const isSwipe = (dx: number, dy: number) =>
  Math.abs(dx) > CLAIM_DISTANCE && Math.abs(dx) > CLAIM_SLOPE * Math.abs(dy);

/** Where a released card leads: 1 to the next, -1 to the previous, 0 back to its place. */
export function stepOfRelease(dx: number, vx: number, cardWidth: number): 1 | -1 | 0 {
  if (dx < -RELEASE_SHARE * cardWidth || vx < -RELEASE_SPEED) return 1;
  return dx > RELEASE_SHARE * cardWidth || vx > RELEASE_SPEED ? -1 : 0;
}

export const flyOutMs = (vx: number) => 260 - Math.min(Math.abs(vx) * 70, 90);

export const wrapIndex = (index: number, count: number) => ((index % count) + count) % count;
