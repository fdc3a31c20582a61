import { logout } from '../../services/api/account';
import { registerAuthExpiredHandler } from '../../services/http/authorization';
import { clearSession } from '../../services/session';
import { clearSearchHistory } from '../../services/storage/searchHistory';
import { resetCells } from '../appState';
import type { App } from '../coordinator/app';
import type { RouteId } from '../navigation/routeIds';
import { saveLastSelectedClosetId } from '../navigation/webState';

const SIGN_OUT_SILENCE_MS = 10_000;

/** Leaves nothing of the account behind: memory at once, and it ends when the storage is empty, too. */
export async function resetAccountState(app: App) {
  app.endSession();
  const cleared = Promise.allSettled([clearSession(), clearSearchHistory()]);
  saveLastSelectedClosetId(null);
  app.cells.set(resetCells());
  await cleared;
}

/** Ends the session and shows `screen` at once. */
export async function resetToScreen(app: App, screen: RouteId = 'authStartup') {
  const cleared = resetAccountState(app);
  app.navigate(screen, { tab: 'home', aiView: 'chat' });
  await cleared;
}

export const signOut = (app: App) =>
  app.submit('sign-out', async (alive) => {
    app.cells.set({ signingOut: true, authExpiredMuteUntil: Date.now() + SIGN_OUT_SILENCE_MS });
    await logout().catch(() => {});
    if (alive()) await resetToScreen(app, 'authQuickLogin');
  });

/** When the service refuses the session, the person signs in again. */
export const watchExpiredSession = (app: App): (() => void) =>
  registerAuthExpiredHandler(() => resetToScreen(app, 'authQuickLogin'));
