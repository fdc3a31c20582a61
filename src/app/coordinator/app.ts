import { type AiView, OWN_TABS, type RouteId, type TabKey } from '../navigation/routeIds';
import { type Cells, createCells } from './cells';
import { createLoads, type Loads } from './loads';
import { createRuns, type Runs } from './runs';
import { createToast, type ShowToast } from './toast';

/** Shows a route, in one step with tab and AI view. These stay unless given, or the route has its own tab. */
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
    navigate(screen, { tab: given, aiView } = {}) {
      const tab = OWN_TABS[screen] ?? given;
      cells.set({
        currentScreen: screen,
        ...(tab && { activeBottomTab: tab }),
        ...(aiView && { aiView }),
      });
    },
  };
}
