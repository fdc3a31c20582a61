import { wardrobeClothesAssets as pictures } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../assets/imageSource';

/** A look that the stylist suggests. */
export interface AiOutfitRecommendation {
  key: string;
  /** The occasion, such as "通勤". */
  sceneLabel: string;
  title?: string;
  description: string;
  /** What a try-on of the look wears: ids, or a text such as "12,15". */
  garmentIds?: readonly number[] | string;
  /** What an outfit made from the look starts with on the canvas. */
  garments?: readonly { garmentId: number | string }[];
  coverImage?: ImageSource;
  garmentImages?: readonly ImageSource[];
  saveDisabled?: boolean;
  tryOnDisabled?: boolean;
}

/** They stand in wherever no looks are given. The cards' frames take top, trousers, shoes, then what goes with them. */
export const defaultAiOutfitRecommendations: readonly AiOutfitRecommendation[] = [
  {
    key: 'party-air',
    sceneLabel: '聚会',
    description: '体感 20℃+ 微风，薄衫配长裤刚好',
    garmentIds: [101, 108, 205],
    coverImage: pictures.aiOutfitBlouse,
    garmentImages: [
      pictures.aiOutfitThumbnail,
      pictures.aiOutfitHeels,
      pictures.aiOutfitLook4,
      pictures.aiOutfitHero,
      pictures.aiOutfitNecklace,
    ],
  },
  {
    key: 'commute-soft',
    sceneLabel: '通勤',
    description: '室内外温差明显时，轻薄上装配直筒裤更稳妥',
    garmentIds: [101, 118, 230],
    coverImage: pictures.aiOutfitShirt,
    garmentImages: [
      pictures.aiOutfitTrousers,
      pictures.aiOutfitLoafers,
      pictures.topItem5,
      pictures.topItem4,
      pictures.aiOutfitWatch,
    ],
  },
  {
    key: 'citywalk-clean',
    sceneLabel: '逛街',
    description: '上身保持轻盈，下身留足活动空间，久走也不累',
    garmentIds: [101, 132, 241],
    coverImage: pictures.aiOutfitLook3,
    garmentImages: [
      pictures.topItem1,
      pictures.aiOutfitLook1,
      pictures.topItem3,
      pictures.aiOutfitHero,
      pictures.aiOutfitLook4,
    ],
  },
];
