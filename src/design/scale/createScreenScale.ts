import type { Insets, WindowSize } from '../../platform/window/types';

export interface ScreenScaleOptions {
  /** The design canvas, in design units. */
  designWidth?: number;
  designHeight?: number;
  /** Keep the system's bars out of the height that the canvas has to fit. */
  includeInsets?: boolean;
  /** "auto" fits the canvas by width and height, "width" by its width alone. */
  scaleMode?: 'auto' | 'width';
}

export interface ScreenScale extends WindowSize {
  insets: Insets;
  /** Points per design unit. */
  scale: number;
  /** The screen's content column, in points. */
  layoutWidth: number;
  layoutHeight: number;
  usableHeight: number;
  /** A length in design units, converted to whole points. */
  s: (units: number) => number;
}

export function createScreenScale({
  width,
  height,
  insets,
  designWidth = 750,
  designHeight = 1624,
  includeInsets = true,
  scaleMode = 'auto',
}: WindowSize & ScreenScaleOptions & { insets: Insets }): ScreenScale {
  const usableHeight = Math.max(includeInsets ? height - insets.top - insets.bottom : height, 1);
  const widthFactor = width / designWidth;
  const scale = scaleMode === 'width' ? widthFactor : Math.min(widthFactor, usableHeight / designHeight);
  return {
    width,
    height,
    insets,
    scale,
    layoutWidth: Math.round(designWidth * scale),
    layoutHeight: Math.round(designHeight * scale),
    usableHeight,
    s: (units) => Math.round(units * scale),
  };
}

/** The width of a content block that leaves `margin` design units beside it in the content column. */
export function calcContentWidth(layoutWidth: number, scale: number, margin = 60): number {
  return layoutWidth - Math.round(margin * scale);
}
