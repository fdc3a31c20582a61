import { type AppState, countdowns } from '../appState';
import { after, type Cells, watch } from './cells';

/** Takes a second off every cell that its slice calls a countdown, until it is 0. */
export function startCountdowns(cells: Cells): () => void {
  const stops = countdowns.map((countdown) =>
    watch(
      cells,
      (state) => [Number(state[countdown as keyof AppState])] as const,
      ([seconds], signal) => {
        if (seconds > 0) after(1000, signal, () => cells.set({ [countdown]: seconds - 1 }));
      },
    ),
  );
  return () => {
    for (const stop of stops) stop();
  };
}

/** "60s" beside a code button while it waits. */
export const countdownLabel = (seconds: number) => (seconds > 0 ? `${seconds}s` : undefined);
