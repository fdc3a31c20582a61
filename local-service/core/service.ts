import type { FastifyInstance } from 'fastify';
import type { Account } from './accounts';
import type { Database } from './database';
import type { Files } from './files';

/** What every family works with. */
export interface Service {
  db: Database;
  files: Files;
  families: readonly Family[];
  /** Test controls are on. */
  controls: boolean;
  /** Tells whoever runs the service. */
  print(line: string): void;
}

/** One group of calls with the tables and the demonstration data that belong to them. */
export interface Family {
  name: string;
  /** Stands before the paths of its calls, below /api/v1. */
  prefix: string;
  /**
   * SQL steps. Each runs once, in order; add new ones at the end. A table of what users own has
   * `account_id INTEGER NOT NULL REFERENCES account ON DELETE CASCADE`, so it goes with the account.
   */
  migrations?: readonly string[];
  routes(api: FastifyInstance, service: Service): void;
  /** What every new account starts with. */
  prepareAccount?(account: Account, service: Service): void;
  /** What the demonstration account has on top. */
  seedDemo?(account: Account, service: Service): void | Promise<void>;
}
