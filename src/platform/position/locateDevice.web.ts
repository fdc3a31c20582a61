import type { LocateDevice } from './types';

const UNAVAILABLE = { code: 2, message: '' };
const TIMED_OUT = { code: 3, message: '' };

export const locateDevice: LocateDevice = ({ highAccuracy, timeoutMs, maximumAgeMs }) =>
  new Promise((resolve) => {
    if (!navigator.geolocation) return resolve(UNAVAILABLE);
    // The browser's own time limit stands still while its question is open, which may be for ever.
    setTimeout(() => resolve(TIMED_OUT), timeoutMs);
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), resolve, {
      enableHighAccuracy: highAccuracy,
      timeout: timeoutMs,
      maximumAge: maximumAgeMs,
    });
  });
