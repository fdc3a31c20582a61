// Clothes for the figure. Each function takes its options and returns (body) => layers;
// layers are drawn in the order of people.mjs.
import { footScale } from './body.mjs';
import { between, cloth, corner, curve, dark, fold, light, line, place, pts, shift } from './core.mjs';

const both = (f) => [-1, 1].map(f);
/** `trunk` is the outline that the sleeve is set in. */
const sleeve = (b, s, color, to, ease, trunk, { spread, ...extra } = {}) => {
  const [, e] = b.arms[s];
  const folds =
    to > 1
      ? [
          fold([e[0] - 11, e[1] - 8], [e[0], e[1] + 2], [e[0] + 12, e[1] - 6], 2.5),
          fold([e[0] - 9, e[1] + 8], [e[0] + 2, e[1] + 6], [e[0] + 12, e[1] + 12], 2),
        ]
      : [];
  const d = b.sleeve(s, to, ease);
  return (
    cloth(d, color, { edge: 8, rim: 0.08, folds, ...extra }) +
    (extra.pattern ? '' : b.join(s, color, [d, trunk], spread))
  );
};

const necks = {
  crew: (b) => [corner(b.neck(1, 4)), b.middle(0, 13, -8), b.middle(0, -13, -8), corner(b.neck(-1, 4))],
  boat: (b) => [b.neck(1, 17), b.middle(0, 0, -4), b.neck(-1, 17)],
  vee: (b) => [corner(b.neck(1, 5)), corner(b.middle(0, 0, 42)), corner(b.neck(-1, 5))],
  high: (b) => [b.neck(1, -2), b.middle(0, 0, -14), b.neck(-1, -2)],
};

/** Outline of anything that hangs from the shoulders down to `length`. */
const trunk = (b, neck, length, ease, strap) => {
  const flank = (s) => [
    ...(strap
      ? [corner(shift(b.neck(s, 15), 0, 2)), b.side(0.24, s, -21), corner(b.side(0.46, s, -1))]
      : [b.side(0, s, -13), b.side(0.3, s, -3)]),
    b.side(0.6, s, ease * 0.6),
    b.side(1, s, ease * 1.2),
    ...(length > 1.45 ? [b.side(1.45, s, ease)] : []),
    corner(b.side(length, s, ease)),
  ];
  const hem = b.middle(length, 0, 7);
  return [...necks[neck](b).reverse(), ...flank(1), hem, ...flank(-1).reverse()];
};

const torsoFolds = (b, length) => [
  fold(b.side(0.45, -1, -4), b.middle(0.72, -22), b.middle(0.95, -8), 3),
  fold(b.side(0.5, 1, -2), b.middle(0.8, 26), b.middle(1.02, 12), 3.5),
  fold(b.side(1.05, -1, 0), b.middle(1.2, -18), b.middle(1.3, 2), 3),
  fold(b.side(1, 1, 2), b.middle(1.12, 20), b.middle(1.35, 8), 3.5),
  ...(length > 1.6 ? [fold(b.middle(1.2, -20), b.middle(1.5, -30), b.middle(length, -26), 3)] : []),
];

export const top =
  ({
    color,
    neck = 'crew',
    sleeves = 'short',
    length = 1.7,
    ease = 5,
    tuck = false,
    pattern = '',
    knit = false,
    collar = false,
    buttons = false,
  }) =>
  (b) => {
    if (tuck) [length, ease] = [1.2, 1];
    const strap = sleeves === 'none',
      to = { short: 0.62, elbow: 0.95, long: 1.94 }[sleeves];
    const seam = dark(color, 0.55),
      edge = necks[neck](b);
    let extra = line(curve(edge, { closed: false }), seam, 1.2, 'transform="translate(0 5)" opacity=".5"');
    if (buttons) {
      const [a, z] = [b.middle(0, 0, 4), b.middle(length)];
      extra +=
        line(`M${a}Q${b.middle(1, -2)} ${z}`, seam, 1.4, 'opacity=".7"') +
        [0.25, 0.6, 0.95, 1.3]
          .map((l) => {
            const [x, y] = b.middle(l, 1);
            return `<circle cx="${x}" cy="${y}" r="2.1" fill="${light(color, 0.5)}" stroke="${seam}" stroke-width=".7"/>`;
          })
          .join('');
    }
    if (knit)
      extra += [0, 1, 2, 3, 4, 5, 6, 7]
        .map((i) =>
          line(`M${b.side(length, -1)[0] + i * 16} ${b.middle(length)[1] - 12}v26`, seam, 1, 'opacity=".45"'),
        )
        .join('');
    const outline = curve(trunk(b, neck, length, ease, strap));
    const bodyPart = cloth(outline, color, {
      folds: torsoFolds(b, length),
      pattern,
      extra,
      edge: 13,
      rim: 0.15,
    });
    let throat = '';
    if (neck === 'high') {
      const [l, r, m] = [b.neck(-1, 1), b.neck(1, 1), b.middle(0, 0, -10)];
      throat = cloth(
        curve([corner([l[0] + 3, l[1] - 13]), [m[0], l[1] - 9], corner([r[0] - 3, r[1] - 13]), r, m, l]),
        color,
        { edge: 5 },
      );
    }
    if (collar) {
      const m = b.middle(0, 0, 9);
      throat = both((s) => {
        const a = b.neck(s, 1);
        return cloth(
          curve(
            [
              corner(shift(a, -s * 2, -7)),
              corner(shift(a, s * 11, 8)),
              corner([m[0] + s * 17, m[1] + 14]),
              corner(m),
            ],
            { round: 0.2 },
          ),
          light(color, 0.15),
          { edge: 4, depth: 0.9, outline: true },
        );
      }).join('');
    }
    return {
      [tuck ? 'tucked' : 'top']: bodyPart,
      throat,
      sleeve: strap
        ? undefined
        : Object.fromEntries(
            both((s) => [
              s,
              sleeve(
                b,
                s,
                color,
                to,
                sleeves === 'long' ? (t) => (t > 1.85 ? 2.5 : 4.5) : (t) => 3.5 + t * 4,
                outline,
                { pattern, spread: [19, 36] },
              ),
            ]),
          ),
    };
  };

const cuts = {
  slim: (t) => (t < 0.5 ? 2 : 3.5),
  straight: (t) => 3 + t * 5.5,
  wide: (t) => 4 + t * 13,
};

export const trousers =
  ({ color, cut = 'straight', length = 1.985, denim = false, rise = 1.12, plain = false }) =>
  (b) => {
    const [L, R] = both((s) => b.part('leg', s, 0.12, length, cuts[cut]));
    const hemmed = (a) => [...a.slice(0, -1), corner(a.at(-1))];
    const crotch = b.middle(2.5, 0, 6);
    const outline = [
      corner(b.side(rise, -1, 2)),
      b.side(1.5, -1, 3),
      b.side(2, -1, 3),
      ...hemmed(L.left.slice(1)),
      ...hemmed(L.right.slice(2)).reverse(),
      corner(crotch),
      ...hemmed(R.left.slice(2)),
      ...hemmed(R.right.slice(1)).reverse(),
      b.side(2, 1, 3),
      b.side(1.5, 1, 3),
      corner(b.side(rise, 1, 2)),
    ];
    const seam = denim ? '#d9a766' : dark(color, 0.6);
    const band = curve([
      corner(b.side(rise, -1, 4)),
      b.middle(rise, 0, 4),
      corner(b.side(rise, 1, 4)),
      corner(b.side(rise + 0.13, 1, 4)),
      b.middle(rise + 0.13, 0, 4),
      corner(b.side(rise + 0.13, -1, 4)),
    ]);
    const folds = both((s) => {
      const [h, k, a] = b.legs[s];
      return [
        fold(crotch, [h[0], h[1] + 22], [h[0] + s * 20, h[1] + 14], 3),
        fold(shift(crotch, 0, 8), [h[0] + 4, h[1] + 52], [h[0] + s * 14, h[1] + 50], 3),
        fold([k[0] - 13, k[1] - 6], [k[0], k[1] + 5], [k[0] + 14, k[1] - 2], 2.5),
        fold([k[0] + 12, k[1] + 12], [k[0] + 1, k[1] + 20], [k[0] - 12, k[1] + 16], 2),
        fold(between(k, a, 0.45), shift(between(k, a, 0.7), 5, 0), shift(a, -3, -6), 3),
      ];
    }).flat();
    const press =
      cut === 'slim' || denim
        ? ''
        : both((s) => {
            const [h, k, a] = b.legs[s];
            return line(
              curve([shift(h, 0, -8), shift(k, 0, 0), a], { closed: false }),
              dark(color, 0.5),
              1.1,
              'opacity=".4"',
            );
          }).join('');
    const m = b.middle(rise + 0.13, 1),
      pocket = both((s) =>
        line(
          curve([b.side(rise + 0.16, s, -16), b.side(1.5, s, -10), b.side(1.72, s, 3)], { closed: false }),
          seam,
          1.4,
          'opacity=".75"',
        ),
      ).join('');
    const extra = plain
      ? line(
          `M${b.side(rise + 0.1, -1)}Q${b.middle(rise + 0.12, 0, 5)} ${b.side(rise + 0.1, 1)}`,
          seam,
          1.2,
          'opacity=".5"',
        )
      : press +
        pocket +
        line(`M${m}Q${b.middle(2, 3)} ${crotch}`, seam, 1.3, 'opacity=".6"') +
        `<path d="${band}" fill="${light(color, 0.08)}" stroke="${seam}" stroke-width="1" stroke-opacity=".6"/><circle cx="${m[0]}" cy="${m[1] - 3}" r="2.6" fill="${denim ? '#c98f4a' : dark(color, 0.4)}"/>`;
    return { low: cloth(curve(outline), color, { folds, extra, edge: 13 }) };
  };

export const skirt =
  ({ color, length = 170, flare = 34, pleats = 5, pattern = '', rise = 1.05 }) =>
  (b) => {
    const y = b.middle(2)[1] + length,
      x = b.middle(2)[0];
    const w = b.build.torso[5][1] + flare,
      hem = [];
    for (let i = 0; i <= pleats * 2; i++)
      hem.push([
        x - w + (i / (pleats * 2)) * 2 * w + 3,
        y + (i % 2 ? 7 : 0) + Math.sin((i / (pleats * 2)) * Math.PI) * 9,
      ]);
    hem[0] = corner(hem[0]);
    hem[hem.length - 1] = corner(hem.at(-1));
    const d = curve([
      corner(b.side(rise, -1, 2)),
      b.side(1.5, -1, 3),
      b.side(2, -1, 5),
      ...hem,
      b.side(2, 1, 5),
      b.side(1.5, 1, 3),
      corner(b.side(rise, 1, 2)),
    ]);
    const folds = hem.slice(1, -1).map((h, i) => {
      const t = (i + 1) / (pleats * 2),
        a = between(b.side(rise + 0.2, -1), b.side(rise + 0.2, 1), t);
      return fold(a, shift(between(a, h, 0.6), 0, 0), h, i % 2 ? 2.5 : 5);
    });
    const band = curve([
      corner(b.side(rise, -1, 3)),
      b.middle(rise, 0, 4),
      corner(b.side(rise, 1, 3)),
      corner(b.side(rise + 0.12, 1, 3)),
      b.middle(rise + 0.12, 0, 4),
      corner(b.side(rise + 0.12, -1, 3)),
    ]);
    return {
      low: cloth(d, color, {
        folds,
        pattern,
        edge: 14,
        extra: `<path d="${band}" fill="${dark(color, 0.14)}"/>`,
      }),
    };
  };

export const dress =
  ({ color, neck = 'vee', sleeves = 'short', length = 200, flare = 40, pattern = '', belt }) =>
  (b) => {
    const bodice = top({ color, neck, sleeves, length: 1.12, ease: 2, pattern })(b);
    const lower = skirt({ color, length, flare, pattern, rise: 1.02 })(b);
    const sash = belt
      ? cloth(
          curve([
            corner(b.side(0.95, -1, 4)),
            b.middle(0.95, 0, 4),
            corner(b.side(0.95, 1, 4)),
            corner(b.side(1.1, 1, 5)),
            b.middle(1.1, 0, 4),
            corner(b.side(1.1, -1, 5)),
          ]),
          belt,
          { edge: 4 },
        )
      : '';
    return { ...bodice, tucked: undefined, top: lower.low + bodice.top + sash };
  };

export const coat =
  ({
    color,
    length = 250,
    lining = dark(color, 0.55),
    lapel = true,
    buttons = true,
    open = 15,
    ease = 9,
    pattern = '',
  }) =>
  (b) => {
    const y = b.middle(2)[1] + length,
      [cx] = b.middle(2),
      long = length > 60;
    const hemWidth = b.build.torso[5][1] + ease + (long ? 16 : 2);
    const outline = (s) => {
      const hem = [corner([cx + s * hemWidth, y - 4]), corner([cx + s * (open + (long ? 10 : 4)), y + 5])];
      const front = [
        [cx + s * (open + 4), y - length * 0.55],
        b.middle(1, s * open * 0.7),
        corner(b.neck(s, 1)),
      ];
      return curve([
        corner(shift(b.neck(s, 2), 0, -3)),
        shift(b.side(0, s, -12), 0, -3),
        b.side(0.35, s, ease * 0.4),
        b.side(1, s, ease * 1.5),
        b.side(2, s, ease * 1.2),
        ...hem,
        ...front,
      ]);
    };
    const panel = (s) => {
      const [px, py] = b.side(1.75, s, -22);
      const extra = line(
        `M${px - s * 4} ${py}L${px + s * 17} ${py + 7}`,
        dark(color, 0.6),
        2.4,
        'opacity=".7"',
      );
      const folds = [
        fold(
          b.side(1, s, 0),
          [cx + s * hemWidth * 0.62, y - length * 0.5],
          [cx + s * hemWidth * 0.68, y],
          4.5,
        ),
        fold(b.side(0.4, s, -2), b.side(0.7, s, -16), b.side(1, s, -16), 3.5),
        fold(b.side(1.05, s, 4), b.side(1.2, s, -14), b.side(1.5, s, -22), 3),
      ];
      const dots =
        buttons && s > 0
          ? [1.12, 1.5, 1.88]
              .map((l) => {
                const [x, yy] = b.middle(l, open + 9);
                return `<circle cx="${x}" cy="${yy}" r="3.6" fill="${dark(color, 0.7)}"/><circle cx="${x - 1}" cy="${yy - 1}" r="1.2" fill="#fff" opacity=".5"/>`;
              })
              .join('')
          : '';
      return cloth(outline(s), color, { folds, extra, pattern, edge: 13, rim: 0.06 }) + dots;
    };
    const revers = (s) =>
      cloth(
        curve(
          [
            corner(b.neck(s, 0)),
            corner(b.neck(s, 17)),
            corner(b.side(0.22, s, -26)),
            corner(b.side(0.3, s, -17)),
            corner(b.middle(0.95, s * open * 0.75)),
          ],
          { round: 0.16 },
        ),
        light(color, 0.1),
        { edge: 5, outline: true },
      );
    const back = long
      ? `<path d="${curve([corner(b.side(1.6, -1)), corner([cx - hemWidth + 14, y - 11]), [cx, y - 2], corner([cx + hemWidth - 14, y - 11]), corner(b.side(1.6, 1))])}" fill="${lining}"/>`
      : '';
    return {
      behind: back,
      panel: both(panel).join(''),
      over: lapel && both(revers).join(''),
      sleeve: Object.fromEntries(
        both((s) => [s, sleeve(b, s, color, 1.93, (t) => 7 - (t > 1.5 ? 1 : 0), outline(s), { pattern })]),
      ),
    };
  };

const shoeKinds = {
  sneaker: (c) =>
    cloth(curve(pts('-11,-6! -13.5,12 -13,29! 36,33! 38,25 29,17 18,8 11,-7!')), c, {
      edge: 5,
      extra:
        line('M12 2l8 -4M16 7l8 -4M21 12l7 -4', '#fff', 2) + line('M26 30Q25 20 32 18', dark(c, 0.5), 1.2),
    }) + cloth(curve(pts('-14,27! 10,29 39,28! 40,35 34,38 -12,37 -15,33')), '#fbf8f3', { edge: 3 }),
  loafer: (c) =>
    `${cloth(curve(pts('-10,4! -12,16 -12,32! 34,36! 38,30 31,22 20,15 10,14 0,14')), c, {
      edge: 5,
      extra: line('M10 15Q17 21 24 18', light(c, 0.3), 2),
    })}<path d="M-13 32L37 35Q37 39 33 39L-12 37Z" fill="${dark(c, 0.7)}"/>`,
  heel: (c) =>
    `<path d="M-12 20L-9 20L-8 42L-11 42Z" fill="${dark(c, 0.5)}"/>` +
    cloth(curve(pts('-10,7! -13,17 -10,26 6,33 22,42 36,43! 35,36 24,29 12,24 0,18')), c, { edge: 4 }),
  boot: (c) =>
    `${cloth(curve(pts('0,-16 -11,-10 -13.5,8 -13,32! 35,35! 38,27 28,17 16,4 11,-10')), c, {
      edge: 6,
      rim: 0.1,
      depth: 0.7,
      folds: [fold([-11, 2], [0, 8], [13, 0], 2.5)],
    })}<path d="M-14 31L38 34Q39 41 33 41L-13 39Z" fill="${dark(c, 0.8)}"/>`,
};
const shaft = (b, s, c) => {
  const { left, right } = b.part('leg', s, 1.64, 2, (t) => 3 + (2 - t) * 4);
  const [a, z] = [left, right].map((side) => [
    corner(side[0]),
    ...side.slice(1, -1),
    corner(shift(side.at(-1), 0, 4)),
  ]);
  return cloth(curve([...a, ...z.reverse()]), c, { edge: 7, depth: 0.7 });
};
export const shoes =
  ({ color, kind = 'sneaker' }) =>
  (b) => ({
    closed: kind === 'sneaker' || kind === 'boot',
    shoes: both(
      (s) =>
        (kind === 'boot' ? shaft(b, s, color) : '') +
        place(
          shoeKinds[kind](color),
          ...b.legs[s][2],
          footScale(b, s, kind === 'boot' ? 0.9 : undefined).map((k) => k * 1.1),
        ),
    ).join(''),
  });

export const bag =
  ({ color, kind = 'hand', side = -1 }) =>
  (b) => {
    const [x, y] = b.arms[side][2],
      c = color;
    if (kind === 'shoulder') {
      const [sx, sy] = shift(b.neck(-side, 20), 0, 5),
        [hx, hy] = b.side(1.9, side, 12);
      return {
        over:
          line(
            `M${sx} ${sy}Q${(sx + hx) / 2 + side * 8} ${(sy + hy) / 2 - 14} ${hx} ${hy}`,
            dark(c, 0.3),
            5,
          ) +
          place(
            cloth(curve(pts('-34,0! 34,0! 36,26 30,48! -30,48! -36,26')), c, { edge: 8 }) +
              cloth(curve(pts('-35,-2! 35,-2! 33,20 0,30 -33,20')), light(c, 0.1), { edge: 5 }) +
              '<rect x="-5" y="22" width="10" height="8" rx="2" fill="#e8bb6a"/>',
            hx,
            hy,
          ),
      };
    }
    return {
      hand: place(
        `<path d="M-16 24C-16 -16 16 -16 16 24" fill="none" stroke="${dark(c, 0.35)}" stroke-width="4.5"/>` +
          cloth(curve(pts('-36,22! 36,22! 41,52 44,78! -44,78! -41,52'), { round: 0.3 }), c, {
            edge: 9,
            extra: line('M-38 34H38', dark(c, 0.5), 1.2, 'opacity=".6" stroke-dasharray="4 3"'),
          }) +
          '<rect x="-5" y="28" width="10" height="12" rx="3" fill="#e8bb6a"/>',
        x,
        y + 28,
      ),
    };
  };

export const scarf =
  ({ color, pattern = '' }) =>
  (b) => {
    const [x, y] = b.middle(0, 0, -18);
    const tail = curve([
      corner([x + 4, y + 8]),
      corner([x + 27, y + 6]),
      [x + 33, y + 70],
      corner([x + 31, y + 136]),
      corner([x + 5, y + 138]),
      [x + 8, y + 70],
    ]);
    const fringe = [0, 1, 2, 3, 4, 5]
      .map((i) => line(`M${x + 7 + i * 4.6} ${y + 136}v11`, dark(color, 0.2), 1.7))
      .join('');
    const loop = curve([
      [x - 32, y - 6],
      [x - 18, y - 22],
      [x, y - 14],
      [x + 18, y - 22],
      [x + 32, y - 6],
      [x + 26, y + 14],
      [x, y + 22],
      [x - 26, y + 14],
    ]);
    return {
      over:
        fringe +
        cloth(tail, color, {
          edge: 8,
          pattern,
          folds: [fold([x + 14, y + 20], [x + 18, y + 70], [x + 16, y + 130], 3)],
        }) +
        cloth(loop, color, {
          edge: 10,
          pattern,
          folds: [
            fold([x - 28, y - 4], [x, y + 10], [x + 28, y - 6], 4),
            fold([x - 24, y + 8], [x, y + 18], [x + 22, y + 8], 2.5),
          ],
        }),
    };
  };

/** Hats sit on the head and are drawn in its coordinates. */
export const hat =
  ({ color, kind = 'beret' }) =>
  () => ({
    hat: {
      beret:
        cloth(curve(pts('-40,-74 -46,-92 -34,-116 4,-126 42,-116 52,-94 40,-78 0,-88')), color, {
          edge: 11,
          folds: [fold([-30, -84], [0, -98], [38, -86], 3)],
        }) + line('M6 -125q1 -7 6 -8', dark(color, 0.3), 3),
      bucket:
        cloth(curve(pts('-34,-76! -29,-112 0,-119 29,-112 34,-76! 0,-84')), color, { edge: 9 }) +
        cloth(curve(pts('-34,-82! 0,-90 34,-82! 52,-60 0,-72 -52,-60')), light(color, 0.06), { edge: 7 }),
      cap:
        cloth(curve(pts('-37,-72! -36,-100 0,-118 36,-100 37,-72! 0,-82')), color, {
          edge: 10,
          extra: line('M0 -118V-80', dark(color, 0.5), 1.2),
        }) + cloth(curve(pts('-30,-76! 0,-86 30,-76! 34,-62 0,-70 -34,-62')), dark(color, 0.12), { edge: 5 }),
    }[kind],
  });

/** Plain underlayer for measuring and trying on. */
export const underlayer =
  ({ color = '#efe6dc' } = {}) =>
  (b) => {
    const t = top({ color, neck: 'crew', sleeves: 'none', length: 1.4, ease: 0 })(b);
    const s = trousers({ color, cut: 'slim', length: 0.4, rise: 1.06, plain: true })(b);
    return { tucked: t.top, low: s.low };
  };
