import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

export const leaveOutfitCalendar = ({ cells }: App): BackTarget => {
  const fromProfile = cells.get().calendarOrigin === 'profile';
  cells.set({ activeBottomTab: fromProfile ? 'profile' : 'home' });
  return fromProfile ? 'profile' : 'communityFeed';
};
