import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { build, preview } from 'vite';

/** Builds a page that is no part of the product from the app's own modules, as the product is built. */
export async function servePage(root) {
  mkdirSync('.cache', { recursive: true });
  const folder = resolve(mkdtempSync('.cache/page-'));
  const output = { build: { outDir: folder, emptyOutDir: true }, logLevel: 'warn' };
  await build({ ...output, root, configFile: 'vite.config.ts' });
  const server = await preview({ ...output, root, configFile: false, preview: { port: 0 } });
  return {
    url: server.resolvedUrls.local[0],
    folder,
    async close() {
      await server.close();
      rmSync(folder, { recursive: true });
    },
  };
}
