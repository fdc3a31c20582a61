// Drawn by `npm run art`: change art/areas instead.
import { bitmap } from '../../imageSource';
import outfitCanvasBackFile from './outfit-canvas-back.png';
import outfitCanvasNextArrowFile from './outfit-canvas-next-arrow.png';
import aiMatchingLoadingFile from './ai-matching-loading.gif';
import privacyBackgroundFile from './privacy-background.jpg';

export const outfitCanvasBack = /* @__PURE__ */ bitmap(outfitCanvasBackFile, 51, 84);
export const outfitCanvasNextArrow = /* @__PURE__ */ bitmap(outfitCanvasNextArrowFile, 108, 108);
export const aiMatchingLoading = /* @__PURE__ */ bitmap(aiMatchingLoadingFile, 90, 75);
export const privacyBackground = /* @__PURE__ */ bitmap(privacyBackgroundFile, 200, 133);
