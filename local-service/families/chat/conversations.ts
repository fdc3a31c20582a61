import type { Account } from '../../core/accounts';
import type { Database } from '../../core/database';
import { addDays, dayInChina } from '../../core/days';
import { refuse } from '../../core/refusal';

export interface Turn {
  type: 'USER' | 'ASSISTANT';
  content: string;
  /** Results, as an address under each name. */
  params?: Record<string, string>;
  /** What the turn becomes once it has been read: a video takes its time. */
  later?: Pick<Turn, 'content' | 'params'>;
}

/** How a stored answer ends when it has a picture. */
export const pictureMark = (address: string) => `\n\n![穿搭效果图](${address})`;

export interface Conversation {
  id: number;
  title: string;
  updated_at: number;
}

export const chatTables = [
  `CREATE TABLE conversation (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE,
    title TEXT NOT NULL,
    updated_at INTEGER NOT NULL
  )`,
  `CREATE TABLE turn (
    id INTEGER PRIMARY KEY,
    conversation_id INTEGER NOT NULL REFERENCES conversation ON DELETE CASCADE,
    turn TEXT NOT NULL
  )`,
  'CREATE INDEX turn_by_conversation ON turn (conversation_id)',
];

export const startConversation = (db: Database, { id }: Account, title: string): number =>
  db.run('INSERT INTO conversation (account_id, title, updated_at) VALUES (?, ?, ?)', id, title, Date.now())
    .id;

export function findConversation(db: Database, account: Account, id: string): Conversation {
  const found = db.get<Conversation>(
    'SELECT id, title, updated_at FROM conversation WHERE account_id = ? AND id = ?',
    account.id,
    id,
  );
  return found ?? refuse(404, '对话不存在或已删除');
}

/** Gives the turn's number. */
export function addTurn(db: Database, conversationId: number, turn: Turn, at = Date.now()): number {
  db.run('UPDATE conversation SET updated_at = ? WHERE id = ?', at, conversationId);
  return db.run(
    'INSERT INTO turn (conversation_id, turn) VALUES (?, ?)',
    conversationId,
    JSON.stringify(turn),
  ).id;
}

/** The numbers of a deleted conversation's turns are given out again, so a number alone may be someone else's. */
export const saveTurn = (db: Database, conversationId: number, id: number, turn: Turn) =>
  db.run(
    'UPDATE turn SET turn = ? WHERE conversation_id = ? AND id = ?',
    JSON.stringify(turn),
    conversationId,
    id,
  );

export function countTurns(db: Database, conversationId: number): number {
  const row = db.get<{ count: number }>(
    'SELECT count(*) AS count FROM turn WHERE conversation_id = ?',
    conversationId,
  );
  return row?.count ?? 0;
}

export function readTurns(db: Database, conversationId: number): Turn[] {
  const rows = db.all<{ id: number; turn: string }>(
    'SELECT id, turn FROM turn WHERE conversation_id = ? ORDER BY id',
    conversationId,
  );
  return rows.map(({ id, turn }) => {
    const { later, ...now }: Turn = JSON.parse(turn);
    if (later) saveTurn(db, conversationId, id, { ...now, ...later });
    return now;
  });
}

/** Conversations that have begun, the latest first, under the names of their times. */
export function groupConversations(db: Database, { id }: Account) {
  const conversations = db.all<Conversation>(
    `SELECT id, title, updated_at FROM conversation
     WHERE account_id = ? AND EXISTS (SELECT 1 FROM turn WHERE conversation_id = conversation.id)
     ORDER BY updated_at DESC, id DESC`,
    id,
  );
  const groups: Record<string, { sessionId: string; title: string; updateTime: string }[]> = {};
  for (const { id, title, updated_at } of conversations) {
    const label = groupOf(dayInChina(updated_at));
    const entry = { sessionId: String(id), title, updateTime: new Date(updated_at).toISOString() };
    groups[label] = [...(groups[label] ?? []), entry];
  }
  return groups;
}

function groupOf(day: string) {
  const today = dayInChina();
  if (day === today) return '当天';
  if (day > addDays(today, -30)) return '最近30天';
  return day > addDays(today, -365) ? '最近1年' : '更早';
}
