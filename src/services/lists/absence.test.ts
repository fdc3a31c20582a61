/*
 * Plays absences with a stubbed `document` and a fake clock, then compares the write counts and
 * the calls of a listener.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { startNotingAbsences } from './absence';
import { type ListKind, onWrite, writeCount } from './writes';

const kinds: ListKind[] = ['closets', 'garments', 'outfits', 'tryons'];
const MINUTE = 60_000;

const page = Object.assign(new EventTarget(), { hidden: false });

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('document', page);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

function setHidden(hidden: boolean) {
  page.hidden = hidden;
  page.dispatchEvent(new Event('visibilitychange'));
}

// Two absences of 9 minutes don't add up to 18: the time of leaving is dropped at each return.
it.each([
  { away: [9], changed: [] },
  { away: [9, 9], changed: [] },
  { away: [11], changed: kinds },
])('after $away minutes away, $changed are out of date', ({ away, changed }) => {
  const stop = startNotingAbsences();
  const told = vi.fn();
  const stopListening = onWrite(told);
  const before = kinds.map(writeCount);
  for (const minutes of away) {
    setHidden(true);
    // No timer fires meanwhile.
    vi.setSystemTime(Date.now() + minutes * MINUTE);
    setHidden(false);
    // Listeners are told 150 ms after the last write, so a second is enough for that timer.
    vi.advanceTimersByTime(1000);
  }
  expect(kinds.filter((kind, index) => writeCount(kind) !== before[index])).toEqual(changed);
  // Four counts grow, but in one batch, so the listener is called once.
  expect(told).toHaveBeenCalledTimes(changed.length > 0 ? 1 : 0);
  stop();
  stopListening();
});
