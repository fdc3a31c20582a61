import { photoAlbum } from '../../platform/photo-album/photoAlbum';
import type { AlbumOutcome } from '../../platform/photo-album/types';

export interface PhotoLibrarySaveResult {
  /** False when the browser could only show the picture. */
  saved: boolean;
  /** For the person. */
  message: string;
  mode: AlbumOutcome;
}

const ALBUM = 'NABROSCA';

const MESSAGES: Record<AlbumOutcome, string> = {
  'native-bridge': '图片已保存到系统相册',
  'web-download': '已开始下载图片，请在浏览器下载列表中查看。',
  'web-open': '浏览器已打开图片地址，请手动保存到本地。',
};

/** Saves a picture of the service on this device. Fails with a message for the person. */
export async function saveImageToPhotoLibrary({
  url,
  filename = `nabrosca-${Date.now()}.jpg`,
}: {
  url: string | null | undefined;
  filename?: string;
}): Promise<PhotoLibrarySaveResult> {
  if (!url) throw new Error('当前没有可保存的图片地址');
  const mode = await photoAlbum.save({ url, album: ALBUM, filename });
  return { saved: mode !== 'web-open', message: MESSAGES[mode], mode };
}
