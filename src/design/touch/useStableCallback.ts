import { useCallback } from 'react';
import { useLatest } from '../../platform/react/useLatest';

/** The same function at every drawing, which runs the latest `callback`. A list's cards redraw only for new props. */
export function useStableCallback<Args extends unknown[]>(callback: (...args: Args) => void) {
  const latest = useLatest(callback);
  return useCallback((...args: Args) => latest.current(...args), [latest]);
}
