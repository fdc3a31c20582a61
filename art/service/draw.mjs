// Draws the local service's pictures into service/pictures/ and writes the catalogue that tells of them.
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { readCatalogue } from './catalogue.mjs';

const folder = new URL('../../service/pictures/', import.meta.url);
const encoders = await readFile(new URL('catalogue.mjs', import.meta.url), 'utf8');

/** JSON as the formatter wants it: short lists on one line. */
const written = (value) =>
  `${JSON.stringify(value, null, 2).replace(/^( *"\w+": )\[\n([^[\]{}]*?)\n *\]/gm, (list, start, items) => {
    const line = `${start}[${items.trim().replace(/,\n */g, ', ')}]`;
    return line.length < 110 ? line : list;
  })}\n`;

/** Gives the jobs that draw what changed. */
export async function writeServicePictures(cache) {
  const { catalogue, files } = readCatalogue();
  await mkdir(folder, { recursive: true });
  await writeFile(new URL('catalogue.json', folder), written(catalogue));

  const present = await readdir(folder, { recursive: true });
  for (const name of present) {
    if (/\.(png|jpg)$/.test(name) && !files.has(name)) await rm(new URL(name, folder));
  }

  const hashFile = new URL('art/service.json', cache);
  const known = JSON.parse(await readFile(hashFile, 'utf8').catch(() => '{}'));
  const hashes = {};
  const jobs = [];
  for (const [name, { text, encode }] of files) {
    hashes[name] = createHash('sha1').update(encoders).update(text).digest('base64url');
    if (hashes[name] === known[name] && present.includes(name)) continue;
    jobs.push(async () => {
      const file = new URL(name, folder);
      await mkdir(new URL('./', file), { recursive: true });
      await writeFile(file, await encode(text));
    });
  }
  return { jobs, remember: () => writeFile(hashFile, JSON.stringify(hashes)) };
}
