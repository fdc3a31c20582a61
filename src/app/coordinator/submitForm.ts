import { resolveErrorText } from '../../services/errorText';
import type { AppState } from '../appState';
import type { App } from './app';
import type { Alive } from './runs';

type BusyCell = {
  [Cell in keyof AppState]: AppState[Cell] extends boolean ? Cell : never;
}[keyof AppState];

/** The usual submit: its cell says that it runs, and a toast why it failed. */
export const submitForm = (
  { cells, submit, showToast }: App,
  busy: BusyCell,
  fallback: string,
  run: (alive: Alive) => Promise<void>,
) =>
  submit(busy, async (alive) => {
    cells.set({ [busy]: true });
    try {
      await run(alive);
    } catch (error) {
      if (alive()) showToast(resolveErrorText(error, fallback), 'error');
    } finally {
      if (alive()) cells.set({ [busy]: false });
    }
  });
