import { imageTools } from '../../platform/images/imageTools';
import { JpegLadder, scaledSize } from './jpegLadder';
import { measureUpload, saveJpegUpload, tooLargeMessage } from './jpegUpload';
import type { UploadFile } from './uploadFile';

export const MAX_IMAGE_UPLOAD_BYTES = 10_485_760;
export const AI_CUTOUT_IMAGE_UPLOAD_BYTES = 3_145_728;

const SIZE_FACTORS = [1, 0.92, 0.84, 0.76, 0.68, 0.6];
const QUALITIES = [88, 80, 72, 64, 56, 48, 40];

/**
 * The picture itself when it is within `maxBytes`, else a JPEG file that is: the largest size that fits, in its
 * best quality. `source` names a file without a name.
 */
export async function ensureImageUploadUnder10MB(
  file: UploadFile,
  source: string,
  maxBytes = MAX_IMAGE_UPLOAD_BYTES,
): Promise<UploadFile> {
  const upload = await measureUpload(file, maxBytes);
  if (upload.isReady) return upload.file;

  const original = await imageTools.load(upload.file.uri);
  try {
    for (const factor of SIZE_FACTORS) {
      const { width, height } = scaledSize(original, factor, 1);
      const image = await original.copy(width, height);
      try {
        const fitting = await new JpegLadder(image, QUALITIES).firstWithin(maxBytes);
        if (fitting) {
          return await saveJpegUpload(image, { quality: fitting.quality, name: file.name, prefix: source });
        }
      } finally {
        image.dispose();
      }
    }
  } finally {
    original.dispose();
  }
  throw new Error(tooLargeMessage(maxBytes));
}
