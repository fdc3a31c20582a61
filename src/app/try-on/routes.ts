/*
 * Maps the try-on routes to scenes from two modules, loaded separately: the three pages under the
 * wardrobe tab, and the stage with its history.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { leaveMyPhotoCapture, leaveMyPhotoConfirm } from './back';

const page = scenesOf(() => import('./tryOnPageScenes'));
const stage = scenesOf(() => import('./stageScenes'));

/**
 * Back from tryOn is read from the cells when it is needed, because the page can be entered from
 * different screens; the photo pages use functions that also reset tab and mode.
 */
export const tryOnRoutes = {
  tryOn: { scene: page('TryOnScene'), tab: 'wardrobe', back: ({ cells }) => cells.get().tryOnReturnScreen },
  myPhotoCapture: { scene: page('MyPhotoCaptureScene'), tab: 'wardrobe', back: leaveMyPhotoCapture },
  myPhotoConfirm: { scene: page('MyPhotoConfirmScene'), tab: 'wardrobe', back: leaveMyPhotoConfirm },
  dnaTryOn: { scene: stage('DnaTryOnScene'), back: 'dnaProfile', pushesHistory: true },
  dnaTryOnHistory: { scene: stage('DnaTryOnHistoryScene'), back: 'dnaTryOn', pushesHistory: true },
} satisfies Routes;
