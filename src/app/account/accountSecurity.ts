import { isAuthExpiredError } from '../../services/http/errors';
import { bootstrapCurrentUser } from '../../services/session';
import type { App } from '../coordinator/app';

/** The page always shows the service's latest word. */
export async function reloadForAccountSecurity({ cells }: App, signal: AbortSignal) {
  if (signal.aborted) return;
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
