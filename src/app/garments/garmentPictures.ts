import type { GarmentPictures } from '../../services/api/wardrobe';
import { isRemoteUri } from '../../services/device/imageFile';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';

interface EditableImageTarget {
  uri: string;
  /** Which pair of fields an edited picture replaces. */
  kind: 'cutout' | 'original';
}

const isEditableLocalImageReference = (path = '') => /^(file:|content:|ph:|assets-library:|\/)/i.test(path);

const onDevice = (path?: string) => (isEditableLocalImageReference(path) ? path : undefined);

const addressOf = (pictures: GarmentPictures) => resolveGarmentImageSource(pictures)?.uri;

/** An address belongs into one of two fields, and empties the other. */
const sortAddress = (address: string) =>
  isRemoteUri(address) ? { url: address, path: undefined } : { url: undefined, path: address };

/** The cut-out where there is one, and of each picture the device's copy before the service's. */
export function resolveEditableGarmentImageTarget(garment: GarmentPictures): EditableImageTarget | undefined {
  const cutout = onDevice(garment.cutoutImagePath) || garment.cutoutImageUrl;
  if (cutout) return { uri: cutout, kind: 'cutout' };
  const original =
    onDevice(garment.imagePath) ||
    garment.imageUrl ||
    garment.images?.find(({ path }) => onDevice(path))?.path ||
    garment.images?.find(({ url }) => url)?.url;
  return original ? { uri: original, kind: 'original' } : undefined;
}

/** Puts an uploaded picture in the place of the one that was edited. Nothing when the reply names no picture. */
export function buildEditorSavedGarmentImagePatch(
  reply: GarmentPictures,
  kind: EditableImageTarget['kind'],
): GarmentPictures | undefined {
  const address = addressOf(reply);
  if (!address) return undefined;
  const { url, path } = sortAddress(address);
  if (kind === 'cutout') return { cutoutImageUrl: url, cutoutImagePath: path };
  return { imageUrl: url, imagePath: path, images: [{ url, path, isPrimary: true, type: 'editor' }] };
}

/** All picture fields of a record: those that it lacks take the address that it shows. */
function buildEditedGarmentImagePatch(record: GarmentPictures, address: string): GarmentPictures {
  const { url, path } = sortAddress(address);
  return {
    imageUrl: record.imageUrl || url,
    imagePath: record.imagePath || path,
    cutoutImageUrl: record.cutoutImageUrl || url,
    cutoutImagePath: record.cutoutImagePath || path,
    ...(record.images?.length && { images: record.images }),
  };
}

/** A garment's detail with the picture that the lists show: a reply may be older than an edit. */
export function mergeGarmentPreferredImage<Garment extends GarmentPictures>(
  detail: Garment,
  listed: GarmentPictures | undefined,
): Garment {
  const address = listed && addressOf(listed);
  if (!address) return detail;
  if (address !== addressOf(detail)) return { ...detail, ...buildEditedGarmentImagePatch(listed, address) };
  return {
    ...detail,
    cutoutImageUrl: listed.cutoutImageUrl || detail.cutoutImageUrl,
    cutoutImagePath: listed.cutoutImagePath || detail.cutoutImagePath,
    imageUrl: detail.imageUrl || listed.imageUrl,
    imagePath: detail.imagePath || listed.imagePath,
    images: detail.images?.length ? detail.images : listed.images,
  };
}
