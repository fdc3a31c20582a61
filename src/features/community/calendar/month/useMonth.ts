import { useCallback, useMemo, useState } from 'react';
import { getCalendarMonthView } from '../../../../services/api/calendar';
import { localToday } from '../../../../services/dates/days';
import { useLatestLoad } from '../../../../services/loads/useLatestLoad';
import { findPlace } from '../../../../services/place/findPlace';
import { readWithFallback } from '../readWithFallback';
import { useCalendarDays } from '../useCalendarDays';
import { addMonths, formatMonthLabel, mapCalendarMonthResponsesToDays, monthOf } from './monthDays';

/** The month on show, which begins as this one, and its grid. */
export function useMonth() {
  const [shown, setShown] = useState(() => monthOf(new Date()));
  const { value: whereabouts } = useLatestLoad('place', () => findPlace());
  const todayIso = localToday();
  const key = `${formatMonthLabel(shown)} ${todayIso}`;
  const { days, loading } = useCalendarDays(key, whereabouts, (place, signal) =>
    readWithFallback(place, signal, (at) => getCalendarMonthView({ ...shown, ...at })),
  );
  const grid = useMemo(
    () => mapCalendarMonthResponsesToDays(days, { ...shown, todayIso }),
    [days, shown, todayIso],
  );

  // Keep the weather background while the next month loads.
  const [weatherCode, setWeatherCode] = useState(grid.weatherCode);
  if (!loading && weatherCode !== grid.weatherCode) setWeatherCode(grid.weatherCode);

  const moveBy = useCallback((count: number) => setShown((month) => addMonths(month, count)), []);
  return { ...grid, weatherCode, label: formatMonthLabel(shown), loading, moveBy };
}
