/*
 * Drives the back key's handler on a fresh app for routes entered under a given tab, and checks
 * where it lands.
 */
import { expect, test } from 'vitest';
import { createApp } from '../coordinator/app';
import { handleHardwareBack } from './back';

// The handler passes no tab, so the landing route must light its own: 'about' under 'home' ends
// with 'profile' lit.
test.each([
  ['dnaProfile', 'wardrobe', 'profile', 'profile'],
  ['about', 'home', 'profile', 'profile'],
  ['communityOutfitCalendarWeek', 'community', 'communityFeed', 'community'],
  ['communityPostDetail', 'home', 'communityFeed', 'community'],
  ['clothesWardrobeAdd', 'home', 'clothesHome', 'wardrobe'],
] as const)('back from %s under the tab %s ends on %s with its own tab lit', (from, tab, screen, lit) => {
  const app = createApp();
  app.navigate(from, { tab });
  handleHardwareBack(app);
  expect(app.cells.get()).toMatchObject({ currentScreen: screen, activeBottomTab: lit });
});
