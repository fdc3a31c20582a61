/*
 * Shrinks a picture to a JPEG within a size limit by trying smaller and smaller copies, each in
 * falling qualities. `compress` runs the whole course: it measures, loads, loops over the sizes,
 * saves, reports progress and releases the images. The two exported functions differ in the
 * strategy they hand to it: a `TrySize` that may take a size at once, and a `Rest` that names the
 * best candidate once all sizes have been tried. A file that is small enough already skips all of
 * this.
 */
import { imageTools } from '../../platform/images/imageTools';
import type { ImageSize, LoadedImage } from '../../platform/images/types';
import { resolveErrorText } from '../errorText';
import { type Encoding, JpegLadder, scaledSize } from './jpegLadder';
import { measureUpload, saveJpegUpload, tooLargeMessage } from './jpegUpload';
import type { UploadFile } from './uploadFile';

export type ImageCompressionErrorCode = 'ABORTED' | 'LOAD_FAILED' | 'TOO_LARGE' | 'UNKNOWN';

export class ImageCompressionError extends Error {
  override readonly name = 'ImageCompressionError';

  constructor(
    message: string,
    readonly code: ImageCompressionErrorCode = 'UNKNOWN',
    options?: ErrorOptions,
  ) {
    super(message, options);
  }
}

/**
 * The order matters: `currentStep` is the place in this list plus one.
 */
const STAGES = ['analyzing', 'resizing', 'encoding', 'completed'] as const;

export interface CompressionProgress {
  stage: (typeof STAGES)[number];
  /** From 1. */
  currentStep: number;
  totalSteps: number;
  /**
   * Missing while encoding, when no size is reported.
   */
  currentSizeBytes?: number;
  /**
   * The caller's `maxBytes`, not the 1 MiB that `smartCompressImage` aims at.
   */
  targetSizeBytes: number;
}

export interface CompressionOptions {
  maxBytes: number;
  /** Names a file without a name. */
  fallbackPrefix: string;
  onProgress?: (progress: CompressionProgress) => void;
  /**
   * It is polled between steps, so an encoding that has begun runs to its end before the
   * cancelling takes effect.
   */
  signal?: Pick<AbortSignal, 'aborted'>;
}

/**
 * Largest first, as the first size that a strategy takes ends the search.
 */
const RESIZE_FACTORS = [1, 0.94, 0.88, 0.82, 0.76, 0.7, 0.64, 0.58, 0.52, 0.46, 0.4];
const QUALITIES = [92, 88, 84, 80, 76, 72, 68, 64, 60, 56, 52, 48, 44, 40, 36, 32];
const SHORTEST_SIDE = 64;

/** What the recognition service works best with, and how far from it a file may be. */
const TARGET_BYTES = 1_048_576;
/**
 * 1 MiB less and plus 102,400 bytes, both ends included.
 */
const WINDOW = { least: 946_176, most: 1_150_976 };

const HEAVY_QUALITY = 72;
const ASSUMED_BYTES_PER_PIXEL = 3;

/** Larger files are for pictures that need their quality. */
function generateQualitySteps(maxBytes: number): number[] {
  // The lists are cut at the low end: quality stops at 56 from 5 MiB on, at 44 from 2 MiB on, and
  // otherwise at 32.
  if (maxBytes >= 5_242_880) return QUALITIES.slice(0, 10);
  return maxBytes >= 2_097_152 ? QUALITIES.slice(0, 13) : QUALITIES;
}

interface Step {
  size: ImageSize;
  /** Of the picture as it came. */
  bytesPerPixel: number;
  /**
   * A function, because the qualities worth trying may depend on the size.
   */
  ladder: (qualities: number[]) => JpegLadder;
}

/** Returns the quality to take this size in, or nothing to go on to the next size. */
type TrySize = (step: Step) => Promise<Encoding | undefined>;
/**
 * Called only after the last size, when the candidates gathered on the way are final.
 */
type Rest = () => (Encoding & { size: ImageSize }) | undefined;

/** Tries one size after the other, and what `rest` names when none was taken. */
async function compress(
  file: UploadFile,
  options: CompressionOptions,
  trySize: TrySize,
  rest: Rest = () => undefined,
): Promise<UploadFile> {
  const { maxBytes, fallbackPrefix: prefix, onProgress, signal } = options;
  const checkSignal = () => {
    if (signal?.aborted) throw new ImageCompressionError('压缩已取消', 'ABORTED');
  };
  const report = (stage: CompressionProgress['stage'], currentSizeBytes?: number) =>
    onProgress?.({
      stage,
      currentStep: STAGES.indexOf(stage) + 1,
      totalSteps: STAGES.length,
      currentSizeBytes,
      targetSizeBytes: maxBytes,
    });
  const save = async (image: LoadedImage, { quality }: Encoding) => {
    const saved = await saveJpegUpload(image, { quality, name: file.name, prefix });
    report('completed', saved.fileSize);
    return saved;
  };
  // Checks before reporting, so that a cancelled run announces no further encoding.
  const beforeEncoding = () => {
    checkSignal();
    report('encoding');
  };

  checkSignal();
  const upload = await measureUpload(file, maxBytes);
  if (upload.isReady) return upload.file;
  const { uri, fileSize } = upload.file;
  report('analyzing', fileSize);
  const original = await load(uri);
  try {
    checkSignal();
    // A size that is unknown or 0 would make the estimate useless, so an assumed density takes its
    // place.
    const bytesPerPixel = fileSize ? fileSize / (original.width * original.height) : ASSUMED_BYTES_PER_PIXEL;
    for (const factor of RESIZE_FACTORS) {
      checkSignal();
      const size = scaledSize(original, factor, SHORTEST_SIDE);
      report('resizing', fileSize);
      // Each size is made from the untouched original, so the losses of scaling don't add up.
      const image = await original.copy(size.width, size.height);
      try {
        const ladder = (qualities: number[]) => new JpegLadder(image, qualities, beforeEncoding);
        const taken = await trySize({ size, bytesPerPixel, ladder });
        // The `await` is needed: without it `finally` would dispose of the image while it is still
        // being saved.
        if (taken) return await save(image, taken);
      } finally {
        image.dispose();
      }
    }

    const best = rest();
    if (!best) throw new ImageCompressionError(tooLargeMessage(maxBytes), 'TOO_LARGE');
    // The copy of this size is gone by now, so the original itself is scaled. That is possible
    // only here, as no further size will be made from it.
    await original.resize(best.size.width, best.size.height);
    return await save(original, best);
  } finally {
    original.dispose();
  }
}

async function load(uri: string): Promise<LoadedImage> {
  try {
    return await imageTools.load(uri);
  } catch (cause) {
    const reason = resolveErrorText(cause, '请换一张试试');
    throw new ImageCompressionError(`图片加载失败: ${reason}`, 'LOAD_FAILED', { cause });
  }
}

/** The largest size within `maxBytes`, in its best quality. */
export function compressImageToSize(file: UploadFile, options: CompressionOptions): Promise<UploadFile> {
  const qualities = generateQualitySteps(options.maxBytes);
  // No `rest` is given, so the run fails with `TOO_LARGE` when no size has a quality that fits.
  return compress(file, options, ({ ladder }) => ladder(qualities).firstWithin(options.maxBytes));
}

/**
 * The first file close to 1 MiB, else the closest one within `maxBytes`, else the shortest that exceeds it by
 * no more than half. Fails with an `ImageCompressionError`.
 */
export function smartCompressImage(file: UploadFile, options: CompressionOptions): Promise<UploadFile> {
  const { maxBytes } = options;
  const allQualities = generateQualitySteps(maxBytes);
  // A limit outside the window, such as 500,000 bytes or 2 MiB, turns the early finish off, and
  // then all sizes are compared.
  const isWindowOpen = maxBytes >= WINDOW.least && maxBytes <= WINDOW.most;
  let nearest: ReturnType<Rest>;
  let shortest: ReturnType<Rest>;

  const trySize: TrySize = async ({ size, bytesPerPixel, ladder }) => {
    // Guesses a quarter of the source's density. A 4000 by 3000 photo of 30,000,000 bytes has 2.5
    // bytes per pixel, which at 2400 by 1800 gives 2,700,000. That exceeds 1.5 times 1 MiB
    // (1,572,864), so qualities above 72 are left out. At 6,000,000 bytes the guess is 540,000 and
    // all stay.
    const isHeavy = bytesPerPixel * size.width * size.height * 0.25 > 1.5 * maxBytes;
    const encodings = ladder(isHeavy ? allQualities.filter((step) => step <= HEAVY_QUALITY) : allQualities);

    if (isWindowOpen) {
      // Lower qualities give shorter files, so if the best one under the upper edge misses the
      // lower edge, the others will too.
      const first = await encodings.firstWithin(WINDOW.most);
      if (first && first.length >= WINDOW.least) return first;
    }
    const close = await encodings.nearest(TARGET_BYTES, maxBytes);
    // On a tie the earlier and therefore larger size stays. The size is stored along with the
    // encoding because `compress` needs it to make the picture again.
    if (close && (!nearest || distance(close) < distance(nearest))) nearest = { ...close, size };
    // Once a file fits, `rest` will never name `shortest`, so the encodings to find it are saved.
    if (nearest) return undefined;
    const short = await encodings.shortest();
    if (short && short.length <= 1.5 * maxBytes && (!shortest || short.length < shortest.length)) {
      shortest = { ...short, size };
    }
    return undefined;
  };
  return compress(file, options, trySize, () => nearest ?? shortest);
}

const distance = ({ length }: Encoding) => Math.abs(length - TARGET_BYTES);
