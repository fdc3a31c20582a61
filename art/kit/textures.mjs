// Fabric patterns and wrinkles. They go into the `pattern` or `extra` option of cloth().
import { dark, key, light } from './core.mjs';

const tile = (name, w, h, content, { turn = 0, opacity = 1 } = {}) => {
  const id = key(name + content + turn);
  return `<defs><pattern id="${id}" width="${w}" height="${h}" patternUnits="userSpaceOnUse" patternTransform="rotate(${turn})">${content}</pattern></defs><rect x="-300" y="-300" width="1400" height="1600" fill="url(#${id})" opacity="${opacity}"/>`;
};

export const stripes = (color, { gap = 22, width = 7, turn = 0 } = {}) =>
  tile('stripes', gap, gap, `<rect width="${gap}" height="${width}" fill="${color}"/>`, { turn });
export const check = (color, { gap = 44, second = '#fff' } = {}) =>
  tile(
    'check',
    gap,
    gap,
    `<rect width="${gap}" height="${gap * 0.3}" fill="${color}" opacity=".5"/><rect width="${gap * 0.3}" height="${gap}" fill="${color}" opacity=".5"/><rect y="${gap * 0.62}" width="${gap}" height="2" fill="${second}" opacity=".7"/><rect x="${gap * 0.62}" width="2" height="${gap}" fill="${second}" opacity=".7"/>`,
  );
export const floral = (color, heart = '#f6c35b') =>
  tile(
    'floral',
    52,
    52,
    `${[
      [13, 14, 0],
      [39, 40, 30],
    ]
      .map(
        ([x, y, t]) =>
          `<g transform="translate(${x} ${y}) rotate(${t})">${[0, 72, 144, 216, 288].map((a) => `<ellipse cy="-5.4" rx="3.6" ry="5" fill="${color}" transform="rotate(${a})"/>`).join('')}<circle r="2.6" fill="${heart}"/></g>`,
      )
      .join('')}<path d="M35 10q6 -3 9 3q-7 2 -9 -3M10 40q-6 -1 -7 5q6 1 7 -5" fill="#7d9a78"/>`,
  );
export const knit = (color, size = 7) =>
  tile(
    'knit',
    size,
    size,
    `<path d="M0 0L${size / 2} ${size * 0.62}L${size} 0" fill="none" stroke="${dark(color, 0.5)}" stroke-width="1.3"/><path d="M0 ${size * 0.3}L${size / 2} ${size * 0.95}L${size} ${size * 0.3}" fill="none" stroke="${light(color, 0.6)}" stroke-width="1.1"/>`,
    { opacity: 0.5 },
  );
export const rib = (color, size = 6) =>
  tile(
    'rib',
    size,
    size,
    `<rect width="${size * 0.38}" height="${size}" fill="${dark(color, 0.6)}"/><rect x="${size * 0.55}" width="${size * 0.25}" height="${size}" fill="${light(color, 0.6)}"/>`,
    { opacity: 0.34 },
  );
export const twill = (color) =>
  tile('twill', 3, 3, `<rect width="3" height="1.1" fill="${light(color, 0.5)}"/>`, {
    turn: -58,
    opacity: 0.34,
  });

/** Soft random wrinkles, lit from the upper left. `turn` follows the direction the cloth hangs. */
export function wrinkles(color, { seed = 3, turn = 0, strength = 1 } = {}) {
  const id = key(`w${color}${seed}${strength}`),
    tone = dark(color, 0.75);
  const [r, g, b] = [1, 3, 5].map((i) => parseInt(tone.slice(i, i + 2), 16) / 255);
  const k = strength * (1 - (0.62 * (r + g + b)) / 3),
    rgb = (v) => `0 0 0 0 ${v.toFixed(2)}`; // pale cloth creases softly
  return `<defs><filter id="${id}" x="0" y="0" width="1" height="1" color-interpolation-filters="sRGB">
<feTurbulence type="fractalNoise" baseFrequency=".012 .0036" numOctaves="3" seed="${seed}"/>
<feDiffuseLighting surfaceScale="10" lighting-color="#fff"><feDistantLight azimuth="205" elevation="50"/></feDiffuseLighting><feGaussianBlur stdDeviation="1.6" result="l"/>
<feColorMatrix values="${rgb(r)} ${rgb(g)} ${rgb(b)} ${(-1.9 * k).toFixed(2)} 0 0 0 ${(1.45 * k).toFixed(2)}" result="s"/>
<feColorMatrix in="l" values="0 0 0 0 1 0 0 0 0 .99 0 0 0 0 .96 ${(1.5 * k).toFixed(2)} 0 0 0 ${(-1.16 * k).toFixed(2)}"/><feMerge><feMergeNode in="s"/><feMergeNode/></feMerge></filter></defs>
<rect x="-60" y="-60" width="520" height="620" transform="rotate(${turn} 200 200)" filter="url(#${id})"/>`;
}
