import Libsql from 'libsql';
import { refuse } from './refusal';

type Value = string | number | boolean | Uint8Array | null | undefined;

export interface Database {
  /** The first row, or nothing. */
  get<Row>(sql: string, ...values: Value[]): Row | undefined;
  all<Row>(sql: string, ...values: Value[]): Row[];
  run(sql: string, ...values: Value[]): { changes: number; id: number };
  /** All of the work or, when it throws, none of it. May be nested; the work must not wait for anything. */
  transaction<Result>(work: () => Result): Result;
  close(): void;
}

/** Steps of one owner of tables. Each runs once, in order; add new ones at the end. */
export interface Migrations {
  owner: string;
  steps: readonly string[];
}

export function openDatabase(file: string, migrations: readonly Migrations[]): Database {
  const connection = new Libsql(file);
  // Two services on one file would lose what they confirm: the second one is refused here.
  connection.exec('PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL');
  connection.exec('PRAGMA synchronous = NORMAL; PRAGMA foreign_keys = ON');
  const statements = new Map<string, ReturnType<typeof connection.prepare>>();

  function prepared(sql: string) {
    const statement = statements.get(sql) ?? connection.prepare(sql);
    statements.set(sql, statement);
    return statement;
  }

  const database: Database = {
    get: <Row>(sql: string, ...values: Value[]) => database.all<Row>(sql, ...values)[0],
    all: <Row>(sql: string, ...values: Value[]) =>
      orConflict(() => prepared(sql).all(bindable(values))) as Row[],
    run(sql, ...values) {
      const { changes, lastInsertRowid } = orConflict(() => prepared(sql).run(bindable(values)));
      return { changes, id: Number(lastInsertRowid) };
    },
    transaction(work) {
      connection.exec('SAVEPOINT work');
      try {
        const result = work();
        connection.exec('RELEASE work');
        return result;
      } catch (error) {
        // Left open, it would swallow all that is written later. A full disk may have ended it already.
        if (connection.inTransaction) connection.exec('ROLLBACK TO work; RELEASE work');
        throw error;
      }
    },
    close: () => connection.close(),
  };
  migrate(database, migrations);
  return database;
}

// The library ends the whole process on a boolean, and takes a lone null for a record of names.
const bindable = (values: Value[]) =>
  values.map((value) => (typeof value === 'boolean' ? Number(value) : (value ?? null)));

/** While a call waits, another may delete what it writes to, or take the name that it found free. */
function orConflict<Result>(statement: () => Result): Result {
  try {
    return statement();
  } catch (error) {
    if (/(FOREIGN KEY|UNIQUE) constraint failed/.test(String(error))) refuse(409, '数据已变更，请刷新后重试');
    throw error;
  }
}

function migrate(database: Database, migrations: readonly Migrations[]) {
  database.run('CREATE TABLE IF NOT EXISTS migration (owner TEXT PRIMARY KEY, steps INTEGER NOT NULL)');
  database.transaction(() => {
    for (const { owner, steps } of migrations) {
      const done = database.get<{ steps: number }>('SELECT steps FROM migration WHERE owner = ?', owner);
      for (const step of steps.slice(done?.steps)) database.run(step);
      database.run(
        'REPLACE INTO migration (owner, steps) VALUES (?, ?)',
        owner,
        Math.max(steps.length, done?.steps ?? 0),
      );
    }
  });
}

/** Empties every table and starts the ids anew. */
export function emptyTables(database: Database) {
  const tables = database.all<{ name: string }>(
    "SELECT name FROM sqlite_master WHERE type = 'table' AND name <> 'migration'",
  );
  database.transaction(() => {
    database.run('PRAGMA defer_foreign_keys = ON');
    for (const { name } of tables) database.run(`DELETE FROM "${name}"`);
  });
}
