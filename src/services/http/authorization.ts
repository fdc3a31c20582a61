import { log } from '../../platform/log/log';
import { singleFlight } from '../singleFlight';
import { isAuthExpiredError, sessionExpiredError, signedOutError } from './errors';
import {
  clearStoredTokenPair,
  currentSession,
  ensureSession,
  getAuthorizationHeader,
  getStoredTokenPair,
  isStoredTokenExpiringSoon,
} from './tokenStore';

/** Ends with false when the service refuses to go on with the session, and fails when it can't be asked. */
type TokenRefreshHandler = () => Promise<boolean>;
type AuthExpiredHandler = () => void | Promise<void>;

let tokenRefreshHandler: TokenRefreshHandler | undefined;
let authExpiredHandler: AuthExpiredHandler | undefined;

const refreshTokens = singleFlight(async () => (await tokenRefreshHandler?.()) ?? false);
const notifyAuthExpired = singleFlight(async () => authExpiredHandler?.());

export function registerTokenRefreshHandler(handler: TokenRefreshHandler): void {
  tokenRefreshHandler = handler;
}

/** Returns the removal, which leaves a later registration alone. */
export function registerAuthExpiredHandler(handler: AuthExpiredHandler): () => void {
  authExpiredHandler = handler;
  return () => {
    if (authExpiredHandler === handler) authExpiredHandler = undefined;
  };
}

export const clearHttpAuthState = (): Promise<void> => clearStoredTokenPair();

/** The header with new tokens, or the empty text once the app was told that the session has expired. */
export async function refreshAuthorizationHeader(): Promise<string> {
  if (await refreshTokens()) return getAuthorizationHeader();
  await notifyAuthExpired();
  return '';
}

export async function getFreshAuthorizationHeader(): Promise<string> {
  const stored = getAuthorizationHeader();
  if (stored && !isStoredTokenExpiringSoon()) return stored;
  if (!stored && !getStoredTokenPair()?.refreshToken) {
    log.info('auth', 'missing local tokens, skip refresh and global-expired notify');
    throw signedOutError();
  }
  const refreshed = await refreshAuthorizationHeader();
  if (!refreshed) throw stored ? sessionExpiredError() : signedOutError();
  return refreshed;
}

/**
 * Sends with the session's header. When the service answers that it has expired, refreshes the tokens and sends
 * once more. What one session began is never sent with the header of the next.
 */
export async function withAuthRetry<T>(
  send: (authorization: string) => Promise<T>,
  { retry = true } = {},
): Promise<T> {
  const session = currentSession();
  const authorization = await getFreshAuthorizationHeader();
  ensureSession(session);
  try {
    return await send(authorization);
  } catch (error) {
    if (!retry || !isAuthExpiredError(error) || currentSession() !== session) throw error;
    // Another call may have brought new tokens while this one was under way.
    const current = getAuthorizationHeader();
    const renewed = current === authorization ? await refreshAuthorizationHeader() : current;
    if (!renewed || currentSession() !== session) throw error;
    return send(renewed);
  }
}

/** For calls with a transport of their own. Making one while signed out leads to the sign-in. */
export async function withSignIn<T>(send: (authorization: string) => Promise<T>): Promise<T> {
  if (!getAuthorizationHeader()) await refreshAuthorizationHeader();
  return withAuthRetry(send);
}
