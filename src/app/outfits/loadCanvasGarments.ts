import {
  getWardrobeGarmentDetail,
  getWardrobeGarmentsPage,
  type WardrobeGarment,
} from '../../services/api/wardrobe';
import { resolveErrorText } from '../../services/errorText';
import { isNotFoundError } from '../../services/http/errors';
import { readPages } from '../../services/lists/readPages';
import type { App } from '../coordinator/app';
import { inBackground, loadList } from '../coordinator/loadList';
import { createReplyMerge, mergeGarments, removeGarments } from '../garments/garmentRecords';
import { loadGarments } from '../garments/loadGarments';
import { unknownCanvasGarmentIds } from './canvasItems';

const FAILED = '获取衣物列表失败，请稍后重试';

/** The garments of all closets, each page as soon as it is there. */
export function loadCanvasDrawerGarments(app: App) {
  const { cells } = app;
  return loadList(
    app,
    { status: 'canvasPoolStatus', follows: 'garments', fallback: FAILED },
    async (alive) => {
      const { canvasGarmentPool: known, closetGarmentIds: listed } = cells.get();
      const merge = createReplyMerge(cells);
      const answered: number[] = [];
      await readPages<WardrobeGarment>(
        alive,
        ({ pageNo, pageSize }) =>
          getWardrobeGarmentsPage({ pageNo, pageSize, searchRequest: { page: pageNo, pageSize } }),
        (rows) => {
          merge(rows);
          answered.push(...rows.map(({ id }) => id));
          cells.set({ canvasGarmentPool: [...known, ...answered] });
        },
      );
      if (!alive()) return;
      // What was listed before and is in no closet any more has been deleted elsewhere.
      const all = new Set(answered);
      const gone = new Set(listed.filter((id) => !all.has(id)));
      cells.set(({ closetGarmentIds }) => ({
        canvasGarmentPool: answered,
        closetGarmentIds: closetGarmentIds.filter((id) => !gone.has(id)),
      }));
      // A garment can slip between two pages while others are deleted, so the closet has the last word.
      if (gone.size === 0) return;
      app.forget(['garmentsStatus']);
      void loadGarments(inBackground(app));
    },
  );
}

/** A saved outfit may hold garments of any closet, and some that have been deleted since. */
export async function loadPlacedGarments(app: App) {
  const { cells } = app;
  const alive = app.begin('placed garments');
  const ids = unknownCanvasGarmentIds(cells.get());
  cells.set({ canvasGarmentsFailed: false });
  const load = async (id: number) => {
    try {
      const garment = await getWardrobeGarmentDetail(id);
      if (alive()) mergeGarments(cells, [garment]);
    } catch (error) {
      if (!isNotFoundError(error)) throw error;
      if (alive()) removeGarments(cells, [id]);
    }
  };
  const failure = (await Promise.allSettled(ids.map(load))).find((outcome) => outcome.status === 'rejected');
  if (!failure || !alive() || cells.get().currentScreen !== 'clothesOutfitCanvas') return;
  cells.set({ canvasGarmentsFailed: true });
  app.showToast(resolveErrorText(failure.reason, FAILED), 'error');
}
