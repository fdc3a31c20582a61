/*
 * Selects the profile tab, then names the profile screen as target.
 */
import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

export const toProfile = ({ cells }: App): BackTarget => {
  cells.set({ activeBottomTab: 'profile' });
  return 'profile';
};
