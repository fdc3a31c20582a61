/*
 * Checks the calendar routes over HTTP, from areas and weather to outfits, calendar views and kept
 * places. One service is started for all tests here, and each test signs in under a phone number
 * of its own, so the outfits and places that one test saves do not show up in the lists of
 * another. Requests go through the account's `call`, which gives status and data, or through
 * `get`, which keeps the data only. Outfits are made from one shared `entry`, whose date the week
 * and month tests rely on.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { addDays, dayInChina } from './core/days';
import { type Call, startTestService, type TestService } from './testing';

let service: TestService;

beforeAll(async () => {
  service = await startTestService();
});
afterAll(() => service.close());

const outfits = '/calendar_new/outfits';
/**
 * Encodes the values, which matters for the Chinese names and for the comma in a position. Inside
 * a template string it turns into the finished query.
 */
const query = (values: Record<string, string>) => new URLSearchParams(values);

async function openCalendar(phone: string, seed?: 'demo') {
  const { call } = await service.openAccount(phone, seed);
  // Drops the status, so a test that expects a refusal has to use `call` instead.
  const get = async (path: string) => (await call('GET', path)).data;
  return { call, get };
}

test('areas have three levels, also in municipalities, and end at districts', async () => {
  const { get } = await openCalendar('13700000001');
  const areas = '/calendar_new/administrative-areas';
  const namesIn = async (parentCode: string) =>
    (await get(`${areas}/children?parentCode=${parentCode}`)).map(({ name }: { name: string }) => name);

  const provinces = await get(`${areas}/provinces`);
  expect(provinces).toHaveLength(34);
  expect(provinces[0]).toEqual({ code: '110000', name: '北京市', level: 1, parentCode: null });
  // A municipality has no cities of its own, so a heading such as 市辖区 fills the second level and
  // keeps the depth at three.
  expect(await namesIn('110000')).toEqual(['市辖区']);
  expect(await namesIn('500000')).toEqual(['市辖区', '县']);
  expect(await namesIn('330000')).toContain('杭州市');
  expect(await namesIn('330100')).toContain('西湖区');
  // A city without districts gives an empty list, not an error.
  expect(await namesIn('441900')).toEqual([]);
});

// `test.for` hands over each row as one array, which the callback takes apart, and `%s` in the
// title takes the row's first element. The rows share one account, which is fine because they only
// read.
test.for([
  ['the default of the app', {}, '101020100', '上海', '上海'],
  ['a position', { location: '121.473700,31.230400' }, '101310101', '上海', '黄浦'],
  ['a position in its shortest form', { location: '120.13,30.2' }, '101330106', '杭州', '西湖'],
  ['one of several districts of a name', { location: '朝阳区', adm: '北京' }, '101110105', '北京', '朝阳'],
  ['a city without districts', { location: '东莞市', adm: '东莞市' }, '101441900', '东莞', '东莞'],
  ['a county right below its province', { location: '琼海市', adm: '省直辖县' }, '101469002', '海南', '琼海'],
  ['a position abroad', { location: '2.35,48.85' }, '', '', ''],
] as const)('finds the weather place of %s', async ([, place, locationId, adm2, name]) => {
  const { get } = await openCalendar('13700000002');
  // An empty `place` leaves nothing after the question mark, so the first row tests what the
  // service chooses by itself.
  const found = await get(`${outfits}/weather/location-id?${query(place)}`);
  expect(found).toMatchObject({ locationId, adm2, name });
  // Coordinates must be numbers in every row, even abroad, where the id and the names are empty
  // strings.
  expect(found).toMatchObject({ longitude: expect.any(Number), latitude: expect.any(Number) });
});

test('a heading is no city', async () => {
  const { call } = await openCalendar('13700000003');
  // 市辖区 stands below several provinces, so it cannot tell which 朝阳区 is meant. The answer has to be
  // 404 and not just one of them.
  const place = query({ location: '朝阳区', adm: '市辖区' });
  expect(await call('GET', `${outfits}/weather/location-id?${place}`)).toMatchObject({ status: 404 });
});

test('weather belongs to its place and day, and the hours to the weather', async () => {
  const { get } = await openCalendar('13700000004');
  const on = (date: string, locationId: string) => get(`${outfits}/weather?${query({ date, locationId })}`);
  const [harbin, haikou] = ['101230100', '101460100'];

  // Asking twice must give the same weather, since the day, week and hourly answers could
  // contradict each other otherwise.
  expect(await on('2025-01-15', harbin)).toEqual(await on('2025-01-15', harbin));
  expect((await on('2025-01-15', harbin)).tempMax).toBeLessThan(0);
  expect((await on('2025-01-15', haikou)).tempMax).toBeGreaterThan(10);
  expect((await on('2025-07-15', harbin)).tempMax).toBeGreaterThan(18);
  // An unknown place gives an empty object with no error. The shared `entry` below carries this
  // same id.
  expect(await on('2025-07-15', '1')).toEqual({});

  // The 24 hours start with the current one, so they usually run into the next day. That is why
  // the loop asks for the weather of each item's own date and not of today.
  const { items } = await get(`${outfits}/weather/hourly?locationId=${harbin}&hours=24h`);
  expect(items).toHaveLength(24);
  expect(items[0]).toMatchObject({ date: dayInChina(), hourLabel: '现在', isNow: true });
  expect((await fetch(items[0].iconUrl)).headers.get('content-type')).toContain('svg');
  for (const { date, temp, text } of items) {
    const { tempMin, tempMax, textDay, textNight } = await on(date, harbin);
    expect(temp).toBeGreaterThanOrEqual(tempMin);
    expect(temp).toBeLessThanOrEqual(tempMax);
    // An hour may use only the day's or the night's text of its date, so the hourly list cannot
    // show rain on a day that is announced as dry.
    expect([textDay, textNight]).toContain(text);
  }
});

/**
 * The date is a Saturday, the Dragon Boat Festival and the last day of its month. The week and
 * month tests below count on all three.
 */
const entry = {
  outfitDate: '2025-05-31',
  occasionTagId: 48,
  moodTagId: 1002,
  note: '我的搭配：端午',
  garmentIds: '101,108',
  locationId: '1',
  cityName: '',
  sourceType: '4',
  dayWeatherType: '多云',
  tempMax: 26,
};
/**
 * Later fields win over those of `entry`, so a test names only what differs. Only the data comes
 * back, so a refused creation shows up later, as a missing id or field.
 */
const create = async (call: Call, fields = {}) => (await call('POST', outfits, { ...entry, ...fields })).data;

test('an update empties what the form can empty, and keeps the rest', async () => {
  const { call, get } = await openCalendar('13700000005');
  const { id } = await create(call, {
    likeStatus: 1,
    coverImageUrl: `${service.url}/media/demo/user/face.jpg`,
  });
  // Occasion, note, garments and cover are left out on purpose: a missing field has to count as
  // emptied for these four. Mood, weather and `likeStatus` are left out as well, but must survive.
  const { data } = await call('PUT', `${outfits}/${id}`, {
    outfitDate: '2025-06-01',
    imageUrl: `${service.url}/media/demo/user/avatar.jpg`,
    favoriteStatus: 1,
  });
  // `entry` is spread first, so the lines after it override what the update changed or emptied,
  // and all the rest must be as it was created.
  expect(data).toMatchObject({
    ...entry,
    outfitDate: '2025-06-01',
    occasionTagId: null,
    note: '',
    garmentIds: '',
    favoriteStatus: 1,
    likeStatus: 1,
  });
  // An emptied cover is gone as a key, which a check for null would not show.
  expect(data).not.toHaveProperty('coverImageUrl');
  // The new date must move the outfit. If it were copied, it would still be found under the old
  // day.
  expect(await get(`${outfits}/by-date?date=2025-05-31`)).toEqual([]);
  expect(await get(`${outfits}/by-date?date=2025-06-01`)).toEqual([data]);
  expect(await get(`${outfits}/favorites`)).toEqual({ records: [data], total: 1 });
});

test('outfits are found by occasion and note, and are the owner’s alone', async () => {
  const { call, get } = await openCalendar('13700000006');
  const dinner = await create(call);
  const work = await create(call, { occasionTagId: 53, note: 'AI搭配：周一' });
  expect((await fetch(work.occasionIconUrl)).headers.get('content-type')).toContain('svg');
  // Both outfits have the same date, so the later one comes first. `total` counts all matches, not
  // those on the page: 2 with a page size of 1.
  expect(await get(`${outfits}?page=1&pageSize=1`)).toEqual({ records: [work], total: 2 });
  expect(await get(`${outfits}?occasionTagId=48`)).toMatchObject({ records: [dinner] });
  // The keyword needs to match only a part: it is in 'AI搭配：周一' but not in '我的搭配：端午'.
  expect(await get(`${outfits}?${query({ noteKeyword: 'AI搭配' })}`)).toMatchObject({ records: [work] });

  const stranger = await openCalendar('13700000007');
  // A stranger gets the same 404 as for an outfit that does not exist. The owner's successful
  // deletion afterwards proves that the stranger's attempt left it in place.
  expect(await stranger.call('PUT', `${outfits}/${work.id}`, entry)).toMatchObject({ status: 404 });
  expect(await stranger.call('DELETE', `${outfits}/${work.id}`)).toMatchObject({ status: 404 });
  expect(await call('DELETE', `${outfits}/${work.id}`)).toMatchObject({ status: 200 });
  expect(await call('DELETE', `${outfits}/${work.id}`)).toMatchObject({ status: 404 });
  // 2025 is no leap year, so the date is well formed but does not exist.
  expect(await call('POST', outfits, { ...entry, outfitDate: '2025-02-29' })).toMatchObject({ status: 400 });
});

test('week and month show each day with its outfits, the newest first', async () => {
  const { call, get } = await openCalendar('13700000008');
  const first = await create(call, { imageUrl: `${service.url}/media/demo/user/face.jpg` });
  const second = await create(call, { imageUrl: `${service.url}/media/demo/user/avatar.jpg` });

  // The start date is a Sunday, and the week shown is the one around it, from Monday 2025-05-26.
  // Index 5 is therefore Saturday 2025-05-31, the day of both outfits.
  const week = await get(`${outfits}/views/week?startDate=2025-06-01&locationId=101330106`);
  expect(week).toHaveLength(7);
  expect(week[0]).toMatchObject({ date: '2025-05-26', dayOfWeek: 'MONDAY', hasOutfits: false });
  expect(week[5]).toMatchObject({
    dayOfWeek: 'SATURDAY',
    weather: { city: '西湖' },
    lunar: { day: '端午节', date: '五月初五' },
    outfitCount: 2,
    coverImageUrl: second.imageUrl,
    outfits: [second, first],
  });

  const month = await get(`${outfits}/views/month?year=2025&month=5`);
  expect(month).toHaveLength(31);
  // Index 30 is the 31st. The month gives the lunar day as plain text, while the week gives an
  // object with day and date.
  expect(month[30]).toMatchObject({ date: '2025-05-31', outfitCount: 2 });
  expect(month[0].lunar).toBe('初四');
  expect(await get(`${outfits}/views/month?year=2024&month=2`)).toHaveLength(29);
});

test('places are kept once, and the current one moves', async () => {
  const { call, get } = await openCalendar('13700000009');
  const save = async (district: string, isCurrentLocation: number) => {
    const place = { country: '中国', province: '浙江省', city: '杭州市', district, isCurrentLocation };
    const position = { weatherLocationId: '101330106', longitude: 120.12, latitude: 30.25 };
    return (await call('POST', `${outfits}/location`, { ...place, ...position })).data;
  };
  const lake = await save('西湖区', 0);
  await save('滨江区', 1);
  const here = await save('西湖区', 1);
  // Saving the same place with the same flag gives back an equal record. Together with the count
  // below, four saves leave two records.
  expect(await save('西湖区', 0)).toEqual(lake);
  const kept = await get(`${outfits}/locations`);
  expect(kept).toHaveLength(2);
  // The order of the list is left open.
  expect(kept).toEqual(expect.arrayContaining([lake, here]));
});

test('the demonstration account has a calendar worth opening', async () => {
  const { get } = await openCalendar('13700000010', 'demo');
  const { records: favorites, total } = await get(`${outfits}/favorites?page=1&pageSize=20`);
  expect(total).toBeGreaterThan(20);
  // At least one favourite must have no picture, so that the app's view of such an outfit can be
  // seen too.
  expect(favorites).toContainEqual(expect.not.objectContaining({ imageUrl: expect.anything() }));

  const { records } = await get(`${outfits}?page=1&pageSize=100`);
  for (const field of ['imageUrl', 'garmentIds']) {
    // `|| []` drops missing and empty values, as two outfits without a picture would otherwise
    // count as sharing one.
    const values = records.flatMap((outfit: Record<string, string>) => outfit[field] || []);
    expect(new Set(values).size, `no two share their ${field}`).toBe(values.length);
  }

  const [latest] = await get(`${outfits}/by-date?date=${dayInChina()}`);
  expect(latest.garmentIds.split(',')).toHaveLength(4);
  const picture = await fetch(latest.imageUrl);
  expect(picture.headers.get('content-type')).toBe('image/jpeg');
  // An outfit holds its garments as one string with commas, while a garment has a number as its
  // id, hence the conversion.
  for (const id of latest.garmentIds.split(',')) {
    expect(await get(`/wardrobe_new/garments/${id}`)).toMatchObject({ id: Number(id) });
  }
  expect(await get(`${outfits}/by-date?date=${addDays(dayInChina(), -1)}`)).toHaveLength(2);
});
