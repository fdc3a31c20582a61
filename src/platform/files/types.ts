/** Files of the device, by address. In a browser a file is whatever lies behind a `blob:` address. */
export interface Files {
  /** In bytes; undefined when the file can't be read. */
  size(uri: string): Promise<number | undefined>;
  /** Frees a file that the app no longer needs. On the phone the next start of the app deletes it. */
  release(uri: string): void;
}
