/** The first `max` units of a text, or one fewer where the cut would halve an emoji. */
export const takeText = (text: string, max: number): string =>
  text.slice(0, Math.max(max, 0)).replace(/[\uD800-\uDBFF]$/, '');
