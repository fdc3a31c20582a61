/*
 * Runs the real store and its texts against mocked location, weather, saving and settings calls. A
 * test sets up the answers, opens the home screen through openHome, then presses retry or reports
 * an app return or a new day, and reads the resulting texts. The clock, the stored count of
 * denials and the found place outlive a single test, so the setup moves time on and each opening
 * sets the count back to 0.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { HttpError } from '../../../services/http/errors';
import { readLocationDenyCount } from '../../../services/storage/locationDenyCount';
import { createTodayWeather, describeTodayWeather } from './todayWeather';

/**
 * Vitest lifts the vi.mock calls above the imports, so the functions that their factories use must
 * be hoisted too.
 */
const { locate, lookUp, getWeather, save, openSettings, alert } = vi.hoisted(() => ({
  locate: vi.fn(),
  lookUp: vi.fn(),
  getWeather: vi.fn(),
  save: vi.fn(),
  openSettings: vi.fn(),
  alert: vi.fn(),
}));
// The rest of the module stays real, so isPositionRefused still judges the errors that the tests
// throw.
vi.mock('../../../services/device/deviceLocation', async (importOriginal) => ({
  ...(await importOriginal<object>()),
  getDeviceLocation: locate,
}));
vi.mock('../../../services/device/showAlert', () => ({ showAlert: alert }));
vi.mock('../../../services/api/calendar', () => ({
  getCalendarWeatherLocationId: lookUp,
  getCalendarWeather: getWeather,
  saveCalendarOutfitLocation: save,
}));
vi.mock('../../../platform/links/links', () => ({ links: { openSettings } }));
vi.mock('../../../platform/key-value/keyValueStore', () => {
  const items = new Map<string, string>();
  return {
    keyValueStore: {
      read: async (key: string) => items.get(key) ?? null,
      write: async (key: string, value: string) => void items.set(key, value),
    },
  };
});

const position = { longitude: 116.4, latitude: 39.9, coordinates: '116.4,39.9' };
const beijing = { locationId: '101010100', adm1: '北京市', adm2: '北京', name: '北京' };
const snow = { date: '2026-01-05', textDay: '小雪', textNight: '晴', tempMin: -8, tempMax: 0 };
/**
 * Equal texts for day and night give one word in the summary, and without tempMin the advice names
 * one temperature.
 */
const rain = { textDay: '小雨', textNight: '小雨', tempMax: 9 };
/**
 * This must count as a refusal, unlike the HttpError that stands for a gap in the network: after a
 * refusal, a new day doesn't ask again.
 */
const refused = new Error('定位权限被拒绝，请在系统设置中开启位置权限后重试');

beforeEach(() => {
  // The reset also drops the answers, so the defaults below must be set again after it.
  vi.resetAllMocks();
  // A place that an earlier test found is too old to be shared.
  vi.setSystemTime(Date.now() + 600_000);
  locate.mockResolvedValue(position);
  lookUp.mockResolvedValue(beijing);
  // Any place but Beijing gets rain, so the weather shown tells which place was asked for.
  getWeather.mockImplementation(async ({ locationId }) => (locationId === beijing.locationId ? snow : rain));
  save.mockResolvedValue({});
  openSettings.mockResolvedValue(undefined);
});

/**
 * The first attempt is started but not awaited: a test can look at the state midway, or overtake
 * the attempt, before it awaits loaded.
 */
function openHome() {
  const notices: string[] = [];
  const today = createTodayWeather((text) => notices.push(text));
  const shown = () => ({ ...today.store.getState(), ...describeTodayWeather(today.store.getState()) });
  return Object.assign(today, { notices, shown, loaded: today.loadTodayWeather() });
}

test('a position gives its city and weather, whatever becomes of saving it', async () => {
  save.mockRejectedValue(new HttpError('服务繁忙'));
  const home = openHome();
  await home.loaded;
  expect(home.shown()).toMatchObject({
    cityText: '北京',
    dateText: '1月5日',
    adviceText: '今日小雪，-8℃/0℃',
    summary: { locationId: '101010100', cityText: '北京', temperatureText: '0℃', windText: '小雪转晴' },
  });
  // The lookup gave neither country nor coordinates, so the country is the fallback and the
  // coordinates are the device's.
  expect(save).toHaveBeenCalledWith({
    weatherLocationId: '101010100',
    longitude: 116.4,
    latitude: 39.9,
    country: '中国',
    province: '北京市',
    city: '北京',
    district: '北京',
    isCurrentLocation: 1,
  });
  // A success is told only to someone who pressed for it, and a failed save to nobody.
  expect(home.notices).toEqual([]);
});

test.each([
  ['abroad', () => lookUp.mockResolvedValue({ name: '巴黎' })],
  ['without weather', () => getWeather.mockResolvedValueOnce({ textDay: ' ' })],
])("a place %s gives way to the default one, under that one's name", async (_case, arrange) => {
  // The blank weather is used up by the request for Beijing, so the second request, for the
  // default place, gets the rain.
  arrange();
  const home = openHome();
  await home.loaded;
  expect(home.shown()).toMatchObject({
    cityText: '上海',
    summary: { locationId: '101020100', cityText: '上海', temperatureText: '9℃', windText: '小雨' },
  });
  expect(save).not.toHaveBeenCalledWith(expect.objectContaining({ weatherLocationId: '101020100' }));
});

test.each([
  ['lookup', lookUp, '上海'],
  ['weather', getWeather, '北京'],
])('a failed %s request says why, and is no refusal', async (_case, call, cityText) => {
  // It fails once only, so the retry below succeeds. A failed lookup leaves the default place,
  // while failed weather keeps the city already found.
  call.mockRejectedValueOnce(new HttpError('服务繁忙'));
  const home = openHome();
  await home.loaded;
  expect(home.shown()).toMatchObject({
    cityText: '点击重试',
    promptVisible: false,
    summary: { cityText, temperatureText: '--' },
  });
  // There was a position, so the count of denials goes to 0 although the attempt failed.
  expect(await readLocationDenyCount()).toBe(0);
  await home.retryFromCityRow();
  expect(home.shown().cityText).toBe('北京');
  expect(home.notices).toEqual(['服务繁忙', '已授权定位']);
});

test("the third attempt opens the settings, though each of the system's questions resumed the app", async () => {
  locate.mockRejectedValue(refused);
  const home = openHome();
  await home.loaded;
  expect(home.shown()).toMatchObject({
    cityText: '定位失败',
    promptVisible: true,
    adviceText: '先看看今天的穿搭灵感',
  });
  locate.mockImplementation(async () => {
    // This comes while a search runs, so it must not clear the count. If it did, the next retry
    // would ask again and not open the settings.
    home.noteAppReturn();
    throw refused;
  });
  await home.retry();
  await home.retry();
  // Opening counts as denial 1 and the first retry as 2. The second retry finds 2 and goes to the
  // settings without asking for a position.
  expect(locate).toHaveBeenCalledTimes(2);
  expect(openSettings).toHaveBeenCalledTimes(1);

  // No search runs now, so this return clears the count and the next retry asks for the position
  // again.
  home.noteAppReturn();
  locate.mockResolvedValue(position);
  await home.retry();
  expect(home.shown()).toMatchObject({ cityText: '北京', promptVisible: false });
  expect(home.notices).toEqual(['定位失败', '已授权定位']);
});

test('who allows the position in the settings finds the weather on return', async () => {
  locate.mockRejectedValue(refused);
  const home = openHome();
  await home.loaded;
  await home.retry();
  await home.retryFromCityRow();
  expect(openSettings).toHaveBeenCalledTimes(1);
  locate.mockResolvedValue(position);
  home.noteAppReturn();
  // The day is the same, but the failed state calls for another try, and opening the settings has
  // lifted the refusal that would have held it back.
  home.followDay();
  await vi.waitFor(() => expect(home.shown()).toMatchObject({ cityText: '北京', promptVisible: false }));
});

test('without settings to open, it goes on trying and says the way', async () => {
  openSettings.mockRejectedValue(new Error('none'));
  locate.mockRejectedValue(refused);
  const home = openHome();
  await home.loaded;
  await home.retry();
  await home.retry();
  // The second retry can't open the settings, so it asks again. That makes 3 denials, more than
  // the limit of 2, and brings the alert.
  expect(alert).toHaveBeenCalledTimes(1);
  locate.mockResolvedValue(position);
  await home.retry();
  expect(home.shown().cityText).toBe('北京');
});

test('a late failure leaves the weather of a newer attempt', async () => {
  let giveUp = () => {};
  locate.mockReturnValueOnce(new Promise((_resolve, reject) => (giveUp = () => reject(refused))));
  const home = openHome();
  expect(home.shown()).toMatchObject({ cityText: '获取定位中', summary: { cityText: '上海' } });
  await home.retryFromCityRow();
  // The first attempt has been overtaken, so it returns before it writes its denial or touches the
  // state.
  giveUp();
  await home.loaded;
  expect(home.shown()).toMatchObject({ cityText: '北京', promptVisible: false });
  expect(await readLocationDenyCount()).toBe(0);
});

// These begin later than any place that was found before.
test("a new day drops yesterday's weather at once, and what was still asked for it", async () => {
  // One minute before midnight in China, with the offset written out so that the machine's time
  // zone doesn't matter.
  vi.setSystemTime('2099-01-05T23:59:00+08:00');
  const home = openHome();
  await home.loaded;
  home.followDay();
  expect(getWeather).toHaveBeenCalledTimes(1);

  let answerLate = (_weather: typeof snow) => {};
  getWeather.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const retried = home.retry();
  // Once the weather is asked for, the search for the place is over. Before that, followDay would
  // leave the running attempt to go on and start none.
  await vi.waitFor(() => expect(getWeather).toHaveBeenCalledTimes(2));
  vi.setSystemTime('2099-01-06T00:00:00+08:00');
  getWeather.mockResolvedValueOnce({ ...rain, date: '2099-01-06' });
  home.followDay();
  expect(home.shown()).toMatchObject({ dateText: '1月6日', adviceText: '先看看今天的穿搭灵感' });
  await vi.waitFor(() =>
    expect(home.shown()).toMatchObject({ dateText: '1月6日', adviceText: '今日小雨，9℃' }),
  );
  // Yesterday's answer reaches an attempt that is no longer the latest, so it is dropped.
  answerLate(snow);
  await retried;
  expect(home.shown().dateText).toBe('1月6日');
  expect(getWeather).toHaveBeenLastCalledWith({ date: '2099-01-06', locationId: beijing.locationId });
});

test('a new day does not ask again for a position that was refused', async () => {
  vi.setSystemTime('2099-02-05T23:59:00+08:00');
  locate.mockRejectedValue(refused);
  const home = openHome();
  await home.loaded;
  vi.setSystemTime('2099-02-06T00:00:00+08:00');
  // The date moves on before the refusal is looked at, so the new day shows although nothing is
  // asked.
  home.followDay();
  expect(home.shown()).toMatchObject({ dateText: '2月6日', cityText: '定位失败', promptVisible: true });
  expect(locate).toHaveBeenCalledTimes(1);
});

test.each([
  { missing: 'weather', call: getWeather, answer: snow, label: '点击重试', told: ['网络不可用'] },
  { missing: 'position', call: locate, answer: position, label: '定位失败', told: [] },
])(
  'a gap in the network that keeps the $missing away passes by itself, and is told once at most',
  async (gap) => {
    const home = openHome();
    await home.loaded;
    // A day later the date has changed and the place found before is too old to be reused.
    vi.setSystemTime(Date.now() + 24 * 3_600_000);
    gap.call.mockRejectedValue(new HttpError('网络不可用'));
    for (let look = 0; look < 4; look += 1) {
      home.followDay();
      // The first call has already begun a search, so this one starts nothing.
      home.followDay();
      await vi.waitFor(() => expect(home.shown().cityText).toBe(gap.label));
    }
    // One call from opening the screen, and one from each of the four looks.
    expect(gap.call).toHaveBeenCalledTimes(5);
    expect(home.notices).toEqual(gap.told);
    // The next press must still ask, and not lead to the settings.
    expect(await readLocationDenyCount()).toBeLessThan(2);
    expect(openSettings).not.toHaveBeenCalled();

    gap.call.mockResolvedValue(gap.answer);
    home.followDay();
    await vi.waitFor(() => expect(home.shown()).toMatchObject({ cityText: '北京', promptVisible: false }));
    // With weather shown for the same day, this returns at once and the city doesn't flicker back
    // to the locating text.
    home.followDay();
    expect(home.shown().cityText).toBe('北京');
  },
);

test('a position that comes after the screen has gone is not saved', async () => {
  const home = openHome();
  // Stopping makes the running attempt outdated, so it ends before the step that saves.
  home.stop();
  await home.loaded;
  expect(save).not.toHaveBeenCalled();
});
