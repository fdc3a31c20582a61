import { randomBytes } from 'node:crypto';
import { mkdtempSync } from 'node:fs';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import { type Account, hasAccount } from './accounts';
import { HERE } from './addresses';
import type { Database } from './database';
import { checkPicture } from './pictures';
import { refuse } from './refusal';

export const PUBLIC_FOLDER = fileURLToPath(new URL('../public', import.meta.url));
/** What the demonstration account shows. Served under /media/demo. */
export const DEMO_PICTURES_FOLDER = fileURLToPath(new URL('../pictures', import.meta.url));

const ownFile = new RegExp(`^${HERE}/(files|media/demo|media)/([\\w-]+(?:/[\\w-]+)*\\.\\w+)(?:\\?|$)`);

/** Pictures that users sent or that were made for them, one folder an account. Served under /files. */
export interface Files {
  folder: string;
  /** Keeps a picture under a name of its own and gives its address. Anything else is refused. */
  savePicture(account: Account, bytes: Uint8Array): Promise<string>;
  /** The bytes behind an address of ours, or nothing. */
  read(address: string): Promise<Buffer | undefined>;
  removeAll(account: Account): Promise<void>;
  /** Removes every account's files. */
  clear(): Promise<void>;
  close(): Promise<void>;
}

export function openFiles(dataDir: string, db: Database): Files {
  const passing = dataDir === ':memory:';
  const folder = passing ? mkdtempSync(path.join(tmpdir(), 'vombrelle-')) : path.resolve(dataDir, 'files');
  const roots = new Map([
    ['files', folder],
    ['media', path.join(PUBLIC_FOLDER, 'media')],
    ['media/demo', DEMO_PICTURES_FOLDER],
  ]);

  // One change at a time: a picture must not land in a folder that is being removed, or bring it back.
  let changing: Promise<unknown> = Promise.resolve();
  function inTurn(change: () => Promise<void>): Promise<void> {
    const done = changing.then(change);
    changing = done.catch(() => {});
    return done;
  }
  const remove = (what: string) => rm(what, { recursive: true, force: true });

  return {
    folder,
    async savePicture(account, bytes) {
      const { extension } = await checkPicture(bytes);
      const name = `${randomBytes(12).toString('hex')}.${extension}`;
      const own = path.join(folder, String(account.id));
      await inTurn(async () => {
        if (!hasAccount(db, account)) refuse(401, '登录状态已失效，请重新登录');
        await mkdir(own, { recursive: true });
        await writeFile(path.join(own, name), bytes);
      });
      return `${HERE}/files/${account.id}/${name}`;
    },
    async read(address) {
      const [, prefix = '', name = ''] = address.match(ownFile) ?? [];
      const root = roots.get(prefix);
      return root ? readFile(path.join(root, name)).catch(() => undefined) : undefined;
    },
    removeAll: ({ id }) => inTurn(() => remove(path.join(folder, String(id)))),
    clear: () =>
      inTurn(async () => {
        await remove(folder);
        await mkdir(folder, { recursive: true });
      }),
    close: () => (passing ? inTurn(() => remove(folder)) : Promise.resolve()),
  };
}
