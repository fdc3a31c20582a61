// AI home, weather and chat.
import { inset, svg } from '../kit/core.mjs';
import { mascot } from '../kit/mascot.mjs';
import {
  backdrop,
  chevron,
  cutout,
  disc,
  glow,
  line,
  look,
  panel,
  png,
  robot,
  robotGif,
  same,
  shape,
  spare,
  spark,
  weather,
} from '../pictures.mjs';

const violet = '#6d4bf9';
const ellipse = (color, size) => spare(glow({ size, color }));
const blob = (tone) => spare(backdrop(tone, { size: [600, 600] }));
const suggestion = { size: 56, radius: 16, scale: 1.2 };

const askAvatar = () =>
  svg(
    [0, 0, 96, 96],
    `<circle cx="48" cy="48" r="48" fill="#ece5ff"/>${inset(mascot({ crop: 'head' }), 12, 20, 72, 59)}`,
  );
const temperatureCurve = () =>
  svg(
    [0, 0, 750, 240],
    `<defs><linearGradient id="air" x2="0" y2="1"><stop stop-color="#f4a94e" stop-opacity=".35"/><stop offset="1" stop-color="#f4a94e" stop-opacity="0"/></linearGradient></defs><path d="M0 150C90 150 120 90 210 84S350 40 420 52S560 130 640 126S720 150 750 156V240H0Z" fill="url(#air)"/><path d="M0 150C90 150 120 90 210 84S350 40 420 52S560 130 640 126S720 150 750 156" fill="none" stroke="#f4a94e" stroke-width="5" stroke-linecap="round"/><circle cx="420" cy="52" r="10" fill="#fff" stroke="#f4a94e" stroke-width="5"/>`,
  );

export const table = 'aiAssets';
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
  homeLocation: png(line('map-pin', { size: 32 })),
  homeCard01: look('camelCoat', { size: [600, 800], tone: 'warm' }),
  homeCard02: look('garden', { size: [600, 800], tone: 'violet' }),
  homeCard03: look('breton', { size: [600, 800], tone: 'mint' }),
  homeCard04: look('office', { size: [600, 800], tone: 'rose' }),
  homeShare: line('share-2', { size: 54 }),
  homeLike: png(line('thumbs-up', { size: 34 })),
  homeDislike: png(line('thumbs-down', { size: 34 })),
  homeSwipeLike: spare(png(disc('heart', { size: 160, ground: '#ff646a' }))),
  homeInputSpark: spark({ size: 32, color: violet }),
  homeInputAvatar: robot({ size: [94, 86], crop: 'head' }),
  homeVoiceAvatar: robotGif({ size: [94, 112] }),
  homeVoiceButtonAvatar: spare(png(askAvatar, { size: 96 })),
  homeSceneArrow: line('chevron-down', { size: 32 }),
  homeRecommendBadge: spare(disc('sparkles', { ground: violet })),
  homeBackgroundImage: backdrop('warm'),
  homeInputBackground: spare(panel({ size: [686, 112], radius: 56 })),
  homeCardPanel: spare(panel({ size: [600, 800], radius: 48 })),
  homeOrb: spare(glow({ color: '#b9a6ff' })),
  homeSendButton: png(disc('arrow-up', { size: 64, ground: violet, width: 2.2 })),

  // Chat
  chatBack: chevron('left', { size: [20, 36] }),
  chatHistory: line('history'),
  chatActionNew: spare(line('message-square-plus')),
  chatActionVideo: line('video', { size: 40 }),
  chatActionPhoto: line('image', { size: 40 }),
  chatActionImport: spare(line('import')),
  chatActionUpload: spare(line('upload')),
  chatHoldExpand: line('maximize-2', { size: 40 }),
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
  chatSuggestionHint: line('lightbulb', { size: 36, color: violet }),
  chatSuggestionTravel: disc('luggage', { ...suggestion, ground: '#52a9d8' }),
  chatSuggestionCommute: disc('briefcase-business', { ...suggestion, ground: '#8b74f4' }),
  chatSuggestionDate: disc('heart', { ...suggestion, ground: '#f2807a' }),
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
  chatGeneratingOutfit: line('shirt', { size: 24, color: violet, width: 2 }),
  chatTryOnSelectedCheck: shape(
    '<path d="M2 7L7.6 12L18 2" fill="none" stroke="#ffffff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>',
    { size: [20, 14] },
  ),

  // Weather
  weatherChevronLeft: chevron('left', { size: [20, 36] }),
  weatherTemperatureCurve: png(temperatureCurve, { size: [750, 240] }),
  weatherSunCloud: weather('cloudyDay', { size: 200 }),
  weatherSunny: weather('sunny'),
  weatherRain: weather('rain'),
  weatherCloud: weather('cloudy'),
  weatherHanger: png(line('hanger', { size: 72, color: '#f4a94e' })),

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
