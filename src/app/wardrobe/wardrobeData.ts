import { onWrite } from '../../services/lists/writes';
import { loadClosets } from '../closets/loadClosets';
import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import { inBackground } from '../coordinator/loadList';
import { hydrateWardrobeDicts } from '../dictionaries/dictionaries';
import { loadFavoriteGarments } from '../garments/loadFavorites';
import { loadGarments } from '../garments/loadGarments';
import { saveLastSelectedClosetId } from '../navigation/webState';
import { hasOutfitsOnShow, loadOutfits } from '../outfits/loadOutfits';

/**
 * Loads what the wardrobe's screens show, for as long as one of them is there. Each load costs a request only while
 * its answer isn't known; a new closet, filter or keyword asks for other garments, and a write for what it changed.
 */
export function startWardrobeData(app: App): () => void {
  const stopWatching = watch(
    app.cells,
    (state) =>
      [state.currentClosetId, state.storedSession, state.appliedFilter, state.appliedSearchKeyword] as const,
    ([closetId, session]) => {
      if (closetId && closetId > 0) saveLastSelectedClosetId(closetId);
      if (session === 'stored') void loadWardrobe(app);
    },
  );
  const stopFollowing = onWrite(() => {
    if (app.cells.get().storedSession === 'stored') void loadWardrobe(inBackground(app));
  });
  return () => {
    stopWatching();
    stopFollowing();
  };
}

export async function loadWardrobe(app: App) {
  const alive = app.begin();
  const closets = loadClosets(app);
  // While a list of closets comes again, the garments of a known one needn't wait.
  if (app.cells.get().currentClosetId === null) await closets;
  if (!alive()) return;
  // The first pictures go ahead of what only other tabs and menus need.
  await Promise.all([
    closets,
    loadGarments(app),
    loadFavoriteGarments(app),
    // Right after a save, the toast of a failed renewal would be taken for that of the save.
    loadOutfits(hasOutfitsOnShow(app.cells.get()) ? inBackground(app) : app),
    hydrateWardrobeDicts(app),
  ]);
}
