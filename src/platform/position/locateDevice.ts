import Geolocation from '@react-native-community/geolocation';
import type { LocateDevice } from './types';

// The app asks for the permission itself, with its reason beside the question.
Geolocation.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'auto' });

export const locateDevice: LocateDevice = ({ highAccuracy, timeoutMs, maximumAgeMs }) =>
  new Promise((resolve) => {
    Geolocation.getCurrentPosition(({ coords }) => resolve(coords), resolve, {
      enableHighAccuracy: highAccuracy,
      timeout: timeoutMs,
      maximumAge: maximumAgeMs,
    });
  });
