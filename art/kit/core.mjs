// Shared primitives: colour, smooth outlines, shaded cloth, the SVG frame.
const rgb = (hex) => [1, 3, 5].map((i) => parseInt(hex.slice(i, i + 2), 16));
const hex = (v) =>
  '#' +
  v
    .map((x) =>
      Math.max(0, Math.min(255, Math.round(x)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('');

export const mix = (a, b, t) => hex(rgb(a).map((v, i) => v + (rgb(b)[i] - v) * t));
const multiply = (a, b) => hex(rgb(a).map((v, i) => (v * rgb(b)[i]) / 255));
/** Shadows lean violet, or russet on warm colours, and lights lean cream: that ties every picture together. */
export function dark(c, t = 0.3) {
  const [r, , b] = rgb(c);
  return mix(c, multiply(c, mix('#5b4468', '#a04e34', Math.max(0, (r - b) / 255))), t);
}
export const light = (c, t = 0.3) => mix(c, '#fffaf2', t);

/** A stable id for definitions, so equal input gives equal text. */
export const key = (s) => {
  let h = 5381;
  for (const ch of s) h = (h * 33 + ch.charCodeAt(0)) >>> 0;
  return `k${h.toString(36)}`;
};

const n = (v) => +v.toFixed(1);
const pt = (p) => `${n(p[0])} ${n(p[1])}`;
export const lerp = (a, b, t) => a + (b - a) * t;
export const between = (p, q, t) => [lerp(p[0], q[0], t), lerp(p[1], q[1], t)];
export const corner = (p) => [p[0], p[1], 1];
export const shift = (p, dx, dy) => [p[0] + dx, p[1] + dy, p[2]];

/** Points from text: 'x,y x,y!', where the mark makes a corner. */
export const pts = (text) =>
  text.split(' ').map((p) => {
    const [x, y] = p.replace('!', '').split(',').map(Number);
    return p.endsWith('!') ? [x, y, 1] : [x, y];
  });

/** Smooth line through points; a truthy third value makes a point a corner. */
export function curve(points, { closed = true, round = 0.35 } = {}) {
  const m = points.length;
  const at = (i) => points[closed ? (i + m) % m : Math.max(0, Math.min(m - 1, i))];
  const handle = (i, side) => {
    const p = at(i),
      q = at(i + side);
    const len = Math.hypot(q[0] - p[0], q[1] - p[1]) * round;
    const [a, b] = p[2] ? (side > 0 ? [p, q] : [q, p]) : [at(i - 1), at(i + 1)];
    const l = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    return [p[0] + ((b[0] - a[0]) / l) * len * side, p[1] + ((b[1] - a[1]) / l) * len * side];
  };
  let d = `M${pt(points[0])}`;
  for (let i = 0; i < (closed ? m : m - 1); i++)
    d += `C${pt(handle(i, 1))} ${pt(handle(i + 1, -1))} ${pt(at(i + 1))}`;
  return d + (closed ? 'Z' : '');
}

/** Both sides of a jointed limb. Rows are [t, left, right] with t from 0 (first joint) to 2 (last). */
export function limb([a, b, c], rows, ease = 0) {
  const r = 0.22;
  const line = (t) => (t < 1 ? between(a, b, t) : between(b, c, t - 1));
  const place = (t) => {
    if (Math.abs(t - 1) >= r) {
      const [p, q] = t < 1 ? [a, b] : [b, c];
      return [line(t), [q[0] - p[0], q[1] - p[1]]];
    }
    const p = line(1 - r),
      q = line(1 + r),
      u = (t - 1 + r) / (2 * r);
    const s = between(p, b, u),
      e = between(b, q, u);
    return [between(s, e, u), [e[0] - s[0], e[1] - s[1]]];
  };
  const left = [],
    right = [];
  for (const [t, wl, wr] of rows) {
    const [p, d] = place(t);
    const l = Math.hypot(...d),
      e = typeof ease === 'function' ? ease(t) : ease;
    left.push([p[0] - (d[1] / l) * (wl + e), p[1] + (d[0] / l) * (wl + e)]);
    right.push([p[0] + (d[1] / l) * (wr + e), p[1] - (d[0] / l) * (wr + e)]);
  }
  return { left, right, outline: [...left, ...right.slice().reverse()] };
}

/** A crease: thin at both ends, `w` wide in the middle. */
export const fold = (p, mid, q, w = 5) =>
  `M${pt(p)}Q${n(mid[0] - w)} ${n(mid[1])} ${pt(q)}Q${n(mid[0] + w)} ${n(mid[1])} ${pt(p)}Z`;

/** A shaded piece of cloth, skin or leather: gradient, rounded edges, creases, pattern. */
export function cloth(
  d,
  color,
  {
    folds = [],
    depth = 1,
    edge = 12,
    pattern = '',
    extra = '',
    crease = 0.34,
    blur = 2,
    outline = false,
    rim = 0.32,
  } = {},
) {
  const id = key(d + color + pattern + depth);
  const shadow = dark(color, 0.7);
  return `<defs><clipPath id="c${id}"><path d="${d}"/></clipPath>
<linearGradient id="g${id}" x2="1" y2=".5"><stop stop-color="${light(color, 0.14 * depth)}"/><stop offset=".55" stop-color="${color}"/><stop offset="1" stop-color="${dark(color, 0.26 * depth)}"/></linearGradient></defs>
<path d="${d}" fill="url(#g${id})"/><g clip-path="url(#c${id})">${pattern}
<g filter="url(#t4)" fill="none"><path d="${d}" transform="translate(${n(edge / 3)} ${n(edge / 5)})" stroke="${light(color, 0.5)}" stroke-width="${edge / 2}" opacity="${n(rim * depth * 10) / 10}"/>
<path d="${d}" transform="translate(${n(-edge / 3)} ${n(-edge / 5)})" stroke="${shadow}" stroke-width="${edge}" opacity="${n(3.4 * depth) / 10}"/></g>
${folds.length ? `<g filter="url(#b${blur})"><path d="${folds.join('')}" transform="translate(-3 -1)" fill="${light(color, 0.5)}" opacity="${crease}"/><path d="${folds.join('')}" fill="${shadow}" opacity="${crease * 1.25}"/></g>` : ''}${extra}</g>${outline ? line(d, dark(color, 0.6), 1, 'opacity=".5"') : ''}`;
}

export const line = (d, color, w = 1.5, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${w}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

export const place = (s, x = 0, y = 0, k = 1, turn = 0) => {
  const [kx, ky] = Array.isArray(k) ? k : [k, k];
  return `<g transform="translate(${n(x)} ${n(y)}) rotate(${n(turn)}) scale(${kx} ${ky})">${s}</g>`;
};

// `b` filters may spill over their shape; `t` is for edges that are clipped anyway.
const blurs =
  [1, 2, 3, 5, 8, 16, 40]
    .map(
      (s) =>
        `<filter id="b${s}" x="-1" y="-1" width="3" height="3"><feGaussianBlur stdDeviation="${s}"/></filter>`,
    )
    .join('') +
  '<filter id="t4" x="-.12" y="-.12" width="1.24" height="1.24"><feGaussianBlur stdDeviation="4"/></filter>';

/** The frame of every picture. `box` is [x, y, width, height]. */
export const svg = (box, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box.join(' ')}" width="${box[2]}" height="${box[3]}"><defs>${blurs}</defs>${content}</svg>`;

/**
 * The frame of a picture whose blurs reach its edge. They would fade there, so more is drawn than `box` asks for, and
 * render.mjs cuts it off. `size` is the picture's own, where it differs from the box.
 */
export function bled([x, y, w, h], content, size = [w, h]) {
  const bleed = 40;
  const unit = h / size[1];
  const sides = size.map((side) => side + 2 * bleed);
  const box = [x - bleed * unit, y - bleed * unit, ...sides.map((side) => side * unit)];
  return svg(box.map(n), content).replace(
    /width="[\d.]+" height="[\d.]+"/,
    `width="${sides[0]}" height="${sides[1]}" data-bleed="${bleed}"`,
  );
}

/**
 * A whole picture inside another one. Its definitions get names of their own, so that two can stand together.
 * Light on cloth falls by the pixel: where cloth shrinks, its wrinkles must grow flatter.
 */
export const inset = (text, x, y, width, height) =>
  text
    .replace(/surfaceScale="([\d.]+)"/g, (_, steep) => {
      const [, natural] = text.match(/ width="([\d.]+)"/);
      return `surfaceScale="${+((steep * width) / natural).toFixed(2)}"`;
    })
    .replace(/(id="|url\(#)/g, `$1${key(text + x + y)}`)
    .replace(
      /^(<svg [^>]*?)width="[^"]+" height="[^"]+"/,
      `$1x="${x}" y="${y}" width="${width}" height="${height}"`,
    );
