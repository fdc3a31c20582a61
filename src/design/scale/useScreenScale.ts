import { useMemo } from 'react';
import { isNarrowPage, useInsets } from '../../platform/window/window';
import { createScreenScale, type ScreenScale, type ScreenScaleOptions } from './createScreenScale';
import { useMeasuredSize } from './useMeasuredSize';

/**
 * The scale of the shown window. All screens of one window share one record, and with it their style tables.
 */
export function useScreenScale({
  designWidth,
  designHeight,
  includeInsets,
  scaleMode,
}: ScreenScaleOptions = {}): ScreenScale {
  const { width, height } = useMeasuredSize();
  const { top, right, bottom, left } = useInsets();
  const mode = scaleMode ?? (isNarrowPage({ width, height }) ? 'width' : 'auto');

  return useMemo(
    () =>
      sharedScreenScale({
        width,
        height,
        insets: { top, right, bottom, left },
        designWidth,
        designHeight,
        includeInsets,
        scaleMode: mode,
      }),
    [width, height, top, right, bottom, left, designWidth, designHeight, includeInsets, mode],
  );
}

const shared = new Map<string, ScreenScale>();

function sharedScreenScale(request: Parameters<typeof createScreenScale>[0]): ScreenScale {
  const key = JSON.stringify(request);
  let scale = shared.get(key);
  if (!scale) {
    // A few windows' worth: dragging a browser's corner must not pile them up.
    if (shared.size >= 8) shared.clear();
    scale = createScreenScale(request);
    shared.set(key, scale);
  }
  return scale;
}
