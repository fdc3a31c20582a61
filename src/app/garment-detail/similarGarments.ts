import { getSimilarWardrobeGarments } from '../../services/api/wardrobe';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import type { App } from '../coordinator/app';
import { derived } from '../coordinator/derived';
import { resolveWardrobeTagPathLabel } from '../dictionaries/wardrobeTags';
import { mergeGarments } from '../garments/garmentRecords';
import { selectedGarment } from '../garments/garments';
import { openGarmentDetail, SIMILAR_RUN } from './openGarmentDetail';

const MOST_SIMILAR = 4;

export async function showSimilarGarments({ cells, begin, showToast }: App) {
  const garment = selectedGarment(cells.get());
  if (!garment) return showToast('当前衣物不存在，暂时无法查找类似衣服', 'error');
  const alive = begin(SIMILAR_RUN);
  cells.set({ similarModalVisible: true, similarStatus: 'loading', similarGarmentIds: [] });
  try {
    const reply = await getSimilarWardrobeGarments(garment.id, MOST_SIMILAR);
    if (!alive()) return;
    const others = reply.filter(({ id }) => id !== garment.id);
    mergeGarments(cells, others);
    cells.set({ similarStatus: 'loaded', similarGarmentIds: others.map(({ id }) => id) });
  } catch {
    if (alive()) cells.set({ similarStatus: 'failed' });
  }
}

export function closeSimilarSheet({ cells }: App) {
  if (cells.get().similarStatus !== 'loading') cells.set({ similarModalVisible: false });
}

export const openSimilarGarment = (app: App, key: string) => openGarmentDetail(app, Number(key));

export const similarModalItems = derived(
  (state) => [state.similarGarmentIds, state.garmentsById, state.categoryTags] as const,
  ([ids, garmentsById, categoryTags]) =>
    ids
      .flatMap((id) => garmentsById[id] ?? [])
      .map((garment, index) => ({
        key: String(garment.id),
        title: garment.name?.trim() || `类似衣物 ${index + 1}`,
        subtitle:
          resolveWardrobeTagPathLabel(categoryTags, garment.categoryL2TagId || garment.categoryL1TagId) ||
          '当前衣橱',
        image: resolveGarmentImageSource(garment),
      })),
);
