/** Files of the device, by address. In a browser a file is whatever lies behind a `blob:` address. */
export interface Files {
  /** In bytes; undefined when the file can't be read. */
  size(uri: string): Promise<number | undefined>;
  /** Frees a file that the app no longer needs. The phone clears its cache folder by itself. */
  release(uri: string): void;
}
