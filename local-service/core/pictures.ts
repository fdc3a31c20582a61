import sharp from 'sharp';
import { refuse } from './refusal';

/** Four bytes a pixel: red, green, blue, and how much it covers. */
export interface Pixels {
  data: Buffer;
  width: number;
  height: number;
}

/** Enough for a whole phone screen, and quick to work on. */
export const LONGEST_SIDE = 1024;
/** Nothing can be made out in less. */
const SHORTEST_SIDE = 16;
/** A small file can unpack to gigabytes. */
const MOST_PIXELS = 70_000_000;

/** How each kind of file begins. No other kind gets to sharp, which can take seconds to find what an SVG is. */
const signatures = Object.entries({
  jpg: /^\xff\xd8\xff/,
  png: /^.PNG/s,
  webp: /^RIFF.{4}WEBP/s,
  gif: /^GIF8/,
});

/** Tells a picture by its content, whatever the upload called it. What can't be shown is refused. */
export async function checkPicture(bytes: Uint8Array): Promise<{ extension: string }> {
  const start = Buffer.from(bytes.subarray(0, 12)).toString('latin1');
  const [extension] = signatures.find(([, signature]) => signature.test(start)) ?? [];
  const header = extension && (await readHeader(bytes));
  if (!header) refuse(415, '仅支持 JPG、PNG、WebP 和 GIF 图片');
  if (header.width * header.height > MOST_PIXELS) refuse(413, '图片尺寸过大，请换一张');
  if (!(await decode(bytes))) refuse(415, '图片已损坏，请换一张');
  return { extension };
}

/** Nothing for what is no picture. */
export async function readHeader(bytes: Uint8Array) {
  try {
    return await sharp(bytes).metadata();
  } catch {
    return undefined;
  }
}

/** A picture that someone sent, upright and in a size to work on. Nothing when it is damaged or tiny. */
export async function readPixels(bytes: Uint8Array): Promise<Pixels | undefined> {
  const pixels = await decode(bytes);
  return pixels && Math.min(pixels.width, pixels.height) >= SHORTEST_SIDE ? pixels : undefined;
}

export const fromPixels = ({ data, width, height }: Pixels) =>
  sharp(data, { raw: { width, height, channels: 4 } });

async function decode(bytes: Uint8Array): Promise<Pixels | undefined> {
  try {
    // Half a photo is still a photo.
    const { data, info } = await sharp(bytes, { failOn: 'none', limitInputPixels: MOST_PIXELS })
      .rotate()
      .resize({ width: LONGEST_SIDE, height: LONGEST_SIDE, fit: 'inside', withoutEnlargement: true })
      .toColourspace('srgb')
      .ensureAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true });
    return { data, width: info.width, height: info.height };
  } catch {
    return undefined;
  }
}
