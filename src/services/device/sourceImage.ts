import { imageTools } from '../../platform/images/imageTools';
import type { LoadedImage } from '../../platform/images/types';
import { requestTimeoutMs } from '../config';
import { HttpError, timeoutError, toHttpError } from '../http/errors';
import { isRemoteUri, stripUriSuffix } from './imageFile';

export type { LoadedImage, Pixels } from '../../platform/images/types';

/** A new picture of one colour, or a clear one. */
export const createImage = imageTools.create;

export const createImageFromPixels = imageTools.fromPixels;

/** Loads a picture of the service or of the device for editing. Whoever calls disposes of it. */
export async function loadSourceImage(address: string): Promise<LoadedImage> {
  const uri = stripUriSuffix(address);
  return imageTools.load(isRemoteUri(uri) ? await download(uri) : uri);
}

async function download(uri: string): Promise<Blob> {
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), requestTimeoutMs());
  try {
    const response = await fetch(uri.replace(/^\/\//, 'https://'), { signal: timeout.signal });
    if (!response.ok) {
      throw new HttpError(`Failed to download image: ${response.status}`, { statusCode: response.status });
    }
    return await response.blob();
  } catch (error) {
    throw timeout.signal.aborted ? timeoutError() : toHttpError(error);
  } finally {
    clearTimeout(timer);
  }
}
