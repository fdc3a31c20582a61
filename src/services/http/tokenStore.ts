import { log } from '../../platform/log/log';
import { secureJson } from '../storage/secureJson';
import { signedOutError } from './errors';

/** What sign-in and refresh replies say of the tokens. */
export interface TokenFields {
  accessToken: string;
  refreshToken?: string;
  tokenType?: string;
  /** Lifetime in seconds. */
  expiresIn?: number;
}

export interface StoredTokenPair extends TokenFields {
  tokenType: string;
  /** End of validity in milliseconds, by this device's clock: the service's may differ. */
  expiresAt?: number;
}

const entry = secureJson<StoredTokenPair>('com.vombrelle.app.tokens', 'auth_tokens');
let session = 0;

/**
 * Each sign-in and each sign-out starts a new number. Work that began under an older one belongs to a session
 * that has ended: it stores nothing and clears nothing.
 */
export const currentSession = (): number => session;

/** Fails once that session has ended. Ask between a wait and the next call, which would go to the next account. */
export function ensureSession(begunIn: number) {
  if (session !== begunIn) throw signedOutError();
}

export const getStoredTokenPair = (): StoredTokenPair | null => entry.current();

export async function hydrateStoredTokenPair(): Promise<StoredTokenPair | null> {
  const pair = await entry.load();
  log.info('auth', 'hydrate token pair', describeTokenPair(pair));
  return pair;
}

export function setStoredTokenPair(pair: StoredTokenPair): Promise<void> {
  session += 1;
  return persist(pair);
}

export function clearStoredTokenPair(): Promise<void> {
  session += 1;
  log.info('auth', 'clear token pair');
  return entry.clear();
}

/** Goes on with the session; its refresh token stays when the service sends no new one. */
export function applyRefreshedTokens(tokens: TokenFields): Promise<void> {
  const refreshToken = tokens.refreshToken || getStoredTokenPair()?.refreshToken;
  return persist(createStoredTokenPair({ ...tokens, refreshToken }));
}

function persist(pair: StoredTokenPair) {
  log.info('auth', 'persist token pair', describeTokenPair(pair));
  return entry.set(pair);
}

export function createStoredTokenPair(tokens: TokenFields): StoredTokenPair {
  const { accessToken, refreshToken, tokenType, expiresIn } = tokens;
  const expiresAt = calculateTokenExpiresAt(expiresIn);
  return { accessToken, refreshToken, tokenType: tokenType || 'Bearer', expiresIn, expiresAt };
}

export function calculateTokenExpiresAt(expiresIn: number | undefined): number | undefined {
  return Number.isFinite(expiresIn) && Number(expiresIn) > 0
    ? Date.now() + Number(expiresIn) * 1000
    : undefined;
}

export function getAuthorizationHeader(): string {
  const pair = getStoredTokenPair();
  return pair?.accessToken ? `${pair.tokenType || 'Bearer'} ${pair.accessToken}` : '';
}

export function isStoredTokenExpiringSoon(pair = getStoredTokenPair(), windowMs = 60_000): boolean {
  return !!pair?.accessToken && !!pair.expiresAt && pair.expiresAt - Date.now() <= windowMs;
}

export function describeTokenPair(pair: StoredTokenPair | null) {
  return {
    hasAccessToken: !!pair?.accessToken,
    hasRefreshToken: !!pair?.refreshToken,
    expiresAt: pair?.expiresAt,
  };
}
