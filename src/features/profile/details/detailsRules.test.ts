import { expect, test } from 'vitest';
import { formatBirthday } from '../../../widgets/birthday/birthday';
import { getAreaInitial } from './regionLevels';
import { parseStoredBirthday } from './storedBirthday';

test.each([
  ['1988-2-30', '1988-02-29'],
  ['1988.2.3', '1988-02-03'],
  ['1850.12.1', '1900-12-01'],
  ['2090-13-0', '2026-12-01'],
  ['1990/01/01', '2000-06-10'],
  ['', '2000-06-10'],
])('the stored birthday %j opens the picker at %s', (stored, start) => {
  expect(formatBirthday(parseStoredBirthday(stored, 2026))).toBe(start);
});

test.each([
  ['重庆市', 'C'],
  ['闵行区', 'M'],
  ['朝阳区', '朝'],
  ['macau', 'M'],
  ['', ''],
])('%j stands under %j', (name, initial) => {
  expect(getAreaInitial(name)).toBe(initial);
});
