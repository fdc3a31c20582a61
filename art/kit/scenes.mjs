// Page and card backgrounds. Sizes are [width, height] in design units.
import { key, line, place, svg } from './core.mjs';
import { mark } from './logo.mjs';

/** Repeatable randomness, so pictures don't change between runs. */
export const random = (seed) => () => {
  seed += 0x6d2b79f5;
  let t = seed;
  t = Math.imul(t ^ (t >>> 15), t | 1);
  t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
  return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
};

export const glow = (x, y, rx, ry, color, opacity = 1) => {
  const id = key(`glow${color}`);
  return `<radialGradient id="${id}"><stop stop-color="${color}"/><stop offset=".5" stop-color="${color}" stop-opacity=".45"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></radialGradient><ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="url(#${id})" opacity="${opacity}"/>`;
};
const fill = ([w, h], stops) => {
  const id = key(`sky${stops}`);
  return `<linearGradient id="${id}" x2="0" y2="1">${stops.map((c, i) => `<stop offset="${i / (stops.length - 1)}" stop-color="${c}"/>`).join('')}</linearGradient><rect width="${w}" height="${h}" fill="url(#${id})"/>`;
};
/** Wide slanted bands of light that give flat pages some depth. */
const silk = ([w, h], color, opacity = 0.5) =>
  `<g opacity="${opacity}" transform="rotate(-14 ${w / 2} ${h / 2})">` +
  glow(w * 0.35, h * 0.27, w * 0.95, h * 0.075, color) +
  glow(w * 0.75, h * 0.47, w, h * 0.09, color) +
  glow(w * 0.3, h * 0.7, w, h * 0.08, color) +
  '</g>';

export const tones = {
  warm: ['#fff0de', '#fffaf5', '#f8c78d', '#dcd0ff'],
  amber: ['#ffe3bf', '#fff7ec', '#f0a955', '#ffd0b8'],
  violet: ['#ece5ff', '#fff8f2', '#b9a6ff', '#ffd6a8'],
  rose: ['#ffe6e2', '#fffaf7', '#f7b0a4', '#e5d6ff'],
  mint: ['#e2f3ea', '#fdfcf6', '#a9d9c2', '#ffe2b8'],
  sky: ['#e0edfc', '#fdfbf8', '#a6c8f3', '#ffdfc0'],
  sand: ['#f3e7d6', '#fdfaf5', '#dcbb91', '#e3dcf6'],
  sage: ['#e8eedd', '#fcfbf5', '#bccb9f', '#ffdcb4'],
  night: ['#211a3b', '#0f0e11', '#6d4bf9', '#ea9f4d'],
};

export function page({ size = [750, 1624], tone = 'warm' } = {}) {
  const [w, h] = size,
    [top, bottom, a, b] = tones[tone],
    night = tone === 'night';
  return svg(
    [0, 0, w, h],
    fill(size, [top, bottom]) +
      glow(w * 0.9, h * 0.04, w * 0.75, h * 0.3, a, night ? 0.5 : 0.6) +
      glow(w * 0.02, h * 0.26, w * 0.6, h * 0.26, b, night ? 0.16 : 0.55) +
      glow(w, h * 0.86, w * 0.6, h * 0.22, a, 0.22) +
      silk(size, night ? '#8f78ff' : '#ffffff', night ? 0.12 : 0.5),
  );
}

export const sparkle = (r, color) =>
  `<path d="M0 ${-r}C${r * 0.14} ${-r * 0.3} ${r * 0.3} ${-r * 0.14} ${r} 0C${r * 0.3} ${r * 0.14} ${r * 0.14} ${r * 0.3} 0 ${r}C${-r * 0.14} ${r * 0.3} ${-r * 0.3} ${r * 0.14} ${-r} 0C${-r * 0.3} ${-r * 0.14} ${-r * 0.14} ${-r * 0.3} 0 ${-r}Z" fill="${color}"/>`;

/** Transparent layer for success sheets: glow, confetti and ribbons that leave the middle free. */
/** Dark card with gold lines. Words are set in Noto Sans CJK SC, which the generating machine needs. */
export function memberCard({ size = [690, 218], title = '', note = '' } = {}) {
  const [w, h] = size,
    text = (s, y, px, weight, c) =>
      s &&
      `<text x="36" y="${y}" font-family="Noto Sans CJK SC" font-size="${px}" font-weight="${weight}" fill="${c}">${s}</text>`;
  const arcs = Array.from({ length: 9 }, (_, i) =>
    line(
      `M${w * 0.42 + i * 15} ${h + 10}C${w * 0.6 + i * 12} ${h * 0.7 - i * 8} ${w * 0.7 + i * 6} ${h * 0.3 - i * 5} ${w + 10} ${h * 0.46 - i * 15}`,
      '#f4bd7e',
      1.1,
      `opacity="${(0.6 - i * 0.055).toFixed(2)}"`,
    ),
  ).join('');
  return svg(
    [0, 0, w, h],
    `<clipPath id="card"><rect width="${w}" height="${h}" rx="28"/></clipPath><linearGradient id="gold" x2="1" y2="1"><stop stop-color="#fff0d6"/><stop offset=".5" stop-color="#f4bd7e"/><stop offset="1" stop-color="#d98e3c"/></linearGradient><g clip-path="url(#card)">` +
      fill(size, ['#2b2440', '#141218']) +
      glow(w * 0.92, h * 0.1, w * 0.42, h * 1.1, '#6d4bf9', 0.75) +
      glow(w * 0.66, h * 1.1, w * 0.34, h * 0.8, '#ea9f4d', 0.5) +
      arcs +
      place(mark('url(#gold)', 9), w - 134, h / 2 - 50, 1) +
      place(sparkle(9, '#fff0d6'), w - 164, 52) +
      place(sparkle(5, '#fff0d6'), w - 190, 84) +
      text(title, h / 2 - 2, 38, 700, 'url(#gold)') +
      text(note, h / 2 + 42, 22, 400, '#cfc4d8') +
      `</g><rect x=".75" y=".75" width="${w - 1.5}" height="${h - 1.5}" rx="27" fill="none" stroke="#f4bd7e" stroke-opacity=".4" stroke-width="1.5"/>`,
  );
}
