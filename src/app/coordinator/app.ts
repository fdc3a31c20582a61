import type { AiView, RouteId, TabKey } from '../navigation/routeIds';
import { type Cells, createCells } from './cells';
import { createLoads, type Loads } from './loads';
import { createRuns, type Runs } from './runs';
import { createToast, type ShowToast } from './toast';

/** Shows a route. Tab and AI view stay as they are unless given: all three change in one step. */
type Navigate = (screen: RouteId, also?: { tab?: TabKey; aiView?: AiView }) => void;

/** What every flow is given. */
export interface App extends Runs, Loads {
  cells: Cells;
  navigate: Navigate;
  showToast: ShowToast;
  /** Set by `inBackground`. */
  isBackground?: true;
}

export function createApp(): App {
  const cells = createCells();
  const runs = createRuns();
  const loads = createLoads();
  return {
    ...runs,
    ...loads,
    endSession() {
      runs.endSession();
      loads.clear();
    },
    cells,
    showToast: createToast(cells),
    navigate(screen, { tab, aiView } = {}) {
      cells.set({
        currentScreen: screen,
        ...(tab && { activeBottomTab: tab }),
        ...(aiView && { aiView }),
      });
    },
  };
}
