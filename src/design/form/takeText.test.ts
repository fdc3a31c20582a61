/*
 * Checks `takeText` on a text of five units whose emoji takes the third and fourth.
 */
import { expect, test } from 'vitest';
import { takeText } from './takeText';

test.each([
  [2, '显瘦'],
  [3, '显瘦'],
  [4, '显瘦👗'],
  [9, '显瘦👗吧'],
])('%i units never end in half an emoji', (max, taken) => {
  expect(takeText('显瘦👗吧', max)).toBe(taken);
});
