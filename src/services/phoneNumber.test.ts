/*
 * Checks typed phone numbers against their bare digits and their masked form.
 */
import { expect, it } from 'vitest';
import { maskPhoneNumber, normalizePhoneDigits } from './phoneNumber';

// "138000012345" has twelve digits but no leading 86, so its end is cut; "86138" is too short to
// lose its 86.
it.each([
  ['138 0000 1234', '13800001234'],
  ['+86 138-0000-1234', '13800001234'],
  ['8613800001234', '13800001234'],
  ['138000012345', '13800001234'],
  ['86138', '86138'],
])('%s is the number %s', (typed, digits) => {
  expect(normalizePhoneDigits(typed)).toBe(digits);
});

it.each([
  ['+86 138-0000-1234', '138****1234'],
  ['12345', '12345'],
  [null, ''],
])('%s is shown as %s', (phone, shown) => {
  expect(maskPhoneNumber(phone)).toBe(shown);
});
