/*
 * Starts the background work of the app in one go and collects a stop function from each part. The
 * parts share the app or its cells and run independently of the screens. The hardware back key is
 * hooked up here as well, through a named handler.
 */
import { backKey } from '../platform/back-key/backKey';
import { startNotingAbsences } from '../services/lists/absence';
import { startGuardingAccountPages } from './account/pageGuard';
import type { App } from './coordinator/app';
import { startCountdowns } from './coordinator/countdowns';
import { startToasts } from './coordinator/toast';
import { handleHardwareBack } from './navigation/back';
import { startRouteHash } from './navigation/routeHash';
import { startWarmingTabs } from './navigation/warmTabs';
import { startSessionCheck } from './session/sessionCheck';
import { watchExpiredSession } from './session/signOut';
import { startSession } from './session/startup';
import { startForgettingPlace } from './wardrobe/wardrobePlace';
import { startWarmingWardrobe } from './wardrobe/warmWardrobe';

/** Starts all that runs beside the screens. Returns the stop, which only tests need. */
export function startCoordinator(app: App): () => void {
  // The entries run from top to bottom as the array is built, so moving a line changes the start
  // order. A new entry must return its stop function, or the loop below fails when it calls it.
  const stops = [
    startRouteHash(app),
    startToasts(app.cells),
    startCountdowns(app.cells),
    watchExpiredSession(app),
    startSession(app),
    startSessionCheck(app),
    startGuardingAccountPages(app),
    startWarmingTabs(app),
    startWarmingWardrobe(app),
    startForgettingPlace(app.cells),
    startNotingAbsences(),
    backKey.add('coordinator', () => handleHardwareBack(app)),
  ];
  // Stops the parts in the order in which they were started.
  return () => {
    for (const stop of stops) stop();
  };
}
