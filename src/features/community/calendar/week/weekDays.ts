import type { CalendarDay } from '../../../../services/api/calendar';
import { addDays, mondayOf, parseLocalDate, WEEKDAY_LABELS } from '../../../../services/dates/days';
import { formatWeatherLabel, indexByDate, resolveCalendarDayCover, weekdayNumber } from '../calendarDay';

export type DayOutfit = CalendarDay['outfits'][number];

export interface WeekLogDay {
  key: string;
  /** "YYYY-MM-DD" */
  date: string;
  weekdayLabel: string;
  dateLabel: string;
  weatherLabel: string;
  weatherIconCode?: string;
  city?: string;
  hasOutfits: boolean;
  coverImageUrl?: string;
  /** The first of the day: the one that its card shows and its menu acts on. */
  outfit?: DayOutfit;
}

/** Monday first. Days whose weekday is unknown follow the others, by date. */
export const mapCalendarDayResponsesToWeekLogDays = (days: readonly CalendarDay[] | undefined) =>
  [...indexByDate(days).values()]
    .filter(({ date }) => parseLocalDate(date))
    .sort((one, other) => positionOf(one) - positionOf(other) || one.date.localeCompare(other.date))
    .map(mapCalendarDayResponseToWeekLogDay);

const positionOf = (day: CalendarDay) => (weekdayNumber(day) < 0 ? 7 : (weekdayNumber(day) + 6) % 7);

const mapCalendarDayResponseToWeekLogDay = (day: CalendarDay): WeekLogDay => ({
  key: day.date,
  date: day.date,
  weekdayLabel: WEEKDAY_LABELS[weekdayNumber(day)] ?? '未知',
  dateLabel: day.date.slice(8),
  weatherLabel: formatWeatherLabel(day),
  weatherIconCode: day.weather?.iconDay,
  city: day.weather?.city,
  hasOutfits: day.hasOutfits ?? day.outfits.length > 0,
  coverImageUrl: resolveCalendarDayCover(day),
  outfit: day.outfits[0],
});

/** The week around a day, for as long as nothing is known of it. */
export const buildCurrentWeekFallbackDays = (day: string): WeekLogDay[] =>
  Array.from({ length: 7 }, (_, position) => ({
    ...mapCalendarDayResponseToWeekLogDay({ date: addDays(mondayOf(day), position), outfits: [] }),
    weekdayLabel: WEEKDAY_LABELS[(position + 1) % 7] ?? '',
  }));
