/*
 * Carries out the actions of the profile page: settings, mall, reload and the menu cards. Card
 * keys are mapped to a page, a notice or signing out, and an unknown key does nothing.
 */
import { openOutfitCalendarFromProfile } from '../community/openOutfitCalendar';
import type { App } from '../coordinator/app';
import { openAboutPage } from '../first-run/documents';
import { signOut } from '../session/signOut';

export function refreshProfile({ cells }: App) {
  const { profileLoading, profileReloadKey } = cells.get();
  // Ignored while a load is running, so repeated presses don't raise the key again.
  if (!profileLoading) cells.set({ profileReloadKey: profileReloadKey + 1 });
}

export const openProfileSettings = ({ navigate }: App) => navigate('profileSettings', { tab: 'profile' });

export const openHomeMall = ({ navigate }: App) => navigate('homeMall');

/** The cards of the history lead nowhere yet. */
export function handleProfileMenu(app: App, key: string) {
  switch (key) {
    case 'account':
      return app.navigate('accountSecurity');
    case 'about':
      return openAboutPage(app);
    case 'member':
      return app.showToast('即将开放');
    case 'outfit-calendar-week':
      return openOutfitCalendarFromProfile(app, 'communityOutfitCalendarWeek');
    case 'outfit-calendar':
      return openOutfitCalendarFromProfile(app, 'communityOutfitCalendarMonth');
    case 'logout':
      return signOut(app);
  }
}
