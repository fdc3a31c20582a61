import type * as types from './types';

/** Null in a build without the camera's native half: the app has to start all the same. */
const native = loadNativeCamera();

function loadNativeCamera(): typeof import('./visionCamera') | null {
  try {
    return require('./visionCamera');
  } catch {
    return null;
  }
}

export const isCameraSupported = native !== null;
export const useCameraAccess: types.UseCameraAccess = native?.useCameraAccess ?? (() => false);
export const CameraView: types.CameraView = native?.CameraView ?? (() => null);
