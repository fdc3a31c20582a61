import { expect, test } from 'vitest';
import {
  allBodyMetricEditorItems,
  baseBodyMetricEditorItems,
  readTypedMetric,
  resolveMetricPosition,
  resolveMetricValueFromPosition,
} from './bodyMetrics';

test.each([
  [-0.5, [80, 20]],
  [0.1, [112, 32]],
  [0.3, [161, 51]],
  [0.625, [168, 58]],
  [0.9, [206, 144]],
  [1.2, [230, 200]],
])('at %d the rulers read %j', (position, values) => {
  expect(baseBodyMetricEditorItems.map((item) => resolveMetricValueFromPosition(item, position))).toEqual(
    values,
  );
});

test.each(allBodyMetricEditorItems)('every $key is found again where it is drawn', (item) => {
  for (let value = item.min; value <= item.max; value++) {
    expect(resolveMetricValueFromPosition(item, resolveMetricPosition(item, value))).toBe(value);
  }
  expect([0, ...item.marks, 999].map((value) => resolveMetricPosition(item, value))).toEqual([
    0, 0.25, 0.5, 0.75, 1,
  ]);
});

test('only digits are typed', () => {
  expect(['7a5', '007', '-', ''].map(readTypedMetric)).toEqual([75, 7, undefined, undefined]);
});
