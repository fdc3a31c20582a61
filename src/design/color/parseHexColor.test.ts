import { expect, test } from 'vitest';
import { parseHexColor } from './parseHexColor';

test.each([
  [' #6D4BF9 ', undefined, [109, 75, 249, 1]],
  ['#abc', 0.5, [170, 187, 204, 0.5]],
  ['#ff8', 2, [255, 255, 136, 1]],
  ['#1234', -1, [18, 52, 0, 0]],
  ['#11223344', 1, [17, 34, 51, 1]],
  ['azzz10', 1, [10, 0, 16, 1]],
])('%j at %s', (text, alpha, [r, g, b, a]) => {
  expect(parseHexColor(text, alpha)).toEqual({ r, g, b, a });
});
