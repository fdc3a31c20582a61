import type { KeyboardFrame } from '../../platform/keyboard/types';
import { clamp } from '../geometry/clamp';

/** The gap above the keyboard, in points. */
export interface KeyboardSpacing {
  /** Also the least lift while the keyboard shows. */
  minSpacing: number;
  maxSpacing: number;
  /** The share of the keyboard's height that the gap starts from. */
  baseSpacingRatio: number;
}

interface WindowMetrics {
  width: number;
  height: number;
  /** Pixels to a point. */
  scale: number;
}

const SIZE_FACTORS = { small: 1.2, medium: 1, large: 0.9, xlarge: 0.85 };
const DENSITY_FACTORS = { low: 1.1, medium: 1, high: 0.95, 'extra-high': 0.9 };

function getDeviceCategory({ width, height }: WindowMetrics) {
  const side = Math.min(width, height);
  if (side < 320) return 'small';
  if (side < 375) return 'medium';
  return side < 414 ? 'large' : 'xlarge';
}

function getScreenDensity({ scale }: WindowMetrics) {
  if (scale < 2) return 'low';
  if (scale < 3) return 'medium';
  return scale < 4 ? 'high' : 'extra-high';
}

/**
 * How much of the window the keyboard covers on Android, which leaves the navigation bar out of the height. The upper
 * edge doesn't tell: the other half of a split screen may lie below the window.
 */
export const coveredOnAndroid = ({ height = 0 }: KeyboardFrame, bottomInset: number): number =>
  Math.max(height, 0) + bottomInset;

/** The same on iOS. */
export function resolveKeyboardHeight(
  { height = 0, screenY }: KeyboardFrame,
  windowHeight: number,
  screenHeight: number,
): number {
  const below = screenY === undefined ? 0 : Math.max(windowHeight, screenHeight) - screenY;
  return Math.max(height, below, 0);
}

function calculateDynamicSpacing(keyboardHeight: number, spacing: KeyboardSpacing, window: WindowMetrics) {
  let gap = keyboardHeight * spacing.baseSpacingRatio;
  gap *= SIZE_FACTORS[getDeviceCategory(window)] * DENSITY_FACTORS[getScreenDensity(window)];
  const aspect = window.width / window.height;
  if (aspect > 0.6) gap *= 0.9;
  if (aspect < 0.5) gap *= 1.1;
  const cover = keyboardHeight / window.height;
  if (cover > 0.5) gap *= 0.85;
  if (cover < 0.3) gap *= 1.15;
  return clamp(Math.round(gap), spacing.minSpacing, spacing.maxSpacing);
}

/** How far an input rises to stand clear of the keyboard. `bottomInset` is what it stands above already. */
export const keyboardLift = (
  keyboardHeight: number,
  spacing: KeyboardSpacing,
  window: WindowMetrics,
  bottomInset: number,
): number =>
  Math.max(keyboardHeight - bottomInset, spacing.minSpacing) +
  calculateDynamicSpacing(keyboardHeight, spacing, window);
