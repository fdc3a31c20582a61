import type { App } from '../coordinator/app';
import type { RouteId } from './routeIds';
import { routes } from './routes';

/** Where a press leads: another route, nowhere ("stay"), or out of the app ("system"). */
export type BackTarget = RouteId | 'stay' | 'system';

/** Answers the back key when neither a window nor the shown screen did. False leaves it to the system. */
export function handleHardwareBack(app: App): boolean {
  const target = resolveBack(app, app.cells.get().currentScreen);
  if (target === 'system') return false;
  if (target !== 'stay') app.navigate(target);
  return true;
}

function resolveBack(app: App, screen: RouteId): BackTarget {
  const { back = 'system' } = routes[screen];
  return typeof back === 'function' ? back(app) : back;
}
