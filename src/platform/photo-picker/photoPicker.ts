import { launchCamera, launchImageLibrary } from 'react-native-image-picker';
import type { PhotoPicker } from './types';

const photo = { mediaType: 'photo', quality: 0.9 } as const;

export const photoPicker: PhotoPicker = {
  openLibrary: () => launchImageLibrary({ ...photo, selectionLimit: 1 }),
  openCamera: () => launchCamera({ ...photo, cameraType: 'back', saveToPhotos: false }),
};
