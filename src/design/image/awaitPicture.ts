import { prefetch } from '../../platform/picture/prefetch';

const PATIENCE_MS = 3000;

/** Waits until a remote picture can be drawn at once, but not for long. Never fails. */
export const awaitPicture = (address: string) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(done, PATIENCE_MS);
    function done() {
      clearTimeout(timer);
      resolve();
    }
    prefetch(address).then(done, done);
  });
