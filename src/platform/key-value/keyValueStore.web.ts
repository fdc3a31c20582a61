/*
 * Keeps strings in the page's local storage, or in memory where that is blocked.
 */
import { browserStorage } from './browserStorage';
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = {
  async read(key) {
    return browserStorage('localStorage').getItem(key);
  },
  async write(key, value) {
    // A full storage throws here, which `async` turns into a rejection.
    browserStorage('localStorage').setItem(key, value);
  },
};
