/*
 * Answers for the app's permissions by way of `NEEDED`, which lists Android's names for each.
 * `isGranted` only looks, while `request` may open a dialog.
 */
import { type Permission as AndroidPermission, PermissionsAndroid, Platform } from 'react-native';
import type { Permission, Permissions } from './types';

const { CAMERA, RECORD_AUDIO, ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION, READ_EXTERNAL_STORAGE } =
  PermissionsAndroid.PERMISSIONS;

/** One of each list is enough: since Android 12 a person may allow the rough position only. */
const NEEDED: Record<Permission, AndroidPermission[]> = {
  camera: [CAMERA],
  microphone: [RECORD_AUDIO],
  position: [ACCESS_FINE_LOCATION, ACCESS_COARSE_LOCATION],
  pictures: Number(Platform.Version) >= 33 ? [] : [READ_EXTERNAL_STORAGE],
};

export const permissions: Permissions = {
  async isGranted(permission) {
    const needed = NEEDED[permission];
    // An empty list has to leave here: for pictures on version 33 there would be no checks, and
    // `includes` would answer false.
    if (Platform.OS !== 'android' || needed.length === 0) return true;
    const granted = await Promise.all(needed.map((name) => PermissionsAndroid.check(name)));
    return granted.includes(true);
  },

  async request(permission) {
    // Ask `isGranted` first: an empty list brings no answers, which counts as false here.
    const answers = await PermissionsAndroid.requestMultiple(NEEDED[permission]);
    return Object.values(answers).includes(PermissionsAndroid.RESULTS.GRANTED);
  },
};
