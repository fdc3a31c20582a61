// Builds the phone's release bundle as Gradle does, prints its size and takes it on the tour.
import { execFile, fork } from 'node:child_process';
import { once } from 'node:events';
import { readdir, readFile, stat } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import { buildBundle, bundle, pictures } from './metro.mjs';

const bytecode = join(dirname(bundle), 'index.android.hbc');
const require = createRequire(import.meta.url);

const megabytes = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;

async function compile() {
  const folder = { darwin: 'osx-bin', linux: 'linux64-bin', win32: 'win64-bin' }[process.platform];
  const hermes = dirname(require.resolve('hermes-compiler/package.json'));
  const flags = ['-w', '-emit-binary', '-O', '-output-source-map'];
  await promisify(execFile)(join(hermes, 'hermesc', folder, 'hermesc'), [...flags, '-out', bytecode, bundle]);
}

/** Android knows a picture by its letters and digits alone, and would show one for the other. */
async function checkPictureNames() {
  const known = new Map();
  const assets = /"httpServerLocation": "(.+)",[^}]*"name": "(.+)"/g;
  for (const [, folder, file] of (await readFile(bundle, 'utf8')).matchAll(assets)) {
    const path = `${folder}/${file}`;
    const id = path.toLowerCase().replace(/[^a-z0-9/]/g, '');
    if (known.has(id)) throw new Error(`Android can't tell the pictures ${known.get(id)} and ${path} apart`);
    known.set(id, path);
  }
}

async function sizes() {
  const code = await readFile(bytecode);
  const packed = await promisify(gzip)(code);
  const entries = await readdir(pictures, { recursive: true, withFileTypes: true });
  const files = entries.filter((entry) => entry.isFile());
  const bytes = await Promise.all(
    files.map(async (file) => (await stat(join(file.parentPath, file.name))).size),
  );
  const pictureBytes = bytes.reduce((sum, size) => sum + size, 0);
  return [
    `Hermes bytecode: ${megabytes(code.length)} (${megabytes(packed.length)} gzipped)`,
    `${files.length} pictures: ${megabytes(pictureBytes)}`,
    `Total: ${megabytes(code.length + pictureBytes)}`,
  ].join('\n');
}

try {
  await buildBundle();
  await checkPictureNames();
  const tour = fork(new URL('tour/tour.mjs', import.meta.url), ['--no-build']);
  const [[code]] = await Promise.all([once(tour, 'exit'), compile()]);
  console.log(await sizes());
  process.exitCode = code ?? 1;
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
