// Account security, body avatar, the profile's dialogs and the old hardware wardrobe pages.
import { corners, faceFrame } from '../auth/marks.mjs';
import { cardSize, invitation } from '../avatar/invitation.mjs';
import {
  bodyOutline,
  clearOutline,
  closeUp,
  standIn,
  tryOnButton,
  unevenLight,
  wholeBody,
} from '../avatar/photos.mjs';
import { appIcon } from '../kit/logo.mjs';
import { avatar, button, chevron, disc, emblem, glow, line, panel, png, shape, spare } from '../pictures.mjs';

/**
 * Shared by the offline closet and the grey arrow of the result page.
 */
const grey = '#8d8a92';
/**
 * Keeps the six icons of the body measurements in one size and colour.
 */
const metric = (name) => line(name, { size: 40, color: '#6d5cb0' });
/**
 * An ellipse seen as a flat ring, with `size` as its width. The height is 0.3 of that, the ratio
 * of the 200 by 60 grid, so the shape scales evenly: 260 gives 260 by 78, and the stroke grows
 * from 3 to 3.9. Changing the factor or the grid alone would break that match. With half its
 * stroke the ellipse reaches 98.5 and 28.5 from the middle, just inside the grid.
 */
const ring = (size) =>
  spare(
    shape('<ellipse cx="100" cy="30" rx="97" ry="27" fill="none" stroke="#b9a6ff" stroke-width="3"/>', {
      size: [size, size * 0.3],
      grid: [200, 60],
    }),
  );
/**
 * One object serves the shoulder, belly and leg lines, so all three share the same direction:
 * level from the left, then a short rise to the right. A line that needs another bend needs a
 * shape of its own.
 */
const pointer = spare(
  shape('<path d="M2 10H90L118 2" fill="none" stroke="#b9a6ff" stroke-width="2"/>', { size: [120, 12] }),
);
/**
 * Backgrounds of a whole page: square corners, since they reach the edges, and one size for the
 * three pages that differ only in fill.
 */
const page = (fill) => spare(panel({ size: [750, 1624], radius: 0, fill }));
/**
 * The three face tips receive this very object, not copies. To change a single tip, give it its
 * own options; a change here moves all three.
 */
const tip = { size: 68, color: '#e28e2f', width: 1.5 };
/**
 * Upright counterpart of a rule: at x 1 with a width of 2 the stroke fills the box from side to
 * side.
 */
const divider = shape('<path d="M1 0V40" stroke="#ddd3c8" stroke-width="2"/>', { size: [2, 40] });
/**
 * Passes one size to both the drawing function and `png`, so a picture is composed for the
 * proportions in which it is stored, such as 232 by 233 for the second tip. The arrow function is
 * needed to hand over that size; drawings that take no size, such as `bodyOutline`, go to `png`
 * directly.
 */
const photo = (draw, size) => png(() => draw(size), { size, opaque: true });

export const table = 'profileExtraAssets';
/**
 * Several numbers below depend on each other. The capture frame is 592 by 1068, moved in by 24 and
 * stored at 640 by 1116, which leaves 24 on each side; change these together. In `accountFlow` the
 * radii 47, 49 and 43 are half of the heights 94, 98 and 86, which gives the fields fully round
 * ends. The invitation takes its size from `cardSize`, exported beside its drawing, so the two
 * stay in step. `appIcon` is wrapped in a function here because it needs an option.
 */
export const pictures = {
  account: {
    phoneIcon: line('smartphone', { size: 40 }),
    lockIcon: line('lock-keyhole', { size: 40 }),
    biometricIcon: line('scan-face', { size: 40 }),
  },
  about: {
    background: page('#fff6ec'),
    panel: spare(panel({ size: [686, 400] })),
    appIcon: png(() => appIcon({ round: false }), { size: 160, opaque: true }),
    updateIcon: png(line('circle-arrow-up', { size: 40 })),
  },
  dnaGuide: {
    tip1: photo(wholeBody, [260, 260]),
    tip2: photo(clearOutline, [232, 233]),
    tip3: photo(closeUp, [151, 151]),
    tip3Background: photo(unevenLight, [151, 151]),
    tip2Icon: spare(line('focus')),
    tip3Overlay: spare(panel({ size: [151, 151], radius: 12, fill: '#0f0e11' })),
  },
  dnaCapture: {
    // Clear of the edge, where white would melt into the page.
    frame: shape(
      `<g transform="translate(24 24)">${corners([592, 1068], { color: '#ffffff', width: 6, radius: 18, arm: 90 })}</g>`,
      { size: [640, 1116] },
    ),
    body: png(bodyOutline, { size: [382, 888] }),
  },
  dnaResult: {
    model: png(standIn, { size: [403, 880] }),
    topIcon: line('sparkles', { size: 40, color: '#6d4bf9' }),
    ring1: ring(200),
    ring2: ring(260),
    ring3: ring(320),
    ring4: ring(380),
    statsBackground: spare(panel({ size: [686, 300], fill: '#f3efff' })),
    iconHeight: metric('ruler'),
    iconWeight: metric('weight'),
    iconMetric: metric('hanger'),
    iconChest: metric('shirt'),
    iconWaist: metric('move-horizontal'),
    iconHip: metric('trousers'),
    aiTryOnIcon: spare(line('wand-sparkles')),
    aiTryOnButton: png(tryOnButton, { size: [198, 76] }),
    shareIcon: spare(line('share-2')),
    backgroundIcon: spare(line('image')),
    editIcon: line('pencil-line', { size: 36 }),
    metricResetIcon: line('rotate-ccw', { size: 36 }),
    avatarBadgeIcon: disc('camera', { size: 40 }),
    avatarRegenerateIcon: png(line('refresh-cw', { size: 40 })),
    avatarConfirmIcon: png(line('check', { size: 40, color: '#ffffff', width: 2.2 })),
    avatarRegenerateSubmitButton: button('重新生成', { size: [430, 96] }),
    backIcon: chevron('left', { size: [20, 36] }),
    moreIcon: line('ellipsis'),
    iconArrowLight: spare(line('chevron-right', { color: '#ffffff' })),
    iconArrowGray: spare(line('chevron-right', { color: grey })),
    lineShoulder: pointer,
    lineBelly: pointer,
    lineLeg: pointer,
    skinArrow: spare(line('chevron-down')),
    labelArrow: spare(line('chevron-right')),
    tagPanel: spare(panel({ size: [320, 200], fill: '#f3efff' })),
    tagAdd: spare(line('plus')),
  },
  wardrobe: {
    listCardOnline: spare(panel({ size: [686, 180], fill: '#e2f3ea' })),
    listCardOffline: spare(panel({ size: [686, 180], fill: '#f1eeea' })),
    closetOnline: spare(line('wardrobe', { color: '#58b58c' })),
    closetOffline: spare(line('wardrobe', { color: grey })),
    listArrow: spare(line('chevron-right')),
    detailBackground: page('#e2f3ea'),
    detailIllustration: spare(line('wardrobe', { size: 200 })),
    detailArrow: spare(line('arrow-right')),
    detailDropdown: spare(line('chevron-down')),
  },
  member: {
    avatar1: spare(avatar('pleats')),
    avatar2: spare(avatar('shirt', { tone: 'sky' })),
    avatar3: spare(avatar('autumn', { tone: 'mint' })),
    avatar4: spare(avatar('blazer', { tone: 'rose' })),
    arrow: spare(line('chevron-right')),
  },
  modals: {
    dnaUploadCard: png(invitation, { size: cardSize }),
    dnaUploadBackground: spare(panel({ size: [651, 797] })),
    dnaUploadIcon: emblem('figure', { size: [152, 156], hue: 'violet' }),
    wardrobeAddBackground: panel({ size: [600, 348], radius: 40, fill: '#fff1e0', to: '#ffffff' }),
    wardrobeAddVector: panel({ size: [56, 56], radius: 20, fill: '#ffe3bf', to: '#fbcf98' }),
    wardrobeAddScanIcon: line('scan-line', { size: 56 }),
    wardrobeAddIdIcon: line('id-card', { size: 56 }),
    wardrobeUnbindBackground: spare(panel({ size: [651, 500] })),
    wardrobeLocationBackground: panel({ size: [640, 900], radius: 40, fill: '#fff1e0', to: '#ffffff' }),
  },
  wardrobeBind: {
    background: page('#f3efff'),
    topBar: spare(panel({ size: [750, 176], radius: 0 })),
    stepBackground: spare(panel({ size: [686, 120], fill: '#f3efff' })),
    scanIcon: spare(line('scan-line')),
    wifiIcon: spare(line('wifi')),
    lockIcon: spare(line('lock')),
    eyeIcon: spare(line('view')),
    successArch: spare(glow({ size: [500, 300], color: '#a9d9c2' })),
    successCloset: spare(line('wardrobe', { size: 200, color: '#58b58c' })),
    successCheck: spare(png(disc('check', { ground: '#58b58c' }))),
    successMark1: spare(line('sparkle')),
    successMark2: spare(line('sparkles')),
    infoArrow: spare(line('chevron-right')),
    scanFrame: spare(shape(corners([500, 500]), { size: 500 })),
    lightIcon: spare(line('flashlight')),
    idIcon: spare(line('id-card')),
  },
  accountFlow: {
    inputBackground: panel({ size: [630, 94], radius: 47, fill: '#f7f3ee' }),
    phoneArrow: chevron('down', { size: [12, 6], width: 1.4 }),
    phoneDivider: divider,
    codeInputBackground: panel({ size: [409, 98], radius: 49, fill: '#f7f3ee' }),
    codeButtonBackground: panel({ size: [192, 86], radius: 43, fill: '#fff1e0', edge: '#f4bd7e' }),
    eyeIcon: spare(line('eye-closed')),
    faceFrame: shape(faceFrame([380, 380]), { size: 380 }),
    faceCheck: disc('check', { size: 24, ground: '#f0a047', width: 3 }),
    faceTipLight: line('sun', tip),
    faceTipFrame: line('scan-face', tip),
    faceTipAlign: line('smartphone', tip),
  },
};
