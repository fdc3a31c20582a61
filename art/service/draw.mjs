// Draws the local service's pictures into local-service/pictures/ with the catalogue that tells of them, and its icons into
// local-service/public/media/.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { planPictures } from '../redraw.mjs';
import { readCatalogue } from './catalogue.mjs';
import { icons } from './icons.mjs';

const folder = new URL('../../local-service/pictures/', import.meta.url);
const media = new URL('../../local-service/public/media/', import.meta.url);
const encoders = await readFile(new URL('catalogue.mjs', import.meta.url), 'utf8');

/** JSON as the formatter wants it: short lists on one line. */
const written = (value) =>
  `${JSON.stringify(value, null, 2).replace(/^( *"\w+": )\[\n([^[\]{}]*?)\n *\]/gm, (list, start, items) => {
    const line = `${start}[${items.trim().replace(/,\n */g, ', ')}]`;
    return line.length < 110 ? line : list;
  })}\n`;

/** Gives the jobs that draw what changed. */
export async function writeServicePictures() {
  const { catalogue, files } = readCatalogue();
  await mkdir(folder, { recursive: true });
  await writeFile(new URL('catalogue.json', folder), written(catalogue));
  for (const [file, text] of icons) await writeFile(new URL(file, media), text);

  const pictures = new Map(
    [...files].map(([file, { text, encode }]) => [
      file,
      { source: [text, encoders], draw: () => encode(text) },
    ]),
  );
  return planPictures({ name: 'service', folder, pictures, keep: ['catalogue.json'] });
}
