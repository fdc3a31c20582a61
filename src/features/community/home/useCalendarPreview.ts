import { getCalendarWeekView } from '../../../services/api/calendar';
import { mondayOf } from '../../../services/dates/days';
import { useToday } from '../../../services/dates/useToday';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import { findPlace, type Whereabouts } from '../../../services/place/findPlace';
import { readWithFallback } from '../calendar/readWithFallback';
import { useCalendarDays } from '../calendar/useCalendarDays';
import { mapCalendarWeekResponsesToHomeCalendar, weeksAround } from './homeContent';

const WEEK_MS = 7 * 86_400_000;
const isEvenWeek = (day: string) => Math.floor(Date.parse(mondayOf(day)) / WEEK_MS) % 2 === 0;

/** The five days around today. */
export function useCalendarPreview() {
  const today = useToday();
  const { value: whereabouts } = useLatestLoad('place', () => findPlace());
  const weeks = weeksAround(today);
  // Each is read by itself: when one fails to load, it keeps its days, and the other gets its new ones. Even and odd
  // weeks have a reader each, so that none loses its days on a Monday, when this week becomes the last one.
  const even = weeks.find(isEvenWeek);
  const odd = weeks.find((day) => !isEvenWeek(day));
  const days = [...useWeekDays(even, today, whereabouts), ...useWeekDays(odd, today, whereabouts)];
  return mapCalendarWeekResponsesToHomeCalendar(days, today);
}

/** None without a `startDate`. */
function useWeekDays(startDate: string | undefined, today: string, whereabouts: Whereabouts | undefined) {
  const week = startDate ? mondayOf(startDate) : 'none';
  const { days = [] } = useCalendarDays(week, today, whereabouts, async (place, signal) =>
    startDate ? readWithFallback(place, signal, (at) => getCalendarWeekView({ startDate, ...at })) : [],
  );
  return days;
}
