import { routeHash } from '../../platform/address/routeHash';
import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import type { AiView, RouteId, TabKey } from './routeIds';
import { routes } from './routes';
import { hasCompletedOnboarding } from './webState';

interface RouteState {
  screen: RouteId;
  activeTab: TabKey;
  aiView: AiView;
}

/** Former addresses of the wardrobe. */
const aliases = ['clothesManagement', 'clothesCategory', 'clothesCategoryManage'];

const routeIds = new Map<string, RouteId>([
  ...(Object.keys(routes) as RouteId[])
    .filter((id) => routes[id].inAddress !== false)
    .map((id) => [id.toLowerCase(), id] as const),
  ...aliases.map((alias) => [alias.toLowerCase(), 'clothesHome'] as const),
]);

/** The route that a page's address names: "#screen=ai&view=conversation", or the id alone. */
export function resolveRouteState(hash: string): RouteState | null {
  const text = hash.replace('#', '').trim();
  const parameters = text.includes('=') ? new URLSearchParams(text) : null;
  const screen = routeIds.get((parameters ? (parameters.get('screen') ?? '') : text).toLowerCase());
  if (!screen) return null;
  const inConversation = screen === 'ai' && parameters?.get('view')?.toLowerCase() === 'conversation';
  return {
    screen,
    activeTab: routes[screen].tab ?? 'home',
    aiView: inConversation ? 'conversation' : 'chat',
  };
}

export const buildRouteHash = (screen: RouteId, aiView: AiView) =>
  `#screen=${screen}${screen === 'ai' && aiView === 'conversation' ? '&view=conversation' : ''}`;

const show = (app: App, { screen, activeTab, aiView }: RouteState) =>
  app.navigate(screen, { tab: activeTab, aiView });

/** Opens what the address names, and keeps the two in step from then on. */
export function startRouteHash(app: App): () => void {
  const first = hasCompletedOnboarding() ? resolveRouteState(routeHash.read()) : null;
  if (first) show(app, first);

  // A page that leads on at once ends where the person was: no change of screen, but the address must follow.
  let moves = 0;
  const stopReading = routeHash.onChange((hash) => {
    const state = resolveRouteState(hash);
    if (!state) return;
    moves += 1;
    show(app, state);
  });
  let lastWritten = '';
  const stopWriting = watch(
    app.cells,
    (state) => [state.currentScreen, state.aiView, moves] as const,
    ([screen, aiView]) => {
      const hash = buildRouteHash(screen, aiView);
      if (hash !== routeHash.read()) {
        if (routes[screen].pushesHistory && hash !== lastWritten) routeHash.push(hash);
        else routeHash.replace(hash);
      }
      lastWritten = hash;
    },
  );
  return () => {
    stopReading();
    stopWriting();
  };
}
