import { DEFAULT_WEATHER_CITY_NAME, DEFAULT_WEATHER_LOCATION_ID } from '../../../services/place/defaultPlace';

/** What the AI home hands to the weather page. The city is always the one that `locationId` names. */
export interface WeatherSummary {
  locationId: string;
  cityText: string;
  temperatureText: string;
  windText: string;
  adviceText: string;
}

/** While nobody knows where the person is. */
export const DEFAULT_WEATHER_SUMMARY: WeatherSummary = {
  locationId: DEFAULT_WEATHER_LOCATION_ID,
  cityText: DEFAULT_WEATHER_CITY_NAME,
  temperatureText: '--',
  windText: '微风',
  adviceText: '',
};
