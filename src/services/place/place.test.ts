/*
 * Runs the search for a place, the naming of places and the lists of areas against mocked device
 * and calendar calls. The search keeps its shared answer in module state, so each test gets a
 * newly imported `findPlace` and the same default answers. Fake timers then move the clock past
 * the sharing time without waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DEFAULT_PLACE } from './defaultPlace';
import { formatResolvedWeatherCityLabel, placeName } from './placeName';

/**
 * Mock factories are moved above the imports, so the functions they use have to be hoisted with
 * them.
 */
const { locate, lookUp, children } = vi.hoisted(() => ({
  locate: vi.fn(),
  lookUp: vi.fn(),
  children: vi.fn(),
}));
vi.mock('../device/deviceLocation', () => ({ getDeviceLocation: locate }));
vi.mock('../api/calendar', () => ({
  getCalendarWeatherLocationId: lookUp,
  getAdministrativeAreaChildren: children,
}));

const position = { longitude: 116.4, latitude: 39.9, coordinates: '116.4,39.9' };
let findPlace: typeof import('./findPlace').findPlace;

beforeEach(async () => {
  vi.resetAllMocks();
  // Drops the module with its shared search; without this a place found in one test would answer
  // the next. The import has to come after it.
  vi.resetModules();
  ({ findPlace } = await import('./findPlace'));
  vi.useFakeTimers();
  locate.mockResolvedValue(position);
  lookUp.mockResolvedValue({ locationId: '101010100', adm2: '北京', name: '北京' });
});
afterEach(() => vi.useRealTimers());

test.each([
  [{ adm2: '上海', name: ' 黄浦 ' }, '上海黄浦'],
  [{ adm2: '北京 ', name: '北京' }, '北京'],
  [{ adm2: ' ', adm1: '河北省' }, '河北省'],
  [null, undefined],
])('%j is called %s', (location, label) => {
  expect(formatResolvedWeatherCityLabel(location)).toBe(label);
});

// The empty part goes before neighbours are compared, so the two equal names become neighbours and
// merge.
test('an empty part does not keep equal ones apart', () => {
  expect(placeName(['北京市', '', '北京市', '东城区'], ' ')).toBe('北京市 东城区');
});

test('a known place is shared for five minutes, unless a fresh one is wanted', async () => {
  // The second call comes while the first search is still running, and shares it.
  const [found] = await Promise.all([findPlace(), findPlace()]);
  expect(found.known).toBe(true);
  expect(found.place).toEqual({ locationId: '101010100', cityName: '北京', coordinates: '116.4,39.9' });
  vi.advanceTimersByTime(299_000);
  await findPlace();
  expect(locate).toHaveBeenCalledTimes(1);
  // Now exactly 300,000 ms have passed, which no longer counts as shared: that is the second
  // search, and `fresh` makes the third.
  vi.advanceTimersByTime(1000);
  await findPlace();
  await findPlace({ fresh: true });
  expect(locate).toHaveBeenCalledTimes(3);
});

const error = new Error('不行');
// Each row spoils one answer, so the next call meets the defaults again.
test.each([
  ['no position', () => locate.mockRejectedValueOnce(error), { error }],
  ['a failed look-up', () => lookUp.mockRejectedValueOnce(error), { position, error }],
  [
    'a position abroad',
    () => lookUp.mockResolvedValueOnce({ name: '巴黎' }),
    { position, location: { name: '巴黎' } },
  ],
])('%s gives the default place, and the next call tries again', async (_name, arrange, why) => {
  arrange();
  // `toEqual` passes over undefined fields, so a missing `position` needs no mention in the first
  // row.
  expect(await findPlace()).toEqual({ place: DEFAULT_PLACE, known: false, ...why });
  expect((await findPlace()).known).toBe(true);
});

test('a list of areas is asked for once, and again after a failure', async () => {
  const { areaChildren } = await import('./areaChildren');
  children.mockRejectedValueOnce(error).mockResolvedValue([{ code: '130100', name: '石家庄市' }]);
  await expect(areaChildren('130000')).rejects.toBe(error);
  await areaChildren('130000');
  expect(await areaChildren('130000')).toHaveLength(1);
  // The failure and the retry make two calls; the third request is answered from the kept list.
  expect(children).toHaveBeenCalledTimes(2);
});
