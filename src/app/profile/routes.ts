/*
 * Maps the profile area's screen names to their scenes, tabs and back targets. The scenes come
 * from three dynamic imports, and the three screens that show the person's data share one loader.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes, UserLoad } from '../navigation/route';

const ProfileScene = scenesOf(() => import('./ProfileScene'))('ProfileScene');
const editor = scenesOf(() => import('./editorScenes'));
const settings = scenesOf(() => import('./settingsScenes'));

/**
 * The import is awaited before loadProfile starts, so the visit may be over by then; loadProfile
 * returns at once on an aborted signal.
 */
const loadsUser: UserLoad = {
  load: async (app, signal) => (await import('./profileSync')).loadProfile(app, signal),
  reloadKey: (state) => state.profileReloadKey,
};

export const profileRoutes = {
  profile: { scene: ProfileScene, tab: 'profile', loadsUser },
  homeMall: { scene: settings('HomeMallScene'), tab: 'profile', back: 'profile' },
  profileSettings: {
    scene: settings('ProfileSettingsScene'),
    tab: 'profile',
    back: 'profile',
    inAddress: false,
  },
  profileDetails: { scene: editor('ProfileDetailsScene'), tab: 'profile', back: 'profile', loadsUser },
  profileIdentityEdit: {
    scene: editor('ProfileIdentityEditScene'),
    tab: 'profile',
    back: 'profileDetails',
    loadsUser,
  },
  about: { scene: settings('AboutScene'), back: 'profile' },
} satisfies Routes;
