import { imageTools } from '../../platform/images/imageTools';
import type { LoadedImage } from '../../platform/images/types';
import { buildJpegFileName, normalizeFileUri, resolveFileSize } from './imageFile';
import type { UploadFile } from './uploadFile';

/** The file as it would be sent, and whether it may go up unchanged. One of unknown length may not. */
export async function measureUpload(file: UploadFile, maxBytes: number) {
  const uri = normalizeFileUri(file.uri);
  if (!imageTools.shrinksUploads) return { file: { ...file, uri }, isReady: true };
  const fileSize = await resolveFileSize(uri, file.fileSize);
  return { file: { ...file, uri, fileSize }, isReady: fileSize !== undefined && fileSize <= maxBytes };
}

/** The picture as a JPEG file, ready for an upload. `prefix` and the time stand in for a missing name. */
export async function saveJpegUpload(
  image: LoadedImage,
  { quality, name, prefix }: { quality: number; name?: string; prefix: string },
): Promise<UploadFile> {
  const { uri, size } = await image.saveJpeg(quality);
  return { uri, name: buildJpegFileName(name, prefix), type: 'image/jpeg', fileSize: size };
}

export const tooLargeMessage = (maxBytes: number): string =>
  `照片处理后仍超过${Math.floor(maxBytes / 1_048_576)}M，请重新拍摄或裁剪后再试`;
