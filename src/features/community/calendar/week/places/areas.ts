import type { AdministrativeArea, CalendarOutfitLocation } from '../../../../../services/api/calendar';
import { placeName } from '../../../../../services/place/placeName';

/** Shown until the service's provinces have arrived. */
export const BUILT_IN_PROVINCES: AdministrativeArea[] = [
  { code: '340000', name: '安徽省' },
  { code: '110000', name: '北京' },
  { code: '500000', name: '重庆' },
  { code: '350000', name: '福建省' },
];

const FIRST_CHARACTERS = Object.entries({
  A: '安',
  B: '北',
  C: '重',
  F: '福',
  G: '广贵甘',
  H: '河黑湖海',
  J: '江吉',
  L: '辽',
  N: '内宁',
  Q: '青',
  S: '上山陕四',
  T: '天台',
  X: '新西香',
  Y: '云',
  Z: '浙',
});

/** The first letter of a province's name in pinyin. */
export const getAreaInitial = ([first = '#']: string) =>
  FIRST_CHARACTERS.find(([, characters]) => characters.includes(first))?.[0] ?? '#';

export const getAreaDisplayName = (name: string) => name.replace(/市辖区$/, '').trim() || name.trim();

const normalizeMunicipalityName = (name: string) => getAreaDisplayName(name).replace(/市$/, '');

const isMunicipalityArea = ({ code, name }: AdministrativeArea) =>
  ['110000', '120000', '310000', '500000'].includes(code) ||
  ['北京', '天津', '上海', '重庆'].includes(normalizeMunicipalityName(name));

/** A municipality has no cities, only headings over its districts. */
const isHeading = (name = '') => ['市辖区', '县'].includes(name.trim());

/** What is picked in place of a city as soon as a municipality is. */
export function resolveMunicipalityCityArea(
  province: AdministrativeArea,
  children: readonly AdministrativeArea[],
) {
  if (!isMunicipalityArea(province)) return undefined;
  const ownName = normalizeMunicipalityName(province.name);
  return (
    children.find(({ name }) => isHeading(name) || normalizeMunicipalityName(name) === ownName) ?? children[0]
  );
}

/** The names that a picked region is looked up and saved by. A municipality is its own city. */
export const nameRegion = (
  province: AdministrativeArea,
  city: AdministrativeArea,
  district: AdministrativeArea,
) => {
  const cityName = getAreaDisplayName((isMunicipalityArea(province) ? province : city).name);
  return {
    province: getAreaDisplayName(province.name),
    city: cityName,
    district: district.code === city.code ? cityName : getAreaDisplayName(district.name),
  };
};

/** Empty for a location without names. */
export const formatCalendarLocationLabel = ({ province, city, district }: CalendarOutfitLocation) =>
  placeName([isHeading(city) ? province : city, district]);
