import {
  getCalendarWeather,
  getCalendarWeatherLocationId,
  type WeatherLocation,
} from '../../services/api/calendar';
import {
  DEFAULT_DAY_WEATHER_TEXT,
  DEFAULT_NIGHT_WEATHER_TEXT,
  DEFAULT_TEMP_MAX,
  DEFAULT_TEMP_MIN,
} from '../../services/outfits/outfitDefaults';
import { pause } from '../../services/pause';
import { DEFAULT_PLACE, type Place } from '../../services/place/defaultPlace';
import { findPlace } from '../../services/place/findPlace';
import { formatResolvedWeatherCityLabel } from '../../services/place/placeName';
import type { App } from '../coordinator/app';
import { OUTFIT_PLACE } from './openOutfitCanvas';

/** Indoors a search may take half a minute and find nothing. */
const LONGEST_WAIT_MS = 2000;

/**
 * Where the person is. The search begins when the form opens, and its answer serves the whole visit to the canvas:
 * another search would ask for a refused permission again.
 */
export const locateForOutfit = ({ load }: App) => load([OUTFIT_PLACE], () => findPlace());

/** The place and the day's weather that an outfit is saved with. Never fails: neither is worth losing it for. */
export async function findOutfitSetting(app: App, date: string) {
  const place = await findOutfitPlace(app);
  const weather = await getCalendarWeather({ date, locationId: place.locationId }).catch(() => null);
  return {
    ...place,
    dayWeatherType: weather?.textDay || DEFAULT_DAY_WEATHER_TEXT,
    nigitWeatherType: weather?.textNight || weather?.textDay || DEFAULT_NIGHT_WEATHER_TEXT,
    tempMax: weather?.tempMax ?? DEFAULT_TEMP_MAX,
    tempMin: weather?.tempMin ?? DEFAULT_TEMP_MIN,
  };
}

async function findOutfitPlace(app: App): Promise<Place> {
  const found = await Promise.race([locateForOutfit(app), pause(LONGEST_WAIT_MS)]);
  if (found?.position && !found.error) return toPlace(found.position.coordinates, found.location);
  const { coordinates } = DEFAULT_PLACE;
  return toPlace(coordinates, await getCalendarWeatherLocationId(coordinates).catch(() => null));
}

const toPlace = (coordinates: string, location?: WeatherLocation | null): Place => ({
  locationId: location?.locationId || DEFAULT_PLACE.locationId,
  cityName: (location && formatResolvedWeatherCityLabel(location)) || DEFAULT_PLACE.cityName,
  coordinates,
});
