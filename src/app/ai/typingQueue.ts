import { takeText } from '../../design/form/takeText';

const SLICE_INTERVAL_MS = 24;
/** While more characters than this wait, the slices are twice as long. */
const BACKLOG = 24;

/** Lets a text appear at a steady pace, however it arrives. The signal drops what still waits. */
export function createTypingQueue(onSlice: (slice: string) => void, signal: AbortSignal) {
  let waiting = '';
  let timer: ReturnType<typeof setTimeout> | undefined;
  let onIdle: (() => void) | undefined;

  function rest() {
    clearTimeout(timer);
    timer = undefined;
    onIdle?.();
  }

  function typeNextSlice() {
    // The slice is empty while only the first half of an emoji has arrived.
    const slice = takeText(waiting, waiting.length > BACKLOG ? 4 : 2);
    if (!slice) return rest();
    waiting = waiting.slice(slice.length);
    timer = setTimeout(typeNextSlice, SLICE_INTERVAL_MS);
    onSlice(slice);
  }

  signal.addEventListener('abort', rest);
  return {
    add(text: string) {
      if (signal.aborted) return;
      waiting += text;
      timer ??= setTimeout(typeNextSlice);
    },
    /** Ends once everything has been typed or dropped. */
    drained: () =>
      new Promise<void>((resolve) => {
        if (timer === undefined) resolve();
        else onIdle = resolve;
      }),
  };
}
