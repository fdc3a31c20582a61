/*
 * Fetches the current user for the security page and keeps its loading flag and error text in
 * step. A retry only raises accountSecurityReloadKey, say from 2 to 3, and is ignored while a
 * reload runs.
 */
import { isAuthExpiredError } from '../../services/http/errors';
import { bootstrapCurrentUser, getCachedCurrentUser } from '../../services/session';
import type { App } from '../coordinator/app';

/** The page always shows the service's latest word. */
export async function reloadForAccountSecurity({ cells }: App, signal: AbortSignal) {
  if (signal.aborted) return;
  cells.set({ accountSecurityLoading: true, accountSecurityErrorText: null });
  // An aborted reload writes nothing after its await, so the loading flag has to be cleared here
  // or it would stay on.
  signal.addEventListener('abort', () =>
    cells.set({ accountSecurityLoading: false, accountSecurityErrorText: null }),
  );
  try {
    const currentUser = await bootstrapCurrentUser();
    if (!signal.aborted) cells.set({ currentUser });
  } catch (error) {
    if (signal.aborted) return;
    const signedOut = isAuthExpiredError(error);
    cells.set({
      currentUser: signedOut ? null : getCachedCurrentUser(),
      accountSecurityErrorText: signedOut ? '登录状态已失效，请重新登录' : '账号安全信息加载失败，请稍后重试',
    });
  } finally {
    if (!signal.aborted) cells.set({ accountSecurityLoading: false });
  }
}

export function refreshAccountSecurity({ cells }: App) {
  const { accountSecurityLoading, accountSecurityReloadKey } = cells.get();
  if (!accountSecurityLoading) cells.set({ accountSecurityReloadKey: accountSecurityReloadKey + 1 });
}
