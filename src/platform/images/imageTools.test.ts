/*
 * Runs the phone's image tools on the fake library and compares exact pixels. `fileContents` holds
 * the decoded pictures, while the mocked `openFile` supplies the encoded bytes from which the
 * orientation is read. A test has to dispose of the pictures it gets, as a check after each one
 * counts the bitmaps still alive. That also catches intermediate pictures that the tools
 * themselves forget.
 */
import sharp from 'sharp';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { fileContents, liveBitmaps } from './fakeNitroImage.testing';
import type { ImageTools, Pixels } from './types';

/**
 * Mocks are lifted above the imports, so the functions their factories use have to be lifted with
 * them.
 */
const { openFile, fileSize } = vi.hoisted(() => ({ openFile: vi.fn(), fileSize: vi.fn(async () => 1000) }));
vi.mock('react-native-nitro-image', () => import('./fakeNitroImage.testing'));
vi.mock('../files/openFile', () => ({ openFile }));
vi.mock('../files/files', () => ({ files: { size: fileSize } }));

// The phone's half: a plain import would find the browser's.
const { imageTools } = await vi.importActual<{ imageTools: ImageTools }>('./imageTools.ts');

const RED = [255, 0, 0, 255];
const GREEN = [0, 255, 0, 255];
const BLUE = [0, 0, 255, 255];
const WHITE = [255, 255, 255, 255];
const CLEAR = [0, 0, 0, 0];

/**
 * The colours run row by row, and the height follows from their number: 12 colours at width 4 make
 * 3 rows.
 */
const pixels = (width: number, ...colours: number[][]): Pixels => ({
  width,
  height: colours.length / width,
  data: Uint8ClampedArray.from(colours.flat()),
});

beforeEach(() => fileContents.clear());
afterEach(() => {
  expect(liveBitmaps.size, 'pictures left in memory').toBe(0);
});

test.each([1, 2, 3, 4, 5, 6, 7, 8])(
  'a photo of EXIF orientation %i is loaded upright',
  async (orientation) => {
    // The layout has no symmetry, so each of the eight orientations gives a different picture.
    // Alpha is dropped for JPEG, which makes CLEAR black here.
    const colours = Buffer.from(
      [RED, GREEN, BLUE, WHITE, CLEAR, RED].flatMap((colour) => colour.slice(0, 3)),
    );
    const jpeg = await sharp(colours, { raw: { width: 3, height: 2, channels: 3 } })
      .resize(24, 16, { kernel: 'nearest' })
      .withMetadata({ orientation })
      .jpeg()
      .toBuffer();
    const read = async (picture: sharp.Sharp) => {
      const { data, info } = await picture.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
      return { width: info.width, height: info.height, data: new Uint8ClampedArray(data) };
    };
    // Without `rotate()` sharp leaves the pixels as stored, which is what the fake loader has to
    // return.
    fileContents.set('file:///photo.jpg', await read(sharp(jpeg)));
    openFile.mockResolvedValue(Object.assign(new Blob([new Uint8Array(jpeg)]), { close() {} }));

    const photo = await imageTools.load('file:///photo.jpg');
    // Called without an angle, sharp's `rotate()` follows the EXIF orientation and so supplies the
    // expected picture.
    expect(await photo.pixels()).toEqual(await read(sharp(jpeg).rotate()));
    photo.dispose();
  },
);

test('a file that is no picture', async () => {
  // The address has no entry in `fileContents`, so the fake loader throws and `load` puts its own
  // message in place of that error.
  openFile.mockResolvedValue(Object.assign(new Blob(['text']), { close() {} }));
  await expect(imageTools.load('file:///notes.txt')).rejects.toThrow('图片无法读取，请换一张试试');
});

// Four stamps are joined in two halves, on a ground from -1 to 5 across and -1 to 4 down. Of the
// first red square only the lower right pixel lands in the picture, and of the last only the upper
// left. The top of 0.4 is rounded to 0, and blue covers green where they meet at column 2, row 1.
test('stamps are drawn in order, also across the edges', async () => {
  const ground = await imageTools.create({ width: 4, height: 3 }, { r: 255, g: 255, b: 255 });
  const square = (colour: number[]) => imageTools.fromPixels(pixels(2, colour, colour, colour, colour));
  const [red, green, blue] = [await square(RED), await square(GREEN), await square(BLUE)];
  await ground.draw([
    { image: red, left: -1, top: -1 },
    { image: green, left: 1, top: 0.4 },
    { image: blue, left: 2, top: 1 },
    { image: red, left: 3, top: 2 },
  ]);
  expect(await ground.pixels()).toEqual(
    pixels(4, RED, GREEN, GREEN, WHITE, WHITE, GREEN, BLUE, BLUE, WHITE, WHITE, BLUE, RED),
  );
  // Drawing leaves the stamps alive, so they are still the test's to dispose of.
  for (const image of [ground, red, green, blue]) image.dispose();
});

test('clear parts stay clear in a picture and become white in a JPEG file', async () => {
  const image = await imageTools.fromPixels(pixels(3, RED, CLEAR, [200, 100, 0, 128]));
  // Multiplying by alpha loses a little: 200 * 128 / 255 is stored as 100, and 100 * 255 / 128
  // comes back as 199.
  expect((await image.pixels()).data).toEqual(Uint8ClampedArray.from([...RED, ...CLEAR, 199, 100, 0, 128]));

  const png = await image.savePng();
  const jpeg = await image.saveJpeg(90);
  // The PNG took number 0, and 1000 is the mocked size.
  expect(jpeg).toEqual({ uri: 'file:///cache/1.jpg', size: 1000 });
  expect(fileContents.get(png.uri)?.data.slice(4, 8)).toEqual(Uint8ClampedArray.from(CLEAR));
  // Over white the half-clear pixel's stored 100, 50 and 0 each gain 127.
  expect(fileContents.get(jpeg.uri)?.data.slice(4)).toEqual(
    Uint8ClampedArray.from([...WHITE, 227, 177, 127, 255]),
  );
  // Also frees the copy on white that `saveJpeg` made and the image kept.
  image.dispose();
});

test('a full phone keeps no half-written picture', async () => {
  const image = await imageTools.create({ width: 2, height: 2 });
  // A size of 0 for this one call makes the save fail.
  fileSize.mockResolvedValueOnce(0);
  await expect(image.saveJpeg(90)).rejects.toThrow('图片保存失败，请检查手机存储空间后重试');
  image.dispose();
});

test('changes that change nothing keep the picture, and a copy outlives it', async () => {
  const image = await imageTools.fromPixels(pixels(2, RED, GREEN, BLUE, WHITE));
  // For an unchanged size the fake returns the same bitmap. If the tools didn't stop first, they
  // would dispose of it along with the old picture and the later reads would throw.
  await image.resize(2, 2);
  await image.crop(0, 0, 2, 2);
  const copy = await image.copy(2, 2);
  // Done as a sideways mirror and a half turn, which together swap the rows.
  await image.mirror('topToBottom');
  expect(await image.pixels()).toEqual(pixels(2, BLUE, WHITE, RED, GREEN));
  image.dispose();

  // The copy has its own bitmap and still has the old order, so its right column is GREEN over
  // WHITE.
  await copy.crop(1, 0, 2, 2);
  expect(await copy.pixels()).toEqual(pixels(1, GREEN, WHITE));
  copy.dispose();
});
