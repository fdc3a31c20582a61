/*
 * Checks the request pipeline, from the sent call to the unwrapped reply. The two tables feed
 * `unwrapResponse` directly, while the later tests go through `request` or the account calls,
 * against a local service that is started once for them all. The service's address, the time-out
 * and the session are state outside the tests, so what one test changes there is put back before
 * the next. Two tests also spy on `fetch`, to delay an answer or to prove that nothing was sent.
 */
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest';
import { startTestService } from '../../../local-service/testing';
import { getCurrentUser, login, sendSmsVerification, uploadCurrentUserAvatar } from '../api/account';
import { configureService, REQUEST_TIMEOUT_MS } from '../config';
import { clearSession, saveLoginSession } from '../session';
import { registerAuthExpiredHandler } from './authorization';
import { unwrapResponse } from './envelope';
import { HttpError } from './errors';
import { buildQuery } from './query';
import { request } from './request';

let service: Awaited<ReturnType<typeof startTestService>>;

beforeAll(async () => {
  service = await startTestService({ seed: 'empty' });
  configureService({ origin: service.url });
});
afterEach(async () => {
  // Without this the 40 ms time-out or the dead address of one test would reach the next.
  configureService({ origin: service.url, requestTimeoutMs: REQUEST_TIMEOUT_MS });
  await clearSession();
});
afterAll(() => service.close());

const envelope = { code: 200, message: '好', timestamp: 1 };

// The third body has no timestamp, so it is no envelope: it is handed on whole, whatever its code
// says.
it.each([
  { status: 200, body: null, result: null },
  { status: 200, body: '文本', result: '文本' },
  { status: 200, body: { code: 500, message: '坏' }, result: { code: 500, message: '坏' } },
  { status: 200, body: { ...envelope, data: [1] }, result: [1] },
  { status: 200, body: envelope, result: undefined },
])('hands on the payload of $status $body', ({ status, body, result }) => {
  expect(unwrapResponse(status, body)).toEqual(result);
});

// The pages fail even under status 200: a tag may open the text, after blank space too, or one of
// html, body and script may stand anywhere in it, as in the last row.
it.each([
  { status: 200, body: { ...envelope, code: '200' }, error: { message: '好', statusCode: 200, code: '200' } },
  { status: 200, body: { ...envelope, code: 7, message: null }, error: { message: '请求失败', code: 7 } },
  {
    status: 409,
    body: { ...envelope, code: 409, data: 1 },
    error: { message: '好', statusCode: 409, data: 1 },
  },
  {
    status: 500,
    body: '<html>',
    error: { message: '请求失败', statusCode: 500, code: undefined, data: '<html>' },
  },
  { status: 200, body: '\n<!DOCTYPE html><p>请先登录网络', error: { message: '请求失败', statusCode: 200 } },
  { status: 200, body: '<script>location="/portal"</script>', error: { message: '请求失败' } },
  { status: 200, body: '<!-- portal -->\n<p>请先登录网络', error: { message: '请求失败' } },
  { status: 200, body: 'Notice: blocked <html><p>请先登录网络', error: { message: '请求失败' } },
])('fails on $status $body', ({ status, body, error }) => {
  expect(() => unwrapResponse(status, body)).toThrow(expect.objectContaining(error));
});

it('gives up after the time-out, unless the caller has a signal of its own', async () => {
  // Shorter than the delay of 120 ms, so a call that depends on the time-out can't get its answer.
  configureService({ requestTimeoutMs: 40 });
  const phone = '13800010001';
  const slow = { path: '/sms/verifications', phone, delayMs: 120 };
  // Without the session's header there is no refresh and no second sending, so each call below is
  // a single try.
  const call = {
    path: 'sms/verifications',
    method: 'POST',
    auth: 'none',
    body: { phone, purpose: 'login' },
  } as const;

  await service.control('POST', '/faults', { ...slow, times: 3 });
  await expect(request(call)).rejects.toMatchObject({ message: '请求超时', statusCode: undefined });
  // The timer still runs out after 40 ms, but `attempt` passes on the caller's signal alone, and
  // the answer arrives after the delay.
  await expect(request({ ...call, signal: new AbortController().signal })).resolves.toBeNull();
  // The caller's own signal ends the call after 10 ms, with the same words as the time-out.
  await expect(request({ ...call, signal: AbortSignal.timeout(10) })).rejects.toThrow('请求超时');
});

it('renews the session when a refusal is read after the time-out', async () => {
  await saveLoginSession(await service.openAccount('13800010005'));
  configureService({ requestTimeoutMs: 10 });
  // In the background no timer fires: back in front, the time-out comes first, then the answer that was there.
  const sent = vi.spyOn(globalThis, 'fetch').mockImplementationOnce(async (_address, { signal } = {}) => {
    // Holds the answer back until the time-out has aborted the call. `attempt` must still throw
    // the 401 that follows, not the time-out's error, or `withAuthRetry` would see no reason to
    // refresh.
    await new Promise((resolve) => signal?.addEventListener('abort', resolve));
    // Each try reads the time-out when it starts, so the refresh and the second sending get the
    // usual one, not 10 ms.
    configureService({ requestTimeoutMs: REQUEST_TIMEOUT_MS });
    return Response.json({ code: 401, message: '登录已失效', timestamp: 1 }, { status: 401 });
  });
  await expect(getCurrentUser()).resolves.toMatchObject({ phone: '13800010005' });
  sent.mockRestore();
});

it('words a dead connection for the user', async () => {
  // `fetch` itself fails here, so there is no status, and the system's own error must not become
  // the message.
  configureService({ origin: 'http://127.0.0.1:9' });
  const failure = login({ phone: '13800010002', loginType: 'password', password: 'secret' });
  await expect(failure).rejects.toEqual(new HttpError('网络请求失败'));
});

it('sends nothing for a signed-in call when nobody is signed in', async () => {
  const expired = vi.fn();
  const unregister = registerAuthExpiredHandler(expired);
  const sent = vi.spyOn(globalThis, 'fetch');
  // With neither a header nor a refresh token stored, the call fails before any refresh. That is
  // also why the handler isn't told of an expired session: none had begun.
  await expect(getCurrentUser()).rejects.toMatchObject({ message: '未登录或登录已失效', statusCode: 401 });
  await expect(sendSmsVerification({ phone: '13800010003', purpose: 'bind_phone' })).rejects.toThrow(
    '未登录',
  );
  expect(sent).not.toHaveBeenCalled();
  expect(expired).not.toHaveBeenCalled();
  // The handler is kept by the module, so it would stay registered for the tests that follow.
  unregister();
  sent.mockRestore();
});

it('uploads a picture', async () => {
  await saveLoginSession(await service.openAccount('13800010004'));
  const pixel =
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
  const uri = `data:image/png;base64,${pixel}`;
  const address = await uploadCurrentUserAvatar({ uri, name: 'face.png', type: 'image/png' });
  // Fetches the returned address outside the pipeline, to see that the picture is served with its
  // type.
  expect((await fetch(address)).headers.get('content-type')).toBe('image/png');
});

it('writes queries without what holds nothing', () => {
  // False is a value and stays; only null, undefined and the empty text are left out. A space
  // becomes %20, not a plus sign.
  expect(buildQuery({ page: 1, keyword: '白 T', closet: null, color: '', tag: undefined, all: false })).toBe(
    '?page=1&keyword=%E7%99%BD%20T&all=false',
  );
  expect(buildQuery({ keyword: '' })).toBe('');
});
