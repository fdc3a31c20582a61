/*
 * Tests the day arithmetic, the month grid and the midnight watch under several time zones and a
 * set clock. The app-state module is replaced by a stub that keeps the listener of `watchDay`, so
 * a test can send the app to the back and bring it in front again through `appState.tell`.
 */
import { afterEach, describe, expect, test, vi } from 'vitest';
import { addDays, getChinaToday, localToday, mondayOf, parseLocalDate } from './days';
import { monthCells } from './monthCells';
import { watchDay } from './watchDay';

const { appState } = vi.hoisted(() => ({ appState: { tell: (_inFront: boolean) => {} } }));
vi.mock('../../platform/app-state/watchAppState', () => ({
  watchAppState(listener: typeof appState.tell) {
    appState.tell = listener;
    return () => {
      appState.tell = () => {};
    };
  },
}));

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
});

describe.each([
  ['America/Los_Angeles', '2026-03-08'],
  ['Pacific/Auckland', '2026-03-09'],
])('in %s', (zone, today) => {
  test('today follows the device, and China its own clock', () => {
    vi.stubEnv('TZ', zone);
    // This moment is midnight in China, 09:00 on the 8th in Los Angeles and 05:00 on the 9th in
    // Auckland. One second less puts China back on the 8th.
    vi.setSystemTime('2026-03-08T16:00:00Z');
    expect([localToday(), getChinaToday()]).toEqual([today, '2026-03-09']);
    vi.setSystemTime('2026-03-08T15:59:59Z');
    expect(getChinaToday()).toBe('2026-03-08');
  });

  test('neither the zone nor summer time moves a day', () => {
    vi.stubEnv('TZ', zone);
    expect(parseLocalDate('2026-03-08T23:00:00Z')).toEqual(new Date(2026, 2, 8));
    // Los Angeles sets its clocks forward on 8 March 2026, inside this span, so adding days in
    // local time could go astray.
    expect(addDays('2026-02-27', 10)).toBe('2026-03-09');
    // The 8th is a Sunday, which belongs to the week begun six days before: (0 + 6) % 7 = 6.
    expect(['2026-03-08', '2026-03-09'].map(mondayOf)).toEqual(['2026-03-02', '2026-03-09']);
  });
});

test('each midnight is told on the minute, also after a night in which no timer fired', () => {
  vi.stubEnv('TZ', 'Asia/Kathmandu');
  vi.useFakeTimers({ now: new Date('2026-03-08T21:50:10+05:45') });
  const days: string[] = [];
  const stop = watchDay(() => days.push(`${localToday()} ${getChinaToday()}`));
  // Midnight in China, then in Nepal.
  vi.advanceTimersByTime(25 * 60_000 - 10_000);
  expect(days.at(-1)).toBe('2026-03-08 2026-03-09');
  // The clock goes from 22:15:00 to exactly midnight in Nepal. A timer counting quarters from the
  // start at 21:50:10 would not have looked yet.
  vi.advanceTimersByTime(105 * 60_000);
  expect(days.at(-1)).toBe('2026-03-09 2026-03-09');

  appState.tell(false);
  vi.setSystemTime('2026-03-10T23:59:59+05:45');
  appState.tell(true);
  expect(days.at(-1)).toBe('2026-03-10 2026-03-11');
  vi.advanceTimersByTime(1000);
  expect(days.at(-1)).toBe('2026-03-11 2026-03-11');

  stop();
  expect(vi.getTimerCount()).toBe(0);
});

// 30 February has the right form, but `Date` rolls it over to 2 March, so the day written back
// differs from the text.
test.each(['2026-02-30', '2026-3-8', '', undefined])('%j is no day', (text) => {
  expect(parseLocalDate(text)).toBeUndefined();
});

test.each([
  { year: 2026, month: 2, blanks: 0, days: 28, length: 28 },
  { year: 2025, month: 3, blanks: 6, days: 31, length: 42 },
  { year: 2024, month: 2, blanks: 4, days: 29, length: 35 },
])('the cells of $year-$month', ({ year, month, blanks, days, length }) => {
  const cells = monthCells(year, month);
  // The index of day 1 equals the number of blanks before it, and `filter(Boolean)` drops the null
  // cells.
  expect([cells.indexOf(1), cells.filter(Boolean).length, cells.length]).toEqual([blanks, days, length]);
});
