import type { ImageSize, LoadedImage } from '../../platform/images/types';

/** No upload has a longer side, in pixels. */
const LONGEST_SIDE = 2400;

export interface Encoding {
  /** 0 to 100. */
  quality: number;
  /** Of the JPEG file, in bytes. */
  length: number;
}

/** `factor` times the size in which a picture is sent at most. */
export function scaledSize({ width, height }: ImageSize, factor: number, shortestSide: number): ImageSize {
  const scale = (LONGEST_SIDE / Math.max(LONGEST_SIDE, width, height)) * factor;
  const scaled = (side: number) => Math.max(shortestSide, Math.round(side * scale));
  return { width: scaled(width), height: scaled(height) };
}

/**
 * One picture as JPEG files of falling quality. Their lengths fall with it, so that the first within a bound is
 * found by halving instead of by encoding them all.
 */
export class JpegLadder {
  private readonly lengths = new Map<number, number>();

  constructor(
    private readonly image: LoadedImage,
    private readonly qualities: readonly number[],
    private readonly beforeEncoding = () => {},
  ) {}

  /** The best quality that is no longer than `bound`. */
  async firstWithin(bound: number): Promise<Encoding | undefined> {
    return this.encode(await this.stepWithin(bound));
  }

  /** Of those up to `bound` the one closest to `target`, and of two equally close ones the better. */
  async nearest(target: number, bound: number): Promise<Encoding | undefined> {
    const belowStep = await this.stepWithin(Math.min(target, bound));
    const below = await this.encode(belowStep);
    const above = await this.encode(belowStep - 1);
    if (!above || above.length > bound) return below;
    if (below && target - below.length < above.length - target) return below;
    return this.firstWithin(above.length);
  }

  /** The best quality of the shortest length. */
  async shortest(): Promise<Encoding | undefined> {
    const last = await this.encode(this.qualities.length - 1);
    return last && this.firstWithin(last.length);
  }

  private async stepWithin(bound: number): Promise<number> {
    let low = 0;
    let high = this.qualities.length;
    // Most pictures fit at once, so the search begins at the top.
    for (let step = 0; low < high; step = (low + high) >> 1) {
      const encoding = await this.encode(step);
      if (encoding && encoding.length <= bound) high = step;
      else low = step + 1;
    }
    return low;
  }

  private async encode(step: number): Promise<Encoding | undefined> {
    const quality = this.qualities[step];
    if (quality === undefined) return undefined;
    let length = this.lengths.get(step);
    if (length === undefined) {
      this.beforeEncoding();
      length = await this.image.encodedLength(quality);
      this.lengths.set(step, length);
    }
    return { quality, length };
  }
}
