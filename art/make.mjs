// npm run art [-- --sheets] [area …]   Draws the pictures of the named areas, or of all; `service` stands for those
// of the local service. See README.md.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { areaNames, readArea } from './areas.mjs';
import { bitmapsModule, drawingsModule, fileName, singleModule, tableModule } from './code.mjs';
import { planPictures } from './redraw.mjs';
import { pixels, render } from './render.mjs';
import { writeServicePictures } from './service/draw.mjs';
import { drawSheets } from './sheets.mjs';

/**
 * The slash at the end matters: without it, an area's folder would resolve beside `figma` instead
 * of inside it.
 */
const output = new URL('../src/assets/figma/', import.meta.url);
/**
 * This source text goes into the hash of each area picture, so an edit to render.mjs draws them
 * all again.
 */
const renderer = await readFile(new URL('render.mjs', import.meta.url), 'utf8');

/** Runs jobs side by side, as many at a time as keep the processor busy. */
async function inParallel(jobs) {
  // All workers pull from this one iterator, so each job is taken once and a slow one holds up
  // only its own worker.
  const waiting = jobs.values();
  const worker = async () => {
    for (const job of waiting) await job();
  };
  await Promise.all(Array.from({ length: 8 }, worker));
}

/** Writes an area's modules and gives the jobs that draw its picture files. */
async function writeArea({ area, table, groups, owned, singles }) {
  const folder = new URL(`${area}/`, output);
  // planPictures lists this folder, which would fail if it did not exist.
  await mkdir(folder, { recursive: true });
  const drawings = owned.filter(({ picture }) => picture.kind === 'drawing');
  const bitmaps = owned.filter(({ picture }) => picture.kind === 'bitmap' || picture.kind === 'gif');

  const modules = new Map([[`${table}.ts`, tableModule(area, table, groups)]]);
  if (drawings.length) modules.set('drawings.tsx', drawingsModule(area, drawings));
  if (bitmaps.length) modules.set('bitmaps.ts', bitmapsModule(bitmaps));
  for (const { name, picture } of singles) modules.set(`${name}.ts`, singleModule(name, picture));
  for (const [file, text] of modules) await writeFile(new URL(file, folder), text);

  const pictures = new Map(
    [...bitmaps, ...singles].map(({ name, picture }) => {
      // The SVG text is made even for unchanged pictures, since it is what gets hashed; only the
      // costly render waits in the job.
      const drawn = picture.draw();
      const source = [drawn, pixels(picture), renderer];
      return [fileName(name, picture), { source, draw: () => render(picture, drawn) }];
    }),
  );
  // planPictures deletes files it is not told of, so the modules just written must be named in
  // `keep`.
  return planPictures({ name: area, folder, pictures, keep: [...modules.keys()] });
}

const options = process.argv.slice(2);
const known = [...areaNames, 'service'];
const wanted = options.filter((option) => !option.startsWith('--'));
const unknown = wanted.find((area) => !known.includes(area));
if (unknown) throw new Error(`No area called ${unknown}. There are ${known.join(', ')}.`);

const started = Date.now();
const chosen = wanted.length ? wanted : known;
/**
 * Filtering `areaNames` drops `service` and makes a name given twice count once.
 */
const areas = areaNames.filter((area) => chosen.includes(area)).map(readArea);
const written = await Promise.all(areas.map(writeArea));
if (chosen.includes('service')) written.push(await writeServicePictures());
const jobs = written.flatMap((area) => area.jobs);
await inParallel(jobs);
// Hashes are saved only after all jobs succeed. If one throws, the old hashes stay and the changed
// pictures are drawn again next time.
for (const { remember } of written) await remember();
console.log(`${jobs.length} pictures drawn in ${((Date.now() - started) / 1000).toFixed(1)} s`);

if (options.includes('--sheets')) {
  // Sheets come after the pictures are drawn, and only for `areas`, so `service` gets none.
  for (const area of areas) console.log((await drawSheets(area, output)).join('\n'));
}
