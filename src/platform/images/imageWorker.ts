import type { ImageSize, Pixels, Rgb } from './types';

/** The browser's pictures live here, off the page's thread, under the numbers that the page gives them. */
const canvases = new Map<number, OffscreenCanvas>();

function canvasOf(key: number): OffscreenCanvas {
  const canvas = canvases.get(key);
  if (!canvas) throw new Error('The picture has been disposed of');
  return canvas;
}

/** Puts a new canvas in the place of `key` and draws on it. */
function redraw(
  key: number,
  { width, height }: ImageSize,
  draw: (context: OffscreenContext) => void,
): ImageSize {
  const canvas = new OffscreenCanvas(width, height);
  draw(contextOf(canvas));
  dispose(key);
  canvases.set(key, canvas);
  return { width, height };
}

function keep(key: number, bitmap: ImageBitmap): ImageSize {
  const size = redraw(key, bitmap, (context) => context.drawImage(bitmap, 0, 0));
  bitmap.close();
  return size;
}

const END_OF_JPEG = Uint8Array.of(0xff, 0xd9);

/** Chromium shows a JPEG whose last bytes are missing, but decodes it here only with an end. */
const decode = (file: Blob) =>
  createImageBitmap(file).catch(() => createImageBitmap(new Blob([file, END_OF_JPEG])));

/** An empty canvas gives its memory back at once, whenever the collector comes. */
function dispose(key: number) {
  const canvas = canvases.get(key);
  if (canvas) canvas.width = 0;
  canvases.delete(key);
}

type OffscreenContext = OffscreenCanvasRenderingContext2D;

function contextOf(canvas: OffscreenCanvas): OffscreenContext {
  // Kept in plain memory: every picture ends in an encoder or as pixels.
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('The browser refused a canvas of this size');
  context.imageSmoothingQuality = 'high';
  return context;
}

async function encode(key: number, type: string, quality?: number): Promise<Blob> {
  const canvas = canvasOf(key);
  if (type !== 'image/jpeg') return canvas.convertToBlob({ type });
  const onWhite = new OffscreenCanvas(canvas.width, canvas.height);
  const context = contextOf(onWhite);
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(canvas, 0, 0);
  return onWhite.convertToBlob({ type, quality: (quality ?? 100) / 100 });
}

const work = {
  async load(key: number, source: string | Blob) {
    const file = typeof source === 'string' ? await (await fetch(source)).blob() : source;
    return keep(key, await decode(file));
  },

  create: (key: number, size: ImageSize, colour?: Rgb) =>
    redraw(key, size, (context) => {
      if (!colour) return;
      context.fillStyle = `rgb(${colour.r} ${colour.g} ${colour.b})`;
      context.fillRect(0, 0, size.width, size.height);
    }),

  fromPixels: (key: number, { width, height, data }: Pixels) =>
    redraw(key, { width, height }, (context) =>
      context.putImageData(new ImageData(data, width, height), 0, 0),
    ),

  /** Into the place of `key`, which may be the source's own. Firefox leaves jagged edges when it draws smaller. */
  async scale(key: number, source: number, { width, height }: ImageSize) {
    const size = { resizeWidth: width, resizeHeight: height, resizeQuality: 'high' } as const;
    return keep(key, await createImageBitmap(canvasOf(source), size));
  },

  crop: (key: number, left: number, top: number, right: number, bottom: number) =>
    redraw(key, { width: right - left, height: bottom - top }, (context) =>
      context.drawImage(canvasOf(key), -left, -top),
    ),

  rotate(key: number, degrees: number) {
    const canvas = canvasOf(key);
    const { width, height } = canvas;
    const angle = (degrees * Math.PI) / 180;
    const [sine, cosine] = [Math.abs(Math.sin(angle)), Math.abs(Math.cos(angle))];
    // Less a hair, or a quarter turn would gain a pixel from the sine's last digit.
    const span = (a: number, b: number) => Math.ceil(a * cosine + b * sine - 1e-6);
    const size = { width: span(width, height), height: span(height, width) };
    return redraw(key, size, (context) => {
      context.translate(size.width / 2, size.height / 2);
      context.rotate(angle);
      context.drawImage(canvas, -width / 2, -height / 2);
    });
  },

  mirror(key: number, direction: 'leftToRight' | 'topToBottom') {
    const canvas = canvasOf(key);
    const { width, height } = canvas;
    return redraw(key, { width, height }, (context) => {
      if (direction === 'leftToRight') context.setTransform(-1, 0, 0, 1, width, 0);
      else context.setTransform(1, 0, 0, -1, 0, height);
      context.drawImage(canvas, 0, 0);
    });
  },

  draw(key: number, stamps: { key: number; left: number; top: number }[]) {
    const canvas = canvasOf(key);
    const context = contextOf(canvas);
    for (const stamp of stamps) context.drawImage(canvasOf(stamp.key), stamp.left, stamp.top);
    return { width: canvas.width, height: canvas.height };
  },

  pixels(key: number): Pixels {
    const { width, height } = canvasOf(key);
    const { data } = contextOf(canvasOf(key)).getImageData(0, 0, width, height);
    return { width, height, data };
  },

  encodedLength: async (key: number, quality: number) => (await encode(key, 'image/jpeg', quality)).size,
  encode,
  dispose,
};

export type ImageWork = typeof work;

/** One piece of work, as the page sends it. */
export interface ImageJob {
  id: number;
  name: keyof ImageWork;
  input: unknown[];
}

export type ImageReply = { id: number; output: unknown } | { id: number; failure: string };

self.addEventListener('message', async ({ data: { id, name, input } }: MessageEvent<ImageJob>) => {
  try {
    const run = work[name] as (...input: unknown[]) => unknown;
    const output = await run(...input);
    // Handed over, not copied: copying a large photo's pixels would stop the page for a moment.
    const transfer = name === 'pixels' ? [(output as Pixels).data.buffer] : [];
    self.postMessage({ id, output } satisfies ImageReply, { transfer });
  } catch (error) {
    self.postMessage({ id, failure: String(error) } satisfies ImageReply);
  }
});
