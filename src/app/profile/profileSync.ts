import { getCurrentUserDnaProfile } from '../../services/api/account';
import { isAuthExpiredError } from '../../services/http/errors';
import { bootstrapCurrentUser, getCachedCurrentUser, hydrateAuthSession } from '../../services/session';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';

const PROFILE = 'profile';
const SIGNED_OUT = '当前未登录，请先登录后查看个人信息';

/** The profile pages always show the service's latest word. `signal` ends with the visit. */
export async function loadProfile(app: App, signal: AbortSignal) {
  if (signal.aborted) return;
  forgetProfile(app);
  signal.addEventListener('abort', () => forgetProfile(app));
  // The cells tell of a failure; a save meets it again by itself.
  await storedProfile(app).catch(() => {});
}

/** User and body profile as this visit read them. Waits for a reading that runs, and repeats one that failed. */
export const storedProfile = (app: App) => app.load([PROFILE], () => readProfile(app, app.begin(PROFILE)));

/** At the end of a visit, and after a write: what is still on its way no longer counts. */
export function forgetProfile({ cells, stop, forget }: App) {
  stop(PROFILE);
  forget([PROFILE]);
  cells.set({ profileLoading: false, profileErrorText: null });
}

async function readProfile(app: App, alive: Alive) {
  const currentUser = await readUser(app, alive);
  const dnaProfile = await getCurrentUserDnaProfile();
  if (alive()) app.cells.set({ dnaProfile });
  return { currentUser, dnaProfile };
}

async function readUser({ cells }: App, alive: Alive) {
  cells.set({ profileLoading: true, profileErrorText: null });
  let profileErrorText = '个人信息加载失败，请稍后重试';
  try {
    if (!(await hydrateAuthSession())) {
      profileErrorText = SIGNED_OUT;
      throw new Error(SIGNED_OUT);
    }
    const currentUser = await bootstrapCurrentUser();
    if (alive()) cells.set({ currentUser, profileLoading: false });
    return currentUser;
  } catch (error) {
    const currentUser = isAuthExpiredError(error) ? null : getCachedCurrentUser();
    if (alive()) cells.set({ currentUser, profileLoading: false, profileErrorText });
    throw error;
  }
}
