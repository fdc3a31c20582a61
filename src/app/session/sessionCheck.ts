import { log } from '../../platform/log/log';
import {
  bootstrapCurrentUser,
  getCachedCurrentUser,
  hydrateAuthSession,
  isSignedIn,
} from '../../services/session';
import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import { runFirstRunPrompts } from '../first-run/firstRunPrompts';
import { isAuthScreen, type RouteId } from '../navigation/routeIds';
import { routes } from '../navigation/routes';
import { resetToScreen } from './signOut';

/** Keeps the shown user in step with the session: at each new route, and when a page asks for a reload. */
export const startSessionCheck = (app: App): (() => void) =>
  watch(
    app.cells,
    (state) =>
      [
        state.currentScreen,
        state.installCheckDone,
        routes[state.currentScreen].loadsUser?.reloadKey(state),
      ] as const,
    ([screen, ready], signal) => {
      if (ready && screen !== 'authStartup')
        checkSession(app, screen, signal).catch((error: unknown) =>
          log.warn('auth', 'user not loaded', { error }),
        );
    },
  );

async function checkSession(app: App, screen: RouteId, signal: AbortSignal) {
  if (isAuthScreen(screen)) await leaveSession(app, screen);
  else await (routes[screen].loadsUser?.load ?? ensureUser)(app, signal);
}

/** Whoever goes to a sign-in page leaves the session. One that the keystore didn't give up stays there. */
async function leaveSession(app: App, screen: RouteId) {
  if (!isSignedIn()) return;
  log.info('auth', 'sign-in screen opened, end the session');
  await resetToScreen(app, screen);
}

/** Costs a request only while nobody knows the user. */
async function ensureUser(app: App, signal: AbortSignal) {
  const { cells } = app;
  if (!(await hydrateAuthSession().catch(() => false))) {
    if (signal.aborted) return;
    cells.set({ currentUser: null });
    // An address typed into the browser leads nowhere without a session.
    await runFirstRunPrompts(app);
    return;
  }
  const currentUser = getCachedCurrentUser() ?? (await bootstrapCurrentUser().catch(() => null));
  if (!signal.aborted) cells.set({ currentUser, storedSession: 'stored' });
}
