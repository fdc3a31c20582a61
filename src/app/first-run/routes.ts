/*
 * Maps the first-run route names to their scenes. The startup scene is imported directly, the
 * others through a dynamic import, and going back from a guide leads to quick sign-in.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { StartupScene } from './StartupScene';

const guide = scenesOf(() => import('./guideScenes'));

export const firstRunRoutes = {
  authStartup: { scene: StartupScene },
  authSplash: { scene: guide('GreetingScene') },
  authGuide1: { scene: guide('GuideOneScene'), back: 'authQuickLogin' },
  authGuide2: { scene: guide('GuideTwoScene'), back: 'authQuickLogin' },
  authGuide3: { scene: guide('GuideThreeScene'), back: 'authQuickLogin' },
} satisfies Routes;
