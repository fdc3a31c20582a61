import {
  type AdministrativeArea,
  getAdministrativeAreaChildren,
  getAdministrativeProvinces,
} from '../api/calendar';

const lists = new Map<string, Promise<AdministrativeArea[]>>();

/**
 * The cities of a province, the districts of a city, or without a code the provinces. They are the same for
 * everyone, so each list is asked for once; one that failed is asked for again.
 */
export function areaChildren(parentCode = ''): Promise<AdministrativeArea[]> {
  let list = lists.get(parentCode);
  if (!list) {
    list = parentCode ? getAdministrativeAreaChildren(parentCode) : getAdministrativeProvinces();
    lists.set(parentCode, list);
    list.catch(() => lists.delete(parentCode));
  }
  return list;
}
