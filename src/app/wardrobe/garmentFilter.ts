/*
 * Opens and closes the filter sheet and stores what is chosen in it. Editing changes only the
 * draft; resetting and confirming put the same filter into the draft and into force.
 */
import type { ClothesFilterDraft } from '../../widgets/garment-filter/filterOption';
import type { App } from '../coordinator/app';
import { buildFilterStateFromDraft } from './filterOptions';

export function openFilterSheet({ cells }: App) {
  cells.set({ filterSheetVisible: true });
}

export function closeFilterSheet({ cells }: App) {
  cells.set({ filterSheetVisible: false });
}

export function changeFilterDraft({ cells }: App, draft: ClothesFilterDraft) {
  cells.set({ filterDraft: buildFilterStateFromDraft(draft) });
}

/** Takes effect at once; the sheet stays open. */
export function resetFilter({ cells }: App, draft: ClothesFilterDraft) {
  // The draft passed in decides the result; nothing is cleared here.
  const filter = buildFilterStateFromDraft(draft);
  cells.set({ filterDraft: filter, appliedFilter: filter });
}

export function confirmFilter(app: App, draft: ClothesFilterDraft) {
  resetFilter(app, draft);
  closeFilterSheet(app);
}
