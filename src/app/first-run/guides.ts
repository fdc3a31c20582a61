/*
 * Leads from the greeting through the guides to quick sign-in. Skipping and finishing both end in
 * finishGuides, which marks the onboarding as completed before it navigates.
 */
import type { App } from '../coordinator/app';
import { markOnboardingCompleted } from '../navigation/webState';

export function openFirstGuide({ cells, navigate }: App) {
  // Set on entry because the slice's reset leaves 0 here, which would allow skipping at once.
  cells.set({ guideSkipCountdown: 5 });
  navigate('authGuide1');
}

export const openSecondGuide = ({ navigate }: App) => navigate('authGuide2');

/** One second less until the guides may be skipped. */
export function countGuideDown({ cells }: App) {
  cells.set(({ guideSkipCountdown }) => ({ guideSkipCountdown: Math.max(guideSkipCountdown - 1, 0) }));
}

export function skipGuides(app: App) {
  if (app.cells.get().guideSkipCountdown === 0) finishGuides(app);
}

export function finishGuides({ navigate }: App) {
  markOnboardingCompleted();
  navigate('authQuickLogin');
}
