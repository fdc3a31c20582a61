/** How wide a centred dialog card may be. `maxWidth` and `margin` are in design units. */
export function calcModalCardWidth(layoutWidth: number, scale: number, maxWidth = 600, margin = 60): number {
  return Math.min(layoutWidth - Math.round(margin * scale), Math.round(maxWidth * scale));
}
