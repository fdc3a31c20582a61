import { mkdir, rm } from 'node:fs/promises';
import { run } from '../run.mjs';

const out = '.cache/android';
export const bundle = `${out}/index.android.bundle`;
export const pictures = `${out}/res`;

/** The phone's release bundle and its pictures, by the command that Gradle gives. */
export async function buildBundle() {
  await rm(out, { recursive: true, force: true });
  await mkdir(out, { recursive: true });
  const { code, output, seconds } = await run('node_modules/react-native/cli.js', [
    ...['bundle', '--platform', 'android', '--dev', 'false', '--minify', 'false'],
    ...['--entry-file', 'index.js', '--bundle-output', bundle, '--assets-dest', pictures],
  ]);
  if (code !== 0) throw new Error(`The bundle can't be built\n${output}`);
  console.log(`Bundle: ${seconds.toFixed(1)} s`);
}
