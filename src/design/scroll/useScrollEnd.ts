import { useEffect, useState } from 'react';
import { useLatest } from '../../platform/react/useLatest';
import { createScrollEnd } from './scrollRest';

/** Calls `onEnd` whenever a list comes to rest. Its `onScroll` calls `wait`, and it takes the `handlers`. */
export function useScrollEnd(onEnd: () => void) {
  const latest = useLatest(onEnd);
  const [end] = useState(() => createScrollEnd(() => latest.current()));
  useEffect(() => end.stop, [end]);
  return end;
}
