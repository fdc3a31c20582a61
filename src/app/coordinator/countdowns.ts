import type { AppState } from '../appState';
import { after, type Cells, watch } from './cells';

/** Seconds until a code may be sent again. Setting one starts it; it ends at 0. */
const countdowns = [
  'quickLoginCountdown',
  'passwordLoginCountdown',
  'registerCountdown',
  'resetCountdown',
  'bindCountdown',
] as const satisfies (keyof AppState)[];

export function startCountdowns(cells: Cells): () => void {
  const stops = countdowns.map((countdown) =>
    watch(
      cells,
      (state) => [state[countdown]] as const,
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
