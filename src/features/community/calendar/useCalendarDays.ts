import { useEffect, useState } from 'react';
import type { CalendarDay } from '../../../services/api/calendar';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import { DEFAULT_PLACE, type Place } from '../../../services/place/defaultPlace';
import type { Whereabouts } from '../../../services/place/findPlace';
import { withoutWeather } from './calendarDay';

/** A position can take half a minute. The outfits wait only this long for their weather. */
const PATIENCE_MS = 2000;

/**
 * The days of a calendar view, with the weather of a place, read again on each new day. `whereabouts` is missing
 * while the place is looked for. Without a known place the outfits come all the same, but no weather: the default
 * place's is not the person's.
 */
export function useCalendarDays(
  key: string,
  today: string,
  whereabouts: Whereabouts | undefined,
  read: (place: Place, signal: AbortSignal) => Promise<CalendarDay[]>,
) {
  const waiting = usePatience(!whereabouts);
  const place = whereabouts?.known ? whereabouts.place : undefined;
  const bare = useLatestLoad(key, async (signal) => (await read(DEFAULT_PLACE, signal)).map(withoutWeather), {
    follows: 'outfits',
    day: today,
    paused: waiting || !!place,
  });
  const local = useLatestLoad(key, async (signal) => place && read(place, signal), {
    follows: 'outfits',
    day: today,
    paused: !place,
  });
  // Once there are days they stay: while a late place's weather is read, and whatever becomes of reading them again.
  const { value, update } = local.value ? local : bare;
  const { status } = place ? local : bare;
  return { days: value, loading: !value && status !== 'failed', status, update };
}

/** True from the start of a wait until it ends, or has lasted too long. */
function usePatience(waiting: boolean) {
  const [exhausted, setExhausted] = useState(false);
  useEffect(() => {
    if (!waiting) return;
    const timer = setTimeout(() => setExhausted(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setExhausted(false);
    };
  }, [waiting]);
  return waiting && !exhausted;
}
