// Start-up, guide and sign-in.
import { code, corners, faceFrame, genderCard, tap } from '../auth/marks.mjs';
import { greeting, startup } from '../auth/pages.mjs';
import { inset, svg } from '../kit/core.mjs';
import { garment } from '../kit/garments.mjs';
import { appIcon, wordmark } from '../kit/logo.mjs';
import { outfits } from '../kit/outfits.mjs';
import { branches, lamp, mirror, rail, stool } from '../kit/studio.mjs';
import {
  backdrop,
  button,
  chevron,
  disc,
  emblem,
  glow,
  line,
  logo,
  look,
  panel,
  png,
  same,
  shape,
  shot,
  spare,
  spark,
} from '../pictures.mjs';

// These looks are seen upright first and then as wide cards: what counts stands in the middle, clothes beside it.
const guideLook = { size: [466, 388], view: [210, -104, 570] };
/**
 * Upright, at 3 to 4, where `guideLook` is wider than it is tall. It is spread first in the three
 * `guideTwo` looks, so a key written after it wins; that is how `look5` replaces the `view` of
 * `guideLook` without touching the other four.
 */
const stageLook = { size: [288, 384], view: [210, -70, 985] };
/**
 * Spread before `hue` in three of the four emblems, so they differ in symbol and colour but not in
 * size. `iconProfile` passes it bare and takes the default hue of `emblem`.
 */
const badge = { size: 86 };
/** Close enough to be told apart on a small badge. */
const piece = (kind, color) =>
  png(() => svg([0, 0, 56, 56], inset(garment(kind, { color }, { square: true }), -4, -3, 64, 64)), {
    size: 56,
  });
/**
 * One set of options for the seven discs in `quick`, which differ by symbol alone. The discs in
 * `login` do not use it: they set their own ground or keep the defaults, so a change here leaves
 * them as they are.
 */
const social = { size: 88, color: '#3b3632', ground: '#f5efe8' };
/**
 * The chosen and unchosen cards of one person get the same outfit, colours and size and differ
 * only by the flag. Swapping one for the other therefore causes no jump in layout.
 */
const gender = (who, colors, chosen) => png(() => genderCard(who, colors, chosen), { size: [326, 146] });
/**
 * The order matters, since both names are taken by position: `blossom` goes to the woman's card
 * and `shirt` to the man's. The same outfits appear in the `quick` gallery as `look08` and
 * `look09`, so a change to either outfit shows in both places.
 */
const [woman, man] = [outfits.blossom, outfits.shirt];
/**
 * Two colours for each card, the paler one first, handed to `genderCard` as a pair. The table
 * matches `rose` with `woman` and `sky` with `man`.
 */
const [rose, sky] = [
  ['#ffe4dc', '#f9bfb0'],
  ['#dcebfb', '#aecdf0'],
];
/**
 * Keeps the three hints of the `face` group alike in size, colour and weight; each adds only its
 * icon's name.
 */
const tip = { size: 80, color: '#e28e2f', width: 1.5 };
/**
 * A radius of 24 fills the 48-unit grid from edge to edge, so `size` is the dot's real diameter:
 * `dot(40, …)` is 40 across. The path of the circle never needs to change for another size.
 */
const dot = (size, color) =>
  spare(shape(`<circle cx="24" cy="24" r="24" fill="${color}"/>`, { size, grid: [48, 48] }));
/**
 * Makes `wardrobe2` to `wardrobe5`, which differ only in colour. `wardrobe1` is written out
 * because it takes the default colour and is wrapped in `png`; a new size has to be set in both
 * places.
 */
const closet = (color) => spare(line('wardrobe', { size: 120, color }));
/**
 * The fifteen gallery looks draw on twelve outfits. `camelCoat`, `pleats` and `garden` come twice,
 * each time with another tone: `pleats` stands on mint in `look02` and on amber in `look14`. Keep
 * the tones apart when reusing an outfit, or two entries become the same picture.
 */
const gallery = (outfit, tone) => spare(look(outfit, { tone }));

/**
 * Kept out of the table and listed by `readArea` under these keys. The start-up picture has the
 * same 750 by 1624 size as the full-page backgrounds in `splash` and `scan`.
 */
export const singles = {
  startupPicture: png(startup, { size: [750, 1624], opaque: true }),
  wordmarkPicture: png(wordmark, { size: [630, 132] }),
};

export const table = 'authAssets';
/**
 * This table is grouped, so a picture's name joins group and key: `guide` and `look1` give
 * `guideLook1`. That is why `quick.background` points to `guideBackground`, and why `scan` and
 * `face` can both hold a `backIcon`. Joined names must stay unique, because `find` stops at the
 * first match: a key `twoLookLeft` in `guide` would hide `guideTwo.lookLeft`. In `scan` the
 * overlay is as wide as the code, 338, and its height of 189 is a 185 fade plus a line of 4. The
 * code's view box adds a margin of 2.6 around 29 units.
 */
export const pictures = {
  splash: {
    background: panel({ size: [750, 1624], radius: 0, fill: '#fff0de', to: '#fffaf5' }),
    backgroundNew: png(greeting, { size: [750, 1624], opaque: true }),
    wardrobe1: spare(png(line('wardrobe', { size: 120 }))),
    wardrobe2: closet('#f4a94e'),
    wardrobe3: closet('#a58bf7'),
    wardrobe4: closet('#58b58c'),
    wardrobe5: closet('#f2807a'),
    dotLarge: dot(40, '#f4bd7e'),
    dotMedium: dot(28, '#b9a6ff'),
    dotSmall: dot(16, '#ffd0b8'),
    dotSmallAlt: dot(16, '#a9d9c2'),
    brandLogo: png(appIcon, { size: 72 }),
    headingShadow: png(glow({ size: [292, 30], color: '#f4a94e', strength: 0.7 }), { soft: true }),
    headingBadge: png(spark({ size: 46 })),
    subheadingBadge: png(spark({ size: 36, color: '#a58bf7' })),
  },
  guide: {
    background: backdrop('warm'),
    look1: shot('leather', {
      ...guideLook,
      behind: rail(-304, ['#e9dccb', '#8fae9c', '#f0a99b', '#b9a6dc', '#e8b07a'], { top: 120 }),
      beside: branches(512, { height: 470 }),
    }),
    look2: shot('garden', {
      ...guideLook,
      tone: 'violet',
      behind: rail(446, ['#f6e7d8', '#e9b7a4', '#8fa6c4', '#f7f1e8'], { top: 110 }),
      beside: branches(-72, { height: 440, color: '#c3a27a' }),
    }),
    look3: shot('breton', {
      ...guideLook,
      tone: 'sky',
      behind: mirror(520, { top: 40 }),
      beside: lamp(-66, 40, 50),
    }),
    look4: shot('blazer', {
      ...guideLook,
      tone: 'mint',
      behind: rail(-256, ['#cdb592', '#f7f1e8', '#7f8fae', '#a9bba4'], { top: 116 }),
      beside: lamp(500, 60, 54),
    }),
    look5: shot('autumn', {
      ...guideLook,
      // Higher, so that the wide card keeps the beret.
      view: [210, -168, 570],
      tone: 'rose',
      behind: rail(446, ['#b5473f', '#e8b07a', '#8a6a5c', '#f4ece0'], { top: 112 }),
      beside: branches(-78, { height: 450 }),
    }),
    // In the list each look has a piece of it at its side: 4, 3, 1, 2, 5.
    icon1: piece('blazer', '#46557c'),
    icon2: piece('wide', '#e8dcc8'),
    icon3: piece('coat', '#6b4532'),
    icon4: piece('dress', '#f0a99b'),
    icon5: piece('beret', '#b5473f'),
    arrowRight: png(line('arrow-right', { size: 26, width: 2.2 })),
    genderMaleSelected: gender(man, sky, true),
    genderMaleUnselected: gender(man, sky, false),
    genderFemaleSelected: gender(woman, rose, true),
    genderFemaleUnselected: gender(woman, rose, false),
  },
  guideTwo: {
    lookLeft: shot('office', { ...stageLook, tone: 'violet', beside: branches(-30, { height: 360 }) }),
    lookCenter: shot('pleats', { ...stageLook, behind: mirror(486), beside: stool(-56) + lamp(-40, 40, 50) }),
    lookRight: shot('weekend', {
      ...stageLook,
      tone: 'mint',
      behind: rail(356, ['#d98f5c', '#f4ece0', '#6d7f96', '#a9b8a4']),
    }),
    iconProfile: png(emblem('person', badge)),
    iconStorage: png(emblem('wardrobe', { ...badge, hue: 'violet' })),
    iconCustomize: png(emblem('wand', { ...badge, hue: 'coral' })),
    iconSearch: png(emblem('search', { ...badge, hue: 'blue' })),
    buttonStart: button('立即体验', { size: [430, 108] }),
    tapGesture: png(shape(tap(), { size: 72, grid: [24, 24] })),
  },
  quick: {
    background: same('guideBackground'),
    backgroundNew: backdrop('amber'),
    buttonLogin: spare(button('登录')),
    phoneEdit: spare(png(line('pencil-line'))),
    socialWechat: png(disc('message-circle', social)),
    socialWechatNew: png(disc('message-circle-more', social)),
    socialAlipay: png(disc('wallet', social)),
    socialDouyin: png(disc('music-2', social)),
    socialScan: png(disc('qr-code', social)),
    socialApple: png(disc('apple', social)),
    socialAppleNew: png(disc('apple', social)),
    look01: gallery('camelCoat', 'warm'),
    look02: gallery('pleats', 'mint'),
    look03: gallery('garden', 'rose'),
    look04: gallery('breton', 'sky'),
    look05: gallery('autumn', 'amber'),
    look06: gallery('winter', 'violet'),
    look07: gallery('office', 'sand'),
    look08: gallery('blossom', 'sage'),
    look09: gallery('shirt', 'warm'),
    look10: gallery('blazer', 'mint'),
    look11: gallery('weekend', 'rose'),
    look12: gallery('longCoat', 'sky'),
    look13: gallery('camelCoat', 'violet'),
    look14: gallery('pleats', 'amber'),
    look15: gallery('garden', 'sage'),
  },
  login: {
    logo: logo(),
    inputBackground: spare(panel({ size: [630, 98], radius: 49, fill: '#f7f3ee' })),
    accountIcon: spare(line('user-round')),
    lockIcon: spare(line('lock-keyhole')),
    eyeIcon: spare(line('eye-off')),
    divider: spare(shape('<path d="M1 0V40" stroke="#ddd3c8" stroke-width="2"/>', { size: [2, 40] })),
    socialWechat: spare(png(disc('message-circle', { ground: '#2fc067' }))),
    socialAlipay: spare(disc('wallet', { ground: '#1f7cf0' })),
    socialApple: spare(png(disc('apple'))),
  },
  scan: {
    topBackground: shape(
      '<defs><linearGradient id="veil" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#ffffff" stop-opacity="0.86"/><stop offset="1" stop-color="#ffffff" stop-opacity="0"/></linearGradient></defs><rect width="750" height="176" fill="url(#veil)"/>',
      { size: [750, 176] },
    ),
    background: panel({ size: [750, 1624], radius: 0, fill: '#fff0de', to: '#fffaf5' }),
    qr: png(() => svg([-2.6, -2.6, 34.2, 34.2], code()), { size: 338 }),
    overlay: shape(
      '<defs><linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#f0a047" stop-opacity="0"/><stop offset="1" stop-color="#f0a047" stop-opacity="0.32"/></linearGradient></defs><rect width="338" height="185" fill="url(#beam)"/><rect y="185" width="338" height="4" rx="2" fill="#f0a047"/>',
      { size: [338, 189] },
    ),
    qrBorder: shape(corners([470, 470], { radius: 46, arm: 92, width: 7 }), { size: 470 }),
    backIcon: chevron('left', { size: [20, 36] }),
  },
  face: {
    frame: shape(faceFrame([420, 520]), { size: [420, 520] }),
    tipLight: line('sun', tip),
    tipFrame: line('scan-face', tip),
    tipAlign: line('sparkles', tip),
    backIcon: chevron('left', { size: [20, 36] }),
  },
  form: {
    inputBackground: panel({ size: [630, 98], radius: 49, fill: '#f7f3ee' }),
    codeInputBackground: panel({ size: [409, 98], radius: 49, fill: '#f7f3ee' }),
    codeButtonBackground: panel({ size: [192, 86], radius: 43, fill: '#fff1e0', edge: '#f4bd7e' }),
    phoneArrow: chevron('down', { size: [12, 6], width: 1.4 }),
    phoneDivider: shape('<path d="M1 0V40" stroke="#ddd3c8" stroke-width="2"/>', { size: [2, 40] }),
    eyeIcon: line('eye', { size: 40, color: '#8d8a92' }),
  },
};
