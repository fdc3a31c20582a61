import { readFile } from 'node:fs/promises';
import type { FilePart } from '../../platform/http/types';

/** For tests: one of the local service's own photos, as a file to upload. */
export async function readPhoto(path: string): Promise<FilePart> {
  const content = await readFile(`local-service/pictures/${path}`, 'base64');
  return { uri: `data:image/jpeg;base64,${content}`, name: 'photo.jpg', type: 'image/jpeg' };
}

export const isPicture = async (address: string | undefined) =>
  (await fetch(address ?? '')).headers.get('content-type')?.startsWith('image/');
