// node service/drawOccasions.mjs   Draws each occasion twice into public/media/occasions/: as a chip with its name,
// and as a mark for a calendar day. The results are committed.
import { mkdir, writeFile } from 'node:fs/promises';
import { light } from '../art/kit/core.mjs';
import { strokes } from '../art/kit/icons.mjs';

const folder = new URL('public/media/occasions/', import.meta.url);
const occasions = [
  ['party', '聚会', '#5147d9', 'party-popper'],
  ['daily', '日常', '#0f63a8', 'coffee'],
  ['date', '约会', '#b0123f', 'heart'],
  ['shopping', '逛街', '#bb30a8', 'shopping-bag'],
  ['outdoor', '户外', '#0a9d60', 'trees'],
  ['indoor', '室内', '#b97f2c', 'sofa'],
  ['business', '商务', '#2f7392', 'briefcase-business'],
  ['work', '上班', '#3095e2', 'building-2'],
  ['commute', '通勤', '#7a6a8f', 'train-front'],
];

const icon = (name, color, move) =>
  `<path d="${strokes(name)}" transform="${move}" fill="none" stroke="${color}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`;
const drawing = (name, [width, height], content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"><title>${name}</title>${content}</svg>\n`;

await mkdir(folder, { recursive: true });
for (const [code, name, color, picture] of occasions) {
  const ground = `fill="${light(color, 0.88)}"`;
  const chip = `<rect width="124" height="52" rx="26" ${ground}/>${icon(picture, color, 'translate(18 13) scale(1.08)')}<text x="78" y="34.5" font-size="24" font-weight="500" text-anchor="middle" fill="${color}">${name}</text>`;
  const mark = `<circle cx="24" cy="24" r="24" ${ground}/>${icon(picture, color, 'translate(9.6 9.6) scale(1.2)')}`;
  await writeFile(new URL(`${code}.svg`, folder), drawing(name, [124, 52], chip));
  await writeFile(new URL(`${code}-mark.svg`, folder), drawing(name, [48, 48], mark));
}
