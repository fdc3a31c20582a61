import { type Asset, launchCamera, launchImageLibrary } from 'react-native-image-picker';
import type { PhotoAsset, PhotoPicker, PickerResponse } from './types';

const photo = { mediaType: 'photo', quality: 0.9 } as const;

export const photoPicker: PhotoPicker = {
  openLibrary: async () => nameJpegs(await launchImageLibrary({ ...photo, selectionLimit: 1 })),
  openCamera: async () =>
    nameJpegs(await launchCamera({ ...photo, cameraType: 'back', saveToPhotos: false })),
};

const nameJpegs = (response: PickerResponse & { assets?: Asset[] }): PickerResponse => ({
  ...response,
  assets: response.assets?.map(nameJpeg),
});

/**
 * For the quality above, Android's picker writes every photo but a PNG anew as JPEG, and leaves its old name and
 * type. A photo that the phone can't decode has no width and stays as it was.
 */
function nameJpeg(asset: Asset): PhotoAsset {
  const { fileName, type, width = 0 } = asset;
  if (type === 'image/png' || width <= 0) return asset;
  return { ...asset, type: 'image/jpeg', fileName: fileName?.replace(/(\.[^.]*)?$/, '.jpg') };
}
