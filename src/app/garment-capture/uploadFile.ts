/*
 * Rebuilds a picked file's address, name and type so that the three fit together, filling gaps in
 * one from the others.
 */
import { IMAGE_MIME_BY_EXTENSION, normalizeFileUri, stripExtension } from '../../services/device/imageFile';
import type { UploadFile } from '../../services/device/uploadFile';

const extensionOf = (name: string) =>
  name.includes('.') ? name.slice(name.lastIndexOf('.') + 1).toLowerCase() : '';

const extensionOfType = (type: string) =>
  type.trim().toLowerCase().replace('image/jpeg', 'jpg').replace('image/', '');

/** Name, type and address as the service can read them. `source` and the time stand in for a missing name. */
export function normalizeWardrobeUploadFile(file: UploadFile, source: string): UploadFile {
  const uri = normalizeFileUri(file.uri);
  const place = uri.slice(uri.lastIndexOf('/') + 1).trim();
  const fullName = file.name.trim() || place;
  // The first known ending wins: name, then address, then type. "shot" with 'image/png' becomes
  // "shot.png".
  const extension =
    [extensionOf(fullName), extensionOf(place), extensionOfType(file.type)].find((ending) =>
      IMAGE_MIME_BY_EXTENSION.has(ending),
    ) ?? (source === 'camera' ? 'jpg' : 'jpeg');
  const stem = stripExtension(fullName) || stripExtension(place) || `${source}-${Date.now()}`;
  // A given image type is kept even if the name's ending disagrees; otherwise the ending decides.
  const type = file.type.startsWith('image/') ? file.type : IMAGE_MIME_BY_EXTENSION.get(extension);
  return { ...file, uri, name: `${stem}.${extension}`, type: type ?? 'image/jpeg' };
}
