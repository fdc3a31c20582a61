/*
 * Declares the avatar's route, whose scene comes by dynamic import and whose back leads to the
 * profile.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';

const scene = scenesOf(() => import('./DnaProfileScene'));

export const bodyProfileRoutes = {
  dnaProfile: { scene: scene('DnaProfileScene'), back: 'profile' },
} satisfies Routes;
