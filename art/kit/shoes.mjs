// Cut-outs of shoes, seen from the side: the far one a little behind.
import { cloth, curve, dark, fold, light, line, mix, place, pts } from './core.mjs';
import { fabric, stitch } from './tailoring.mjs';
import { rib } from './textures.mjs';

const sharp = { round: 0.2 };
const seamed = { edge: 6, outline: true };
/** The dark hollow that shows where a foot goes in. */
const opening = (d, color) => cloth(curve(pts(d)), dark(mix(color, '#b39a86', 0.3), 0.45), { edge: 6 });

/** Laces across a slope from one point to another, with the shade that they throw. */
const laces = ([x, y], [x2, y2], count, color) =>
  Array.from({ length: count }, (_, i) => {
    const t = i / (count - 1);
    const d = `M${x + (x2 - x) * t} ${y + (y2 - y) * t}l${24 - t * 4} ${-17 + t * 4}`;
    return (
      line(d, '#5b4450', 6.5, 'opacity=".2" transform="translate(1.5 3.5)"') +
      line(d, color, 6) +
      line(d, '#ffffff', 1.6, 'opacity=".7" transform="translate(-.6 -1.4)"')
    );
  }).join('');

const sneaker = (c, trim = mix(c, '#b98358', 0.72)) =>
  opening('54,112! 92,98 140,92 178,78! 190,96 150,140 90,142', c) +
  cloth(curve(pts('140,112! 150,72 178,62 196,78! 212,112 170,140'), sharp), light(c, 0.2), { edge: 8 }) +
  fabric(
    curve(
      pts(
        '50,102! 66,110 84,130 112,140 138,134 156,112! 184,104! 232,138 276,160 318,170 350,188 358,214! 42,214! 40,176 42,134',
      ),
    ),
    c,
    {
      soft: 0.25,
      edge: 14,
      extra:
        line('M268 214C264 190 272 172 290 163', dark(c, 0.6), 1.5, 'opacity=".55"') +
        stitch('M275 214C272 192 280 176 296 167M112 142C116 172 128 196 140 214', dark(c, 0.7)),
    },
  ) +
  cloth(curve(pts('156,112! 184,104! 266,158! 250,174 216,172 178,150!'), sharp), light(c, 0.12), seamed) +
  laces([176, 128], [248, 168], 5, mix(c, '#fffdf8', 0.8)) +
  cloth(curve(pts('49,102! 66,110 76,124! 78,150 41,158! 41,130')), trim, { edge: 7 }) +
  cloth(curve(pts('36,208! 150,211 362,207! 369,222 356,236 200,239 48,237 35,228')), '#fbf7f0', {
    edge: 8,
  }) +
  line('M40 219Q200 223 366 217', '#d8ccca', 1.3) +
  line('M46 237Q200 241 352 237', '#b9a9a6', 2, 'opacity=".7"');

/** A running shoe: mesh, swept panels and a thick sole. */
const runner = (c, trim = '#7f95b4') =>
  opening('54,108! 96,94 140,88 178,72! 190,92 150,136 90,138', c) +
  cloth(curve(pts('140,108! 152,66 180,56 198,74! 212,108 170,136'), sharp), mix(c, trim, 0.5), { edge: 8 }) +
  fabric(
    curve(
      pts(
        '48,94! 66,104 84,126 112,136 138,130 156,108! 184,100! 232,134 276,156 318,166 352,184 362,208! 42,208! 38,170 40,128',
      ),
    ),
    c,
    { soft: 0.2, edge: 14, pattern: rib(c, 5) },
  ) +
  cloth(curve(pts('42,158 92,152 150,168 196,208! 42,208!')), light(c, 0.35), seamed) +
  cloth(curve(pts('362,208! 352,184 322,168 296,176 276,208!')), light(c, 0.35), seamed) +
  cloth(curve(pts('150,132! 176,150 226,172 258,208! 226,208! 196,180 140,156!'), sharp), trim, seamed) +
  cloth(curve(pts('156,108! 184,100! 268,154! 252,170 216,168 178,146!'), sharp), light(c, 0.2), seamed) +
  laces([176, 124], [250, 164], 5, '#fbf7f0') +
  cloth(curve(pts('47,94! 64,103 74,118! 72,146 40,150! 40,122')), trim, { edge: 7 }) +
  cloth(curve(pts('30,222! 200,232 372,222! 362,244! 300,248 200,245 110,249 46,246!'), sharp), '#6d6470', {
    edge: 5,
  }) +
  cloth(
    curve(pts('28,200! 90,196 180,208 366,202! 380,218 368,236! 300,241 200,238 120,242 42,240! 25,222')),
    '#f8f3ec',
    {
      edge: 10,
      extra: line('M28 222Q120 212 200 224T376 218', mix(trim, '#ffffff', 0.3), 5, 'opacity=".8"'),
    },
  );

const heel = (c) =>
  cloth(curve(pts('62,124! 86,132! 74,240! 62,240!'), sharp), dark(c, 0.3), { edge: 6 }) +
  opening('66,100! 92,104 140,134 196,168 260,174! 236,190 176,190 110,150', c) +
  cloth(
    curve(
      pts(
        '56,94 63,88 74,106 112,150 168,188 224,194 268,170! 316,188 352,222 356,238! 336,242 240,238 156,210 98,156 58,138',
      ),
    ),
    c,
    { edge: 15, folds: [fold([96, 142], [186, 206], [306, 216], 7)] },
  ) +
  line('M64 94C82 120 122 164 172 189C210 200 244 192 264 176', light(c, 0.45), 2, 'opacity=".75"') +
  line('M156 211C236 240 300 244 354 240', dark(c, 0.9), 2.4, 'opacity=".6"');

const boot = (c) =>
  opening('72,22! 130,12 190,22! 130,36', c) +
  fabric(
    curve(pts('70,20! 130,34 190,20! 186,110 204,156 268,174 326,194 340,238! 66,238! 66,170 74,100')),
    c,
    {
      soft: 0.7,
      folds: [
        fold([80, 156], [130, 176], [204, 152], 8),
        fold([76, 178], [130, 196], [214, 170], 6),
        fold([90, 64], [120, 94], [180, 84], 5),
      ],
    },
  ) +
  cloth(curve(pts('108,29! 152,29! 148,130! 114,130!'), { round: 0.15 }), dark(c, 0.45), {
    edge: 8,
    pattern: rib(c),
  }) +
  cloth(
    curve(pts('58,233! 344,233! 344,250 336,255 142,255! 138,266! 60,266!'), { round: 0.1 }),
    dark(c, 0.85),
    {
      edge: 6,
    },
  );

const loafer = (c) =>
  opening('60,142! 96,134 150,136 190,126! 190,150 140,164 80,158', c) +
  fabric(
    curve(
      pts(
        '47,138 55,131 66,145 90,156 128,158 160,142 184,116! 214,126 268,158 326,182 354,206 358,226! 46,226! 44,180',
      ),
    ),
    c,
    {
      soft: 0.35,
      edge: 15,
      extra:
        line('M196 122C214 150 270 168 322 184C340 192 348 200 350 210', dark(c, 0.75), 2.2, 'opacity=".6"') +
        stitch('M192 130C212 158 268 176 318 192C334 198 342 206 343 216', light(c, 0.7), 0.7),
    },
  ) +
  cloth(
    curve(pts('194,120! 232,134! 226,168 214,198 198,226! 150,226! 172,186'), sharp),
    light(c, 0.05),
    seamed,
  ) +
  cloth(curve(pts('200,156! 216,158! 208,176! 192,172!'), { round: 0.1 }), dark(c, 0.75), { edge: 3 }) +
  cloth(
    curve(pts('42,224! 362,224! 364,234 356,239 132,239! 128,254! 44,254!'), { round: 0.1 }),
    dark(c, 0.88),
    {
      edge: 5,
    },
  );

const both =
  (shoe, dx, dy) =>
  ({ color, trim }) =>
    place(shoe(color, trim), dx, 0, 0.86) + place(shoe(color, trim), 0, dy, 0.98);

export const shoes = {
  sneaker: both(sneaker, 52, 50),
  runner: both(runner, 50, 52),
  heel: both(heel, 56, 44),
  boot: both(boot, 78, 22),
  loafer: both(loafer, 60, 38),
};
