// Drawn by `npm run art`: change art/areas instead.
import * as bitmaps from './bitmaps';
import * as drawings from './drawings';

export const homeAssets = {
  tabBarBackground: drawings.tabBarBackground,
  tabHome: bitmaps.tabHome,
  tabHomeActive: bitmaps.tabHomeActive,
  tabAi: drawings.tabAi,
  tabAiActive: drawings.tabAiActive,
  tabNabro: bitmaps.tabNabro,
  tabWardrobe: bitmaps.tabWardrobe,
  tabWardrobeActive: bitmaps.tabWardrobeActive,
  tabCommunity: bitmaps.tabCommunity,
  tabCommunityActive: bitmaps.tabCommunityActive,
  tabDiscover: bitmaps.tabCommunity,
  tabDiscoverActive: bitmaps.tabCommunityActive,
  legacyTabCommunity: drawings.legacyTabCommunity,
  legacyTabCommunityActive: drawings.legacyTabCommunityActive,
  tabProfile: bitmaps.tabProfile,
  tabProfileActive: bitmaps.tabProfileActive,
} as const;
