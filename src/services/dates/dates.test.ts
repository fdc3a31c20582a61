import { afterEach, describe, expect, test, vi } from 'vitest';
import { addDays, getChinaToday, localToday, mondayOf, parseLocalDate } from './days';
import { monthCells } from './monthCells';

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
    vi.setSystemTime('2026-03-08T16:00:00Z');
    expect([localToday(), getChinaToday()]).toEqual([today, '2026-03-09']);
    vi.setSystemTime('2026-03-08T15:59:59Z');
    expect(getChinaToday()).toBe('2026-03-08');
  });

  test('neither the zone nor summer time moves a day', () => {
    vi.stubEnv('TZ', zone);
    expect(parseLocalDate('2026-03-08T23:00:00Z')).toEqual(new Date(2026, 2, 8));
    expect(addDays('2026-02-27', 10)).toBe('2026-03-09');
    expect(['2026-03-08', '2026-03-09'].map(mondayOf)).toEqual(['2026-03-02', '2026-03-09']);
  });
});

test.each(['2026-02-30', '2026-3-8', '', undefined])('%j is no day', (text) => {
  expect(parseLocalDate(text)).toBeUndefined();
});

test.each([
  { year: 2026, month: 2, blanks: 0, days: 28, length: 28 },
  { year: 2025, month: 3, blanks: 6, days: 31, length: 42 },
  { year: 2024, month: 2, blanks: 4, days: 29, length: 35 },
])('the cells of $year-$month', ({ year, month, blanks, days, length }) => {
  const cells = monthCells(year, month);
  expect([cells.indexOf(1), cells.filter(Boolean).length, cells.length]).toEqual([blanks, days, length]);
});
