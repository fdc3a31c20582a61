import { authAssets } from '../../assets/figma/auth/authAssets';
import type { ImageSource } from '../../assets/imageSource';

export type GenderKey = '0' | '1' | '2';

export function getGenderOptionImage(key: GenderKey, selected: boolean): ImageSource {
  const { guide } = authAssets;
  if (key === '1') return selected ? guide.genderMaleSelected : guide.genderMaleUnselected;
  return selected ? guide.genderFemaleSelected : guide.genderFemaleUnselected;
}
