// The skeleton, the skin and the hands. Side -1 is the viewer's left, 1 the right.
import { cloth, corner, curve, dark, fold, key, lerp, limb, line, place, pts, shift } from './core.mjs';

const builds = {
  female: {
    torso: [
      [0, 57],
      [0.45, 47],
      [0.75, 42],
      [1, 37],
      [1.4, 47],
      [2, 57],
      [2.5, 58],
    ],
    arm: [
      [0, 12, 12],
      [0.3, 13, 12.5],
      [0.65, 11, 11.5],
      [0.95, 9.5, 9.5],
      [1.25, 10.5, 10],
      [1.7, 7.5, 7.5],
      [2, 6.6, 6.6],
    ],
    leg: [
      [0, 26, 26],
      [0.3, 28, 25],
      [0.65, 22.5, 20],
      [0.94, 16.5, 15.5],
      [1.1, 15.5, 15.5],
      [1.35, 18.5, 17],
      [1.65, 12.5, 12],
      [1.9, 7.6, 7.6],
      [2, 6.6, 6.6],
    ],
    neck: 12.5,
    stance: 29,
    hand: 1.12,
    foot: 1,
  },
  male: {
    torso: [
      [0, 71],
      [0.45, 61],
      [0.75, 54],
      [1, 49],
      [1.4, 50],
      [2, 54],
      [2.5, 55],
    ],
    arm: [
      [0, 16, 16],
      [0.3, 17, 16],
      [0.65, 14, 14],
      [0.95, 12, 12],
      [1.25, 13.5, 12.5],
      [1.7, 9.5, 9.5],
      [2, 8.6, 8.6],
    ],
    leg: [
      [0, 24, 25],
      [0.3, 28, 25],
      [0.65, 24, 21],
      [0.94, 18.5, 17.5],
      [1.1, 17.5, 17],
      [1.35, 21, 18],
      [1.65, 14.5, 13.5],
      [1.9, 9.4, 9.4],
      [2, 8.4, 8.4],
    ],
    neck: 17,
    stance: 27,
    hand: 1.26,
    foot: 1.16,
  },
};

// Centres with tilt in degrees. Limbs are steps from joint to joint; `pin` puts the wrist on the torso.
const poses = {
  stand: {
    head: [209, 133, 3, 0.5],
    shoulder: [206, 184, -5],
    waist: [206, 310, 1],
    hip: [198, 394, 9],
    arms: {
      '-1': [
        [-14, 126],
        [-6, 112],
      ],
      1: [
        [22, 122],
        [8, 112],
      ],
    },
    hands: { '-1': 'relaxed', 1: 'relaxed' },
    legs: {
      '-1': [
        [9, 214],
        [16, 206],
      ],
      1: [
        [27, 204],
        [6, 198],
      ],
    },
    feet: { '-1': 0.5, 1: 0.95 },
  },
  hip: {
    head: [208, 133, -5, -0.5],
    shoulder: [213, 184, 6],
    waist: [213, 310, -1],
    hip: [222, 394, -9],
    arms: {
      '-1': [
        [-17, 124],
        [-3, 112],
      ],
      1: [[54, 104], { pin: [1.22, -4] }],
    },
    hands: { '-1': 'relaxed', 1: 'hip' },
    legs: {
      '-1': [
        [-27, 204],
        [-8, 198],
      ],
      1: [
        [-9, 214],
        [-17, 206],
      ],
    },
    feet: { '-1': 0.95, 1: 0.5 },
  },
  walk: {
    head: [211, 133, 2, 0.6],
    shoulder: [210, 184, 4],
    waist: [209, 310, 0],
    hip: [206, 394, -7],
    arms: {
      '-1': [
        [-30, 118],
        [-18, 106],
      ],
      1: [
        [17, 126],
        [-10, 110],
      ],
    },
    hands: { '-1': 'relaxed', 1: 'relaxed' },
    legs: {
      '-1': [
        [4, 212],
        [-16, 176],
      ],
      1: [
        [-10, 218],
        [-18, 208],
      ],
    },
    feet: { '-1': 0.45, 1: 0.3 },
  },
  carry: {
    head: [208, 133, -4, -0.5],
    shoulder: [211, 184, 4],
    waist: [211, 310, -1],
    hip: [218, 394, -7],
    arms: {
      '-1': [
        [-20, 114],
        [61, -40],
      ],
      1: [
        [18, 124],
        [6, 112],
      ],
    },
    hands: { '-1': 'hold', 1: 'relaxed' },
    legs: {
      '-1': [
        [-22, 204],
        [-8, 198],
      ],
      1: [
        [-7, 214],
        [-14, 206],
      ],
    },
    feet: { '-1': 0.95, 1: 0.5 },
  },
  pocket: {
    head: [210, 133, 4, 0.5],
    shoulder: [207, 184, -5],
    waist: [206, 310, 1],
    hip: [198, 394, 9],
    arms: {
      '-1': [
        [-14, 126],
        [-5, 112],
      ],
      1: [[40, 114], { pin: [1.72, -5] }],
    },
    hands: { '-1': 'hold', 1: 'pocket' },
    legs: {
      '-1': [
        [9, 214],
        [16, 206],
      ],
      1: [
        [26, 204],
        [8, 198],
      ],
    },
    feet: { '-1': 0.5, 1: 0.95 },
  },
};

const hands = {
  relaxed: [
    pts(
      '-6.5,-5 -8.5,8 -9.5,20 -7.5,33 -3,45 0.5,50 3.5,47 4.5,38 6.5,27 8.5,24 10,32 13,33 13.5,24 11.5,12 6.5,-5',
    ),
    'M-4 27Q-3 38 -.5 46M1 27Q2 36 2.6 43',
  ],
  hold: [
    pts('-6.5,-5 -10,8 -11,20 -8,30 0,34 8,31 11,22 10.5,10 6.5,-5'),
    'M-5 20Q-5 27 -3 32M1 19Q1 27 2 33M6 19Q7 25 7 31',
  ],
  hip: [pts('-6.5,-5 -9,7 -8,18 -4,29 1,35 5,33 8,22 9,10 6.5,-5'), 'M-1 18Q0 26 2 33M4 17Q5 24 5.5 31'],
};

const step = (rows, t) => {
  const i = Math.max(
    1,
    rows.findIndex((r) => r[0] >= t),
  );
  const [a, b] = [rows[i - 1], rows[i]];
  return a.map((v, k) => lerp(v, b[k], (t - a[0]) / (b[0] - a[0])));
};

/** Where the inner edges of a sharply bent arm meet. */
function crook([shoulder, elbow, wrist]) {
  const [up, on] = [shoulder, wrist].map(([x, y]) => {
    const length = Math.hypot(x - elbow[0], y - elbow[1]);
    return [(x - elbow[0]) / length, (y - elbow[1]) / length];
  });
  if (up[0] * on[0] + up[1] * on[1] < 0.35) return undefined;
  return corner([elbow[0] + (up[0] + on[0]) * 15, elbow[1] + (up[1] + on[1]) * 15]);
}

/** Evens out the shading of a shape where another one goes on from it. */
const melt = (d, color, [x, y], [rx, ry]) => {
  const id = key(d + x);
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})"><ellipse cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" rx="${rx}" ry="${ry}" fill="${color}" filter="url(#b5)"/></g>`;
};

export function body({ sex = 'female', pose = 'stand', skin = '#f4cfb4' } = {}) {
  const build = builds[sex],
    p = poses[pose];
  const axis = [
    [0, ...p.shoulder],
    [1, ...p.waist],
    [2, ...p.hip],
    [2.5, p.hip[0], p.hip[1] + 32, p.hip[2]],
  ];
  /** A point of the torso outline: level 0 shoulder, 1 waist, 2 hip, 2.5 crotch. */
  const side = (level, s, ease = 0) => {
    const [, x, y, tilt] = step(axis, level),
      r = (tilt * Math.PI) / 180;
    const w = (step(build.torso, level)[1] + ease) * s;
    return [x + Math.cos(r) * w, y + Math.sin(r) * w];
  };
  const middle = (level, dx = 0, dy = 0) => {
    const [, x, y] = step(axis, level);
    return [x + dx, y + dy];
  };
  const chain = (from, [a, b]) => [
    from,
    [from[0] + a[0], from[1] + a[1]],
    [from[0] + a[0] + (b[0] ?? 0), from[1] + a[1] + (b[1] ?? 0)],
  ];
  const arms = {},
    legs = {};
  for (const s of [-1, 1]) {
    const sh = side(0, s, -11),
      h = side(2, s, -build.torso[5][1] + build.stance);
    arms[s] = chain([sh[0], sh[1] + 9], p.arms[s]);
    const { pin } = p.arms[s][1];
    if (pin) arms[s][2] = side(pin[0], s, pin[1]);
    legs[s] = chain([h[0], h[1] + 16], p.legs[s]);
  }
  const rows = (kind, s, from = 0, to = 2) => {
    const inner = build[kind].filter(([t]) => t > from + 0.04 && t < to - 0.04);
    return [step(build[kind], from), ...inner, step(build[kind], to)].map(([t, o, i]) =>
      s < 0 ? [t, o, i] : [t, i, o],
    );
  };
  /** A limb, or part of it, with some ease for clothes. */
  const part = (kind, s, from, to, ease) =>
    limb((kind === 'arm' ? arms : legs)[s], rows(kind, s, from, to), ease);
  /** An arm or sleeve set into the shoulder, its inner edge running along the armhole. */
  const sleeve = (s, to, ease, end = corner) => {
    const p = part('arm', s, 0.04, to, ease),
      [outer, inner] = s < 0 ? [p.left, p.right] : [p.right, p.left];
    const top = side(0, s, -19);
    const folded = crook(arms[s]);
    const armpit = inner.slice(2, -1);
    if (folded) armpit.splice(1, 2, folded);
    return curve([
      corner([top[0], top[1] - 5.5]),
      ...outer.slice(0, -1),
      end(outer.at(-1)),
      end(inner.at(-1)),
      ...armpit.reverse(),
      side(0.24, s, -15),
    ]);
  };
  /** Melts an arm or sleeve into what it is set in: `outlines` are all the shapes that may take its colour. */
  const join = (s, color, outlines, reach = [13, 32]) =>
    outlines.map((d) => melt(d, color, side(0.2, s, -14), reach)).join('');
  const neck = (s, ease = 0) => {
    const [x, y] = middle(0);
    return [x + s * (build.neck + 5 + ease), y - 23 + ease * 0.45];
  };
  return { sex, pose: p, build, skin, side, middle, arms, legs, part, sleeve, join, neck };
}

const angle = ([, a, b]) => (Math.atan2(b[0] - a[0], b[1] - a[1]) * -180) / Math.PI;

/** Feet point outwards, foreshortened by how far they turn to the viewer. */
export const footScale = (b, s, least = 0.74) => [
  +(s * b.build.foot * Math.max(least, 0.25 + b.pose.feet[s] * 0.75)).toFixed(2),
  b.build.foot,
];

export function legSkin(b, feet = true) {
  return [-1, 1]
    .map((s) => {
      const leg = b.part('leg', s, 0, 2),
        k = b.legs[s][1];
      const foot = curve(pts('0,-18 -8.5,-10 -10,8 -11,22 -6,30 6,33 20,36 31,34 31,27 22,19 12,6 8.5,-10'));
      return (
        cloth(curve(leg.outline), b.skin, {
          depth: 0.8,
          folds: [fold([k[0] - 8, k[1] + 8], [k[0], k[1] + 14], [k[0] + 8, k[1] + 8], 1.5)],
          crease: 0.2,
        }) +
        (feet
          ? melt(curve(leg.outline), b.skin, b.legs[s][2], [14, 34]) +
            place(
              cloth(foot, b.skin, { edge: 4, depth: 0.5, rim: 0 }) + melt(foot, b.skin, [0, -12], [13, 18]),
              ...b.legs[s][2],
              footScale(b, s),
            )
          : '')
      );
    })
    .join('');
}

export function torsoSkin(b) {
  const flank = (s) => [
    b.neck(s, -5),
    corner(b.neck(s, 2)),
    shift(b.side(0, s, -13), 0, 3),
    b.side(0.3, s, -5),
    b.side(0.75, s),
    b.side(1, s),
    b.side(1.4, s),
    b.side(2, s),
    b.side(2.4, s, -3),
  ];
  const outline = curve([...flank(1), ...flank(-1).reverse()]);
  const armholes = [-1, 1].map((s) => melt(outline, b.skin, b.side(0.25, s, -10), [16, 42])).join('');
  return cloth(outline, b.skin, { depth: 0.7, edge: 9 }) + armholes;
}

export function neckSkin(b) {
  const [hx, hy] = b.pose.head,
    w = b.build.neck,
    [cx, cy] = b.middle(0);
  const d = curve([
    corner([hx - w, hy - 26]),
    [lerp(hx, cx, 0.7) - w - 1, cy - 34],
    [cx - w - 20, cy - 6],
    corner([cx, cy + 14]),
    [cx + w + 20, cy - 6],
    [lerp(hx, cx, 0.7) + w + 1, cy - 34],
    corner([hx + w, hy - 26]),
  ]);
  const jaw = curve([
    corner([hx - 30, hy - 30]),
    [hx - 14, hy + 7],
    [hx + 2, hy + 15],
    [hx + 18, hy + 5],
    corner([hx + 30, hy - 30]),
  ]);
  return cloth(d, b.skin, {
    depth: 0.5,
    edge: 6,
    extra:
      `<path d="${jaw}" fill="${dark(b.skin, 0.55)}" opacity=".55" filter="url(#b1)"/>` +
      line(
        `M${cx - 15} ${cy - 3}Q${cx - 7} ${cy + 1} ${cx - 3} ${cy + 3}M${cx + 15} ${cy - 3}Q${cx + 7} ${cy + 1} ${cx + 3} ${cy + 3}`,
        dark(b.skin, 0.5),
        1.4,
        'opacity=".6"',
      ),
  });
}

export function armSkin(b, s) {
  const kind = b.pose.hands[s],
    end = kind === 'pocket' ? 1.8 : 2;
  const arm =
    cloth(b.sleeve(s, end, 0), b.skin, { depth: 0.6, edge: 6 }) +
    b.join(s, b.skin, [b.sleeve(s, 2, 0)]) +
    melt(b.sleeve(s, end, 0), b.skin, b.arms[s][2], [12, 22]);
  if (kind === 'pocket') return arm;
  const [points, lines] = hands[kind],
    turn = angle(b.arms[s]) + (kind === 'hip' ? s * 28 : 0);
  const hand =
    cloth(curve(points), b.skin, {
      depth: 0.6,
      edge: 4,
      extra: line(lines, dark(b.skin, 0.55), 1, 'opacity=".7"'),
    }) + melt(curve(points), b.skin, [0, -4], [9, 11]);
  return arm + place(hand, ...b.arms[s][2], [-s * b.build.hand, b.build.hand], turn);
}
