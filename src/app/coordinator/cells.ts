import { createContext, useContext, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import { createStore } from 'zustand/vanilla';
import { SceneVisible } from '../../design/frame/SceneVisible';
import { type AppState, initialState } from '../appState';

/** All state that outlives a screen. Flows read it after each wait, never from a copy taken before. */
export interface Cells {
  get(): AppState;
  set(patch: Partial<AppState> | ((state: AppState) => Partial<AppState>)): void;
  subscribe(listener: () => void): () => void;
}

export function createCells(): Cells {
  const store = createStore<AppState>(initialState);
  return { get: store.getState, set: store.setState, subscribe: store.subscribe };
}

/**
 * Runs `run` once at the start and again after every turn in which the picked values changed; the older run's
 * signal is aborted. Waiting for the end of the turn keeps a watcher from seeing half a change.
 */
export function watch<Picked extends readonly unknown[]>(
  cells: Cells,
  pick: (state: AppState) => Picked,
  run: (picked: Picked, signal: AbortSignal) => void,
): () => void {
  let last: Picked | undefined;
  let abort = new AbortController();
  let queued = false;
  let stopped = false;

  const flush = () => {
    queued = false;
    const picked = pick(cells.get());
    if (stopped || last?.every((value, index) => Object.is(value, picked[index]))) return;
    last = picked;
    abort.abort();
    abort = new AbortController();
    run(picked, abort.signal);
  };
  const enqueue = () => {
    if (queued) return;
    queued = true;
    queueMicrotask(flush);
  };

  const unsubscribe = cells.subscribe(enqueue);
  enqueue();
  return () => {
    stopped = true;
    unsubscribe();
    abort.abort();
  };
}

/** Runs `run` after `delay` unless the signal is aborted first. */
export function after(delay: number, signal: AbortSignal, run: () => void) {
  if (signal.aborted) return;
  const cancel = () => clearTimeout(timer);
  const timer = setTimeout(() => {
    signal.removeEventListener('abort', cancel);
    run();
  }, delay);
  signal.addEventListener('abort', cancel);
}

/** Waits until the cells pass the test, or the signal is aborted. */
export const until = (cells: Cells, test: (state: AppState) => boolean, signal: AbortSignal) =>
  new Promise<void>((resolve) => {
    const check = () => {
      if (!signal.aborted && !test(cells.get())) return;
      unsubscribe();
      signal.removeEventListener('abort', check);
      resolve();
    };
    const unsubscribe = cells.subscribe(check);
    signal.addEventListener('abort', check);
    check();
  });

export const CellsContext = createContext<Cells | null>(null);

const never = () => () => {};

/**
 * Reads cells in a component, which redraws only when a picked value changes. A hidden tab root keeps what it
 * last showed. Pick stored values, or a record of them: a list built on the way would be new at every read.
 */
export function useCells<Picked>(pick: (state: AppState) => Picked): Picked {
  const cells = useContext(CellsContext);
  if (!cells) throw new Error('useCells needs the coordinator above it');
  const visible = useContext(SceneVisible);
  const shown = useRef<{ value: Picked } | null>(null);
  const latest = useRef<{ value: Picked } | null>(null);

  const read = () => {
    if (!visible && shown.current) return shown.current.value;
    const value = pick(cells.get());
    if (!latest.current || !sameShallow(latest.current.value, value)) latest.current = { value };
    return latest.current.value;
  };
  const value = useSyncExternalStore(visible ? cells.subscribe : never, read, read);
  useLayoutEffect(() => {
    if (visible) shown.current = { value };
  });
  return value;
}

function sameShallow(a: unknown, b: unknown): boolean {
  if (Object.is(a, b)) return true;
  if (!isPlainRecord(a) || !isPlainRecord(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => Object.is(a[key], b[key]));
}

function isPlainRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}
