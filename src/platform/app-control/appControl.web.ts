import type { AppControl } from './types';

export const appControl: AppControl = {
  platform: 'web',
  exit() {},
  reload: () => window.location.reload(),
};
