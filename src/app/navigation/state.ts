import { slice } from '../coordinator/slice';
import type { AiView, RouteId, TabKey } from './routeIds';

interface NavigationCells {
  currentScreen: RouteId;
  /** Only the highlight of the tab bars: only the routes in `OWN_TABS` imply it. */
  activeBottomTab: TabKey;
  /** What the route "ai" shows: the AI home, or the conversation. */
  aiView: AiView;
}

export const navigationSlice = slice<NavigationCells>(
  () => ({
    currentScreen: 'authStartup',
    activeBottomTab: 'home',
    aiView: 'chat',
  }),
  'all',
);
