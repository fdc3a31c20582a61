import type { RouteHash } from './types';

export const routeHash: RouteHash = {
  read: () => '',
  replace() {},
  push() {},
  onChange: () => () => {},
};
