import { files } from '../../platform/files/files';
import type { UploadFile } from './uploadFile';

export const IMAGE_MIME_BY_EXTENSION = new Map([
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['png', 'image/png'],
  ['webp', 'image/webp'],
  ['heic', 'image/heic'],
  ['heif', 'image/heif'],
]);

/** Their addresses hold the picture itself, or the browser's name for it. Nothing may be cut off or added. */
const isInMemory = (uri: string) => /^(data|blob):/i.test(uri);

/** On this device only: never to be sent as a garment's picture. */
export const isLocalOnlyImageUrl = (uri: string): boolean =>
  /^(file|content|ph|assets-library|data|blob):/i.test(uri);

/** A stored address, unless the service couldn't reach it. */
export const sanitizePersistedImageUrl = (uri: string | undefined): string | undefined =>
  uri && !isLocalOnlyImageUrl(uri) ? uri : undefined;

export const isRemoteUri = (uri: string): boolean => /^(https?:)?\/\//i.test(uri);

/** The address without its query and fragment. */
export function stripUriSuffix(uri: string): string {
  const address = uri.trim();
  return isInMemory(address) ? address : address.replace(/[?#].*$/s, '');
}

/** A bare path becomes a file's address. */
export function normalizeFileUri(uri: string): string {
  const address = stripUriSuffix(uri);
  if (!address) return uri;
  return isInMemory(address) || /^[a-z][a-z\d+.-]*:\/\//i.test(address) ? address : `file://${address}`;
}

export const stripExtension = (name: string) => name.replace(/\.[^.]+$/, '').trim();

/** `prefix` and the time stand in for a missing name. */
const buildFileName = (name: string, prefix: string, extension: string) =>
  `${stripExtension(name) || `${prefix}-${Date.now()}`}.${extension}`;

export const buildJpegFileName = (name: string | undefined, prefix: string): string =>
  buildFileName(name?.trim() ?? '', prefix, 'jpg');

/** The record of a file that a camera wrote, named after it. */
export function normalizeCapturedFile(path: string, fileSize: number, prefix: string): UploadFile {
  const uri = normalizeFileUri(path);
  const name = isInMemory(uri) ? '' : uri.slice(uri.lastIndexOf('/') + 1).trim();
  const ending = name.includes('.') ? name.slice(name.lastIndexOf('.') + 1).toLowerCase() : '';
  const extension = IMAGE_MIME_BY_EXTENSION.has(ending) ? ending : 'jpg';
  return {
    uri,
    name: buildFileName(name, prefix, extension),
    type: IMAGE_MIME_BY_EXTENSION.get(extension) ?? 'image/jpeg',
    fileSize,
  };
}

/** In bytes: as given, else measured; undefined when the file can't be read. */
export async function resolveFileSize(uri: string, fileSize?: number): Promise<number | undefined> {
  return fileSize && fileSize > 0 ? fileSize : (await files.size(normalizeFileUri(uri))) || undefined;
}
