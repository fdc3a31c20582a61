import { log } from '../../platform/log/log';
import { isAuthExpiredError } from '../../services/http/errors';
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
import { loadProfile } from '../profile/profileSync';
import { resetToScreen } from './signOut';

/** Keeps the shown user in step with the session: at each new route, and when a page asks for a reload. */
export const startSessionCheck = (app: App): (() => void) =>
  watch(
    app.cells,
    (state) =>
      [
        state.currentScreen,
        state.installCheckDone,
        state.profileReloadKey,
        state.accountSecurityReloadKey,
      ] as const,
    ([screen, ready], signal) => {
      if (ready && screen !== 'authStartup') void checkSession(app, screen, signal);
    },
  );

async function checkSession(app: App, screen: RouteId, signal: AbortSignal) {
  if (isAuthScreen(screen)) await leaveSession(app, screen);
  else if (screen === 'profile' || screen === 'profileDetails') await loadProfile(app, signal);
  else if (screen === 'accountSecurity') await reloadForAccountSecurity(app, signal);
  else await ensureUser(app, signal);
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

async function reloadForAccountSecurity({ cells }: App, signal: AbortSignal) {
  cells.set({ accountSecurityLoading: true, accountSecurityErrorText: null });
  try {
    const currentUser = await bootstrapCurrentUser();
    if (!signal.aborted) cells.set({ currentUser });
  } catch (error) {
    if (signal.aborted) return;
    cells.set({
      currentUser: null,
      accountSecurityErrorText: isAuthExpiredError(error)
        ? '登录状态已失效，请重新登录'
        : '账号安全信息加载失败，请稍后重试',
    });
  } finally {
    if (!signal.aborted) cells.set({ accountSecurityLoading: false });
  }
}
