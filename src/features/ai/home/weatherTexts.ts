import type { DayWeather } from '../../../services/api/calendar';
import { getChinaToday } from '../../../services/dates/days';
import { DEFAULT_WEATHER_SUMMARY } from '../weather/weatherSummary';

const DEFAULT_ADVICE = '先看看今天的穿搭灵感';

const toDisplayText = (value: string | number | undefined) => String(value ?? '').trim();

/** The parts that are there, as texts. */
const present = (...parts: (string | number | undefined)[]) => parts.map(toDisplayText).filter(Boolean);

export const isWeatherAvailable = (weather: DayWeather | null): weather is DayWeather =>
  present(weather?.tempMax, weather?.tempMin, weather?.textDay, weather?.textNight).length > 0;

function formatIsoDateText(date = ''): string {
  const [month, day] = date
    .split('-')
    .slice(1)
    .map((part) => Number.parseInt(part, 10));
  return month && day ? `${month}月${day}日` : '';
}

export const formatDateText = ({ date }: DayWeather = {}) =>
  formatIsoDateText(date) || formatIsoDateText(getChinaToday());

export function formatTemperatureText({ tempMax, tempMin }: DayWeather = {}): string {
  const [temperature] = present(tempMax, tempMin);
  return temperature ? `${temperature}℃` : DEFAULT_WEATHER_SUMMARY.temperatureText;
}

export const formatWeatherSummaryText = ({ textDay, textNight }: DayWeather = {}) =>
  [...new Set(present(textDay, textNight))].join('转') || DEFAULT_WEATHER_SUMMARY.windText;

const formatLowHighText = ({ tempMin, tempMax }: DayWeather) =>
  present(tempMin, tempMax)
    .map((temperature) => `${temperature}℃`)
    .join('/');

export function formatWeatherAdviceText(weather: DayWeather = {}): string {
  const [sky] = present(weather.textDay, weather.textNight);
  const range = formatLowHighText(weather);
  return sky && range ? `今日${sky}，${range}` : sky || range || DEFAULT_ADVICE;
}
