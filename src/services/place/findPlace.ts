import { getCalendarWeatherLocationId, type WeatherLocation } from '../api/calendar';
import { type DeviceLocation, getDeviceLocation } from '../device/deviceLocation';
import { DEFAULT_PLACE, type Place } from './defaultPlace';
import { formatResolvedWeatherCityLabel } from './placeName';

export interface Whereabouts {
  /** The person's own place when it is `known`, else the default place. */
  place: Place;
  /** When false, don't show the weather of `place` as the person's own. */
  known: boolean;
  /** Missing when it was refused or not found. */
  position?: DeviceLocation;
  /** What the weather service says of the position. Abroad it has no `locationId`. */
  location?: WeatherLocation;
  /** Why there is no `position`, or else no `location`. */
  error?: unknown;
}

/** As long as the device itself stands by a position. */
const SHARED_FOR_MS = 300_000;

let shared: { search: Promise<Whereabouts>; until: number } | undefined;

/**
 * Where the person is. Never fails. A known place is shared for five minutes, unless a `fresh` one is wanted.
 * After a failure the next call asks for the permission again, so a screen calls it once and keeps the answer.
 */
export function findPlace({ fresh = false } = {}): Promise<Whereabouts> {
  if (shared && !fresh && Date.now() < shared.until) return shared.search;
  const search: Promise<Whereabouts> = searchPlace().then((found) => {
    if (shared?.search === search) shared.until = found.known ? Date.now() + SHARED_FOR_MS : 0;
    return found;
  });
  shared = { search, until: Number.POSITIVE_INFINITY };
  return search;
}

async function searchPlace(): Promise<Whereabouts> {
  const unknown = { place: DEFAULT_PLACE, known: false };
  let position: DeviceLocation | undefined;
  try {
    position = await getDeviceLocation();
    const { coordinates } = position;
    const location = (await getCalendarWeatherLocationId(coordinates)) ?? undefined;
    if (!location?.locationId) return { ...unknown, position, location };
    const cityName = formatResolvedWeatherCityLabel(location) ?? '';
    return {
      place: { locationId: location.locationId, cityName, coordinates },
      known: true,
      position,
      location,
    };
  } catch (error) {
    return { ...unknown, position, error };
  }
}
