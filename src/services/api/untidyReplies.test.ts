/*
 * Feeds incomplete, mistyped and oddly nested replies to the service clients and checks what
 * callers get from them. A stubbed `fetch` puts the shared `reply` into a success envelope, so a
 * test sets `reply` first and then calls a real client function, whose own request and reading
 * code runs. One table expects cleaned values, a second expects an error, and the last group
 * checks paging. Since `reply` is a single module variable, the tests depend on running one after
 * another.
 */
import { afterAll, beforeAll, describe, expect, it, vi } from 'vitest';
import { configureService } from '../config';
import { readPages } from '../lists/readPages';
import { saveLoginSession } from '../session';
import * as account from './account';
import * as avatar from './avatar';
import * as calendar from './calendar';
import * as chat from './chat';
import * as tryon from './tryon';
import * as wardrobe from './wardrobe';
import * as tags from './wardrobeTags';

/** The data of the next replies, or how to make it from the address that was asked for. */
let reply: unknown;

beforeAll(async () => {
  // An absolute origin matters here: the stub parses the address with `new URL(url)`, which throws
  // on a bare path.
  configureService({ origin: 'http://service.test' });
  await saveLoginSession({ accessToken: 'token', userId: 7 });
  // Taken before the stub is installed. Calling `fetch` by name inside the stub would reach the
  // stub again and never end.
  const fetchFile = fetch;
  vi.stubGlobal('fetch', async (url: string) => {
    // The upload's data URI is content to be read, not a call to the service, so it goes to the
    // real `fetch` and yields its own bytes. `file` is declared further down, which works because
    // this callback first runs after the module has been evaluated.
    if (url === file.uri) return fetchFile(url);
    // A function lets one case answer several requests. For the closet without an id, the POST to
    // "/space/closets" gets `true`, while later addresses get a record that serves both as the
    // user (`userId` 7) and as the closet list, where the name "夏" leads to id 5.
    const data = typeof reply === 'function' ? reply(new URL(url)) : reply;
    // With `reply` undefined, JSON drops the `data` key altogether, so null and undefined are two
    // different replies on the wire.
    return Response.json({ code: 200, message: 'ok', timestamp: 0, data });
  });
});
afterAll(() => vi.unstubAllGlobals());

const file = { uri: 'data:image/png;base64,AA==', name: 'a.png', type: 'image/png' };
/**
 * Spread in front of good rows in many lists. None of these has the fields a row must have, so a
 * list reader has to drop all five and still keep the rows that follow.
 */
const rubbish = [null, 3, 'x', [], {}];
/**
 * Pages carry more than their rows, such as `hasMore`, and a strict comparison would otherwise
 * have to spell that out.
 */
const rowsOf = async <Row>(page: Promise<{ rows: Row[] }>) => (await page).rows;
/**
 * The garment row in the table has no closet of its own; the 5 expected on it comes from this
 * search.
 */
const firstPage = { pageNo: 1, pageSize: 100, searchRequest: { closetId: 5 } };

// Each entry holds a title, the call, the reply's data and the expected result. In the changed
// garment, `wearCount: null` in the reply leaves the sent 0 in place, while the answered '' and []
// are kept. For the photo, the empty `data` is passed over, and in `result` the key `file_url` is
// tried before `path`, which gives "u".
it.each<[string, () => Promise<unknown>, unknown, unknown]>([
  [
    'the user',
    account.getCurrentUser,
    {
      userId: '7',
      phone: 13800000000,
      gender: '2',
      birthday: null,
      height: '',
      styles: [null, '极简'],
      hasPassword: 1,
    },
    { userId: 7, phone: '13800000000', gender: 2, styles: ['极简'], hasPassword: true },
  ],
  ['a changed user', () => account.updateCurrentUser({ nickname: '小满' }), true, { nickname: '小满' }],
  [
    'the quota',
    account.getGarmentQuota,
    { currentCount: '50', maxCount: 200, usagePercentage: null, warningMessage: null },
    { currentCount: 50, maxCount: 200, usagePercentage: 25, warningMessage: '' },
  ],
  ['no body profile', account.getCurrentUserDnaProfile, '', null],
  [
    'closets',
    () => wardrobe.getWardrobeClosets(7),
    [...rubbish, { id: '5', userId: null, name: null, clothesCount: null }],
    [{ id: 5, userId: 7, name: '' }],
  ],
  ['no closets', () => wardrobe.getWardrobeClosets(7), null, []],
  [
    'a new closet without its id',
    () => wardrobe.createWardrobeCloset({ name: '夏' }),
    ({ pathname }: URL) =>
      pathname.endsWith('/space/closets') || { userId: 7, list: [{ id: 4 }, { id: 5, name: '夏' }] },
    5,
  ],
  [
    'tags',
    tags.getWardrobeOccasions,
    [
      ...rubbish,
      { id: 1, name: '通勤', code: null, iconImageUrl: null },
      { id: 2, name: 38, iconImageUrl: ' `a.svg` ' },
    ],
    [
      { id: 1, name: '通勤' },
      { id: 2, name: '38', iconImageUrl: 'a.svg' },
    ],
  ],
  [
    'garments',
    () => rowsOf(wardrobe.getWardrobeGarmentsPage(firstPage)),
    {
      data: {
        records: [],
        list: [...rubbish, { id: 1, name: 501, images: [null], seasonTagIds: ['2', null] }],
      },
    },
    [{ id: 1, closetId: 5, name: '501', images: [], seasonTagIds: [2] }],
  ],
  [
    'favourites',
    () => rowsOf(wardrobe.getFavoriteWardrobeGarments()),
    [
      { id: 1 },
      { id: 2, favoriteStatus: null },
      { id: 3, favoriteStatus: true },
      { id: 4, favoriteStatus: 0 },
    ],
    [1, 1, 1, 0].map((favoriteStatus, index) => ({ id: index + 1, favoriteStatus })),
  ],
  [
    'a changed garment, in which empty is not absent',
    () => wardrobe.updateWardrobeGarment({ id: 1, userId: 7, wearCount: 0 }),
    { id: null, name: null, wearCount: null, description: '', seasonTagIds: [] },
    { id: 1, userId: 7, wearCount: 0, description: '', seasonTagIds: [] },
  ],
  [
    'outfits',
    () => calendar.getCalendarOutfitsByDate('2026-05-01'),
    { rows: [...rubbish, { id: 1, garmentIds: null }, { id: 2, garmentIds: [101, 118], sourceType: 4 }] },
    [{ id: 1 }, { id: 2, garmentIds: '101,118', sourceType: '4' }],
  ],
  ['a new outfit', () => calendar.createCalendarOutfit({ note: '假日' }), null, { note: '假日' }],
  [
    'days',
    () => calendar.getCalendarWeekView('2026-05-01'),
    [
      ...rubbish,
      {
        date: '2026-05-01T00:00',
        lunar: { day: '十五' },
        weather: { tempMin: '0', tempMax: '', iconDay: 100 },
      },
      { date: '2026-05-02', weather: { tempMin: null, tempMax: null } },
    ],
    [
      { date: '2026-05-01', lunar: '十五', weather: { tempMin: 0, iconDay: '100' }, outfits: [] },
      { date: '2026-05-02', outfits: [] },
    ],
  ],
  [
    'wrapped weather',
    () => calendar.getCalendarWeather({ date: '' }),
    { date: 'x', data: { tempMax: '26' } },
    { tempMax: 26 },
  ],
  [
    'bare weather',
    () => calendar.getCalendarWeather({ date: '' }),
    { tempMax: 26, data: {} },
    { tempMax: 26 },
  ],
  [
    'hours',
    () => calendar.getCalendarHourlyWeather({ locationId: '1' }),
    { items: [null, { temp: '26°', isNow: 1 }, { temp: 0 }] },
    { items: [{ temp: '26°', isNow: true }, { temp: '0' }] },
  ],
  [
    'one location',
    calendar.getCalendarOutfitLocation,
    { city: '上海', latitude: '31.2' },
    [{ city: '上海', latitude: 31.2 }],
  ],
  ['no location', calendar.getCalendarOutfitLocation, {}, []],
  [
    'areas',
    calendar.getAdministrativeProvinces,
    [...rubbish, { code: 340000, name: '安徽省' }],
    [{ code: '340000', name: '安徽省' }],
  ],
  ['a chat', chat.createAigcSession, { sessionId: 12, examples: rubbish }, { sessionId: '12', examples: [] }],
  [
    'past chats',
    chat.getAigcSessionHistory,
    { 今天: [...rubbish, { sessionId: 'a', title: null }], 更早: null },
    { 今天: [{ sessionId: 'a' }], 更早: [] },
  ],
  [
    'turns',
    () => chat.getAigcSessionDetail('a'),
    [...rubbish, { type: 'ASSISTANT', content: null, params: { VIDEO_URL: 'v', imageUrl1: null } }],
    [{ type: 'ASSISTANT', content: '', params: { VIDEO_URL: 'v' } }],
  ],
  [
    'scenes',
    chat.getAigcScenes,
    [
      { url: 'a', describe: '' },
      { url: 'b', describe: '海边' },
    ],
    [{ url: 'b', describe: '海边' }],
  ],
  ['no advice', () => chat.getAigcClothesAdvice({ temp: '26', text: '晴' }), {}, ''],
  ['no avatar', avatar.getLatestAvatarProfile, { id: null, status: '', modelImageUrls: [null] }, null],
  ['a photo', () => avatar.uploadAvatarPhoto(file), { data: {}, result: { path: 'p', file_url: 'u' } }, 'u'],
  ['a silent avatar task', () => avatar.getAvatarTask('t'), null, { taskId: 't' }],
  [
    'a try-on task',
    () => tryon.getAiTryonTask('t'),
    { status: 2, images: [null, { url: '', imageUrl: 'a' }], garmentRefs: [null, { garmentId: 101 }] },
    { taskId: 't', status: '2', images: ['a'], garmentRefs: [{ garmentId: '101' }] },
  ],
  ['try-on tasks without a list', () => rowsOf(tryon.listAiTryonTasks()), {}, []],
  ['outfits without any data', () => rowsOf(calendar.getCalendarOutfits({})), null, []],
  ['no try-on tasks', () => rowsOf(tryon.listAiTryonTasks()), { items: null }, []],
])('cleans %s', async (_, call, data, cleaned) => {
  reply = data;
  // Strict equality also fails on a key that is present but undefined, so a field the service left
  // null must be missing from the result.
  expect(await call()).toStrictEqual(cleaned);
});

// The counterpart to the table above: here the missing part is the very thing the call is for.
// Try-on tasks show the border: `{}` reads as an empty page, but null or no data at all rejects,
// with an empty message for the screen to replace.
it.each<[() => Promise<unknown>, unknown, string]>([
  [() => account.register({ phone: '', code: '', password: '' }), { userId: 7, accessToken: '' }, ''],
  [() => avatar.uploadAvatarPhoto(file), { url: '' }, '上传成功，但未返回可用图片地址'],
  [() => calendar.uploadCalendarOutfitImage(file), true, '穿搭图上传成功，但未返回可用图片地址'],
  [() => wardrobe.getWardrobeGarmentDetail(1), null, '请求失败'],
  [tryon.listAiTryonTasks, null, ''],
  [tryon.listAiTryonTasks, undefined, ''],
])('a reply without what it is for is a failure (%#)', async (call, data, message) => {
  reply = data;
  await expect(call()).rejects.toMatchObject({ name: 'HttpError', message });
});

describe('pages', () => {
  // Ids run on from `from`: `rows(3, 20)` has 21, 22 and 23.
  const rows = (length: number, from = 0) => Array.from({ length }, (_, index) => ({ id: from + index + 1 }));

  // Ten rows on page 2 of a total of 20 are the end. Four rows on page 3 of 21 can't come from
  // pages of ten, which would leave one row there, so more must follow. An empty page ends the
  // list whatever the total says. Without a total a full page means more, and the null row counts
  // towards the ten although it is dropped.
  it.each([
    { page: 1, data: { records: rows(10), total: '25' }, hasMore: true },
    { page: 2, data: { records: rows(10), total: 20 }, hasMore: false },
    { page: 3, data: { data: { list: rows(5), totalCount: 25 } }, hasMore: false },
    { page: 3, data: { records: rows(4), total: 21 }, hasMore: true },
    { page: 2, data: { records: [], total: 25 }, hasMore: false },
    { page: 1, data: { records: [...rows(9), null], total: null }, hasMore: true },
    { page: 1, data: rows(9), hasMore: false },
  ])('of ten rows know whether there are more (%#)', async ({ page, data, hasMore }) => {
    reply = data;
    expect(await calendar.getCalendarOutfits({ page, pageSize: 10 })).toMatchObject({ hasMore });
  });

  // The first service would go on inventing rows after page 6, so reading has to stop at its total
  // of 120. The second repeats the same 100 rows without a total, and the repeats must not be
  // added.
  it.each([
    {
      service: 'allows only 20 rows a page',
      // Page 2 gives ids 21 to 40, so pages join without gaps or overlap.
      page: (n: number) => ({ rows: rows(20, 20 * (n - 1)), total: 120 }),
      count: 120,
    },
    { service: 'takes no notice of the page', page: () => rows(100), count: 100 },
  ])('are read to their end from a service that $service', async ({ page, count }) => {
    // The favourites call is a POST but carries its paging in the address, which is why the page
    // number can be read from there.
    reply = ({ searchParams }: URL) => page(Number(searchParams.get('pageNo')));
    const read: { id: number }[] = [];
    await readPages(
      () => true,
      wardrobe.getFavoriteWardrobeGarments,
      (more) => read.push(...more),
    );
    // Rows also carry the `favoriteStatus` that the client fills in, hence the partial match.
    // Array length and order still count, so a repeated or skipped page fails.
    expect(read).toMatchObject(rows(count));
  });
});
