// Places where looks are worn, out of focus behind whoever stands in them. They are measured like the figure of
// people.mjs, feet near 210, 870, and reach far beyond it, so that any view of them is filled.
import { bled, dark, key, light, line, mix, place } from './core.mjs';
import { body, oval, slab } from './objects.mjs';
import { person } from './people.mjs';
import { glow, random } from './scenes.mjs';

const [left, width] = [-460, 1340];
const far = (content) => `<g filter="url(#b8)">${content}</g>`;
const near = (content) => `<g filter="url(#b3)">${content}</g>`;
const each = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');

/** A band of the whole width, from one shade to another. */
function band(y, height, ...shades) {
  const id = key(`band${y}${shades}`);
  const stops = shades.map(
    (shade, i) => `<stop offset="${+(i / (shades.length - 1)).toFixed(2)}" stop-color="${shade}"/>`,
  );
  return `<defs><linearGradient id="${id}" x2="0" y2="1">${stops.join('')}</linearGradient></defs><rect x="${left}" y="${y}" width="${width}" height="${height}" fill="url(#${id})"/>`;
}

/** `count` small things, each drawn at a place of its own within a box. */
function strewn(count, seed, [x, y, w, h], draw) {
  const next = random(seed);
  return each(count, () => draw(+(x + next() * w).toFixed(), +(y + next() * h).toFixed(), next()));
}

/** Foliage: dabs that are lit from above. */
function crown(x, y, r, color) {
  const next = random(x + 3 * y);
  const dabs = Array.from({ length: 240 }, () => {
    const turn = next() * Math.PI * 2;
    const reach = r * Math.sqrt(next());
    return [Math.cos(turn) * reach, Math.sin(turn) * reach * 0.8, r * (0.05 + next() * 0.07), next()];
  });
  const dab = ([dx, dy, size, chance]) => {
    const lit = -dy / r - (dx / r) * 0.3 + (chance - 0.5) * 0.7;
    const shade = lit > 0 ? light(color, Math.min(0.6, lit * 0.7)) : dark(color, Math.min(0.6, -lit * 0.7));
    return `<ellipse cx="${(x + dx).toFixed()}" cy="${(y + dy).toFixed()}" rx="${(size * 1.3).toFixed()}" ry="${size.toFixed()}" fill="${shade}"/>`;
  };
  return `<ellipse cx="${x}" cy="${y}" rx="${r * 0.9}" ry="${r * 0.72}" fill="${dark(color, 0.14)}"/>${dabs
    .sort((a, b) => b[1] - a[1])
    .map(dab)
    .join('')}`;
}
const tree = (x, y, r, color, foot = 720) =>
  line(
    `M${x} ${foot}V${y}M${x} ${y + r * 0.7}L${x + r * 0.4} ${y}M${x} ${y + r * 0.9}L${x - r * 0.4} ${y + r * 0.2}`,
    '#8b6a58',
    r * 0.13,
  ) + crown(x, y, r, color);

/** Leaves or blossoms close to the camera, in a corner of the view. */
const twig = (x, y, turn, color, size = 1) =>
  place(
    `<g filter="url(#b5)">${line('M0 0Q90 40 210 30', '#8b6a58', 5)}${each(9, (i) => `<ellipse cx="${24 + i * 23}" cy="${(i % 2 ? -16 : 46) + i * 2}" rx="25" ry="13" fill="${i % 3 ? color : light(color, 0.35)}" transform="rotate(${i % 2 ? -38 : 34} ${24 + i * 23} ${(i % 2 ? -16 : 46) + i * 2})"/>`)}</g>`,
    x,
    y,
    size,
    turn,
  );

const bokeh = (count, seed, colors, box) =>
  strewn(
    count,
    seed,
    box,
    (x, y, r) =>
      `<circle cx="${x}" cy="${y}" r="${(7 + r * 19).toFixed()}" fill="${colors[(x + y) % colors.length]}" opacity="${(0.16 + r * 0.3).toFixed(2)}"/>`,
  );

/** A house front: rows of windows over a shop with its awning. */
function house(x, w, top, color, { awning, shop = '#6d5450', lit = '#fff1d2', foot = 716 } = {}) {
  const columns = Math.max(2, Math.round(w / 74));
  const step = w / columns;
  const rows = Math.floor((foot - 176 - top) / 104);
  const windows = each(rows * columns, (i) => {
    const [wx, wy] = [x + (i % columns) * step + step * 0.24, top + 42 + Math.floor(i / columns) * 104];
    const pane = (i * 7 + x) % 5 ? mix(color, '#dfeaf4', 0.72) : lit;
    return `<rect x="${wx - 5}" y="${wy - 5}" width="${step * 0.52 + 10}" height="72" fill="${light(color, 0.5)}"/><rect x="${wx}" y="${wy}" width="${step * 0.52}" height="60" fill="${pane}"/><rect x="${wx - 9}" y="${wy + 65}" width="${step * 0.52 + 18}" height="7" fill="${dark(color, 0.25)}"/>`;
  });
  const stripes = awning
    ? `<path d="M${x + 12} ${foot - 156}H${x + w - 12}L${x + w + 4} ${foot - 106}H${x - 4}Z" fill="${awning}"/>${each(Math.round(w / 44), (i) => `<path d="M${x + 12 + i * 44} ${foot - 156}h20l-3 50h-22z" fill="#fff8ee" opacity=".85"/>`)}`
    : '';
  return (
    body(slab(x, top, w, foot - top, 2), color) +
    `<rect x="${x - 8}" y="${top}" width="${w + 16}" height="14" fill="${light(color, 0.45)}"/>${windows}` +
    `<rect x="${x + 14}" y="${foot - 150}" width="${w - 28}" height="150" fill="${shop}"/><rect x="${x + 24}" y="${foot - 128}" width="${w * 0.5}" height="104" fill="${lit}" opacity=".9"/><rect x="${x + w * 0.66}" y="${foot - 128}" width="${w * 0.2}" height="128" fill="${mix(shop, lit, 0.35)}"/>${stripes}`
  );
}

const pavement = (from, to, joints) =>
  band(700, 460, from, to) +
  near(
    `<rect x="${left}" y="716" width="${width}" height="9" fill="#fff" opacity=".6"/>` +
      each(9, (i) =>
        line(`M${210 + (i - 4) * 84} 730L${210 + (i - 4) * 260} 1150`, joints, 2.4, 'opacity=".4"'),
      ) +
      line(`M${left} 792H880M${left} 900H880M${left} 1050H880`, joints, 2.4, 'opacity=".4"'),
  );

const boulevard = () =>
  band(-340, 1060, '#bcd7f0', '#e6eef2', '#fff0dc') +
  far(glow(60, 60, 560, 420, '#fff6df', 0.9) + house(120, 210, 70, '#e9cdb4', { foot: 690 })) +
  near(
    house(-420, 250, -120, '#e7b596', { awning: '#c4665c' }) +
      house(-164, 210, -30, '#f4dfc6', { awning: '#7f9f8f' }) +
      house(368, 200, -70, '#dcb3a4', { awning: '#8a7cb4' }) +
      house(574, 300, -190, '#f1d9bc', { awning: '#cf8f4f' }) +
      tree(-70, 330, 150, '#eda94f') +
      tree(520, 290, 170, '#e58f4a') +
      line('M344 716V300M322 300H366', '#5a4a50', 6) +
      body(oval(344, 282, 17, 21), '#fff0cc'),
  ) +
  pavement('#d6c5ba', '#f2e7dc', '#b49d92') +
  `<g filter="url(#b1)">${strewn(46, 3, [-400, 730, 1220, 400], (x, y, r) => place(`<path d="M0 0C7 -6 16 -5 20 0C15 7 6 7 0 0Z" fill="${r > 0.5 ? '#e69a48' : '#d3733f'}"/>`, x, y, 0.5 + (y - 700) / 420, r * 360))}</g>` +
  twig(-250, -110, 20, '#e9a04c', 1.3);

const terrace = () =>
  band(-340, 1060, '#f6dcc0', '#f3cfa9') +
  near(
    body(slab(left, -340, width, 1062, 1), '#f4dcc2') +
      body(slab(-330, 110, 340, 470, 6), '#7d5b48') +
      body(slab(-310, 130, 300, 430, 4), '#ffe9bf', {
        extra:
          glow(-180, 240, 170, 150, '#fffaf0', 1) +
          each(
            3,
            (i) =>
              line(`M${-250 + i * 96} 90V210`, '#5a443a', 4) +
              body(`M${-280 + i * 96} 236Q${-250 + i * 96} 184 ${-220 + i * 96} 236Z`, '#c4665c'),
          ) +
          body(slab(-310, 440, 300, 130, 2), '#b98257') +
          each(6, (i) =>
            body(
              slab(-296 + i * 46, 400 - (i % 3) * 8, 26, 42 + (i % 3) * 8, 7),
              i % 2 ? '#fffaf2' : '#8fae9c',
            ),
          ),
      }) +
      line('M-160 130V560M-310 330H-10', '#7d5b48', 8) +
      body(slab(398, 110, 210, 612, 6), '#6f8f80') +
      body(slab(420, 136, 166, 300, 4), '#ffe9bf') +
      line('M503 136V436', '#6f8f80', 7) +
      `<circle cx="566" cy="500" r="8" fill="#f0cd8f"/>` +
      each(
        14,
        (i) =>
          `<path d="M${-400 + i * 96} 20h49l-8 96h-52z" fill="${i % 2 ? '#fff6ea' : '#d9775f'}"/><path d="M${-351 + i * 96} 20h48l-8 96h-49z" fill="${i % 2 ? '#d9775f' : '#fff6ea'}"/>`,
      ) +
      `<rect x="${left}" y="112" width="${width}" height="10" fill="#7a4a3c" opacity=".14"/>`,
  ) +
  band(716, 440, '#d8b694', '#f0dcc4') +
  near(
    each(2, (i) => {
      const x = [-40, 660][i];
      return (
        `<ellipse cx="${x + 16}" cy="838" rx="120" ry="14" fill="#3a2340" opacity=".16"/>` +
        line(`M${x} 596V826M${x - 46} 832H${x + 46}`, '#4a3a3a', 8) +
        body(oval(x, 590, 94, 15), '#fffaf2') +
        body(slab(x - 34, 548, 34, 36, 8), '#fffdf8') +
        body(slab(x + 18, 530, 16, 54, 5), '#8fae9c') +
        each(
          5,
          (k) =>
            `<ellipse cx="${x + 26 + (k - 2) * 11}" cy="${512 - (k % 2) * 14}" rx="9" ry="15" fill="${k % 2 ? '#f3a59a' : '#fbd9c8'}"/>`,
        )
      );
    }) +
      each(3, (i) => {
        const x = [-330, 392, 770][i];
        return (
          body(`M${x - 42} 628H${x + 42}L${x + 30} 734H${x - 30}Z`, '#c77a58') +
          crown(x, 570, 74, ['#8aa882', '#9fba8a', '#7f9f7c'][i])
        );
      }),
  ) +
  far(glow(300, 960, 420, 90, '#fff6e2', 0.8)) +
  twig(640, -120, 118, '#8fae88', 1.2);

const seaside = () =>
  band(-340, 860, '#8fb9dc', '#f3c9b4', '#ffe6c0') +
  far(
    glow(420, 440, 520, 420, '#fff2cc', 1) +
      `<circle cx="420" cy="420" r="66" fill="#fffbea"/>` +
      strewn(
        9,
        12,
        [-420, -160, 1240, 420],
        (x, y, r) =>
          `<ellipse cx="${x}" cy="${y}" rx="${(110 + r * 150).toFixed()}" ry="${(12 + r * 14).toFixed()}" fill="#fff" opacity=".5"/>`,
      ),
  ) +
  band(512, 210, '#e7a999', '#7fb0c9', '#9fcdd4') +
  `<g filter="url(#b1)">${strewn(90, 5, [-440, 520, 1280, 180], (x, y, r) => `<rect x="${x}" y="${y}" width="${(16 + r * 70).toFixed()}" height="3.5" rx="1.7" fill="#fff6dc" opacity="${(0.7 - Math.abs(x - 400) / 1400).toFixed(2)}"/>`)}</g>` +
  near(
    body('M-460 512Q-330 424 -180 470T60 512Z', '#a58fa6') +
      place(
        body('M0 0Q34 -50 30 -120Q-10 -70 -4 0Z', '#fffaf2') + body('M-36 4H44L30 18H-24Z', '#b96a58'),
        250,
        528,
        0.8,
      ),
  ) +
  band(690, 470, '#f0d3ab', '#fbebd0') +
  near(
    '<path d="M-460 694Q-240 668 -20 698T420 694T880 690V722Q620 742 400 716T-20 722T-460 726Z" fill="#fffdf8" opacity=".92"/>' +
      strewn(
        60,
        8,
        [-440, 760, 1280, 360],
        (x, y, r) =>
          `<ellipse cx="${x}" cy="${y}" rx="${(3 + r * 8).toFixed()}" ry="2.4" fill="#cfa77c" opacity=".5"/>`,
      ),
  );

const blossoms = () =>
  band(-340, 1020, '#c3def2', '#eef3f0', '#fdf3e2') +
  far(
    glow(20, 40, 520, 380, '#fffaf0', 0.9) +
      `<path d="M-460 560Q-180 430 120 520T880 480V780H-460Z" fill="#b9d3a6"/>` +
      crown(90, 420, 110, '#f8cfc8') +
      crown(330, 440, 90, '#fbe0d8'),
  ) +
  near(
    `<path d="M-460 640Q-60 580 300 630T880 610V800H-460Z" fill="#a9c993"/>` +
      tree(-180, 270, 220, '#f4b4b0', 730) +
      tree(600, 230, 240, '#f6bdb4', 735) +
      crown(-400, 640, 70, '#8fb586') +
      crown(424, 656, 48, '#9cc08f') +
      crown(800, 650, 70, '#8fb586'),
  ) +
  band(704, 460, '#b4d19a', '#d3e4bb') +
  near('<path d="M140 704Q230 800 -120 1160H620Q390 800 300 704Z" fill="#f5e8d3"/>') +
  `<g filter="url(#b1)">${strewn(120, 4, [-440, 716, 1280, 420], (x, y, r) => `<ellipse cx="${x}" cy="${y}" rx="${(3 + (y - 700) / 90).toFixed(1)}" ry="${(1.6 + (y - 700) / 190).toFixed(1)}" fill="${r > 0.5 ? '#f7c3bd' : '#fff0ea'}" transform="rotate(${(r * 180).toFixed()} ${x} ${y})"/>`)}${strewn(34, 9, [-420, 20, 1240, 660], (x, y, r) => `<ellipse cx="${x}" cy="${y}" rx="7" ry="4" fill="#fbd3cb" opacity=".9" transform="rotate(${(r * 180).toFixed()} ${x} ${y})"/>`)}</g>` +
  twig(-240, -90, 16, '#f6b9b4', 1.35) +
  twig(700, -150, 122, '#f9cdc6', 1.3);

const lobby = () =>
  band(-340, 1060, '#d3e1f1', '#eef2f4', '#fbf1e4') +
  far(
    glow(40, 40, 620, 460, '#ffffff', 0.9) +
      each(11, (i) => {
        const [x, top] = [-440 + i * 120, 180 + ((i * 137) % 5) * 58];
        return `<rect x="${x}" y="${top}" width="${86 + (i % 3) * 16}" height="560" fill="${mix('#c3d0e2', '#efdccf', (i % 4) / 4)}"/>${each(5, (k) => `<rect x="${x + 12}" y="${top + 24 + k * 62}" width="60" height="16" fill="#fff3d8" opacity=".6"/>`)}`;
      }),
  ) +
  near(
    each(
      7,
      (i) =>
        `<rect x="${-436 + i * 206}" y="-340" width="16" height="1060" fill="#8d8798"/><rect x="${-436 + i * 206}" y="-340" width="5" height="1060" fill="#fff" opacity=".5"/>`,
    ) +
      `<rect x="${left}" y="96" width="${width}" height="11" fill="#8d8798"/><rect x="${left}" y="700" width="${width}" height="20" fill="#c9bfc4"/>` +
      body(slab(-420, 590, 250, 120, 30), '#b9a6c9') +
      body(slab(-430, 650, 270, 84, 24), '#c9b8d6') +
      body(`M506 610H602L588 740H520Z`, '#f6efe8') +
      each(9, (i) =>
        place(
          `<path d="M0 0C-26 -70 -14 -170 0 -220C16 -170 26 -70 0 0Z" fill="${i % 2 ? '#7fa086' : '#93b394'}"/>`,
          554,
          618,
          1,
          (i - 4) * 17,
        ),
      ),
  ) +
  band(718, 440, '#d9cdd0', '#f4ece6') +
  `<g filter="url(#b5)" fill="#fff" opacity=".55">${each(6, (i) => `<path d="M${-300 + i * 206} 724h150l-170 420h-220z"/>`)}</g>`;

const snowfall = () =>
  band(-340, 1060, '#4d4a78', '#8f7fa6', '#f0c3a6') +
  far(bokeh(40, 6, ['#ffdf9c', '#ffc98a', '#fff3d6'], [-420, 240, 1260, 420])) +
  near(
    house(-430, 260, -80, '#8d7796', { awning: '#b8605c', lit: '#ffd98f', shop: '#5a4460' }) +
      house(-160, 200, 60, '#a48a9e', { awning: '#6f8f88', lit: '#ffe2a6', shop: '#5f4a5e' }) +
      house(372, 220, 20, '#97809c', { awning: '#c98a4f', lit: '#ffd98f', shop: '#5a4460' }) +
      house(600, 270, -120, '#a98fa0', { awning: '#7d6cab', lit: '#ffe2a6', shop: '#5f4a5e' }) +
      each(2, (i) => {
        const x = [70, 350][i];
        return (
          line(`M${x} 716V320`, '#3f3550', 7) +
          glow(x, 300, 110, 110, '#ffe6a8', 0.9) +
          body(oval(x, 300, 17, 22), '#fff3cf')
        );
      }) +
      each(3, (i) =>
        line(
          `M-460 ${150 + i * 8}Q-180 ${250 + i * 6} 70 ${170 + i * 4}T350 ${176 + i * 4}T880 ${130 + i * 6}`,
          '#3f3550',
          i ? 0 : 2.4,
        ),
      ) +
      each(28, (i) => {
        const x = -450 + i * 48;
        return `<circle cx="${x}" cy="${(194 + Math.sin(i * 0.55) * 26).toFixed()}" r="7" fill="#ffe9ae"/>`;
      }),
  ) +
  band(702, 460, '#cfc4dd', '#f6f1f6') +
  near(glow(70, 760, 210, 40, '#ffe6b4', 0.8) + glow(360, 770, 190, 36, '#ffe6b4', 0.7));

const snowflakes = () =>
  `<g filter="url(#b1)">${strewn(150, 21, [-440, -320, 1300, 1440], (x, y, r) => `<circle cx="${x}" cy="${y}" r="${(2 + r * 5).toFixed(1)}" fill="#fff" opacity="${(0.45 + r * 0.5).toFixed(2)}"/>`)}</g>${far(strewn(14, 31, [-420, -300, 1260, 1400], (x, y, r) => `<circle cx="${x}" cy="${y}" r="${(12 + r * 12).toFixed()}" fill="#fff" opacity=".55"/>`))}`;

const gallery = () =>
  band(-340, 1080, '#efe9e4', '#f8f2ea') +
  near(
    `<path d="M-460 -340H880V-220L-460 -120Z" fill="#fff" opacity=".6"/>` +
      body(slab(-134, 120, 250, 330, 3), '#fffdf8', {
        extra: `<rect x="-112" y="142" width="206" height="286" fill="#f4c6a4"/><circle cx="-14" cy="262" r="66" fill="#d9775f"/><path d="M-112 350Q-30 290 94 350V428H-112Z" fill="#5f7f8f"/>`,
      }) +
      body(slab(342, 90, 270, 360, 3), '#fffdf8', {
        extra: `<rect x="364" y="112" width="226" height="316" fill="#e8e0f4"/><path d="M400 400Q390 260 480 236T560 140" fill="none" stroke="#7d63c9" stroke-width="30" stroke-linecap="round"/><circle cx="436" cy="180" r="32" fill="#f2b55a"/>`,
      }) +
      body(slab(520, 676, 250, 26, 10), '#d9a877') +
      line('M546 700V756M744 700V756', '#9a7258', 10),
  ) +
  `<g fill="#fff" opacity=".6" filter="url(#b8)" transform="skewX(-14)">${each(3, (i) => `<rect x="${-60 + i * 190}" y="-340" width="120" height="1080"/>`)}</g>` +
  `<rect x="${left}" y="726" width="${width}" height="14" fill="#fffdf8"/>` +
  band(738, 420, '#dcc1a2', '#f0dfca') +
  far(glow(200, 960, 460, 80, '#fff8ea', 0.9));

/** A garden wall with a round gate, and a pond with a pavilion beyond it. */
const moonGate = () => {
  const [x, y, r] = [212, 392, 322];
  const ring = (radius) =>
    `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;
  const pavilion =
    line('M-44 0V-84M44 0V-84M-54 -22H54', '#b9604f', 8) +
    body('M-92 -96Q-40 -96 0 -160Q40 -96 92 -96Q70 -74 40 -78H-40Q-70 -74 -92 -96Z', '#6a6f86');
  return (
    band(-340, 900, '#bcd9ea', '#fbe9d6', '#ffdcb8') +
    far(
      glow(40, 250, 300, 260, '#fffaf0', 0.95) +
        '<path d="M-200 540Q-60 340 60 440T300 410T620 500V600H-200Z" fill="#c3c2dc"/><path d="M-200 560Q0 470 180 520T620 520V620H-200Z" fill="#a9c4b4"/>',
    ) +
    band(556, 180, '#f6e2cc', '#a9d0cc', '#8fbfc0') +
    near(
      place(pavilion, 416, 562, 1) +
        tree(-60, 330, 130, '#f4b0a8', 620) +
        crown(510, 600, 60, '#8fb586') +
        crown(-40, 610, 56, '#9cc08f') +
        strewn(
          16,
          7,
          [-20, 620, 480, 70],
          (px, py, k) =>
            `<ellipse cx="${px}" cy="${py}" rx="${(14 + k * 16).toFixed()}" ry="6" fill="#79ab8c"/>`,
        ),
    ) +
    `<g filter="url(#b1)"><path d="M${left} -340H880V730H${left}Z${ring(r)}" fill-rule="evenodd" fill="#fbf0e2"/><path d="${ring(r + 11)}" fill="none" stroke="#a9a2ae" stroke-width="24"/><path d="${ring(r + 11)}" fill="none" stroke="#f3ece8" stroke-width="24" stroke-dasharray="2 56" opacity=".7"/><path d="${ring(r - 2)}" fill="none" stroke="#857d90" stroke-width="5"/></g>` +
    pavement('#cfc4c2', '#efe5dc', '#a99ba0') +
    near(crown(-130, 700, 84, '#8aa882') + crown(560, 706, 76, '#9fba8a')) +
    twig(-190, -70, 14, '#f2a69c', 1.5) +
    `<g filter="url(#b1)">${strewn(44, 14, [-140, 0, 700, 960], (px, py, k) => `<ellipse cx="${px}" cy="${py}" rx="7" ry="4" fill="#f6b9b0" transform="rotate(${(k * 180).toFixed()} ${px} ${py})"/>`)}</g>`
  );
};

/** Rows of lavender that meet under a low sun. */
const lavender = () => {
  const horizon = 500;
  const bushes = (row) =>
    each(26, (i) => {
      const depth = ((i + 2) / 27) ** 2;
      const [x, y, r] = [212 + row * (26 + depth * 330), horizon + depth * 520, 10 + depth * 130];
      if (Math.abs(x - 212) - r > 420) return '';
      const color = mix('#d9b4dc', '#8f74d4', Math.min(1, depth * 2.2));
      const spikes = strewn(
        Math.round(depth * 90),
        40 + i + row * 30,
        [x - r, y - r * 0.8, 2 * r, r],
        (px, py, k) =>
          `<ellipse cx="${px}" cy="${py}" rx="${(1.5 + depth * 4).toFixed(1)}" ry="${(4 + depth * 17).toFixed()}" fill="${k > 0.45 ? light(color, k * 0.55) : dark(color, 0.2)}" transform="rotate(${(((px - x) / r) * 30).toFixed()} ${px} ${py})"/>`,
      );
      return `<ellipse cx="${x.toFixed()}" cy="${y.toFixed()}" rx="${r.toFixed()}" ry="${(r * 0.6).toFixed()}" fill="${color}"/>${spikes}`;
    });
  return (
    band(-340, 860, '#8f9ce0', '#d9bfe6', '#ffcdb8', '#ffe8c0') +
    far(
      glow(20, 430, 480, 360, '#fff2cc', 1) +
        '<circle cx="10" cy="420" r="54" fill="#fffbea"/>' +
        strewn(
          10,
          17,
          [-300, -40, 1000, 360],
          (x, y, r) =>
            `<ellipse cx="${x}" cy="${y}" rx="${(90 + r * 130).toFixed()}" ry="${(10 + r * 14).toFixed()}" fill="#fff" opacity=".45"/>`,
        ),
    ) +
    near(
      `<path d="M-460 500Q-200 440 40 484T420 456T880 480V520H-460Z" fill="#c4a3c9"/>${tree(450, 420, 56, '#9aa889', 504)}`,
    ) +
    band(horizon, 660, '#e6c4cf', '#ecd2bc', '#f3e0c8') +
    `<g filter="url(#b2)">${[9, 7.4, 5.8, 4.2, 2.6, 1].map((row) => bushes(-row) + bushes(row)).join('')}</g>` +
    near(bokeh(16, 3, ['#fff3d6', '#ffe2c0'], [-140, 300, 700, 420]))
  );
};

const places = {
  moonGate: [moonGate],
  lavender: [lavender],
  boulevard: [boulevard],
  terrace: [terrace],
  seaside: [seaside],
  blossoms: [blossoms],
  lobby: [lobby],
  gallery: [gallery],
  snowfall: [snowfall, snowflakes],
};

/** Somebody in a place. `view` is what the camera sees: its middle, its upper edge and its height. */
export function outing(who, { size, at, view = [212, -40, 980] }) {
  const [middle, top, height] = view;
  const across = (height * size[0]) / size[1];
  const [behind, before = () => ''] = places[at];
  return bled([middle - across / 2, top, across, height], behind() + person(who) + before(), size);
}
