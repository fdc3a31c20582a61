import { webPreferences } from '../../platform/address/webPreferences';

// What the browser build remembers between visits. On the phone nothing is kept and every read is empty.
const ONBOARDING_COMPLETED = 'nabrosca.app.onboardingCompleted';
const LAST_CLOSET = 'nabrosca.app.lastSelectedClosetId';

export const hasCompletedOnboarding = () => webPreferences.get(ONBOARDING_COMPLETED) === '1';
export const markOnboardingCompleted = () => webPreferences.set(ONBOARDING_COMPLETED, '1');

export function getLastSelectedClosetId(): number | null {
  const stored = webPreferences.get(LAST_CLOSET);
  const id = Number(stored);
  return stored === null || !Number.isFinite(id) ? null : id;
}

export const saveLastSelectedClosetId = (id: number | null) =>
  webPreferences.set(LAST_CLOSET, id === null ? null : String(id));
