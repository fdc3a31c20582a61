import type { CalendarDay } from '../../../../services/api/calendar';
import { formatPickerDate } from '../../../../services/dates/days';
import { monthCells } from '../../../../services/dates/monthCells';
import { formatWeatherLabel, indexByDate } from '../calendarDay';

export interface Month {
  year: number;
  /** From 1. */
  month: number;
}

export interface MonthGridCell {
  /** A day's key is its "YYYY-MM-DD". */
  key: string;
  /** The day of the month. Empty for a blank before or after it. */
  date: string;
  lunar?: string;
  occasionIconUrl?: string;
  variant: 'default' | 'muted' | 'selected';
}

export const monthOf = (day: string): Month => ({
  year: Number(day.slice(0, 4)),
  month: Number(day.slice(5, 7)),
});

export const firstOfMonth = (day: string) => `${day.slice(0, 8)}01`;

/** Takes and gives the first day of a month. */
export function addMonths(firstDay: string, count: number) {
  const { year, month } = monthOf(firstDay);
  return formatPickerDate(new Date(year, month - 1 + count, 1));
}

export const formatMonthLabel = ({ year, month }: Month) => `${year}年${month}月`;

/** The grid of a month, Sunday first. It has every day, however few the service told of. */
export function mapCalendarMonthResponsesToDays(
  replies: readonly CalendarDay[] | undefined,
  { year, month, todayIso }: Month & { todayIso: string },
) {
  const byDate = indexByDate(replies);
  const days = monthCells(year, month).map((dayNumber, position): MonthGridCell => {
    if (!dayNumber) return { key: `blank-${position}`, date: '', variant: 'muted' };
    const key = formatPickerDate(new Date(year, month - 1, dayNumber));
    const day = byDate.get(key);
    return {
      key,
      date: String(dayNumber),
      lunar: day?.lunar,
      occasionIconUrl: day?.outfits.find((outfit) => outfit.occasionIconUrl)?.occasionIconUrl,
      variant: key === todayIso ? 'selected' : 'default',
    };
  });
  const today = byDate.get(todayIso);
  return { days, weatherLabel: formatWeatherLabel(today), weatherCode: today?.weather?.iconDay };
}
