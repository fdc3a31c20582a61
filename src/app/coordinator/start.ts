/*
 * Starts what runs beside the screens for one app, and hands back a single function that stops it
 * all. Each starter returns its own stop, and the list holds these until then. The starters share
 * nothing here but the app and its cells.
 */
import { backKey } from '../../platform/back-key/backKey';
import { startWarmingWardrobe } from '../flows/warmWardrobe';
import { handleHardwareBack } from '../navigation/back';
import { startRouteHash } from '../navigation/routeHash';
import { startSessionCheck } from '../session/sessionCheck';
import { watchExpiredSession } from '../session/signOut';
import { startSession } from '../session/startup';
import type { App } from './app';
import { startCountdowns } from './countdowns';
import { startToasts } from './toast';

/** Starts all that runs beside the screens. Returns the stop. */
export function startCoordinator(app: App): () => void {
  const stops = [
    startRouteHash(app),
    startToasts(app.cells),
    startCountdowns(app.cells),
    watchExpiredSession(app),
    startSession(app),
    startSessionCheck(app),
    startWarmingWardrobe(app),
    backKey.add('coordinator', () => handleHardwareBack(app)),
  ];
  // The stops run in the order of the starts, the route hash first and the back key last.
  return () => {
    for (const stop of stops) stop();
  };
}
