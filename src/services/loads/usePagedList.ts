import { useStore } from 'zustand';
import { useLatest } from '../../platform/react/useLatest';
import { createPagedList, type PagedSource } from './pagedList';
import { type Freshness, useFreshness } from './useFreshness';
import { useKeyed } from './useKeyed';

/** A screen's list that goes on at its end. `key` names its filter: with another key it starts afresh. */
export function usePagedList<Row, Id>(key: string, source: PagedSource<Row, Id> & Freshness) {
  const latest = useLatest(source.read);
  const list = useKeyed(key, () =>
    createPagedList(
      { ...source, read: (query) => latest.current(query) },
      source.paused ? 'idle' : 'loading',
    ),
  );
  useFreshness(list, source);
  return { ...useStore(list.store), reload: list.reload, loadMore: list.loadMore, remove: list.remove };
}
