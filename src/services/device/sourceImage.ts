import { imageTools } from '../../platform/images/imageTools';
import type { LoadedImage } from '../../platform/images/types';
import { attempt } from '../http/attempt';
import { HttpError } from '../http/errors';
import { isRemoteUri, stripUriSuffix } from './imageFile';

export type { LoadedImage, Pixels, Stamp } from '../../platform/images/types';

/** A new picture of one colour, or a clear one. */
export const createImage = imageTools.create;

export const createImageFromPixels = imageTools.fromPixels;

/** Loads a picture of the service or of the device for editing. Whoever calls disposes of it. */
export const loadSourceImage = async (address: string): Promise<LoadedImage> =>
  decodeImage(await fetchSourceImage(address));

/** The two halves of loading, for many pictures: they can all be fetched first, but not all held decoded. */
export async function fetchSourceImage(address: string): Promise<string | Blob> {
  const uri = stripUriSuffix(address);
  return isRemoteUri(uri) ? download(uri) : uri;
}

export const decodeImage = (source: string | Blob) => imageTools.load(source);

const download = (uri: string): Promise<Blob> =>
  attempt(async (signal) => {
    const response = await fetch(uri.replace(/^\/\//, 'https://'), { signal });
    if (response.ok) return response.blob();
    throw new HttpError(`Failed to download image: ${response.status}`, { statusCode: response.status });
  });
