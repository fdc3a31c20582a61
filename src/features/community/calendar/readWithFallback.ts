import type { CalendarDay } from '../../../services/api/calendar';
import { DEFAULT_PLACE, type Place } from '../../../services/place/defaultPlace';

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
    return (await read(DEFAULT_PLACE)).map(withoutAnyWeather);
  }
}

/** The temperatures that outfits were saved with go too: they would stand in for the day's. */
const withoutAnyWeather = (day: CalendarDay): CalendarDay => ({
  ...day,
  weather: undefined,
  outfits: day.outfits.map((outfit) => ({ ...outfit, tempMin: undefined, tempMax: undefined })),
});
