import { browserStorage } from '../key-value/browserStorage';
import type { WebPreferences } from './types';

export const webPreferences: WebPreferences = {
  get: (key) => browserStorage('localStorage').getItem(key),
  set(key, value) {
    const entries = browserStorage('localStorage');
    try {
      if (value === null) entries.removeItem(key);
      else entries.setItem(key, value);
    } catch {
      // A full storage only forgets a preference.
    }
  },
};
