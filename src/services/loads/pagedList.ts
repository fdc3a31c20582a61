import { createStore } from 'zustand/vanilla';
import type { LoadStatus } from './loadStatus';

export interface PagedSource<Row, Id> {
  pageSize: number;
  /** Pages count from 1. */
  read: (query: { page: number; pageSize: number }) => Promise<{ rows: Row[]; hasMore: boolean }>;
  idOf: (row: Row) => Id;
}

interface ListState<Row> {
  /** Of the list as a whole. Its rows stay while it is read again, and when that fails. */
  status: LoadStatus;
  /** Of the next page. */
  moreStatus: 'idle' | 'loading' | 'failed';
  rows: Row[];
  /** Only when this is false may a loaded list say that it is empty, or at its end. */
  hasMore: boolean;
  error?: unknown;
}

interface Reading {
  kind: 'all' | 'more';
  /** The end of the list was reached meanwhile. */
  moreWanted?: boolean;
}

/** A list that is read a page at a time. Only the latest reading counts. */
export function createPagedList<Row, Id>({ pageSize, read, idOf }: PagedSource<Row, Id>, status: LoadStatus) {
  const store = createStore<ListState<Row>>(() => ({ status, moreStatus: 'idle', rows: [], hasMore: true }));
  let running: Reading | undefined;
  let furthestPage = 0;

  const stop = () => {
    running = undefined;
  };

  /** Adds to `known` until there are `wanted` rows or no more. */
  async function readOn(known: Row[], wanted: number, alive: () => boolean) {
    const byId = new Map(known.map((row) => [idOf(row), row]));
    // Deletions shift the pages, so it goes on from the page that the count falls into.
    let page = Math.floor(byId.size / pageSize) + 1;
    // A service that answers every page alike must not be asked for ever.
    const lastPage = Math.max(furthestPage, page) + 2;
    for (; ; page += 1) {
      const { rows, hasMore } = await read({ page, pageSize });
      for (const row of rows) byId.set(idOf(row), row);
      furthestPage = Math.max(furthestPage, page);
      const enough = byId.size >= wanted;
      if (enough || !hasMore || page === lastPage || !alive()) {
        return { rows: [...byId.values()], hasMore: hasMore && enough };
      }
    }
  }

  /** Reads as many rows as are shown again, without a sign of loading. */
  async function refresh() {
    const run: Reading = { kind: 'all' };
    running = run;
    const { status, rows } = store.getState();
    store.setState({
      status: status === 'loaded' ? status : 'loading',
      moreStatus: 'idle',
      error: undefined,
    });
    try {
      const list = await readOn([], Math.max(rows.length, 1), () => running === run);
      if (running !== run) return;
      stop();
      store.setState({ ...list, status: 'loaded' });
      if (run.moreWanted) await loadMore();
    } catch (error) {
      if (running !== run) return;
      stop();
      store.setState({ status: 'failed', error });
    }
  }

  function reload() {
    store.setState({ status: 'loading' });
    return refresh();
  }

  /** For the end of the list, however often it is reached, and for trying a failed page again. */
  async function loadMore() {
    const { rows, hasMore } = store.getState();
    if (!hasMore || rows.length === 0) return;
    if (running) {
      running.moreWanted = true;
      return;
    }
    const run: Reading = { kind: 'more' };
    running = run;
    store.setState({ moreStatus: 'loading', error: undefined });
    const outcome = await readOn(rows, rows.length + 1, () => running === run).then(
      (list) => ({ ...list, status: 'loaded', moreStatus: 'idle' }) as const,
      (error: unknown) => ({ moreStatus: 'failed', error }) as const,
    );
    if (running !== run) return;
    stop();
    store.setState(outcome);
  }

  /** Takes out rows that the service has deleted. */
  async function remove(ids: readonly Id[]) {
    const { rows: before, hasMore } = store.getState();
    const rows = before.filter((row) => !ids.includes(idOf(row)));
    store.setState({ rows });
    if (rows.length === 0 && hasMore) return reload();
    // What is on its way may still hold them, or may have slipped past others.
    if (running?.kind === 'all') return refresh();
    if (running) {
      stop();
      return loadMore();
    }
  }

  return { store, stop, refresh, reload, loadMore, remove };
}
