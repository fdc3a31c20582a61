import { clamp } from '../geometry/clamp';

/** Channels from 0 to 255, `a` from 0 to 1. */
export interface Rgba {
  r: number;
  g: number;
  b: number;
  a: number;
}

/** Reads "#RGB" and "#RRGGBB". Digits that are missing or unreadable count as 0, further ones are ignored. */
export function parseHexColor(text: string, alpha = 1): Rgba {
  const digits = text.replace('#', '').trim();
  const pairs = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits.padEnd(6, '0');
  const channel = (start: number) => Math.max(Number.parseInt(pairs.slice(start, start + 2), 16) || 0, 0);
  return { r: channel(0), g: channel(2), b: channel(4), a: clamp(alpha, 0, 1) };
}
