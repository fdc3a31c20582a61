/*
 * Runs the avatar flow from picked photo to finished task, with the photo library mocked and
 * chosen service calls made to fail or answer differently. Each test gets a new body profile and a
 * new flow, and checks the store, the requests sent and the events told to the owner. The cases
 * centre on what must happen once, what must stay silent, and which stage a failure leaves behind.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { photoPicker } from '../../../platform/photo-picker/photoPicker';
import { readPhoto } from '../../../services/api/pictures.testing';
import { accountForEachTest } from '../../../services/localService.testing';
import { type BodyProfile, createBodyProfile } from '../metrics/bodyProfile';
import { SAVE_PROFILE } from '../metrics/profileCalls.testing';
import { type AvatarCreation, createAvatarCreation } from './avatarCreation';

// Vitest hoists this above the imports, so the flow already gets the mocked picker when its
// modules load.
vi.mock('../../../platform/photo-picker/photoPicker', () => ({ photoPicker: { openLibrary: vi.fn() } }));

const UPLOAD = { method: 'POST', path: '/ai/avatars/photos' };
const CREATE = { method: 'POST', path: '/ai/avatars' };
const STATUS = { method: 'GET', path: '/ai/avatars/tasks/*' };
const REFUSED = { status: 400, message: '今日次数已用完' };

const { fault, sent } = await accountForEachTest('new');
const events = { onBackPress: vi.fn(), onExitPress: vi.fn(), onRequestFeedback: vi.fn() };
const openLibrary = vi.mocked(photoPicker.openLibrary);
let body: BodyProfile;
let flow: AvatarCreation;
const state = () => flow.store.getState();

// The reset also drops mocked results, so the library's answer has to be set after it.
beforeEach(async () => {
  vi.resetAllMocks();
  openLibrary.mockResolvedValue({ assets: [{ ...(await readPhoto('user/face.jpg')), fileSize: 1000 }] });
  body = createBodyProfile();
  flow = createAvatarCreation(body, events);
});
// Ends timers and polling, so that nothing of one test's flow runs on into the next.
afterEach(() => flow.stop());

/**
 * The pick has to end first: it leaves the stage at review, and only from there does nextStage
 * lead to the profile.
 */
async function reachProfile() {
  await Promise.all([flow.pickUploadPhoto('album'), body.load()]);
  flow.nextStage();
}

// A wish of spaces adds nothing to the prompt, and outer spaces are dropped. In the last row 19
// characters and an emoji make 21 UTF-16 units; the cut at 20 would split the emoji, so it is left
// out whole.
test.each([
  ['   ', ''],
  [' 短发 ', '。用户期望：短发'],
  [`${'高'.repeat(19)}😄`, `。用户期望：${'高'.repeat(19)}`],
])('one avatar is made, with the wish "%s"', async (wish, told) => {
  await reachProfile();
  body.edit('gender', 'male');
  body.edit('height', 180);
  flow.setExpectation(wish);
  await fault({ ...STATUS, data: { status: 'done' } });
  // The second call finds avatarBusy already set, because the first sets it before its first
  // await. Hence one request and one exit.
  await Promise.all([flow.confirmAvatarCreation(), flow.confirmAvatarCreation()]);

  const userPrompt = `在系统提示词基础上，照片底色定为纯白色${told}`;
  expect(await sent(CREATE)).toEqual([
    { faceImageUrl: expect.stringMatching(/^http/), gender: '男', heightCm: 180, weightKg: 55, userPrompt },
  ]);
  expect(events.onRequestFeedback).toHaveBeenCalledExactlyOnceWith('更换成功', 'success');
  expect(events.onExitPress).toHaveBeenCalledOnce();
});

// Cancelling is the user's choice and stays silent. A real failure is told in the flow's own
// words, not in the picker's raw message.
test.each([
  [{ didCancel: true }, []],
  [{ errorMessage: 'no activity found' }, [['打开相册失败，请稍后重试', 'error']]],
])('the pick %j tells %j', async (response, told) => {
  openLibrary.mockResolvedValue(response);
  await flow.pickUploadPhoto('album');
  expect(events.onRequestFeedback.mock.calls).toEqual(told);
  expect(state()).toMatchObject({ stage: 'upload', pickingSource: undefined });
});

// The stage moves to review before the upload begins, so a failed upload leaves the user there and
// not at the start.
test('an upload that is answered without an address has failed', async () => {
  await fault({ ...UPLOAD, data: { url: '' } });
  await flow.pickUploadPhoto('album');
  expect(state()).toMatchObject({ stage: 'review', uploadState: 'failed' });
  expect(events.onRequestFeedback).toHaveBeenCalledExactlyOnceWith('上传成功，但未返回可用图片地址', 'error');
});

// Up to the creation of the task a failure returns to the profile; from the first poll on, it
// stays on the progress stage.
test.each([
  [{ ...SAVE_PROFILE, ...REFUSED }, REFUSED.message, 'profile'],
  [{ ...CREATE, ...REFUSED }, REFUSED.message, 'profile'],
  [{ ...CREATE, data: { taskId: null } }, '数字形象任务创建成功，但未返回任务ID', 'profile'],
  [{ ...STATUS, ...REFUSED }, REFUSED.message, 'progress_status'],
  [{ ...STATUS, data: { status: 'CANCELLED' } }, '数字形象生成失败，请稍后重试', 'progress_status'],
])('%j is told as %s', async (trouble, avatarError, stage) => {
  await reachProfile();
  await fault(trouble);
  const confirming = flow.confirmAvatarCreation();
  // Called before any answer has arrived, so the rows that end on the profile show that the flow
  // itself went back.
  flow.showProgressStatus();
  await confirming;
  expect(state()).toMatchObject({ stage, avatarError, avatarBusy: false });
  expect(events.onRequestFeedback).toHaveBeenCalledExactlyOnceWith(avatarError, 'error');
  expect(events.onExitPress).not.toHaveBeenCalled();
});

// The number is how many service calls have gone out by the end, the one during which the user
// goes back included. No later call may follow it.
test.each([
  [UPLOAD.path, 1],
  [SAVE_PROFILE.path, 2],
  [CREATE.path, 4],
  ['/ai/avatars/tasks/7', 5],
])('going back to the start during the call to %s ends it all', async (path, callsMade) => {
  // Loaded before the spy is set, so these calls are not counted.
  await body.load();
  await fault({ ...CREATE, data: { taskId: '7' } });
  await fault({ ...STATUS, data: { status: 'SUCCEEDED' } });
  // Kept from before the spy, which would otherwise call itself without end.
  const send = fetch;
  const calls: string[] = [];
  const spy = vi.spyOn(globalThis, 'fetch').mockImplementation((address, init) => {
    if (String(address).includes('/api/')) calls.push(String(address));
    // nextStage is not used in this test, so the stage is still review and going back resets the
    // whole flow. From the profile it would only return to review and leave the run going.
    if (String(address).endsWith(path)) flow.backStage();
    return send(address, init);
  });
  await flow.pickUploadPhoto('album');
  if (state().faceImageUrl) await flow.confirmAvatarCreation();
  spy.mockRestore();

  expect(calls).toHaveLength(callsMade);
  expect(state()).toMatchObject({
    stage: 'upload',
    faceImageUrl: undefined,
    avatarBusy: false,
    avatarTask: undefined,
  });
  expect(events.onRequestFeedback).not.toHaveBeenCalled();
  expect(events.onExitPress).not.toHaveBeenCalled();
});

// The flow is stopped during the delay before the picker. Nothing checks the signal between that
// delay and the pick, so this rests on the sleep rejecting when it is aborted.
test('no picker opens for someone who has left', async () => {
  const picking = flow.pickUploadPhoto('album');
  flow.stop();
  await picking;
  expect(openLibrary).not.toHaveBeenCalled();
});
