import type { WebPreferences } from './types';

export const webPreferences: WebPreferences = {
  get: () => null,
  set() {},
};
