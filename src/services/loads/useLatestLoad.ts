import { useStore } from 'zustand';
import { useLatest } from '../../platform/react/useLatest';
import { createLatestLoad } from './latestLoad';
import { type Freshness, useFreshness } from './useFreshness';
import { useKeyed } from './useKeyed';

/**
 * Reads something for a screen. `key` names what is read: with another key it starts afresh, without a value.
 *
 *     const days = useLatestLoad(monday, () => getCalendarWeekView(monday), { follows: 'outfits' });
 */
export function useLatestLoad<Value>(
  key: string,
  read: (signal: AbortSignal) => Promise<Value>,
  freshness: Freshness = {},
) {
  const latest = useLatest(read);
  const load = useKeyed(key, () =>
    createLatestLoad((signal) => latest.current(signal), freshness.paused ? 'idle' : 'loading'),
  );
  useFreshness(load, freshness);
  return { ...useStore(load.store), reload: load.reload, update: load.update };
}
