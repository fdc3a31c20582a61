import type { CalendarDay } from '../../../services/api/calendar';

const WEEKDAYS = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

/** The weekday that the service names, Sunday being 0, or -1 when it names none. */
export const weekdayNumber = ({ dayOfWeek = '' }: CalendarDay) => WEEKDAYS.indexOf(dayOfWeek);

/** Of two days with one date the later counts. */
export const indexByDate = (days: readonly CalendarDay[] = []) => new Map(days.map((day) => [day.date, day]));

export const withoutWeather = (day: CalendarDay): CalendarDay => ({ ...day, weather: undefined });

export function resolveCalendarDayCover(day: CalendarDay | undefined): string | undefined {
  const outfit = day?.outfits[0];
  return day?.coverImageUrl || outfit?.coverImageUrl || outfit?.imageUrl || undefined;
}

const formatTemperatureValue = (value: number | undefined) => (value === undefined ? '--' : `${value}℃`);

export const formatTemperatureRange = ({ tempMin, tempMax }: { tempMin?: number; tempMax?: number } = {}) =>
  `${formatTemperatureValue(tempMin)}/${formatTemperatureValue(tempMax)}`;

export const formatWeatherLabel = (day: CalendarDay | undefined) =>
  `今日：${formatTemperatureRange(day?.weather)}`;
