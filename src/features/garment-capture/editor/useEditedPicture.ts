import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { usePictureAspect } from '../../../services/device/usePictureAspect';
import type { LoadStatus } from '../../../services/loads/loadStatus';

/** Of a picture that can't be measured. */
const USUAL_ASPECT = 0.78;

export interface EditedPicture {
  source: ImageSource;
  /** Width by height. Crop ratios and dabs depend on it, so they wait while it is loading. */
  aspect: number;
  status: LoadStatus;
}

export function useEditedPicture(previewImage: { uri: string } | undefined): EditedPicture {
  const { status, aspect = USUAL_ASPECT } = usePictureAspect(previewImage?.uri);
  return { source: previewImage ?? wardrobeClothesAssets.topItem1, aspect, status };
}
