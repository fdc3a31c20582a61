import { expect, test } from 'vitest';
import { decodeBase64ToBytes, encodeBytesToBase64 } from './base64';

test.each([
  ['AQID', [1, 2, 3]],
  ['AQ\r\nI_D-', [1, 2, 3]],
  ['AQI=', [1, 2]],
  ['AQIDB', [1, 2, 3]],
  ['', []],
])('decodes %j', (text, bytes) => {
  expect([...decodeBase64ToBytes(text)]).toEqual(bytes);
});

test.each([0, 1, 2, 3, 100_000])('encodes %i bytes', (length) => {
  const bytes = Uint8Array.from({ length }, (_, i) => i * 7);
  expect(encodeBytesToBase64(bytes)).toBe(Buffer.from(bytes).toString('base64'));
});
