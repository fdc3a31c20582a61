import sharp from 'sharp';
import { fromPixels, LONGEST_SIDE, type Pixels, readPixels } from '../../core/pictures';
import { groundOf, middle } from './ground';

/** Cuts a garment out of its photo. Nothing comes back when it can't be told from the ground. */
export async function cutOut(photo: Uint8Array): Promise<Pixels | undefined> {
  const pixels = await readPixels(photo);
  if (!pixels) return undefined;
  const { data } = pixels;
  const isCutOut = data[3] === 0;
  if (!isCutOut) await takeGroundAway(pixels);

  let covered = 0;
  for (let alpha = 3; alpha < data.length; alpha += 4) {
    if (data[alpha]) covered += 1;
    else data.fill(0, alpha - 3, alpha);
  }
  const share = covered / (pixels.width * pixels.height);
  return share > 0.01 && share < 0.97 ? trim(pixels) : undefined;
}

/** Leaves a narrow margin around the garment. */
async function trim(pixels: Pixels): Promise<Pixels> {
  const margin = Math.round(LONGEST_SIDE / 40);
  const trimmed = await fromPixels(pixels)
    .trim()
    .extend({ top: margin, bottom: margin, left: margin, right: margin, background: '#0000' })
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { data: trimmed.data, width: trimmed.info.width, height: trimmed.info.height };
}

async function takeGroundAway(pixels: Pixels): Promise<void> {
  const { data, width, height } = pixels;
  const smooth = await fromPixels(pixels).blur(1).raw().toBuffer();
  const heights = differences(smooth, await groundOf(pixels));
  const levels = flood(heights, await findSprings(heights, width), width);
  const shore = findShore(levels, width);
  // The median drops specks. Blurred and steepened, the edge is soft and lies just inside the garment.
  const cover = await sharp(
    levels.map((level) => (level > shore ? 255 : 0)),
    { raw: { width, height, channels: 1 } },
  )
    .median(5)
    .blur(1.2)
    .linear(2, -255)
    .extractChannel(0)
    .raw()
    .toBuffer();
  for (const [pixel, alpha] of cover.entries()) data[pixel * 4 + 3] = alpha;
}

/** How unlike the ground each pixel is. Shadow only darkens the ground, so it counts for less than another colour. */
function differences(photo: Buffer, ground: Buffer): Uint8Array {
  const result = new Uint8Array(photo.length / 4);
  for (let pixel = 0; pixel < result.length; pixel++) {
    let own = 0;
    let both = 0;
    let under = 1;
    for (let byte = pixel * 4; byte < pixel * 4 + 3; byte++) {
      const value = photo[byte] ?? 0;
      const base = ground[byte] ?? 0;
      own += value * value;
      both += value * base;
      under += base * base;
    }
    const light = Math.max(0.6, Math.min(1, both / under));
    const tint = Math.sqrt(Math.max(0, own - 2 * light * both + light * light * under));
    result[pixel] = Math.min(255, tint + 0.25 * (1 - light) * Math.sqrt(under));
  }
  return result;
}

/**
 * Where water comes from: the edges of the photo, and each broad patch that looks as much like the ground as they do.
 * Such patches lie inside handles and necklaces.
 */
async function findSprings(heights: Uint8Array, width: number): Promise<number[]> {
  const height = heights.length / width;
  const broad = await sharp(heights, { raw: { width, height, channels: 1 } })
    .blur(4)
    .extractChannel(0)
    .raw()
    .toBuffer();
  // Plain loops: a million pixels go through here while every other call waits.
  const springs: number[] = [];
  for (let pixel = 0; pixel < heights.length; pixel++) {
    if (pixel < width || pixel >= heights.length - width || (pixel + 1) % width < 2) springs.push(pixel);
  }
  const usual = middle(springs.map((pixel) => broad[pixel] ?? 0));
  for (let pixel = 0; pixel < heights.length; pixel++) {
    if ((broad[pixel] ?? 0) <= usual) springs.push(pixel);
  }
  return springs;
}

/** Takes differences for heights, and tells how high water from the springs has to rise to reach each pixel. */
function flood(heights: Uint8Array, springs: number[], width: number): Uint8Array {
  const levels = new Uint8Array(heights.length);
  const reached = new Uint8Array(heights.length);
  // The pixels to go on from at each level, chained: the last one, and for each the one before.
  const last = new Int32Array(256).fill(-1);
  const before = new Int32Array(heights.length);

  function reach(pixel: number, water: number) {
    if (reached[pixel]) return;
    reached[pixel] = 1;
    const level = Math.max(water, heights[pixel] ?? 0);
    levels[pixel] = level;
    before[pixel] = last[level] ?? -1;
    last[level] = pixel;
  }

  for (const pixel of springs) reach(pixel, 0);
  for (let level = 0; level < 256; level++) {
    for (let pixel = last[level] ?? -1; pixel >= 0; pixel = last[level] ?? -1) {
      last[level] = before[pixel] ?? -1;
      const x = pixel % width;
      if (x > 0) reach(pixel - 1, level);
      if (x < width - 1) reach(pixel + 1, level);
      if (pixel >= width) reach(pixel - width, level);
      if (pixel + width < heights.length) reach(pixel + width, level);
    }
  }
  return levels;
}

/**
 * The level at which the water stands still, taking the least of the land that is left: it has covered the ground, but
 * not run into the garment yet. Once it does, it cuts bays into it, and the water's edge grows long.
 */
function findShore(levels: Uint8Array, width: number): number {
  const covered = new Uint32Array(256);
  const growth = new Int32Array(256);
  function meet(one: number, other: number) {
    const low = Math.min(one, other);
    const high = Math.max(one, other);
    growth[low] = (growth[low] ?? 0) + 1;
    growth[high] = (growth[high] ?? 0) - 1;
  }
  for (let pixel = 0; pixel < levels.length; pixel++) {
    const level = levels[pixel] ?? 0;
    covered[level] = (covered[level] ?? 0) + 1;
    meet(level, levels[pixel + 1] ?? level);
    meet(level, levels[pixel + width] ?? level);
  }

  const ground = covered.indexOf(Math.max(...covered.subarray(0, 12)));
  let shore = ground;
  let left = levels.length;
  let edge = 0;
  let shortest = Infinity;
  let least = Infinity;
  for (const [level, share] of covered.entries()) {
    left -= share;
    edge += growth[level] ?? 0;
    if (level < ground) continue;
    // A plain garment goes under whole, without any bays.
    const isDrowning = level > ground && share > left && share > (covered[level - 1] ?? 0);
    if (isDrowning || edge > 1.55 * shortest) break;
    shortest = Math.min(shortest, edge);
    if (share / left < least) {
      least = share / left;
      shore = level;
    }
  }
  return shore;
}
