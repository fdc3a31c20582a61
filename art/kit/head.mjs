// Faces and hair, drawn round the chin at 0,0 with the crown near -100.
import { cloth, curve, dark, light, line, mix, place, pts } from './core.mjs';

const mirror = (points) => points.map(([x, y, c]) => [-x, y, c]).reverse();
const faces = {
  female: pts('0,-98 25,-89 35,-64 34,-40 27,-18 12,-3 0,0'),
  male: pts('0,-98 27,-89 36,-64 35,-38 30,-17 15,-2 0,1'),
};

const strands = (paths, hair) => line(paths, light(hair, 0.35), 2.4, 'opacity=".4" filter="url(#b1)"');

// Each style gives what hangs behind the shoulders and what frames the face.
const styles = {
  long: {
    back: pts('0,-104 34,-90 47,-40 52,10 57,62 44,96 18,88 0,92 -20,90 -46,98 -57,60 -52,8 -47,-40 -34,-90'),
    front: [
      pts(
        '6,-92! -8,-85 -23,-70 -31,-48 -34,-22 -40,8 -43,44 -52,66! -57,30 -50,-8 -46,-48 -37,-84 -18,-103 -2,-107 12,-107!',
      ),
      pts(
        '4,-92! 20,-83 30,-66 34,-42 36,-16 42,12 44,40 51,58! 56,26 50,-10 45,-50 38,-84 22,-104 5,-107.3!',
      ),
    ],
    lines:
      'M0 -100C-28 -92 -42 -60 -44 -10M8 -100C30 -92 41 -60 44 -8M-6 -95C-26 -82 -38 -56 -41 -14M-46 -4C-50 20 -50 40 -50 56M46 -4C50 16 50 34 50 48',
  },
  waves: {
    back: pts(
      '0,-104 34,-92 50,-52 56,-18 50,10 62,36 56,66 38,78 14,70 0,74 -16,70 -40,78 -58,66 -62,36 -50,10 -56,-18 -50,-52 -34,-92',
    ),
    front: [
      pts(
        '16,-93! 2,-88 -16,-76 -29,-56 -34,-32 -38,-10 -34,12 -42,34 -38,56 -48,70! -62,58 -64,34 -52,10 -58,-18 -50,-56 -38,-86 -16,-104 2,-107 17,-106!',
      ),
      pts(
        '14,-93! 25,-82 32,-62 35,-38 40,-12 34,12 43,34 39,56 49,70! 62,56 64,34 52,10 58,-18 50,-54 40,-86 28,-102 14,-107.3!',
      ),
    ],
    lines:
      'M8 -101C-24 -94 -42 -66 -46 -30C-50 -8 -42 4 -48 26C-52 42 -46 52 -50 62M16 -101C36 -90 44 -64 47 -30C50 -8 42 4 48 26C52 42 46 52 50 62M4 -96C-20 -86 -36 -62 -40 -32',
  },
  bob: {
    back: pts('0,-104 34,-92 47,-50 49,-10 44,10 20,6 -20,6 -44,10 -49,-10 -47,-50 -34,-92'),
    front: [
      pts(
        '10,-92! -6,-84 -22,-72 -30,-52 -32,-26 -33,-4 -39,12 -50,4 -51,-26 -47,-60 -37,-88 -18,-103 -2,-107 14,-107!',
      ),
      pts('8,-92! 22,-82 31,-64 34,-40 33,-14 38,11 49,4 51,-26 47,-60 38,-87 24,-104 8,-107.3!'),
    ],
    lines: 'M4 -101C-26 -94 -43 -66 -45 -14M12 -100C32 -90 43 -64 45 -14M0 -95C-24 -84 -37 -60 -40 -12',
  },
  bun: {
    back: pts('12,-98 -4,-112 -2,-130 14,-138 30,-130 32,-112'),
    front: [
      pts(
        '-34,-46! -31,-62 -22,-78 2,-88 22,-80 31,-64 34,-46! 40,-62 38,-84 24,-102 2,-108 -22,-102 -38,-84 -40,-62',
      ),
    ],
    lines:
      'M-36 -66C-28 -90 -10 -100 10 -104M36 -66C32 -88 24 -98 14 -104M-28 -74C-18 -88 -4 -96 8 -99M4 -122C10 -132 22 -132 26 -122',
  },
  pony: {
    back: pts('22,-98 44,-100 58,-78 58,-30 64,12 52,50 44,20 36,-20 34,-64'),
    front: [
      pts(
        '-34,-44! -32,-60 -26,-72 -12,-76 4,-88 22,-80 31,-62 34,-44! 41,-62 38,-86 22,-104 0,-108 -22,-102 -38,-84 -41,-60',
      ),
    ],
    lines: 'M-36 -66C-26 -92 0 -102 24 -98M-28 -76C-14 -92 6 -97 24 -95M50 -84C54 -50 54 -10 54 30',
  },
  short: {
    back: [],
    front: [
      pts(
        '-37,-42! -34,-58 -30,-72 -12,-80 8,-78 24,-84 31,-70 34,-58 37,-42! 41,-62 42,-86 30,-106 6,-114 -18,-110 -36,-98 -42,-74',
      ),
    ],
    lines: 'M-30 -84C-20 -98 4 -104 30 -94M-20 -84C-8 -94 10 -97 28 -89M-36 -76C-30 -96 -12 -106 6 -108',
  },
  curls: {
    back: [],
    front: [
      pts(
        '-37,-44! -34,-60 -27,-66 -24,-77 -12,-74 -4,-83 8,-76 18,-82 26,-70 34,-62 37,-44! 45,-58 42,-74 46,-88 34,-98 28,-112 12,-112 0,-120 -14,-112 -28,-112 -34,-98 -46,-90 -42,-74 -45,-58',
      ),
    ],
    lines: 'M-32 -84q6 -10 14 -4M-12 -98q8 -8 15 0M12 -92q8 -8 14 1M-34 -66q2 -8 8 -8M26 -100q6 2 6 10',
  },
};

const closed = (lip) =>
  `<path d="M-8.6 -18.6Q-3.4 -19.6 0 -18.2Q3.4 -19.6 8.6 -18.6Q0 -13 -8.6 -18.6Z" fill="${dark(lip, 0.2)}"/><path d="M-8.2 -18.2Q0 -13.4 8.2 -18.2Q5.4 -10.8 0 -10.8Q-5.4 -10.8 -8.2 -18.2Z" fill="${light(lip, 0.2)}"/><path d="M-9.6 -19.4Q0 -12 9.6 -19.4" fill="none" stroke="${dark(lip, 0.7)}" stroke-width=".9" stroke-linecap="round"/>`;
const smiling = (lip) =>
  `<path d="M-11.4 -20.4Q-4 -19.8 0 -18.6Q4 -19.8 11.4 -20.4Q7.6 -8.6 0 -8.6Q-7.6 -8.6 -11.4 -20.4Z" fill="${light(lip, 0.1)}"/><path d="M-9.2 -18.8Q0 -15.8 9.2 -18.8Q6.4 -11.6 0 -11.6Q-6.4 -11.6 -9.2 -18.8Z" fill="#fffaf5"/><path d="M-12.4 -21.4Q-11.4 -19.8 -9.2 -18.8Q0 -15.8 9.2 -18.8Q11.4 -19.8 12.4 -21.4" fill="none" stroke="${dark(lip, 0.7)}" stroke-width=".9" stroke-linecap="round"/>`;

export function face({ sex = 'female', skin, hair, turn = 0.4, smile = false }) {
  const f = faces[sex],
    male = sex === 'male',
    ink = mix(hair, '#2b1a18', 0.6);
  const t = turn * 4,
    shade = dark(skin, 0.5);
  // Drawn for the viewer's left eye: outer corner at the left, a little raised.
  const eye = (s) =>
    place(
      `<path d="M-8 -1.4Q-2 -8.4 6.6 1Q0 4.6 -8 -1.4Z" fill="#fffdfb"/><circle cx="-.6" cy="-1.5" r="4.1" fill="#5b382b"/><circle cx="-.6" cy="-1.3" r="2.2" fill="#26150f"/><circle cx="${0.9 * -s}" cy="-3" r="1.25" fill="#fff"/>
    <path d="M-9.6 -3Q-2 -9.6 6.8 1Q-1.6 -6 -8.4 -1Z" fill="${ink}" stroke="${ink}" stroke-width="${male ? 0.4 : 1}" stroke-linejoin="round"/>
    <path d="M-7 -8Q-1 -11.4 5 -5.6" fill="none" stroke="${shade}" stroke-width="1" opacity=".6"/>
    <path d="M-10 -${male ? 12 : 13.2}Q-3 -${male ? 18 : 19.4} 7.6 -${male ? 13.6 : 14}Q-2 -${male ? 13.6 : 16} -10 -${male ? 12 : 13.2}Z" fill="${ink}" stroke="${ink}" stroke-width="${male ? 1.6 : 0.8}" stroke-linejoin="round" opacity=".82"/>`,
      s * 15.5 + t,
      -44,
      [-s, 1],
    );
  const lip = male ? dark(mix(skin, '#c8604f', 0.4), 0.08) : '#d5625a';
  const ears = [-1, 1]
    .map((s) => `<ellipse cx="${s * 35}" cy="-43" rx="4.5" ry="9" fill="${dark(skin, 0.14)}"/>`)
    .join('');
  const nose = t * 1.4;
  return (
    ears +
    cloth(curve([...f, ...mirror(f).slice(1, -1)]), skin, { depth: 0.55, edge: 8 }) +
    `<g filter="url(#b3)" fill="#f0705f" opacity="${male ? 0.16 : 0.3}"><ellipse cx="${-21 + t}" cy="-30" rx="8" ry="5"/><ellipse cx="${21 + t}" cy="-30" rx="8" ry="5"/></g>` +
    eye(-1) +
    eye(1) +
    `<path d="M${nose + 1} -42Q${nose + 6} -32 ${nose + 4} -28Q${nose + 3} -33 ${nose + 1} -42Z" fill="${shade}" opacity=".5" filter="url(#b1)"/>` +
    line(`M${nose - 3} -27.4Q${nose} -25 ${nose + 3.6} -27.6`, dark(skin, 0.75), 1.3, 'opacity=".7"') +
    place((smile ? smiling : closed)(lip), t * 1.2, 1.5, male ? [0.95, 0.85] : 0.92)
  );
}

export function hairBack(style, hair) {
  const p = styles[style].back;
  return p.length ? cloth(curve(p), dark(hair, 0.25), { edge: 10, depth: 0.7 }) : '';
}

export function hairFront(style, hair) {
  const s = styles[style];
  return s.front.map((p) => cloth(curve(p), hair, { edge: 8, depth: 0.8 })).join('') + strands(s.lines, hair);
}
