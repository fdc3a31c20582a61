/*
 * Maps the AI routes to their scenes, whose modules come through dynamic imports. Most entries
 * spread one shared pair of scenes and add their own tab or way back.
 */
import { abandonUpload } from '../garment-capture/back';
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';

const home = scenesOf(() => import('./AiHomeScene'))('AiHomeScene');
const weather = scenesOf(() => import('./AiWeatherScene'))('AiWeatherScene');

const conversation = scenesOf(() => import('./AiChatScene'))('AiChatScene');

/** Routes without a screen of their own show this too. */
const aiView = { scene: home, conversation };

/**
 * `back` is a route name or a function, as with abandonUpload; `satisfies` checks entries yet
 * keeps their exact keys.
 */
export const aiRoutes = {
  ai: { ...aiView, tab: 'home' },
  aiWeatherDetail: { scene: weather, back: 'ai', inAddress: false },
  clothesUploadTip: { ...aiView, tab: 'wardrobe', back: abandonUpload },
  iotCalendarMonth: { ...aiView, back: 'ai', inAddress: false },
  iotCalendarWeek: { ...aiView, back: 'ai', inAddress: false },
} satisfies Routes;
