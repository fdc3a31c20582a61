import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import type { RouteId } from '../navigation/routeIds';
import { emptyPasswordForm, noTeenModeEntries, PHONE_CODE_CHECK } from './state';

const isNewPhonePage = (screen: RouteId) => screen === 'accountNewPhone' || screen === 'accountNewPhoneCode';

/**
 * The browser's address enters and leaves the account pages past their buttons. So the route itself is watched:
 * no code or password outlives its page, and no new number is asked for before the old one is verified.
 */
export function startGuardingAccountPages(app: App): () => void {
  const { cells, navigate } = app;
  let shown: RouteId | undefined;
  return watch(
    cells,
    (state) => [state.currentScreen] as const,
    ([screen]) => {
      if (shown) forgetSecrets(app, shown);
      shown = screen;
      const verified = cells.get().phoneChangeOldVerified;
      if (isNewPhonePage(screen) && !verified) navigate('accountPhoneVerify');
      if (!isNewPhonePage(screen) && verified) cells.set({ phoneChangeOldVerified: false });
    },
  );
}

function forgetSecrets({ cells, stop }: App, left: RouteId) {
  if (left === 'accountPassword') cells.set(emptyPasswordForm);
  if (left === 'teenModeGuard') cells.set(noTeenModeEntries);
  if (left === 'accountPhoneCode' || left === 'accountNewPhoneCode') {
    stop(PHONE_CODE_CHECK);
    cells.set({ phoneChangeOldCode: '', phoneChangeNewCode: '', phoneChangeChecking: false });
  }
}
