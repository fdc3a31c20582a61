/*
 * Keeps an account's closets: lists, opens, changes, empties and deletes them. Calls on an
 * existing closet first fetch it through findCloset, which sees only the caller's own and refuses
 * the rest. The statements after it rely on that check, as they name the closet by id alone. An
 * account is not left without a closet, since deleting the last one opens a fresh one.
 */
import type { FastifyInstance } from 'fastify';
import type { Account } from '../../core/accounts';
import { caller } from '../../core/api';
import type { Database } from '../../core/database';
import { need, number, type Reader, read, text, textThat, upload } from '../../core/fields';
import { refuse } from '../../core/refusal';
import type { Service } from '../../core/service';

interface Closet {
  id: number;
  userId: number;
  name: string;
  sortNo: number;
  description: string;
  coverUrl: string;
  clothesCount: number;
}

export const closetTables = [
  `CREATE TABLE closet (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
    name TEXT NOT NULL,
    sort_no INTEGER NOT NULL,
    description TEXT NOT NULL DEFAULT '',
    cover_url TEXT NOT NULL DEFAULT '',
    UNIQUE (account_id, name)
  )`,
];

const notBlank = textThat((name) => name.trim() !== '', '请输入衣橱名称');
/**
 * Trimmed after the check, so names that differ only in their outer spaces count as the same.
 */
const closetName: Reader<string> = (value) => notBlank(value)?.trim();

/**
 * Garments are counted on each call, so no stored number can go stale. Closets with an equal
 * sort_no go by id.
 */
export const listClosets = (db: Database, { id }: Account): Closet[] =>
  db.all<Closet>(
    `SELECT id, account_id AS userId, name, sort_no AS sortNo, description, cover_url AS coverUrl,
       (SELECT count(*) FROM garment WHERE closet_id = closet.id) AS clothesCount
     FROM closet WHERE account_id = ? ORDER BY sort_no, id`,
    id,
  );

/** The closet asked for or, when none is, the first. */
export function findCloset(db: Database, account: Account, id?: number | null): Closet {
  // Without an id each candidate is compared with itself, so the first in sort order matches.
  const closet = listClosets(db, account).find((candidate) => candidate.id === (id ?? candidate.id));
  return closet ?? refuse(404, '衣橱不存在或已被删除');
}

/** At the end of the account's closets. */
export function openCloset(db: Database, account: Account, name: string, coverUrl = ''): number {
  refuseTaken(db, account, name);
  // The new place is one past the highest: after 0, 1 and 5 comes 6, and an account without
  // closets starts at 0.
  const { id } = db.run(
    `INSERT INTO closet (account_id, name, cover_url, sort_no)
     VALUES (?, ?, ?, (SELECT ifnull(max(sort_no) + 1, 0) FROM closet WHERE account_id = ?))`,
    account.id,
    name,
    coverUrl,
    account.id,
  );
  return id;
}

export const openFirstCloset = (db: Database, account: Account) => openCloset(db, account, '我的衣橱');

/**
 * Answers with a 409 before the table's UNIQUE rule would fail. On a change the owner is left out,
 * or a closet could not keep its own name.
 */
function refuseTaken(db: Database, account: Account, name: string, owner?: Closet) {
  const others = listClosets(db, account).filter(({ id }) => id !== owner?.id);
  if (others.some((closet) => closet.name === name)) refuse(409, '衣橱名称已存在');
}

export function addClosetCalls(api: FastifyInstance, { db, files }: Service) {
  // The userId in the path is not used: whoever asks gets their own closets.
  api.get('/space/:userId/closets', async (request) => listClosets(db, caller(request)));

  api.post('/space/closets', async (request) => {
    const account = caller(request);
    const { file } = read(request.body, { file: upload });
    const { name } = need(request.body, { name: closetName });
    return openCloset(db, account, name, file && (await files.savePicture(account, file)));
  });

  api.post('/space/uploadClosetCover', async (request) => {
    const account = caller(request);
    const { file, closetId } = need(request.body, { file: upload, closetId: number });
    const closet = findCloset(db, account, closetId);
    db.run('UPDATE closet SET cover_url = ? WHERE id = ?', await files.savePicture(account, file), closet.id);
  });

  api.put('/space', async (request) => {
    const account = caller(request);
    const closet = findCloset(db, account, need(request.body, { id: number }).id);
    const changes = read(request.body, { name: closetName, sortNo: number, description: text });
    // Changes go over the present values. This relies on read leaving out what the body lacks, as
    // a key set to undefined would overwrite.
    const { name, sortNo, description } = { ...closet, ...changes };
    refuseTaken(db, account, name, closet);
    db.run(
      'UPDATE closet SET name = ?, sort_no = ?, description = ? WHERE id = ?',
      name,
      sortNo,
      description,
      closet.id,
    );
    return findCloset(db, account, closet.id);
  });

  api.delete('/space', async (request) => {
    const account = caller(request);
    const closet = findCloset(db, account, need(request.body, { id: number }).id);
    // The delete comes before the list, which must not see the closet any more, and before the
    // reopening, whose name may be the one just freed.
    db.transaction(() => {
      db.run('DELETE FROM closet WHERE id = ?', closet.id);
      // Garments need a place to go.
      if (!listClosets(db, account).length) openFirstCloset(db, account);
    });
  });

  // Empties the closet but leaves it standing.
  api.delete('/space/clear', async (request) => {
    const closet = findCloset(db, caller(request), need(request.body, { id: number }).id);
    db.run('DELETE FROM garment WHERE closet_id = ?', closet.id);
  });
}
