import { readFile } from 'node:fs/promises';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { DEMO_PICTURES_FOLDER } from './core/files';
import { cutOut } from './families/imports/cutOut';
import { recognize } from './families/imports/recognize';
import { categories, tagId } from './families/wardrobe/dictionaries';
import { startTestService, type TestService } from './testing';

let service: TestService;

beforeAll(async () => {
  service = await startTestService();
});
afterAll(() => service.close());

/** A shirt on a floor that is lit from one side. */
const photoOf = (color: string) =>
  sharp(
    Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="900" height="1200">
      <linearGradient id="floor"><stop stop-color="#cfd4cd"/><stop offset="1" stop-color="#a9b0a8"/></linearGradient>
      <rect width="900" height="1200" fill="url(#floor)"/>
      <path fill="${color}" d="M340 300h220l190 120-70 150-90-40v400H310V530l-90 40-70-150z"/>
    </svg>`),
  )
    .jpeg()
    .toBuffer();

test.for([
  ['#a31d2a', '酒红色上衣'],
  ['#1d2b4f', '蓝色上衣'],
  ['#fbfaf8', '白色上衣'],
  ['#f2cf5b', '黄色上衣'],
] as const)('a %s shirt is called %s', async ([color, name]) => {
  const shirt = await cutOut(await photoOf(color));
  expect(shirt && (await recognize(shirt))).toMatchObject({
    name,
    categoryL1TagId: tagId(categories, '上装'),
  });
});

/** How much of the box around it a cut-out covers. */
async function coverOf(cutout: sharp.Sharp) {
  const mask = await cutout.extractChannel(3).threshold().png().toBuffer();
  const pixels = await sharp(mask).trim().raw().toBuffer();
  return pixels.filter(Boolean).length / pixels.length;
}

// Ground inside straps and handles, cloth nearly of its ground's colour, and outlines like those of other garments.
test.for([
  ['cream-crossbody', '包'],
  ['caramel-handbag', '包'],
  ['satin-cami', '上装'],
  ['breton-top', '上装'],
  ['mauve-blazer', '外套'],
  ['mist-puffer', '外套'],
  ['grey-runners', '鞋'],
  ['navy-cap', '帽子'],
] as const)('%s is cut out whole and alone, as %s', async ([name, category]) => {
  const file = (type: string) => readFile(`${DEMO_PICTURES_FOLDER}/garments/${name}.${type}`);
  const garment = await cutOut(await file('jpg'));
  if (!garment) throw new Error('There is nothing to see');
  const { data, width, height } = garment;
  const cover = await coverOf(sharp(data, { raw: { width, height, channels: 4 } }));
  expect(Math.abs(cover - (await coverOf(sharp(await file('png')))))).toBeLessThan(0.04);
  expect(await recognize(garment)).toMatchObject({ categoryL1TagId: tagId(categories, category) });
});

const upload = (picture: Uint8Array, fields: Record<string, string> = {}) => {
  const form = new FormData();
  form.append('file', new Blob([Uint8Array.from(picture)]), 'photo.jpg');
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  return form;
};

const imports = '/wardrobe_new/imports/addGarments';

test('an import is listed once it is confirmed, and once only', async () => {
  const { call, userId } = await service.openAccount('13400000001');
  const search = async () => (await call('POST', '/wardrobe_new/garments/page', {})).data;
  const { data } = await call('POST', imports, upload(await photoOf('#2f7a4a')));
  const cutout = sharp(await (await fetch(data.cutoutImageUrl)).arrayBuffer());
  expect([...(await cutout.extract({ left: 0, top: 0, width: 1, height: 1 }).raw().toBuffer())]).toEqual([
    0, 0, 0, 0,
  ]);
  expect(await search()).toEqual({ records: [], total: 0 });
  expect((await call('GET', '/garments/quota')).data.currentCount).toBe(0);

  const confirm = (changes: object) =>
    call('POST', `${imports}/confirm`, { id: data.id, userId, ...changes });
  await confirm({ name: '森林绿T恤', uploadType: data.uploadType });
  await confirm({ name: '森林绿T恤', purchasePrice: 129 });
  const [{ id: closetId }] = (await call('GET', `/wardrobe_new/space/${userId}/closets`)).data;
  expect(await search()).toMatchObject({
    records: [{ id: data.id, name: '森林绿T恤', primaryColor: '绿色', purchasePrice: 129, closetId }],
    total: 1,
  });
});

test('a picture that needs no cutting is kept as it is', async () => {
  const { call } = await service.openAccount('13400000002');
  const photo = await photoOf('#4f6ff0');
  const { data } = await call('POST', imports, upload(photo, { needCutout: 'false' }));
  expect(data.cutoutImageUrl).toBeUndefined();
  expect(Buffer.from(await (await fetch(data.imageUrl)).arrayBuffer())).toEqual(photo);
});
