import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Call, startTestService, type TestService } from './testing';

let service: TestService;

beforeAll(async () => {
  service = await startTestService();
});
afterAll(() => service.close());

interface Garment {
  id: number;
  name: string;
  primaryColor: string;
  categoryL1TagId: number;
  seasonTagIds: number[];
  occasionTagId: number;
  createdAt: string;
}

async function search(call: Call, searchRequest: object = {}, page: object = { pageNo: 1, pageSize: 1000 }) {
  const { data } = await call('POST', '/wardrobe_new/garments/page', { ...page, searchRequest });
  const records: Garment[] = data.records;
  return { records, total: data.total };
}

async function openWardrobe(phone: string, { seed = 'empty', garments = 0 } = {}) {
  const { userId, accessToken } = await service.control('POST', '/account', { phone, seed, garments });
  const call = service.callWith(accessToken);
  const listClosets = async () => (await call('GET', `/wardrobe_new/space/${userId}/closets`)).data;
  return { call, userId, listClosets };
}

test('garments come in pages, the newest first, each of them once', async () => {
  const { call } = await openWardrobe('13600000001', { garments: 230 });
  const pages = await Promise.all([1, 2, 3, 4].map((pageNo) => search(call, {}, { pageNo, pageSize: 100 })));
  expect(pages.map(({ records, total }) => [records.length, total])).toEqual([
    [100, 230],
    [100, 230],
    [30, 230],
    [0, 230],
  ]);
  const garments = pages.flatMap(({ records }) => records);
  expect(new Set(garments.map(({ id }) => id)).size).toBe(230);
  const times = garments.map(({ createdAt }) => createdAt);
  expect(times).toEqual([...times].sort().reverse());
});

const filters: { filter: object; matches: (garment: Garment) => boolean }[] = [
  { filter: { keyword: '白色衬衫' }, matches: ({ name }) => name.includes('白色府绸衬衫') },
  { filter: { color: '蓝色' }, matches: ({ primaryColor }) => primaryColor === '蓝色' },
  { filter: { categoryL1TagId: 14 }, matches: ({ categoryL1TagId }) => categoryL1TagId === 14 },
  {
    filter: { seasonTagIds: [32, 34] },
    matches: ({ seasonTagIds }) => seasonTagIds.some((id) => id === 32 || id === 34),
  },
  {
    filter: { occasionTagId: 47, categoryL1TagId: 11, color: '' },
    matches: (garment) => garment.occasionTagId === 47 && garment.categoryL1TagId === 11,
  },
  { filter: { closetId: 999_999 }, matches: () => false },
];
test('filters choose exactly what matches them', async () => {
  const { call } = await openWardrobe('13600000002', { garments: 44 });
  const all = (await search(call)).records;
  for (const { filter, matches } of filters) {
    const wanted = all.filter(matches);
    expect(await search(call, filter)).toEqual({ records: wanted, total: wanted.length });
  }
});

test('a closet name is taken once, and an account is never without a closet', async () => {
  const { call, userId, listClosets } = await openWardrobe('13600000003');
  const [first] = await listClosets();
  const form = new FormData();
  form.append('name', '出差行李');
  const { data: id } = await call('POST', '/wardrobe_new/space/closets', form);
  const taken = { status: 409, message: '衣橱名称已存在' };
  expect(await call('POST', '/wardrobe_new/space/closets', form)).toMatchObject(taken);
  expect(await call('PUT', '/wardrobe_new/space', { id: first.id, userId, name: '出差行李' })).toMatchObject(
    taken,
  );

  await call('PUT', '/wardrobe_new/space', { id, userId, sortNo: -1 });
  expect(await listClosets()).toMatchObject([{ id, name: '出差行李' }, { id: first.id }]);
  for (const closet of await listClosets()) await call('DELETE', '/wardrobe_new/space', closet);
  expect(await listClosets()).toMatchObject([{ name: '我的衣橱', clothesCount: 0 }]);
});

test('nobody reaches another account’s closets and garments', async () => {
  const owner = await openWardrobe('13600000004', { garments: 1 });
  const other = await openWardrobe('13600000005', { garments: 1 });
  const [closet] = await owner.listClosets();
  const [{ id = 0 } = {}] = (await search(owner.call)).records;
  const [{ id: ownId = 0 } = {}] = (await search(other.call)).records;

  const refused: [string, string, object?][] = [
    ['GET', `/wardrobe_new/space/${owner.userId}/closets`],
    ['DELETE', '/wardrobe_new/space', { id: closet.id }],
    ['DELETE', '/wardrobe_new/space', { id: 0 }],
    ['PUT', '/wardrobe_new/space', { id: closet.id, name: '我的了' }],
    ['GET', `/wardrobe_new/garments/${id}`],
    ['PUT', '/wardrobe_new/garments', { id, name: '我的了' }],
    ['PUT', '/wardrobe_new/garments', { id: ownId, closetId: closet.id }],
    ['DELETE', `/wardrobe_new/garments/${id}`],
    ['POST', '/wardrobe_new/imports/addGarments/confirm', { id }],
  ];
  for (const [method, path, body] of refused) {
    const { status } = await other.call(method, path, body);
    expect([403, 404], `${method} ${path}`).toContain(status);
  }
  expect((await search(owner.call)).total).toBe(1);
});

test('a change to a garment leaves the rest of it alone', async () => {
  const { call, listClosets } = await openWardrobe('13600000006', { seed: 'demo' });
  const before = (await call('GET', '/wardrobe_new/garments/101')).data;
  const [, second] = await listClosets();
  const changes = { favoriteStatus: false, closetId: second.id, purchasePrice: '88.5' };
  const { data } = await call('PUT', '/wardrobe_new/garments', { id: 101, purchaseDate: null, ...changes });
  expect(data).toEqual({ ...before, favoriteStatus: 0, closetId: second.id, purchasePrice: 88.5 });
  expect((await call('GET', '/wardrobe_new/garments/101')).data).toEqual(data);
});

test('outfits go with a garment that is deleted', async () => {
  const { call } = await openWardrobe('13600000007', { seed: 'demo' });
  const entry = { outfitDate: '2026-05-01', garmentIds: '118,101' };
  const { data: outfit } = await call('POST', '/calendar_new/outfits', entry);
  await call('DELETE', '/wardrobe_new/garments/108');
  expect(await call('GET', `/calendar_new/outfits/${outfit.id}`)).toMatchObject({ status: 200 });
  await call('DELETE', '/wardrobe_new/garments/101');
  expect(await call('GET', `/calendar_new/outfits/${outfit.id}`)).toMatchObject({ status: 404 });
  expect(await call('DELETE', '/wardrobe_new/garments/101')).toMatchObject({ status: 404 });
});

test('the demonstration wardrobe has what the built-in looks name, in every account', async () => {
  for (const phone of ['13600000008', '13600000009']) {
    const { call, listClosets } = await openWardrobe(phone, { seed: 'demo' });
    const [{ id: closetId }] = await listClosets();
    for (const id of [101, 108, 118, 132, 205, 230, 241]) {
      expect((await call('GET', `/wardrobe_new/garments/${id}`)).data).toMatchObject({ id, closetId });
    }
    const favourites = await call('POST', '/wardrobe_new/garments/favorites?pageNo=1&pageSize=10');
    expect(favourites.data.records).toHaveLength(10);
    expect(favourites.data.total).toBeGreaterThan(10);
  }
});
