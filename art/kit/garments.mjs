// Product cut-outs on a transparent ground.
import { accessories } from './accessories.mjs';
import { clothes } from './clothes.mjs';
import { svg } from './core.mjs';
import { shoes } from './shoes.mjs';

const looks = { ...clothes, ...shoes, ...accessories };
const boxes = {
  trench: [0, 0, 400, 560],
  coat: [0, 0, 400, 560],
  turtleneck: [0, -10, 400, 420],
  dress: [0, 0, 400, 540],
  jumpsuit: [0, 20, 400, 680],
  overalls: [0, -4, 400, 664],
  trousers: [60, 0, 280, 500],
  jeans: [60, 0, 280, 500],
  wide: [0, 0, 400, 500],
  shorts: [0, 0, 400, 300],
  skirt: [0, 0, 400, 380],
  sneaker: [0, 0, 400, 320],
  heel: [0, 0, 400, 310],
  boot: [0, 0, 400, 310],
  runner: [0, 0, 400, 320],
  loafer: [0, 60, 400, 250],
  cap: [0, 20, 400, 290],
  beret: [20, 40, 360, 230],
  watch: [60, -10, 280, 390],
  aviators: [0, 60, 400, 210],
  crossbody: [0, 0, 400, 360],
  hat: [0, 20, 400, 290],
  sunglasses: [0, 60, 400, 210],
  necklace: [0, 0, 400, 350],
  handbag: [0, 0, 400, 360],
  tote: [0, 0, 400, 400],
};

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
