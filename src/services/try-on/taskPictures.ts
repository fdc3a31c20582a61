import type { AiTryonTask, GarmentRef } from '../api/tryon';

/** The result as lists show it. */
export const resolveTaskPreviewUrl = (task: AiTryonTask | undefined): string | undefined =>
  task?.outputUrls?.[0];

/** The first of `preferred` that is there, else any other picture of the garment. */
function pickGarmentRefPicture(ref: GarmentRef, preferred: (string | undefined)[]): string | undefined {
  const { coverImageUrl, coverUrl, url, images } = ref;
  const primary = images?.find(({ isPrimary }) => isPrimary);
  return [...preferred, coverImageUrl, coverUrl, url, primary?.url, images?.[0]?.url].find(Boolean);
}

/** Large pictures first. */
export const resolveTaskGarmentImage = (ref: GarmentRef) =>
  pickGarmentRefPicture(ref, [ref.imageUrl, ref.cutoutImageUrl, ref.iconImageUrl, ref.iconUrl]);

/** Small pictures first. */
const resolveGarmentRefIconUrl = (ref: GarmentRef) =>
  pickGarmentRefPicture(ref, [ref.iconUrl, ref.iconImageUrl, ref.cutoutImageUrl, ref.imageUrl]);

/** Small pictures of what was tried on; of a task that shows no garments, the pictures that it was made from. */
export function resolveReferenceUrls({ garmentRefs = [], refImageUrl, mainImageUrl }: AiTryonTask): string[] {
  const icons = garmentRefs.flatMap((ref) => resolveGarmentRefIconUrl(ref) ?? []);
  return icons.length > 0 ? icons : [refImageUrl, mainImageUrl].flatMap((url) => url || []);
}
