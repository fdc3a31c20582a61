/*
 * Checks what the clients send and what they make of good, bad and missing replies, against one
 * local service that runs for the whole suite. Before each test a fresh account signs in; its
 * phone number keys both the replies that answer lines up and the calls that requests reads back,
 * which keeps the tests apart. A test therefore lines up its replies first, then calls the client,
 * then looks at the result or the recorded calls.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { startTestService } from '../../../local-service/testing';
import { configureService } from '../config';
import { registerAuthExpiredHandler } from '../http/authorization';
import { clearSession, saveLoginSession } from '../session';
import { getCurrentUser } from './account';
import { getCalendarHourlyWeather, getCalendarMonthView, getCalendarWeatherLocationId } from './calendar';
import { createAigcSession, streamAigcChat } from './chat';
import type { ChatStreamEvent } from './chatEvents';
import { aigcAudioToText, readRecognisedText } from './speech';
import { getAiTryonTask, listAiTryonTasks, resolveAiTryonResultImage, submitAiTryonTask } from './tryon';
import {
  getWardrobeClosets,
  updateWardrobeCloset,
  updateWardrobeGarment,
  uploadWardrobeGarment,
} from './wardrobe';

let service: Awaited<ReturnType<typeof startTestService>>;
let phone = 13_800_030_000;
let userId: number;

beforeAll(async () => {
  service = await startTestService({ seed: 'empty' });
  configureService({ origin: service.url });
});
beforeEach(signInAnew);
afterEach(() => clearSession());
afterAll(() => service.close());

/**
 * Also called within a test to change users: phone and userId then belong to the new account, and
 * answer and requests follow it.
 */
async function signInAnew() {
  phone += 1;
  const login = await service.openAccount(String(phone));
  userId = login.userId;
  await saveLoginSession(login);
}

/** What the service answers to this account's next call of the path. */
const answer = (path: string, reply: object) =>
  service.control('POST', '/faults', { path, phone: String(phone), ...reply });

const recording = { uri: 'data:audio/wav;base64,UklGRg==', name: 'a.wav', type: 'audio/wav' };

/**
 * In the order of arrival, as the tests below rely on. The sign-in of signInAnew isn't among them:
 * the first entry is the test's own first call.
 */
const requests = (): Promise<{ path: string; query: object; body: object }[]> =>
  service.control('GET', `/requests?phone=${phone}`);

describe('the owner of a closet or garment', () => {
  it('is asked for once by calls that start together', async () => {
    await answer('/wardrobe_new/garments', { data: {}, times: 20 });
    const ids = Array.from({ length: 20 }, (_, index) => index + 1);
    await Promise.all(ids.map((id) => updateWardrobeGarment({ id, closetId: 3 })));
    // Twenty-one calls in all: one for the user, then an update for each id. A second question for
    // the user would turn up among the updates.
    const [user, ...updates] = await requests();
    expect(user?.path).toBe('/users/me');
    // The updates may arrive in any order, and arrayContaining would let extra ones pass, so the
    // length is checked as well.
    expect(updates.map((update) => update.body)).toEqual(
      expect.arrayContaining(ids.map((id) => ({ id, closetId: 3, userId }))),
    );
    expect(updates).toHaveLength(20);
  });

  it('is never the user who signed out meanwhile', async () => {
    await answer('/users/me', { delayMs: 100 });
    // Started but not awaited. It may fail once its user has gone, and the catch keeps that from
    // failing the test.
    const late = getWardrobeClosets().catch(() => {});
    await signInAnew();
    // userId is already the second account's here. The reply names no owner, so the one expected
    // below has to come from the client.
    await answer(`/wardrobe_new/space/${userId}/closets`, { data: [{ id: 1 }] });
    expect(await getWardrobeClosets()).toMatchObject([{ id: 1, userId }]);
    // Lets the first call end inside this test instead of running on into the next.
    await late;
  });

  it('is sent as given', async () => {
    await answer('/wardrobe_new/space', { data: null });
    const closet = { id: 5, userId, sortNo: 2 };
    expect(await updateWardrobeCloset(closet)).toStrictEqual(closet);
    // The list must match in length too, so one call was made and /users/me wasn't asked for an
    // owner that was given.
    expect(await requests()).toMatchObject([{ path: '/wardrobe_new/space', body: closet }]);
  });
});

it('a changed closet keeps what the reply leaves out', async () => {
  // The reply's name wins over 春, its null leaves sortNo at 2, and userId, which it lacks, is
  // kept. toStrictEqual also demands that clothesCount doesn't appear in the result.
  const reply = { id: 5, name: '夏', sortNo: null, coverUrl: 'http://a/b.png', clothesCount: 0 };
  await answer('/wardrobe_new/space', { data: reply });
  expect(await updateWardrobeCloset({ id: 5, userId: 1, name: '春', sortNo: 2 })).toStrictEqual({
    id: 5,
    userId: 1,
    name: '夏',
    sortNo: 2,
    coverUrl: 'http://a/b.png',
  });
});

it('a page of 0 stays in the query', async () => {
  await answer('/ai/tasks', { data: [] });
  await listAiTryonTasks({ page: 0 });
  expect((await requests())[0]?.query).toEqual({ taskType: 'TRYON', page: '0' });
});

it.each([
  { path: '/users/me', call: getCurrentUser },
  { path: '/aigc/session', call: createAigcSession },
  { path: '/wardrobe_new/imports/addGarments', call: () => uploadWardrobeGarment(recording) },
])('$path has to answer with a record', async ({ path, call }) => {
  await answer(path, { data: null });
  await expect(call()).rejects.toMatchObject({ name: 'HttpError', message: '请求失败' });
  await answer(path, { raw: { code: 500, message: '坏' } });
  await expect(call()).rejects.toThrow('请求失败');
});

it('queries and paths carry what was given, and nothing empty', async () => {
  await answer('*', { data: {}, times: 5 });
  await getCalendarWeatherLocationId('121.4737,31.2304', '');
  await getCalendarMonthView(2025);
  await getCalendarHourlyWeather({ locationId: '101020100' });
  // An absent hours becomes 24h, as in the call before, while null leaves the key out of the
  // query.
  await getCalendarHourlyWeather({ locationId: '101020100', hours: null });
  // The slash has to be encoded, or the id would become two segments of the path.
  await getAiTryonTask('a/b c');
  const sent = await requests();
  expect(sent.slice(0, 4).map(({ query }) => query)).toEqual([
    { location: '121.4737,31.2304' },
    { year: '2025', month: '1' },
    { locationId: '101020100', hours: '24h' },
    { locationId: '101020100' },
  ]);
  expect(sent[4]?.path).toBe('/ai/tasks/a%2Fb%20c');
});

describe('a try-on', () => {
  it('fails when the service names no task', async () => {
    await answer('/ai/tryon/tasks', { data: { taskId: '' } });
    const submitted = submitAiTryonTask({ faceImageUrl: 'http://a/face.png' });
    await expect(submitted).rejects.toThrow('试穿任务提交失败，未返回任务 ID');
  });

  // The first row has no outputUrls to offer, so resultImageUrl is taken, ahead of imageUrl; the
  // second skips a blank entry of images and takes b from the one after it.
  it.each([
    { task: { outputUrls: [], resultImageUrl: 'r', imageUrl: 'i' }, image: 'r' },
    { task: { images: [' ', { imageUrl: 'b' }], imageUrl: 'i' }, image: 'b' },
    { task: { outputUrls: [''], imageUrl: '' }, image: null },
  ])('shows $image of $task', async ({ task, image }) => {
    await answer('/ai/tasks/t', { data: task });
    expect(resolveAiTryonResultImage(await getAiTryonTask('t'))).toBe(image);
  });
});

describe('a question', () => {
  const line = (eventData: string) => `data:${JSON.stringify({ eventType: 1001, eventData })}\n\n`;
  const raw = `${line('你')}${line('好')}data:[DONE]\n\n`;

  async function ask(signal?: AbortSignal) {
    // Filled while the answer streams, so what came before a failure is still returned beside it.
    // In the row with cut, that is 你 without 好.
    const events: ChatStreamEvent[] = [];
    const question = { question: '穿什么', sessionId: 's' };
    const end = streamAigcChat(question, (event) => events.push(event), signal);
    const failure = await end.then(() => undefined).catch((error) => error);
    return { text: events.map(({ eventData }) => eventData).join(''), failure };
  }

  it('is asked again with new tokens', async () => {
    // Served in turn: the first call gets the 401, the repeated one the stream.
    await answer('/aigc/chat', { status: 401 });
    await answer('/aigc/chat', { raw });
    expect(await ask()).toEqual({ text: '你好', failure: undefined });
    expect((await requests()).map(({ path }) => path)).toEqual([
      '/aigc/chat',
      '/tokens/refresh',
      '/aigc/chat',
    ]);
  });

  it.each([
    { reply: { raw, cut: true }, text: '你', message: '对话请求失败' },
    { reply: { status: 500, message: '太忙了' }, text: '', message: '太忙了' },
    { reply: { raw: '<html>', status: 502 }, text: '', message: '对话请求失败' },
  ])('answered with $reply fails', async ({ reply, text, message }) => {
    await answer('/aigc/chat', reply);
    expect(await ask()).toMatchObject({ text, failure: { name: 'HttpError', message } });
  });

  it('can be taken back', async () => {
    await answer('/aigc/chat', { raw, delayMs: 200 });
    expect(await ask(AbortSignal.timeout(50))).toMatchObject({ failure: { message: '对话请求已取消' } });
  });

  it('leads to the sign-in when nobody is signed in', async () => {
    await clearSession();
    const expired = vi.fn();
    const unregister = registerAuthExpiredHandler(expired);
    expect(await ask()).toMatchObject({ failure: { message: '未登录或登录已失效' } });
    expect(expired).toHaveBeenCalledOnce();
    unregister();
  });
});

describe('speech', () => {
  // Text inside a brace form such as Result{code=0, text = 你好 } is taken out and trimmed, even
  // within a text field. 搜索 text=红色 has no braces and stays whole.
  it.each([
    { reply: '{text=你好}', text: '你好' },
    { reply: 'Result{code=0, text = 你好 }', text: '你好' },
    { reply: ' 你好 ', text: '你好' },
    { reply: { text: ' 你好 ' }, text: '你好' },
    { reply: { text: '{text=你好}' }, text: '你好' },
    { reply: { text: '搜索 text=红色' }, text: '搜索 text=红色' },
    { reply: { code: 0, data: { text: '好' } }, text: '好' },
    { reply: { data: null }, text: '' },
    { reply: null, text: '' },
  ])('reads $reply', ({ reply, text }) => {
    expect(readRecognisedText(reply)).toBe(text);
  });

  it('clears up after a failure, too', async () => {
    await answer('/aigc/audio/stt', { status: 500, message: '听不清' });
    const cleanup = vi.fn();
    await expect(aigcAudioToText({ ...recording, cleanup })).rejects.toThrow('听不清');
    expect(cleanup).toHaveBeenCalledOnce();
  });
});
