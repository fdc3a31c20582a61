import { placeholder } from '../navigation/placeholder';
import type { Routes } from '../navigation/route';

export const garmentDetailRoutes = {
  clothesDetail: { scene: placeholder, tab: 'wardrobe', back: 'clothesHome' },
} satisfies Routes;
