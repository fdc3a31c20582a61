import { clamp } from '../../../design/geometry/clamp';
import type { Size } from '../../../design/geometry/containFrame';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';

/** In design units. The panel is as high for every tool, so that the picture stays where it is. */
export const HEADER_HEIGHT = 96;
export const HISTORY_HEIGHT = 84;
export const PANEL_HEIGHT = 490;
export const PICKER_PANEL_HEIGHT = 568;

/** A browser's window may be too low for the whole card: it gives way, since the tools can't. */
export function previewCardSize({ s, scale, layoutWidth, usableHeight }: ScreenScale): Size {
  const room = usableHeight - s(HEADER_HEIGHT + HISTORY_HEIGHT + PICKER_PANEL_HEIGHT);
  return {
    width: Math.min(calcContentWidth(layoutWidth, scale, 32), s(686)),
    height: clamp(room, s(300), s(872)),
  };
}
