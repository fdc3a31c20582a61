import type { Image } from 'react-native-nitro-image';
import { files } from '../files/files';
import type { SavedImage } from './types';

/** Into a new file of the phone's cache folder, which the next start of the app clears. */
export async function saveImage(image: Image, format: 'jpg' | 'png', quality?: number): Promise<SavedImage> {
  try {
    const uri = `file://${await image.saveToTemporaryFileAsync(format, quality)}`;
    const size = await files.size(uri);
    if (!size) throw new Error('The saved picture is empty');
    return { uri, size };
  } catch (cause) {
    throw new Error('图片保存失败，请检查手机存储空间后重试', { cause });
  }
}
