// Profile, personal data and settings.
import { memberCard } from '../kit/scenes.mjs';
import { avatar, chevron, disc, line, look, panel, person, png, shape, spare } from '../pictures.mjs';

const header = (name) => png(line(name, { size: 48 }));
const action = (name, ground) => png(disc(name, { size: 56, ground, radius: 17, scale: 1.2 }));
const row = (name) => png(line(name, { size: 40, color: '#6c6763' }));
const dot = (color) =>
  spare(shape(`<circle cx="24" cy="24" r="24" fill="${color}"/>`, { size: 16, grid: [48, 48] }));

export const table = 'profileAssets';
export const pictures = {
  avatar: avatar('blossom', { size: 160 }),
  vipBadge: spare(disc('crown', { ground: '#f4a94e' })),
  vipCard: png(() => memberCard({ title: '衣橱会员', note: '专属搭配 · 无限试穿' }), { size: [690, 218] }),
  headerEditIcon: png(line('pencil', { size: 28 })),
  headerBellIcon: header('bell'),
  headerHistoryIcon: spare(header('history')),
  headerSettingsIcon: header('settings'),

  // Upload hints
  uploadBadgeGiftIcon: spare(action('gift', '#f2807a')),
  uploadMetaIcon: spare(action('shirt', '#f4a94e')),
  uploadProgressThumbIcon: spare(action('sparkles', '#8b74f4')),
  uploadHintIcon1: spare(action('camera', '#52a9d8')),
  uploadHintIcon2: spare(action('image', '#58b58c')),
  uploadHeroCard: spare(look('garden', { size: [400, 300], zoom: 1.6 })),

  // Actions and lists
  actionWardrobeIcon: spare(action('wardrobe', '#f4a94e')),
  actionDnaIcon: action('person-standing', '#8b74f4'),
  actionStatsIcon: action('chart-pie', '#52a9d8'),
  actionMallIcon: action('shopping-bag', '#f2807a'),
  actionCalendarIcon: action('calendar-days', '#58b58c'),
  filterChevronIcon: spare(chevron('down', { size: [24, 14] })),
  emptyHistoryIcon: png(line('hanger', { size: 160, color: '#d9cec4', width: 1.1 })),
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
  teenModeGuardianIcon: png(disc('shield-check', { size: 200, ground: '#f4a94e' })),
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
