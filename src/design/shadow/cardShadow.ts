import type { ScreenScale } from '../scale/createScreenScale';

/** Distance and softness in design units, and strength. */
const heights = { low: [6, 24, 0.07], middle: [8, 24, 0.14], high: [12, 32, 0.15] } as const;

/** The `boxShadow` of what lies on a light page: warm, and longer the higher it stands. */
export function cardShadow(s: ScreenScale['s'], height: keyof typeof heights): string {
  const [distance, softness, strength] = heights[height];
  return `0px ${s(distance)}px ${s(softness)}px rgba(120, 84, 44, ${strength})`;
}
