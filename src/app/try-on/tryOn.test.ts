/*
 * Plays try-ons and body photos through the app against a local test service, whose answers a test
 * scripts before the step that needs them. What came of it is read from the app's cells, the toast
 * among them, and from the requests the service recorded. Scripted answers and recorded requests
 * are both tied to the phone number of the app signed in for the test, which keeps tests on the
 * one shared service apart. Where two actions overlap, the first is started without being awaited,
 * and the test interferes before it ends.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { generateTryon } from '../../features/body-profile/try-on/generateTryon';
import { photoAlbum } from '../../platform/photo-album/photoAlbum';
import { screenReader } from '../../platform/screen-reader/screenReader';
import { type AiTryonTask, resolveAiTryonResultImage } from '../../services/api/tryon';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import type { App } from '../coordinator/app';
import { chooseMyPhoto, confirmMyPhoto, removeMyPhoto, stopPollsIfLeft } from './myPhoto';
import { startTryOn } from './startTryOn';
import { tryOnPictureUri } from './tryOnPage';
import { downloadTryOnPicture, openTryOnHistoryItem } from './tryOnResults';

// Vitest lifts this above the imports, so `downloadTryOnPicture` already gets the mocked album.
// The bare `vi.fn()` returns undefined until a test gives it a result.
vi.mock('../../platform/photo-album/photoAlbum', () => ({ photoAlbum: { save: vi.fn() } }));

const SUBMIT = '/ai/tryon/tasks';
/**
 * A path with an asterisk is a pattern for `answer` alone. `sent` compares the literal end of a
 * path and needs a whole one.
 */
const STATUS = '/ai/tryon/tasks/*';
const WHOLE = '/ai/tasks/*';
const AVATAR = '/ai/avatars/latest';
const COAT = 'http://shop.example/coat.png';

const service = await connectTestService();

let app: App;
let phone: string;
beforeEach(async () => {
  // The parentheses are needed: a statement that begins with a brace would be read as a block, not
  // as an assignment to the two variables above.
  ({ app, phone } = await signedInApp(service));
});

/**
 * `reply` is spread last and goes to the service as it is, so besides `data` or a `status` it can
 * carry `delayMs` or `held`.
 */
const answer = (method: string, path: string, reply: object) =>
  service.control('POST', '/faults', { method, path, phone, ...reply });
async function sent(path: string) {
  const requests: { path: string; body: unknown }[] = await service.control(
    'GET',
    `/requests?phone=${phone}`,
  );
  // Matching the end keeps neighbours apart: `/ai/tryon/tasks` counts the submissions but not the
  // status requests, which go on with a task id, and `/ai/avatars` leaves out
  // `/ai/avatars/latest`.
  return requests.filter((request) => request.path.endsWith(path));
}
const done = (picture: string) => ({ data: { status: 'done', outputUrls: [picture] } });
const refused = { status: 400, message: '维护中' };

// The status decides how a try-on ends, and the whole task only improves a good end. Its picture
// wins over the one from the status, which still serves when the whole task is refused or null.
// After a failed, cancelled or refused status no picture is shown, though the whole task would
// have one. An end without a picture in either answer is told as a problem.
test.each([
  [done('poll'), done('whole'), 'whole', undefined],
  [done('poll'), refused, 'poll', undefined],
  [done('poll'), { data: null }, 'poll', undefined],
  [{ data: { status: 'SUCCEEDED' } }, { data: {} }, null, '试穿任务已完成，但暂未返回结果图'],
  [{ data: { status: 'FAILED', statusText: '排队太久' } }, done('whole'), null, '排队太久'],
  [{ data: { status: 'CANCELED' } }, done('whole'), null, '试穿生成失败，请稍后重试'],
  [refused, done('whole'), null, '维护中'],
])('the stage, told %j and then %j, shows %s and says %s', async (status, whole, picture, problem) => {
  await answer('GET', STATUS, status);
  await answer('GET', WHOLE, whole);
  let shown: AiTryonTask | undefined;
  const body = { faceImageUrl: 'face', garmentImageUrl: COAT };
  // The callback keeps the last task it was handed. The returned text is the problem, undefined
  // when there is none.
  const told = await generateTryon(body, new AbortController().signal, (task) => {
    shown = task;
  });
  expect([resolveAiTryonResultImage(shown), told]).toEqual([picture, problem]);
});

describe('a try-on of the history', () => {
  const listed = (taskId: string) => ({ taskId, outputUrls: [`${taskId}.jpg`] });
  beforeEach(() => app.navigate('dnaTryOnHistory'));

  test('opens as it was listed when it cannot be read again', async () => {
    await answer('GET', WHOLE, refused);
    // With the refusal `fresh` is undefined. Spreading that over the listed task changes nothing,
    // so the picture is still `a.jpg`, and the toast gives the reason.
    await openTryOnHistoryItem(app, listed('a'));
    expect(app.cells.get()).toMatchObject({
      currentScreen: 'dnaTryOn',
      dnaTryOnOrigin: 'dnaTryOnHistory',
      dnaTryOnPreviewImageUri: 'a.jpg',
      toastMessage: '维护中',
    });
  });

  test('pulls nobody back who has left', async () => {
    // Not awaited, so the page is left while the request is under way. The answer then finds
    // another screen than the history, and neither opens the stage nor shows a toast.
    const opening = openTryOnHistoryItem(app, listed('a'));
    app.navigate('profile');
    await opening;
    expect(app.cells.get()).toMatchObject({ currentScreen: 'profile', toastMessage: null });
  });

  test('gives way to one that was pressed later', async () => {
    // The later choice is answered 200 ms late, so the earlier one is through first. Were it not
    // dropped for being superseded, it would open the stage, and `b` would then find the history
    // gone and be dropped instead.
    await answer('GET', '/ai/tasks/b', { ...done('b.jpg'), delayMs: 200 });
    await Promise.all([openTryOnHistoryItem(app, listed('a')), openTryOnHistoryItem(app, listed('b'))]);
    expect(app.cells.get().dnaTryOnPreviewImageUri).toBe('b.jpg');
  });
});

test('a picture is saved once, under a name that a file can have', async () => {
  const save = vi.mocked(photoAlbum.save).mockResolvedValue('native-bridge');
  // Worked through: trimming leaves `春/秋: 风衣`, the slash becomes one hyphen, and the colon with
  // the space after it becomes a single one, as the pattern replaces whole runs. That gives
  // `春-秋-风衣`.
  app.cells.set({ selectedGarmentId: 1, garmentsById: { 1: { id: 1, name: ' 春/秋: 风衣 ' } } });
  // Both calls start before either has ended, as with a double press. One of them must be turned
  // away for the album to be asked once.
  await Promise.all([downloadTryOnPicture(app, COAT), downloadTryOnPicture(app, COAT)]);
  const filename = expect.stringMatching(/^nabrosca-春-秋-风衣-\d+\.jpg$/);
  expect(save).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ url: COAT, filename }));
  expect(app.cells.get()).toMatchObject({ toastMessage: '图片已保存到系统相册', toastVariant: 'success' });

  // A browser's buttons have led from the garment's page to another try-on.
  app.cells.set({ currentScreen: 'dnaTryOn', dnaTryOnOrigin: 'dnaTryOnHistory' });
  // Garment 1 is still selected, but the stage was opened from the history, so its name must not
  // be used and `tryon` takes its place. `lastCall` is read because the mock still holds the
  // earlier call.
  await downloadTryOnPicture(app, COAT);
  expect(save.mock.lastCall?.[0].filename).toMatch(/^nabrosca-tryon-\d+\.jpg$/);
});

describe('the try-on page', () => {
  const tryOn = (...garmentImageUrls: string[]) =>
    startTryOn(app, { garmentImageUrls, feedbackMessage: '已发起' });
  // Waits until a running task is in the cells. Before there is a task, `progress` is undefined,
  // which is not 0.
  const untilPolled = () => expect.poll(() => app.cells.get().tryonTask?.progress).toBe(0);

  // The last column counts submissions: without an avatar or a garment picture nothing is sent. A
  // success leaves the opening toast standing, while a failure or refusal replaces it.
  test.each([
    [[COAT], STATUS, done('a.jpg'), '已发起', 1],
    [[COAT], STATUS, { data: { status: 'FAILED', errorMessage: '看不清' } }, '看不清', 1],
    [[COAT], STATUS, refused, '维护中', 1],
    [[COAT], AVATAR, { data: null }, '未获取到个人数字形象，先展示默认模特预览', 0],
    [[], STATUS, done('a.jpg'), '当前衣物缺少可试穿图片', 0],
  ])('with %j, when %s answers %j, says %s', async (urls, path, reply, text, submits) => {
    await answer('GET', path, reply);
    await tryOn(...urls);
    expect(app.cells.get().toastMessage).toBe(text);
    expect(await sent(SUBMIT)).toHaveLength(submits);
  });

  test.each([
    [done('a.jpg'), '试穿已完成'],
    [{ data: { status: 'FAILED', errorMessage: '看不清' } }, '看不清'],
  ])('a screen reader says how a try-on ends: %j', async (reply, end) => {
    // Spying again on a method that is already spied on can hand back the same spy with its calls,
    // so those of the former case are cleared.
    const announce = vi.spyOn(screenReader, 'announce').mockClear();
    await answer('GET', STATUS, reply);
    await tryOn(COAT);
    expect(announce.mock.calls).toEqual([['已发起'], [end]]);
  });

  test('follows only the latest choice', async () => {
    const first = tryOn(COAT);
    await untilPolled();
    // Scripted only once the first try-on is running, so that the second is the one to end with
    // this picture. Awaiting both also shows that the superseded one comes to an end.
    await answer('GET', STATUS, done('second.jpg'));
    await Promise.all([first, tryOn(COAT)]);
    expect(tryOnPictureUri(app.cells.get())).toBe('second.jpg');
  });

  test('asks no more once it is left', async () => {
    const trying = tryOn(COAT);
    await untilPolled();
    app.navigate('clothesHome');
    // No page is mounted here, so the test itself makes the call that the pages leave to their
    // effect's cleanup.
    stopPollsIfLeft(app);
    await trying;
    // The one status request is from before the page was left.
    expect(await sent(`${SUBMIT}/${app.cells.get().tryonTask?.taskId}`)).toHaveLength(1);
  });
});

describe('a photo of the body', () => {
  const ready = { data: { status: 'READY', sourceImageUrl: 'http://faces.example/kept.jpg' } };
  // The upload returns one address, `sent.jpg`, and the finished avatar names another, `kept.jpg`,
  // so a test can tell which was used. As the avatar starts out pending, its end has to be asked
  // for at `AVATAR`.
  beforeEach(async () => {
    app.navigate('myPhotoConfirm');
    chooseMyPhoto(app, { uri: 'data:image/png;base64,iVBORw0KGgo=', name: 'me.png', type: 'image/png' });
    await answer('POST', '/users/me/avatar', { data: 'http://faces.example/sent.jpg' });
    await answer('POST', '/ai/avatars', { data: { status: 'PENDING' } });
  });

  test('makes one avatar, which then tries on what was tried on before', async () => {
    app.cells.set({ tryOnGarmentImageUrls: [COAT] });
    await answer('GET', AVATAR, { ...ready, held: true });
    await answer('GET', STATUS, done('again.jpg'));
    const confirming = confirmMyPhoto(app);
    // A profile in the cells shows that the first confirmation has got as far as the held answer.
    await expect.poll(() => app.cells.get().latestAvatarProfile).not.toBeNull();
    // This second confirmation has to return while the first is held, because the release comes
    // after it. If it waited for the avatar as well, the test would hang.
    await confirmMyPhoto(app);
    await service.release();
    await confirming;
    // The try-on that follows may still be running when the confirmation settles, so its picture
    // is waited for.
    await expect.poll(() => tryOnPictureUri(app.cells.get())).toBe('again.jpg');
    expect(await sent('/users/me/avatar')).toHaveLength(1);
    // One submission, with the avatar's own `kept.jpg` as the face rather than the uploaded
    // address.
    expect(await sent(SUBMIT)).toMatchObject([{ body: { faceImageUrl: ready.data.sourceImageUrl } }]);
    expect(app.cells.get()).toMatchObject({ currentScreen: 'tryOn', photoConfirmLoading: false });
  });

  test('of which no avatar could be made stays, and the reason is told', async () => {
    await answer('GET', AVATAR, { data: { status: 'FAILED', errorMessage: '没有看到人' } });
    await confirmMyPhoto(app);
    expect(app.cells.get()).toMatchObject({
      currentScreen: 'myPhotoConfirm',
      toastMessage: '没有看到人',
      toastVariant: 'error',
    });
  });

  test('that is deleted meanwhile does not come back', async () => {
    await answer('GET', AVATAR, { ...ready, held: true });
    const confirming = confirmMyPhoto(app);
    await expect.poll(() => app.cells.get().latestAvatarProfile).not.toBeNull();
    // Removed while the avatar's answer is held. When it arrives it must restore neither picture
    // nor address, and the toast of the removal has to remain.
    removeMyPhoto(app);
    await service.release();
    await confirming;
    expect(tryOnPictureUri(app.cells.get())).toBeNull();
    expect(app.cells.get()).toMatchObject({ avatarFaceImageUrl: null, toastMessage: '已移除当前待确认照片' });
  });

  test('is still sent for someone who has left, who is not moved', async () => {
    const confirming = confirmMyPhoto(app);
    app.navigate('clothesHome');
    stopPollsIfLeft(app);
    await confirming;
    // One request to make the avatar and none for how it came out: leaving stops the asking, not
    // the sending.
    expect([(await sent('/ai/avatars')).length, (await sent(AVATAR)).length]).toEqual([1, 0]);
    expect(app.cells.get()).toMatchObject({ currentScreen: 'clothesHome', photoConfirmLoading: false });
  });
});
