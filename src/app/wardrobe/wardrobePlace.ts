import { forgetPlace } from '../../widgets/garment-grid/leftPlace';
import type { Cells } from '../coordinator/cells';

/**
 * The wardrobe home finds its place again only within one visit to its tab. After another tab it is either still
 * mounted, or starts afresh. No watcher: the place has to be gone before the home is drawn.
 */
export function startForgettingPlace(cells: Cells): () => void {
  let tab = cells.get().activeBottomTab;
  return cells.subscribe(() => {
    const { activeBottomTab } = cells.get();
    if (activeBottomTab !== tab) forgetPlace();
    tab = activeBottomTab;
  });
}
