import { expect, test } from 'vitest';
import { birthdayYears, changeBirthday, formatBirthday, parseBirthdayValue } from './birthday';

test.each([
  ['', '2000-06-10'],
  ['1899-12-31', '1900-12-31'],
  ['2000-02-30', '2000-02-29'],
  ['1900-02-29', '1900-02-28'],
  ['2001-13-05', '2001-12-05'],
  ['2001-00-00', '2001-01-01'],
  ['2031-02-29', '2026-02-28'],
  ['1990-5-20', '2000-06-10'],
  ['1990/05/20', '2000-06-10'],
  [' 1990-05-20', '2000-06-10'],
  ['1990-05-20 08:00:00', '2000-06-10'],
])('the picker opens "%s" at %s', (text, opened) => {
  expect(formatBirthday(parseBirthdayValue(text, 2026))).toBe(opened);
});

test.each([
  ['2001-01-31', { month: 2 }, '2001-02-28'],
  ['2000-01-31', { month: 2 }, '2000-02-29'],
  ['2000-02-29', { year: 1900 }, '1900-02-28'],
  ['2000-02-29', { day: 7 }, '2000-02-07'],
])('%s with %o becomes %s', (from, change, to) => {
  expect(formatBirthday(changeBirthday(parseBirthdayValue(from, 2026), change))).toBe(to);
});

test('years run from the current one back to 1900', () => {
  const years = birthdayYears(2026);
  expect([years.length, years[0], years.at(-1)]).toEqual([127, 2026, 1900]);
});
