// The stylist robot: a hanger's hook for an aerial, a measuring tape for a scarf.
import { cloth, curve, line, place, pts, svg } from './core.mjs';
import { mark } from './logo.mjs';

const shell = '#fdf7f0',
  glass = '#2a2148',
  amber = '#f2ab5e';

const head = ({ eyes = 1, look = 0 }) => {
  const eye = (x) =>
    `<g transform="translate(${x + look} 88) scale(1 ${eyes})"><rect x="-8.5" y="-13" width="17" height="26" rx="8.5" fill="#ffd08a"/><rect x="-5" y="-9" width="6" height="9" rx="3" fill="#fff" opacity=".9"/></g>`;
  return (
    line('M120 40V29C120 20 132 21 132 11C132 3 124 -1 118 1.5C113 3.5 111 8 111.5 12', amber, 6) +
    cloth('M42 74h14v38H42a12 12 0 0 1 -12 -12V86a12 12 0 0 1 12 -12Z', amber, { edge: 8 }) +
    cloth('M198 74h-14v38h14a12 12 0 0 0 12 -12V86a12 12 0 0 0 -12 -12Z', amber, { edge: 8 }) +
    cloth(curve(pts('120,36 172,42 196,76 192,118 164,144 120,149 76,144 48,118 44,76 68,42')), shell, {
      edge: 20,
      depth: 0.9,
    }) +
    cloth(curve(pts('120,58 160,61 177,84 172,112 150,126 120,129 90,126 68,112 63,84 80,61')), glass, {
      edge: 14,
      extra: '<path d="M72 96C74 74 92 64 128 62C100 72 88 84 84 112Z" fill="#fff" opacity=".13"/>',
    }) +
    eye(97) +
    eye(143) +
    line(`M${111 + look} 109Q${120 + look} 117 ${129 + look} 109`, '#ffd08a', 4) +
    '<g fill="#ff8f7d" opacity=".55" filter="url(#b2)"><ellipse cx="80" cy="106" rx="7" ry="4"/><ellipse cx="160" cy="106" rx="7" ry="4"/></g>'
  );
};

const torso = () => {
  const ticks = Array.from({ length: 11 }, (_, i) =>
    line(`M${79 + i * 8.2} ${158 + Math.sin((i / 10) * Math.PI) * 9}v${i % 2 ? 5 : 8}`, '#7c4a1e', 1.6),
  ).join('');
  return (
    place(cloth(curve(pts('0,-8 9,2 10,28 0,40 -10,28 -9,2')), shell, { edge: 8 }), 72, 176, 1, 24) +
    place(cloth(curve(pts('0,-8 9,2 10,28 0,40 -10,28 -9,2')), shell, { edge: 8 }), 170, 178, 1, -128) +
    cloth(curve(pts('120,144 160,152 172,186 156,222 120,236 84,222 68,186 80,152')), shell, {
      edge: 18,
      depth: 0.9,
    }) +
    place(mark('#6d4bf9', 12), 110, 194, 0.2) +
    cloth(curve(pts('148,162! 166,158! 170,186 164,212! 147,209! 152,186'), { round: 0.3 }), '#ffc978', {
      edge: 6,
      extra: [172, 180, 188, 196, 204].map((y) => line(`M146 ${y}h8`, '#7c4a1e', 1.6)).join(''),
    }) +
    cloth(curve(pts('72,148! 120,158 168,148! 172,163! 120,177 68,163!'), { round: 0.3 }), '#ffc978', {
      edge: 6,
      extra: ticks,
    })
  );
};

/** 'full' is 240 x 280; 'head' is 200 x 170 and stays clear at 40 px. */
export function mascot({ crop = 'full', ...pose } = {}) {
  if (crop === 'head') return svg([20, -8, 200, 164], head(pose));
  const ground = '<ellipse cx="120" cy="264" rx="46" ry="7" fill="#4a2f6b" opacity=".22" filter="url(#b3)"/>';
  return svg([0, -8, 240, 286], ground + torso() + head(pose));
}

const frames = 14;
/** A loop in which the head looks from side to side and blinks once. */
export const mascotFrames = () =>
  Array.from({ length: frames }, (_, i) => {
    const eyes = { 8: 0.5, 9: 0.1, 10: 0.5 }[i] ?? 1;
    return mascot({ crop: 'head', look: Math.sin((i / frames) * 2 * Math.PI) * 8, eyes });
  });
