/*
 * Ties the camera and upload screens to the wardrobe tab, loads their scenes by dynamic import,
 * and gives each its own back handler.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { leaveGarmentCamera, leaveUploadScreen } from './back';

const capture = scenesOf(() => import('./captureScenes'));

export const garmentCaptureRoutes = {
  clothesCamera: { scene: capture('GarmentCameraScene'), tab: 'wardrobe', back: leaveGarmentCamera },
  clothesUpload: { scene: capture('GarmentUploadScene'), tab: 'wardrobe', back: leaveUploadScreen },
} satisfies Routes;
