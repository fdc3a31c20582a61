/*
 * Declares the community's routes with their scenes, tabs and ways back. The scenes come by
 * dynamic import, and those that share a module share one import.
 */
import { scenesOf } from '../navigation/lateScenes';
import type { Routes } from '../navigation/route';
import { leaveOutfitCalendar } from './back';

const community = scenesOf(() => import('./communityScenes'));
const calendar = scenesOf(() => import('./calendarScenes'));
const CommunityFeedScene = scenesOf(() => import('./CommunityFeedScene'))('CommunityFeedScene');

/**
 * The home belongs to the tab "home", although its route is called community; the tab "community"
 * shows the feed. Back from the calendar is a function because it depends on where the calendar
 * was opened.
 */
export const communityRoutes = {
  community: { scene: community('CommunityHomeScene'), tab: 'home' },
  communityFeed: { scene: CommunityFeedScene, tab: 'community' },
  communityPostDetail: { scene: community('PostDetailScene'), back: 'communityFeed' },
  communityOutfitCalendarMonth: {
    scene: calendar('CalendarMonthScene'),
    tab: 'community',
    back: leaveOutfitCalendar,
  },
  communityOutfitCalendarWeek: {
    scene: calendar('CalendarWeekScene'),
    tab: 'community',
    back: leaveOutfitCalendar,
  },
} satisfies Routes;
