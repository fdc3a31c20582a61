// The calendar's pages show the weather of the day. Cards hide their middle: the sky shows above them, the land
// below. All stay pale enough for dark text.
import { bled, dark, key, light, line, mix, place } from './core.mjs';
import { glow, random } from './scenes.mjs';

const soft = (amount, content) => `<g filter="url(#b${amount})">${content}</g>`;

function air(...shades) {
  const id = key(`air${shades}`);
  const stops = shades.map(
    (shade, i) => `<stop offset="${+(i / (shades.length - 1)).toFixed(2)}" stop-color="${shade}"/>`,
  );
  return `<defs><linearGradient id="${id}" x2="0" y2="1">${stops.join('')}</linearGradient></defs><rect x="-60" y="-60" width="870" height="1744" fill="url(#${id})"/>`;
}

function strewn(count, seed, [x, y, w, h], draw) {
  const next = random(seed);
  return Array.from({ length: count }, () =>
    draw(Math.round(x + next() * w), Math.round(y + next() * h), next()),
  ).join('');
}

/** Billows, bright above and shaded below. */
function cloud(x, y, size, color = '#ffffff', seed = 1) {
  const next = random(seed * 31 + x);
  const billows = Array.from({ length: 26 }, (_, i) => {
    const swell = Math.sin((i / 25) * Math.PI) ** 0.7;
    const radius = size * (0.2 + swell * 0.3 * (0.6 + next()));
    return [(i / 25 - 0.5) * 3.1 * size, -swell * size * (0.1 + next() * 0.62), radius];
  });
  const drawn = (shade, shift, grow) =>
    billows
      .map(
        ([bx, by, r]) =>
          `<circle cx="${(bx + shift).toFixed()}" cy="${(by + shift).toFixed()}" r="${(r * grow).toFixed()}" fill="${shade}"/>`,
      )
      .join('');
  const foot = `<ellipse cy="${(size * 0.1).toFixed()}" rx="${(size * 1.7).toFixed()}" ry="${(size * 0.24).toFixed()}" fill="${dark(color, 0.12)}"/>`;
  return place(
    soft(16, foot + drawn(dark(color, 0.1), size * 0.05, 1.02)) + soft(5, drawn(color, -size * 0.04, 0.84)),
    x,
    y,
  );
}

/** A range of hills across the page. */
function hills(y, rise, color, seed, blur = 2) {
  const next = random(seed);
  const [a, b, c] = [next(), next(), next()].map((value) => rise * (0.4 + value));
  const d = `M-60 ${y}C90 ${y - a} 190 ${y - a} 330 ${y - b * 0.4}S590 ${y - c} 810 ${y - b * 0.5}V1700H-60Z`;
  const id = key(d + color);
  return `<defs><linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${light(color, 0.3)}"/><stop offset="1" stop-color="${color}"/></linearGradient></defs>${soft(blur, `<path d="${d}" fill="url(#${id})"/>`)}`;
}

/** Round trees. Spots are [x, foot, height]. */
const grove = (spots, color) => {
  const trees = spots.map(([x, y, size], i) => {
    const shade = mix(color, '#ffffff', (i % 3) * 0.12);
    const ball = (dx, up, r, fill) =>
      `<ellipse cx="${x + size * dx}" cy="${y - size * up}" rx="${size * r}" ry="${size * r * 1.12}" fill="${fill}"/>`;
    return (
      `<path d="M${x} ${y}v${-size * 0.5}" stroke="#8f7766" stroke-width="${size * 0.08}"/>` +
      ball(0, 0.7, 0.34, shade) +
      ball(0.1, 0.6, 0.24, dark(shade, 0.18)) +
      ball(-0.08, 0.82, 0.2, light(shade, 0.34))
    );
  });
  return soft(1, trees.join(''));
};

/** Conifers, bare or under snow. */
function firs(spots, color, snowy = false) {
  const tier = (i, grow, drop) => {
    const [top, half] = [-1 + i * 0.19 + drop, (0.13 + i * 0.07) * grow];
    const [inner, eaves] = [top + 0.24, top + 0.36];
    return `M0 ${top}Q${half * 0.3} ${inner} ${half} ${eaves}Q0 ${eaves + 0.08} ${-half} ${eaves}Q${-half * 0.3} ${inner} 0 ${top}Z`;
  };
  const fir = ([x, y, size], i) => {
    const shade = mix(color, '#ffffff', (i % 4) * 0.1);
    const tiers = [3, 2, 1, 0].map(
      (level) =>
        `<path d="${tier(level, 1, 0)}" fill="${dark(shade, level * 0.08)}"/>${snowy ? `<path d="${tier(level, 0.84, -0.06)}" fill="#ffffff"/>` : ''}`,
    );
    return place(tiers.join(''), x, y, size);
  };
  return soft(1, spots.map(fir).join(''));
}
const farFirs = [
  [30, 1436, 120],
  [84, 1440, 150],
  [132, 1438, 104],
  [420, 1438, 110],
  [470, 1440, 146],
  [516, 1438, 116],
  [700, 1440, 130],
];
const nearFirs = [
  [66, 1560, 236],
  [176, 1566, 176],
  [606, 1562, 190],
  [704, 1570, 262],
];

const birds = (x, y) =>
  line(
    `M${x} ${y}q9 -10 17 0q8 -10 17 0M${x + 44} ${y + 22}q7 -8 13 0q6 -8 13 0M${x - 34} ${y + 30}q6 -7 11 0q5 -7 11 0`,
    '#6f7f96',
    2.6,
    'opacity=".6"',
  );
const sun = (x, y, r, halo, core = '#fffaf0') =>
  glow(x, y, r * 6.5, r * 6.5, halo, 0.9) + soft(2, `<circle cx="${x}" cy="${y}" r="${r}" fill="${core}"/>`);

const rain = (count, seed) =>
  strewn(
    count,
    seed,
    [-30, -40, 830, 1560],
    (x, y, r) =>
      `<path d="M${x} ${y}l${(-5 - r * 6).toFixed(1)} ${(26 + r * 40).toFixed()}" stroke="#fff" stroke-width="${(1.6 + r * 1.8).toFixed(1)}" stroke-linecap="round" opacity="${(0.3 + r * 0.45).toFixed(2)}"/>`,
  );
const flakes = (count, seed) =>
  strewn(
    count,
    seed,
    [-20, -20, 790, 1660],
    (x, y, r) =>
      `<circle cx="${x}" cy="${y}" r="${(2.4 + r * r * 8).toFixed(1)}" fill="#fff" opacity="${(0.6 + r * 0.4).toFixed(2)}"/>`,
  );

/** Rings where drops fall into a lake. */
const ripples = [
  [120, 1490, 44],
  [330, 1470, 34],
  [560, 1500, 50],
  [690, 1462, 30],
  [226, 1560, 66],
  [464, 1586, 74],
  [656, 1572, 58],
  [40, 1600, 60],
]
  .flatMap(([x, y, r]) =>
    [1, 0.62, 0.26].map(
      (k) =>
        `<ellipse cx="${x}" cy="${y}" rx="${r * k}" ry="${r * k * 0.22}" fill="none" stroke="#fff" stroke-width="2.6" opacity="${0.95 - k * 0.5}"/>`,
    ),
  )
  .join('');
const lightning = 'M560 1236L536 1296L566 1306L522 1366L546 1374L518 1430M566 1306L606 1340L598 1372';

const skies = {
  cloudyDay: () =>
    air('#a3cbf0', '#cfe4f6', '#f3f3ec', '#fff3e0') +
    sun(610, 118, 54, '#ffe9b0') +
    cloud(490, 214, 96) +
    cloud(50, 130, 84, '#ffffff', 3) +
    cloud(700, 330, 64, '#ffffff', 5) +
    birds(430, 112) +
    cloud(130, 1270, 70, '#ffffff', 7) +
    hills(1420, 90, '#b9d3c4', 4) +
    grove(
      [
        [556, 1416, 66],
        [600, 1416, 90],
        [646, 1416, 60],
      ],
      '#8fb79a',
    ) +
    hills(1490, 70, '#9fc3a6', 9) +
    grove(
      [
        [70, 1486, 112],
        [134, 1488, 78],
        [188, 1488, 58],
      ],
      '#7fac8c',
    ) +
    hills(1560, 50, '#b7d19c', 2),
  sunny: () =>
    air('#93c9f3', '#cae4f4', '#fff0d2', '#ffe4b8') +
    sun(604, 150, 66, '#fff0b4', '#fffbe4') +
    birds(330, 112) +
    cloud(50, 300, 40, '#ffffff', 2) +
    hills(1410, 80, '#e6cf94', 3) +
    grove(
      [
        [96, 1412, 92],
        [150, 1416, 64],
        [640, 1440, 108],
        [580, 1444, 70],
      ],
      '#b3bd6e',
    ) +
    hills(1480, 80, '#f0c878', 8) +
    hills(1556, 40, '#d9c77f', 5) +
    strewn(
      64,
      6,
      [-10, 1520, 770, 110],
      (x, y, r) =>
        `<circle cx="${x}" cy="${y}" r="${(2 + r * 4).toFixed(1)}" fill="${r > 0.5 ? '#fffaf0' : '#f08f5c'}"/>`,
    ),
  overcast: () =>
    air('#bcc7d6', '#d5dce4', '#e9eaec', '#f3efea') +
    cloud(120, 80, 130, '#dde3eb', 2) +
    cloud(610, 110, 150, '#e9edf2', 4) +
    cloud(300, 230, 100, '#f4f6f8', 6) +
    cloud(180, 1280, 90, '#f6f7f8', 3) +
    hills(1420, 70, '#c6ced6', 6, 3) +
    grove(
      [
        [120, 1436, 74],
        [168, 1436, 98],
        [220, 1438, 60],
        [662, 1440, 84],
      ],
      '#9badb5',
    ) +
    hills(1490, 80, '#adbbc2', 3) +
    hills(1564, 40, '#bac7bd', 9),
  rain: () =>
    air('#9db1cc', '#bccadc', '#d8e1ea', '#e8edf1') +
    cloud(90, 70, 140, '#c0ccdd', 2) +
    cloud(600, 100, 160, '#ced8e5', 5) +
    cloud(330, 210, 90, '#dbe3ed', 7) +
    hills(1396, 70, '#b3c2d3', 7, 3) +
    hills(1440, 40, '#a2b4c7', 3) +
    hills(1452, 14, '#c3d0de', 2) +
    ripples +
    rain(130, 5),
  thunder: () =>
    air('#aaa1cb', '#c4bbda', '#dacfe0', '#efe0de') +
    cloud(130, 80, 150, '#b5acd2', 2) +
    cloud(620, 110, 170, '#c3bbdb', 6) +
    cloud(330, 210, 96, '#d0c8e3', 8) +
    glow(540, 1330, 420, 260, '#fff0c0', 1) +
    soft(5, line(lightning, '#fff3c8', 16)) +
    line(lightning, '#fffdf2', 5) +
    cloud(560, 1226, 120, '#bbb2d6', 4) +
    hills(1430, 90, '#b7accd', 2, 3) +
    hills(1496, 60, '#a297be', 5) +
    hills(1566, 40, '#aea4c6', 8) +
    rain(80, 9),
  snow: () =>
    air('#a9c6e8', '#cfe0f3', '#eaf1f9', '#f6f9fe') +
    cloud(110, 80, 110, '#eaf1fa', 3) +
    cloud(640, 120, 130, '#f5f9ff', 6) +
    hills(1400, 80, '#d3e1f1', 4, 3) +
    firs(farFirs, '#8eabc2', true) +
    hills(1476, 60, '#e6effa', 8) +
    firs(nearFirs, '#7397b0', true) +
    hills(1580, 40, '#ffffff', 3) +
    flakes(130, 7),
  sleet: () =>
    air('#a3b5cc', '#c2cede', '#dde5ec', '#eef1f3') +
    cloud(150, 80, 140, '#cad4e1', 4) +
    cloud(620, 110, 150, '#d9e1ea', 7) +
    hills(1400, 60, '#bccad8', 9, 3) +
    firs(farFirs, '#8fa5b6') +
    hills(1446, 20, '#cdd9e4', 5) +
    ripples +
    rain(70, 3) +
    flakes(80, 12),
  fog: () =>
    air('#cdd3d8', '#dfe3e5', '#edeeee', '#f5f3f0') +
    glow(560, 150, 240, 240, '#fffdf4', 1) +
    soft(5, '<circle cx="560" cy="150" r="56" fill="#fffdf6"/>') +
    soft(
      16,
      strewn(
        8,
        5,
        [0, 40, 750, 420],
        (x, y, r) =>
          `<ellipse cx="${x}" cy="${y}" rx="${(240 + r * 200).toFixed()}" ry="20" fill="#fff" opacity=".5"/>`,
      ),
    ) +
    hills(1370, 90, '#d8dddf', 3, 5) +
    firs(farFirs, '#bfc9cc') +
    soft(16, '<ellipse cx="260" cy="1450" rx="560" ry="36" fill="#fff" opacity=".8"/>') +
    firs(nearFirs, '#a3b1b5') +
    soft(16, '<ellipse cx="480" cy="1590" rx="620" ry="60" fill="#fff" opacity=".92"/>'),
  dust: () =>
    air('#e6cba3', '#eedaba', '#f5e8d2', '#f7ead6') +
    glow(580, 150, 280, 280, '#fff0cc', 1) +
    soft(5, '<circle cx="580" cy="150" r="56" fill="#fff6df"/>') +
    soft(
      16,
      strewn(
        20,
        4,
        [-160, 20, 800, 1380],
        (x, y, r) =>
          `<path d="M${x} ${y}q${(120 + r * 90).toFixed()} ${(-30 - r * 24).toFixed()} ${(280 + r * 200).toFixed()} 6" fill="none" stroke="${r > 0.5 ? '#fffaf0' : '#d6ac76'}" stroke-width="${(16 + r * 18).toFixed()}" stroke-linecap="round" opacity=".4"/>`,
      ),
    ) +
    hills(1410, 90, '#e6c89b', 4, 3) +
    hills(1490, 90, '#dcb683', 7) +
    hills(1566, 50, '#e8c998', 2) +
    strewn(
      110,
      8,
      [-10, 0, 770, 1640],
      (x, y, r) =>
        `<circle cx="${x}" cy="${y}" r="${(1.2 + r * 2.6).toFixed(1)}" fill="#b98a55" opacity=".26"/>`,
    ),
};

export const sky = (mood) => bled([0, 0, 750, 1624], skies[mood]());
