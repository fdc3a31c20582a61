// Each garment of the demonstration wardrobe twice: as a cut-out and as it is worn.
import {
  brimmedHat,
  hoodie,
  jumpsuit,
  necklace,
  overalls,
  puffer,
  sunglasses,
  watch,
} from '../kit/finery.mjs';
import { check, floral, stripes } from '../kit/textures.mjs';
import { bag, coat, dress, hat, scarf, shoes, skirt, top, trousers } from '../kit/wear.mjs';

/**
 * Shared by both stripe patterns of the breton top, so that the cut-out and the worn top keep the
 * same stripe colour.
 */
const navy = '#33405e';
/** A kind of cut-out and what draws it on a figure, both in one colour, each with options of its own. */
const piece = (kind, color, wear, worn = {}, cutout = {}) => ({
  cutout: [kind, { color, ...cutout }],
  worn: wear({ color, ...worn }),
});
/**
 * These options go only to the function that draws the garment on a figure; the cut-out gets its
 * knitted look from its kind. The terracotta sweater passes this very object, which is fine
 * because piece spreads it into a new one.
 */
const knit = { knit: true, sleeves: 'long' };
/**
 * Used as it stands by the oxford shirt and spread with `tuck` by the poplin shirt, so a change
 * here alters both on the figure and neither cut-out.
 */
const shirt = { collar: true, buttons: true, sleeves: 'long' };

/**
 * The keys are the ids of facts.mjs, and a garment listed there without an entry here makes
 * readCatalogue throw. The order of entries has no effect, as they are looked up by id. Options
 * for the figure and for the cut-out never mix: the cocoa skirt has length 116 when worn and 250
 * as a cut-out, and a pattern wanted in both must be given twice, at a gap that suits each
 * drawing. `cutout` is a list to spread into garment, while `worn` is a function that still waits
 * for a body.
 */
export const clothes = {
  'ivory-cardigan': piece('cardigan', '#efe6d8', top, { ...knit, buttons: true }),
  'breton-top': piece(
    'longTee',
    '#f7f3ec',
    top,
    { sleeves: 'long', tuck: true, pattern: stripes(navy, { gap: 14, width: 4 }) },
    { pattern: stripes(navy, { gap: 18, width: 5 }) },
  ),
  'satin-cami': piece('cami', '#ead7bd', top, { sleeves: 'none', tuck: true }),
  'camel-turtleneck': piece('turtleneck', '#d39a63', top, { ...knit, neck: 'high', tuck: true }),
  'poplin-shirt': piece('shirt', '#f6f2ec', top, { ...shirt, tuck: true }),
  'oxford-shirt': piece('shirt', '#bcd0e6', top, shirt),
  'cotton-tee': piece('tee', '#f5f1ea', top),
  'terracotta-sweater': piece('sweater', '#cf8254', top, knit),
  'sage-hoodie': piece('hoodie', '#93a98f', hoodie),

  'straight-jeans': piece('jeans', '#6a8cb8', trousers, { denim: true }),
  'cream-wide-trousers': piece('wide', '#e9dcc5', trousers, { cut: 'wide' }),
  'pleated-skirt': piece('skirt', '#eed9bd', skirt),
  'cocoa-skirt': piece('skirt', '#86614c', skirt, { length: 116 }, { length: 250 }),
  'indigo-jeans': piece('jeans', '#40567c', trousers, { denim: true }),
  'khaki-chinos': piece('trousers', '#cbb38f', trousers),
  'charcoal-trousers': piece('trousers', '#474853', trousers),
  'linen-shorts': piece('shorts', '#d8c3a0', trousers, { length: 0.9 }),

  'garden-dress': piece(
    'dress',
    '#f6e7d8',
    dress,
    { pattern: floral('#dd7a66'), belt: '#8a4c37', neck: 'crew' },
    { pattern: floral('#dd7a66'), belt: '#8a4c37' },
  ),
  'rose-dress': piece('dress', '#dfa59b', dress, { neck: 'crew', length: 150, belt: '#a96a62' }),
  'black-jumpsuit': piece('jumpsuit', '#3a3640', jumpsuit),
  'olive-overalls': piece('overalls', '#7c8460', overalls),

  'camel-coat': piece('coat', '#c99f6f', coat),
  'trench-coat': piece('trench', '#d9c5a2', coat, { length: 200 }),
  'mauve-blazer': piece('blazer', '#8d83a0', coat, { length: 34 }),
  'navy-blazer': piece('blazer', '#46557c', coat, { length: 30 }),
  'check-coat': piece(
    'coat',
    '#8f7963',
    coat,
    { pattern: check('#5a4838', { gap: 30 }) },
    { pattern: check('#5a4838', { gap: 40 }) },
  ),
  'mist-puffer': piece('puffer', '#8fa9c4', puffer),

  'white-sneakers': piece('sneaker', '#f3eee6', shoes),
  'cocoa-heels': piece('heel', '#8a5a45', shoes, { kind: 'heel' }),
  'ankle-boots': piece('boot', '#6b4636', shoes, { kind: 'boot' }),
  'chestnut-loafers': piece('loafer', '#7a4a30', shoes, { kind: 'loafer' }),
  'grey-runners': piece('runner', '#d5d3d4', shoes),

  'berry-beret': piece('beret', '#a5433f', hat),
  'straw-hat': piece('hat', '#dcb98a', brimmedHat),
  'navy-cap': piece('cap', '#3f4d70', hat, { kind: 'cap' }),

  'caramel-handbag': piece('handbag', '#b5654a', bag),
  'cream-crossbody': piece('crossbody', '#f0e4d0', bag, { kind: 'shoulder', side: 1 }),
  'canvas-tote': piece('tote', '#efe3cf', bag),

  'pearl-necklace': piece('necklace', '#e2b565', necklace),
  'steel-watch': piece('watch', '#c6c6cb', watch),
  'tortoise-sunglasses': piece('sunglasses', '#8a5a3c', sunglasses),
  'black-sunglasses': piece('aviators', '#37333a', sunglasses),
  'mauve-scarf': piece('scarf', '#a597b8', scarf),
  'check-scarf': piece(
    'scarf',
    '#c9a67c',
    scarf,
    { pattern: check('#7a4a3a', { gap: 24 }) },
    { pattern: check('#7a4a3a', { gap: 36 }) },
  ),
};
