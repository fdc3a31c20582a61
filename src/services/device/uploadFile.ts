/** One local file on its way to an upload. */
export interface UploadFile {
  /** The phone's file, or a `blob:` or `data:` address. */
  uri: string;
  /** With an extension. */
  name: string;
  /** MIME type. */
  type: string;
  /** In bytes, when known. It stays on the device. */
  fileSize?: number;
}
