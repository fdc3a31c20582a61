import { placeholder } from '../navigation/placeholder';
import type { Routes } from '../navigation/route';

export const pictureEditorRoutes = {
  clothesImageEditor: { scene: placeholder, tab: 'wardrobe', back: 'clothesDetail' },
} satisfies Routes;
