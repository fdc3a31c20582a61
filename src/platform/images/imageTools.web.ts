/*
 * Runs picture work in one shared web worker and gives the page light handles to the results. A
 * handle holds a number and the last known size, while the pixels stay in the worker under that
 * number. Work goes through `run`, which posts a numbered job and leaves its promise in `waiting`
 * until the reply with the same number settles it. `open` hands out the picture numbers and makes
 * the handle once the worker has told the size.
 */
import type { ImageJob, ImageReply, ImageWork } from './imageWorker';
import type { ImageSize, ImageTools, LoadedImage, SavedImage, Stamp } from './types';

type Waiting = { resolve: (output: never) => void; reject: (error: Error) => void };

const waiting = new Map<number, Waiting>();
let worker: Worker | undefined;
let jobs = 0;

function startWorker(): Worker {
  const started = new Worker(new URL('./imageWorker.ts', import.meta.url), { type: 'module' });
  started.addEventListener('message', ({ data: reply }: MessageEvent<ImageReply>) => {
    const job = waiting.get(reply.id);
    waiting.delete(reply.id);
    // Told apart by the field, not by the output: `dispose` yields undefined and must still
    // resolve.
    if ('failure' in reply) job?.reject(new Error(reply.failure));
    else job?.resolve(reply.output as never);
  });
  // A worker that couldn't be loaded answers to nothing. The next job tries again.
  started.addEventListener('error', () => {
    // The next worker starts without pictures, so handles made before this keep their numbers but
    // find nothing behind them.
    worker = undefined;
    for (const job of waiting.values()) job.reject(new Error('图片处理失败，请稍后重试'));
    waiting.clear();
  });
  return started;
}

/** Pictures are decoded, changed and encoded off the page's thread: a large photo takes up to a second. */
function run<Name extends keyof ImageWork>(name: Name, ...input: Parameters<ImageWork[Name]>) {
  worker ??= startWorker();
  const id = ++jobs;
  // Posted before the entry is made: the reply comes as a later event and can't overtake it, and a
  // post that throws leaves nothing in `waiting`.
  worker.postMessage({ id, name, input } satisfies ImageJob);
  return new Promise<Awaited<ReturnType<ImageWork[Name]>>>((resolve, reject) => {
    waiting.set(id, { resolve, reject });
  });
}

class BrowserImage implements LoadedImage {
  constructor(
    private readonly key: number,
    private size: ImageSize,
  ) {}

  get width() {
    return this.size.width;
  }

  get height() {
    return this.size.height;
  }

  async resize(width: number, height: number) {
    // Target and source are the same number, so the scaled picture replaces the old one. The size
    // changes only after the reply; a failed job leaves it as it was.
    this.size = await run('scale', this.key, this.key, { width, height });
  }

  async crop(left: number, top: number, right: number, bottom: number) {
    // The edges are positions, not lengths: 10, 20, 110, 70 leaves a picture of 100 by 50.
    this.size = await run('crop', this.key, left, top, right, bottom);
  }

  async rotate(degrees: number) {
    // The worker works out the new size: 400 by 300 turned by 90 degrees comes back as 300 by 400.
    this.size = await run('rotate', this.key, degrees);
  }

  async mirror(direction: 'leftToRight' | 'topToBottom') {
    this.size = await run('mirror', this.key, direction);
  }

  async draw(stamps: Stamp[]) {
    // Pictures can't be sent themselves, so each stamp goes as its number and must be a handle of
    // this class that is not yet disposed of. Whole pixels keep a stamp from being blurred between
    // two.
    const placed = stamps.map(({ image, left, top }) => ({
      key: (image as BrowserImage).key,
      left: Math.round(left),
      top: Math.round(top),
    }));
    await run('draw', this.key, placed);
  }

  copy(width: number, height: number) {
    // Here the target is a new number, so this picture stays untouched and the copy needs its own
    // `dispose`.
    return open((key) => run('scale', key, this.key, { width, height }));
  }

  pixels() {
    return run('pixels', this.key);
  }

  encodedLength(quality: number) {
    return run('encodedLength', this.key, quality);
  }

  saveJpeg(quality: number) {
    return this.save('image/jpeg', quality);
  }

  savePng() {
    return this.save('image/png');
  }

  dispose() {
    // A worker that broke down has taken its pictures with it.
    run('dispose', this.key).catch(() => {});
  }

  private async save(type: string, quality?: number): Promise<SavedImage> {
    const file = await run('encode', this.key, type, quality);
    // The address keeps the file in memory until it is revoked or the page goes.
    return { uri: URL.createObjectURL(file), size: file.size };
  }
}

let opened = 0;

async function open(make: (key: number) => Promise<ImageSize>): Promise<LoadedImage> {
  // Taken before the wait, so pictures opened side by side never share a number. A failed `make`
  // leaves a gap, which does no harm.
  const key = ++opened;
  return new BrowserImage(key, await make(key));
}

export const imageTools: ImageTools = {
  shrinksUploads: false,

  async load(source) {
    // A worker knows its own address only.
    const file = typeof source === 'string' ? new URL(source, location.href).href : source;
    // The `await` inside matters: a bare returned promise would reject past this `catch`.
    try {
      return await open((key) => run('load', key, file));
    } catch (cause) {
      throw new Error('图片无法读取，请换一张试试', { cause });
    }
  },

  create: (size, colour) => open((key) => run('create', key, size, colour)),
  fromPixels: (pixels) => open((key) => run('fromPixels', key, pixels)),
};
