import { useEffect } from 'react';
import { watchAppState } from '../../platform/app-state/watchAppState';
import { useLatest } from '../../platform/react/useLatest';

/** Calls `onReturn` each time the app comes to the front again. */
export function useAppReturn(onReturn: () => void) {
  const latest = useLatest(onReturn);
  useEffect(() => watchAppState((active) => active && latest.current()), [latest]);
}
