import { useMemo, useState } from 'react';
import {
  type CalendarDay,
  type CalendarOutfitLocation,
  getCalendarWeekView,
} from '../../../../services/api/calendar';
import { mondayOf } from '../../../../services/dates/days';
import { useChinaToday, useChosenDay } from '../../../../services/dates/useToday';
import { useLatestLoad } from '../../../../services/loads/useLatestLoad';
import { findPlace, type Whereabouts } from '../../../../services/place/findPlace';
import { formatResolvedWeatherCityLabel } from '../../../../services/place/placeName';
import { withoutWeather } from '../calendarDay';
import { useCalendarDays } from '../useCalendarDays';
import { formatCalendarLocationLabel } from './places/areas';
import { findSavedPlace } from './places/findSavedPlace';
import {
  buildCurrentWeekFallbackDays,
  mapCalendarDayResponsesToWeekLogDays,
  type WeekLogDay,
} from './weekDays';

interface PlaceChoice {
  /** Without one it is where the device is. */
  location?: CalendarOutfitLocation;
  /** Counts the choices: each loads the week anew, also of the same place. */
  turn: number;
  /** The same place had failed just before. */
  failedBefore: boolean;
}

/** Whether the week and its weather could be had. A place that failed is tried again, then another can be chosen. */
type PlaceStatus = 'fine' | 'failed' | 'failedAgain';

/** The week around a day, by default China's today, with the weather of the chosen place. */
export function useWeek(initialDateValue: string) {
  const today = useChinaToday();
  const targetDay = initialDateValue || today;
  const [selectedDate, selectDate] = useChosenDay(targetDay);
  // After a Sunday the next week comes, unless a day of this one was chosen.
  const [startDate, setStartDate] = useState(targetDay);
  if (selectedDate === targetDay && startDate !== targetDay) setStartDate(targetDay);
  const monday = mondayOf(startDate);
  const [{ location, turn, failedBefore }, setChoice] = useState<PlaceChoice>({
    turn: 0,
    failedBefore: false,
  });

  const { value: whereabouts } = useLatestLoad(String(turn), () =>
    location ? findSavedPlace(location) : findPlace({ fresh: turn > 0 }),
  );
  const week = useCalendarDays(`${monday} ${turn}`, today, whereabouts, (place) =>
    getCalendarWeekView({ startDate, ...place }),
  );
  // A retry and another place ask for the week anew. Once that has failed, its outfits are still known, but no weather.
  const [last, setLast] = useState<{ monday: string; turn: number; days: CalendarDay[] }>();
  if (week.days && week.days !== last?.days) setLast({ monday, turn, days: week.days });
  else if (week.status === 'failed' && last?.monday === monday && last.turn !== turn) {
    setLast({ monday, turn, days: last.days.map(withoutWeather) });
  }
  const known = last?.monday === monday && last.turn === turn ? last.days : undefined;
  const days = useMemo(() => {
    const loaded = mapCalendarDayResponsesToWeekLogDays(known);
    return loaded.length > 0 ? loaded : buildCurrentWeekFallbackDays(monday);
  }, [known, monday]);
  const selectedIndex = Math.max(
    days.findIndex(({ date }) => date === selectedDate),
    0,
  );
  const selectedDay = days[selectedIndex];
  const chosenLabel = labelOf(location);
  const failure = failedBefore ? 'failedAgain' : 'failed';
  const placeStatus: PlaceStatus = week.status === 'failed' || whereabouts?.error ? failure : 'fine';
  const failureLabel = week.status === 'failed' ? '加载失败' : '定位失败';
  // After a success the next failure is a first one again.
  if (failedBefore && week.status === 'loaded' && whereabouts && !whereabouts.error) {
    setChoice((choice) => ({ ...choice, failedBefore: false }));
  }

  return {
    days,
    loading: week.loading && !known,
    /** Nothing is known of the week, not even whether it has outfits. */
    missing: !week.loading && !known,
    selectedIndex,
    selectedDay,
    selectDate,
    location,
    chosenLabel,
    placeStatus,
    cityName: whereabouts?.known ? whereabouts.place.cityName : undefined,
    cityLabel: placeStatus === 'fine' ? chosenLabel || ownPlaceLabel(whereabouts, selectedDay) : failureLabel,
    choosePlace(chosen?: CalendarOutfitLocation) {
      const failedBefore = placeStatus !== 'fine' && labelOf(chosen) === chosenLabel;
      setChoice((last) => ({ location: chosen, turn: last.turn + 1, failedBefore }));
      selectDate(targetDay);
    },
    /** Shows what a write has changed. A week that is still to come will have it. */
    changeDays(change: (days: CalendarDay[]) => CalendarDay[]) {
      if (week.days) week.update((loaded = []) => change(loaded));
      else setLast((known) => known && { ...known, days: change(known.days) });
    },
  };
}

const labelOf = (location: CalendarOutfitLocation | undefined) =>
  location && formatCalendarLocationLabel(location);

function ownPlaceLabel(whereabouts: Whereabouts | undefined, day: WeekLogDay | undefined) {
  if (whereabouts?.known) return whereabouts.place.cityName || day?.city || '上海市';
  // It is still looked for, or lies where the weather service knows no places.
  return formatResolvedWeatherCityLabel(whereabouts?.location) ?? '当前位置';
}
