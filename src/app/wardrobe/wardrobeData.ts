import { log } from '../../platform/log/log';
import { type CalendarOutfit, getCalendarOutfits } from '../../services/api/calendar';
import {
  getFavoriteWardrobeGarments,
  getWardrobeClosets,
  getWardrobeGarmentsPage,
  type WardrobeCloset,
  type WardrobeGarment,
} from '../../services/api/wardrobe';
import { readPages } from '../../services/lists/readPages';
import { isBeingCreated } from '../closets/closets';
import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import { orTell } from '../coordinator/orTell';
import { hydrateWardrobeDicts } from '../dictionaries/dictionaries';
import { buildGarmentQuery } from '../garments/garmentQuery';
import { mergeGarments } from '../garments/garmentRecords';
import { getLastSelectedClosetId, saveLastSelectedClosetId } from '../navigation/webState';
import type { OutfitListKey } from './state';

/**
 * Loads what the wardrobe's screens show, for as long as one of them is there. Each load costs a request only while
 * its answer isn't known; a new closet, filter or keyword asks for other garments.
 */
export const startWardrobeData = (app: App): (() => void) =>
  watch(
    app.cells,
    (state) =>
      [state.currentClosetId, state.storedSession, state.appliedFilter, state.appliedSearchKeyword] as const,
    ([closetId, session]) => {
      if (closetId && closetId > 0) saveLastSelectedClosetId(closetId);
      if (session === 'stored') void loadWardrobe(app);
    },
  );

export async function loadWardrobe(app: App) {
  const closets = hydrateClothesHome(app);
  // While a list of closets comes again, the garments of a known one needn't wait.
  if (app.cells.get().currentClosetId === null) await closets;
  // The first pictures go ahead of what only other tabs and menus need.
  await Promise.all([
    closets,
    loadGarments(app),
    loadFavoriteGarments(app),
    loadOutfits(app),
    hydrateWardrobeDicts(app),
  ]);
}

const hydrateClothesHome = (app: App) => orTell(app, '获取衣橱列表失败，请稍后重试', () => loadClosets(app));

/** After a change: asks again, and fails when that does. */
export function reloadClosets(app: App, preferredId?: number): Promise<void> {
  app.forget(['closets']);
  return loadClosets(app, preferredId);
}

/** The same after a write that was accepted, which a failure to ask again doesn't undo. */
export async function refreshClosets(app: App, preferredId?: number) {
  try {
    await reloadClosets(app, preferredId);
  } catch (error) {
    log.info('wardrobe', 'closets not reloaded', { error });
  }
}

const loadClosets = (app: App, preferredId?: number) =>
  app.load(['closets'], async () => {
    const { cells, begin } = app;
    const alive = begin('closets');
    cells.set(({ closets, garmentsFailed }) => {
      const isFirst = closets.length === 0;
      return { closetsLoading: isFirst, garmentsFailed: garmentsFailed && !isFirst };
    });
    try {
      const closets = await getWardrobeClosets(cells.get().currentUser?.userId);
      if (alive()) showClosets(app, closets, preferredId);
    } catch (error) {
      if (alive() && cells.get().closets.length === 0) cells.set({ garmentsFailed: true });
      throw error;
    } finally {
      if (alive()) cells.set({ closetsLoading: false });
    }
  });

function showClosets({ cells }: App, reply: WardrobeCloset[], preferredId?: number) {
  cells.set((state) => {
    const closets = [
      ...reply.filter(({ id }) => !state.deletedClosetIds.includes(id)),
      ...state.closets.filter(isBeingCreated),
    ];
    const wanted = [preferredId, state.currentClosetId, getLastSelectedClosetId()];
    const current = wanted.find((id) => closets.some((closet) => closet.id === id)) ?? closets[0]?.id;
    return { closets, currentClosetId: current ?? null };
  });
}

export function loadGarments(app: App) {
  const { cells, begin } = app;
  const query = buildGarmentQuery(cells.get());
  if (!query || query.key === cells.get().garmentQuery) return;
  const alive = begin('garments');
  // What the same question was answered with before shows until the new answer is there.
  const answered = new Set<number>();
  cells.set(({ garmentQuery: former, closetGarmentIds, garmentAnswers }) => {
    const answers = former ? { ...garmentAnswers, [former]: closetGarmentIds } : garmentAnswers;
    return {
      garmentAnswers: answers,
      closetGarmentIds: answers[query.key] ?? closetGarmentIds,
      garmentQuery: query.key,
      garmentsLoading: true,
      garmentsFailed: false,
    };
  });
  const known = cells.get().garmentAnswers[query.key] ?? [];

  const ask = (page: { pageNo: number; pageSize: number }) =>
    getWardrobeGarmentsPage({ ...page, searchRequest: query.search });
  const show = (rows: WardrobeGarment[], isFirst: boolean) => {
    mergeGarments(cells, rows);
    const ids = rows.filter(query.accepts).map(({ id }) => id);
    for (const id of ids) answered.add(id);
    cells.set((state) => {
      const list = isFirst ? [...ids, ...known] : [...state.closetGarmentIds, ...ids];
      return { closetGarmentIds: [...new Set(list)], garmentsLoading: list.length === 0 };
    });
  };
  return orTell(app, '获取衣物列表失败，请稍后重试', async () => {
    try {
      await readPages(alive, ask, show);
      const gone = new Set(known.filter((id) => !answered.has(id)));
      if (!alive() || gone.size === 0) return;
      cells.set((state) => ({ closetGarmentIds: state.closetGarmentIds.filter((id) => !gone.has(id)) }));
    } catch (error) {
      if (!alive()) return;
      // What answers another question says nothing here.
      const isForeign = answered.size === 0 && known.length === 0;
      cells.set({ garmentQuery: null, garmentsFailed: true, ...(isForeign && { closetGarmentIds: [] }) });
      throw error;
    } finally {
      if (alive()) cells.set({ garmentsLoading: false });
    }
  });
}

const FAVORITES_SHOWN_AT_HOME = 10;

/** Enough for the wardrobe home. */
export const loadFavoriteGarments = (app: App) =>
  orTell(app, '获取收藏单品失败，请稍后重试', () =>
    app.load(['favorites'], async () => {
      const alive = app.begin();
      app.cells.set({ favoritesFailed: false });
      try {
        const { rows } = await getFavoriteWardrobeGarments({ pageNo: 1, pageSize: FAVORITES_SHOWN_AT_HOME });
        if (alive()) showFavorites(app, rows, true);
      } catch (error) {
        if (alive()) app.cells.set({ favoritesFailed: true });
        throw error;
      }
    }),
  );

export async function loadAllFavoriteGarments(app: App) {
  const alive = app.begin('all favorites');
  app.cells.set({ allFavorites: 'loading' });
  const isWhole = await orTell(app, '获取收藏单品失败，请稍后重试', async () => {
    await app.load(['favorites', 'all'], () =>
      readPages<WardrobeGarment>(app.begin(), getFavoriteWardrobeGarments, (rows, isFirst) =>
        showFavorites(app, rows, isFirst),
      ),
    );
    return true;
  });
  if (alive()) app.cells.set({ allFavorites: isWhole ? 'loaded' : 'failed' });
}

/** The first page leads; what is known beyond it stays behind it. */
function showFavorites({ cells }: App, rows: WardrobeGarment[], isFirst: boolean) {
  mergeGarments(cells, rows);
  const ids = rows.map(({ id }) => id);
  cells.set(({ favoriteGarmentIds: known }) => ({
    favoriteGarmentIds: [...new Set(isFirst ? [...ids, ...known] : [...known, ...ids])],
  }));
}

const NOTE_KEYWORDS: Record<OutfitListKey, string | undefined> = {
  all: undefined,
  ai: 'AI搭配',
  my: '我的搭配',
};

export const loadOutfits = (app: App) =>
  orTell(app, '获取穿搭列表失败，请稍后重试', () =>
    app.load(['outfits'], async () => {
      const { cells, begin } = app;
      const alive = begin('outfits');
      const noteKeyword = NOTE_KEYWORDS[cells.get().outfitListKey];
      cells.set({ calendarOutfitsLoading: true, calendarOutfitsFailed: false });
      try {
        await readPages<CalendarOutfit>(
          alive,
          ({ pageNo: page, pageSize }) => getCalendarOutfits({ page, pageSize, noteKeyword }),
          (rows, isFirst) =>
            cells.set(({ calendarOutfits }) => ({
              calendarOutfits: isFirst ? rows : [...calendarOutfits, ...rows],
            })),
        );
      } catch (error) {
        if (alive()) cells.set({ calendarOutfitsFailed: true });
        throw error;
      } finally {
        if (alive()) cells.set({ calendarOutfitsLoading: false });
      }
    }),
  );
