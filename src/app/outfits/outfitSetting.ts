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
import { DEFAULT_PLACE, type Place } from '../../services/place/defaultPlace';
import { findPlace } from '../../services/place/findPlace';
import { formatResolvedWeatherCityLabel } from '../../services/place/placeName';

/** The place and the day's weather that an outfit is saved with. Never fails: neither is worth losing it for. */
export async function findOutfitSetting(date: string) {
  const place = await findOutfitPlace();
  const weather = await getCalendarWeather({ date, locationId: place.locationId }).catch(() => null);
  return {
    ...place,
    dayWeatherType: weather?.textDay || DEFAULT_DAY_WEATHER_TEXT,
    nigitWeatherType: weather?.textNight || weather?.textDay || DEFAULT_NIGHT_WEATHER_TEXT,
    tempMax: weather?.tempMax ?? DEFAULT_TEMP_MAX,
    tempMin: weather?.tempMin ?? DEFAULT_TEMP_MIN,
  };
}

async function findOutfitPlace(): Promise<Place> {
  const { position, location, error } = await findPlace();
  if (position && !error) return toPlace(position.coordinates, location);
  const { coordinates } = DEFAULT_PLACE;
  return toPlace(coordinates, await getCalendarWeatherLocationId(coordinates).catch(() => null));
}

const toPlace = (coordinates: string, location?: WeatherLocation | null): Place => ({
  locationId: location?.locationId || DEFAULT_PLACE.locationId,
  cityName: (location && formatResolvedWeatherCityLabel(location)) || DEFAULT_PLACE.cityName,
  coordinates,
});
