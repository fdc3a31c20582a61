import { expect, test } from 'vitest';
import { type AdministrativeArea, getCalendarOutfitLocation } from '../../../../../services/api/calendar';
import { accountForEachTest } from '../../../../../services/localService.testing';
import { formatCalendarLocationLabel, getAreaInitial } from './areas';
import { findSavedPlace } from './findSavedPlace';
import { createRegionPicks } from './regionPicks';

const account = await accountForEachTest('empty');
const fault = (method: string, path: string, answer: object) => account.fault({ method, path, ...answer });
const CHILDREN = '/calendar_new/administrative-areas/children';
const LOOKUP = '/calendar_new/outfits/weather/location-id';

function named(areas: AdministrativeArea[] | undefined, name: string) {
  const area = areas?.find((one) => one.name === name);
  if (!area) throw new Error(`${name} is not offered`);
  return area;
}

async function pick(province: string, city?: string, district?: string) {
  const picks = createRegionPicks();
  const { getState } = picks.store;
  await picks.loadProvinces();
  await picks.pickProvince(named(getState().provinces, province));
  if (city) await picks.pickCity(named(getState().cities, city));
  if (district) picks.pickDistrict(named(getState().districts, district));
  return picks;
}

// First, because provinces that have arrived are kept for the whole run.
test('provinces that failed are asked for again', async () => {
  const { store, loadProvinces } = createRegionPicks();
  await fault('GET', '/calendar_new/administrative-areas/provinces', { status: 500 });
  await loadProvinces();
  expect(store.getState().provinces).toHaveLength(4);
  await loadProvinces();
  expect(store.getState().provinces.length).toBeGreaterThan(30);
});

test.each([
  ['北京市', undefined, '朝阳区', '北京市朝阳区', '101110105'],
  ['上海市', undefined, '静安区', '上海市静安区', '101310106'],
  ['天津市', undefined, '和平区', '天津市和平区', '101120101'],
  ['重庆市', '县', '奉节县', '重庆市奉节县', '101500236'],
  ['吉林省', '长春市', '朝阳区', '长春市朝阳区', '101220104'],
  ['广东省', '东莞市', undefined, '东莞市', '101441900'],
])('%s %s %s is saved as %s', async (province, city, district, label, weatherLocationId) => {
  const { confirmRegion } = await pick(province, city, district);
  const [, second] = await Promise.all([confirmRegion(), confirmRegion()]);
  expect(second).toBeUndefined();
  const saved = await getCalendarOutfitLocation();
  expect(saved).toMatchObject([{ province, weatherLocationId, isCurrentLocation: 0 }]);
  expect(saved.map(formatCalendarLocationLabel)).toEqual([label]);
  expect(saved[0]?.city).not.toMatch(/^(市辖区|县)$/);
});

test('a confirm tells what is missing or went wrong, and keeps the picks', async () => {
  expect(await createRegionPicks().confirmRegion()).toEqual({});
  expect(await (await pick('浙江省')).confirmRegion()).toEqual({ notice: 'cityMissing' });

  const picks = await pick('浙江省');
  await fault('GET', CHILDREN, { status: 500 });
  await picks.pickCity(named(picks.store.getState().cities, '宁波市'));
  expect(await picks.confirmRegion()).toEqual({ notice: 'districtMissing' });

  const { confirmRegion } = await pick('浙江省', '杭州市', '西湖区');
  await fault('GET', LOOKUP, { data: { locationId: '101330106', longitude: '120.15' } });
  expect(await confirmRegion()).toEqual({ notice: 'notSaved' });
  expect((await confirmRegion())?.saved).toMatchObject({ city: '杭州市', district: '西湖区' });
});

test('the cities of an earlier pick never show under a later one', async () => {
  const { store, pickProvince } = await pick('浙江省');
  const { provinces } = store.getState();
  // Those of 浙江 are known by now, so they overtake the others.
  await Promise.all([pickProvince(named(provinces, '云南省')), pickProvince(named(provinces, '浙江省'))]);
  expect(store.getState().cities?.[0]?.name).toBe('杭州市');
});

test('a saved place keeps its weather when it cannot be looked up', async () => {
  const saved = {
    province: '北京市',
    city: '市辖区',
    district: '朝阳区',
    longitude: 116.44,
    latitude: 39.92,
  };
  await fault('GET', LOOKUP, { status: 500, times: 2 });
  expect(await findSavedPlace({ ...saved, weatherLocationId: '101110105' })).toEqual({
    known: true,
    place: { locationId: '101110105', cityName: '北京市朝阳区', coordinates: '116.44,39.92' },
  });
  expect((await findSavedPlace(saved)).known).toBe(false);
});

test('provinces have their initials', () => {
  expect(['西藏自治区', '重庆市', '黑龙江省', '澳门特别行政区', ''].map(getAreaInitial).join('')).toBe(
    'XCH##',
  );
});
