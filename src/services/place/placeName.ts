import type { WeatherLocation } from '../api/calendar';

/** Joins the parts of a place, leaving out empty ones. Equal neighbours are written once: "北京", not "北京北京". */
export const placeName = (parts: readonly (string | undefined)[], separator = ''): string =>
  parts
    .map((part) => part?.trim())
    .filter(Boolean)
    .filter((part, index, named) => part !== named[index - 1])
    .join(separator);

/** City and district, else the province. */
export const formatResolvedWeatherCityLabel = (location: WeatherLocation | null | undefined) =>
  placeName([location?.adm2, location?.name]) || location?.adm1 || undefined;
