import { useEffect, useRef } from 'react';
import { useWriteCount } from '../lists/useWriteCount';
import type { ListKind } from '../lists/writes';

export interface Freshness {
  /** It is read again after each write to this kind of list, whoever made it. */
  follows?: ListKind;
  /** Today, for what is read again on each new day. */
  day?: string;
  /** Nothing new is asked meanwhile, as in a hidden tab or a closed sheet; what was missed is made up after. */
  paused?: boolean;
}

/** Reads `source` at first and whenever it is out of date, and stops it when it is no longer shown. */
export function useFreshness(
  source: { refresh(): unknown; stop(): void },
  { follows, day, paused }: Freshness,
) {
  const writes = useWriteCount(paused ? undefined : follows);
  const wanted = `${writes} ${day}`;
  const readAt = useRef<string>(undefined);

  useEffect(
    () => () => {
      source.stop();
      readAt.current = undefined;
    },
    [source],
  );
  useEffect(() => {
    if (paused || readAt.current === wanted) return;
    readAt.current = wanted;
    source.refresh();
  }, [source, wanted, paused]);
}
