import { useState } from 'react';
import { Platform } from 'react-native';
import type { WindowSize } from '../../platform/window/types';
import { useWindowSize } from '../../platform/window/window';

const isLandscape = ({ width, height }: WindowSize) => width >= height;

/** A browser's bars come and go while the page scrolls: smaller changes than these must not redraw a screen. */
export function browserWindowChanged(measured: WindowSize, window: WindowSize): boolean {
  return (
    isLandscape(measured) !== isLandscape(window) ||
    Math.abs(measured.width - window.width) > 2 ||
    Math.abs(measured.height - window.height) > 120
  );
}

const phoneWindowChanged = (measured: WindowSize, window: WindowSize) =>
  measured.width !== window.width || measured.height !== window.height;

const windowChanged = Platform.OS === 'web' ? browserWindowChanged : phoneWindowChanged;

/** The window's size as the calling screen last measured it. */
export function useMeasuredSize(): WindowSize {
  const window = useWindowSize();
  const [measured, setMeasured] = useState(window);
  if (windowChanged(measured, window)) setMeasured(window);
  return measured;
}
