import { afterEach, expect, it, vi } from 'vitest';
import { createCells } from './cells';
import { startCountdowns } from './countdowns';

afterEach(() => vi.useRealTimers());

it.each([
  'quickLoginCountdown',
  'passwordLoginCountdown',
  'registerCountdown',
  'resetCountdown',
  'bindCountdown',
] as const)('%s reaches zero and stays there', async (countdown) => {
  vi.useFakeTimers();
  const cells = createCells();
  const stop = startCountdowns(cells);
  cells.set({ [countdown]: 3 });
  const seen = [];
  for (let second = 0; second < 4; second += 1) {
    await vi.advanceTimersByTimeAsync(1000);
    seen.push(cells.get()[countdown]);
  }
  expect(seen).toEqual([2, 1, 0, 0]);
  stop();
});
