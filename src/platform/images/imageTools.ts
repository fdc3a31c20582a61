import { type Image, Images } from 'react-native-nitro-image';
import { openFile, type PhoneBlob } from '../files/openFile';
import { isJpeg, readTurn } from './exifOrientation';
import { saveImage } from './saveImage';
import type { ImageSize, ImageTools, LoadedImage, Rgb, Stamp } from './types';

/** An EXIF block is no longer than this, and it stands at the front. */
const HEAD_BYTES = 65_536 + 1024;

class PhoneImage implements LoadedImage {
  /** For JPEG files: the encoder would turn clear parts black. */
  private onWhite: Image | undefined;

  constructor(
    private image: Image,
    private isOpaque: boolean,
  ) {}

  get width() {
    return this.image.width;
  }

  get height() {
    return this.image.height;
  }

  // A change that changes nothing has to stop here: the system answers it with the same bitmap, which would be
  // gone with the old picture.

  async resize(width: number, height: number) {
    if (width !== this.width || height !== this.height) this.replace(await scale(this.image, width, height));
  }

  async crop(left: number, top: number, right: number, bottom: number) {
    if (left === 0 && top === 0 && right === this.width && bottom === this.height) return;
    this.replace(await this.image.cropAsync(left, top, right, bottom));
  }

  async rotate(degrees: number) {
    this.replace(await this.image.rotateAsync(degrees));
    this.isOpaque &&= degrees % 90 === 0;
  }

  async mirror(direction: 'leftToRight' | 'topToBottom') {
    this.replace(await this.image.mirrorHorizontallyAsync());
    if (direction === 'topToBottom') await this.rotate(180);
  }

  async draw(stamps: Stamp[]) {
    const layers = stamps.map(({ image, left, top }) => ({
      image: (image as PhoneImage).image,
      left: Math.round(left),
      top: Math.round(top),
    }));
    if (layers.length === 0) return;
    const merged = await merge(layers);
    this.replace(await drawInto(this.image, merged));
    if (layers.length > 1) merged.image.dispose();
  }

  async copy(width: number, height: number) {
    const isSameSize = width === this.width && height === this.height;
    const copy = isSameSize ? await this.image.rotateAsync(0) : await scale(this.image, width, height);
    return new PhoneImage(copy, this.isOpaque);
  }

  async pixels() {
    const { width, height, buffer } = await this.image.toRawPixelDataAsync();
    const data = new Uint8ClampedArray(buffer);
    for (let i = 0; i < data.length; i += 4) {
      const alpha = data[i + 3] ?? 0;
      if (alpha > 0 && alpha < 255) multiply(data, i, 255 / alpha);
    }
    return { width, height, data };
  }

  async encodedLength(quality: number) {
    const { buffer } = await (await this.opaqueImage()).toEncodedImageDataAsync('jpg', quality);
    return buffer.byteLength;
  }

  async saveJpeg(quality: number) {
    return saveImage(await this.opaqueImage(), 'jpg', quality);
  }

  savePng() {
    return saveImage(this.image, 'png');
  }

  dispose() {
    this.image.dispose();
    this.onWhite?.dispose();
  }

  private replace(image: Image) {
    this.dispose();
    this.onWhite = undefined;
    this.image = image;
  }

  private async opaqueImage() {
    if (this.isOpaque) return this.image;
    if (!this.onWhite) {
      const white = await paint(this, { r: 255, g: 255, b: 255 });
      this.onWhite = await drawInto(white, { image: this.image, left: 0, top: 0 });
      white.dispose();
    }
    return this.onWhite;
  }
}

interface Layer {
  image: Image;
  left: number;
  top: number;
}

/** A new picture. The library takes the right and bottom edges where it asks for a width and a height. */
const drawInto = (ground: Image, { image, left, top }: Layer) =>
  ground.renderIntoAsync(image, left, top, left + image.width, top + image.height);

/**
 * One layer of many. The library copies the whole ground for each picture that is drawn into it, so the layers
 * are joined half by half, on grounds no larger than they need.
 */
async function merge(layers: Layer[]): Promise<Layer> {
  const [first] = layers;
  if (first && layers.length === 1) return first;
  const middle = Math.ceil(layers.length / 2);
  const halves = [await merge(layers.slice(0, middle)), await merge(layers.slice(middle))];

  const left = Math.min(...halves.map((half) => half.left));
  const top = Math.min(...halves.map((half) => half.top));
  const width = Math.max(...halves.map((half) => half.left + half.image.width)) - left;
  const height = Math.max(...halves.map((half) => half.top + half.image.height)) - top;
  let ground = await Images.createBlankImageAsync(width, height, true);
  for (const half of halves) {
    const drawn = await drawInto(ground, { ...half, left: half.left - left, top: half.top - top });
    ground.dispose();
    ground = drawn;
    if (!layers.includes(half)) half.image.dispose();
  }
  return { image: ground, left, top };
}

/** The system mixes two by two pixels only: a photo made small in one go would look grainy. */
async function scale(image: Image, width: number, height: number): Promise<Image> {
  const stepWidth = Math.max(width, Math.ceil(image.width / 2));
  const stepHeight = Math.max(height, Math.ceil(image.height / 2));
  const scaled = await image.resizeAsync(stepWidth, stepHeight);
  if (stepWidth === width && stepHeight === height) return scaled;
  const smaller = await scale(scaled, width, height);
  scaled.dispose();
  return smaller;
}

/** A ground of one colour, stretched from a single pixel. */
async function paint({ width, height }: ImageSize, { r, g, b }: Rgb): Promise<Image> {
  const { buffer } = Uint8ClampedArray.of(r, g, b, 255);
  const dot = await Images.loadFromRawPixelDataAsync({ buffer, width: 1, height: 1, pixelFormat: 'RGBA' });
  const ground = await dot.resizeAsync(width, height);
  dot.dispose();
  return ground;
}

function multiply(data: Uint8ClampedArray, pixel: number, factor: number) {
  for (let i = pixel; i < pixel + 3; i++) data[i] = (data[i] ?? 0) * factor;
}

function decode(source: string | Blob): Promise<PhoneImage> {
  if (typeof source !== 'string') return decodeFile(source as PhoneBlob);
  if (source.startsWith('/')) return decodeAddress(`file://${source}`);
  return source.includes(':') ? decodeAddress(source) : decodeResource(source);
}

/** In a released app a built-in picture's address is the bare name of a resource. */
const decodeResource = async (name: string) =>
  new PhoneImage(await Images.loadFromResourcesAsync(name), false);

const decodeAddress = async (uri: string) =>
  decodeFile(await openFile(uri), uri.startsWith('file:') ? uri : undefined);

async function decodeFile(file: PhoneBlob, path?: string): Promise<PhoneImage> {
  try {
    const head = new DataView(await new Response(file.slice(0, HEAD_BYTES)).arrayBuffer());
    const image = new PhoneImage(await decodeContent(file, path), isJpeg(head));
    const { mirrored, degrees } = readTurn(head);
    if (mirrored) await image.mirror('leftToRight');
    if (degrees) await image.rotate(degrees);
    return image;
  } finally {
    file.close();
  }
}

/** The library reads files of the disk by itself. All others reach it through the script. */
async function decodeContent(file: PhoneBlob, path?: string): Promise<Image> {
  if (path) return Images.loadFromFileAsync(path);
  const buffer = await new Response(file).arrayBuffer();
  // The decoder finds out the size and the format for itself.
  return Images.loadFromEncodedImageDataAsync({ buffer, width: 0, height: 0, imageFormat: 'jpg' });
}

export const imageTools: ImageTools = {
  shrinksUploads: true,

  async load(source) {
    try {
      return await decode(source);
    } catch (cause) {
      throw new Error('图片无法读取，请换一张试试', { cause });
    }
  },

  async create(size, colour) {
    if (colour) return new PhoneImage(await paint(size, colour), true);
    return new PhoneImage(await Images.createBlankImageAsync(size.width, size.height, true), false);
  },

  async fromPixels({ width, height, data }) {
    const multiplied = data.slice();
    for (let i = 0; i < data.length; i += 4) multiply(multiplied, i, (data[i + 3] ?? 0) / 255);
    const image = await Images.loadFromRawPixelDataAsync({
      buffer: multiplied.buffer,
      width,
      height,
      pixelFormat: 'RGBA',
    });
    return new PhoneImage(image, false);
  },
};
