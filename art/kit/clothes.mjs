// Cut-outs of clothes: front view, centred on x = 200.
import { cloth, curve, dark, fold, light, line, mix, place, pts } from './core.mjs';
import {
  button,
  cuff,
  drape,
  fabric,
  flip,
  longSleeve,
  pair,
  shortSleeve,
  sleeves,
  stitch,
  sym,
  throat,
  trunk,
  X,
} from './tailoring.mjs';
import { knit, rib, twill } from './textures.mjs';

export const clothes = {
  tee: ({ color, pattern = '' }) =>
    throat(color) +
    sleeves(shortSleeve, color, { pattern }) +
    pair((s) => stitch(curve(flip(s, pts('106,199 134,193 154,178')), { closed: false }), dark(color, 0.7))) +
    fabric(trunk(), color, {
      pattern,
      folds: drape,
      extra: stitch('M103 360Q200 369 297 360', dark(color, 0.7)),
    }) +
    cloth(sym(pts('0,92 28,83 44,54! 53,57! 35,93 0,104')), light(color, 0.06), { edge: 4 }),

  shirt: ({ color, pattern = '' }) => {
    const seam = dark(color, 0.55),
      metal = '#fbf7ef';
    return (
      throat(color, { dip: 100 }) +
      sleeves((s) => longSleeve(s), color, { pattern }) +
      pair(
        (s) =>
          cloth(cuff(s), light(color, 0.05), { edge: 7, pattern, outline: true }) +
          button(X + s * 135, 368, metal, 3.2),
      ) +
      fabric(sym(pts('0,112! 44,54! 100,78! 99,122 98,160! 93,260 99,340 92,372 50,386 0,380')), color, {
        pattern,
        folds: drape,
        extra:
          `<path d="M190 104H210V388H190Z" fill="${light(color, 0.12)}" opacity=".6"/>` +
          line('M190 108V386M210 108V386', seam, 1.1, 'opacity=".55"'),
      }) +
      cloth(curve(pts('236,162! 280,160! 280,200 258,212! 237,203'), { round: 0.1 }), color, {
        edge: 5,
        pattern,
        outline: true,
      }) +
      [122, 170, 218, 266, 314, 360].map((y) => button(200, y, metal, 4)).join('') +
      pair((s) =>
        cloth(
          curve(flip(s, pts('44,48! 53,62! 44,118! 2,106! 26,84')), { round: 0.15 }),
          light(color, 0.14),
          { edge: 8, pattern, outline: true },
        ),
      )
    );
  },

  sweater: ({ color, pattern = '' }) => {
    const k = pattern + knit(color),
      r = rib(color);
    return (
      throat(color, { neck: 42, dip: 84 }) +
      sleeves((s) => longSleeve(s, 342), color, { pattern: k }) +
      pair((s) => cloth(cuff(s, 340, 34), color, { edge: 9, pattern: r })) +
      fabric(trunk({ neck: 42, dip: 84, waist: 98, hem: 98, length: 346 }), color, {
        pattern: k,
        folds: drape,
      }) +
      cloth(sym(pts('0,350! 99,342! 95,380! 0,388'), 0.3), color, { pattern: r, edge: 9 }) +
      cloth(sym(pts('0,84 27,76 42,50! 58,58! 38,94 0,104')), color, { pattern: r, edge: 7 })
    );
  },

  hoodie: ({ color }) => {
    const r = rib(color);
    return (
      cloth(sym(pts('0,18 44,26 64,62 50,96 0,112')), color, { edge: 14 }) +
      cloth(sym(pts('0,40 32,48 42,78 24,104 0,116')), dark(color, 0.5), { edge: 10 }) +
      sleeves((s) => longSleeve(s, 342), color) +
      pair((s) => cloth(cuff(s, 340, 32), color, { edge: 9, pattern: r })) +
      fabric(sym(pts('0,128! 30,108 58,62! 100,78! 101,122 100,160! 99,260 99,350! 0,356')), color, {
        folds: drape,
      }) +
      cloth(sym(pts('0,352! 99,344! 94,380! 0,387'), 0.3), color, { pattern: r, edge: 9 }) +
      cloth(sym(pts('0,252! 46,252! 74,300 76,342! 0,346!'), 0.25), color, { edge: 8, outline: true }) +
      stitch('M246 256Q272 288 272 338M154 256Q128 288 128 338', dark(color, 0.7)) +
      pair(
        (s) =>
          line(
            `M${X + s * 17} 116C${X + s * 22} 150 ${X + s * 15} 170 ${X + s * 18} ${s > 0 ? 206 : 194}`,
            light(color, 0.7),
            4,
          ) +
          `<rect x="${X + s * 18 - 2.6}" y="${s > 0 ? 204 : 192}" width="5.2" height="13" rx="2" fill="#c9a063"/>`,
      )
    );
  },

  cami: ({ color, pattern = '' }) =>
    line('M146 118C146 80 152 60 158 42M254 118C254 80 248 60 242 42', dark(color, 0.2), 5) +
    line('M158 42C166 76 234 76 242 42', dark(color, 0.4), 4) +
    cloth(sym(pts('0,118 56,116! 70,150 0,160')), dark(color, 0.45)) +
    fabric(sym(pts('0,148 30,134 55,112! 72,142 90,166! 84,250 96,352! 0,362')), color, {
      pattern,
      soft: 1.3,
      folds: [
        fold([146, 150], [168, 220], [150, 340], 7),
        fold([254, 150], [232, 230], [252, 342], 7),
        fold([200, 152], [204, 230], [196, 352], 5),
      ],
    }),

  blazer: ({ color, pattern = '', length = 380, belt = false }) => {
    const w = belt ? 128 : 101,
      trim = dark(color, 0.5),
      mid = (160 + length) / 2;
    const frontR = sym(
      [
        [0, 250, 1],
        [40, 54, 1],
        [100, 77.5, 1],
        [100, 122],
        [101, 160, 1],
        [belt ? 88 : 92, 250],
        [w - 6, mid + 60],
        [w, length, 1],
        [0, length + 9],
      ],
      0.3,
    );
    return (
      cloth(sym(pts('0,50 42,46! 48,120 0,252!')), mix(dark(color, 0.5), '#d9b48a', 0.25), { edge: 12 }) +
      '<rect x="187" y="62" width="26" height="11" rx="2" fill="#fffaf2"/>' +
      sleeves((s) => longSleeve(s, 362), color, { pattern }) +
      pair((s) => [0, 1, 2].map((i) => button(X + s * 133, 350 - i * 11, trim, 2.8)).join('')) +
      fabric(frontR, color, {
        pattern,
        folds: [
          fold([112, 172], [140, 220], [182, 244], 6),
          fold([290, 172], [262, 220], [212, 246], 6),
          fold([130, 280], [116, mid + 60], [112, length], 7),
          fold([272, 282], [286, mid + 60], [288, length], 7),
        ],
        extra:
          line(`M203 252C206 ${mid} 206 ${length - 30} 203 ${length + 10}`, trim, 1.8, 'opacity=".8"') +
          line('M150 110V300M250 110V300', trim, 1, 'opacity=".22"'),
      }) +
      pair((s) =>
        cloth(curve(flip(s, pts('50,296! 94,291! 95,306! 51,312!')), { round: 0.1 }), color, {
          edge: 5,
          pattern,
          outline: true,
        }),
      ) +
      pair(
        (s) =>
          cloth(
            curve(flip(s, pts('38,92! 56,104! 50,118! 74,116! 60,176 2,252! 26,150')), { round: 0.2 }),
            light(color, 0.06),
            {
              edge: 10,
              pattern,
              outline: true,
            },
          ) +
          cloth(
            curve(flip(s, pts('36,46! 50,54 70,96! 56,107! 37,96!')), { round: 0.2 }),
            light(color, 0.1),
            {
              edge: 8,
              pattern,
              outline: true,
            },
          ),
      ) +
      (belt
        ? pair((s) => [0, 1].map((i) => button(X + s * 30, 214 + i * 96, trim, 6)).join('')) +
          cloth(sym(pts('0,262! 91,258! 92,280! 0,286!'), 0.2), light(color, 0.04), {
            edge: 6,
            outline: true,
          }) +
          cloth(curve(pts('216,278! 234,278! 246,356! 226,360!'), { round: 0.2 }), color, {
            edge: 6,
            outline: true,
          }) +
          `<rect x="190" y="258" width="32" height="30" rx="5" fill="none" stroke="${mix(trim, '#b88a52', 0.4)}" stroke-width="5"/>`
        : [262, 300].map((y) => button(211, y, trim, 6)).join(''))
    );
  },

  trench: (o) => clothes.blazer({ ...o, length: 520, belt: true }),

  puffer: ({ color }) => {
    const quilt = (rows, a, b) =>
      rows
        .map((y) => {
          const at = (dy) => `M${a} ${y + dy}Q${(a + b) / 2} ${y + dy + 9} ${b} ${y + dy}`;
          return (
            `<g filter="url(#b3)">${line(at(-4), dark(color, 0.9), 11, 'opacity=".42"')}${line(at(15), light(color, 0.8), 10, 'opacity=".34"')}</g>` +
            line(at(0), dark(color, 0.9), 1.6, 'opacity=".7"')
          );
        })
        .join('');
    const rows = [122, 164, 206, 248, 290, 332];
    const body = sym(
      pts(
        '0,70! 46,56! 98,78! 109,102 106,124 111,145 106,166 111,187 106,208 111,229 106,250 111,271 106,292 111,313 106,334 108,356 100,374! 0,380',
      ),
      0.34,
    );
    return (
      pair((s) =>
        fabric(
          curve(
            flip(
              s,
              pts(
                '98,76! 128,92 146,124 146,142 158,168 156,190 166,216 163,240 171,264 167,290 172,316 166,352! 132,358! 126,320 118,260 104,190 94,120',
              ),
            ),
          ),
          color,
          {
            soft: 1.2,
            turn: -s * 13,
            seed: 9,
            fine: 2,
            extra: `<g transform="rotate(${-s * 14} ${X + s * 130} 200)">${quilt([120, 162, 204, 246, 288, 330], X + s * 130 - 60, X + s * 130 + 60)}</g>`,
          },
        ),
      ) +
      fabric(body, color, { soft: 1.2, seed: 5, extra: quilt(rows, 84, 316) }) +
      cloth(sym(pts('0,36 40,32 52,48 50,82 0,92')), light(color, 0.05), {
        edge: 13,
        extra: quilt([58], 140, 260),
      }) +
      line('M200 38V378', dark(color, 0.9), 7, 'opacity=".8"') +
      stitch('M200 40V376', '#e9dccb', 0.9) +
      '<rect x="196.5" y="92" width="7" height="18" rx="3" fill="#d9b070"/>'
    );
  },

  trousers: ({ color, pattern = '', denim = false, hem = 86, inner = 24, length = 470, press = true }) => {
    const seam = denim ? '#d8a35f' : dark(color, 0.55),
      weave = denim ? twill(color) : pattern,
      knee = length > 300;
    const d = sym(
      [
        [0, 44],
        [62, 38, 1],
        [76, 86],
        [84, 130],
        [(84 + hem) / 2 + 1, (130 + length) / 2],
        [hem, length, 1],
        [(hem + inner) / 2, length + 6],
        [inner, length + 2, 1],
        [inner * 0.62 + 2, (180 + length) / 2],
        [0, 182, 1],
      ],
      0.33,
    );
    const worn = denim
      ? pair(
          (s) =>
            `<ellipse cx="${X + s * 46}" cy="240" rx="22" ry="92" fill="${light(color, 0.8)}" opacity=".34" filter="url(#b16)"/>`,
        )
      : '';
    const folds = [-1, 1].flatMap((s) => [
      fold([200, 180], [X + s * 30, 186], [X + s * 66, 166], 5),
      fold([X + s * 6, 194], [X + s * 34, 214], [X + s * 74, 196], 4),
      ...(knee
        ? [
            fold([X + s * 20, 308], [X + s * 46, 318], [X + s * 80, 306], 5),
            fold([X + s * 22, 336], [X + s * 50, 338], [X + s * 80, 350], 4),
          ]
        : []),
    ]);
    return (
      cloth(sym(pts('0,24 58,20! 60,42 0,48')), dark(color, 0.5)) +
      '<rect x="186" y="27" width="28" height="10" rx="2" fill="#fffaf2" opacity=".9"/>' +
      fabric(d, color, {
        pattern: weave,
        folds,
        seed: 8,
        extra:
          worn +
          (press && !denim
            ? pair((s) =>
                line(
                  `M${X + s * 42} 70Q${X + s * 50} 240 ${X + (s * (hem + inner)) / 2} ${length + 4}`,
                  dark(color, 0.8),
                  1.6,
                  'opacity=".5"',
                ),
              )
            : '') +
          pair(
            (s) =>
              line(`M${X + s * 36} 58Q${X + s * 46} 96 ${X + s * 78} 102`, seam, 1.8, 'opacity=".9"') +
              (denim
                ? line(`M${X + s * 40} 58Q${X + s * 50} 90 ${X + s * 78} 95`, seam, 1.2, 'opacity=".7"') +
                  line(
                    `M${X + s * 78} 102Q${X + s * 83} 250 ${X + s * (hem - 6)} ${length}`,
                    seam,
                    1.2,
                    'opacity=".55"',
                  )
                : ''),
          ) +
          line('M200 60V182M214 60V118Q213 136 200 142', seam, 1.5, 'opacity=".85"') +
          pair((s) =>
            stitch(`M${X + s * inner} ${length - 8}L${X + s * (hem + 2)} ${length - 11}`, seam, 0.9),
          ),
      }) +
      cloth(sym(pts('0,44! 61,36! 65,58! 0,66!'), 0.3), light(color, 0.05), {
        pattern: weave,
        edge: 6,
        outline: true,
      }) +
      pair(
        (s) =>
          `<rect x="${X + s * 40 - 3}" y="36" width="6" height="28" rx="1.5" fill="${color}" stroke="${seam}" stroke-width=".8"/>`,
      ) +
      button(200, 55, denim ? '#c48d4f' : dark(color, 0.3), 5)
    );
  },
  jeans: ({ color = '#5b7ba8' }) => clothes.trousers({ color, denim: true, hem: 80, inner: 27 }),
  wide: (o) => clothes.trousers({ hem: 118, inner: 12, ...o }),
  shorts: (o) => clothes.trousers({ hem: 104, inner: 12, length: 262, press: false, ...o }),

  skirt: ({ color, pattern = '', length = 340, pleats = 9 }) => {
    const hem = Array.from({ length: pleats * 2 + 1 }, (_, i) => {
      const t = (i / (pleats * 2)) * 2 - 1;
      return [X + t * 146, length - t * t * 14 + (i % 2 ? 0 : 7), i % 2 ? 0 : 1];
    });
    const d = curve([[138, 40, 1], ...hem, [262, 40, 1], [200, 46]], { round: 0.25 });
    const folds = hem.slice(1, -1).map((h, i) => {
      const x = 138 + ((i + 1) / (pleats * 2)) * 124;
      return fold([x, 56], [(x + h[0]) / 2 - 1, 200], h, i % 2 ? 9 : 4);
    });
    return (
      cloth(sym(pts('0,24 58,20! 60,42 0,48')), dark(color, 0.5)) +
      fabric(d, color, { pattern, folds, crease: 0.42, soft: 0.7 }) +
      cloth(sym(pts('0,42! 62,35! 65,56! 0,64!'), 0.3), light(color, 0.05), {
        edge: 6,
        pattern,
        outline: true,
      })
    );
  },

  dress: ({ color, pattern = '', belt = dark(color, 0.35), length = 500 }) => {
    const hem = Array.from({ length: 13 }, (_, i) => {
      const t = i / 6 - 1;
      return [X + t * 142, length - t * t * 16 + (i % 2 ? 0 : 7)];
    });
    hem[0][2] = hem[12][2] = 1;
    const lower = curve([[132, 232, 1], [112, 330], ...hem, [288, 330], [268, 232, 1]], { round: 0.33 });
    return (
      throat(color, { neck: 42, dip: 130 }) +
      sleeves(shortSleeve, color, { pattern }) +
      fabric(lower, color, {
        pattern,
        seed: 12,
        folds: [0, 1, 2, 3, 4, 5].map((i) =>
          fold([142 + i * 23, 244], [132 + i * 28, 360], [92 + i * 43, length], i % 2 ? 5 : 8),
        ),
      }) +
      fabric(sym(pts('0,150! 42,52! 100,78! 99,122 95,160! 72,240! 0,246'), 0.3), color, {
        pattern,
        folds: [fold([118, 170], [150, 206], [160, 238], 6), fold([282, 170], [250, 206], [238, 238], 6)],
        extra: line('M158 54L200 150L204 244', dark(color, 0.6), 1.5, 'opacity=".6"'),
      }) +
      cloth(sym(pts('0,230! 71,225! 70,246! 0,252!'), 0.3), belt, { edge: 6 }) +
      '<rect x="186" y="226" width="28" height="28" rx="5" fill="none" stroke="#dcb06a" stroke-width="4.5"/>'
    );
  },

  jumpsuit: ({ color }) =>
    place(clothes.trousers({ color, hem: 108, inner: 14 }), 0, 190) +
    cloth(sym(pts('0,118 48,60! 60,130 0,150')), dark(color, 0.45)) +
    fabric(sym(pts('0,140! 40,52! 66,60! 72,110 90,146! 74,200 64,238! 0,246'), 0.3), color, {
      folds: [fold([122, 160], [150, 196], [156, 236], 6), fold([278, 160], [250, 196], [242, 236], 6)],
      extra: line('M160 54L200 140V244', dark(color, 0.6), 1.5, 'opacity=".6"'),
    }) +
    cloth(sym(pts('0,230! 65,225! 66,250! 0,256!'), 0.3), light(color, 0.1), { edge: 6, outline: true }) +
    cloth(curve(pts('206,250! 222,250! 236,322! 216,326!'), { round: 0.2 }), light(color, 0.1), {
      edge: 5,
      outline: true,
    }),

  longTee: ({ color, pattern = '' }) =>
    throat(color) +
    sleeves((s) => longSleeve(s, 366), color, { pattern }) +
    fabric(trunk(), color, {
      pattern,
      folds: drape,
      extra: stitch('M103 360Q200 369 297 360', dark(color, 0.7)),
    }) +
    cloth(sym(pts('0,92 28,83 44,54! 53,57! 35,93 0,104')), light(color, 0.06), { edge: 4 }),

  turtleneck: ({ color, pattern = '' }) => {
    const k = pattern + knit(color),
      r = rib(color);
    return (
      sleeves((s) => longSleeve(s, 342), color, { pattern: k }) +
      pair((s) => cloth(cuff(s, 340, 34), color, { edge: 9, pattern: r })) +
      fabric(trunk({ neck: 44, dip: 70, waist: 97, hem: 98, length: 346 }), color, {
        pattern: k,
        folds: drape,
      }) +
      cloth(sym(pts('0,350! 99,342! 95,380! 0,388'), 0.3), color, { pattern: r, edge: 9 }) +
      cloth(sym(pts('0,22 34,20 42,26! 46,54 50,76! 26,86 0,89')), color, { pattern: r, edge: 9 }) +
      cloth(sym(pts('0,26 36,22 44,28! 47,54! 24,62 0,64')), light(color, 0.05), {
        pattern: r,
        edge: 8,
        outline: true,
      })
    );
  },

  cardigan: ({ color, pattern = '', metal = '#b98a5c' }) => {
    const k = pattern + knit(color),
      r = rib(color);
    return (
      cloth(sym(pts('0,56 40,50! 46,110 0,222!')), dark(color, 0.42), { edge: 12 }) +
      '<rect x="188" y="66" width="24" height="10" rx="2" fill="#fffaf2" opacity=".85"/>' +
      sleeves((s) => longSleeve(s, 342), color, { pattern: k }) +
      pair((s) => cloth(cuff(s, 340, 34), color, { edge: 9, pattern: r })) +
      fabric(sym(pts('0,214! 42,52! 100,78! 99,122 98,160! 98,260 98,346! 0,353'), 0.34), color, {
        pattern: k,
        folds: drape,
      }) +
      cloth(sym(pts('0,350! 99,342! 95,380! 0,388'), 0.3), color, { pattern: r, edge: 9 }) +
      pair((s) =>
        cloth(
          curve(flip(s, pts('34,46! 52,50! 36,128 11,216! 11,388! -9,388! -9,208!')), { round: 0.25 }),
          color,
          {
            pattern: r,
            edge: 7,
            outline: true,
          },
        ),
      ) +
      [226, 264, 302, 340, 374].map((y) => button(201, y, metal, 5.6)).join('')
    );
  },

  coat: (o) => clothes.blazer({ ...o, length: 520 }),

  overalls: ({ color, metal = '#c9a063' }) => {
    const seam = dark(color, 0.6);
    return (
      pair((s) =>
        cloth(
          curve(flip(s, pts('34,66! 50,62! 62,40 50,22 30,16! 34,28 44,42 40,60')), { round: 0.3 }),
          dark(color, 0.3),
          {
            edge: 6,
          },
        ),
      ) +
      place(clothes.trousers({ color, hem: 92, inner: 20, length: 450 }), 0, 186) +
      cloth(sym(pts('0,100! 54,100! 58,150 74,206 76,236! 0,244!'), 0.25), color, {
        edge: 12,
        outline: true,
        extra: stitch(sym(pts('0,108! 48,108! 52,152 68,206 70,230! 0,236!'), 0.25), light(color, 0.5), 0.7),
      }) +
      cloth(sym(pts('0,138! 32,138! 32,182 0,196!'), 0.1), light(color, 0.06), { edge: 6, outline: true }) +
      line('M200 138V192', seam, 1.2, 'opacity=".6"') +
      pair(
        (s) =>
          cloth(
            curve(flip(s, pts('30,20! 50,20! 52,70 46,118! 28,118! 33,70')), { round: 0.2 }),
            light(color, 0.05),
            {
              edge: 6,
              outline: true,
            },
          ) + button(X + s * 37, 112, metal, 6),
      )
    );
  },
};
