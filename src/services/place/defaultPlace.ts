/** A place as the weather, the calendar's views and a saved outfit name it. */
export type Place = {
  locationId: string;
  cityName: string;
  /** Longitude and latitude, joined by ",". */
  coordinates: string;
};

export const DEFAULT_WEATHER_LOCATION_ID = '101020100';
export const DEFAULT_WEATHER_CITY_NAME = '上海';
export const DEFAULT_WEATHER_COORDINATES = '121.473700,31.230400';

/** Stands in while nobody knows where the person is. */
export const DEFAULT_PLACE: Place = {
  locationId: DEFAULT_WEATHER_LOCATION_ID,
  cityName: DEFAULT_WEATHER_CITY_NAME,
  coordinates: DEFAULT_WEATHER_COORDINATES,
};
