/*
 * Drives the session code against a local test service that can expire tokens, spoil answers or
 * hold them back. Every test begins with a new phone number, so accounts, faults and counted
 * requests stay apart, and ends by clearing the session. The groups follow a session through token
 * renewal, work that finishes after its session has ended, signing in and out, and a restart from
 * stored entries. Many checks compare the state in memory with the secure store, since the two
 * have to agree.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import { startTestService } from '../../local-service/testing';
import { secureStore } from '../platform/secure-store/secureStore';
import { getCurrentUser, getGarmentQuota, type LoginResult } from './api/account';
import { configureService } from './config';
import { registerAuthExpiredHandler, withAuthRetry } from './http/authorization';
import { sessionExpiredError } from './http/errors';
import { getStoredTokenPair } from './http/tokenStore';
import { writeEach } from './lists/writeEach';
import {
  bootstrapCurrentUser,
  clearSession,
  getCachedCurrentUser,
  saveCurrentUser,
  saveLoginSession,
} from './session';

/**
 * These must match the names the session code stores under: the tests read, seed and refuse
 * entries by them.
 */
const TOKENS = 'com.vombrelle.app.tokens';
const USER = 'com.vombrelle.app.session';

let service: Awaited<ReturnType<typeof startTestService>>;
/**
 * Goes up before each test, and again inside a test that needs a second account.
 */
let phone = 13_800_020_000;
/**
 * Registered once for the whole file, so its calls are cleared before each test.
 */
const expired = vi.fn();

beforeAll(async () => {
  service = await startTestService({ seed: 'empty' });
  configureService({ origin: service.url });
  registerAuthExpiredHandler(expired);
});
beforeEach(() => {
  phone += 1;
  expired.mockClear();
});
afterEach(async () => {
  // Spies on the secure store go first, so that the session is cleared through the store's own
  // methods.
  vi.restoreAllMocks();
  await clearSession();
});
afterAll(() => service.close());

/**
 * `changes` are spread last, so a test can even take the phone out of the login with `phone:
 * undefined`, while the account is still opened under the number.
 */
async function signIn(changes: Partial<LoginResult> = {}): Promise<LoginResult> {
  const login = { ...(await service.openAccount(String(phone))), phone: String(phone), ...changes };
  await saveLoginSession(login);
  return login;
}

/**
 * By default just the access token ends and a renewal still works; with `refresh` the renewal is
 * refused too.
 */
const expire = (refresh = false) => service.control('POST', '/expire', { phone: String(phone), refresh });
/**
 * The fault is tied to this phone and path. One that is `held` keeps its answer back until
 * `service.release()`.
 */
const fail = (path: string, fault: object) =>
  service.control('POST', '/faults', { path, phone: String(phone), ...fault });

/** The calls that reached the service, by path. */
async function countCalls(path: string): Promise<number> {
  // Asks for the current `phone`: once a test has moved on to the next number, it counts the next
  // account's calls.
  const calls: { path: string }[] = await service.control('GET', `/requests?phone=${phone}`);
  return calls.filter((call) => call.path === path).length;
}

/**
 * Settled rather than awaited together, so that all five outcomes can be checked when they fail.
 */
const fiveCalls = () => Promise.allSettled(Array.from({ length: 5 }, () => getGarmentQuota()));

/**
 * A body that tells the refusal by its own `code`, for faults that set no HTTP status.
 */
const refusal = (code: number) => ({ code, message: '不行', timestamp: 1 });

describe('refresh', () => {
  // Ahead of its end, the token is renewed before anything is sent, so 5 quota calls arrive. After
  // a refusal, 5 refused calls and 5 repeats make 10.
  it.each([
    { found: 'ahead of its end', prepare: () => signIn({ expiresIn: 30 }), quotaCalls: 5 },
    { found: 'by a refusal', prepare: () => signIn().then(() => expire()), quotaCalls: 10 },
  ])('five calls share one when the token runs out $found', async ({ prepare, quotaCalls }) => {
    await prepare();
    const before = getStoredTokenPair();
    const results = await fiveCalls();
    expect(results.map((result) => result.status)).toEqual(Array(5).fill('fulfilled'));
    expect(await countCalls('/tokens/refresh')).toBe(1);
    expect(await countCalls('/garments/quota')).toBe(quotaCalls);

    // The renewed pair has to be in the store as well as in memory, or a restart would begin with
    // the old refresh token.
    const stored = await secureStore.read(TOKENS);
    expect(stored?.username).toBe('auth_tokens');
    expect(JSON.parse(stored?.password ?? '')).toEqual(getStoredTokenPair());
    expect(getStoredTokenPair()?.refreshToken).not.toBe(before?.refreshToken);
  });

  it("counts the token's lifetime by the device's own clock", async () => {
    // `expiresAt` is in seconds here. Read as milliseconds it would lie in January 1970 and the
    // token would look expired; that no refresh is sent shows that it doesn't.
    const inSeconds = { expiresIn: 3600, expiresAt: Math.round(Date.now() / 1000) + 3600 };
    await signIn(inSeconds);
    await getCurrentUser();
    expect(await countCalls('/tokens/refresh')).toBe(0);
  });

  it('repeats a refused call once', async () => {
    await signIn();
    // Three refusals are prepared but two get used: the first call, a renewal, one repeat, and
    // then the error goes to the caller. A further repeat would show in the count.
    await fail('/users/me', { status: 401, message: '不行', times: 3 });
    await expect(getCurrentUser()).rejects.toMatchObject({ message: '不行', statusCode: 401 });
    expect(await countCalls('/users/me')).toBe(2);
    expect(await countCalls('/tokens/refresh')).toBe(1);
  });

  // None of these answers says that the refresh token is refused, so the session must outlast them
  // and the second call must succeed. The status alone doesn't decide it: a 401 or 403 with an
  // HTML page keeps the session, while the empty 403 in the next table ends it.
  it.each([
    { trouble: 'a broken connection', fault: { cut: true }, message: '网络请求失败' },
    { trouble: 'a service out of order', fault: { status: 503, message: '维护中' }, message: '维护中' },
    { trouble: 'too many calls', fault: { status: 429, message: '太频繁' }, message: '太频繁' },
    { trouble: 'a time-out of the service', fault: { status: 408, raw: '' }, message: '请求失败' },
    { trouble: 'an outage told by its code', fault: { raw: refusal(503) }, message: '不行' },
    ...[200, 401, 403, 404].map((status) => ({
      trouble: `a gateway's page with ${status}`,
      fault: { status, raw: '<!-- portal --><h1>请先登录网络</h1>' },
      message: '请求失败',
    })),
  ])('$trouble keeps the session', async ({ fault, message }) => {
    const { userId } = await signIn();
    await expire();
    await fail('/tokens/refresh', fault);
    await expect(getCurrentUser()).rejects.toMatchObject({ name: 'HttpError', message });
    expect(expired).not.toHaveBeenCalled();
    await expect(getCurrentUser()).resolves.toMatchObject({ userId });
  });

  // The first row needs no fault, because `expire(true)` already makes the service refuse the
  // renewal.
  it.each([
    { refused: 'with 401' },
    { refused: 'with a code of its own', fault: { raw: refusal(40102) } },
    { refused: 'with a bare 403', fault: { status: 403, raw: '' } },
    { refused: 'with 400 and no envelope', fault: { status: 400, raw: { error: 'invalid_grant' } } },
    { refused: 'by sending no tokens', fault: { raw: { code: 401, msg: '请登录' } } },
  ])('a renewal refused $refused ends the session and tells the app once', async ({ fault }) => {
    await signIn();
    await expire(true);
    if (fault) await fail('/tokens/refresh', fault);
    const results = await fiveCalls();
    expect(results.map((result) => result.status)).toEqual(Array(5).fill('rejected'));
    // Five callers fail together, yet the handler runs once.
    expect(expired).toHaveBeenCalledTimes(1);
    expect([getStoredTokenPair(), getCachedCurrentUser()]).toEqual([null, null]);
    expect(await Promise.all([secureStore.read(TOKENS), secureStore.read(USER)])).toEqual([null, null]);
  });
});

describe('late work of an ended session', () => {
  it.each([
    { outcome: 'with new tokens', fault: {} },
    { outcome: 'with a refusal', fault: { status: 401 } },
  ])('a refresh that ends $outcome leaves the next session alone', async ({ fault }) => {
    await signIn({ expiresIn: 30 });
    await fail('/tokens/refresh', { ...fault, held: true });
    // The expectation is attached before the call can fail, so the rejection is never unhandled;
    // it is awaited after the release.
    const outcome = expect(getCurrentUser()).rejects.toMatchObject({ statusCode: 401 });
    // The refresh has to reach the service before the session is cleared, or there would be no
    // late answer to test.
    await expect.poll(() => countCalls('/tokens/refresh')).toBe(1);
    await clearSession();
    expect(getStoredTokenPair()).toBeNull();

    phone += 1;
    const next = await signIn();
    await service.release();
    await outcome;
    expect(getStoredTokenPair()?.accessToken).toBe(next.accessToken);
    expect((await secureStore.read(TOKENS))?.password).toContain(next.accessToken);
    // `phone` is the next account's by now, so 0 means that the old call was not sent in its name.
    expect(await countCalls('/users/me')).toBe(0);
    expect(expired).not.toHaveBeenCalled();
  });

  it('a call that was refused for one account is not sent again as the next', async () => {
    await signIn();
    // Keeps the rejection in hand, so that the account can change between the sending and the
    // refusal.
    let refuse = (_: Error) => {};
    const refused = new Promise<string>((_, reject) => {
      refuse = reject;
    });
    // The first call gets the refusal; a second would succeed with "sent again", so a wrong repeat
    // can't pass unnoticed.
    const send = vi.fn(async () => 'sent again').mockReturnValueOnce(refused);
    const call = withAuthRetry(send);
    await expect.poll(() => send).toHaveBeenCalled();
    phone += 1;
    await signIn();
    refuse(sessionExpiredError());
    await expect(call).rejects.toMatchObject({ statusCode: 401 });
    expect(send).toHaveBeenCalledTimes(1);
  });

  it('writes that still wait their turn are not sent for the next account', async () => {
    await signIn();
    let answer = () => {};
    const answered = new Promise<void>((resolve) => {
      answer = resolve;
    });
    const write = vi.fn(() => answered);
    const writes = writeEach(Array.from({ length: 20 }), write);
    // How many writes start at once is up to `writeEach`, so it is measured. Had 4 begun, 16 would
    // have to be reported as failed.
    const begun = write.mock.calls.length;
    // The phone is the same as before: a new sign-in is enough to stop the waiting writes.
    await signIn();
    answer();
    expect((await writes).failed).toHaveLength(20 - begun);
    expect(write).toHaveBeenCalledTimes(begun);
  });

  it('sign-out during a refresh stays signed out', async () => {
    await signIn({ expiresIn: 30 });
    await fail('/tokens/refresh', { held: true });
    const outcome = expect(bootstrapCurrentUser()).rejects.toMatchObject({ statusCode: 401 });
    await expect.poll(() => countCalls('/tokens/refresh')).toBe(1);
    await clearSession();
    // The new tokens arrive after the sign-out; storing them would sign the person in again.
    await service.release();
    await outcome;
    expect([getStoredTokenPair(), await secureStore.read(TOKENS)]).toEqual([null, null]);
    expect(expired).not.toHaveBeenCalled();
  });

  it('a user that arrives after sign-out is not kept', async () => {
    await signIn();
    await fail('/users/me', { held: true });
    const user = bootstrapCurrentUser();
    await expect.poll(() => countCalls('/users/me')).toBe(1);
    await clearSession();
    await service.release();
    // This call must not fail, unlike the interrupted renewal above, but its user may reach
    // neither the cache nor the store.
    await user;
    expect([getCachedCurrentUser(), await secureStore.read(USER)]).toEqual([null, null]);
  });
});

describe('signing in and out', () => {
  // The full number wins over its last four digits, and without either the phone is the empty
  // text, not undefined.
  it.each([
    { reply: { phone: '13800000000', phoneTail4: '0000' }, shown: '13800000000' },
    { reply: { phone: undefined, phoneTail4: '0000' }, shown: '0000' },
    { reply: { phone: undefined }, shown: '' },
  ])('knows the phone as "$shown"', async ({ reply, shown }) => {
    await signIn(reply);
    expect(getCachedCurrentUser()?.phone).toBe(shown);
  });

  // Each entry is refused in turn, so a sign-in has to undo whatever it managed to store before
  // the failure.
  it.each([TOKENS, USER])('a sign-in that finds no room for %s leaves nothing behind', async (entry) => {
    // Kept before the spy is set; calling `secureStore.write` inside the mock would call the mock
    // again without end.
    const write = secureStore.write;
    vi.spyOn(secureStore, 'write').mockImplementation(async (name, ...rest) => {
      if (name === entry) throw new Error('No space left on device');
      await write(name, ...rest);
    });
    await expect(signIn()).rejects.toMatchObject({ name: 'HttpError', message: '' });
    expect([getStoredTokenPair(), getCachedCurrentUser()]).toEqual([null, null]);
    expect(await Promise.all([secureStore.read(TOKENS), secureStore.read(USER)])).toEqual([null, null]);
  });

  it('the user is known without room for a copy, and stays so when the service names nobody', async () => {
    const { userId } = await signIn();
    // From here on every write fails, yet the user that is read must still be kept in memory.
    vi.spyOn(secureStore, 'write').mockRejectedValue(new Error('No space left on device'));
    await bootstrapCurrentUser();
    expect(getCachedCurrentUser()).toMatchObject({ userId, genderDesc: '男' });
    // An answer without a user counts as a failure and must not empty the cache.
    await fail('/users/me', { data: null });
    await expect(bootstrapCurrentUser()).rejects.toThrow('请求失败');
    expect(getCachedCurrentUser()).toMatchObject({ userId });
  });

  it('changes that are saved side by side are all remembered', async () => {
    const { userId } = await signIn();
    // Both answers carry nothing but the id, so nickname and height have to come from what was
    // sent. The delay makes the saves overlap: one that merged into a copy taken at its start
    // would lose the other's field.
    await fail('/users/me', { method: 'PUT', data: { userId }, delayMs: 50, times: 2 });
    await Promise.all([saveCurrentUser({ nickname: '小满' }), saveCurrentUser({ height: 165 })]);
    expect(getCachedCurrentUser()).toMatchObject({ userId, nickname: '小满', height: 165 });
  });

  it('a failed removal stops neither the other nor the sign-out', async () => {
    await signIn();
    // Just the first removal fails. The caller gets the error, but memory is emptied and the
    // tokens still leave the store.
    vi.spyOn(secureStore, 'remove').mockRejectedValueOnce(new Error('keystore locked'));
    await expect(clearSession()).rejects.toThrow('keystore locked');
    expect([getStoredTokenPair(), getCachedCurrentUser()]).toEqual([null, null]);
    expect(await secureStore.read(TOKENS)).toBeNull();
  });
});

describe('restart', () => {
  // Imitates a new start of the app: module state is gone, and `entries` are all that the store
  // was given for it.
  const restart = async (entries: Record<string, string>) => {
    vi.resetModules();
    // Imported again, hiding the outer one, because the spy has to sit on the instance that the
    // new session module uses.
    const { secureStore } = await import('../platform/secure-store/secureStore');
    for (const [name, password] of Object.entries(entries)) {
      await secureStore.write(name, { username: 'stored', password });
    }
    const read = vi.spyOn(secureStore, 'read');
    return { read, session: await import('./session') };
  };

  // The access token alone decides whether someone is signed in; a user entry that can't be
  // parsed, such as "{", just leaves the user unknown.
  it.each<{ found: string; entries: Record<string, string>; signedIn: boolean; userId?: number }>([
    { found: 'nothing', entries: {}, signedIn: false },
    { found: 'no access token', entries: { [TOKENS]: '{"refreshToken":"r"}' }, signedIn: false },
    { found: 'no readable user', entries: { [TOKENS]: '{"accessToken":"a"}', [USER]: '{' }, signedIn: true },
    {
      found: 'a whole session',
      entries: { [TOKENS]: '{"accessToken":"a"}', [USER]: '{"userId":7}' },
      signedIn: true,
      userId: 7,
    },
  ])('finds $found', async ({ entries, signedIn, userId }) => {
    const { session, read } = await restart(entries);
    expect(await session.hydrateAuthSession()).toBe(signedIn);
    expect(session.getCachedCurrentUser()?.userId).toBe(userId);
    // A second hydration has to answer from memory, without another read.
    const reads = read.mock.calls.length;
    await session.hydrateAuthSession();
    expect(read).toHaveBeenCalledTimes(reads);
  });

  it('is signed in although the keystore has lost the user', async () => {
    const { session, read } = await restart({});
    // The prepared answers are used up in order, so this relies on the tokens being read before
    // the user.
    read.mockResolvedValueOnce({ username: 'stored', password: '{"accessToken":"a"}' });
    read.mockRejectedValueOnce(new Error('decryption failed'));
    expect(await session.hydrateAuthSession()).toBe(true);
    expect(session.getCachedCurrentUser()).toBeNull();
  });
});
