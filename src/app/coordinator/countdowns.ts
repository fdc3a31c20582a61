import { type AppState, countdowns } from '../appState';
import { after, type Cells, watch } from './cells';

/** Counts every cell that its slice calls a countdown down to 0. */
export function startCountdowns(cells: Cells): () => void {
  const stops = countdowns.map((countdown) => startCountdown(cells, countdown));
  return () => {
    for (const stop of stops) stop();
  };
}

/** Follows a deadline, because no timer fires while the person reads the code in another app. */
function startCountdown(cells: Cells, countdown: string) {
  let deadline = 0;
  /** What the last tick wrote. Any other value was set by a flow, and starts the countdown anew. */
  let ticked: number | undefined;

  return watch(
    cells,
    (state) => [Number(state[countdown as keyof AppState])] as const,
    ([seconds], signal) => {
      // It never lies further off than the seconds on show, also when the phone's clock is put back.
      deadline = Math.min(seconds === ticked ? deadline : Infinity, Date.now() + seconds * 1000);
      ticked = undefined;
      if (seconds <= 0) return;
      after(deadline - (seconds - 1) * 1000 - Date.now(), signal, () => {
        const left = Math.ceil((deadline - Date.now()) / 1000);
        ticked = Math.max(Math.min(left, seconds - 1), 0);
        cells.set({ [countdown]: ticked });
      });
    },
  );
}

/** "60s" beside a code button while it waits. */
export const countdownLabel = (seconds: number) => (seconds > 0 ? `${seconds}s` : undefined);
