import { placeholder } from '../navigation/placeholder';
import type { Routes } from '../navigation/route';

export const outfitsRoutes = {
  clothesOutfitCanvas: { scene: placeholder, tab: 'wardrobe', back: 'clothesHome' },
  clothesAiOutfit: { scene: placeholder, tab: 'wardrobe', back: 'clothesDetail' },
  clothesAiOutfitList: { scene: placeholder, tab: 'wardrobe', back: 'clothesAiOutfit' },
  communityOutfitRecord: {
    scene: placeholder,
    tab: 'community',
    back: ({ cells }) => cells.get().calendarOrigin,
  },
  communityCreatedOutfits: { scene: placeholder, tab: 'community', back: 'communityOutfitRecord' },
  communityOutfitEdit: { scene: placeholder, back: 'clothesOutfitCanvas' },
} satisfies Routes;
