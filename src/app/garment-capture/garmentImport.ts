import type { FilePart } from '../../platform/http/types';
import { uploadWardrobeGarment, type WardrobeGarment } from '../../services/api/wardrobe';
import { HttpError } from '../../services/http/errors';
import { currentSession, ensureSession } from '../../services/http/tokenStore';
import { pause } from '../../services/pause';

const CAMERA_ATTEMPTS = 4;

/** The phone may still be writing a photo when it hands it over, and longer after each failure. */
const waitForWardrobeUploadRetry = (attempt: number) => pause(attempt === 0 ? 240 : 320 * (attempt + 1));

const passingTrouble =
  /network request failed|network error|stream closed|open failed|unable to open|file|uri/i;

/** Whether the same upload may succeed the next time. */
export function shouldRetryWardrobeUpload(error: unknown): boolean {
  if (error instanceof Error && passingTrouble.test(error.message)) return true;
  return error instanceof HttpError && (!error.statusCode || error.statusCode >= 500);
}

/** Imports a picture. One that was just taken gets several attempts. */
export async function uploadWardrobeGarmentWithRetry(
  file: FilePart & { needCutout?: boolean },
  source: string,
): Promise<WardrobeGarment> {
  if (source !== 'camera') return uploadWardrobeGarment(file);
  const session = currentSession();
  for (let attempt = 0; ; attempt += 1) {
    await waitForWardrobeUploadRetry(attempt);
    ensureSession(session);
    try {
      return await uploadWardrobeGarment(file);
    } catch (error) {
      if (attempt === CAMERA_ATTEMPTS - 1 || !shouldRetryWardrobeUpload(error)) throw error;
    }
  }
}
