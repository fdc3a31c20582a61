import type { LocateDevice } from './types';

export const locateDevice: LocateDevice = ({ highAccuracy, timeoutMs, maximumAgeMs }) =>
  new Promise((resolve) => {
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), resolve, {
      enableHighAccuracy: highAccuracy,
      timeout: timeoutMs,
      maximumAge: maximumAgeMs,
    });
  });
