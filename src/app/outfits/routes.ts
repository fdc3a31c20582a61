/*
 * Maps the outfit screens to their scenes, bottom tabs and ways back, loading the scenes in three
 * groups through dynamic imports.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { requestCanvasExit } from './back';

// The form comes with the canvas, so that it is there the moment that the picture is.
const canvas = scenesOf(() => import('./canvasScenes'));
const record = scenesOf(() => import('./recordScenes'));
const looks = scenesOf(() => import('./aiLookScenes'));

export const outfitsRoutes = {
  clothesOutfitCanvas: { scene: canvas('OutfitCanvasScene'), tab: 'wardrobe', back: requestCanvasExit },
  communityOutfitEdit: { scene: canvas('OutfitEditScene'), back: 'clothesOutfitCanvas' },
  communityOutfitRecord: {
    scene: record('OutfitRecordScene'),
    tab: 'community',
    // Read at the moment of going back, since the record screen may have been opened from
    // different calendars. A copy that succeeds there leads to the same place.
    back: ({ cells }) => cells.get().calendarOrigin,
  },
  communityCreatedOutfits: {
    scene: record('CreatedOutfitsScene'),
    tab: 'community',
    back: 'communityOutfitRecord',
  },
  clothesAiOutfit: { scene: looks('AiOutfitScene'), tab: 'wardrobe', back: 'clothesDetail' },
  clothesAiOutfitList: { scene: looks('AiOutfitListScene'), tab: 'wardrobe', back: 'clothesAiOutfit' },
} satisfies Routes;
