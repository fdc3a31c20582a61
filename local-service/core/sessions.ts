/*
 * Keeps each sign-in as one row of the session table, with hashes in place of the tokens, so a
 * token can be read only from the pair handed back when it is made. startSession adds the row, and
 * renewSession puts new tokens into that same row. findSession turns an access token back into its
 * account, and that lookup also retires the refresh token replaced before. Ending a session
 * deletes its row, after which neither token is found.
 */
import { createHash, randomBytes } from 'node:crypto';
import type { Account } from './accounts';
import type { Database } from './database';

const ACCESS_SECONDS = 7200;
const REFRESH_SECONDS = 30 * 24 * 3600;

export interface TokenPair {
  accessToken: string;
  refreshToken: string;
  tokenType: string;
  expiresIn: number;
}

export const sessionTables = [
  `CREATE TABLE session (
    id INTEGER PRIMARY KEY,
    account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
    access_hash TEXT NOT NULL UNIQUE,
    access_ends INTEGER NOT NULL,
    refresh_hash TEXT NOT NULL UNIQUE,
    refresh_ends INTEGER NOT NULL,
    replaced_refresh_hash TEXT UNIQUE
  )`,
];

/**
 * The hash has no salt, so the same token gives the same hash and can be looked up by equality.
 */
const hashOf = (token: string) => createHash('sha256').update(token).digest('base64url');

function makeTokens() {
  const accessToken = randomBytes(32).toString('base64url');
  const refreshToken = randomBytes(32).toString('base64url');
  const pair: TokenPair = { accessToken, refreshToken, tokenType: 'Bearer', expiresIn: ACCESS_SECONDS };
  const now = Date.now();
  // The order must match the first four placeholders of both the INSERT and the UPDATE below. The
  // constants are seconds and the columns milliseconds: 7200 becomes now + 7,200,000.
  const columns = [
    hashOf(accessToken),
    now + ACCESS_SECONDS * 1000,
    hashOf(refreshToken),
    now + REFRESH_SECONDS * 1000,
  ];
  return { pair, columns };
}

export function startSession(db: Database, account: Account): TokenPair {
  const { pair, columns } = makeTokens();
  db.run(
    `INSERT INTO session (access_hash, access_ends, refresh_hash, refresh_ends, account_id)
     VALUES (?, ?, ?, ?, ?)`,
    ...columns,
    account.id,
  );
  return pair;
}

/**
 * Trades a refresh token for a new pair. The old token stays good until the new pair is first used:
 * a reply that was lost on its way must not sign anyone out.
 */
export function renewSession(db: Database, refreshToken: string): TokenPair | undefined {
  const { pair, columns } = makeTokens();
  const hash = hashOf(refreshToken);
  const { changes } = db.run(
    `UPDATE session SET access_hash = ?, access_ends = ?, refresh_hash = ?, refresh_ends = ?,
       replaced_refresh_hash = ? WHERE ? IN (refresh_hash, replaced_refresh_hash) AND refresh_ends > ?`,
    ...columns,
    hash,
    hash,
    Date.now(),
  );
  // No row changes when the token is unknown, was dropped or has run out; the pair just made is
  // then thrown away.
  return changes ? pair : undefined;
}

export interface Session {
  id: number;
  account: Account;
  expired: boolean;
}

export function findSession(db: Database, accessToken: string): Session | undefined {
  const row = db.get<Account & { session: number; ends: number; replaced: string | null }>(
    `SELECT session.id AS session, access_ends AS ends, replaced_refresh_hash AS replaced, account.id, phone
     FROM session JOIN account ON account.id = account_id WHERE access_hash = ?`,
    hashOf(accessToken),
  );
  if (!row) return undefined;
  // A lookup by the new access token shows that the new pair arrived, so the refresh token before
  // it stops working here.
  if (row.replaced) db.run('UPDATE session SET replaced_refresh_hash = NULL WHERE id = ?', row.session);
  return {
    id: row.session,
    account: { id: row.id, phone: row.phone },
    expired: row.ends <= Date.now(),
  };
}

export const endSession = (db: Database, session: Session) =>
  db.run('DELETE FROM session WHERE id = ?', session.id);

/** Signs an account out everywhere, but for the session given. */
export const endSessions = (db: Database, account: Account, kept?: Session) =>
  db.run('DELETE FROM session WHERE account_id = ? AND id IS NOT ?', account.id, kept?.id);

/**
 * An end of 0 lies in the past, yet the rows stay: findSession still finds them and reports them
 * as expired. Without refresh, renewSession can still bring them back.
 */
export function expireTokens(db: Database, account: Account, { refresh }: { refresh: boolean }) {
  db.run('UPDATE session SET access_ends = 0 WHERE account_id = ?', account.id);
  if (refresh) db.run('UPDATE session SET refresh_ends = 0 WHERE account_id = ?', account.id);
}
