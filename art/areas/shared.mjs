// Pictures that screens of several areas show.
import { backdrop, chevron, line, panel, png, robotGif, spare } from '../pictures.mjs';

export const table = 'sharedAssets';
/**
 * Equal back arrows keep a key per screen, so one can change without the others.
 * `outfitCanvasBack` is larger, 34 by 56 instead of 20 by 36, and sets its own stroke width.
 */
export const pictures = {
  navBack: chevron('left', { size: [20, 36] }),
  navClose: line('x'),
  communityOutfitBack: chevron('left', { size: [20, 36] }),
  aiHistoryBack: spare(chevron('left', { size: [20, 36] })),
  aiLookConfirmBackground: spare(panel({ size: [686, 900], radius: 40, fill: '#ffffff', to: '#fff6ec' })),
  outfitCanvasBack: png(chevron('left', { size: [34, 56], width: 5 })),
  outfitCanvasNextArrow: png(line('arrow-right', { size: 72, color: '#ffffff', width: 2.2 })),
  aiMatchingLoading: robotGif({ size: [60, 50] }),
  privacyBackground: spare(backdrop('violet', { size: [600, 400] })),
};
