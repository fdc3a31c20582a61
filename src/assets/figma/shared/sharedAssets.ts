// Drawn by `npm run art`: change art/areas instead.
import * as bitmaps from './bitmaps';
import * as drawings from './drawings';

export const sharedAssets = {
  navBack: drawings.navBack,
  navClose: drawings.navClose,
  communityOutfitBack: drawings.communityOutfitBack,
  aiHistoryBack: drawings.aiHistoryBack,
  aiLookConfirmBackground: drawings.aiLookConfirmBackground,
  outfitCanvasBack: bitmaps.outfitCanvasBack,
  outfitCanvasNextArrow: bitmaps.outfitCanvasNextArrow,
  aiMatchingLoading: bitmaps.aiMatchingLoading,
  privacyBackground: bitmaps.privacyBackground,
} as const;
