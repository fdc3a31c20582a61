/*
 * Runs the countdowns on real cells with fake timers, so seconds pass without waiting. Every case
 * sets a cell, moves the time on in steps of 1000 ms and compares the seconds left after each
 * step. The first group checks the end at 0, the second what happens when the clock or the cell is
 * changed midway.
 */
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
  // At 0 no further timer is set, so the fourth second leaves the cell alone instead of taking it
  // to -1.
  expect(seen).toEqual([2, 1, 0, 0]);
  stop();
});

it.each([
  { when: 'the app is in the background for 40 s', clockJump: 40_000, seen: [14, 13] },
  { when: 'the app is in the background past the end', clockJump: 600_000, seen: [0, 0] },
  { when: 'the clock is put back', clockJump: -3_600_000, seen: [54, 53] },
  { when: 'it is set anew', set: 60, seen: [59, 58] },
  { when: 'it is set anew after the background', clockJump: 40_000, set: 60, seen: [59, 58] },
  { when: 'it is stopped', set: 0, seen: [0, 0] },
])('goes on from 55 with $seen when $when', async ({ clockJump = 0, set, seen }) => {
  vi.useFakeTimers();
  const cells = createCells();
  const stop = startCountdowns(cells);
  cells.set({ quickLoginCountdown: 60 });
  await vi.advanceTimersByTimeAsync(5000);
  // This moves Date.now() but fires no timer, as when the app sleeps. With 55 s left, a jump of 40
  // s leaves 15, and the tick one second later writes 14. After a jump back, the tick goes one
  // below the seconds on show: 54.
  vi.setSystemTime(Date.now() + clockJump);
  if (set !== undefined) cells.set({ quickLoginCountdown: set });
  for (const seconds of seen) {
    await vi.advanceTimersByTimeAsync(1000);
    expect(cells.get().quickLoginCountdown).toBe(seconds);
  }
  stop();
});
