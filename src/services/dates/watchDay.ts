import { watchAppState } from '../../platform/app-state/watchAppState';

/** Midnight falls on a quarter of an hour in every zone. */
const QUARTER_MS = 15 * 60_000;

/**
 * Calls `look` whenever another day or hour may have begun: every quarter of an hour while the app is in front, and
 * when it comes back. Returns the stop.
 */
export function watchDay(look: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(lookAndWait, QUARTER_MS - (Date.now() % QUARTER_MS));
  };
  const lookAndWait = () => {
    wait();
    look();
  };
  wait();
  const stopWatching = watchAppState((isInFront) => (isInFront ? lookAndWait() : clearTimeout(timer)));
  return () => {
    stopWatching();
    clearTimeout(timer);
  };
}
