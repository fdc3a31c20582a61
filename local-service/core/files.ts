import { randomBytes } from 'node:crypto';
import { mkdtempSync } from 'node:fs';
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import type { Account } from './accounts';
import { HERE } from './addresses';
import { refuse } from './refusal';

export const PUBLIC_FOLDER = fileURLToPath(new URL('../public', import.meta.url));
/** What the demonstration account shows. Served under /media/demo. */
export const DEMO_PICTURES_FOLDER = fileURLToPath(new URL('../pictures', import.meta.url));

const extensions: Record<string, string> = { jpeg: 'jpg', png: 'png', webp: 'webp', gif: 'gif' };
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

export function openFiles(dataDir: string): Files {
  const passing = dataDir === ':memory:';
  const folder = passing ? mkdtempSync(path.join(tmpdir(), 'vombrelle-')) : path.resolve(dataDir, 'files');
  const roots = new Map([
    ['files', folder],
    ['media', path.join(PUBLIC_FOLDER, 'media')],
    ['media/demo', DEMO_PICTURES_FOLDER],
  ]);

  return {
    folder,
    async savePicture({ id }, bytes) {
      const extension = (await extensionOf(bytes)) ?? refuse(415, '仅支持 JPG、PNG、WebP 和 GIF 图片');
      const name = `${randomBytes(12).toString('hex')}.${extension}`;
      await mkdir(path.join(folder, String(id)), { recursive: true });
      await writeFile(path.join(folder, String(id), name), bytes);
      return `${HERE}/files/${id}/${name}`;
    },
    async read(address) {
      const [, prefix = '', name = ''] = address.match(ownFile) ?? [];
      const root = roots.get(prefix);
      return root ? readFile(path.join(root, name)).catch(() => undefined) : undefined;
    },
    removeAll: ({ id }) => rm(path.join(folder, String(id)), { recursive: true, force: true }),
    async clear() {
      await rm(folder, { recursive: true, force: true });
      await mkdir(folder, { recursive: true });
    },
    close: () => (passing ? rm(folder, { recursive: true, force: true }) : Promise.resolve()),
  };
}

/** Tells a picture by its content, whatever the upload called it. */
async function extensionOf(bytes: Uint8Array): Promise<string | undefined> {
  try {
    return extensions[(await sharp(bytes).metadata()).format];
  } catch {
    return undefined;
  }
}
