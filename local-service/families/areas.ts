/*
 * Turns the area tables of a package into three flat lists when the module loads, and answers both
 * calls from them without a database. The tables hold just codes and names, so each parent is
 * worked out from the digits of the code.
 */
import { areaList } from '@vant/area-data';
import { need, text } from '../core/fields';
import type { Family } from '../core/service';

export interface Area {
  code: string;
  name: string;
  /** 1 province, 2 city, 3 district. */
  level: number;
  parentCode: string | null;
}

/** Their parts are towns, which aren't districts. */
const citiesWithoutDistricts = ['441900', '442000', '460400'];

const areasOf = (names: Record<string, string>, level: number, parentOf: (code: string) => string | null) =>
  Object.entries(names).map(([code, name]): Area => ({ code, name, level, parentCode: parentOf(code) }));

export const provinces = areasOf(areaList.province_list, 1, () => null);
/**
 * The first two digits name the province: 330100 belongs to 330000.
 */
export const cities = areasOf(areaList.city_list, 2, (code) => `${code.slice(0, 2)}0000`);
/**
 * The first four digits name the city: 330106 belongs to 330100. 441901 would belong to 441900,
 * which is listed above, so it is dropped.
 */
export const districts = areasOf(areaList.county_list, 3, (code) => `${code.slice(0, 4)}00`).filter(
  ({ parentCode }) => !citiesWithoutDistricts.includes(`${parentCode}`),
);

/** Provinces, cities and districts. */
export const areas: Family = {
  name: 'areas',
  prefix: '/calendar_new/administrative-areas',
  routes(api) {
    api.get('/provinces', async () => provinces);

    api.get('/children', async ({ query }) => {
      const { parentCode } = need(query, { parentCode: text });
      const parent = provinces.find(({ code }) => code === parentCode);
      // A city with the same name as its province is shown as 市辖区. An unknown code gives an empty
      // list.
      return [...cities, ...districts]
        .filter((area) => area.parentCode === parentCode)
        .map((area) => (area.name === parent?.name ? { ...area, name: '市辖区' } : area));
    });
  },
};
