import type { GarmentPictures, WardrobeGarment } from '../api/wardrobe';
import { sanitizePersistedImageUrl } from '../device/imageFile';

/** The cut-out where there is one. */
export function resolveGarmentImageSource(garment: GarmentPictures) {
  const { cutoutImageUrl, imageUrl, cutoutImagePath, imagePath, images } = garment;
  const uri =
    cutoutImageUrl || imageUrl || images?.[0]?.url || cutoutImagePath || imagePath || images?.[0]?.path;
  return uri ? { uri } : undefined;
}

/** The picture that a try-on is given. */
export const resolveTryOnImageUrl = ({ cutoutImageUrl, imageUrl }: WardrobeGarment) =>
  sanitizePersistedImageUrl(cutoutImageUrl) ?? sanitizePersistedImageUrl(imageUrl);
