import type { WardrobeGarment } from '../api/wardrobe';

/** The cut-out where there is one. */
export function resolveGarmentImageSource({ cutoutImageUrl, imageUrl, images }: WardrobeGarment) {
  const uri = cutoutImageUrl || imageUrl || images?.[0]?.url || images?.[0]?.path;
  return uri ? { uri } : undefined;
}
