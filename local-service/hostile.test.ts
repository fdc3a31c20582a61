/*
 * Sends the service what a well-behaved app would not: malformed bodies, odd values in each field,
 * broken pictures, foreign hosts, and calls that cross each other. For the broad sweeps the rule
 * is only that no reply has a status of 500 or more; the later tests expect particular refusals.
 * The list of routes is collected while the service starts, so a new call is covered by the sweeps
 * without being added here. `send` talks to the service through `node:http`, and the other helpers
 * build bodies, forms and pictures for it or for `call`. All tests share the one service and its
 * data directory, but open accounts of their own.
 */
import { subscribe } from 'node:diagnostics_channel';
import { mkdtempSync } from 'node:fs';
import { readdir, rm } from 'node:fs/promises';
import { request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { FastifyInstance } from 'fastify';
import sharp from 'sharp';
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest';
import { type Call, startTestService, type TestService } from './testing';

// One test makes up to some thousand calls.
vi.setConfig({ testTimeout: 120_000 });

/**
 * Known to the tests, so that one of them can look at the files the service keeps there.
 */
const dataDir = mkdtempSync(join(tmpdir(), 'vombrelle-'));
let service: TestService;
/** Every call that the service has, also those added after this was written. */
const routes: string[] = [];

beforeAll(async () => {
  // Has to come before the service starts: Fastify announces an instance on this channel when it
  // is created, and `onRoute` reports only routes added after the hook.
  subscribe('fastify.initialization', (event) => {
    (event as { fastify: FastifyInstance }).fastify.addHook('onRoute', ({ method, url }) => {
      // Pages and media files are left out here; a test further down has requests for those.
      if (url.startsWith('/api/') || url.startsWith('/control/')) routes.push(`${method} ${url}`);
    });
  });
  service = await startTestService({ dataDir });
});
afterAll(async () => {
  // The service is closed first, so that it no longer uses the directory when that is removed.
  await service.close();
  await rm(dataDir, { recursive: true });
});

/**
 * Raised before each use, so the first account gets 13300000001 and no two tests share one.
 */
let phones = 13_300_000_000;
function openAccount(seed?: 'demo') {
  phones += 1;
  return service.openAccount(String(phones), seed);
}

interface Sent {
  token?: string;
  headers?: Record<string, string>;
  body?: string | Buffer;
  /** The request is never ended. */
  unfinished?: boolean;
}

/** Sends what `fetch` would tidy up or refuse to send. A stream isn't waited for. */
const send = (method: string, path: string, { token, headers, body = '', unfinished }: Sent = {}) =>
  new Promise<{ status: number; text: string }>((resolve, reject) => {
    // An unfinished request promises 1000 bytes more than it sends, so a service that waits for
    // the whole body would never answer.
    const length = Buffer.byteLength(body) + (unfinished ? 1000 : 0);
    // Headers from the test come last and can replace the others, even the length.
    const all = { 'Content-Length': length, ...(token && { Authorization: `Bearer ${token}` }), ...headers };
    // The connection goes to this machine even when a test sends a `Host` header that names
    // another.
    const { port } = new URL(service.url);
    const sent = request({ host: '127.0.0.1', port, method, path, headers: all }, async (reply) => {
      const isStream = reply.headers['content-type']?.includes('event-stream');
      const text = isStream ? '' : Buffer.concat(await reply.toArray()).toString();
      // Cutting the connection may raise an error afterwards. The promise is already resolved by
      // then, so `reject` has no effect.
      if (isStream || unfinished) sent.destroy();
      resolve({ status: reply.statusCode ?? 0, text });
    }).on('error', reject);
    // `write` without `end` leaves the request open.
    if (unfinished) sent.write(body);
    else sent.end(body);
  });

const typed = (type: string, body: string): Sent => ({ headers: { 'Content-Type': type }, body });
const json = (body: string) => typed('application/json', body);
/**
 * The boundary `b` has to match the one that `part` writes.
 */
const form = (body: string) => typed('multipart/form-data; boundary=b', body);
/**
 * Writes no closing boundary. Bodies that should be complete add `--b--` themselves, and those
 * without it end too early on purpose.
 */
const part = (names: string, content = 'x') =>
  `--b\r\nContent-Disposition: form-data; ${names}\r\n\r\n${content}\r\n`;
const filePart = part('name="file"; filename="a.jpg"');

/**
 * The keys only name the bodies in the list of failures. The prototype is written as JSON text,
 * because `__proto__` in an object literal would set the prototype and not make a field.
 */
const bodies: Record<string, Sent> = {
  nothing: {},
  null: json('null'),
  'a number': json('5'),
  'a list': json('[{}]'),
  'half a record': json('{"id":'),
  'a prototype': json('{"__proto__":{"userId":1},"constructor":1}'),
  'endless nesting': json(`{"id":${'['.repeat(30_000)}${']'.repeat(30_000)}}`),
  'a long text': typed('text/plain', '字'.repeat(20_000)),
  'an unknown type': typed('application/xml', '<a/>'),
  'a form without a boundary': typed('multipart/form-data', filePart),
  'a form without parts': form('rubbish'),
  'a form that ends in a file': form(filePart),
  'a form that ends in a header': form('--b\r\nContent-Disposition: form-'),
  'a part without a name': form(`${part('filename="a.jpg"')}--b--`),
  'a part named as a prototype': form(`${part('name="__proto__"')}--b--`),
  'a text for a file': form(`${part('name="file"')}--b--`),
  'many files': form(`${filePart.repeat(200)}--b--`),
  'many fields': form(`${part('name="name"').repeat(200)}--b--`),
};

test('no call fails on a body of the wrong shape', async () => {
  // Guards the loop below, which would pass without a single call if no routes had been collected.
  expect(routes.length).toBeGreaterThan(80);
  const failures: string[] = [];
  for (const route of routes) {
    // The id in the path becomes 101. This account has no such garment, so here the body matters
    // more than the id.
    const [method = '', path = ''] = route.replace(/:\w+/, '101').split(' ');
    // A new account for each route, because some calls end a session or close the account, and the
    // next route would then meet nothing but refusals.
    const { accessToken: token } = await openAccount();
    for (const [name, body] of Object.entries(bodies)) {
      const { status } = await send(method, path, { token, ...body });
      // Refusals are fine here. Failures are collected, so that one run shows all of them.
      if (status >= 500) failures.push(`${route}: ${name}`);
    }
  }
  expect(failures).toEqual([]);
  // The service still has to answer after all that.
  expect(await send('GET', '/control/requests')).toMatchObject({ status: 200 });
});

/**
 * Chosen for the places where types and ranges end: 1e19 is more than SQLite's largest integer,
 * about 9.22e18, `constructor` is a name that plain objects inherit, and 5000 equal ids test long
 * lists with repeats. The halves of surrogate pairs can't be written in UTF-8, where both become
 * the same replacement character.
 */
const values: unknown[] = [
  ...[null, true, {}, [], [null], Array(5000).fill(101), 0, -1, 0.5, 1e19, -1e308],
  ...['', '\'"%$&\\', 'constructor', '9'.repeat(400), 'x'.repeat(5000)],
  // Pairs that differ here, but not in the database.
  ...['a\0b', 'a\0c', '\ud83d', '\ud83e'],
  ...['9999-12-31', '0000-01-01', '+010000-01', 9999],
  ...['brand.webm', 'demo/catalogue.json', '../page.css'].map(
    (name) => `http://service.invalid/media/${name}`,
  ),
];

const phone = '13399999999';
/**
 * Names under `.invalid` are reserved and never resolve, so nothing can be fetched from this host.
 */
const picture = 'http://service.invalid/media/demo/user/face.jpg';
const garment = {
  name: '衬衫',
  seasonTagIds: [31],
  purchaseDate: '2025-05-31',
  purchasePrice: 1,
  closetId: null,
};
/**
 * Shared by the calls that page and count, which take the same search, once in a field of its own
 * and once as the whole body.
 */
const search = { keyword: '白', color: '白色', closetId: null, seasonTagIds: [31], statusTagId: 41 };
const outfit = { outfitDate: '2025-05-31', note: '', garmentIds: '101', occasionTagId: 46, tempMax: 20 };
const place = { weatherLocationId: '1', longitude: 1, latitude: 1, country: '', province: '', city: '' };
const outfits = '/calendar_new/outfits';
const wardrobe = '/wardrobe_new';

/** Calls with what they read. Each field in turn is given each of the values. `$name` is an id of the account's. */
const calls: [route: string, fields: Record<string, unknown>][] = [
  ['POST /sms/verifications', { phone, purpose: 'login' }],
  ['POST /sms/verifications/verify', { phone, purpose: 'login', code: '1' }],
  ['POST /sessions', { phone, loginType: 'sms', code: '1' }],
  ['POST /users', { phone: '1', code: '1', password: 'linen-shirt' }],
  ['POST /oauth/phone-bindings', { bindToken: 'demo-wechat', phone, code: '1' }],
  ['POST /tokens/refresh', { refreshToken: '' }],
  ['POST /password-resets', { phone: '1', code: '1', newPassword: 'linen-shirt' }],
  ['PATCH /users/me/password', { password: '' }],
  ['PUT /users/me', { nickname: '满', avatarUrl: picture, gender: 1, birthday: null, height: 1, styles: [] }],
  ['PUT /users/me/dna-profile', { birthday: null, waist: 1, cityName: '', stylePreferenceTagIds: [] }],
  ['DELETE /users/cancel', { userId: '$user', confirmDelete: 'no' }],
  [`GET ${wardrobe}/space/:userId/closets`, { userId: '$user' }],
  [`POST ${wardrobe}/space/closets`, { name: '衣橱', file: null }],
  [`PUT ${wardrobe}/space`, { id: '$closet', name: '衣橱', sortNo: 1, description: '' }],
  [`DELETE ${wardrobe}/space`, { id: 1 }],
  [`DELETE ${wardrobe}/space/clear`, { id: 1 }],
  [`POST ${wardrobe}/garments`, garment],
  [`PUT ${wardrobe}/garments`, { id: 101, imageUrl: picture, categoryL1TagId: 11, ...garment }],
  [`POST ${wardrobe}/imports/addGarments/confirm`, { id: 101, ...garment }],
  [`POST ${wardrobe}/garments/page`, { pageNo: 2, pageSize: 2, searchRequest: search }],
  [`POST ${wardrobe}/garments/count`, search],
  [`POST ${wardrobe}/garments/favorites?`, { pageNo: 2, pageSize: 2 }],
  [`POST ${wardrobe}/garments_recommend/page`, { pageNo: 2, pageSize: 2 }],
  [`GET ${wardrobe}/garments/similar?`, { id: 101, limit: 4 }],
  [`GET ${wardrobe}/dict/tags/tree?`, { type: 'season' }],
  [`GET ${wardrobe}/dict/tags/children?`, { parentId: 11 }],
  [`POST ${outfits}`, outfit],
  [`PUT ${outfits}/:id`, { id: '$outfit', ...outfit }],
  [`GET ${outfits}?`, { page: 1, pageSize: 2, occasionTagId: 46, noteKeyword: '' }],
  [`GET ${outfits}/favorites?`, { page: 1, pageSize: 2 }],
  [`GET ${outfits}/by-date?`, { date: '2025-05-31' }],
  [`GET ${outfits}/views/week?`, { startDate: '2025-05-31', locationId: '101020100', cityName: '' }],
  [`GET ${outfits}/views/month?`, { year: 2025, month: 12 }],
  [`GET ${outfits}/weather?`, { date: '2025-05-31', locationId: '101020100' }],
  [`GET ${outfits}/weather/hourly?`, { locationId: '101020100', hours: '24h' }],
  [`GET ${outfits}/weather/location-id?`, { location: '上海', adm: '' }],
  [`POST ${outfits}/location`, { ...place, district: '', isCurrentLocation: 0 }],
  ['GET /calendar_new/administrative-areas/children?', { parentCode: '110000' }],
  ['PUT /aigc/session?', { sessionId: '$session', title: '' }],
  ['DELETE /aigc/session?', { sessionId: '' }],
  ['POST /aigc/chat', { sessionId: '$session', question: '你好' }],
  ['POST /aigc/chat/stop?', { sessionId: '$session' }],
  ['POST /aigc/session/clothes-advice', { temp: 20, text: '晴' }],
  ['POST /ai/avatars', { faceImageUrl: picture, gender: '女' }],
  ['POST /ai/tryon/tasks', { faceImageUrl: '', garmentIds: [], garmentImageUrl: 'x', garmentImageUrls: [] }],
  ['GET /ai/tasks?', { taskType: 'TRYON', status: '', page: 1, pageSize: 2 }],
];

/** The fields go into the path where it names them, into the query after a "?", else into the body. */
function sendFields(route: string, fields: Record<string, unknown>, token: string) {
  // A route is written as method and path with one space between, and may end in a "?".
  const [method = '', pattern = ''] = route.split(' ');
  // `URLSearchParams` also accepts half a surrogate pair, on which `encodeURIComponent` would
  // throw, and `values` holds two of them. The cut at 5000 characters keeps the address from
  // growing with the long list.
  const asText = (value: unknown) => String(new URLSearchParams({ '': `${value}`.slice(0, 5000) })).slice(1);
  // A field named in the path is filled in here and still goes into the body or query with the
  // others.
  const path = `/api/v1${pattern.replace(/:(\w+)/, (_, name) => asText(fields[name]))}`;
  if (!path.endsWith('?')) return send(method, path, { token, ...json(JSON.stringify(fields)) });
  const query = Object.entries(fields).map(([name, value]) => `${name}=${asText(value)}`);
  return send(method, path + query.join('&'), { token });
}

/**
 * Changes one field at a time and leaves the rest as usual, so a failure points to its field. With
 * 27 values, a call with three fields is sent 81 times. All go to the same account one after
 * another, so a call that succeeds may change what the next one finds.
 */
async function tryValues(route: string, usual: Record<string, unknown>, token: string) {
  const failures: string[] = [];
  for (const name of Object.keys(usual)) {
    for (const value of values) {
      const { status } = await sendFields(route, { ...usual, [name]: value }, token);
      // Long values are cut to 60 characters to keep the report readable.
      if (status >= 500) failures.push(`${route}: ${name} = ${JSON.stringify(value).slice(0, 60)}`);
    }
  }
  return failures;
}

test.for(calls)('%s takes odd values in each field', async ([route, fields]) => {
  const { accessToken, userId, call } = await openAccount('demo');
  // What the placeholders in `calls` stand for. The ids are asked for here because they differ
  // from account to account.
  const ids: Record<string, unknown> = {
    $user: userId,
    $closet: (await call('GET', `${wardrobe}/space/${userId}/closets`)).data[0].id,
    $outfit: (await call('GET', outfits)).data.records[0].id,
    $session: (await call('POST', '/aigc/session')).data.sessionId,
  };
  // `$outfit` becomes the id of the account's first outfit, while a value that is no placeholder
  // stays: null is looked up as "null", isn't found, and remains null.
  const usual = Object.fromEntries(
    Object.entries(fields).map(([name, value]) => [name, ids[`${value}`] ?? value]),
  );
  // A misspelt route would only ever get a 404 and so pass unnoticed. `GET /ai/tasks?` is looked
  // for as `GET /api/v1/ai/tasks`.
  expect(routes).toContain(route.replace(' ', ' /api/v1').replace('?', ''));
  expect(await tryValues(route, usual, accessToken)).toEqual([]);
});

test('no call fails on an odd id in its path', async () => {
  const { accessToken } = await openAccount('demo');
  for (const route of routes) {
    // Routes without a parameter don't match, and the empty list then leaves `name` undefined.
    const [, name] = route.match(/:(\w+)/) ?? [];
    // `sendFields` puts `/api/v1` in front again, so it is taken off here. The 1 is never sent,
    // since `tryValues` replaces it in each call; it only gives the field a name.
    if (name) expect(await tryValues(route.replace('/api/v1', ''), { [name]: 1 }, accessToken)).toEqual([]);
  }
});

// `%00` stands for a NUL character, `%E0%A4%A` breaks off within an escape and can't be decoded,
// and `%2f` hides a slash from whatever splits the path before decoding. The range starts beyond
// the end of the file.
test.for([
  ['/files/%00', {}],
  ['/files/%E0%A4%A', {}],
  ['/files/../service.db', {}],
  ['/media/demo/..%2f..%2fserver.ts', {}],
  ['/media/demo/user/face.jpg/more', {}],
  [`/media/${'x'.repeat(5000)}`, {}],
  ['/media/demo/', {}],
  ['/page.css', { Range: 'bytes=99999999-' }],
  ['/page.css', { 'If-Match': '"other"' }],
] as const)('odd request %# for a file is refused', async ([path, headers]) => {
  // Which refusal it is doesn't matter here, as long as the status starts with a 4.
  expect(String((await send('GET', path, { headers })).status)).toMatch(/^4/);
});

// No HTTP status has four digits, and a thousand million garments are far more than the 1000 an
// account may have.
test.for([
  { path: '/faults', body: { path: '/users/me', status: 9999 } },
  { path: '/account', body: { phone, garments: 1e9 } },
])('the control $path refuses $body', async ({ path, body }) => {
  expect(await send('POST', `/control${path}`, json(JSON.stringify(body)))).toMatchObject({ status: 400 });
});

/**
 * The file is added before the fields, so a field such as `needCutout` reaches the service after
 * the picture it is about.
 */
const formWith = (file: Uint8Array, fields: Record<string, string> = {}) => {
  const data = new FormData();
  data.append('file', new Blob([Uint8Array.from(file)]), 'photo.jpg');
  for (const [name, value] of Object.entries(fields)) data.append(name, value);
  return data;
};
const importPicture = (call: Call, file: Uint8Array, fields?: Record<string, string>) =>
  call('POST', `${wardrobe}/imports/addGarments`, formWith(file, fields));

/**
 * What the shapes don't cover stays transparent, so a drawing without shapes is an entirely clear
 * picture.
 */
const drawn = (width: number, height: number, shapes = '') =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${shapes}</svg>`,
    ),
  );
const plain = (width: number, height: number) =>
  sharp({ create: { width, height, channels: 3, background: '#f2ae66' } });
/**
 * A black disc on white, which gives the cutout a clear subject and a clear background.
 */
const shirt = () =>
  drawn(300, 300, '<rect width="300" height="300" fill="#fff"/><circle cx="150" cy="150" r="90"/>');
const halved = (file: Buffer) => file.subarray(0, file.length / 2);
/**
 * Overwrites in place from the first quarter up to the last 20 bytes: of 4000 bytes, those from
 * 1000 to 3979. The beginning survives, so the file can still look like its format and break only
 * while it is decoded.
 */
const scrambled = (file: Buffer) => file.fill(0xa5, file.length >> 2, file.length - 20);

describe('pictures', () => {
  // Functions rather than finished pictures, so that each is made within the test that uses it.
  const pictures: Record<string, () => Promise<Buffer>> = {
    'one pixel': () => plain(1, 1).png().toBuffer(),
    'two pixels, one clear': () => drawn(2, 1, '<rect x="1" width="1" height="1"/>').png().toBuffer(),
    'a thread': () => plain(16_000, 2).png().toBuffer(),
    'a hairline': () => drawn(1000, 20, '<rect y="9" width="1000" height="1"/>').png().toBuffer(),
    'nothing to see': () => drawn(100, 100).png().toBuffer(),
    'grey with 16 bits': () => shirt().toColourspace('grey16').png().toBuffer(),
    "a printer's colours": () => shirt().toColourspace('cmyk').jpeg().toBuffer(),
    'half a JPEG': () => shirt().jpeg().toBuffer().then(halved),
    'half a PNG': () => shirt().png().toBuffer().then(halved),
    'half a GIF': () => shirt().gif().toBuffer().then(halved),
    'a scrambled JPEG': () => shirt().jpeg({ progressive: true }).toBuffer().then(scrambled),
    'a scrambled PNG': () => shirt().png().toBuffer().then(scrambled),
    'a scrambled WebP': () => shirt().webp({ lossless: true }).toBuffer().then(scrambled),
  };

  // Tests that run at the same time take `expect` from their own context, so that Vitest can tell
  // whose assertion it is.
  test.concurrent.for(Object.entries(pictures))(
    '%s: import, avatar, try-on and scene',
    async ([, make], { expect }) => {
      const { call, accessToken } = await openAccount('demo');
      const file = await make();
      const imported = await importPicture(call, file);
      const kept = await importPicture(call, file, { needCutout: 'false' });
      expect([200, 415]).toContain(kept.status);
      // A picture is either readable or not, so asking for a cutout must not change the verdict:
      // both imports succeed or both are refused with 415.
      expect(imported.status).toBe(kept.status);
      // A refused picture has no address, so there is nothing to try the other calls with.
      if (kept.status !== 200) return;

      const { imageUrl } = kept.data;
      const avatar = await call('POST', '/ai/avatars', { faceImageUrl: imageUrl });
      const tryOn = await call('POST', '/ai/tryon/tasks', { faceImageUrl: '', garmentImageUrl: imageUrl });
      // This only says that both tasks were accepted. What becomes of them is left open.
      expect([avatar.status, tryOn.status]).toEqual([200, 200]);

      const { items } = (await call('GET', '/ai/tasks?status=SUCCEEDED')).data;
      // The chat takes the two pictures as JSON within the text of the question: one from a
      // finished task, and the one under test.
      const question = JSON.stringify({ mainImageUrl: items.at(-1).outputUrls[0], refImageUrl: imageUrl });
      const { sessionId } = (await call('POST', '/aigc/session')).data;
      // A scene may be started or refused, but no other status will do. `send` doesn't wait for a
      // stream, so only the status is judged.
      expect([200, 400]).toContain(
        (await sendFields('POST /aigc/chat', { question, sessionId }, accessToken)).status,
      );
    },
  );

  test('a small file that unpacks to a huge picture is refused unopened', async () => {
    const file = await plain(8, 8).jpeg().toBuffer();
    // Finds the JPEG's frame header, marked by the bytes ff c0. Two bytes of length and one of
    // precision follow the marker, so the height starts 5 bytes after its beginning and the width
    // 7.
    const sizeAt = file.indexOf(Buffer.from([0xff, 0xc0])) + 5;
    // The file now claims 16,000 by 16,000 pixels, which is 256 million, though it holds data for
    // 8 by 8. The size has to be judged from the header, before the pixels are unpacked.
    file.writeUInt16BE(16_000, sizeAt);
    file.writeUInt16BE(16_000, sizeAt + 2);
    const { call } = await openAccount();
    expect(await importPicture(call, file)).toMatchObject({ status: 413, message: '图片尺寸过大，请换一张' });
  });
});

test('closing the account during an import ends the import, and leaves no picture', async () => {
  const { call, userId } = await openAccount();
  const file = await shirt().jpeg().toBuffer();
  // One import is finished beforehand, so that a stored picture exists whose removal can be
  // checked below.
  const { imageUrl } = (await importPicture(call, file, { needCutout: 'false' })).data;
  // A missing directory counts as empty, so the service is free to remove it or to leave it
  // behind.
  const stored = () => readdir(join(dataDir, 'files', String(userId))).catch(() => []);
  // Started but not awaited, so that the account is closed while they are under way.
  const importing = [1, 2, 3].map(() => importPicture(call, file));
  // The finished import left one file. Another number means that the new ones have begun to store
  // theirs, and the short interval keeps that moment from being missed.
  await expect.poll(stored, { interval: 2 }).not.toHaveLength(1);

  expect(await call('DELETE', '/users/cancel', { userId, confirmDelete: true })).toMatchObject({
    status: 200,
  });
  // The account is gone by the time these end, so their token no longer counts.
  for (const reply of await Promise.all(importing)) expect(reply).toMatchObject({ status: 401 });
  expect((await fetch(imageUrl)).status).toBe(404);
  // Checked after all replies are in, when no import can still add a file.
  expect(await stored()).toEqual([]);
});

test('an answer whose conversation was deleted isn’t stored in somebody else’s', async () => {
  async function ask(question: string) {
    const { call, accessToken } = await openAccount();
    const { sessionId } = (await call('POST', '/aigc/session')).data;
    const reply = await fetch(`${service.url}/api/v1/aigc/chat`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${accessToken}` },
      body: JSON.stringify({ question, sessionId }),
    });
    // The text is handed over as a promise inside a record. Returned on its own, it would be
    // awaited, and the answer would be complete before the conversation could be deleted.
    return { call, sessionId, ended: reply.text() };
  }
  const first = await ask('你好');
  await first.call('DELETE', `/aigc/session?sessionId=${first.sessionId}`);
  // Opened while the first answer may still be on its way. If ids were used again, that answer
  // would end up in this conversation.
  const second = await ask('失败测试');
  await Promise.all([first.ended, second.ended]);
  const { data } = await second.call('GET', `/aigc/session/${second.sessionId}`);
  // This answer breaks off after its opening words, so anything beyond them would have come from
  // the first conversation.
  expect(data[1].content).toBe('让我想一想，');
});

test('a form is not read without a token, nor beyond its one file', async () => {
  const path = '/api/v1/users/me/avatar';
  // The rest of the form never arrives, so a reply shows that the token was checked without
  // waiting for it.
  expect(await send('POST', path, { ...form(filePart), unfinished: true })).toMatchObject({ status: 401 });
  const { accessToken: token } = await openAccount();
  // Three files and no closing boundary: the refusal has to come while the form is still open.
  const two = { token, ...form(filePart.repeat(3)), unfinished: true };
  expect(await send('POST', path, two)).toMatchObject({ status: 400 });
});

test('what would keep the service busy is refused', async () => {
  const { accessToken: token, call } = await openAccount('demo');
  const speak = (words: string) =>
    send('POST', '/api/v1/aigc/audio/tts-stream', { token, ...typed('text/plain', words) });
  // The shorter text is there to show that it is the length that gets the next one refused, not
  // the call itself.
  expect(await speak('字'.repeat(2000))).toMatchObject({ status: 200 });
  expect(await speak('字'.repeat(20_000))).toMatchObject({ status: 400 });
  // The same picture 500 times, so the number of entries is what is refused.
  const crowd = { faceImageUrl: '', garmentImageUrls: Array(500).fill(picture) };
  expect(await call('POST', '/ai/tryon/tasks', crowd)).toMatchObject({ status: 400 });
});

// The last host holds a quotation mark, which would end a JSON text early if pasted into a reply,
// and `$&`, which `String.replace` would expand to the matched text. With undefined, the replies
// are expected to use the service's own address.
test.for([
  ['10.0.2.2:8787', 'http://10.0.2.2:8787'],
  ['example.com', undefined],
  ['localhost.example.com', undefined],
  ['localhost","userId":"$&', undefined],
] as const)('the host %s opens no control, and only an address gets into replies', async ([Host, origin]) => {
  const { accessToken: token } = await openAccount('demo');
  const { text } = await send('GET', '/api/v1/users/me', { token, headers: { Host } });
  // Parsing is part of the check, since a host that broke the JSON would throw here.
  expect(JSON.parse(text).data.avatarUrl).toBe(`${origin ?? service.url}/media/demo/user/avatar.jpg`);
  // Even the address that is used in replies gets no access to the controls.
  expect(await send('GET', '/control/requests', { headers: { Host } })).toMatchObject({ status: 403 });
});

test('a page from elsewhere can’t use the controls', async () => {
  const from = (Origin: string) =>
    send('POST', '/control/account', {
      body: JSON.stringify({ phone }),
      headers: { 'Content-Type': 'application/json', Origin },
    });
  expect(await from('https://example.com')).toMatchObject({ status: 403 });
  // Browsers send the word `null` as the origin of pages such as sandboxed frames, so it has to
  // count as foreign.
  expect(await from('null')).toMatchObject({ status: 403 });
  // A page on this machine may use the controls although its port differs from the service's.
  expect(await from('http://localhost:5173')).toMatchObject({ status: 200 });
});
