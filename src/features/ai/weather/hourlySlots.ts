import { aiAssets } from '../../../assets/figma/ai/aiAssets';
import type { ImageSource } from '../../../assets/imageSource';
import type { HourlyWeatherItem } from '../../../services/api/calendar';

export interface HourlyWeatherSlot {
  key: string;
  time: string;
  temperature: string;
  weatherText?: string;
  icon?: ImageSource;
  /** A drawing that replaces `icon` once it has been fetched. */
  svgUrl?: string;
  isNow?: boolean;
}

const HOURLY_SLOT_COUNT = 5;
const NO_TEMPERATURE = '--';

/** While no hours are at hand. They claim no weather. */
export const FALLBACK_HOURLY_SLOTS = Array.from(
  { length: HOURLY_SLOT_COUNT },
  (_, index): HourlyWeatherSlot => ({
    key: String(index),
    time: index ? '--' : '现在',
    temperature: toHourlyTemperature(''),
    isNow: index === 0,
  }),
);

export const mapHourlyItems = (items: HourlyWeatherItem[]): HourlyWeatherSlot[] =>
  items.slice(0, HOURLY_SLOT_COUNT).map((item, index) => {
    const address = normalizeRemoteIconUrl(item.iconUrl) ?? normalizeRemoteIconUrl(item.icon);
    const isSvg = /^[^?]*\.svg(\?|$)/i.test(address ?? '');
    return {
      key: String(index),
      time: item.hourLabel || item.time || `${index}时`,
      temperature: toHourlyTemperature(item.temp),
      weatherText: item.text,
      icon: address && !isSvg ? { uri: address } : resolveLocalWeatherIcon(item.text),
      svgUrl: isSvg ? address : undefined,
      isNow: item.isNow,
    };
  });

/** A bare weather code is no address. */
function normalizeRemoteIconUrl(text = ''): string | undefined {
  const address = text.trim().replace(/^\/\//, 'https://');
  return /^https?:\/\//i.test(address) ? address : undefined;
}

export function resolveLocalWeatherIcon(text = '', otherwise = aiAssets.weatherSunny): ImageSource {
  if (text.includes('雨')) return aiAssets.weatherRain;
  if (/[阴云雪雾霾]/.test(text)) return aiAssets.weatherCloud;
  return text.includes('晴') ? aiAssets.weatherSunny : otherwise;
}

function toHourlyTemperature(temperature = ''): string {
  const text = (temperature.trim() || NO_TEMPERATURE).replace('℃', '°');
  return text.includes('°') ? text : `${text}°`;
}

/** Without its unit. Nothing where there is no reading. */
function toDegrees(temperature: string): string | undefined {
  const degrees = temperature.replace(/℃|°C?/g, '').trim();
  return degrees && degrees !== NO_TEMPERATURE ? degrees : undefined;
}

export const currentSlot = (slots: HourlyWeatherSlot[]) => slots.find(({ isNow }) => isNow) ?? slots[0];

/** The headline, and what to ask advice for. The day's texts fill in what the hour doesn't say. */
export function describeNow(slots: HourlyWeatherSlot[], day: { temperatureText: string; windText: string }) {
  const slot = currentSlot(slots);
  const temp = toDegrees(slot?.temperature ?? '') ?? toDegrees(day.temperatureText);
  const sky = slot?.weatherText?.trim() || day.windText.trim();
  return {
    temperature: `${temp ?? NO_TEMPERATURE}°C`,
    icon: slot?.icon ?? resolveLocalWeatherIcon(sky, aiAssets.weatherSunCloud),
    adviceQuestion: slot && temp && sky ? { temp, text: sky.endsWith('天') ? sky : `${sky}天` } : undefined,
  };
}
