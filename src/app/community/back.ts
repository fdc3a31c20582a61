/*
 * Decides where back leads from either calendar view, by the origin stored when it was opened.
 */
import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

export const leaveOutfitCalendar = ({ cells }: App): BackTarget =>
  cells.get().calendarOrigin === 'profile' ? 'profile' : 'communityFeed';
