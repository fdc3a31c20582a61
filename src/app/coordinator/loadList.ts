import { type ListKind, writeCount } from '../../services/lists/writes';
import type { LoadStatus } from '../../services/loads/loadStatus';
import type { AppState } from '../appState';
import type { App } from './app';
import { orTell } from './orTell';
import type { Alive } from './runs';

type StatusCell = {
  [Cell in keyof AppState]: [AppState[Cell], LoadStatus] extends [LoadStatus, AppState[Cell]] ? Cell : never;
}[keyof AppState];

interface List {
  status: StatusCell;
  /** The toast for a failure without words of its own. */
  fallback: string;
  /** A write to these, whoever makes it, puts the list out of date. */
  follows?: ListKind;
  /** Closet, filter, keyword: another question stops the run for the former. */
  question?: string | number;
}

/**
 * The usual load: its cell says how it stands, and a toast why it failed. `read` fills the list's cells, and runs
 * only while they don't hold the answer: the first time, for another question, after a write or a failure.
 * Ends with false when it failed.
 */
export async function loadList(
  app: App,
  { status, fallback, follows, question = '' }: List,
  read: (alive: Alive) => Promise<void>,
): Promise<boolean> {
  const { cells, begin, load, forget, isBackground } = app;
  const run = async () => {
    // This load replaces the list in the cells, so what was loaded before no longer counts as known.
    forget([status]);
    const alive = begin(status);
    if (!isBackground || cells.get()[status] !== 'loaded') cells.set({ [status]: 'loading' });
    try {
      await read(alive);
      if (alive()) cells.set({ [status]: 'loaded' });
    } catch (error) {
      if (!alive()) return true;
      cells.set({ [status]: 'failed' });
      throw error;
    }
    return true;
  };
  const key = [status, question, follows ? writeCount(follows) : 0] as const;
  return (await orTell(app, fallback, () => load(key, run))) ?? false;
}

/** For loads that nobody has asked for: no toast, and a list that is there doesn't go back to "loading". */
export const inBackground = (app: App): App => ({ ...app, isBackground: true, showToast: () => {} });
