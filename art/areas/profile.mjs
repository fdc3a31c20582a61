// Profile, personal data and settings.
import { place, svg } from '../kit/core.mjs';
import { hanger } from '../kit/hanging.mjs';
import { memberCard, sparkle } from '../kit/scenes.mjs';
import { chevron, disc, emblem, line, look, panel, person, png, shape, spare } from '../pictures.mjs';

/** A hanger that waits for clothes. */
const emptyRail = () =>
  svg(
    [0, 0, 200, 200],
    `<circle cx="100" cy="100" r="88" fill="#f8efe4"/><path d="M20 58H180" stroke="#d9b88a" stroke-width="7" stroke-linecap="round"/><path d="M22 56.4H178" stroke="#f6e3c4" stroke-width="2" stroke-linecap="round"/><ellipse cx="106" cy="154" rx="50" ry="6" fill="#7a4a2c" opacity=".14" filter="url(#b3)"/>${place(hanger(), 100, 116, 1, -4)}${place(sparkle(9, '#f0a047'), 160, 94)}${place(sparkle(6, '#a58bf7'), 42, 148)}`,
  );
/** Stands for whoever has chosen no picture, woman or man. */
const anybody = () =>
  svg(
    [0, 0, 160, 160],
    '<linearGradient id="ground" x2="0" y2="1"><stop stop-color="#f7cb97"/><stop offset="1" stop-color="#eaa04d"/></linearGradient><rect width="160" height="160" fill="url(#ground)"/><circle cx="80" cy="63" r="28" fill="#fff9f4"/><ellipse cx="80" cy="146" rx="54" ry="46" fill="#fff9f4"/>',
  );
/**
 * For the icons at the top of the profile: 48 in size, with the colour left to the default of
 * `line`.
 */
const header = (name) => png(line(name, { size: 48 }));
/**
 * Coloured tile of an action. The size of 56 is also that of `hint`, so tiles from both helpers
 * line up in one row.
 */
const action = (name, hue) => png(emblem(name, { size: 56, hue }));
/**
 * Meant for the upload hints but used for `actionWardrobeIcon` as well. Both this wrapping in
 * `spare` and the radius of 17 therefore reach beyond the hints: a change made for them also
 * changes that action.
 */
const hint = (name, ground) => spare(png(disc(name, { size: 56, ground, radius: 17 })));
/**
 * One look for the rows of personal data and of the settings, sixteen icons in all. The chevrons
 * at the end of such rows do not come from here; they are smaller, at 32, and lighter.
 */
const row = (name) => png(line(name, { size: 40, color: '#6c6763' }));
/**
 * The circle has a radius of 24 in a grid of 48, so it touches all four edges, and it is stored at
 * 16, a third of that. `color` goes into the markup as it is, so it has to be a colour that SVG
 * understands. Online and offline differ in nothing but this value.
 */
const dot = (color) =>
  spare(shape(`<circle cx="24" cy="24" r="24" fill="${color}"/>`, { size: 16, grid: [48, 48] }));

export const table = 'profileAssets';
/**
 * `anybody` and `emptyRail` are passed uncalled, and their sizes of 160 and 200 repeat the boxes
 * they draw. `avatar` can be declared opaque because its first rectangle covers the whole box.
 * `vipCard` states 714 by 218 twice, once for the drawing and once for the stored picture; both
 * must change together. Its title and note are part of the image, so new wording or another
 * language needs a new picture. The back arrows of the details and the settings are separate
 * entries with equal options, as are their chevrons, so a change to one leaves the other as it
 * was.
 */
export const pictures = {
  avatar: png(anybody, { size: 160, opaque: true }),
  vipBadge: spare(disc('crown', { ground: '#f4a94e' })),
  vipCard: png(() => memberCard({ size: [714, 218], title: '衣橱会员', note: '专属搭配 · 无限试穿' }), {
    size: [714, 218],
  }),
  headerEditIcon: png(line('pencil', { size: 28 })),
  headerBellIcon: header('bell'),
  headerHistoryIcon: spare(header('history')),
  headerSettingsIcon: header('settings'),

  // Upload hints
  uploadBadgeGiftIcon: hint('gift', '#f2807a'),
  uploadMetaIcon: hint('shirt', '#f4a94e'),
  uploadProgressThumbIcon: hint('sparkles', '#8b74f4'),
  uploadHintIcon1: hint('camera', '#52a9d8'),
  uploadHintIcon2: hint('image', '#58b58c'),
  uploadHeroCard: spare(look('garden', { size: [400, 300], zoom: 1.6 })),

  // Actions and lists
  actionWardrobeIcon: hint('wardrobe', '#f4a94e'),
  actionDnaIcon: action('figure', 'violet'),
  actionStatsIcon: action('chart', 'blue'),
  actionMallIcon: action('bag', 'coral'),
  actionCalendarIcon: action('calendar', 'green'),
  filterChevronIcon: spare(chevron('down', { size: [24, 14] })),
  emptyHistoryIcon: png(emptyRail, { size: 200 }),
  lookEditIcon: spare(png(line('pencil-line'))),

  // Personal data
  detailsBackIcon: png(chevron('left', { size: [20, 36] })),
  detailsEditIcon: png(line('pencil', { size: 28 })),
  detailsGenderIcon: row('venus-and-mars'),
  detailsBirthdayIcon: row('cake'),
  detailsRegionIcon: row('map-pin'),
  detailsHeightIcon: row('ruler'),
  detailsWeightIcon: row('weight'),
  detailsStyleIcon: row('shirt'),
  detailsChevronIcon: png(line('chevron-right', { size: 32, color: '#b5aea7' })),
  detailsDnaIllustration: spare(person('avatarFemale')),

  // Extras
  statsChart: spare(line('chart-column')),
  wardrobeArrow: spare(line('chevron-right')),
  suggestionIcon: spare(line('lightbulb')),
  suggestionArrow: spare(line('arrow-right')),
  menuMallIcon: spare(line('shopping-bag')),

  // Settings
  settingsAppIcon: row('smartphone'),
  settingsAccountSecurityIcon: row('shield-check'),
  settingsGuardianIcon: row('baby'),
  teenModeGuardianIcon: png(emblem('shield', { size: 200, radius: 24 })),
  settingsAboutIcon: row('info'),
  settingsDeactivateIcon: row('user-round-x'),
  settingsUserAgreementIcon: row('file-text'),
  settingsGuideIcon: row('book-open'),
  settingsPrivacyIcon: row('lock-keyhole'),
  settingsAiTermsIcon: row('bot'),
  settingsPermissionIcon: row('key-round'),
  settingsBackIcon: png(chevron('left', { size: [20, 36] })),
  settingsChevron: png(line('chevron-right', { size: 32, color: '#b5aea7' })),

  // Wardrobe cards
  wardrobeCardSun: spare(panel({ size: [320, 200], fill: '#fff1e0' })),
  wardrobeCardKids: spare(panel({ size: [320, 200], fill: '#e2f3ea' })),
  wardrobeCardAdd: spare(panel({ size: [320, 200], fill: '#f3efff' })),
  wardrobeIconSun: spare(line('sun')),
  wardrobeIconKids: spare(line('baby')),
  statusOnline: dot('#58b58c'),
  statusOffline: dot('#b5aea7'),
  addIcon: spare(line('plus')),
};
