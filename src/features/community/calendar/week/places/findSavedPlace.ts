import {
  type CalendarOutfitLocation,
  getCalendarWeatherLocationId,
} from '../../../../../services/api/calendar';
import { DEFAULT_PLACE } from '../../../../../services/place/defaultPlace';
import type { Whereabouts } from '../../../../../services/place/findPlace';
import { formatCalendarLocationLabel } from './areas';

/** The weather place of a saved location: the one at its coordinates, else the one it was saved with. Never fails. */
export async function findSavedPlace(saved: CalendarOutfitLocation): Promise<Whereabouts> {
  const { longitude, latitude } = saved;
  const coordinates = longitude === undefined || latitude === undefined ? '' : `${longitude},${latitude}`;
  const found = coordinates ? await getCalendarWeatherLocationId(coordinates).catch(() => null) : null;
  const locationId = found?.locationId || saved.weatherLocationId;
  if (!locationId) return { place: DEFAULT_PLACE, known: false };
  return { place: { locationId, cityName: formatCalendarLocationLabel(saved), coordinates }, known: true };
}
