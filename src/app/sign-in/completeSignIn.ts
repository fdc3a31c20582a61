import { log } from '../../platform/log/log';
import { type CurrentUser, type LoginBody, type LoginResult, login } from '../../services/api/account';
import { bootstrapCurrentUser, getCachedCurrentUser, saveLoginSession } from '../../services/session';
import { clearSearchHistory } from '../../services/storage/searchHistory';
import type { App } from '../coordinator/app';
import { submitForm } from '../coordinator/submitForm';
import { enterAiHome } from '../first-run/firstRunPrompts';
import { onboardingSlice } from '../onboarding/state';
import { shouldRouteToProfileOnboarding } from '../session/user';
import { accountFormsSlice } from './accountFormsState';
import { signInSlice } from './state';

/** Signs in with a number and its code or password. */
export const signIn = (
  app: App,
  busy: 'quickLoginSubmitting' | 'loginLoading',
  body: LoginBody,
  fallback: string,
) =>
  submitForm(app, busy, fallback, async (alive) => {
    const result = await login(body);
    if (alive()) await completeSignIn(app, result);
  });

/** The common end of every way to sign in. Fails only when the session can't be stored. */
export async function completeSignIn(app: App, result: LoginResult) {
  const alive = app.begin('sign-in');
  await saveLoginSession(result);
  // A former install, or a session that the keystore didn't give up, may have left its searches behind.
  clearSearchHistory().catch((error: unknown) => log.warn('auth', 'searches not cleared', { error }));
  const user = (await loadUser()) ?? (await loadUser());
  if (!alive()) return;

  app.cells.set({
    ...signInSlice.reset(),
    ...accountFormsSlice.reset(),
    currentUser: user ?? getCachedCurrentUser(),
    storedSession: 'stored',
    profileErrorText: null,
  });
  // Without the service's own record nothing is known of an earlier onboarding: the next start decides.
  if (user && shouldRouteToProfileOnboarding(user)) openProfileOnboarding(app, user);
  else enterAiHome(app);
}

const loadUser = () => bootstrapCurrentUser().catch(() => null);

export function openProfileOnboarding(app: App, user: CurrentUser | null) {
  app.cells.set(seedOnboardingForm(user));
  app.navigate('onboardingWelcome', { tab: 'wardrobe' });
}

/** The onboarding answers as far as the person has given them before. */
export function seedOnboardingForm(user: CurrentUser | null) {
  const { onboardingHeight, onboardingWeight } = onboardingSlice.initial();
  return {
    onboardingGender: user?.gender === 1 ? 'male' : user?.gender === 2 ? 'female' : null,
    onboardingBirthday: user?.birthday ?? '',
    onboardingStyles: user?.styles ?? [],
    onboardingHeight: user?.height ? String(user.height) : onboardingHeight,
    onboardingWeight: user?.weight ? String(user.weight) : onboardingWeight,
    onboardingBirthdayErrorText: null,
    onboardingHeightErrorText: null,
    onboardingWeightErrorText: null,
  } as const;
}
