import { log } from '../platform/log/log';
import {
  type CurrentUser,
  type CurrentUserChanges,
  getCurrentUser,
  type LoginResult,
  readCurrentUser,
  refreshToken,
  updateCurrentUser,
} from './api/account';
import { clearHttpAuthState, registerTokenRefreshHandler } from './http/authorization';
import { HttpError, isPassingTrouble } from './http/errors';
import {
  applyRefreshedTokens,
  createStoredTokenPair,
  currentSession,
  describeTokenPair,
  ensureSession,
  getAuthorizationHeader,
  getStoredTokenPair,
  hydrateStoredTokenPair,
  setStoredTokenPair,
} from './http/tokenStore';
import { secureJson } from './storage/secureJson';

const cachedUser = secureJson<CurrentUser>('com.vombrelle.app.session', 'current_user');

export const getCachedCurrentUser = (): CurrentUser | null => cachedUser.current();

/** As far as memory knows; storage isn't asked. */
export const isSignedIn = (): boolean => getAuthorizationHeader() !== '';

export async function saveLoginSession(login: LoginResult): Promise<void> {
  const { userId, phone, phoneTail4, nickname, avatarUrl } = login;
  const changes = [
    setStoredTokenPair(createStoredTokenPair(login)),
    userId
      ? cachedUser.set({ userId, phone: phone || phoneTail4 || '', nickname, avatarUrl })
      : cachedUser.clear(),
  ];
  const session = currentSession();
  try {
    await allDone(changes);
  } catch (cause) {
    // The next start would find half a session.
    if (currentSession() === session) await clearSession().catch(logStorageFailure);
    throw new HttpError('', { cause });
  }
}

/** Restores the session from storage, without the service. True when someone is signed in. */
export async function hydrateAuthSession(): Promise<boolean> {
  const pair = await hydrateStoredTokenPair();
  const { hasAccessToken, hasRefreshToken } = describeTokenPair(pair);
  log.info('auth', 'hydrate session', { hasAccessToken, hasRefreshToken });
  if (!hasAccessToken) return false;
  const user = await cachedUser.load().catch(logStorageFailure);
  log.info('auth', 'hydrated cached user', { hasCachedUser: user !== null, userId: user?.userId });
  // Someone may have signed out meanwhile.
  return isSignedIn();
}

export async function bootstrapCurrentUser(): Promise<CurrentUser> {
  const session = currentSession();
  const user = await getCurrentUser();
  if (currentSession() === session) await cachedUser.set(user).catch(logStorageFailure);
  return user;
}

/** Changes the user at the service, and with it what this device knows of them. */
export async function saveCurrentUser(changes: CurrentUserChanges): Promise<CurrentUser> {
  const session = currentSession();
  const answer = await updateCurrentUser(changes);
  ensureSession(session);
  // The answer may be less than the whole user.
  const user = readCurrentUser({ ...cachedUser.current(), ...changes, ...answer });
  if (!user) return bootstrapCurrentUser();
  await cachedUser.set(user).catch(logStorageFailure);
  return user;
}

/** Signs out on this device; the service isn't told. */
export async function clearSession(): Promise<void> {
  log.info('auth', 'clear session');
  await allDone([cachedUser.clear(), clearHttpAuthState()]);
}

/**
 * Passing trouble fails the calls that wait for new tokens, and the next call tries again. Every other answer
 * without tokens is a refusal, and ends the session.
 */
async function refreshSession(): Promise<boolean> {
  const session = currentSession();
  const stored = getStoredTokenPair()?.refreshToken;
  if (!stored) return false;
  const tokens = await refreshToken({ refreshToken: stored }, getAuthorizationHeader()).catch((error) => {
    if (currentSession() === session && isPassingTrouble(error)) throw error;
    return null;
  });
  // What became of the former session says nothing about the present one.
  if (currentSession() !== session) return true;
  await (tokens ? applyRefreshedTokens(tokens) : clearSession()).catch(logStorageFailure);
  return tokens !== null;
}

registerTokenRefreshHandler(refreshSession);

/** Memory is the truth, so things go on without its copy in storage. */
function logStorageFailure(error: unknown): null {
  log.warn('auth', 'secure storage failed', { error });
  return null;
}

/** Lets every change run to its end, then fails with the first failure. */
async function allDone(changes: Promise<void>[]) {
  const results = await Promise.allSettled(changes);
  const failed = results.find((result) => result.status === 'rejected');
  if (failed) throw failed.reason;
}
