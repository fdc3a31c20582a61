import { clamp } from '../../../design/geometry/clamp';

export type MetricKey = 'height' | 'weight' | 'shoulder' | 'chest' | 'waist' | 'hip';
export type BodyMetricValues = { [Key in MetricKey]?: number };

export interface BodyMetricEditorItem {
  key: MetricKey;
  label: string;
  unit: 'cm' | 'kg';
  required: boolean;
  min: number;
  max: number;
  defaultValue: number;
  /** They label the ruler, whose middle half reaches from the first to the last. */
  marks: readonly [number, number, number];
}

export const defaultDnaMetricValues = {
  height: 165,
  weight: 55,
  shoulder: 60,
  chest: 90,
  waist: 80,
  hip: 100,
};

function metric(key: MetricKey, label: string, min: number, max: number): BodyMetricEditorItem {
  const defaultValue = defaultDnaMetricValues[key];
  return {
    key,
    label,
    unit: key === 'weight' ? 'kg' : 'cm',
    required: key === 'height' || key === 'weight',
    min,
    max,
    defaultValue,
    marks: [defaultValue - 5, defaultValue, defaultValue + 5],
  };
}

export const allBodyMetricEditorItems = [
  metric('height', '身高', 80, 230),
  metric('weight', '体重', 20, 200),
  metric('shoulder', '肩宽', 30, 70),
  metric('chest', '胸围', 50, 150),
  metric('waist', '腰围', 40, 150),
  metric('hip', '臀围', 50, 150),
];
export const baseBodyMetricEditorItems = allBodyMetricEditorItems.filter(({ required }) => required);
export const optionalBodyMetricEditorItems = allBodyMetricEditorItems.filter(({ required }) => !required);

export const metricAnchorPositions = [0, 0.25, 0.5, 0.75, 1];

const resolveMetricAnchors = ({ min, marks, max }: BodyMetricEditorItem) => [min, ...marks, max];

const interpolate = (x: number, x0: number, x1: number, y0: number, y1: number) =>
  x1 === x0 ? y0 : y0 + ((x - x0) / (x1 - x0)) * (y1 - y0);

/** Takes `x` from one row of anchors to the other, in a straight line between each two. */
function mapBetween(x: number, from: readonly number[], to: readonly number[]): number {
  const found = from.findIndex((anchor, index) => index > 0 && x <= anchor);
  const end = found < 0 ? from.length - 1 : found;
  const [x0 = 0, x1 = 0] = from.slice(end - 1);
  const [y0 = 0, y1 = 0] = to.slice(end - 1);
  return interpolate(clamp(x, x0, x1), x0, x1, y0, y1);
}

/** Where a value lies on its ruler, from 0 to 1. */
export const resolveMetricPosition = (item: BodyMetricEditorItem, value: number) =>
  mapBetween(value, resolveMetricAnchors(item), metricAnchorPositions);

export const resolveMetricValueFromPosition = (item: BodyMetricEditorItem, position: number) =>
  Math.round(mapBetween(position, metricAnchorPositions, resolveMetricAnchors(item)));

/** The nearest whole number that the item allows. */
export const fitMetric = ({ min, max }: BodyMetricEditorItem, value: number) =>
  clamp(Math.round(value), min, max);

export function readTypedMetric(text: string): number | undefined {
  const digits = text.replace(/\D/g, '');
  return digits ? Number(digits) : undefined;
}

export const resolveDisplayValue = (value: number | undefined) => String(value ?? '—');
