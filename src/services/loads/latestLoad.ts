import { createStore } from 'zustand/vanilla';
import type { LoadStatus } from './loadStatus';

interface LoadState<Value> {
  status: LoadStatus;
  /** The last one that arrived: it stays while the next is loading, and when that fails. */
  value?: Value;
  error?: unknown;
}

/** Something that is read from the service, perhaps again and again. Only the latest reply counts. */
export function createLatestLoad<Value>(read: (signal: AbortSignal) => Promise<Value>, status: LoadStatus) {
  const store = createStore<LoadState<Value>>(() => ({ status }));
  let run: AbortController | undefined;
  const stop = () => run?.abort();

  /** Asks again without a sign of loading: what is shown stays until the reply is there. */
  async function refresh() {
    stop();
    run = new AbortController();
    const { signal } = run;
    if (store.getState().status !== 'loaded') store.setState({ status: 'loading', error: undefined });
    try {
      const value = await read(signal);
      if (!signal.aborted) store.setState({ status: 'loaded', value });
    } catch (error) {
      if (!signal.aborted) store.setState({ status: 'failed', error });
    }
  }

  function reload() {
    store.setState({ status: 'loading', error: undefined });
    return refresh();
  }

  /** Shows what a write has changed. A reply that is on its way may be older than that, so it is dropped. */
  function update(change: (value: Value | undefined) => Value) {
    stop();
    store.setState(({ value }) => ({ status: 'loaded', value: change(value), error: undefined }));
  }

  return { store, stop, refresh, reload, update };
}
