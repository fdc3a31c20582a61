export interface ImageSize {
  width: number;
  height: number;
}

export interface Rgb {
  /** Each from 0 to 255. */
  r: number;
  g: number;
  b: number;
}

export interface Pixels extends ImageSize {
  /** Red, green, blue and alpha of each pixel, row by row. The colours are not multiplied by the alpha. */
  data: Uint8ClampedArray<ArrayBuffer>;
}

export interface SavedImage {
  uri: string;
  /** In bytes. */
  size: number;
}

export interface Stamp {
  image: LoadedImage;
  /** Where its top left corner goes. It may reach outside the picture. */
  left: number;
  top: number;
}

/**
 * A picture in memory, upright. A large photo takes 50 MB outside the script's heap, so changes are made in
 * place and each picture has to be disposed of by whoever loaded it. One change at a time.
 */
export interface LoadedImage extends ImageSize {
  resize(width: number, height: number): Promise<void>;
  crop(left: number, top: number, right: number, bottom: number): Promise<void>;
  /** Clockwise. The picture grows to hold all of the turned one, with clear corners. */
  rotate(degrees: number): Promise<void>;
  mirror(direction: 'leftToRight' | 'topToBottom'): Promise<void>;
  /** In order, the last one on top. The stamps stay as they are. */
  draw(stamps: Stamp[]): Promise<void>;

  /** A further picture of another size. */
  copy(width: number, height: number): Promise<LoadedImage>;
  pixels(): Promise<Pixels>;
  /** In bytes, as a JPEG file of the quality 0 to 100. */
  encodedLength(quality: number): Promise<number>;
  /** Into a new file. Clear parts become white: a JPEG has none. */
  saveJpeg(quality: number): Promise<SavedImage>;
  savePng(): Promise<SavedImage>;
  dispose(): void;
}

export interface ImageTools {
  /**
   * Whether pictures are made smaller before they are sent. A browser sends what the person chose.
   */
  readonly shrinksUploads: boolean;
  /** From an address of the device or from a downloaded file. */
  load(source: string | Blob): Promise<LoadedImage>;
  /** A picture of one colour; clear without one. */
  create(size: ImageSize, colour?: Rgb): Promise<LoadedImage>;
  fromPixels(pixels: Pixels): Promise<LoadedImage>;
}
