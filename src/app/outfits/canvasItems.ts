import type { OutfitCanvasItem } from '../../features/outfits/canvas/itemFrame';
import { ALL_CATEGORIES, type CategoryTab, toCategoryTab } from '../../features/outfits/categoryTab';
import type { WardrobeGarment } from '../../services/api/wardrobe';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import type { LoadStatus } from '../../services/loads/loadStatus';
import type { Thumbnail } from '../../widgets/outfit-picker/thumbnail';
import type { AppState } from '../appState';
import { derived } from '../coordinator/derived';
import { GARMENT_CATEGORY_FALLBACK_ITEMS } from '../dictionaries/garmentCategories';
import { sortGarmentsForDisplay } from '../garments/garments';
import { resolveOutfitCanvasAutoLayout } from './autoLayout';

const toThumbnail = (garment: WardrobeGarment, index: number): Thumbnail => ({
  key: String(garment.id),
  label: garment.name || `单品 ${index + 1}`,
  uri: resolveGarmentImageSource(garment)?.uri,
});

/** The garments on the card, in the order in which they were placed. */
export const canvasChosenItems = derived(
  (state) => [state.canvasGarmentIds, state.garmentsById] as const,
  ([ids, garmentsById]) => ids.flatMap((id) => garmentsById[id] ?? []).map(toThumbnail),
);

/** A garment that isn't known yet keeps its place free, so that the others don't move when it comes. */
export const canvasPlacedItems = derived(
  (state) =>
    [state.canvasGarmentIds, state.garmentsById, state.canvasItemOffsets, state.canvasPresentation] as const,
  ([ids, garmentsById, dropped, presentation]): OutfitCanvasItem[] => {
    const { side, offsets } = resolveOutfitCanvasAutoLayout(ids.length, presentation);
    return ids.flatMap((id, index) => {
      const garment = garmentsById[id];
      const offset = dropped[id] ?? offsets[index];
      if (!garment || !offset) return [];
      const frame = { width: side, height: side, offsetX: offset.x, offsetY: offset.y };
      return { ...toThumbnail(garment, index), ...frame, rotation: 0, zIndex: index + 1 };
    });
  },
);

export const unknownCanvasGarmentIds = ({ canvasGarmentIds, garmentsById }: AppState) =>
  canvasGarmentIds.filter((id) => !garmentsById[id]);

export function canvasPlacedStatus(state: AppState): LoadStatus {
  if (unknownCanvasGarmentIds(state).length === 0) return 'loaded';
  return state.canvasGarmentsFailed ? 'failed' : 'loading';
}

/** Until all closets' garments have come, those that are known already stand in. */
const canvasDrawerGarments = derived(
  (state) => [state.canvasGarmentPool, state.closetGarmentIds, state.garmentsById] as const,
  ([pool, closetIds, garmentsById]) =>
    sortGarmentsForDisplay([...new Set([...closetIds, ...pool])].flatMap((id) => garmentsById[id] ?? [])),
);

export const canvasDrawerItems = derived(
  (state) => [canvasDrawerGarments(state), state.activeCategoryKey] as const,
  ([garments, key]) =>
    garments
      .filter(({ categoryL1TagId }) => key === ALL_CATEGORIES.key || String(categoryL1TagId) === key)
      .map(toThumbnail),
);

export const canvasCategoryTabs = derived(
  (state) => [state.categoryTags] as const,
  ([tags]): CategoryTab[] => [
    ALL_CATEGORIES,
    ...(tags.length > 0 ? tags.map(toCategoryTab) : GARMENT_CATEGORY_FALLBACK_ITEMS),
  ],
);
