import type { App } from '../coordinator/app';
import type { CalendarRoute } from './state';

export function openOutfitCalendarMonth({ navigate }: App) {
  navigate('communityOutfitCalendarMonth', { tab: 'community' });
}

/** Opens on today: the week view has no way to another week, so it mustn't stay on one. */
export function openOutfitCalendarWeek({ cells, navigate }: App) {
  cells.set({ weekInitialDateValue: '' });
  navigate('communityOutfitCalendarWeek', { tab: 'community' });
}

export function openOutfitCalendarFromProfile({ cells, navigate }: App, view: CalendarRoute) {
  cells.set({ calendarOrigin: 'profile', weekInitialDateValue: '' });
  navigate(view, { tab: 'profile' });
}

/** After an outfit was saved for a day: the week view, on that day. */
export function showSavedOutfitDay({ cells, navigate }: App, day: string) {
  cells.set({ calendarOrigin: 'communityOutfitCalendarWeek', weekInitialDateValue: day });
  navigate('communityOutfitCalendarWeek', { tab: 'community' });
}

/** Records an outfit for a day, by default today. The way back to the week view ends on that day. */
export function openOutfitRecord({ cells, navigate }: App, origin: CalendarRoute, day = '') {
  if (origin === 'communityOutfitCalendarWeek') cells.set({ weekInitialDateValue: day });
  cells.set({
    calendarOrigin: origin,
    recordDate: day,
    outfitDate: day,
    dateDraftValue: day,
    datePickerVisible: false,
  });
  navigate('communityOutfitRecord', { tab: 'community' });
}
