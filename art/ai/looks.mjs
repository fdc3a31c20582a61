// The people on the AI home's cards. They are seen nowhere else in the app.
import { bouquet, coffee, earrings, glasses, tote } from '../kit/details.mjs';
import { hairs, skins } from '../kit/people.mjs';
import { outing } from '../kit/places.mjs';
import { check, floral, knit, stripes } from '../kit/textures.mjs';
import { bag, coat, dress, hat, scarf, shoes, skirt, top, trousers } from '../kit/wear.mjs';

/**
 * Width and height, shared by the drawing and its export: `card` hands them to `outing`, and the
 * AI area file gives the same pair to `png`. The `view` numbers in `card` do not follow from them,
 * so check the framing after a change. `card` returns a function, so a look is drawn only when
 * that function is called, while the garments in its `wear` list are made as this module loads.
 * `who` is spread after `smile`, so a single look can turn the smile off.
 */
export const cardSize = [714, 1088];

/**
 * Two of the built-in looks and four of the carousel's wear this colour, mostly through `polo`, so
 * a new value here changes all six.
 */
const cream = '#f8f1e6';
/**
 * This is a finished garment, while the three helpers after it are functions. It goes into a
 * `wear` list as `sneakers`, without a call, and its colour is fixed here. No `kind` is given, so
 * the default of `shoes` decides the shape.
 */
const sneakers = shoes({ color: '#f3efe9' });
/**
 * Each call makes a new pair in the given colour. Every `wear` list in this module begins with its
 * footwear and goes on to clothes and then accessories; the list reaches `outing` in that order,
 * so keep to it when adding a look.
 */
const heels = (color) => shoes({ color, kind: 'heel' });
/**
 * Only the colour varies between looks. A boot that needs another option has to call `shoes`
 * itself or have this helper widened, because a second argument would be dropped.
 */
const boots = (color) => shoes({ color, kind: 'boot' });
const loafers = (color) => shoes({ color, kind: 'loafer' });
/**
 * The cut is fixed: high neck, knitted, long sleeves, tucked in. That makes it the layer worn
 * under a coat or with a skirt, and a look that needs it loose must call `top` directly, since no
 * further options are taken.
 */
const polo = (color) => top({ color, neck: 'high', knit: true, sleeves: 'long', tuck: true });
/**
 * `more` is spread last, so it can add to the fixed options or replace them. `shirt('#f7f3ec', {
 * tuck: true })` gives a buttoned, collared, long-sleeved shirt that is also tucked in. Leaving
 * `more` out is fine, because spreading undefined adds nothing.
 */
const shirt = (color, more) => top({ color, collar: true, buttons: true, sleeves: 'long', ...more });

/** The feet stay clear of the words at the card's lower edge. */
const card = (at, who) => () =>
  outing({ smile: true, ...who }, { size: cardSize, at, view: [212, -62, 1040] });

/** The app's own four. */
export const builtInLooks = {
  moonGate: card('moonGate', {
    pose: 'hip',
    style: 'waves',
    hair: hairs.black,
    skin: skins.fair,
    wear: [
      heels('#5a3b32'),
      polo(cream),
      skirt({ color: '#3f6f68', length: 250, flare: 52, pleats: 8 }),
      bag({ color: '#c4665c' }),
      earrings(),
    ],
  }),
  seaside: card('seaside', {
    pose: 'hip',
    style: 'waves',
    hair: hairs.black,
    wear: [
      heels('#c98a5a'),
      dress({ color: '#4f7fb4', sleeves: 'none', length: 250, flare: 54, pattern: floral('#fff8ec') }),
      tote({ print: '#4f7fb4' }),
      earrings(),
    ],
  }),
  cafe: card('terrace', {
    pose: 'carry',
    style: 'bob',
    hair: hairs.brown,
    wear: [
      loafers('#4a3028'),
      trousers({ color: '#4f6b94', cut: 'wide', denim: true }),
      top({ color: cream, tuck: true }),
      coat({ color: '#c2524c', length: 8, lapel: false, open: 20, pattern: knit('#c2524c', 5) }),
      coffee(),
      earrings(),
    ],
  }),
  city: card('lobby', {
    pose: 'pocket',
    style: 'pony',
    skin: skins.tan,
    hair: hairs.black,
    wear: [
      heels('#33293a'),
      trousers({ color: '#efe4d2', cut: 'wide' }),
      top({ color: '#3a3442', neck: 'vee', tuck: true }),
      coat({ color: '#6f9484', length: 40 }),
      bag({ color: '#7c4a34' }),
      earrings(),
    ],
  }),
};

/** What the local service's carousel shows: one look for each season and sex. */
export const carouselLooks = [
  {
    id: 'female-spring',
    sex: 'female',
    season: '春季',
    remark: '雾蓝开衫配奶白百褶裙，把春天穿在身上',
    draw: card('blossoms', {
      pose: 'walk',
      style: 'bun',
      hair: hairs.brown,
      skin: skins.fair,
      wear: [
        heels('#d9a98a'),
        top({ color: '#fffaf3', tuck: true }),
        skirt({ color: '#faf1e2', length: 226, flare: 50, pleats: 8 }),
        coat({ color: '#8fa9d8', length: 2, lapel: false, open: 22, pattern: knit('#8fa9d8', 5) }),
        bag({ color: '#e9b4a4', side: 1 }),
        earrings(),
      ],
    }),
  },
  {
    id: 'female-summer',
    sex: 'female',
    season: '夏季',
    remark: '一条白色长裙，去花田里等一场日落',
    draw: card('lavender', {
      pose: 'hip',
      style: 'waves',
      hair: hairs.chestnut,
      wear: [
        heels('#c98a5a'),
        dress({ color: '#fdf7ee', length: 240, flare: 54, belt: '#b98257' }),
        hat({ color: '#ecd6ac', kind: 'bucket' }),
        bouquet({ colors: ['#b9a2ee', '#fff3e2', '#9a80dc'] }),
      ],
    }),
  },
  {
    id: 'female-autumn',
    sex: 'female',
    season: '秋季',
    remark: '墨绿短外套配格纹半裙，复古得刚刚好',
    draw: card('boulevard', {
      pose: 'carry',
      style: 'bob',
      hair: hairs.chestnut,
      skin: skins.fair,
      wear: [
        heels('#5a3b32'),
        polo(cream),
        skirt({ color: '#a8744f', length: 246, flare: 44, pattern: check('#5f3d2c', { gap: 30 }) }),
        coat({ color: '#3f6357', length: 8, open: 22 }),
        hat({ color: '#7c4034' }),
        coffee(),
      ],
    }),
  },
  {
    id: 'female-winter',
    sex: 'female',
    season: '冬季',
    remark: '红大衣配奶白围巾，冬夜里最暖的一笔',
    draw: card('snowfall', {
      pose: 'hip',
      style: 'waves',
      hair: hairs.brown,
      skin: skins.fair,
      wear: [
        boots('#3a2c30'),
        polo(cream),
        trousers({ color: '#f1e6d6', cut: 'wide' }),
        coat({ color: '#c23f45', length: 190 }),
        scarf({ color: '#fbf4ea' }),
        hat({ color: '#fbf4ea' }),
        bag({ color: '#4a3028' }),
      ],
    }),
  },
  {
    id: 'male-spring',
    sex: 'male',
    season: '春季',
    remark: '藏青开衫配米白长裤，清爽又有书卷气',
    draw: card('moonGate', {
      sex: 'male',
      pose: 'pocket',
      hair: hairs.black,
      wear: [
        loafers('#5a3b2c'),
        trousers({ color: '#e8dcc8' }),
        shirt('#f7f3ec', { tuck: true }),
        coat({ color: '#3d4c70', length: 20, lapel: false, open: 20, pattern: knit('#3d4c70', 5) }),
        glasses(),
      ],
    }),
  },
  {
    id: 'male-summer',
    sex: 'male',
    season: '夏季',
    remark: '条纹衫配亚麻短裤，吹海风正合适',
    draw: card('seaside', {
      sex: 'male',
      pose: 'walk',
      style: 'curls',
      skin: skins.tan,
      wear: [
        sneakers,
        trousers({ color: '#e9dfcc', length: 0.92 }),
        top({ color: '#f7f3ec', pattern: stripes('#3f6fa4', { gap: 16, width: 6 }) }),
        glasses({ tinted: true }),
      ],
    }),
  },
  {
    id: 'male-autumn',
    sex: 'male',
    season: '秋季',
    remark: '橄榄绿夹克叠高领，早晚温差也不怕',
    draw: card('boulevard', {
      sex: 'male',
      pose: 'carry',
      wear: [
        boots('#5a3b2c'),
        trousers({ color: '#44587a', denim: true }),
        polo(cream),
        coat({ color: '#6a7450', length: 26, open: 24 }),
        coffee(),
      ],
    }),
  },
  {
    id: 'male-winter',
    sex: 'male',
    season: '冬季',
    remark: '藏青长大衣，用一条红围巾提亮',
    draw: card('snowfall', {
      sex: 'male',
      pose: 'pocket',
      hair: hairs.black,
      skin: skins.fair,
      wear: [
        boots('#2d2a2e'),
        trousers({ color: '#8d8a92' }),
        polo(cream),
        coat({ color: '#323d5e', length: 190 }),
        scarf({ color: '#c23f45' }),
      ],
    }),
  },
];
