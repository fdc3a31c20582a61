import { type Area, cities, districts, provinces } from '../areas';
import coordinates from './coordinates.json';

/** The app's name for 上海, its place when it knows none. Every other place is 101 and its area code. */
const SHANGHAI = '101020100';
const SHANGHAI_CODE = '310100';

/** In degrees. What is farther from every place of ours lies abroad. */
const FARTHEST = 3;

const places = [...cities, ...districts];
const spots = Object.entries(coordinates).map(([code, [longitude = 0, latitude = 0]]) => ({
  code,
  longitude,
  latitude,
}));

/** The area that a location id stands for, if it is one of ours. */
export function areaOf(locationId = SHANGHAI): Area | undefined {
  const code = locationId === SHANGHAI ? SHANGHAI_CODE : locationId.replace(/^101/, '');
  return places.find((area) => area.code === code);
}

/** 黄浦区 is 黄浦 on a weather map, but 浦东新区 and 石柱土家族自治县 keep their names. */
export const shortName = ({ name }: Area) => name.replace(/(?<=..)(?<![新发园理治辖])[省市区县]$/, '');

/** An area with those around it, the smallest first. */
function lineOf(area: Area): Area[] {
  const outer = [...cities, ...provinces].find(({ code }) => code === area.parentCode);
  return outer ? [area, ...lineOf(outer)] : [area];
}

function describePlace(area: Area) {
  const [province = area, city = area] = lineOf(area).reverse();
  // Some districts have a mere heading for a city.
  const isHeading = city.name === '县' || city.name.includes('直辖');
  const spot =
    spots.find(({ code }) => code === area.code) ??
    spots.find(({ code }) => code.startsWith(area.code.slice(0, 4)));
  return {
    locationId: area.code === SHANGHAI_CODE ? SHANGHAI : `101${area.code}`,
    name: shortName(area),
    adm1: province.name,
    adm2: shortName(isHeading ? province : city),
    country: '中国',
    longitude: spot?.longitude,
    latitude: spot?.latitude,
  };
}

function findPlaceAt(longitude: number, latitude: number) {
  const distance = (spot: (typeof spots)[number]) =>
    Math.hypot((spot.longitude - longitude) * Math.cos((latitude * Math.PI) / 180), spot.latitude - latitude);
  const nearest = spots.reduce((best, spot) => (distance(spot) < distance(best) ? spot : best));
  const area = places.find(({ code }) => code === nearest.code);
  if (area && distance(nearest) < FARTHEST) return describePlace(area);
  return { locationId: '', name: '', adm1: '', adm2: '', country: '', longitude, latitude };
}

/** The weather place at "longitude,latitude", or of a name. `adm` tells areas of one name apart by what lies around. */
export function findPlace(location = '上海市', adm = '') {
  const [, longitude, latitude] = location.match(/^(-?\d+(?:\.\d+)?),\s*(-?\d+(?:\.\d+)?)$/) ?? [];
  if (longitude && latitude) return findPlaceAt(Number(longitude), Number(latitude));
  const named = places.filter(
    (area) => area.name.startsWith(location) && lineOf(area).some(({ name }) => name.startsWith(adm)),
  );
  const area = named.find(({ name }) => name === location) ?? named[0];
  return area && describePlace(area);
}
