import { getWardrobeGarmentsPage, type WardrobeGarment } from '../../services/api/wardrobe';
import { readPages } from '../../services/lists/readPages';
import type { App } from '../coordinator/app';
import type { Cells } from '../coordinator/cells';
import { loadList } from '../coordinator/loadList';
import type { Alive } from '../coordinator/runs';
import { buildGarmentQuery, type GarmentQuery } from './garmentQuery';
import { mergeGarments } from './garmentRecords';

/** The current closet's garments that pass filter and search. */
export async function loadGarments(app: App) {
  const query = buildGarmentQuery(app.cells.get());
  if (!query) return;
  await loadList(
    app,
    {
      status: 'garmentsStatus',
      follows: 'garments',
      question: query.key,
      fallback: '获取衣物列表失败，请稍后重试',
    },
    (alive) => readGarments(app.cells, query, alive),
  );
}

async function readGarments(cells: Cells, query: GarmentQuery, alive: Alive) {
  const known = showFormerAnswer(cells, query.key);
  const answered = new Set<number>();
  const ask = (page: { pageNo: number; pageSize: number }) =>
    getWardrobeGarmentsPage({ ...page, searchRequest: query.search });
  const show = (rows: WardrobeGarment[], isFirst: boolean) => {
    mergeGarments(cells, rows);
    const ids = rows.filter(query.accepts).map(({ id }) => id);
    for (const id of ids) answered.add(id);
    cells.set(({ closetGarmentIds }) => ({
      closetGarmentIds: [...new Set(isFirst ? [...ids, ...known] : [...closetGarmentIds, ...ids])],
    }));
  };
  try {
    await readPages(alive, ask, show);
  } catch (error) {
    // Don't leave the garments of another closet or filter on show.
    if (alive() && answered.size === 0 && known.length === 0) cells.set({ closetGarmentIds: [] });
    throw error;
  }
  const gone = new Set(known.filter((id) => !answered.has(id)));
  if (!alive() || gone.size === 0) return;
  cells.set(({ closetGarmentIds }) => ({ closetGarmentIds: closetGarmentIds.filter((id) => !gone.has(id)) }));
}

/** What the same question was answered with before shows until the new answer is there. */
function showFormerAnswer(cells: Cells, question: string): number[] {
  const { garmentQuery: former, closetGarmentIds, garmentAnswers } = cells.get();
  const answers = former ? { ...garmentAnswers, [former]: closetGarmentIds } : garmentAnswers;
  cells.set({
    garmentAnswers: answers,
    closetGarmentIds: answers[question] ?? closetGarmentIds,
    garmentQuery: question,
  });
  return answers[question] ?? [];
}
