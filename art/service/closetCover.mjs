// Garments hung up as a closet.
import { place, svg } from '../kit/core.mjs';
import { garment } from '../kit/garments.mjs';
import { brass, hanger, hung, sizeOf } from '../kit/hanging.mjs';
import { body, slab } from '../kit/objects.mjs';
import { tones } from '../kit/scenes.mjs';
import { clothes } from './clothes.mjs';

const ground = ([w, h], [from, to], content) =>
  svg(
    [0, 0, w, h],
    `<defs><linearGradient id="ground" x2=".6" y2="1"><stop stop-color="${to}"/><stop offset="1" stop-color="${from}"/></linearGradient></defs><rect width="${w}" height="${h}" fill="url(#ground)"/>${content}`,
  );

/** The cover of a closet: what hangs in it, side by side on the rail. */
export function closetCover(ids, tone) {
  const step = 420 / (ids.length - 1);
  const parts = ids.map((id, i) => {
    const [kind, options] = clothes[id].cutout;
    const x = 90 + i * step;
    const [, h] = sizeOf(garment(kind, options));
    return place(hanger(), x, 152, 1) + hung(kind, options, x, 122, h * 0.74);
  });
  const rail = body(slab(-20, 88, 640, 13, 6), brass);
  return ground([600, 600], tones[tone], rail + parts.join(''));
}
