import { useCallback, useMemo, useState } from 'react';
import { getCalendarMonthView } from '../../../../services/api/calendar';
import { useChosenDay, useToday } from '../../../../services/dates/useToday';
import { useLatestLoad } from '../../../../services/loads/useLatestLoad';
import { findPlace } from '../../../../services/place/findPlace';
import { readWithFallback } from '../readWithFallback';
import { useCalendarDays } from '../useCalendarDays';
import {
  addMonths,
  firstOfMonth,
  formatMonthLabel,
  mapCalendarMonthResponsesToDays,
  monthOf,
} from './monthDays';

/** The month on show, which begins as this one, and its grid. */
export function useMonth() {
  const todayIso = useToday();
  // A month is chosen by its first day.
  const [firstDay, showMonth] = useChosenDay(firstOfMonth(todayIso));
  const shown = useMemo(() => monthOf(firstDay), [firstDay]);
  const { value: whereabouts } = useLatestLoad('place', () => findPlace());
  const { days, loading } = useCalendarDays(firstDay, todayIso, whereabouts, (place, signal) =>
    readWithFallback(place, signal, (at) => getCalendarMonthView({ ...shown, ...at })),
  );
  const grid = useMemo(
    () => mapCalendarMonthResponsesToDays(days, { ...shown, todayIso }),
    [days, shown, todayIso],
  );

  // Keep the weather background while the next month loads.
  const [weatherCode, setWeatherCode] = useState(grid.weatherCode);
  if (!loading && weatherCode !== grid.weatherCode) setWeatherCode(grid.weatherCode);

  const moveBy = useCallback((count: number) => showMonth((day) => addMonths(day, count)), [showMonth]);
  return { ...grid, weatherCode, label: formatMonthLabel(shown), loading, moveBy };
}
