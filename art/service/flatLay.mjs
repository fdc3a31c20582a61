// Garments laid out as an outfit, and hung up as a closet.
import { inset, place, svg } from '../kit/core.mjs';
import { garment } from '../kit/garments.mjs';
import { brass, hanger, hung, sizeOf } from '../kit/hanging.mjs';
import { body, slab } from '../kit/objects.mjs';
import { tones } from '../kit/scenes.mjs';
import { clothes } from './clothes.mjs';
import { garments } from './facts.mjs';

export const outfitSize = [640, 800];

/** [x, y, turn, scale] in drawing order, by what the outfit is built on. */
const arrangements = {
  外套: {
    上装: [446, 232, 5, 0.76],
    下装: [458, 532, -3, 0.82],
    外套: [206, 268, -3, 0.88],
    围巾: [322, 570, 4, 0.5],
    鞋: [178, 694, 0, 0.6],
    包: [206, 560, 3, 0.46],
  },
  连体: {
    连体: [240, 386, -3, 1.1],
    帽子: [508, 142, 8, 0.5],
    包: [510, 392, -4, 0.54],
    鞋: [484, 668, 0, 0.62],
  },
  上装: {
    下装: [442, 540, 4, 0.94],
    上装: [238, 240, -4, 1],
    帽子: [514, 132, 8, 0.46],
    首饰: [512, 140, 6, 0.42],
    墨镜: [516, 140, -8, 0.46],
    包: [176, 540, -3, 0.46],
    鞋: [178, 694, 0, 0.6],
  },
};

const ground = ([w, h], [from, to], content) =>
  svg(
    [0, 0, w, h],
    `<defs><linearGradient id="ground" x2=".6" y2="1"><stop stop-color="${to}"/><stop offset="1" stop-color="${from}"/></linearGradient></defs><rect width="${w}" height="${h}" fill="url(#ground)"/>${content}`,
  );
/**
 * Shortens 连体/全身 to 连体, the key used in the arrangements; categories without a slash stay as they
 * are.
 */
const kindOf = ({ category }) => category.split('/')[0];

export function flatLay(ids, tone) {
  const laid = ids.map((id) => garments.find((fact) => fact.id === id));
  // The order of the arrangements is their priority: a coat decides before a one-piece, and that
  // before a top. At least one garment must be of these kinds. One whose kind has no place in the
  // chosen arrangement is left out.
  const base = Object.keys(arrangements).find((kind) => laid.some((fact) => kindOf(fact) === kind));
  const parts = Object.entries(arrangements[base]).flatMap(([kind, [x, y, turn, scale]]) =>
    laid
      .filter((fact) => kindOf(fact) === kind)
      .map(({ id }) => {
        const text = garment(...clothes[id].cutout);
        // Drawn around the origin, so that x and y give the garment's middle: 300 by 400 at scale
        // 0.5 starts at -75, -100.
        const [w, h] = sizeOf(text).map((side) => side * scale);
        return place(inset(text, -w / 2, -h / 2, w, h), x, y, 1, turn);
      }),
  );
  return ground(outfitSize, tones[tone], parts.join(''));
}

/** The cover of a closet: what hangs in it, side by side on the rail. */
export function closetCover(ids, tone) {
  // Four garments hang 140 apart, at 90, 230, 370 and 510. A single one would divide by zero.
  const step = 420 / (ids.length - 1);
  const parts = ids.map((id, i) => {
    const [kind, options] = clothes[id].cutout;
    const x = 90 + i * step;
    // Drawn here only to learn its height, so that long and short garments keep their proportion
    // on the rail.
    const [, h] = sizeOf(garment(kind, options));
    return place(hanger(), x, 152, 1) + hung(kind, options, x, 122, h * 0.74);
  });
  const rail = body(slab(-20, 88, 640, 13, 6), brass);
  // The rail comes first, so that hangers and garments lie over it.
  return ground([600, 600], tones[tone], rail + parts.join(''));
}
