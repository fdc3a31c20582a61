import type { FilePart } from '../../platform/http/types';
import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { firstList, requestList } from './replies';

const OUTFITS = '/calendar_new/outfits';
const AREAS = '/calendar_new/administrative-areas';

/** What is saved of one outfit on one day. */
export interface CalendarOutfitFields {
  /** "YYYY-MM-DD" */
  outfitDate?: string;
  occasionTagId?: number | null;
  moodTagId?: number;
  styleTagId?: number;
  note?: string;
  /** Joined by ",". */
  garmentIds?: string;
  locationId?: string;
  cityName?: string;
  /** Longitude and latitude, joined by ",". */
  coordinates?: string;
  /** "1" from the AI outfits, "4" of the user's own making. */
  sourceType?: string;
  imageUrl?: string;
  /** 1 once saved. */
  status?: number;
  favoriteStatus?: number | boolean;
  likeStatus?: number;
  dayWeatherType?: string;
  /** At night. The service spells it so. */
  nigitWeatherType?: string;
  tempMax?: number;
  tempMin?: number;
}

export interface CalendarOutfit extends CalendarOutfitFields {
  id: number;
  /** Stands in for a missing `imageUrl`. */
  coverImageUrl?: string;
  /** A drawing's address. */
  occasionIconUrl?: string;
  garments?: { garmentId?: number | string; id?: number | string }[];
}

export interface CalendarDay {
  /** Begins with "YYYY-MM-DD". */
  date: string;
  /** "MONDAY" to "SUNDAY". */
  dayOfWeek?: string;
  /** `iconDay` is a weather code such as "100". */
  weather?: { tempMin?: number | string; tempMax?: number | string; iconDay?: string; city?: string };
  lunar?: string | { day?: string };
  hasOutfits?: boolean;
  outfitCount?: number;
  coverImageUrl?: string;
  outfits?: CalendarOutfit[];
}

export interface WeatherLocation {
  locationId?: string;
  /** The district or place; its city is `adm2`, its province `adm1`. */
  name?: string;
  adm1?: string;
  adm2?: string;
  country?: string;
  longitude?: number | string;
  latitude?: number | string;
}

export interface DayWeather {
  date?: string;
  textDay?: string;
  textNight?: string;
  tempMax?: number | string;
  tempMin?: number | string;
}

export interface HourlyWeather {
  locationId?: string;
  enabled?: boolean;
  source?: string;
  hours?: string;
  items?: HourlyWeatherItem[];
}

export interface HourlyWeatherItem {
  date?: string;
  time?: string;
  hourLabel?: string;
  temp?: number | string;
  text?: string;
  /** A code or an address. */
  icon?: string;
  iconUrl?: string;
  isNow?: boolean;
}

export interface CalendarOutfitLocationFields {
  weatherLocationId?: string;
  longitude?: number;
  latitude?: number;
  country?: string;
  province?: string;
  city?: string;
  district?: string;
  /** 1 for the device's position, 0 for a picked region. */
  isCurrentLocation?: number;
}

export interface CalendarOutfitLocation extends CalendarOutfitLocationFields {
  id?: number;
}

export interface AdministrativeArea {
  /** Six digits. */
  code: string;
  name: string;
  /** 1 for a province. */
  level?: number;
  parentCode?: string | null;
}

// Types, not interfaces: only these pass as the pairs of a query.
export type CalendarOutfitQuery = {
  page?: number;
  pageSize?: number;
  occasionTagId?: number;
  noteKeyword?: string;
};
type ViewPlace = { locationId?: string; cityName?: string; coordinates?: string };
export type CalendarWeekQuery = ViewPlace & { startDate: string };
export type CalendarMonthQuery = ViewPlace & { year: number; month: number };
export type WeatherLocationQuery = { location: string; adm?: string };

/** Read the replies of the three outfit lists with `extractCalendarOutfits`. */
export const getCalendarOutfits = (query: CalendarOutfitQuery = {}) =>
  request<unknown>({ path: `${OUTFITS}${buildQuery(query)}` });

export const getFavoriteCalendarOutfits = (query: CalendarOutfitQuery = {}) =>
  request<unknown>({ path: `${OUTFITS}/favorites${buildQuery(query)}` });

export const getCalendarOutfitsByDate = (date: string) =>
  request<unknown>({ path: `${OUTFITS}/by-date${buildQuery({ date })}` });

export const extractCalendarOutfits = (reply: unknown): CalendarOutfit[] =>
  firstList(reply, ['data', 'list', 'records', 'rows']);

export const getCalendarOutfitDetail = (id: number) => request<CalendarOutfit>({ path: outfitPath(id) });

export const createCalendarOutfit = (body: CalendarOutfitFields) =>
  request<CalendarOutfit>({ path: OUTFITS, method: 'POST', body });

export const updateCalendarOutfit = (id: number, body: CalendarOutfitFields) =>
  request<CalendarOutfit>({ path: outfitPath(id), method: 'PUT', body });

export const deleteCalendarOutfit = (id: number) => request<void>({ path: outfitPath(id), method: 'DELETE' });

/** Ends with the stored picture's address, or with a record that holds it. */
export const uploadCalendarOutfitImage = (file: FilePart) =>
  request<unknown>({
    path: `${OUTFITS}/upload`,
    method: 'POST',
    contentType: 'multipart',
    body: { file },
  });

/** Finds a device position ("longitude,latitude"), or a district within the city or province `adm`. */
export function getCalendarWeatherLocationId(location: string | WeatherLocationQuery, adm = '') {
  const query = typeof location === 'string' ? { location, adm } : location;
  return request<WeatherLocation | null>({
    path: `${OUTFITS}/weather/location-id${buildQuery(query)}`,
  });
}

/** The seven days of a week. */
export function getCalendarWeekView(start: string | CalendarWeekQuery, locationId?: string) {
  const query = typeof start === 'string' ? { startDate: start, locationId } : start;
  return requestList<CalendarDay>(`${OUTFITS}/views/week${buildQuery(query)}`);
}

export function getCalendarMonthView(year: number | CalendarMonthQuery, month = 1, locationId?: string) {
  const query = typeof year === 'number' ? { year, month, locationId } : year;
  return requestList<CalendarDay>(`${OUTFITS}/views/month${buildQuery(query)}`);
}

/** Some replies wrap the weather in `data` once more. */
export const getCalendarWeather = (query: { date: string; locationId?: string }) =>
  request<(DayWeather & { data?: DayWeather }) | null>({
    path: `${OUTFITS}/weather${buildQuery(query)}`,
  });

export const getCalendarHourlyWeather = ({
  locationId,
  hours = '24h',
}: {
  locationId: string;
  hours?: string | null;
}) =>
  request<HourlyWeather | null>({
    path: `${OUTFITS}/weather/hourly${buildQuery({ locationId, hours })}`,
  });

export const getCalendarOutfitLocation = () =>
  request<CalendarOutfitLocation | CalendarOutfitLocation[] | null>({
    path: `${OUTFITS}/locations`,
  });

export const saveCalendarOutfitLocation = (body: CalendarOutfitLocationFields) =>
  request<CalendarOutfitLocation>({ path: `${OUTFITS}/location`, method: 'POST', body });

export const getAdministrativeProvinces = () => requestList<AdministrativeArea>(`${AREAS}/provinces`);

/** The cities of a province, or the districts of a city. */
export const getAdministrativeAreaChildren = (parentCode: string) =>
  requestList<AdministrativeArea>(`${AREAS}/children${buildQuery({ parentCode })}`);

const outfitPath = (id: number) => `${OUTFITS}/${encodeURIComponent(id)}`;
