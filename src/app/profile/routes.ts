import { placeholder } from '../navigation/placeholder';
import type { Routes, UserLoad } from '../navigation/route';
import { toProfile } from './back';

const loadsUser: UserLoad = {
  load: async (app, signal) => (await import('./profileSync')).loadProfile(app, signal),
  reloadKey: (state) => state.profileReloadKey,
};

export const profileRoutes = {
  profile: { scene: placeholder, tab: 'profile', loadsUser },
  homeMall: { scene: placeholder, tab: 'profile', back: toProfile },
  profileSettings: { scene: placeholder, tab: 'profile', back: toProfile, inAddress: false },
  profileDetails: { scene: placeholder, tab: 'profile', back: 'profile', loadsUser },
  profileIdentityEdit: { scene: placeholder, tab: 'profile', back: 'profileDetails' },
  about: { scene: placeholder, back: 'profile' },
} satisfies Routes;
