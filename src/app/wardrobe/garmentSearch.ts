/*
 * Runs the garment search: opening it, typing, submitting a keyword and keeping the history. The
 * cells change first and storage follows, so a failed write is only logged and the screen carries
 * on.
 */
import { log } from '../../platform/log/log';
import {
  clearSearchHistory,
  hydrateSearchHistory,
  setSearchHistory,
} from '../../services/storage/searchHistory';
import type { App } from '../coordinator/app';
import { resetMultiSelect } from './garmentSelection';

const HISTORY_LENGTH = 20;

export const SEARCH_SUGGESTION_ITEMS = ['运动上衣', '藏青色西装', '黄色外套', '白色衬衫'];

export function openGarmentSearch(app: App) {
  const { cells, navigate } = app;
  // The field starts from the keyword in force, which drops text that was typed but never
  // submitted.
  cells.set(({ appliedSearchKeyword }) => ({
    importModalVisible: false,
    filterSheetVisible: false,
    activePrimaryTabKey: 'single',
    searchValue: appliedSearchKeyword,
  }));
  resetMultiSelect(app);
  navigate('clothesSearch');
}

export async function loadSearchHistory({ cells, begin }: App) {
  // Guards the cells against an answer that arrives after this run has ended.
  const alive = begin();
  try {
    const historyItems = await hydrateSearchHistory();
    if (alive()) cells.set({ historyItems });
  } catch (error) {
    log.info('wardrobe', 'search history not readable', { error });
  }
}

export function changeSearchText({ cells }: App, searchValue: string) {
  cells.set({ searchValue });
}

/** Searches the current closet. An empty text ends the search. */
export async function submitSearchKeyword({ cells, navigate }: App, text: string) {
  const keyword = text.trim();
  const { historyItems: former } = cells.get();
  // A repeated keyword moves to the front: b submitted to [a, b, c] gives [b, a, c]. Beyond the
  // limit the oldest one falls off.
  const historyItems = keyword
    ? [keyword, ...former.filter((item) => item !== keyword)].slice(0, HISTORY_LENGTH)
    : former;
  cells.set({
    searchValue: keyword,
    appliedSearchKeyword: keyword,
    historyItems,
    activePrimaryTabKey: 'single',
  });
  navigate('clothesHome');
  // A blank text left the history as it was, so there is nothing to store.
  if (keyword) await keep(setSearchHistory(historyItems));
}

export async function clearGarmentSearchHistory({ cells }: App) {
  cells.set({ historyItems: [] });
  await keep(clearSearchHistory());
}

/** What can't be stored still counts until the app ends. */
const keep = (write: Promise<void>) =>
  write.catch((error: unknown) => log.info('wardrobe', 'search history not stored', { error }));
