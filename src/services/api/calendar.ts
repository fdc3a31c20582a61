import type { FilePart } from '../../platform/http/types';
import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { tellOutfitSaved } from '../outfits/outfitSaves';
import { readRows, requestList, requestPage } from './pages';
import {
  bit,
  fieldsOf,
  flag,
  iconAddress,
  id,
  list,
  number,
  or,
  type Read,
  type Reader,
  type RecordOf,
  record,
  text,
  words,
} from './readers';
import { readStoredAddress, requestOptional, requestRecord, requestSaved } from './replies';

const OUTFITS = '/calendar_new/outfits';
const AREAS = '/calendar_new/administrative-areas';

/** What the outfit form fills in. An update empties the ones that it leaves out; any other field it keeps. */
const formFields = {
  occasionTagId: number,
  note: text,
  /** Joined by ",". */
  garmentIds: (ids: unknown) => text(ids) ?? list(words)(ids)?.join(','),
};
export const pickOutfitFormFields = record(formFields);
export type OutfitFormFields = Read<typeof pickOutfitFormFields>;
const emptyForm = { occasionTagId: undefined, note: undefined, garmentIds: undefined } satisfies Record<
  keyof OutfitFormFields,
  undefined
>;

const savedFields = {
  ...formFields,
  /** "YYYY-MM-DD" */
  outfitDate: text,
  moodTagId: number,
  styleTagId: number,
  locationId: text,
  cityName: text,
  /** Longitude and latitude, joined by ",". */
  coordinates: text,
  /** "1" from the AI outfits, "4" of the user's own making. */
  sourceType: text,
  imageUrl: text,
  /** 1 once saved. */
  status: number,
  favoriteStatus: bit,
  likeStatus: bit,
  dayWeatherType: text,
  /** At night. The service spells it so. */
  nigitWeatherType: text,
  tempMax: number,
  tempMin: number,
};
/** What is saved of one outfit on one day. */
export type CalendarOutfitFields = Omit<RecordOf<typeof savedFields>, 'occasionTagId'> & {
  occasionTagId?: number | null;
};

const outfitFields = {
  ...savedFields,
  id,
  /** Stands in for a missing `imageUrl`. */
  coverImageUrl: text,
  /** A drawing's address. */
  occasionIconUrl: iconAddress,
  garments: list(record({ garmentId: words, id: words })),
};
const readOutfit = record(outfitFields, 'id');
const readPartOfOutfit = record(outfitFields);
export type CalendarOutfit = Read<typeof readOutfit>;

/** A row of the favourites needn't say that it is one. */
const readFavoriteOutfit: Reader<CalendarOutfit> = (row) => {
  const outfit = readOutfit(row);
  return outfit && { favoriteStatus: 1, ...outfit };
};

/** `iconDay` is a weather code such as "100". */
const readViewWeather = record({ tempMin: number, tempMax: number, iconDay: text, city: text });

const readDay = record(
  {
    /** "YYYY-MM-DD" */
    date: (date: unknown) => words(date)?.slice(0, 10),
    /** "MONDAY" to "SUNDAY". */
    dayOfWeek: text,
    /** Missing when all of it is empty. */
    weather: (weather: unknown) => [readViewWeather(weather)].find(saysAnything),
    /** The day of the lunar month, in words. */
    lunar: (lunar: unknown) => text(lunar) ?? text(fieldsOf(lunar).day),
    hasOutfits: flag,
    outfitCount: number,
    coverImageUrl: text,
    /** A view may show an outfit's picture without naming its id. */
    outfits: or(list(readPartOfOutfit), []),
  },
  'date',
);
export type CalendarDay = Read<typeof readDay>;

const readWeatherLocation = record({
  locationId: text,
  /** The district or place; its city is `adm2`, its province `adm1`. */
  name: text,
  adm1: text,
  adm2: text,
  country: text,
  longitude: number,
  latitude: number,
});
export type WeatherLocation = Read<typeof readWeatherLocation>;

const readDayWeather = record({
  date: text,
  textDay: text,
  textNight: text,
  tempMax: number,
  tempMin: number,
});
export type DayWeather = Read<typeof readDayWeather>;

const readHour = record({
  date: text,
  time: text,
  hourLabel: text,
  /** With or without a unit. */
  temp: text,
  text,
  /** A code or an address. */
  icon: text,
  iconUrl: iconAddress,
  isNow: flag,
});
export type HourlyWeatherItem = Read<typeof readHour>;

const readHourlyWeather = record({
  locationId: text,
  enabled: flag,
  source: text,
  hours: text,
  items: or(list(readHour), []),
});
export type HourlyWeather = Read<typeof readHourlyWeather>;

const readLocation = record({
  id,
  weatherLocationId: text,
  longitude: number,
  latitude: number,
  country: text,
  province: text,
  city: text,
  district: text,
  /** 1 for the device's position, 0 for a picked region. */
  isCurrentLocation: bit,
});
export type CalendarOutfitLocation = Read<typeof readLocation>;
export type CalendarOutfitLocationFields = Omit<CalendarOutfitLocation, 'id'>;

const readArea = record(
  {
    /** Six digits. */
    code: words,
    name: words,
    /** 1 for a province. */
    level: number,
    parentCode: text,
  },
  'code',
  'name',
);
export type AdministrativeArea = Read<typeof readArea>;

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

export const getCalendarOutfits = (query: CalendarOutfitQuery = {}) =>
  requestPage(readOutfit, { path: `${OUTFITS}${buildQuery(query)}` }, query);

export const getFavoriteCalendarOutfits = (query: CalendarOutfitQuery = {}) =>
  requestPage(readFavoriteOutfit, { path: `${OUTFITS}/favorites${buildQuery(query)}` }, query);

export const getCalendarOutfitsByDate = (date: string) =>
  requestList(readOutfit, `${OUTFITS}/by-date${buildQuery({ date })}`);

export const getCalendarOutfitDetail = async (id: number): Promise<CalendarOutfit> => ({
  ...(await requestRecord(readPartOfOutfit, { path: outfitPath(id) })),
  id,
});

/** Ends with the fields that were sent or answered. The outfit is saved also when its id isn't among them. */
export const createCalendarOutfit = (body: CalendarOutfitFields) =>
  requestSaved(readPartOfOutfit, { path: OUTFITS, method: 'POST', body });

/** Ends with the fields that were sent or answered, and those that it emptied, to be laid over the known outfit. */
export async function updateCalendarOutfit(id: number, body: CalendarOutfitFields): Promise<CalendarOutfit> {
  const saved = await requestSaved(readPartOfOutfit, { path: outfitPath(id), method: 'PUT', body });
  const outfit = { ...emptyForm, ...saved, id };
  tellOutfitSaved(outfit);
  return outfit;
}

export const deleteCalendarOutfit = (id: number) => request<void>({ path: outfitPath(id), method: 'DELETE' });

/** Ends with the stored picture's address. */
export const uploadCalendarOutfitImage = (file: FilePart) =>
  requestRecord(
    readStoredAddress,
    { path: `${OUTFITS}/upload`, method: 'POST', contentType: 'multipart', body: { file } },
    '穿搭图上传成功，但未返回可用图片地址',
  );

/** Finds a device position ("longitude,latitude"), or a district within the city or province `adm`. */
export function getCalendarWeatherLocationId(location: string | WeatherLocationQuery, adm = '') {
  const query = typeof location === 'string' ? { location, adm } : location;
  return requestOptional(readWeatherLocation, {
    path: `${OUTFITS}/weather/location-id${buildQuery(query)}`,
  });
}

/** The seven days of a week. */
export function getCalendarWeekView(start: string | CalendarWeekQuery, locationId?: string) {
  const query = typeof start === 'string' ? { startDate: start, locationId } : start;
  return requestList(readDay, `${OUTFITS}/views/week${buildQuery(query)}`);
}

export function getCalendarMonthView(year: number | CalendarMonthQuery, month = 1, locationId?: string) {
  const query = typeof year === 'number' ? { year, month, locationId } : year;
  return requestList(readDay, `${OUTFITS}/views/month${buildQuery(query)}`);
}

export async function getCalendarWeather(query: {
  date: string;
  locationId?: string;
}): Promise<DayWeather | null> {
  const reply = await request({ path: `${OUTFITS}/weather${buildQuery(query)}` });
  // Some replies wrap the weather in `data` once more.
  return [fieldsOf(reply).data, reply].map(readDayWeather).find(saysAnything) ?? null;
}

export const getCalendarHourlyWeather = ({
  locationId,
  hours = '24h',
}: {
  locationId: string;
  hours?: string | null;
}) =>
  requestOptional(readHourlyWeather, {
    path: `${OUTFITS}/weather/hourly${buildQuery({ locationId, hours })}`,
  });

/** A single location may come without a list around it. */
export async function getCalendarOutfitLocation(): Promise<CalendarOutfitLocation[]> {
  const reply = await request({ path: `${OUTFITS}/locations` });
  const single = readLocation(reply);
  return saysAnything(single) ? [single] : readRows(readLocation, reply).filter(saysAnything);
}

export const saveCalendarOutfitLocation = (body: CalendarOutfitLocationFields) =>
  requestSaved(readLocation, { path: `${OUTFITS}/location`, method: 'POST', body });

export const getAdministrativeProvinces = () => requestList(readArea, `${AREAS}/provinces`);

/** The cities of a province, or the districts of a city. */
export const getAdministrativeAreaChildren = (parentCode: string) =>
  requestList(readArea, `${AREAS}/children${buildQuery({ parentCode })}`);

const outfitPath = (id: number) => `${OUTFITS}/${encodeURIComponent(id)}`;

const saysAnything = <Fields extends object>(fields: Fields | undefined): fields is Fields =>
  Object.keys(fields ?? {}).length > 0;
