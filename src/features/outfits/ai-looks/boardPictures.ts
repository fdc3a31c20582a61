import { wardrobeClothesAssets as pictures } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import type { AiOutfitRecommendation } from '../../../widgets/ai-looks/looks';

const STOCK_PICTURES = [
  pictures.aiOutfitLook3,
  pictures.aiOutfitThumbnail,
  pictures.aiOutfitLook1,
  pictures.aiOutfitLook4,
  pictures.aiOutfitHero,
];

/** The five pictures of a look's board. A look that can't fill it shows stock pictures only. */
export function getRecommendationImages({
  coverImage,
  garmentImages = [],
}: AiOutfitRecommendation): ImageSource[] {
  const own = coverImage ? [coverImage, ...garmentImages] : garmentImages;
  return own.length < STOCK_PICTURES.length ? STOCK_PICTURES : own.slice(0, STOCK_PICTURES.length);
}
