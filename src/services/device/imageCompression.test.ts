/*
 * Tests the compression against recorded file lengths instead of a real encoder. `openPicture`
 * imitates a loaded image that looks its lengths up in a table, and `searchInOrder` finds the
 * expected result by going through the whole table. The compression must reach the same result,
 * with few encodings, and must release each image it opened. `encodings` and `openImages` do the
 * counting and start from zero before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { LoadedImage } from '../../platform/images/types';
import { type CompressionProgress, compressImageToSize, smartCompressImage } from './imageCompression';
import { measuredJpegs } from './measuredJpegs.testing';

/**
 * `vi.mock` is moved above the imports, so the mock it refers to has to be hoisted as well.
 */
const { load } = vi.hoisted(() => ({ load: vi.fn() }));
vi.mock('../../platform/images/imageTools', () => ({ imageTools: { shrinksUploads: true, load } }));

/**
 * The recorded lengths have one row for each factor and one column for each quality. Both lists
 * must therefore keep the order and the values that the compression uses.
 */
const FACTORS = [1, 0.94, 0.88, 0.82, 0.76, 0.7, 0.64, 0.58, 0.52, 0.46, 0.4];
const QUALITIES = [92, 88, 84, 80, 76, 72, 68, 64, 60, 56, 52, 48, 44, 40, 36, 32];
const MIB = 1_048_576;

interface Picture {
  width: number;
  height: number;
  lengths: number[][];
}

let encodings = 0;
let openImages = 0;

/** A picture whose files are as long as the recorded ones. A saved file's address tells its size and quality. */
function openPicture(picture: Picture, width = picture.width): LoadedImage {
  openImages++;
  // The current width tells the row, so no two factors may give a picture the same width. A width
  // or quality outside the table gives NaN, which fits no limit.
  const lengthAt = (quality: number) => {
    const row = FACTORS.findIndex((factor) => scaled(picture, factor).width === width);
    return picture.lengths[row]?.[QUALITIES.indexOf(quality)] ?? Number.NaN;
  };
  const image: Partial<LoadedImage> = {
    width: picture.width,
    height: picture.height,
    // A copy gets a width of its own, while `resize` changes the width of the image itself. Each
    // copy also counts as one more open image.
    copy: async (copyWidth) => openPicture(picture, copyWidth),
    resize: async (newWidth) => {
      width = newWidth;
    },
    // Only measuring counts as an encoding here; `saveJpeg` leaves the counter alone.
    encodedLength: async (quality) => {
      encodings++;
      return lengthAt(quality);
    },
    saveJpeg: async (quality) => ({ uri: `/cache/${width}-q${quality}.jpg`, size: lengthAt(quality) }),
    dispose: () => openImages--,
  };
  return image as LoadedImage;
}

function scaled({ width, height }: Picture, factor: number) {
  // Factor 1 makes the longer side 2400 pixels, so a 3:4 portrait becomes 1800 by 2400.
  const scale = (2400 * factor) / Math.max(width, height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}

/** What encoding everything, one after the other, ends with. */
function searchInOrder(picture: Picture, fileSize: number, maxBytes: number) {
  const count = maxBytes >= 5 * MIB ? 10 : maxBytes >= 2 * MIB ? 13 : 16;
  // 102,400 bytes either way of 1 MiB gives 946,176 to 1,150,976, both included.
  const isInWindow = (length: number) => Math.abs(length - MIB) <= 102_400;
  const distance = (length: number) => Math.abs(length - MIB);
  let nearest: { length: number; name: string } | undefined;
  let shortest: { length: number; name: string } | undefined;
  for (const [row, factor] of FACTORS.entries()) {
    const { width, height } = scaled(picture, factor);
    const isHeavy = (fileSize / (picture.width * picture.height)) * width * height * 0.25 > 1.5 * maxBytes;
    for (const [column, quality] of QUALITIES.slice(0, count).entries()) {
      // Skipping here, rather than filtering the list beforehand, keeps `column` pointing at the
      // recorded length of its quality.
      if (isHeavy && quality > 72) continue;
      const found = { length: picture.lengths[row]?.[column] ?? 0, name: `${width}-q${quality}` };
      if (isInWindow(maxBytes) && isInWindow(found.length)) return found.name;
      // The strict comparison keeps the earlier of two equally near files, which is the one of
      // larger size or better quality.
      if (found.length <= maxBytes && (!nearest || distance(found.length) < distance(nearest.length)))
        nearest = found;
      if (found.length <= 1.5 * maxBytes && (!shortest || found.length < shortest.length)) shortest = found;
    }
  }
  return (nearest ?? shortest)?.name ?? 'TOO_LARGE';
}

const reshape = (picture: Picture, change: (length: number, column: number) => number): Picture => ({
  ...picture,
  lengths: picture.lengths.map((row) => row.map((length, column) => Math.round(change(length, column)))),
});
const { portrait, landscape } = measuredJpegs;
/**
 * The reshaped pictures bring out the hard cases. One triples the lengths down to quality 52 and
 * cuts those from 48 on to 0.4, so that the files can leap across the window. Another rounds up to
 * steps of 400,000 bytes, so that many qualities tie: 1,050,000 becomes 1,200,000.
 */
const pictures: Record<string, Picture> = {
  portrait,
  landscape,
  'a picture that jumps over the window': reshape(
    landscape,
    (length, column) => length * (column < 11 ? 3 : 0.4),
  ),
  'a picture of few lengths': reshape(portrait, (length) => Math.ceil(length / 400_000) * 400_000),
  'a picture twice as long': reshape(landscape, (length) => length * 2),
};

beforeEach(() => {
  encodings = 0;
  openImages = 0;
});

test.each(Object.keys(pictures))('finds what trying every quality would find: %s', async (name) => {
  const picture = pictures[name] as Picture;
  load.mockImplementation(async () => openPicture(picture));
  for (const fileSize of [6_000_000, 30_000_000]) {
    // The limits lie below, inside and above the window, on its upper edge, and at 2 and 5 MiB,
    // where the list of qualities gets shorter. Both file sizes exceed all of them, so no file is
    // passed on as it came.
    for (const maxBytes of [60_000, 150_000, 500_000, 950_000, MIB, 1_150_976, 1_500_000, 2 * MIB, 5 * MIB]) {
      const file = { uri: '/photo.jpg', name: 'photo.jpg', type: 'image/jpeg', fileSize };
      // Success is reduced to width and quality and failure to its code, the same form in which
      // `searchInOrder` answers.
      const found = await smartCompressImage(file, { maxBytes, fallbackPrefix: 'album' }).then(
        ({ uri }) => uri.match(/\d+-q\d+/)?.[0],
        (error) => error.code,
      );
      expect(found, `${fileSize} bytes to ${maxBytes}`).toBe(searchInOrder(picture, fileSize, maxBytes));
      expect(openImages).toBe(0);
    }
  }
});

test('a photo is ready after a handful of encodings', async () => {
  load.mockImplementation(async () => openPicture(landscape));
  const progress: CompressionProgress[] = [];
  const file = { uri: '/photos/IMG_1.HEIC', name: 'IMG_1.HEIC', type: 'image/heic', fileSize: 6_000_000 };
  const options = { maxBytes: MIB, fallbackPrefix: 'camera', onProgress: progress.push.bind(progress) };

  // The result is longer than `maxBytes` and is still taken, since 1,102,469 lies within the
  // window around 1 MiB.
  expect(await smartCompressImage(file, options)).toEqual({
    uri: '/cache/2400-q40.jpg',
    name: 'IMG_1.jpg',
    type: 'image/jpeg',
    fileSize: 1_102_469,
  });
  // Trying one size in full would already take 16 encodings.
  expect(encodings).toBeLessThanOrEqual(5);
  expect(progress[0]).toMatchObject({ stage: 'analyzing', currentStep: 1, currentSizeBytes: 6_000_000 });
  expect(progress.at(-1)).toMatchObject({ stage: 'completed', currentStep: 4, currentSizeBytes: 1_102_469 });
});

test('compressImageToSize takes the largest size that fits, in its best quality', async () => {
  load.mockImplementation(async () => openPicture(portrait));
  const file = { uri: '/a.jpg', name: '', type: 'image/jpeg', fileSize: 6_000_000 };
  const compressed = await compressImageToSize(file, { maxBytes: 1_200_000, fallbackPrefix: 'album' });
  expect(compressed.uri).toBe('/cache/1800-q80.jpg');
  // Without a name, the file gets the prefix and the time in milliseconds, which has 13 digits.
  expect(compressed.name).toMatch(/^album-\d{13}\.jpg$/);
});

test('small files, cancelled runs and unreadable pictures', async () => {
  // Clears the calls of earlier tests, on which the check below that nothing was loaded depends.
  load.mockReset();
  const file = { uri: '/a.jpg', name: 'a.jpg', type: 'image/jpeg', fileSize: MIB };
  const options = { maxBytes: MIB, fallbackPrefix: 'album', onProgress: vi.fn() };
  // A file of exactly `maxBytes` still counts as small enough. It comes back without any progress
  // report, only with its path made into an address.
  expect(await smartCompressImage(file, options)).toEqual({ ...file, uri: 'file:///a.jpg' });
  expect(options.onProgress).not.toHaveBeenCalled();

  const cancelled = smartCompressImage(
    { ...file, fileSize: 2 * MIB },
    { ...options, signal: AbortSignal.abort() },
  );
  await expect(cancelled).rejects.toMatchObject({ code: 'ABORTED', message: '压缩已取消' });
  expect(load).not.toHaveBeenCalled();

  load.mockRejectedValue(new Error('图片无法读取'));
  const unreadable = smartCompressImage({ ...file, fileSize: 2 * MIB }, options);
  await expect(unreadable).rejects.toMatchObject({
    code: 'LOAD_FAILED',
    message: '图片加载失败: 图片无法读取',
  });

  load.mockImplementation(async () => openPicture(landscape));
  const leaving = new AbortController();
  // Cancels in the middle of the work, when the original and a copy are both open. The zero at the
  // end shows that both were released.
  const onProgress = ({ stage }: CompressionProgress) => stage === 'encoding' && leaving.abort();
  const left = smartCompressImage(
    { ...file, fileSize: 2 * MIB },
    { ...options, onProgress, signal: leaving.signal },
  );
  await expect(left).rejects.toMatchObject({ code: 'ABORTED' });
  expect(openImages).toBe(0);
});
