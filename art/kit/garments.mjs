// Product cut-outs: front view, transparent ground, centred on x = 200.
import { cloth, curve, dark, fold, light, line, mix, place, pts, svg } from './core.mjs';
import { knit, rib, twill, wrinkles } from './textures.mjs';

const X = 200;
const flip = (s, points) => points.map(([x, y, c]) => [X + s * x, y, c]);
/** A symmetric outline from its right half, given from the top middle to the bottom middle. */
const sym = (half, round) =>
  curve(
    [
      ...flip(1, half),
      ...flip(
        -1,
        half.filter(([x]) => x),
      ).reverse(),
    ],
    { round },
  );
const pair = (f) => [-1, 1].map(f).join('');
const stitch = (d, c, o = 0.6) => line(d, c, 1.1, `stroke-dasharray="4 2.6" opacity="${o}"`);
const fabric = (d, color, { seed = 3, turn = 0, soft = 1, extra = '', ...more } = {}) =>
  cloth(d, color, {
    edge: 18,
    depth: 0.9,
    blur: 3,
    ...more,
    extra: (soft ? wrinkles(color, { seed, turn, strength: soft }) : '') + extra,
  });
const button = (x, y, c, r = 4.6) =>
  `<circle cx="${x + 0.8}" cy="${y + 1.4}" r="${r}" fill="#2a1820" opacity=".3"/><circle cx="${x}" cy="${y}" r="${r}" fill="${c}"/><circle cx="${x}" cy="${y}" r="${r * 0.62}" fill="none" stroke="${dark(c, 0.6)}" stroke-width=".7"/><circle cx="${x - 1}" cy="${y}" r=".7" fill="${dark(c, 0.9)}"/><circle cx="${x + 1}" cy="${y}" r=".7" fill="${dark(c, 0.9)}"/>`;

const trunk = ({ neck = 44, dip = 92, chest = 98, waist = 94, hem = 97, length = 368 } = {}) =>
  sym(
    [
      [0, dip],
      [neck * 0.62, dip - 9],
      [neck, 54, 1],
      [100, 78, 1],
      [chest + 1, 122],
      [chest, 160, 1],
      [waist, 260],
      [hem, length, 1],
      [0, length + 7],
    ],
    0.34,
  );
const throat = (color, { neck = 44, dip = 92 } = {}) => {
  const d = sym([
    [0, 62],
    [neck * 0.7, 60],
    [neck, 55, 1],
    [neck * 0.8, dip],
    [0, dip + 6],
  ]);
  return (
    cloth(d, dark(color, 0.42), { edge: 10 }) +
    `<rect x="190" y="67" width="20" height="8" rx="1" fill="#fffaf2" opacity=".85"/>`
  );
};
const shortSleeve = (s) =>
  curve(flip(s, pts('100,76! 124,96 142,138 157,184! 136,199 108,206! 97,160 94,110')));
const longSleeve = (s, cuff = 350) =>
  curve(
    flip(s, [
      [100, 76, 1],
      [124, 98],
      [141, 160],
      [151, 250],
      [160, cuff, 1],
      [128, cuff + 6, 1],
      [117, 262],
      [101, 176],
      [94, 110],
    ]),
  );
const cuff = (s, y = 350, h = 24) =>
  curve(
    flip(s, [
      [161, y - 2, 1],
      [158, y + h, 1],
      [130, y + h + 5, 1],
      [126, y + 4, 1],
    ]),
    { round: 0.1 },
  );
const sleeves = (shape, color, o = {}) =>
  pair((s) =>
    fabric(shape(s), color, {
      seed: 6 + s,
      turn: -s * 13,
      edge: 14,
      depth: 0.75,
      folds:
        shape === shortSleeve
          ? []
          : [
              fold([X + s * 112, 214], [X + s * 128, 236], [X + s * 148, 228], 5),
              fold([X + s * 116, 252], [X + s * 130, 248], [X + s * 150, 262], 4),
            ],
      ...o,
    }),
  );
const drape = [
  fold([110, 168], [134, 214], [170, 236], 6),
  fold([291, 170], [266, 220], [232, 246], 6),
  fold([118, 268], [140, 310], [136, 368], 5),
  fold([284, 262], [262, 316], [266, 370], 5),
];

const looks = {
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

  shirt: ({ color, pattern = '', denim = false }) => {
    const seam = denim ? '#d8a35f' : dark(color, 0.55),
      metal = denim ? '#c48d4f' : '#fbf7ef',
      weave = denim ? twill(color) : pattern;
    return (
      throat(color, { dip: 100 }) +
      sleeves((s) => longSleeve(s), color, { pattern: weave }) +
      pair(
        (s) =>
          cloth(cuff(s), light(color, 0.05), { edge: 7, pattern: weave, outline: true }) +
          button(X + s * 135, 368, metal, 3.2),
      ) +
      fabric(sym(pts('0,112! 44,54! 100,78! 99,122 98,160! 93,260 99,340 92,372 50,386 0,380')), color, {
        pattern: weave,
        folds: drape,
        extra:
          `<path d="M190 104H210V388H190Z" fill="${light(color, 0.12)}" opacity=".6"/>` +
          line('M190 108V386M210 108V386', seam, 1.1, 'opacity=".55"') +
          (denim
            ? line(
                'M104 152Q150 160 190 154M210 154Q250 160 296 152M150 158L160 376M250 158L240 376',
                seam,
                1.4,
                'opacity=".8"',
              )
            : ''),
      }) +
      (denim
        ? pair(
            (s) =>
              cloth(
                curve(flip(s, pts('28,166! 78,164! 78,184! 53,198! 28,186!')), { round: 0.1 }),
                light(color, 0.08),
                {
                  edge: 5,
                  pattern: weave,
                  outline: true,
                },
              ) + button(X + s * 53, 188, metal, 3.4),
          )
        : cloth(curve(pts('236,162! 280,160! 280,200 258,212! 237,203'), { round: 0.1 }), color, {
            edge: 5,
            pattern,
            outline: true,
          })) +
      [122, 170, 218, 266, 314, 360].map((y) => button(200, y, metal, denim ? 5 : 4)).join('') +
      pair((s) =>
        cloth(
          curve(flip(s, pts('44,48! 53,62! 44,118! 2,106! 26,84')), { round: 0.15 }),
          light(color, 0.14),
          {
            edge: 8,
            pattern: weave,
            outline: true,
          },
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

  trench: (o) => looks.blazer({ ...o, length: 520, belt: true }),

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
  jeans: ({ color = '#5b7ba8' }) => looks.trousers({ color, denim: true, hem: 80, inner: 27 }),
  wide: (o) => looks.trousers({ hem: 118, inner: 12, ...o }),
  shorts: (o) => looks.trousers({ hem: 104, inner: 12, length: 262, press: false, ...o }),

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
    place(looks.trousers({ color, hem: 108, inner: 14 }), 0, 190) +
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
};

const sneaker = (c, trim = mix(c, '#c08a5a', 0.7)) =>
  fabric(
    curve(
      pts(
        '46,98! 41,150 42,214! 352,214! 358,192 332,168 284,152 238,120 194,70! 170,66 148,94 104,112 70,106',
      ),
    ),
    c,
    {
      soft: 0.2,
      edge: 14,
      extra:
        line('M262 212C262 182 280 164 304 160', dark(c, 0.6), 1.6, 'opacity=".6"') +
        stitch('M269 212C269 186 286 169 311 165M120 112C118 150 134 190 150 212', dark(c, 0.7)),
    },
  ) +
  cloth(curve(pts('186,92! 200,82! 282,153! 258,172 214,164 166,122!'), { round: 0.2 }), light(c, 0.3), {
    edge: 7,
    outline: true,
  }) +
  [0, 1, 2, 3]
    .map(
      (i) =>
        line(
          `M${184 + i * 19} ${124 + i * 14}l28 -22`,
          dark(c, 0.5),
          7,
          'opacity=".25" transform="translate(1 3)"',
        ) + line(`M${184 + i * 19} ${124 + i * 14}l28 -22`, '#fffdf8', 6),
    )
    .join('') +
  cloth(curve(pts('46,98! 74,107! 80,150 41,164!')), trim, { edge: 6 }) +
  cloth(curve(pts('36,209! 150,213 356,207! 364,222 348,236 200,239 48,236 34,225')), '#fbf7f0', {
    edge: 7,
  }) +
  line('M40 227Q200 233 358 224', '#cbbfc4', 1.3);
const heel = (c) =>
  cloth(curve(pts('64,128! 84,132! 72,240! 60,240!'), { round: 0.2 }), dark(c, 0.3), { edge: 6 }) +
  cloth(
    curve(pts('58,82! 82,96 120,134 190,176 260,178 330,206 352,232 330,242! 236,238 150,208 96,152 58,138')),
    c,
    {
      edge: 16,
      folds: [fold([110, 140], [190, 196], [300, 214], 7)],
    },
  ) +
  line('M62 84C84 98 122 138 190 178C226 184 248 180 262 180', light(c, 0.5), 2, 'opacity=".7"');
const boot = (c) =>
  fabric(curve(pts('70,20! 190,20! 186,110 204,160 280,180 330,204 336,238! 66,238! 70,170 76,100')), c, {
    soft: 0.9,
    folds: [
      fold([80, 156], [130, 176], [200, 152], 8),
      fold([76, 178], [130, 196], [214, 174], 6),
      fold([90, 60], [120, 90], [180, 80], 5),
    ],
  }) +
  cloth(curve(pts('108,20! 150,20! 146,130! 112,130!'), { round: 0.15 }), dark(c, 0.45), {
    edge: 8,
    pattern: rib(c),
  }) +
  cloth(curve(pts('60,234! 342,234! 340,254 140,254! 136,266! 62,266!'), { round: 0.1 }), dark(c, 0.85), {
    edge: 6,
  });
const both =
  (shoe, dx = 34, dy = 44) =>
  (o) =>
    place(shoe(o.color), dx, 0, 0.86) + place(shoe(o.color), 0, dy, 0.98);

Object.assign(looks, {
  sneaker: both(sneaker, 52, 52),
  heel: both(heel, 56, 44),
  boot: both(boot, 78, 22),

  handbag: ({ color }) =>
    `<path d="M140 138C136 24 264 24 260 138" fill="none" stroke="${dark(color, 0.5)}" stroke-width="15"/><path d="M137 138C133 20 267 20 263 138" fill="none" stroke="${light(color, 0.35)}" stroke-width="3" opacity=".7"/>` +
    fabric(sym(pts('0,128! 118,128! 134,210 146,306 134,324 0,328'), 0.3), color, { soft: 0.5 }) +
    cloth(sym(pts('0,120! 120,122! 126,170 108,208 0,222'), 0.3), light(color, 0.06), {
      edge: 14,
      outline: true,
    }) +
    stitch(sym(pts('0,128! 112,130! 118,168 102,200 0,213'), 0.3), light(color, 0.7), 0.7) +
    '<rect x="180" y="196" width="40" height="34" rx="8" fill="#e2b565"/><rect x="186" y="201" width="28" height="10" rx="5" fill="#fff3d6" opacity=".8"/><circle cx="200" cy="220" r="3.6" fill="#8c632c"/>' +
    pair(
      (s) =>
        `<circle cx="${X + s * 61}" cy="138" r="9" fill="#e2b565"/><circle cx="${X + s * 61 - 2}" cy="136" r="3" fill="#fff3d6"/>`,
    ),

  tote: ({ color, trim = '#a8673f' }) =>
    `<path d="M146 160C146 20 254 20 254 160" fill="none" stroke="${dark(trim, 0.4)}" stroke-width="12" opacity=".6"/>` +
    fabric(sym(pts('0,142! 122,138! 126,250 112,356! 0,362'), 0.3), color, {
      soft: 1.2,
      seed: 15,
      folds: [fold([90, 160], [120, 260], [104, 350], 7), fold([306, 160], [282, 260], [296, 350], 7)],
    }) +
    cloth(sym(pts('0,312! 117,308! 111,356! 0,362'), 0.3), trim, { edge: 10 }) +
    stitch('M84 318Q200 326 316 318M82 150Q200 156 318 150', light(trim, 0.4), 0.9) +
    `<path d="M136 214V150C136 12 264 12 264 150V214" fill="none" stroke="${trim}" stroke-width="13"/><path d="M133 212V150C133 8 267 8 267 150V212" fill="none" stroke="${light(trim, 0.5)}" stroke-width="2.4" opacity=".6"/>`,

  cap: ({ color }) =>
    fabric(curve(pts('84,214! 86,130 140,76 208,70 272,92 306,150 310,214! 200,236')), color, {
      soft: 0.7,
      extra:
        line(
          'M204 70C170 120 160 180 166 230M208 70C262 110 276 170 274 224',
          dark(color, 0.7),
          1.8,
          'opacity=".55"',
        ) + stitch('M198 72C163 120 153 180 159 230M214 72C268 110 283 170 281 222', dark(color, 0.8), 0.5),
    }) +
    cloth(
      curve(pts('84,206! 160,214 262,206 310,206! 366,246 372,268 300,258 200,256 110,252 74,236')),
      dark(color, 0.08),
      {
        edge: 14,
        outline: true,
      },
    ) +
    stitch('M104 238C200 244 290 240 354 258M112 229C200 234 280 230 340 244', light(color, 0.5), 0.7) +
    cloth(curve(pts('192,68 206,60 220,68 206,76')), color, { edge: 4 }),

  hat: ({ color, band = '#4a3140' }) =>
    cloth(curve(pts('16,226 90,196 200,190 310,196 384,226 330,262 200,276 70,262')), color, {
      edge: 16,
      pattern: knit(color, 8),
    }) +
    cloth(sym(pts('0,66 46,56 86,84 98,160 102,226 0,244')), light(color, 0.04), {
      edge: 18,
      pattern: knit(color, 8),
      folds: [fold([166, 64], [200, 112], [234, 64], 12)],
    }) +
    cloth(sym(pts('0,206! 100,190! 103,224! 0,243!'), 0.34), band, {
      edge: 8,
      folds: [fold([104, 206], [200, 226], [296, 204], 2)],
    }),

  scarf: ({ color, pattern = '' }) => {
    const t = (x, y, w, l) =>
      [0, 1, 2, 3, 4, 5, 6, 7, 8]
        .map((i) => line(`M${x + 4 + (i * (w - 8)) / 8} ${y + l - 4}v26`, dark(color, 0.15), 3))
        .join('') +
      fabric(
        curve([
          [x + 8, y, 1],
          [x + w - 8, y, 1],
          [x + w + 3, y + l / 2],
          [x + w, y + l, 1],
          [x, y + l, 1],
          [x - 2, y + l / 2],
        ]),
        color,
        {
          pattern,
          folds: [
            fold([x + w * 0.3, y], [x + w * 0.4, y + l / 2], [x + w * 0.3, y + l], 8),
            fold([x + w * 0.7, y], [x + w * 0.6, y + l / 2], [x + w * 0.75, y + l], 7),
          ],
        },
      );
    return (
      cloth(sym(pts('0,50 66,56 92,92 60,130 0,140')), dark(color, 0.35), { edge: 14 }) +
      t(206, 130, 74, 236) +
      t(134, 130, 76, 200) +
      fabric(sym(pts('0,96 52,78 92,70 108,104 80,146 0,168')), color, {
        pattern,
        edge: 20,
        folds: [fold([98, 92], [200, 150], [302, 92], 9), fold([112, 124], [200, 172], [290, 122], 7)],
      })
    );
  },

  sunglasses: ({ color }) => {
    const lens = (s) => {
      const d = curve(flip(s, pts('22,142 60,128 128,134 146,154 134,212 84,232 36,214 20,178')));
      return (
        cloth(d, '#5a4650', {
          edge: 26,
          extra: `<path d="M${X + s * 84 - 50} 230L${X + s * 84 + 14} 120h22L${X + s * 84 - 26} 230Z" fill="#fff" opacity=".22"/>`,
        }) +
        `<path d="${d}" fill="none" stroke="${color}" stroke-width="13"/><path d="${d}" fill="none" stroke="${light(color, 0.6)}" stroke-width="2" transform="translate(-2.5 -3)" opacity=".7"/>`
      );
    };
    return (
      line('M58 150C40 120 74 96 98 92M342 150C360 120 326 96 302 92', dark(color, 0.3), 8) +
      line('M176 160Q200 144 224 160', color, 11) +
      pair(lens)
    );
  },

  necklace: ({ color = '#e2b565' }) => {
    const n = 23,
      at = (i) => {
        const a = Math.PI * (0.04 + (0.92 * i) / (n - 1));
        return [200 - Math.cos(a) * 112, 70 + Math.sin(a) * 176];
      };
    return (
      line('M90 86C84 50 130 34 200 34C270 34 316 50 310 86', color, 3.4) +
      Array.from({ length: n }, (_, i) => {
        const [x, y] = at(i),
          r = 9 + 4.6 * Math.sin((Math.PI * i) / (n - 1));
        return `<circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="${r.toFixed(1)}" fill="url(#pearl)"/>`;
      }).join('') +
      '<defs><radialGradient id="pearl" cx=".36" cy=".32" r=".72"><stop stop-color="#fff"/><stop offset=".5" stop-color="#f6ebe2"/><stop offset="1" stop-color="#b8a3ac"/></radialGradient></defs>' +
      `<circle cx="200" cy="270" r="6" fill="none" stroke="${color}" stroke-width="3.5"/>` +
      cloth(curve(pts('200,276! 218,300 200,324 182,300')), color, { edge: 8 })
    );
  },
});

const boxes = {
  trench: [0, 0, 400, 560],
  dress: [0, 0, 400, 540],
  jumpsuit: [0, 20, 400, 680],
  trousers: [60, 0, 280, 500],
  jeans: [60, 0, 280, 500],
  wide: [0, 0, 400, 500],
  shorts: [0, 0, 400, 300],
  skirt: [0, 0, 400, 380],
  sneaker: [0, 0, 400, 320],
  heel: [0, 0, 400, 310],
  boot: [0, 0, 400, 310],
  cap: [0, 20, 400, 290],
  hat: [0, 20, 400, 290],
  sunglasses: [0, 60, 400, 210],
  necklace: [0, 0, 400, 350],
  handbag: [0, 0, 400, 360],
  tote: [0, 0, 400, 400],
};
export const garmentKinds = Object.keys(looks);

/** One garment on a transparent ground with a soft shadow under it; `square` centres it for tiles and icons. */
export function garment(kind, options, { square = false } = {}) {
  let box = boxes[kind] ?? [0, 0, 400, 410];
  if (square) {
    const side = Math.max(box[2], box[3]);
    box = [box[0] - (side - box[2]) / 2, box[1] - (side - box[3]) / 2, side, side];
  }
  return svg(
    box,
    `<defs><filter id="drop" x="-.1" y="-.1" width="1.2" height="1.25"><feDropShadow dx="2" dy="7" stdDeviation="6" flood-color="#3a2340" flood-opacity=".22"/></filter></defs><g filter="url(#drop)">${looks[kind](options)}</g>`,
  );
}
