import { placeholder } from '../navigation/placeholder';
import type { Routes } from '../navigation/route';
import { leaveOutfitCalendar } from './back';

export const communityRoutes = {
  community: { scene: placeholder, tab: 'home' },
  communityFeed: { scene: placeholder, tab: 'home' },
  communityPostDetail: { scene: placeholder, back: 'communityFeed' },
  communityOutfitCalendarMonth: { scene: placeholder, tab: 'community', back: leaveOutfitCalendar },
  communityOutfitCalendarWeek: { scene: placeholder, tab: 'community', back: leaveOutfitCalendar },
} satisfies Routes;
