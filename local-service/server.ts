/**
 * The local service: the app, the REST calls under /api/v1, and the pages and pictures they need.
 *
 * How to add a call
 * 1. Open its family in `families/` (the prefix says which) and add `api.get('/path', async (request) => …)`.
 *    What it returns becomes the answer's `data`; `refuse(404, '…')` answers with a message for the user.
 *    Callers are signed in unless the route has `{ config: { open: true } }`, and `caller(request)` is their
 *    account. A `userId` anywhere in the request has been checked.
 * 2. Read the body or query with `need` (all of it) and `read` (what is there), from `core/fields.ts`.
 *    Uploads are fields of the body too: `need(request.body, { file: upload })`.
 * 3. Store pictures with `files.savePicture` and keep the address it gives; `mediaAddress` gives those of our own
 *    files. Both begin with `HERE`: replies and JSON bodies are translated to the name by which the caller knows this
 *    service, and back.
 *    Open a picture that someone sent with `readPixels`, never with sharp itself: it may be tiny or damaged.
 * 4. New tables are steps in the family's `migrations`; what the demonstration account shows is its `seedDemo`.
 * 5. No request may end in a 500 or keep the others waiting: give the call's fields a row in `hostile.test.ts`.
 */
import { mkdirSync } from 'node:fs';
import path from 'node:path';
import Fastify, { type FastifyPluginAsync } from 'fastify';
import { addControls } from './control';
import { accountTables } from './core/accounts';
import { addApi } from './core/api';
import { BODY_BYTES } from './core/bodies';
import { addCors } from './core/cors';
import { openDatabase } from './core/database';
import { addFaults, type Fault } from './core/faults';
import { openFiles } from './core/files';
import { addPages } from './core/pages';
import { addRequestLog, type LoggedRequest } from './core/requestLog';
import type { Family, Service } from './core/service';
import { sessionTables } from './core/sessions';
import { smsTables } from './core/smsCodes';
import { account } from './families/account';
import { areas } from './families/areas';
import { avatars } from './families/avatars';
import { calendar } from './families/calendar';
import { chat } from './families/chat';
import { imports } from './families/imports';
import { speech } from './families/speech';
import { tryon } from './families/tryon';
import { wardrobe } from './families/wardrobe';
import { openDemoAccounts } from './seeds/accounts';

const families: readonly Family[] = [
  account,
  wardrobe,
  imports,
  calendar,
  areas,
  chat,
  speech,
  avatars,
  tryon,
];

export interface ServiceOptions {
  /** 0 takes any free port. */
  port?: number;
  /** A folder, or `:memory:` to keep nothing. */
  dataDir?: string;
  /** `demo` opens the demonstration accounts that are missing. */
  seed?: 'demo' | 'empty';
  /** Serves the test controls under /control. */
  controls?: boolean;
  /** Takes the lines meant for whoever runs the service, SMS codes among them. */
  print?: (line: string) => void;
}

export async function startService(options: ServiceOptions = {}) {
  const { port = 0, dataDir = ':memory:', seed = 'demo', controls = false, print = () => {} } = options;
  if (dataDir !== ':memory:') mkdirSync(dataDir, { recursive: true });

  const db = openDatabase(dataDir === ':memory:' ? dataDir : path.join(dataDir, 'service.db'), [
    { owner: 'core', steps: [...accountTables, ...sessionTables, ...smsTables] },
    ...families.map(({ name, migrations = [] }) => ({ owner: name, steps: migrations })),
  ]);
  const files = openFiles(dataDir, db);
  const service: Service = { db, files, families, controls, print };
  if (seed === 'demo') {
    // One that is there is not filled again, so a start that breaks off must leave none half full.
    db.run('BEGIN');
    await openDemoAccounts(service);
    db.run('COMMIT');
  }

  const app = Fastify({ bodyLimit: BODY_BYTES, exposeHeadRoutes: false, forceCloseConnections: true });
  const faults: Fault[] = [];
  const log: LoggedRequest[] = [];
  const site: FastifyPluginAsync = async (scope) => {
    addCors(scope);
    if (controls) {
      addRequestLog(scope, log);
      addFaults(scope, faults);
    }
    await addApi(scope, service);
    await addPages(scope, service);
  };
  const control: FastifyPluginAsync = async (scope) => addControls(scope, service, faults, log);
  await app.register(site);
  if (controls) await app.register(control, { prefix: '/control' });

  await app.listen({ port, host: '127.0.0.1' });
  const address = app.server.address();
  return {
    url: `http://localhost:${typeof address === 'object' && address ? address.port : port}`,
    async close() {
      await app.close();
      db.close();
      await files.close();
    },
  };
}
