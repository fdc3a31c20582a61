import { useMemo, useState } from 'react';
import {
  type CalendarDay,
  type CalendarOutfitLocation,
  getCalendarWeekView,
} from '../../../../services/api/calendar';
import { getChinaToday } from '../../../../services/dates/days';
import { useLatestLoad } from '../../../../services/loads/useLatestLoad';
import { findPlace, type Whereabouts } from '../../../../services/place/findPlace';
import { formatResolvedWeatherCityLabel } from '../../../../services/place/placeName';
import { useCalendarDays } from '../useCalendarDays';
import { formatCalendarLocationLabel } from './places/areas';
import { findSavedPlace } from './places/findSavedPlace';
import {
  buildCurrentWeekFallbackDays,
  mapCalendarDayResponsesToWeekLogDays,
  type WeekLogDay,
} from './weekDays';

/** As the city row's label it makes the row a button to try again. */
export const LOCATING_FAILED = '定位失败';

interface PlaceChoice {
  /** Without one it is where the device is. */
  location?: CalendarOutfitLocation;
  /** Counts the choices: each loads the week anew, also of the same place. */
  turn: number;
}

/** The week around a day, by default China's today, with the weather of the chosen place. */
export function useWeek(initialDateValue: string) {
  const [targetDay] = useState(() => initialDateValue || getChinaToday());
  const [selectedDate, selectDate] = useState(targetDay);
  const [{ location, turn }, setChoice] = useState<PlaceChoice>({ turn: 0 });

  const { value: whereabouts } = useLatestLoad(String(turn), () =>
    location ? findSavedPlace(location) : findPlace({ fresh: turn > 0 }),
  );
  const week = useCalendarDays(String(turn), whereabouts, (place) =>
    getCalendarWeekView({ startDate: targetDay, ...place }),
  );
  const days = useMemo(() => {
    const loaded = mapCalendarDayResponsesToWeekLogDays(week.days);
    return loaded.length > 0 ? loaded : buildCurrentWeekFallbackDays(targetDay);
  }, [week.days, targetDay]);
  const selectedIndex = Math.max(
    days.findIndex(({ date }) => date === selectedDate),
    0,
  );
  const selectedDay = days[selectedIndex];
  const chosenLabel = location && formatCalendarLocationLabel(location);

  return {
    days,
    loading: week.loading,
    selectedIndex,
    selectedDay,
    selectDate,
    chosenLabel,
    cityName: whereabouts?.known ? whereabouts.place.cityName : undefined,
    cityLabel: week.failed ? LOCATING_FAILED : chosenLabel || ownPlaceLabel(whereabouts, selectedDay),
    choosePlace(chosen?: CalendarOutfitLocation) {
      setChoice((last) => ({ location: chosen, turn: last.turn + 1 }));
      selectDate(targetDay);
    },
    /** Shows what a write has changed. A week that is still to come will have it. */
    changeDays(change: (days: CalendarDay[]) => CalendarDay[]) {
      if (week.days) week.update((loaded = []) => change(loaded));
    },
  };
}

function ownPlaceLabel(whereabouts: Whereabouts | undefined, day: WeekLogDay | undefined) {
  if (whereabouts?.known) return whereabouts.place.cityName || day?.city || '上海市';
  if (whereabouts?.error) return LOCATING_FAILED;
  // It is still looked for, or lies where the weather service knows no places.
  return formatResolvedWeatherCityLabel(whereabouts?.location) ?? '当前位置';
}
