// The figures that try clothes on, and each garment as it sits on them.
import { body } from '../kit/body.mjs';
import { place, svg } from '../kit/core.mjs';
import { hairs, person, skins } from '../kit/people.mjs';
import { tones } from '../kit/scenes.mjs';
import { top, trousers } from '../kit/wear.mjs';
import { clothes } from './clothes.mjs';
import { garments } from './facts.mjs';

/** Of every figure and every worn garment, so that one fits over the other. */
const canvas = [-40, -16, 500, 914];
/** The stage shows a figure about 970 pixels wide. */
export const canvasSize = [1000, 1828];

export const avatars = [
  { id: 'female-fair', sex: 'female', style: 'pony', skin: skins.fair, hair: hairs.black },
  { id: 'female-tan', sex: 'female', style: 'bob', skin: skins.tan, hair: hairs.chestnut },
  { id: 'male-light', sex: 'male', style: 'short', skin: skins.light, hair: hairs.black },
  { id: 'male-deep', sex: 'male', style: 'curls', skin: skins.deep, hair: hairs.brown },
];

/** From the skin outwards. */
const layers = ['鞋', '上装', '下装', '连体/全身', '首饰', '外套', '包', '围巾', '墨镜', '帽子'];
export const layerOf = ({ category }) => layers.indexOf(category);

const underlayer = (b) => ({
  tucked: top({ color: '#e9e2dc', sleeves: 'none', length: 1.2, ease: 0 })(b).top,
  low: trousers({ color: '#e9e2dc', cut: 'slim', length: 0.42, rise: 1.25, plain: true })(b).low,
});

/** The clothes of an outfit in the order in which they are put on. */
export const wornBy = (ids) =>
  garments
    .filter(({ id }) => ids.includes(id))
    .sort((a, b) => layerOf(a) - layerOf(b))
    .map(({ id }) => clothes[id].worn);

/** The figure alone, to stand before any ground. */
export const standing = (avatar, wear = [underlayer]) => svg(canvas, person({ ...avatar, wear }));

/** Head and shoulders; `tall` is the photo that people take of themselves for an avatar. */
export const portrait = (avatar, { tone = 'sand', tall = false } = {}) =>
  svg(
    tall ? [92, -24, 228, 304] : [107, -8, 206, 206],
    `<rect width="420" height="400" y="-40" fill="${tones[tone][0]}"/>${person({ ...avatar, wear: [top({ color: '#f6f2ec' })] })}`,
  );

/** A garment alone: laid over a figure's picture, it dresses the figure. */
export function worn({ id, sex }) {
  const b = body({ sex });
  const { shoes, tucked, low, top: upper, throat, panel, hand, sleeve, over, hat } = clothes[id].worn(b);
  const [hx, hy, tilt] = b.pose.head;
  const parts = [shoes, tucked, low, upper, throat, panel, hand, sleeve?.[-1], sleeve?.[1], over];
  return svg(canvas, parts.filter(Boolean).join('') + (hat ? place(hat, hx, hy, 0.95, tilt) : ''));
}
