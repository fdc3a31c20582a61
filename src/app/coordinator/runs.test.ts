/*
 * Begins two runs with keys and one without, stops them in one of three ways, and compares which
 * of them ended. A run tells its end twice, by its abort signal and by returning false when
 * called, and both must agree.
 */
import { expect, it } from 'vitest';
import { createRuns, type Runs } from './runs';

it.each<{ by: string; act: (runs: Runs) => unknown; stopped: boolean[] }>([
  { by: 'a newer run of its key', act: (runs) => runs.begin('stream'), stopped: [true, false, false] },
  { by: 'its key', act: (runs) => runs.stop('stream'), stopped: [true, false, false] },
  { by: 'the end of the session', act: (runs) => runs.endSession(), stopped: [true, true, true] },
])('a run is stopped by $by', ({ act, stopped }) => {
  const runs = createRuns();
  const begun = [runs.begin('stream'), runs.begin('poll'), runs.begin()];
  const heard = begun.map(() => false);
  for (const [index, { signal }] of begun.entries()) {
    signal.addEventListener('abort', () => {
      heard[index] = true;
    });
  }
  act(runs);
  expect(heard).toEqual(stopped);
  expect(begun.map((alive) => !alive())).toEqual(stopped);
  // Ending a session puts a new one in place, so runs begun afterwards are alive.
  expect([runs.begin()(), runs.begin('poll')()]).toEqual([true, true]);
});
