/** Whether marks on a colour have to be dark. Only `#RGB` and `#RRGGBB` are ever light. */
export function isLightColor(color: string): boolean {
  const digits = color.replace('#', '');
  const pairs = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  if (pairs.length !== 6) return false;
  const channel = (start: number) => Number.parseInt(pairs.slice(start, start + 2), 16);
  return (299 * channel(0) + 587 * channel(2) + 114 * channel(4)) / 1000 > 208;
}
