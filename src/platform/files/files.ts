/*
 * Measures a file through a phone blob and closes it after reading the size; any failure gives
 * undefined.
 */
import { openFile } from './openFile';
import type { Files } from './types';

export const files: Files = {
  async size(uri) {
    try {
      const file = await openFile(uri);
      const { size } = file;
      file.close();
      return size;
    } catch {
      return undefined;
    }
  },
  release() {},
};
