import type { App } from '../coordinator/app';
import type { BackTarget } from './route';
import type { RouteId } from './routeIds';
import { routes } from './routes';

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
