import { browserStorage } from '../key-value/browserStorage';
import type { SecureStore } from './types';

/** For development and preview: a browser has no keystore, so entries last as long as the tab. */
export const secureStore: SecureStore = {
  async read(service) {
    const text = browserStorage('sessionStorage').getItem(service);
    return text === null ? null : JSON.parse(text);
  },
  async write(service, entry) {
    browserStorage('sessionStorage').setItem(service, JSON.stringify(entry));
  },
  async remove(service) {
    browserStorage('sessionStorage').removeItem(service);
  },
};
