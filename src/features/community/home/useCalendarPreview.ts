import { useState } from 'react';
import { getCalendarWeekView } from '../../../services/api/calendar';
import { localToday } from '../../../services/dates/days';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import { findPlace } from '../../../services/place/findPlace';
import { readWithFallback } from '../calendar/readWithFallback';
import { useCalendarDays } from '../calendar/useCalendarDays';
import { mapCalendarWeekResponsesToHomeCalendar, weeksAround } from './homeContent';

/** The five days around today. */
export function useCalendarPreview() {
  const [today] = useState(localToday);
  const { value: whereabouts } = useLatestLoad('place', () => findPlace());
  const { days } = useCalendarDays(today, whereabouts, async (place, signal) => {
    // When one week fails to load, the other still shows its outfits.
    const weeks = weeksAround(today).map((startDate) =>
      readWithFallback(place, signal, (at) => getCalendarWeekView({ startDate, ...at })).catch(() => []),
    );
    return (await Promise.all(weeks)).flat();
  });
  return mapCalendarWeekResponsesToHomeCalendar(days, today, whereabouts?.known ?? false);
}
