import type { CalendarDay } from '../../../services/api/calendar';
import { DEFAULT_PLACE, type Place } from '../../../services/place/defaultPlace';
import { withoutWeather } from './calendarDay';

/** Days that fail for the person's place are asked for once more with the default place, for their outfits alone. */
export async function readWithFallback(
  place: Place,
  signal: AbortSignal,
  read: (place: Place) => Promise<CalendarDay[]>,
) {
  try {
    return await read(place);
  } catch (error) {
    if (place === DEFAULT_PLACE || signal.aborted) throw error;
    return (await read(DEFAULT_PLACE)).map(withoutWeather);
  }
}
