/*
 * Tests avatars, try-ons and speech over HTTP against one service that is started for all of them.
 * A test opens an account under a phone number of its own, so the tasks of one don't show up in
 * another. Making a picture is a task: a POST starts it, and `follow` then asks for its state
 * until it has ended. The tests compare the whole series of replies, which relies on a task moving
 * one step with each question and not with time.
 */
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Call, startTestService, type TestService } from './testing';

let service: TestService;

beforeAll(async () => {
  service = await startTestService();
});
afterAll(() => service.close());

/**
 * Uploads a square of one colour and returns its address. The size matters: with 300 pixels a side
 * an avatar gets made, with 20 its task fails.
 */
async function uploadPhoto(call: Call, size: number): Promise<string> {
  const photo = await sharp({ create: { width: size, height: size, channels: 3, background: '#f3cbae' } })
    .jpeg()
    .toBuffer();
  const form = new FormData();
  form.append('photo', new Blob([Uint8Array.from(photo)]), 'face.jpg');
  return (await call('POST', '/ai/avatars/photos', form)).data;
}

/** Asks until nothing more is to come. */
async function follow(call: Call, path: string) {
  // Asks at least once and without a pause. The limit of ten replies lets a task that never ends
  // fail the test's expectations and not loop forever.
  const replies = [];
  do replies.push((await call('GET', path)).data);
  while (['PENDING', 'PROCESSING'].includes(replies.at(-1).status) && replies.length < 10);
  return replies;
}

test('an avatar is made while its task is asked after', async () => {
  const { call } = await service.openAccount('13500000001');
  // An account without an avatar gets null, not an error.
  expect((await call('GET', '/ai/avatars/latest')).data).toBeNull();
  const wanted = { faceImageUrl: await uploadPhoto(call, 300), gender: '女', heightCm: 165, weightKg: 52 };
  const made = await call('POST', '/ai/avatars', wanted);
  expect(made.data).toMatchObject({
    status: 'PENDING',
    sourceImageUrl: wanted.faceImageUrl,
    modelImageUrls: [],
  });

  // For lists, `toMatchObject` compares the length too, so these are exactly four replies.
  expect(await follow(call, `/ai/avatars/tasks/${made.data.taskId}`)).toMatchObject([
    { status: 'PENDING', queuePosition: 2 },
    { progress: 0.3 },
    { progress: 0.8 },
    { status: 'SUCCEEDED' },
  ]);
  const { data } = await call('GET', '/ai/avatars/latest');
  expect(data).toMatchObject({ status: 'READY', taskId: made.data.taskId });
  // The gender 女 sent above has to lead to a female figure, and to a single one.
  expect(data.modelImageUrls).toEqual([expect.stringContaining('/female')]);
});

test('an avatar gets ready for those who ask for the latest only', async () => {
  const { call } = await service.openAccount('13500000002');
  await call('POST', '/ai/avatars', { faceImageUrl: await uploadPhoto(call, 300) });
  const statuses = (await follow(call, '/ai/avatars/latest')).map(({ status }) => status);
  // This call shows no progress: where the task's own call counts up, it repeats PENDING, and it
  // names the end READY and not SUCCEEDED.
  expect(statuses).toEqual(['PENDING', 'PENDING', 'PENDING', 'READY']);
});

test('a photo without a face to see makes no avatar', async () => {
  const { call } = await service.openAccount('13500000003');
  // The upload and the POST both go through; that the photo is of no use shows only once the task
  // is followed.
  const { data } = await call('POST', '/ai/avatars', { faceImageUrl: await uploadPhoto(call, 20) });
  const replies = await follow(call, `/ai/avatars/tasks/${data.taskId}`);
  expect(replies.at(-1)).toMatchObject({ status: 'FAILED', errorMessage: expect.stringContaining('照片') });
  expect((await call('GET', '/ai/avatars/latest')).data).toMatchObject({ status: 'FAILED' });

  // An address on the phone itself is refused at once, without a task.
  const local = await call('POST', '/ai/avatars', { faceImageUrl: 'file:///photo.jpg' });
  expect(local).toMatchObject({ status: 400, message: '照片地址无效，请重新上传' });
});

test('a try-on dresses the avatar in the garments chosen', async () => {
  // The demo account comes with a finished avatar and garments, which the next lines use.
  const { call } = await service.openAccount('13500000004', 'demo');
  const [faceImageUrl] = (await call('GET', '/ai/avatars/latest')).data.modelImageUrls;
  const { records } = (await call('POST', '/wardrobe_new/garments/page', { searchRequest: {} })).data;
  const garments = records.slice(0, 3);
  const submitted = await call('POST', '/ai/tryon/tasks', {
    faceImageUrl,
    garmentIds: garments.map(({ id }: { id: number }) => id),
    garmentImageUrls: garments.map(({ cutoutImageUrl }: { cutoutImageUrl: string }) => cutoutImageUrl),
  });
  const { taskId } = submitted.data;
  expect(submitted.data).toEqual({ taskId: expect.any(String), status: 'PENDING' });
  const replies = await follow(call, `/ai/tryon/tasks/${taskId}`);
  // Progress counts to 100 here, while the avatar's task above gives fractions such as 0.3.
  expect(replies.map(({ progress }) => progress)).toEqual([0, 40, 80, 100]);
  expect(replies.at(-1).status).toBe('SUCCEEDED');

  const task = (await call('GET', `/ai/tasks/${taskId}`)).data;
  // The references carry the garments' `imageUrl`, although the cutouts were sent, and keep the
  // order of the ids.
  expect(task.garmentRefs).toMatchObject(
    garments.map(({ id, imageUrl }: { id: number; imageUrl: string }) => ({ garmentId: id, imageUrl })),
  );
  // Flattening onto white removes transparency, so both pictures have the same channels and their
  // bytes can be compared by position.
  const pixels = async (address: string) =>
    sharp(await (await fetch(address)).arrayBuffer())
      .flatten({ background: '#ffffff' })
      .raw()
      .toBuffer();
  const [worn, bare] = await Promise.all([pixels(task.outputUrls[0]), pixels(faceImageUrl)]);
  // Counts colour values, not pixels, that differ by more than 40 of 255, so slight shifts from
  // encoding don't count. A picture of 100 by 100 pixels has 30,000 values, of which more than 600
  // must have changed.
  const changed = worn.filter((value, index) => Math.abs(value - (bare[index] ?? 0)) > 40).length;
  expect(changed / bare.length).toBeGreaterThan(0.02);
});

test('tasks are listed by page, the newest first, until they are deleted', async () => {
  const { call } = await service.openAccount('13500000005', 'demo');
  // A query passed in replaces the page size of 30, which is large enough for all 25 tasks.
  const tasks = async (query = '&pageSize=30') =>
    (await call('GET', `/ai/tasks?taskType=TRYON${query}`)).data.items;
  const all = await tasks();
  expect(all).toHaveLength(25);
  expect(all.filter(({ outputUrls }: { outputUrls: string[] }) => !outputUrls.length)).toHaveLength(1);
  // Pages count from 1, so page 2 with two a page holds the entries at index 2 and 3.
  expect(await tasks('&page=2&pageSize=2')).toEqual(all.slice(2, 4));
  expect(await tasks('&status=FAILED')).toHaveLength(1);

  const path = `/ai/tryon/tasks/${all[0].taskId}`;
  expect(await call('DELETE', path)).toMatchObject({ status: 200 });
  expect(await call('DELETE', path)).toMatchObject({ status: 404, message: '试穿记录不存在或已删除' });
  // Just the deleted task is gone, and the others keep their order.
  expect(await tasks()).toEqual(all.slice(1));
});

test('a try-on without a garment to see is refused or fails', async () => {
  const { call } = await service.openAccount('13500000006');
  const faceImageUrl = `${service.url}/media/demo/avatars/male-light.png`;
  // This account has no garments, so the id 1 leads to none and counts as nothing chosen.
  const none = await call('POST', '/ai/tryon/tasks', { faceImageUrl, garmentIds: [1] });
  expect(none).toMatchObject({ status: 400, message: '请先选择要试穿的衣物' });
  // Names under `.example` are reserved and lead to no shop. The task is accepted all the same and
  // fails later, on the last reply.
  const garmentImageUrl = 'https://shop.example/coat.png';
  const { taskId } = (await call('POST', '/ai/tryon/tasks', { faceImageUrl, garmentImageUrl })).data;
  const [last] = (await follow(call, `/ai/tryon/tasks/${taskId}`)).slice(-1);
  expect(last).toMatchObject({ status: 'FAILED', errorMessage: expect.stringContaining('无法识别') });
});

test('speech is understood when there is sound in it', async () => {
  const { call, accessToken } = await service.openAccount('13500000007');
  const recognise = (recording: Uint8Array<ArrayBuffer>) => {
    const form = new FormData();
    form.append('audioFile', new Blob([recording]), 'voice.wav');
    return call('POST', '/aigc/audio/stt', form);
  };
  // The service's own speech serves as the recording. `fetch` is used directly because the reply
  // is sound.
  const spoken = await fetch(`${service.url}/api/v1/aigc/audio/tts-stream`, {
    method: 'POST',
    headers: { 'Content-Type': 'text/plain', Authorization: `Bearer ${accessToken}` },
    body: '你好',
  });
  const recording = new Uint8Array(await spoken.arrayBuffer());
  // 你好 was spoken, yet a fixed question comes back: the test tells sound from silence, not one
  // sentence from another.
  expect((await recognise(recording)).data).toEqual({ text: '今天适合穿什么？' });
  // A plain WAV header takes 44 bytes, so this silences the sound and keeps the header. `fill`
  // changes the array in place, so the silent recording has to be tried before the next line wipes
  // the header as well.
  expect((await recognise(recording.fill(0, 44))).data).toEqual({ text: '' });
  const refused = await recognise(recording.fill(0));
  expect(refused).toMatchObject({ status: 415, message: '仅支持 WAV 格式的录音' });
});
