// Start-up, guide and sign-in.
import { inset, place, svg } from '../kit/core.mjs';
import { appIcon, wordmark } from '../kit/logo.mjs';
import { outfits } from '../kit/outfits.mjs';
import { picture } from '../kit/people.mjs';
import { page, sparkle } from '../kit/scenes.mjs';
import {
  backdrop,
  button,
  chevron,
  disc,
  glow,
  line,
  logo,
  look,
  panel,
  png,
  shape,
  spare,
  spark,
} from '../pictures.mjs';

const guideLook = { size: [352, 388] };
const stageLook = { size: [288, 384] };
const badge = { size: 86, radius: 15 };
const social = { size: 88 };
const gender = { size: [60, 80] };
const tip = { size: 68, color: '#d98e3c', width: 1.5 };
const dot = (size, color) =>
  spare(shape(`<circle cx="24" cy="24" r="24" fill="${color}"/>`, { size, grid: [48, 48] }));
const closet = (color) => spare(line('wardrobe', { size: 120, color }));
const gallery = (outfit, tone) => spare(look(outfit, { tone }));

const faceFrame = shape(
  '<path d="M6 86V46A40 40 0 0 1 46 6H86M334 6H374A40 40 0 0 1 414 46V86M414 434V474A40 40 0 0 1 374 514H334M86 514H46A40 40 0 0 1 6 474V434" fill="none" stroke="#f4a94e" stroke-width="8" stroke-linecap="round"/><ellipse cx="210" cy="250" rx="140" ry="180" fill="none" stroke="#f4a94e" stroke-width="3" stroke-dasharray="10 12"/>',
  { size: [420, 520] },
);

/** A pattern with a code's corners; it holds no address. */
const qrCode = shape(
  `${[
    [0, 0],
    [18, 0],
    [0, 18],
  ]
    .map(
      ([x, y]) =>
        `<rect x="${x + 0.5}" y="${y + 0.5}" width="6" height="6" fill="none" stroke="#0f0e11"/><rect x="${x + 2}" y="${y + 2}" width="3" height="3" fill="#0f0e11"/>`,
    )
    .join('')}${Array.from({ length: 25 * 25 }, (_, i) => [i % 25, Math.floor(i / 25)])
    .filter(
      ([x, y]) =>
        !((x < 8 && y < 8) || (x > 16 && y < 8) || (x < 8 && y > 16)) &&
        (x * x * 7 + y * 13 + x * y * 5) % 11 < 5,
    )
    .map(([x, y]) => `<rect x="${x}" y="${y}" width="1" height="1" fill="#0f0e11"/>`)
    .join('')}`,
  { size: 350, grid: [25, 25] },
);

/** The first picture of the app. Its skip mark lies under the screen's skip spot, which draws nothing itself. */
const startup = () =>
  svg(
    [0, 0, 750, 1624],
    `${inset(page({ tone: 'warm' }), 0, 0, 750, 1624)}<circle cx="375" cy="760" r="300" fill="#fff" opacity=".5"/>${place(sparkle(26, '#f4a94e'), 128, 470)}${place(sparkle(16, '#a58bf7'), 640, 560)}${inset(picture(outfits.camelCoat), 205, 400, 340, 742)}${inset(appIcon(), 315, 1218, 120, 120)}${inset(wordmark(), 203, 1364, 344, 66)}<text x="375" y="1490" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="28" letter-spacing="6" fill="#7d6a5a">让智能走进时尚</text><rect x="606" y="76" width="108" height="56" rx="28" fill="#0f0e11" opacity=".28"/><text x="660" y="113" text-anchor="middle" font-family="Noto Sans CJK SC" font-size="26" fill="#fff">跳过</text>`,
  );

export const singles = {
  startupPicture: png(startup, { size: [750, 1624], opaque: true }),
};

export const table = 'authAssets';
export const pictures = {
  splash: {
    background: panel({ size: [750, 1624], radius: 0, fill: '#fff0de', to: '#fffaf5' }),
    backgroundNew: backdrop('warm'),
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
    look1: look('camelCoat', guideLook),
    look2: look('garden', { ...guideLook, tone: 'violet' }),
    look3: look('breton', { ...guideLook, tone: 'sky' }),
    look4: look('blazer', { ...guideLook, tone: 'mint' }),
    look5: look('autumn', { ...guideLook, tone: 'rose' }),
    icon1: png(disc('shirt', { size: 56, ground: '#f4a94e' })),
    icon2: png(disc('sparkles', { size: 56, ground: '#8b74f4' })),
    icon3: png(disc('camera', { size: 56, ground: '#52a9d8' })),
    icon4: png(disc('calendar-days', { size: 56, ground: '#58b58c' })),
    icon5: png(disc('heart', { size: 56, ground: '#f2807a' })),
    arrowRight: png(line('arrow-right', { size: 26, width: 2.2 })),
    genderMaleSelected: png(disc('mars', { ...gender, ground: '#52a9d8' })),
    genderMaleUnselected: png(disc('mars', { ...gender, ground: '#d5cdc4' })),
    genderFemaleSelected: png(disc('venus', { ...gender, ground: '#f2807a' })),
    genderFemaleUnselected: png(disc('venus', { ...gender, ground: '#d5cdc4' })),
  },
  guideTwo: {
    lookLeft: look('office', { ...stageLook, tone: 'violet' }),
    lookCenter: look('pleats', { ...stageLook, tone: 'warm' }),
    lookRight: look('weekend', { ...stageLook, tone: 'mint' }),
    iconProfile: png(disc('user-round', { ...badge, ground: '#f4a94e' })),
    iconStorage: png(disc('wardrobe', { ...badge, ground: '#8b74f4' })),
    iconCustomize: png(disc('wand-sparkles', { ...badge, ground: '#f2807a' })),
    iconSearch: png(disc('search', { ...badge, ground: '#52a9d8' })),
    buttonStart: button('立即体验', { size: [430, 108] }),
    tapGesture: png(line('pointer', { size: 72, color: '#f4a94e' })),
  },
  quick: {
    background: backdrop('warm'),
    backgroundNew: backdrop('amber'),
    buttonLogin: spare(button('登录')),
    phoneEdit: spare(png(line('pencil-line'))),
    socialWechat: png(disc('message-circle', { ...social, ground: '#2fc067' })),
    socialWechatNew: png(disc('message-circle-more', { ...social, ground: '#2fc067' })),
    socialAlipay: png(disc('wallet', { ...social, ground: '#1f7cf0' })),
    socialDouyin: png(disc('music-2', { ...social, ground: '#17151c' })),
    socialScan: png(disc('qr-code', { ...social, ground: '#f4a94e' })),
    socialApple: png(disc('apple', { ...social, ground: '#17151c' })),
    socialAppleNew: png(disc('apple', { ...social, ground: '#0f0e11' })),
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
    topBackground: panel({ size: [750, 176], radius: 0, fill: '#ffffff' }),
    background: panel({ size: [750, 1624], radius: 0, fill: '#fff0de', to: '#fffaf5' }),
    qr: png(qrCode),
    overlay: shape(
      '<defs><linearGradient id="beam" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#f4a94e" stop-opacity="0"/><stop offset="1" stop-color="#f4a94e" stop-opacity="0.45"/></linearGradient></defs><rect width="360" height="185" fill="url(#beam)"/><rect y="185" width="360" height="4" rx="2" fill="#f4a94e"/>',
      { size: [360, 189] },
    ),
    qrBorder: shape(
      '<path d="M4 70V34A30 30 0 0 1 34 4H70M430 4H466A30 30 0 0 1 496 34V70M496 430V466A30 30 0 0 1 466 496H430M70 496H34A30 30 0 0 1 4 466V430" fill="none" stroke="#f4a94e" stroke-width="8" stroke-linecap="round"/>',
      { size: [500, 500] },
    ),
    backIcon: chevron('left', { size: [20, 36] }),
  },
  face: {
    frame: faceFrame,
    tipLight: line('sun', tip),
    tipFrame: line('scan-face', tip),
    tipAlign: line('smartphone', tip),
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
