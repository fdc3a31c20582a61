/*
 * Keeps pictures as plain pixel arrays, so that image code can run in Node and be checked for
 * leaks. `createBitmap` enters a new bitmap in `liveBitmaps`, and disposing of an image takes it
 * out again. An image reads its pixels through `live`, which throws once the bitmap is gone.
 * Operations make new images and leave their source alive, so the caller has to dispose of both.
 * Saved files are copies in `fileContents` and don't count as live.
 */
import type { ImageSize } from './types';

/** Behaves as `react-native-nitro-image` does on Android, as far as its sources tell, traps included. */
interface Bitmap extends ImageSize {
  /** Red, green, blue and alpha, the colours multiplied by the alpha. */
  data: Uint8ClampedArray;
}

export const liveBitmaps = new Set<Bitmap>();
/** What lies in the files, by address. */
export const fileContents = new Map<string, Bitmap>();

/**
 * Fractions are rounded down to the pixel they fall in: with width 3, the point (1.5, 1) starts at
 * byte (1 * 3 + 1) * 4 = 16.
 */
const readPixel = ({ width, data }: Omit<Bitmap, 'height'>, x: number, y: number) => {
  const start = (Math.floor(y) * width + Math.floor(x)) * 4;
  return data.slice(start, start + 4);
};

type PixelAt = (x: number, y: number) => ArrayLike<number>;

/**
 * Values from `pixelAt` may be fractions or too large: the clamped array rounds them and holds
 * them within 0 to 255.
 */
function createBitmap(width: number, height: number, pixelAt: PixelAt = () => [0, 0, 0, 0]): Bitmap {
  const bitmap = { width, height, data: new Uint8ClampedArray(width * height * 4) };
  for (let i = 0; i < width * height; i++) {
    bitmap.data.set(pixelAt(i % width, Math.floor(i / width)), i * 4);
  }
  liveBitmaps.add(bitmap);
  return bitmap;
}

class FakeImage {
  constructor(private readonly bitmap: Bitmap) {}

  private get live(): Bitmap {
    if (!liveBitmaps.has(this.bitmap)) throw new Error('trying to use a recycled bitmap');
    return this.bitmap;
  }

  get width() {
    return this.live.width;
  }

  get height() {
    return this.live.height;
  }

  private at: PixelAt = (x, y) => readPixel(this.live, x, y);

  async resizeAsync(width: number, height: number) {
    // The trap: the new image shares this bitmap, so disposing of either one ends both.
    if (width === this.width && height === this.height) return new FakeImage(this.live);
    // Source pixels per target pixel. From width 4 to 2 the step is 2, so target column 1 reads
    // source column 2.
    const [dx, dy] = [this.width / width, this.height / height];
    return new FakeImage(createBitmap(width, height, (x, y) => this.at(x * dx, y * dy)));
  }

  async cropAsync(left: number, top: number, right: number, bottom: number) {
    const [width, height] = [right - left, bottom - top];
    if (width === this.width && height === this.height) return new FakeImage(this.live);
    return new FakeImage(createBitmap(width, height, (x, y) => this.at(left + x, top + y)));
  }

  async mirrorHorizontallyAsync() {
    return new FakeImage(createBitmap(this.width, this.height, (x, y) => this.at(this.width - 1 - x, y)));
  }

  /** Quarter turns only. */
  async rotateAsync(degrees: number): Promise<FakeImage> {
    // Unlike resizing or cropping to the same size, this gives a bitmap of its own.
    if (degrees === 0) return new FakeImage(createBitmap(this.width, this.height, this.at));
    // Clockwise: the top left corner takes the source's bottom left pixel, and width and height
    // change places.
    const quarter = createBitmap(this.height, this.width, (x, y) => this.at(y, this.height - 1 - x));
    const turned = await new FakeImage(quarter).rotateAsync(degrees - 90);
    // The last step of the recursion made a copy, so the half-turned bitmap can go.
    liveBitmaps.delete(quarter);
    return turned;
  }

  /**
   * `right` and `bottom` are edges, not lengths; the image is stretched to fill the space between.
   */
  async renderIntoAsync(image: FakeImage, left: number, top: number, right: number, bottom: number) {
    const [dx, dy] = [image.width / (right - left), image.height / (bottom - top)];
    const drawn = createBitmap(this.width, this.height, (x, y) => {
      const ground = this.at(x, y);
      if (x < left || y < top || x >= right || y >= bottom) return ground;
      const over = image.at((x - left) * dx, (y - top) * dy);
      // The colours are already multiplied by alpha, so they are added as they are. A value of 100
      // with alpha 128 over white gives 100 + 255 * (1 - 128 / 255) = 227.
      return Array.from(over, (value, i) => value + (ground[i] ?? 0) * (1 - (over[3] ?? 0) / 255));
    });
    return new FakeImage(drawn);
  }

  async toRawPixelDataAsync() {
    const { width, height, data } = this.live;
    return { width, height, buffer: data.slice().buffer, pixelFormat: 'RGBA' };
  }

  async saveToTemporaryFileAsync(format: string) {
    const path = `/cache/${fileContents.size}.${format}`;
    fileContents.set(`file://${path}`, { ...this.live, data: this.live.data.slice() });
    return path;
  }

  dispose() {
    // Going through `live` makes a second disposal throw.
    liveBitmaps.delete(this.live);
  }
}

export const Images = {
  createBlankImageAsync: async (width: number, height: number) => new FakeImage(createBitmap(width, height)),

  // Takes the colours as already multiplied by alpha and converts nothing.
  loadFromRawPixelDataAsync: async ({ buffer, width, height }: ImageSize & { buffer: ArrayBuffer }) => {
    const data = new Uint8ClampedArray(buffer);
    return new FakeImage(createBitmap(width, height, (x, y) => readPixel({ width, data }, x, y)));
  },

  // Gives the pixels as stored; turning a photo upright is left to the caller.
  loadFromFileAsync: async (uri: string) => {
    const file = fileContents.get(uri);
    if (!file) throw new Error('Failed to load Image from file!');
    return new FakeImage(createBitmap(file.width, file.height, (x, y) => readPixel(file, x, y)));
  },
};
