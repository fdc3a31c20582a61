import { getWardrobeGarmentsPage, type WardrobeGarment } from '../../services/api/wardrobe';
import { readPages } from '../../services/lists/readPages';
import type { App } from '../coordinator/app';
import type { Cells } from '../coordinator/cells';
import { loadList } from '../coordinator/loadList';
import type { Alive } from '../coordinator/runs';
import { buildGarmentQuery, type GarmentQuery } from './garmentQuery';
import { createReplyMerge } from './garmentRecords';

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
  const former = showFormerAnswer(cells, query.key);
  const merge = createReplyMerge(cells);
  const show = createListing(cells);
  const answered: number[] = [];
  const ask = (page: { pageNo: number; pageSize: number }) =>
    getWardrobeGarmentsPage({ ...page, searchRequest: query.search });
  try {
    await readPages<WardrobeGarment>(alive, ask, (rows) => {
      merge(rows);
      answered.push(...rows.filter(query.accepts).map(({ id }) => id));
      // What hasn't come yet may still be there.
      show([...answered, ...former]);
    });
  } catch (error) {
    // Don't leave the garments of another closet or filter on show.
    if (alive() && answered.length === 0 && former.length === 0) cells.set({ closetGarmentIds: [] });
    throw error;
  }
  if (alive()) show(answered);
}

/**
 * Puts ids on show in their order. What was added since the start stays in front, and what was moved or deleted
 * stays away. A list that is the same already isn't drawn again.
 */
function createListing(cells: Cells) {
  let last = new Set(cells.get().closetGarmentIds);
  return (ids: number[]) => {
    const next = new Set(ids);
    const shown = new Set(cells.get().closetGarmentIds);
    const added = [...shown].filter((id) => !last.has(id) && !next.has(id));
    const staying = [...next].filter((id) => shown.has(id) || !last.has(id));
    last = next;
    const closetGarmentIds = [...added, ...staying];
    if (closetGarmentIds.join() !== [...shown].join()) cells.set({ closetGarmentIds });
  };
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
