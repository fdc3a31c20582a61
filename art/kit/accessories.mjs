// Cut-outs of bags, hats and jewellery, centred on x = 200.
import { cloth, curve, dark, fold, light, line, pts } from './core.mjs';
import { fabric, flip, pair, stitch, sym, X } from './tailoring.mjs';
import { knit } from './textures.mjs';

export const accessories = {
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

  crossbody: ({ color }) =>
    line('M104 204C60 60 130 22 200 22C270 22 340 60 296 204', dark(color, 0.45), 8) +
    line('M102 202C58 58 129 20 199 20C269 20 338 58 294 202', light(color, 0.4), 1.8, 'opacity=".7"') +
    fabric(sym(pts('0,180! 98,180! 112,214 116,290 96,324 0,330'), 0.32), color, { soft: 0.4 }) +
    cloth(sym(pts('0,174! 100,176! 112,206 104,252 62,274 0,280'), 0.32), light(color, 0.07), {
      edge: 14,
      outline: true,
    }) +
    stitch(sym(pts('0,182! 94,184! 104,208 96,246 58,266 0,271'), 0.32), dark(color, 0.6), 0.5) +
    '<rect x="184" y="258" width="32" height="26" rx="9" fill="#dcae5c"/><rect x="189" y="262" width="22" height="7" rx="3.5" fill="#fff3d6" opacity=".85"/>' +
    pair(
      (s) =>
        `<circle cx="${X + s * 98}" cy="198" r="8" fill="none" stroke="#dcae5c" stroke-width="5"/><circle cx="${X + s * 98 - 3}" cy="193" r="1.8" fill="#fff6de"/>`,
    ),

  beret: ({ color }) =>
    cloth(curve(pts('90,206 200,196 300,204 290,228 200,236 110,230')), dark(color, 0.6), { edge: 8 }) +
    fabric(
      curve(pts('52,192 70,140 130,98 214,84 296,106 346,158 344,204 300,226 236,214 140,222 84,222')),
      color,
      {
        soft: 0.5,
        edge: 22,
        folds: [fold([90, 204], [170, 150], [320, 190], 10), fold([120, 208], [200, 180], [280, 204], 6)],
      },
    ) +
    cloth(curve(pts('84,206! 150,222 236,218 306,200! 300,226 236,240 150,242 92,230')), dark(color, 0.18), {
      edge: 8,
    }) +
    line('M212 86C212 76 218 70 224 66', dark(color, 0.2), 7),

  watch: ({ color, strap = color, face = '#fbf8f3' }) => {
    const links = (from, to, narrow) =>
      Array.from({ length: 9 }, (_, i) => {
        const t = i / 8,
          y = from + (to - from) * t,
          w = 34 - t * narrow;
        return cloth(`M${200 - w} ${y - 8}h${2 * w}v16h${-2 * w}z`, strap, {
          edge: 6,
          depth: 1.1,
          outline: true,
        });
      }).join('');
    const hands =
      line('M200 180L183 160M200 180L226 166', '#3b3440', 4.4) + line('M200 188L204 146', '#d98e3c', 1.8);
    const ticks = Array.from(
      { length: 12 },
      (_, i) =>
        `<rect x="198.6" y="134" width="2.8" height="${i % 3 ? 6 : 11}" rx="1.2" fill="#4a4250" transform="rotate(${i * 30} 200 180)"/>`,
    ).join('');
    const ring = (r) => `M${200 - r} 180a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
    return (
      links(120, 14, 8) +
      links(240, 346, 8) +
      cloth('M262 170h12a5 5 0 0 1 5 5v10a5 5 0 0 1 -5 5h-12z', color, { edge: 5 }) +
      cloth(ring(66), color, { edge: 16, depth: 1.3 }) +
      cloth(ring(54), face, {
        edge: 9,
        extra: '<path d="M150 210L216 120h26L170 232z" fill="#fff" opacity=".5"/>',
      }) +
      ticks +
      hands +
      '<circle cx="200" cy="180" r="4.4" fill="#3b3440"/>'
    );
  },

  aviators: ({ color, lens = '#5c5148' }) => {
    const glass = (s) => {
      const d = curve(flip(s, pts('20,150 62,134 124,140 140,160 124,216 86,240 44,224 22,184')));
      return (
        cloth(d, lens, {
          edge: 26,
          extra: `<path d="M${X + s * 84 - 54} 240L${X + s * 84 + 10} 126h24L${X + s * 84 - 28} 240Z" fill="#fff" opacity=".2"/>`,
        }) +
        `<path d="${d}" fill="none" stroke="${color}" stroke-width="6"/><path d="${d}" fill="none" stroke="${light(color, 0.7)}" stroke-width="1.6" transform="translate(-1.4 -1.8)" opacity=".8"/>`
      );
    };
    return (
      line('M62 152C44 124 78 100 102 96M338 152C356 124 322 100 298 96', dark(color, 0.3), 5) +
      line('M178 142H222M180 164Q200 152 220 164', color, 5) +
      pair(glass)
    );
  },
};
