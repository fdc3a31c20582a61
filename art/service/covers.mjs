// The outfits of the demonstration account's calendar, each as the picture that the app's canvas makes of it.
import { inset, svg } from '../kit/core.mjs';
import { garment } from '../kit/garments.mjs';
import { sizeOf } from '../kit/hanging.mjs';
import { clothes } from './clothes.mjs';
import { garments } from './facts.mjs';

const EACH_SEASON = 16;
/** The demonstration account has no cut-out of it. */
const UNCUT = 'check-scarf';

/** What lies top left, bottom left, top right and bottom right: one garment of these categories each. */
const recipes = {
  layered: [['上装'], ['下装'], ['外套'], ['鞋']],
  light: [['上装'], ['下装'], ['包', '帽子'], ['鞋']],
  dress: [['连体/全身'], ['包'], ['帽子', '墨镜', '首饰'], ['鞋']],
};
const seasons = {
  冬季: ['layered'],
  秋季: ['layered', 'light', 'layered'],
  春季: ['light', 'layered', 'dress'],
  夏季: ['dress', 'light'],
};

/** Under a winter coat, autumn's things do as well. */
const isWornIn = (season, fact) =>
  fact.seasons.includes(season) ||
  (season === '冬季' && fact.category !== '外套' && fact.seasons.includes('秋季'));

/** No two are alike, and neighbours have little in common. */
export function composeOutfits() {
  const outfits = new Map();
  for (const [season, names] of Object.entries(seasons)) {
    const wearable = garments.filter((fact) => fact.id !== UNCUT && isWornIn(season, fact));
    const wanted = outfits.size + EACH_SEASON;
    for (let turn = outfits.size * 7; outfits.size < wanted; turn++) {
      const worn = recipes[names[turn % names.length]].map((categories, place) => {
        const choices = wearable.filter(({ category }) => categories.includes(category));
        // Each place slips ahead at a pace of its own, so that the pairs keep changing.
        return choices[(turn + place + Math.floor(turn / (place + 4))) % choices.length];
      });
      const ids = worn.map(({ id }) => id);
      const occasions = worn.flatMap((fact) => fact.occasions);
      if (!outfits.has(ids.join())) {
        outfits.set(ids.join(), { garments: ids, season, occasion: occasions[turn % occasions.length] });
      }
    }
  }
  return [...outfits.values()];
}

/** The canvas's square card, and the frames that it gives to four garments. Here they are dragged apart. */
const CARD = 686;
const FRAME = 319;
const CORNERS = [
  [22, 22],
  [22, 345],
  [345, 22],
  [345, 345],
];

export function cover(ids) {
  const parts = ids.map((id, place) => {
    const text = garment(...clothes[id].cutout);
    const size = sizeOf(text);
    const [w, h] = size.map((side) => (side * FRAME) / Math.max(...size));
    const [x, y] = CORNERS[place];
    return inset(text, x + (FRAME - w) / 2, y + (FRAME - h) / 2, w, h);
  });
  return svg([0, 0, CARD, CARD], parts.join(''));
}
