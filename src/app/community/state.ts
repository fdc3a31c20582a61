import { slice } from '../coordinator/slice';

export type CalendarRoute = 'communityOutfitCalendarMonth' | 'communityOutfitCalendarWeek';

/** Days are "YYYY-MM-DD". An empty one is read as today when it is used, so it is still right after midnight. */
interface CalendarCells {
  /** The calendar returns to the profile if this says so, else to the feed. The record screen returns here. */
  calendarOrigin: 'profile' | CalendarRoute;
  /** The day that the week view opens on. */
  weekInitialDateValue: string;
  /** The day that the record screen records. */
  recordDate: string;
}

export const calendarSlice = slice<CalendarCells>(
  () => ({ calendarOrigin: 'communityOutfitCalendarMonth', weekInitialDateValue: '', recordDate: '' }),
  'all',
);
