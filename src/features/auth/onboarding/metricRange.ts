import { clamp } from '../../../design/geometry/clamp';

export interface MetricRange {
  min: number;
  max: number;
  /** Shown for a text that is no number. */
  fallback: number;
}

/** Centimetres. */
export const heightRange: MetricRange = { min: 120, max: 220, fallback: 170 };
/** Kilograms. */
export const weightRange: MetricRange = { min: 30, max: 120, fallback: 45 };

export const clampMetric = (value: number, { min, max }: MetricRange) => clamp(value, min, max);

/** What a slider shows of a text: the nearest value of its range. */
export function parseMetricValue(text: string, range: MetricRange): number {
  const value = Number(text);
  return Number.isFinite(value) ? clampMetric(value, range) : range.fallback;
}

/** The whole number at a place of the slider, from 0 at its left end to 1. */
export const metricAt = (fraction: number, { min, max }: MetricRange) =>
  Math.round(min + fraction * (max - min));
