import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';

const editor = scenesOf(() => import('./PictureEditorScene'));

export const pictureEditorRoutes = {
  // The screen takes the back key itself, and asks before it follows this row.
  clothesImageEditor: { scene: editor('PictureEditorScene'), tab: 'wardrobe', back: 'clothesDetail' },
} satisfies Routes;
