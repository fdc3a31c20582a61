import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';

const detail = scenesOf(() => import('./ClothesDetailScene'));

export const garmentDetailRoutes = {
  clothesDetail: {
    scene: detail('ClothesDetailScene'),
    tab: 'wardrobe',
    back: ({ cells }) => cells.get().detailOrigin,
  },
} satisfies Routes;
