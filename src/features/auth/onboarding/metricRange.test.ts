/*
 * Checks how texts and slider positions turn into heights and weights within their ranges.
 */
import { expect, test } from 'vitest';
import { heightRange, metricAt, parseMetricValue, weightRange } from './metricRange';

test.each([
  ['170', 170, 120],
  ['250', 220, 120],
  ['', 120, 30],
  ['45.6', 120, 45.6],
  ['45.', 120, 45],
  ['高', 170, 45],
  ['.', 170, 45],
])('"%s" shows as %d cm and as %d kg', (text, height, weight) => {
  expect(parseMetricValue(text, heightRange)).toBe(height);
  expect(parseMetricValue(text, weightRange)).toBe(weight);
});

// At 0.25 the weight is 30 + 0.25 * 90 = 52.5, which rounds up to 53.
test.each([
  [0, 120, 30],
  [0.25, 145, 53],
  [0.5, 170, 75],
  [1, 220, 120],
])('%d of the way along stand %d cm and %d kg', (fraction, height, weight) => {
  expect([metricAt(fraction, heightRange), metricAt(fraction, weightRange)]).toEqual([height, weight]);
});
