import { log } from '../../platform/log/log';
import { isAuthExpiredError, isPassingTrouble } from '../../services/http/errors';
import { pause } from '../../services/pause';
import {
  bootstrapCurrentUser,
  clearSession,
  getCachedCurrentUser,
  hydrateAuthSession,
} from '../../services/session';
import { resetPermissionPopupStateIfNewInstall } from '../../services/storage/promptFlags';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import { enterAiHome, runFirstRunPrompts } from '../first-run/firstRunPrompts';
import { markOnboardingCompleted } from '../navigation/webState';
import { openProfileOnboarding } from '../sign-in/completeSignIn';
import { resetToScreen } from './signOut';
import { shouldRouteToProfileOnboarding } from './user';

/**
 * Reads what the device knows of a session, asks the service who the person is, and leaves the start-up screen
 * once both it and the answer allow. A dead network never ends a session; only a refusal does.
 */
export function startSession(app: App): () => void {
  void restoreSession(app);
  return watch(
    app.cells,
    (state) => [state.currentScreen === 'authStartup' ? decideStart(state) : 'wait'] as const,
    ([decision]) => leaveStartup(app, decision),
  );
}

type StartDecision = 'wait' | 'prompts' | 'onboarding' | 'home';

type StartFacts = Pick<AppState, 'startupFinished' | 'storedSession' | 'userAnswer' | 'currentUser'>;

export function decideStart({
  startupFinished,
  storedSession,
  userAnswer,
  currentUser,
}: StartFacts): StartDecision {
  if (!startupFinished || storedSession === 'unread') return 'wait';
  if (storedSession === 'none') return 'prompts';
  if (!shouldRouteToProfileOnboarding(currentUser) || userAnswer === 'unreachable') return 'home';
  return userAnswer === 'answered' ? 'onboarding' : 'wait';
}

function leaveStartup(app: App, decision: StartDecision) {
  if (decision === 'prompts') void runFirstRunPrompts(app);
  if (decision === 'home') enterAiHome(app);
  if (decision === 'onboarding') openProfileOnboarding(app, app.cells.get().currentUser);
}

export function finishStartup({ cells }: App) {
  markOnboardingCompleted();
  cells.set({ startupFinished: true });
}

async function restoreSession(app: App) {
  const { cells } = app;
  const alive = app.begin('restore');
  cells.set({ storedSession: 'unread', authBootstrapping: true });
  await resetInstallScopedState();
  const stored = await readStoredSession();
  if (!alive()) return;
  cells.set({
    installCheckDone: true,
    storedSession: stored ? 'stored' : 'none',
    currentUser: getCachedCurrentUser(),
    authBootstrapping: false,
  });
  if (!stored) return;

  try {
    const currentUser = await bootstrapCurrentUser();
    if (alive()) cells.set({ currentUser, userAnswer: 'answered' });
  } catch (error) {
    if (!alive()) return;
    if (isAuthExpiredError(error) && !isPassingTrouble(error)) await resetToScreen(app, 'authQuickLogin');
    else cells.set({ userAnswer: 'unreachable' });
  }
}

/** A keystore that has just woken may fail once. One that keeps failing leaves the session to the next start. */
async function readStoredSession(): Promise<boolean> {
  for (const pauseMs of [0, 100, 300]) {
    if (pauseMs) await pause(pauseMs);
    try {
      return await hydrateAuthSession();
    } catch (error) {
      log.warn('auth', 'stored session not readable', { error });
    }
  }
  return false;
}

/** The system's keystore outlives the app, so a new install may find the session of an old one. */
async function resetInstallScopedState() {
  try {
    const isNewInstall = await resetPermissionPopupStateIfNewInstall();
    log.info('auth', 'install marker checked', { isNewInstall });
    if (isNewInstall) await clearSession();
  } catch (error) {
    log.warn('auth', 'install marker check failed', { error });
  }
}
