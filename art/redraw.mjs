// Draws again only those picture files whose drawing has changed since the last run.
import { createHash } from 'node:crypto';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';

export const cache = new URL('../.cache/', import.meta.url);

/**
 * `pictures` holds by file name what a picture is drawn from and how. Gives the jobs that draw what has changed;
 * `remember` is for when they are done. Whatever else lies in the folder goes, except the files to `keep`.
 */
export async function planPictures({ name, folder, pictures, keep }) {
  const present = (await readdir(folder, { recursive: true })).filter((file) => /\.\w+$/.test(file));
  for (const file of present) {
    if (!pictures.has(file) && !keep.includes(file)) await rm(new URL(file, folder));
  }

  const hashFile = new URL(`art/${name}.json`, cache);
  const known = JSON.parse(await readFile(hashFile, 'utf8').catch(() => '{}'));
  const hashes = {};
  const jobs = [];
  for (const [file, { source, draw }] of pictures) {
    hashes[file] = createHash('sha1').update(JSON.stringify(source)).digest('base64url');
    if (hashes[file] === known[file] && present.includes(file)) continue;
    jobs.push(async () => {
      const place = new URL(file, folder);
      await mkdir(new URL('./', place), { recursive: true });
      await writeFile(place, await draw());
    });
  }
  const remember = async () => {
    await mkdir(new URL('./', hashFile), { recursive: true });
    await writeFile(hashFile, JSON.stringify(hashes));
  };
  return { jobs, remember };
}
