// AI home, weather and chat.
import { guardianShield } from '../ai/guardian.mjs';
import { builtInLooks, cardSize } from '../ai/looks.mjs';
import { home, temperatureCurve } from '../ai/pages.mjs';
import { inset, svg } from '../kit/core.mjs';
import { hanger } from '../kit/hanging.mjs';
import { strokes } from '../kit/icons.mjs';
import { mascot } from '../kit/mascot.mjs';
import {
  backdrop,
  chevron,
  cutout,
  disc,
  emblem,
  glow,
  line,
  panel,
  png,
  robot,
  robotGif,
  same,
  shape,
  spare,
  spark,
  washed,
  weather,
} from '../pictures.mjs';

/**
 * The accent for sparks and discs in this table. The gradient in `send` has the id `violet` too,
 * but that is plain text inside the SVG and does not follow this value.
 */
const violet = '#6d4bf9';
/**
 * Takes the colour first and a single number for the size. The three backgrounds in the table each
 * use it four times, at 600, 400, 200 and 300, so a change to one set's sizes leaves it out of
 * step with the other two.
 */
const ellipse = (color, size) => spare(glow({ size, color }));
/**
 * Only the tone varies; the 600 by 600 size is fixed here. `chatBgTexture` calls `backdrop`
 * without a size instead and so gets that function's default.
 */
const blob = (tone) => spare(backdrop(tone, { size: [600, 600] }));
/**
 * The size comes from the module that draws the looks, so the four home cards are exported at the
 * measure they are drawn for. All four calls receive this same object.
 */
const card = { size: cardSize, opaque: true };
/**
 * Shared by the four large weather pictures. `homeWeather` shows the same `cloudyDay` scene as
 * `weatherSunCloud`, but with its own 78 by 68 size, so it does not follow a change made here.
 */
const hero = { size: 200 };

/**
 * The circle fills the 96-unit square, and the head's box is centred across it: 12 + 72 / 2 = 48.
 * Its top at 20 and height of 59 put the middle at 49.5, a little below the circle's own. Keep x
 * at (96 - width) / 2 if the head is resized.
 */
const askAvatar = () =>
  svg(
    [0, 0, 96, 96],
    `<circle cx="48" cy="48" r="48" fill="#ece5ff"/>${inset(mascot({ crop: 'head' }), 12, 20, 72, 59)}`,
  );
/** It lies on a photograph, so it brings its own ground. */
const share = shape(
  `<circle cx="24" cy="24" r="24" fill="#2a1f33" fill-opacity="0.28"/><path d="${strokes('share-2')}" transform="translate(11.4 11.8) scale(1.02)" fill="none" stroke="#ffffff" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  { size: 54, grid: [48, 48] },
);
/**
 * Drawn on a 48-unit grid and shown at 68, so lengths grow by about 1.42 and the 3.6 stroke comes
 * out near 5.1. The circle's radius of 24 touches all four edges, which leaves no room for a
 * shadow or an outer stroke. The arrow mirrors about x = 24, its wings 8.5 to each side.
 * `homeSendButton` wraps this in `png`, while `homeShare` uses its shape as it is.
 */
const send = shape(
  '<defs><linearGradient id="violet" x1="0.1" y1="0" x2="0.8" y2="1"><stop offset="0" stop-color="#9d7bff"/><stop offset="1" stop-color="#5f3bf0"/></linearGradient></defs><circle cx="24" cy="24" r="24" fill="url(#violet)"/><path d="M24 34V14.5M15.5 22.5L24 14L32.5 22.5" fill="none" stroke="#ffffff" stroke-width="3.6" stroke-linecap="round" stroke-linejoin="round"/>',
  { size: 68, grid: [48, 48] },
);

/**
 * These stand outside the table: `readArea` lists them separately, under the key given here, and
 * they take no part in alias lookups. The size repeats the view box inside `guardianShield`, so
 * keep the two in the same proportion when either changes.
 */
export const singles = {
  guardianBadge: png(guardianShield, { size: [304, 334] }),
};

/**
 * `readArea` hands this name on unchanged along with the table's groups.
 */
export const table = 'aiAssets';
/**
 * This table is flat: each value must carry a `kind`, or `groupsOf` would read the whole of it as
 * groups. Keys therefore serve as picture names unchanged. A `same` entry with a dot points into
 * another area, as `home.tabHome` does, and one without a dot stays here: `tabAiActive` leads to
 * `tabAi`. Such an entry owns no picture, so editing the target changes both. `tabDiscover` goes
 * straight to `home.tabCommunity`, not through the alias of its own name in that area. Renaming a
 * target makes `find` throw.
 */
export const pictures = {
  backgroundBlob: blob('warm'),
  backgroundEllipseLarge: ellipse('#f4bd7e', 600),
  backgroundEllipseLeft: ellipse('#b9a6ff', 400),
  backgroundEllipseSmall: ellipse('#ffd0b8', 200),
  backgroundEllipseMid: ellipse('#ffe3bf', 300),
  historyBackgroundBlob: blob('violet'),
  historyEllipseLarge: ellipse('#b9a6ff', 600),
  historyEllipseLeft: ellipse('#f4bd7e', 400),
  historyEllipseSmall: ellipse('#e5d6ff', 200),
  historyEllipseMid: ellipse('#dcd0ff', 300),
  historyDetailBackgroundBlob: blob('mint'),
  historyDetailEllipseLarge: ellipse('#a9d9c2', 600),
  historyDetailEllipseLeft: ellipse('#ffe2b8', 400),
  historyDetailEllipseSmall: ellipse('#a6c8f3', 200),
  historyDetailEllipseMid: ellipse('#e2f3ea', 300),

  // Intro
  introBubble: spare(panel({ size: [480, 160], fill: '#ffffff' })),
  introHighlight: spare(panel({ size: [240, 24], radius: 12, fill: '#ffd9a6' })),
  introRobot: spare(robot()),
  introRobotShadow: spare(glow({ size: [200, 40], color: '#4a2f6b', strength: 0.3 })),
  dialogueIcon: spare(line('message-circle')),
  inputIcon: spare(line('keyboard')),

  // History
  historyTabIcon: spare(line('history')),
  historyInputIcon: spare(line('pencil-line')),
  historyCameraIcon: spare(line('camera')),
  historyRowBackground: spare(panel({ size: [686, 120], fill: '#ffffff' })),
  historyExpandIcon: spare(line('chevron-down')),
  historyDetailBackIcon: same('shared.aiHistoryBack'),
  historyDetailLinkIcon: spare(line('link')),
  historyDetailLookImage: same('chatMascotSmall'),
  historyDetailItemOne: spare(cutout('blazer', { color: '#8b6f5c' })),
  historyDetailItemTwo: spare(cutout('wide', { color: '#e7dac6' })),
  historyDetailItemThree: spare(cutout('heel', { color: '#b23a48' })),
  lookConfirmBackground: same('shared.aiLookConfirmBackground'),

  // AI home
  homeWeather: weather('cloudyDay', { size: [78, 68] }),
  homeLocation: png(line('map-pin', { size: 48, width: 1.9 })),
  homeCard01: png(builtInLooks.moonGate, card),
  homeCard02: png(builtInLooks.seaside, card),
  homeCard03: png(builtInLooks.cafe, card),
  homeCard04: png(builtInLooks.city, card),
  homeShare: share,
  homeLike: png(line('thumbs-up', { size: 51, width: 1.9 })),
  homeDislike: png(line('thumbs-down', { size: 51, width: 1.9 })),
  homeSwipeLike: spare(png(disc('heart', { size: 160, ground: '#ff646a' }))),
  homeInputSpark: spark({ size: 32, color: violet }),
  homeInputAvatar: robot({ size: [94, 86], crop: 'head' }),
  homeVoiceAvatar: robotGif({ size: [94, 86] }),
  homeVoiceButtonAvatar: spare(png(askAvatar, { size: 96 })),
  homeSceneArrow: line('chevron-down', { size: 32 }),
  homeRecommendBadge: spare(disc('sparkles', { ground: violet })),
  homeBackgroundImage: png(home, { size: [750, 1624], opaque: true }),
  homeInputBackground: spare(panel({ size: [686, 112], radius: 56 })),
  homeCardPanel: spare(panel({ size: [600, 800], radius: 48 })),
  homeOrb: spare(glow({ color: '#b9a6ff' })),
  homeSendButton: png(send),

  // Chat
  chatBack: chevron('left', { size: [20, 36] }),
  chatHistory: line('history'),
  chatActionNew: spare(line('message-square-plus')),
  chatActionVideo: washed('video'),
  chatActionPhoto: washed('image'),
  chatActionImport: spare(line('import')),
  chatActionUpload: spare(line('upload')),
  chatHoldExpand: line('keyboard', { size: 40 }),
  chatVoiceMode: png(line('mic', { size: 58 })),
  chatHoldCameraBg: spare(panel({ size: 96, radius: 48, fill: '#f3efff' })),
  chatHoldCamera: spare(line('camera')),
  chatSendButton: line('arrow-up', { size: 46, color: '#ffffff', width: 2.2 }),
  chatEntryPhoto: spare(line('image')),
  chatEntryUpload: spare(line('upload')),
  chatMascotSmall: spare(robot({ size: [96, 80], crop: 'head' })),
  chatMascotLarge: spare(robot()),
  chatAssistantFigure: robot({ size: [240, 286] }),
  chatGreetingSparkLarge: spark({ size: 44 }),
  chatGreetingSparkSmall: spark({ size: 24, color: '#a58bf7' }),
  chatSuggestionHint: washed('lightbulb', { size: 36, color: '#e8912f' }),
  chatSuggestionTravel: emblem('suitcase', { hue: 'blue' }),
  chatSuggestionCommute: emblem('briefcase', { hue: 'violet' }),
  chatSuggestionDate: emblem('heart', { hue: 'coral' }),
  chatSuggestionArrow: line('chevron-right', { size: 32, color: '#8d8a92' }),
  chatBgTexture: spare(backdrop('violet')),
  chatWelcomeCardBg: spare(panel({ size: [686, 360], fill: '#f3efff', to: '#ffffff' })),
  chatAgentHintBg: spare(panel({ size: [480, 72], radius: 36, fill: '#f3efff' })),
  chatAgentHintStar: spare(spark()),
  chatAgentBadgeIcon: spare(disc('bot', { ground: violet })),
  chatAgentHintArrow: spare(line('chevron-right')),
  chatSparkle: spare(spark({ color: violet })),
  chatHiUnderline: spare(
    shape(
      '<path d="M4 12C50 2 110 2 156 10" fill="none" stroke="#f4a94e" stroke-width="6" stroke-linecap="round"/>',
      {
        size: [160, 16],
      },
    ),
  ),
  chatChevronDown: line('chevron-down', { size: 32, color: '#ffffff' }),
  chatRatioSelected: disc('check', { size: 40, ground: violet, width: 2.6 }),
  chatGeneratingOutfit: washed('shirt', { size: 24, width: 2 }),
  chatTryOnSelectedCheck: shape(
    '<path d="M2 7L7.6 12L18 2" fill="none" stroke="#ffffff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>',
    { size: [20, 14] },
  ),

  // Weather
  weatherChevronLeft: chevron('left', { size: [20, 36] }),
  weatherTemperatureCurve: png(temperatureCurve, { size: [750, 240] }),
  weatherSunCloud: weather('cloudyDay', hero),
  weatherSunny: weather('sunny', hero),
  weatherRain: weather('rain', hero),
  weatherCloud: weather('cloudy', hero),
  weatherHanger: png(() => svg([-68, -78, 136, 136], hanger()), { size: 64 }),

  // Tab bar
  tabBarBackground: same('home.tabBarBackground'),
  tabHome: same('home.tabHome'),
  tabHomeActive: same('home.tabHomeActive'),
  tabAi: spare(line('sparkles')),
  tabAiActive: same('tabAi'),
  tabWardrobe: same('home.tabWardrobe'),
  tabWardrobeActive: same('home.tabWardrobeActive'),
  tabCommunity: same('home.tabCommunity'),
  tabCommunityActive: same('home.tabCommunityActive'),
  tabDiscover: same('home.tabCommunity'),
  tabDiscoverActive: same('home.tabCommunityActive'),
  tabProfile: same('home.tabProfile'),
  tabProfileActive: same('home.tabProfileActive'),
};
