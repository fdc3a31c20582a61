import { getFavoriteWardrobeGarments, type WardrobeGarment } from '../../services/api/wardrobe';
import { readPages } from '../../services/lists/readPages';
import type { App } from '../coordinator/app';
import { loadList } from '../coordinator/loadList';
import { createReplyMerge } from './garmentRecords';

const FAVORITES_SHOWN_AT_HOME = 10;

const favorites = { follows: 'garments', fallback: '获取收藏单品失败，请稍后重试' } as const;

/** Enough for the wardrobe home. */
export const loadFavoriteGarments = (app: App) =>
  loadList(app, { ...favorites, status: 'favoritesStatus' }, async (alive) => {
    const merge = createReplyMerge(app.cells);
    const { rows, hasMore } = await getFavoriteWardrobeGarments({
      pageNo: 1,
      pageSize: FAVORITES_SHOWN_AT_HOME,
    });
    if (!alive()) return;
    merge(rows);
    showFavorites(app, rows, !hasMore);
  });

export const loadAllFavoriteGarments = (app: App) =>
  loadList(app, { ...favorites, status: 'allFavoritesStatus' }, async (alive) => {
    const merge = createReplyMerge(app.cells);
    const answered: WardrobeGarment[] = [];
    await readPages<WardrobeGarment>(alive, getFavoriteWardrobeGarments, (rows) => {
      merge(rows);
      answered.push(...rows);
      showFavorites(app, answered, false);
    });
    if (alive()) showFavorites(app, answered, true);
  });

/** Until the list is whole, what is known beyond these stays behind them. */
function showFavorites({ cells }: App, first: WardrobeGarment[], isWhole: boolean) {
  cells.set(({ favoriteGarmentIds: known }) => ({
    favoriteGarmentIds: [...new Set([...first.map(({ id }) => id), ...(isWhole ? [] : known)])],
  }));
}
