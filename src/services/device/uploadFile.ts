import type { FilePart } from '../../platform/http/types';

/** One local file on its way to an upload. */
export interface UploadFile extends FilePart {
  /** In bytes, when known. It stays on the device. */
  fileSize?: number;
}
