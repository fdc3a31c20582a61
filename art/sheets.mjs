// Contact sheets: every picture of an area at the size the app shows it, those in use first, large before small.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import sharp from 'sharp';
import { fileName } from './code.mjs';
import { cache } from './redraw.mjs';

const sheet = { width: 1600, height: 1500, ground: '#c8b8a9', gap: 18, label: 30 };
/**
 * Greatest width and height of a tile, in pixels.
 */
const largest = { inUse: [700, 440], spare: [120, 120] };

async function tile(folder, { name, picture }) {
  const [w, h] = picture.size;
  const [widest, tallest] = picture.spare ? largest.spare : largest.inUse;
  // Shrinks to fit both limits and never enlarges: 1400 × 440 in use gets 0.5 and becomes 700 ×
  // 220, while a spare 48 × 48 stays as it is.
  const scale = Math.min(1, widest / w, tallest / h);
  // A very flat picture could round to 0, which is no valid size, so 1 is the least.
  const size = [w, h].map((side) => Math.max(1, Math.round(side * scale)));
  const stored = picture.kind === 'bitmap' || picture.kind === 'gif';
  // Bitmaps and gifs are read from the output folder, so they must be written before. Others are
  // drawn afresh, with the first width and height pair replaced so that they are rendered at tile
  // size.
  const source = stored
    ? await readFile(new URL(fileName(name, picture), folder))
    : Buffer.from(
        picture
          .draw()
          .replace(
            /width="[\d.]+" height="[\d.]+"/,
            `width="${size[0]}" height="${size[1]}" preserveAspectRatio="xMidYMid"`,
          ),
      );
  const image = await sharp(source)
    .resize(...size, { fit: 'contain', background: '#0000' })
    .png()
    .toBuffer();
  return {
    name,
    image,
    width: size[0],
    height: size[1],
    note: `${w} × ${h}${scale < 1 ? ' ↓' : ''}`,
    spare: !!picture.spare,
  };
}

/** Tiles in rows, rows in sheets. */
function arrange(tiles) {
  const pages = [[]];
  let [x, y, row] = [sheet.gap, sheet.gap, 0];
  for (const item of tiles) {
    // A long name can be wider than its picture: 20 letters reserve 148 pixels.
    const width = Math.max(item.width, item.name.length * 7.4);
    const height = item.height + sheet.label;
    // The next row starts below the tallest tile of this one, labels included.
    if (x + width > sheet.width - sheet.gap) [x, y, row] = [sheet.gap, y + row + sheet.gap, 0];
    if (y + height > sheet.height) {
      pages.push([]);
      [x, y, row] = [sheet.gap, sheet.gap, 0];
    }
    // Name widths give fractions, and sharp takes only whole offsets.
    pages.at(-1).push({ ...item, x: Math.round(x), y: Math.round(y) });
    x += width + sheet.gap;
    row = Math.max(row, height);
  }
  return pages;
}

export async function drawSheets({ area, owned, singles }, output) {
  const folder = new URL('sheets/', cache);
  await mkdir(folder, { recursive: true });
  const pictures = [...singles, ...owned];
  const tiles = await Promise.all(pictures.map((entry) => tile(new URL(`${area}/`, output), entry)));
  // In-use tiles sort as 0 and spare ones as 1; height decides within each group, which keeps rows
  // even.
  tiles.sort((a, b) => Number(a.spare) - Number(b.spare) || b.height - a.height);
  return Promise.all(
    arrange(tiles).map(async (page, i) => {
      // The sheet ends just under its lowest label instead of at full height.
      const height = Math.max(...page.map((item) => item.y + item.height)) + sheet.label + sheet.gap;
      const labels = page.map(
        ({ name, note, x, y, height: h }) =>
          `<text x="${x}" y="${y + h + 13}">${name}</text><text x="${x}" y="${y + h + 25}" opacity=".6">${note}</text>`,
      );
      const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${sheet.width}" height="${height}" font-family="sans-serif" font-size="12">${labels.join('')}</svg>`;
      const file = new URL(`${area}-${i + 1}.png`, folder);
      // The labels go on last, as one transparent layer over all pictures.
      const image = sharp({
        create: { width: sheet.width, height, channels: 3, background: sheet.ground },
      }).composite([
        ...page.map(({ image: input, x: left, y: top }) => ({ input, left, top })),
        { input: Buffer.from(text) },
      ]);
      await writeFile(file, await image.png().toBuffer());
      return file.pathname;
    }),
  );
}
