/*
 * Tries what the app asks of the device, from photos, camera and microphone to position, download
 * and film, on a page served for this purpose. The page is built once, and each test opens it
 * afresh. A test presses a button and reads the status element, which shows a record in JSON on
 * success or a message in words. To provoke refusals the tests change the browser around the page:
 * they cancel choosers, abort requests, or replace headers and functions.
 */
import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { servePage } from '../scripts/servePage.mjs';
import { expect, setHidden, test } from './journey';

// One page for all of them, which takes a moment to build.
test.describe.configure({ mode: 'default' });

/**
 * Set before the first test and closed after the last. The mode above keeps the tests in order in
 * one worker, so they can share it; after a failure Playwright starts a new worker, which builds
 * it again.
 */
let devicePage: Awaited<ReturnType<typeof servePage>>;
test.beforeAll(async () => {
  devicePage = await servePage('e2e/device');
});
test.afterAll(() => devicePage.close());
test.beforeEach(({ page }) => page.goto(devicePage.url));

const PHOTO = 'local-service/pictures/user/face.jpg';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).tap();
const outcome = (page: Page) => page.getByRole('status');

/** What the page tells once it is done, when that is a record. */
async function readOutcome(page: Page) {
  // Waits for text in braces, which sets a record apart from a message and makes sure there is
  // something to parse.
  await expect(outcome(page)).toHaveText(/^\{.*\}$/);
  return JSON.parse((await outcome(page).textContent()) ?? '');
}

async function choose(page: Page, name: string, photo: Parameters<Page['setInputFiles']>[1]) {
  // Begun before the press, which is what opens the chooser.
  const chooser = page.waitForEvent('filechooser');
  await press(page, name);
  await (await chooser).setFiles(photo);
}

test('a photo is picked and edited, and a pick can be called off', async ({ page }) => {
  await choose(page, '相册', PHOTO);
  // The size on disk must come back unchanged, so a plain pick hands over the file as it is.
  const { length: fileSize } = await readFile(PHOTO);
  const picked = { name: 'face.jpg', type: 'image/jpeg', fileSize, uri: expect.stringMatching(/^blob:/) };
  expect(await readOutcome(page)).toEqual(picked);

  // Orientation 6 is a note in the file that it is to be shown with a quarter turn; the stored
  // pixels stay as they are. Width and height must therefore come back exchanged.
  const lying = await sharp(PHOTO)
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer({ resolveWithObject: true });
  // Browsers show a photo whose last bytes are missing, so it has to be editable, too.
  const buffer = lying.data.subarray(0, -2);
  await choose(page, '修图', { name: 'a.jpg', mimeType: 'image/jpeg', buffer });
  const { width, height, file } = await readOutcome(page);
  expect([width, height]).toEqual([lying.info.height, lying.info.width]);
  // Fetched inside the page, because a blob address is valid only there.
  const edited = await page.evaluate(async (uri) => {
    const picture = await createImageBitmap(await (await fetch(uri)).blob());
    return [picture.width, picture.height];
  }, file.uri);
  // Both sides are half the upright width: a photo 800 wide gives a square of 400 by 400.
  expect(edited).toEqual([width / 2, width / 2]);

  await choose(page, '修图', { name: 'a.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('no picture') });
  await expect(outcome(page)).toHaveText('图片无法读取，请换一张试试');

  const devtools = await page.context().newCDPSession(page);
  // From here on the browser cancels a chooser as soon as it opens, so no event for it is awaited.
  await devtools.send('Page.setInterceptFileChooserDialog', { enabled: true, cancel: true });
  for (const [name, message] of [
    ['相册', '你已取消选择图片'],
    ['系统相机', '你已取消拍照'],
    ['头像', '你已取消选择图片'],
  ] as const) {
    await press(page, name);
    await expect(outcome(page)).toHaveText(message);
  }
  // Calling off a pick must also remove the input it was made with, or they would pile up in the
  // page.
  await expect(page.locator('input[type=file]')).toHaveCount(0);
});

test('the camera takes a photo, the microphone a recording, and the position is found', async ({ page }) => {
  await press(page, '打开相机');
  await expect(page.getByText('ready')).toBeVisible();
  await press(page, '拍照');
  expect(await readOutcome(page)).toMatchObject({ type: 'image/jpeg', fileSize: expect.any(Number) });
  await press(page, '打开相机');

  await press(page, '录音');
  // Tells that the recording has started. The second of waiting counts from here, and the limit of
  // 0.8 below leaves room for a slow start or stop.
  await expect(outcome(page)).toHaveText('完成');
  await page.waitForTimeout(1000);
  await press(page, '停止录音');
  const recording = await readOutcome(page);
  expect(recording).toMatchObject({ name: 'nabrosca-recording.wav', type: 'audio/wav' });
  const sound = await page.evaluate(async (uri) => {
    const file = await (await fetch(uri)).arrayBuffer();
    // Decodes the file without playing it, which also proves that it is a readable recording.
    const heard = await new OfflineAudioContext(1, 1, 16_000).decodeAudioData(file);
    return { seconds: heard.duration, loudest: Math.max(...heard.getChannelData(0)) };
  }, recording.uri);
  expect(sound.seconds).toBeGreaterThan(0.8);
  // Samples reach up to 1, so this rules out a file of the right length that holds mere silence.
  expect(sound.loudest).toBeGreaterThan(0.05);
  // Stopping twice must be refused in words, not hand out the old recording again.
  await press(page, '停止录音');
  await expect(outcome(page)).toHaveText('录音尚未开始');

  await press(page, '定位');
  expect(await readOutcome(page)).toEqual({
    longitude: 121.47,
    latitude: 31.23,
    coordinates: '121.47,31.23',
  });
});

test('the camera is given back while the page is hidden', async ({ page }) => {
  // The stream turns inactive when its tracks have been stopped, so this shows whether the camera
  // is really released, not just whether the picture is hidden.
  const isFilming = () =>
    page.locator('video').evaluate((video: HTMLVideoElement) => (video.srcObject as MediaStream).active);

  await press(page, '打开相机');
  await expect(page.getByText('ready')).toBeVisible();
  await setHidden(page, true);
  await expect.poll(isFilming).toBe(false);
  await setHidden(page, false);
  // A stopped track can't be started again, so the page has to have asked for a new stream.
  await expect.poll(isFilming).toBe(true);
  await expect(page.getByText('ready')).toBeVisible();
});

test('a picture is downloaded or at least opened, and a film plays', async ({ page, baseURL }) => {
  const address = page.getByLabel('地址');
  await address.fill(`${baseURL}/media/demo/user/avatar.jpg`);
  const download = page.waitForEvent('download');
  await press(page, '保存');
  // The name is given by the app; the address itself ends in avatar.jpg.
  expect((await download).suggestedFilename()).toBe('试穿.jpg');
  expect(await readFile(await (await download).path())).toEqual(
    await readFile('local-service/pictures/user/avatar.jpg'),
  );
  expect(await readOutcome(page)).toMatchObject({ saved: true, mode: 'web-download' });

  // Nothing can be downloaded from this address, so the picture is opened in a window instead, and
  // the record says that it wasn't saved.
  await address.fill(`${baseURL}/media/gone.png`);
  const opened = page.waitForEvent('popup');
  await press(page, '保存');
  expect((await opened).url()).toContain('gone.png');
  expect(await readOutcome(page)).toMatchObject({ saved: false, mode: 'web-open' });
  await page.evaluate(() => {
    // A browser that blocks a window returns null here, which takes away the last way to show the
    // picture.
    window.open = () => null;
  });
  await press(page, '保存');
  await expect(outcome(page)).toHaveText('浏览器没有打开图片，请允许弹出窗口后重试');
  // An address that would run as script must be treated as if there were no picture at all.
  await address.fill('javascript:alert(1)');
  await press(page, '保存');
  await expect(outcome(page)).toHaveText('当前没有可保存的图片地址');

  await address.fill(`${baseURL}/media/brand.webm`);
  await press(page, '播放');
  const video = page.locator('video');
  // A position that moves on shows that the film really plays, which a visible player alone
  // wouldn't.
  await expect
    .poll(() => video.evaluate((player: HTMLVideoElement) => player.currentTime))
    .toBeGreaterThan(0.2);
});

test('a picture is given up when the part that edits it does not arrive', async ({ page }) => {
  // Without the worker no answer about the picture would ever come. The failed load itself must
  // lead to the message, or the page would wait forever.
  await page.route('**/imageWorker*', (route) => route.abort());
  await choose(page, '修图', PHOTO);
  await expect(outcome(page)).toHaveText('图片无法读取，请换一张试试');
});

test('a browser that allows nothing is quoted with the app’s own words', async ({ page }) => {
  await page.route(devicePage.url, async (route) => {
    const response = await route.fetch();
    // Empty brackets allow a feature to nobody, so the browser refuses at once without asking.
    const policy = { 'Permissions-Policy': 'camera=(), microphone=(), geolocation=()' };
    // The other headers are kept, and the policy is laid over them.
    await route.fulfill({ response, headers: { ...response.headers(), ...policy } });
  });
  // The page was already opened before the test began, without the policy, so it has to be loaded
  // again through the route.
  await page.reload();
  await press(page, '录音');
  await expect(outcome(page)).toHaveText('未获得麦克风权限，请在系统设置中开启后重试');
  await press(page, '定位');
  await expect(outcome(page)).toHaveText('定位权限被拒绝，请在系统设置中开启位置权限后重试');
  await press(page, '打开相机');
  await expect(page.getByText('未获得相机权限，请在系统设置中开启后重试')).toBeVisible();
});

test('as on a phone: the reason shows while the system asks, and leaves with the answer', async ({
  page,
}) => {
  // The second character is optional, as the wordings differ: 需要获取您的 for three of them, 需获取您的 for
  // the position.
  const reason = page.getByText(/需要?获取您的/);
  await press(page, '像手机一样询问');
  for (const [name, words, refusal] of [
    ['相册', '需要获取您的相册访问权限', '未获得相册权限，请在系统设置中开启后重试'],
    ['系统相机', '需要获取您的相机访问权限', '未获得相机权限，请在系统设置中开启后重试'],
    ['录音', '需要获取您的麦克风访问权限', '未获得麦克风权限，请在系统设置中开启后重试'],
    ['定位', '我们需获取您的位置信息', '定位权限被拒绝，请在系统设置中开启位置权限后重试'],
  ] as const) {
    await press(page, name);
    await expect(reason).toContainText(words);
    await press(page, '拒绝');
    await expect(outcome(page)).toHaveText(refusal);
    // Counts to zero instead of checking for hidden, so the reason has to leave the page before
    // the next one is asked for.
    await expect(reason).toHaveCount(0);
  }
  // Asks again after the refusal in the loop: one no must not settle the matter, and a yes now
  // leads to a position.
  await press(page, '定位');
  await press(page, '允许');
  expect(await readOutcome(page)).toHaveProperty('coordinates');
  await expect(reason).toHaveCount(0);
});
