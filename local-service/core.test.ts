/*
 * Tests what the features of the service have in common: uploads, addresses, faults, days, the
 * request log, the reset and the database. Most tests share one service and keep apart by phone
 * number. Those that would disturb the others, by a reset or by a data folder of their own, start
 * a separate service or open a database directly.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest';
import { openDatabase } from './core/database';
import { addDays, dayInChina } from './core/days';
import { startTestService, type TestService } from './testing';

let service: TestService;

beforeAll(async () => {
  service = await startTestService();
});
afterAll(() => service.close());

/**
 * The name is chosen apart from the bytes, so a test can let the two contradict each other.
 */
const formWith = (bytes: Uint8Array<ArrayBuffer>, name: string) => {
  const form = new FormData();
  form.append('file', new Blob([bytes]), name);
  return form;
};

test('pictures are told by their content and served to any page', async () => {
  const { call } = await service.openAccount('13700000001');
  const picture = await sharp({ create: { width: 8, height: 8, channels: 3, background: '#f2ae66' } })
    .jpeg()
    .toBuffer();
  // A real JPEG under a .png name: the address that comes back must end in .jpg, so the content
  // decides.
  const kept = await call('POST', '/users/me/avatar', formWith(Uint8Array.from(picture), '头像.png'));
  expect(kept.data).toMatch(new RegExp(`^${service.url}/files/\\d+/\\w+\\.jpg$`));

  const served = await fetch(kept.data);
  expect(served.headers.get('Access-Control-Allow-Origin')).toBe('*');
  expect(served.headers.get('Content-Type')).toBe('image/jpeg');
  expect(Buffer.from(await served.arrayBuffer())).toEqual(picture);

  // Starts with the first three bytes of a JPEG and goes on as HTML. A check of these bytes alone
  // would take it for a picture.
  const page = Uint8Array.from([...picture.subarray(0, 3), ...Buffer.from('<html>')]);
  const refused = await call('POST', '/users/me/avatar', formWith(page, 'photo.jpg'));
  expect(refused).toMatchObject({ status: 415, message: '仅支持 JPG、PNG、WebP 和 GIF 图片' });
  // The bytes are all zero and no picture either, but the size of 21 MiB must be what is answered.
  const huge = await call(
    'POST',
    '/users/me/avatar',
    formWith(new Uint8Array(21 * 1024 * 1024), 'photo.jpg'),
  );
  expect(huge).toMatchObject({ status: 413, message: '文件不能超过 20 MB' });
});

test('an address sent back is answered by the name the next caller uses', async () => {
  const { accessToken, call } = await service.openAccount('13700000002', 'demo');
  const { avatarUrl } = (await call('GET', '/users/me')).data;
  expect(avatarUrl).toBe(`${service.url}/media/demo/user/avatar.jpg`);
  // Sends the address back just as the app received it, with this caller's host in it.
  await call('PUT', '/users/me', { avatarUrl });

  // The same service under another name. If the host were stored as sent, the second caller would
  // get an address with `localhost`.
  const elsewhere = service.url.replace('localhost', '127.0.0.1');
  const response = await fetch(`${elsewhere}/api/v1/users/me`, {
    headers: { Authorization: `Bearer ${accessToken}` },
  });
  expect((await response.json()).data.avatarUrl).toBe(`${elsewhere}/media/demo/user/avatar.jpg`);
});

/**
 * The rows show what a fault fills in by itself: a message alone means status 500, and data alone
 * means 200. `raw` replaces the whole body, so not even `data` is left.
 */
const faults: { fault: object; expected: object }[] = [
  { fault: { status: 503, message: '维护中' }, expected: { status: 503, message: '维护中', data: null } },
  { fault: { message: '人数过多' }, expected: { status: 500, message: '人数过多' } },
  { fault: { data: null }, expected: { status: 200, data: null } },
  { fault: { raw: { message: 'bare' } }, expected: { status: 200, message: 'bare', data: undefined } },
];
test.for(faults)(
  'the fault $fault stands in for the next call of its account',
  async ({ fault, expected }) => {
    const struck = await service.openAccount('13700000003');
    const other = await service.openAccount('13700000004');
    await service.control('POST', '/faults', {
      method: 'GET',
      path: '/users/*',
      phone: '13700000003',
      ...fault,
    });
    // The other account calls first and must neither meet the fault nor use it up.
    expect(await other.call('GET', '/users/me')).toMatchObject({
      status: 200,
      data: { userId: other.userId },
    });
    expect(await struck.call('GET', '/users/me')).toMatchObject(expected);
    // Without `times` a fault strikes once, so the second call is answered normally.
    expect(await struck.call('GET', '/users/me')).toMatchObject({
      status: 200,
      data: { userId: struck.userId },
    });
  },
);

test('a call is carried out even when its answer is late or breaks off', async () => {
  const phone = '13700000005';
  const { call } = await service.openAccount(phone);
  // Limited to PUT, so that the GET calls that look at the result are not struck.
  const fault = { method: 'PUT', path: '/users/me', phone };
  await service.control('POST', '/faults', { ...fault, delayMs: 300 });
  // Two faults for the same call are used in the order given: the first PUT is late, the second
  // breaks off.
  await service.control('POST', '/faults', { ...fault, cut: true });

  // Not awaited, because the new name must be visible while this answer is still held back.
  const late = call('PUT', '/users/me', { nickname: '一' });
  await expect.poll(async () => (await call('GET', '/users/me')).data.nickname).toBe('一');
  // A race with a plain value tells whether `late` has settled: being first in the list, it would
  // win if it had.
  expect(await Promise.race([late, 'still waiting'])).toBe('still waiting');
  expect(await late).toMatchObject({ status: 200 });

  // The caller sees only a broken connection, yet the change has been made.
  await expect(call('PUT', '/users/me', { nickname: '二' })).rejects.toThrow();
  expect((await call('GET', '/users/me')).data.nickname).toBe('二');
});

test('a day begins at midnight in China', () => {
  // China is eight hours ahead of UTC, so 16:00 UTC is midnight there. One second earlier it is
  // still the old day, and here also the old year.
  expect(dayInChina(Date.parse('2026-12-31T15:59:59Z'))).toBe('2026-12-31');
  expect(dayInChina(Date.parse('2026-12-31T16:00:00Z'))).toBe('2027-01-01');
  expect(addDays('2027-01-01', -1)).toBe('2026-12-31');
});

test('the request log leaves secrets out', async () => {
  const phone = '13700000006';
  const since = Date.now();
  await service.callWith()('POST', '/sessions', { phone, loginType: 'password', password: 'linen-shirt' });
  // The time and the phone number narrow the log to this single call. The phone is noted although
  // nobody is signed in, and the password is replaced while the other fields stay readable.
  expect(await service.control('GET', `/requests?since=${since}&phone=${phone}`)).toEqual([
    {
      at: expect.any(Number),
      method: 'POST',
      path: '/sessions',
      query: {},
      status: 400,
      body: { phone, loginType: 'password', password: '***' },
      phone,
    },
  ]);
});

test('a reset leaves the demonstration accounts alone in the service', async () => {
  // A reset empties all tables, which would sign out the accounts of the other tests, so it gets
  // its own service.
  const own = await startTestService();
  const { call } = await own.openAccount('13700000007');
  await own.control('POST', '/reset', { seed: 'demo' });
  // The token from before the reset belongs to an account that is gone.
  expect(await call('GET', '/users/me')).toMatchObject({ status: 401 });
  await own.callWith()('POST', '/sms/verifications', { phone: '13800000000', purpose: 'login' });
  // The code is read through the controls, as a test has no phone to receive it.
  const { code } = await own.control('GET', '/sms?phone=13800000000');
  const signIn = { phone: '13800000000', loginType: 'sms', code };
  expect((await own.callWith()('POST', '/sessions', signIn)).data).toMatchObject({ userId: 1 });
  await own.close();
});

function newFolder() {
  const folder = mkdtempSync(join(tmpdir(), 'vombrelle-'));
  // Tied to the test that is running, so this function can be called only inside one.
  onTestFinished(() => rmSync(folder, { recursive: true }));
  return folder;
}

test('a change that fails at its very end takes nothing along that is saved later', () => {
  const [folder, afterPowerCut] = [newFolder(), newFolder()];
  // A deferred foreign key is checked at the commit, not at the insert. In SQLite such a failed
  // commit leaves the transaction open until it is rolled back.
  const db = openDatabase(join(folder, 'service.db'), [
    {
      owner: 'test',
      steps: [
        'CREATE TABLE shelf (id INTEGER PRIMARY KEY)',
        'CREATE TABLE box (shelf INTEGER REFERENCES shelf DEFERRABLE INITIALLY DEFERRED)',
      ],
    },
  ]);
  // Like a full disk, a missing shelf is noticed at the end only.
  expect(() => db.transaction(() => db.run('INSERT INTO box VALUES (7)'))).toThrow('FOREIGN KEY');
  // If the failed transaction were still open, this row would become part of it and be lost with
  // it.
  db.run('INSERT INTO shelf VALUES (1)');

  // Copying the files while the database is open gives what a new process would find after a
  // sudden stop: committed changes only.
  cpSync(folder, afterPowerCut, { recursive: true });
  const reopened = openDatabase(join(afterPowerCut, 'service.db'), []);
  expect(reopened.all('SELECT id FROM shelf')).toEqual([{ id: 1 }]);
  expect(reopened.all('SELECT shelf FROM box')).toEqual([]);
});

test('a second service on the same folder says how to choose another', async () => {
  const folder = newFolder();
  const first = await startTestService({ dataDir: folder });
  // Such callbacks run in reverse order, so the service closes before its folder is removed.
  onTestFinished(() => first.close());
  // Port 0 lets the system pick a free one, so only the shared folder can be the reason for the
  // failure.
  const second = spawnSync(process.execPath, ['--import', 'tsx', 'local-service/main.ts'], {
    env: { ...process.env, DATA_DIR: folder, PORT: '0' },
    encoding: 'utf8',
    timeout: 30_000,
  });
  // A process ended by the timeout would have no status, so 1 means that it gave up by itself.
  expect(second).toMatchObject({ status: 1, stdout: '', stderr: expect.stringMatching(/DATA_DIR=… PORT=…/) });
  const { call } = await first.openAccount('13700000008');
  // The failed start must not have harmed the first service, which still has to be able to write.
  expect(await call('PUT', '/users/me', { nickname: '一' })).toMatchObject({ status: 200 });
});
