// Builds the phone's release bundle as Gradle does, prints its size and tries its start.
import { execFile } from 'node:child_process';
import { mkdir, readdir, readFile, rm, stat } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const root = fileURLToPath(new URL('../..', import.meta.url));
const out = join(root, '.cache/android');
const bundle = join(out, 'index.android.bundle');
const bytecode = join(out, 'index.android.hbc');
const pictures = join(out, 'res');
const require = createRequire(import.meta.url);
const { name } = require(join(root, 'app.json'));

async function run(title, program, args) {
  const started = performance.now();
  try {
    const { stdout } = await promisify(execFile)(program, args, { cwd: root });
    console.log(`${title}: ${((performance.now() - started) / 1000).toFixed(1)} s`);
    return stdout.trim();
  } catch (error) {
    throw new Error(`${title} failed\n${error.stderr || error.stdout || error.message}`);
  }
}

const megabytes = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;

async function compile() {
  const folder = { darwin: 'osx-bin', linux: 'linux64-bin', win32: 'win64-bin' }[process.platform];
  const hermes = dirname(require.resolve('hermes-compiler/package.json'));
  const flags = ['-w', '-emit-binary', '-O', '-output-source-map'];
  await run('Bytecode', join(hermes, 'hermesc', folder, 'hermesc'), [...flags, '-out', bytecode, bundle]);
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
  await rm(out, { recursive: true, force: true });
  await mkdir(out, { recursive: true });
  await run('Bundle', process.execPath, [
    join(root, 'node_modules/react-native/cli.js'),
    ...['bundle', '--platform', 'android', '--dev', 'false', '--minify', 'false'],
    ...['--entry-file', 'index.js', '--bundle-output', bundle, '--assets-dest', pictures],
  ]);
  await checkPictureNames();
  const start = fileURLToPath(new URL('startBundle.cjs', import.meta.url));
  const [greeting] = await Promise.all([run('Start', process.execPath, [start, bundle, name]), compile()]);
  console.log(`${greeting}\n${await sizes()}`);
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
}
