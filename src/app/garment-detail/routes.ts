import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { leaveGarmentDetail } from './back';

const detail = scenesOf(() => import('./ClothesDetailScene'));

export const garmentDetailRoutes = {
  clothesDetail: { scene: detail('ClothesDetailScene'), tab: 'wardrobe', back: leaveGarmentDetail },
} satisfies Routes;
