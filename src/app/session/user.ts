import type { CurrentUser } from '../../services/api/account';

/** An undisclosed gender (0) means that the person has never been through onboarding, whatever else is set. */
function hasCompletedProfileOnboarding(user: CurrentUser | null): boolean {
  if (!user || user.gender === 0) return false;
  return user.onboardingCompleted === true || Boolean(user.gender) || Boolean(user.genderDesc?.trim());
}

export const shouldRouteToProfileOnboarding = (user: CurrentUser | null) =>
  !hasCompletedProfileOnboarding(user);
