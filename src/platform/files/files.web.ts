/*
 * Measures a file by fetching its whole content, and frees one by revoking its address.
 */
import type { Files } from './types';

export const files: Files = {
  async size(uri) {
    try {
      return (await (await fetch(uri)).blob()).size;
    } catch {
      return undefined;
    }
  },
  release: (uri) => URL.revokeObjectURL(uri),
};
