import { TurboModuleRegistry } from 'react-native';
import type * as types from './types';

/** Null in a build without the camera's native half: the app has to start all the same. */
const native: typeof import('./visionCamera') | null = hasNativeCamera() ? require('./visionCamera') : null;

/** Asked beforehand: Metro takes an error in a loading module as fatal, and no `try` around it is told. */
function hasNativeCamera(): boolean {
  if (!TurboModuleRegistry.get('NitroModules')) return false;
  const { NitroModules }: typeof import('react-native-nitro-modules') = require('react-native-nitro-modules');
  return NitroModules.hasHybridObject('CameraFactory');
}

export const isCameraSupported = native !== null;
export const useCameraAccess: types.UseCameraAccess = native?.useCameraAccess ?? (() => false);
export const CameraView: types.CameraView = native?.CameraView ?? (() => null);
