// Flat weather for drawings that the app renders itself: gradients only, no filters or clips. On a 48 grid.
const tint = (id, from, to) =>
  `<defs><linearGradient id="${id}" x1="0" y1="0" x2="0.4" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

const puff = 'M14 36A8.5 8.5 0 0 1 13 19.1A11.5 11.5 0 0 1 34.6 17.2A9.5 9.5 0 0 1 35 36Z';
const cloud = (from = '#ffffff', to = '#cdd9ee', move = '') =>
  `${tint('cloud', from, to)}<path d="${puff}" fill="url(#cloud)"${move && ` transform="${move}"`}/>`;
const sun = (cx, cy, r) =>
  `${tint('sun', '#ffd977', '#f09a3c')}<circle cx="${cx}" cy="${cy}" r="${r}" fill="url(#sun)"/>`;
const rays = [0, 45, 90, 135, 180, 225, 270, 315]
  .map((turn) => `<path d="M24 4.5V8.5" transform="rotate(${turn} 24 24)"/>`)
  .join('');
const falling = (d, color, width = 3) =>
  `<path d="${d}" stroke="${color}" stroke-width="${width}" stroke-linecap="round"/>`;
const raised = 'translate(0 -5)';

export const flatWeather = {
  sunny: `<g stroke="#f4a94e" stroke-width="3" stroke-linecap="round">${rays}</g>${sun(24, 24, 10.5)}`,
  cloudyDay: sun(32, 16, 9.5) + cloud('#ffffff', '#cdd9ee', 'translate(-2 4)'),
  cloudy: cloud('#eef2fa', '#aebbd6'),
  rain: cloud('#f2f6fd', '#b4c3e0', raised) + falling('M16 36l-2 5M25 36l-2 6M34 36l-2 5', '#5f9df2'),
  snow: cloud('#ffffff', '#c6d6f0', raised) + falling('M15 38v0M24 42v0M33 38v0', '#8dbdf5', 5),
  thunder: `${cloud('#a9a3cf', '#746c9e', raised)}<path d="M26 27L18 37.5H23.5L21.5 45L30.5 34H25Z" fill="#ffc04a"/>`,
  night: `${tint('moon', '#ffe6a6', '#f2b558')}<path d="M33 5A13 13 0 1 0 44 22A11 11 0 0 1 33 5Z" fill="url(#moon)"/>${cloud('#f5f2ff', '#bcb2e2', 'translate(-4 5)')}`,
};
