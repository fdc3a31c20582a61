import { expect, test } from 'vitest';
import { createAutoSubmit } from './useAutoSubmit';

test('a complete code is due once', () => {
  const isDue = createAutoSubmit();
  expect(isDue('12345', true)).toBe(false);
  expect(isDue('123456', true)).toBe(true);
  // The sign-in runs and fails, the code still stands there.
  expect(isDue('123456', false)).toBe(false);
  expect(isDue('123456', true)).toBe(false);
});

test('a code waits for the agreement', () => {
  const isDue = createAutoSubmit();
  expect(isDue('123456', false)).toBe(false);
  expect(isDue('123456', true)).toBe(true);
});

test('a code is due again after it was changed', () => {
  const isDue = createAutoSubmit();
  isDue('123456', true);
  expect(isDue('654321', true)).toBe(true);
  isDue('65432', true);
  expect(isDue('654321', true)).toBe(true);
});
