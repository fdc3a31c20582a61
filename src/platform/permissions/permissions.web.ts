/*
 * Says yes to everything without asking the browser.
 */
import type { Permissions } from './types';

export const permissions: Permissions = {
  isGranted: async () => true,
  request: async () => true,
};
