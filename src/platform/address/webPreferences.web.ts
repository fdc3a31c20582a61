import type { WebPreferences } from './types';

export const webPreferences: WebPreferences = {
  get(key) {
    try {
      return window.localStorage.getItem(key);
    } catch {
      return null;
    }
  },
  set(key, value) {
    try {
      if (value === null) window.localStorage.removeItem(key);
      else window.localStorage.setItem(key, value);
    } catch {
      // A browser that keeps nothing only forgets a preference.
    }
  },
};
