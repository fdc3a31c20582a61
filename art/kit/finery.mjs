// More clothes for the figure, in the manner of wear.mjs: one-pieces, padded and hooded ones, what adorns.
import { cloth, corner, curve, dark, fold, light, line, place, pts, shift } from './core.mjs';
import { knit, stripes } from './textures.mjs';
import { coat, top, trousers } from './wear.mjs';

const both = (f) => [-1, 1].map(f).join('');

/** A band round the body between two levels of the torso. */
const belt = (b, from, to, color, ease = 4) =>
  cloth(
    curve([
      corner(b.side(from, -1, ease)),
      b.middle(from, 0, 4),
      corner(b.side(from, 1, ease)),
      corner(b.side(to, 1, ease)),
      b.middle(to, 0, 4),
      corner(b.side(to, -1, ease)),
    ]),
    color,
    { edge: 4 },
  );

export const jumpsuit =
  ({ color, sleeves = 'none', cut = 'wide' }) =>
  (b) => {
    const upper = top({ color, sleeves, tuck: true })(b);
    const lower = trousers({ color, cut, plain: true })(b);
    return { ...upper, low: lower.low + belt(b, 1, 1.16, light(color, 0.14)) };
  };

/** Worn over a top. */
export const overalls =
  ({ color, metal = '#c9a063' }) =>
  (b) => {
    const lower = trousers({ color, cut: 'straight' })(b);
    const bib = curve(
      [
        corner(b.side(0.46, -1, -20)),
        corner(b.side(0.46, 1, -20)),
        b.side(0.8, 1, -12),
        corner(b.side(1.16, 1, 2)),
        corner(b.side(1.16, -1, 2)),
        b.side(0.8, -1, -12),
      ],
      { round: 0.2 },
    );
    const strap = (s) => {
      const [from, to] = [b.neck(s, 13), b.side(0.5, s, -24)];
      return (
        line(`M${from}L${to}`, dark(color, 0.35), 10) +
        line(`M${from}L${to}`, light(color, 0.06), 8) +
        `<circle cx="${to[0]}" cy="${to[1]}" r="4" fill="${metal}"/>`
      );
    };
    const [x, y] = b.middle(0.7);
    const pocket = cloth(`M${x - 16} ${y}h32v20q-16 9 -32 0z`, light(color, 0.06), {
      edge: 4,
      outline: true,
    });
    return { top: lower.low + cloth(bib, color, { edge: 10, outline: true }) + pocket + both(strap) };
  };

export const hoodie =
  ({ color }) =>
  (b) => {
    const sweat = top({ color, sleeves: 'long' })(b);
    const [x, y] = b.middle(0);
    const hood = curve([
      shift(b.neck(-1, 2), 0, -8),
      shift(b.neck(-1, 18), 0, 4),
      [x - 14, y + 26],
      [x, y + 31],
      [x + 14, y + 26],
      shift(b.neck(1, 18), 0, 4),
      shift(b.neck(1, 2), 0, -8),
      [x + 12, y + 4],
      [x, y + 10],
      [x - 12, y + 4],
    ]);
    const [px, py] = b.middle(1.16);
    const pocket = `M${px - 22} ${py}H${px + 22}L${px + 40} ${py + 40}V${py + 50}H${px - 40}V${py + 40}Z`;
    return {
      ...sweat,
      throat:
        cloth(pocket, color, { edge: 6, outline: true }) +
        cloth(hood, color, {
          edge: 9,
          folds: [fold(b.neck(-1, 12), [x, y + 24], b.neck(1, 12), 3)],
        }) +
        both((s) =>
          line(`M${x + s * 9} ${y + 24}q${s * 3} 18 0 ${s > 0 ? 40 : 34}`, light(color, 0.75), 2.6),
        ),
    };
  };

export const puffer =
  ({ color }) =>
  (b) => {
    const quilts = stripes(dark(color, 0.45), { gap: 24, width: 3 });
    const jacket = coat({
      color,
      length: 22,
      lapel: false,
      buttons: false,
      open: 2,
      ease: 13,
      pattern: quilts,
    })(b);
    const [x, y] = b.middle(0);
    const collar = curve([
      corner(shift(b.neck(-1, 3), 0, -14)),
      [x, y - 22],
      corner(shift(b.neck(1, 3), 0, -14)),
      shift(b.neck(1, 10), 0, 8),
      [x, y + 14],
      shift(b.neck(-1, 10), 0, 8),
    ]);
    return { ...jacket, over: cloth(collar, light(color, 0.08), { edge: 8 }) };
  };

// In the head's coordinates

export const brimmedHat =
  ({ color, band = '#4a3140' }) =>
  () => ({
    hat:
      cloth(curve(pts('-33,-78! -31,-106 -20,-122 0,-118 20,-122 31,-106 33,-78! 0,-70')), color, {
        edge: 10,
        pattern: knit(color, 5),
      }) +
      cloth(curve(pts('-34,-90! 0,-84 34,-90! 35,-78! 0,-70 -35,-78!')), band, { edge: 4 }) +
      cloth(curve(pts('-72,-66 -48,-80 0,-77 48,-80 72,-66 44,-58 0,-64 -44,-58')), light(color, 0.05), {
        edge: 7,
        pattern: knit(color, 5),
      }),
  });

export const sunglasses =
  ({ color, lens = '#4c3d46' }) =>
  (b) => {
    const turn = b.pose.head[3] * 4;
    const glass = (s) =>
      place(
        cloth(curve(pts('-13,-7 0,-9 13,-7 12,5 2,11 -10,7')), lens, { edge: 6 }) +
          line(curve(pts('-13,-7 0,-9 13,-7 12,5 2,11 -10,7')), color, 2.6) +
          line('M-5 5L3 -5', '#ffffff', 2.4, 'opacity=".35"'),
        s * 15.5 + turn,
        -43,
        [s, 1],
      );
    return {
      hat:
        line(`M${turn - 3} -46q3 -3 6 0M-35 -47L${turn - 28} -48M35 -47L${turn + 28} -48`, color, 2.6) +
        both(glass),
    };
  };

export const necklace =
  ({ color }) =>
  (b) => {
    const [from, to] = [b.neck(-1, 3), b.neck(1, 3)];
    const [x, y] = b.middle(0, 0, 26);
    const pearls = Array.from({ length: 19 }, (_, i) => {
      const t = i / 18;
      const at = (k) => (1 - t) ** 2 * from[k] + 2 * t * (1 - t) * [x, y][k] + t * t * to[k];
      const [cx, cy] = [at(0).toFixed(1), at(1).toFixed(1)];
      return `<circle cx="${cx}" cy="${cy}" r="2.5" fill="#d8c6c4"/><circle cx="${cx - 0.4}" cy="${cy - 0.5}" r="1.8" fill="#fffaf4"/>`;
    });
    return {
      over:
        pearls.join('') +
        `<circle cx="${x}" cy="${(from[1] + to[1]) / 4 + y / 2 + 5}" r="2.8" fill="${color}"/>`,
    };
  };

export const watch =
  ({ color }) =>
  (b) => {
    const [, elbow, wrist] = b.arms[1];
    const turn = (Math.atan2(wrist[0] - elbow[0], wrist[1] - elbow[1]) * -180) / Math.PI;
    return {
      over: place(
        cloth('M-9 -3.5h18v7h-18z', color, { edge: 3 }) +
          `<circle r="5.4" fill="${dark(color, 0.4)}"/><circle r="4" fill="#fffaf2"/>` +
          line('M0 0V-2.6M0 0H2', '#3b3440', 0.9),
        wrist[0],
        wrist[1] + 1,
        1,
        turn,
      ),
    };
  };
