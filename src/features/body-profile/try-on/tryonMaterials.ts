import type { CalendarOutfit } from '../../../services/api/calendar';
import type { AiTryonSubmitRequest } from '../../../services/api/tryon';
import type { WardrobeGarment } from '../../../services/api/wardrobe';
import { resolveOutfitImageSource } from '../../../services/outfits/outfitFields';

export const TRYON_ITEM_LIMIT = 5;
export const GARMENT_PAGE_SIZE = 20;

/** A garment or an outfit as the panel offers it. */
export interface TryonSelectionItem {
  id: string;
  name: string;
  garmentIds: string[];
  /** What the task is given; empty where there is no picture. */
  imageUrl: string;
  previewUrl: string;
}

/** The garment from whose page the stage was opened. */
export interface PreselectedGarment {
  id: number;
  imageUrl: string;
  previewUrl: string;
}

const normalizeGarmentId = (id: string | undefined) => id?.trim() || undefined;
const withoutRepeats = (ids: string[]) => [...new Set(ids)];

function collectOutfitGarmentIds({ garments = [], garmentIds = '' }: CalendarOutfit): string[] {
  const ids = [...garments.map(({ garmentId, id }) => garmentId ?? id), ...garmentIds.split(',')];
  return withoutRepeats(ids.flatMap((id) => normalizeGarmentId(id) ?? []));
}

const collectSelectedGarmentIds = (items: readonly TryonSelectionItem[]) =>
  withoutRepeats(items.flatMap(({ garmentIds }) => garmentIds));

/** An id goes as a number only where nothing of it gets lost that way. */
const serializeGarmentIdsForSubmit = (ids: string[]) =>
  ids.map((id) => (Number.isInteger(Number(id)) && String(Number(id)) === id ? Number(id) : id));

export function createGarmentItem({
  id,
  name,
  cutoutImageUrl,
  imageUrl,
}: WardrobeGarment): TryonSelectionItem {
  const picture = cutoutImageUrl || imageUrl || '';
  return {
    id: `garment-${id}`,
    name: name || '单品',
    garmentIds: [String(id)],
    imageUrl: picture,
    previewUrl: picture,
  };
}

/** An outfit is tried on as one picture, with the ids of all its garments. */
export function createOutfitItem(outfit: CalendarOutfit): TryonSelectionItem {
  const picture = resolveOutfitImageSource(outfit)?.uri ?? '';
  return {
    id: `outfit-${outfit.id}`,
    name: `搭配 ${outfit.outfitDate ?? ''}`.trim(),
    garmentIds: collectOutfitGarmentIds(outfit),
    imageUrl: picture,
    previewUrl: picture,
  };
}

export function createInitialSelectedGarmentItem(garment: PreselectedGarment | null) {
  if (!garment?.imageUrl.trim()) return undefined;
  const item = createGarmentItem({ id: garment.id, name: '当前单品', imageUrl: garment.imageUrl.trim() });
  return { ...item, previewUrl: garment.previewUrl.trim() || item.imageUrl };
}

/**
 * Gives the preselected garment exactly one cell: its own or that of the same picture on the first page, else the
 * very first. Later pages don't move it.
 */
export function withInitialItem(items: TryonSelectionItem[], initial: TryonSelectionItem | undefined) {
  const firstPage = items.slice(0, GARMENT_PAGE_SIZE);
  if (!initial || firstPage.some(({ id }) => id === initial.id)) return items;
  const others = items.filter(({ id }) => id !== initial.id);
  const twin = firstPage.find(({ imageUrl }) => [initial.imageUrl, initial.previewUrl].includes(imageUrl));
  return twin ? others.map((item) => (item === twin ? initial : item)) : [initial, ...others];
}

/** Why a garment can't join the selection. */
export function findGarmentProblem(item: TryonSelectionItem, selected: readonly TryonSelectionItem[]) {
  if (!item.imageUrl) return '当前单品缺少可试穿素材';
  return selected.length >= TRYON_ITEM_LIMIT ? '最多选择五件单品' : undefined;
}

export function findOutfitProblem({ imageUrl, garmentIds }: TryonSelectionItem) {
  if (!imageUrl) return '当前套装缺少可试穿素材';
  return garmentIds.length === 0 ? '当前套装缺少衣物 ID' : undefined;
}

/** What is sent, or why nothing can be. */
export function buildSubmitRequest(
  items: readonly TryonSelectionItem[],
  faceImageUrl: string | null,
): { body: AiTryonSubmitRequest } | { problem: string } {
  const ids = collectSelectedGarmentIds(items);
  const pictures = items.flatMap(({ imageUrl }) => imageUrl || []);
  if (items.length === 0) return { problem: '请选择试穿素材' };
  if (ids.length === 0) return { problem: '当前素材缺少衣物 ID' };
  if (pictures.length === 0) return { problem: '当前素材缺少可试穿素材' };
  if (!faceImageUrl) return { problem: '未获取到数字形象图片，请稍后重试' };
  return {
    body: {
      faceImageUrl,
      garmentIds: serializeGarmentIdsForSubmit(ids),
      ...(pictures.length === 1 ? { garmentImageUrl: pictures[0] } : { garmentImageUrls: pictures }),
    },
  };
}
