import { useSyncExternalStore } from 'react';
import type * as types from './types';

/**
 * The page's body is the app's window: index.html gives it the size of a phone when the browser is wide, and
 * publishes the safe area as `--inset-*`. Journeys ask for a phone's layout with `--layout`.
 */
function measure(): { size: types.WindowSize; insets: types.Insets; asPhone: boolean } {
  const page = getComputedStyle(document.documentElement);
  const inset = (side: string) => Number.parseFloat(page.getPropertyValue(`--inset-${side}`)) || 0;
  return {
    size: { width: document.body.offsetWidth, height: document.body.offsetHeight },
    insets: { top: inset('top'), right: inset('right'), bottom: inset('bottom'), left: inset('left') },
    asPhone: page.getPropertyValue('--layout') === 'phone',
  };
}

let measured: ReturnType<typeof measure> | undefined;
const readers = new Set<() => void>();

function current() {
  if (!measured) {
    measured = measure();
    window.addEventListener('resize', () => {
      measured = measure();
      for (const read of readers) read();
    });
  }
  return measured;
}

function subscribe(read: () => void) {
  readers.add(read);
  return () => {
    readers.delete(read);
  };
}

export const WindowProvider: types.WindowProvider = ({ children }) => children;

export const useWindowSize: types.UseWindowSize = () => useSyncExternalStore(subscribe, () => current().size);

export const useInsets: types.UseInsets = () => useSyncExternalStore(subscribe, () => current().insets);

export const isNarrowPage: types.IsNarrowPage = ({ width, height }) =>
  !current().asPhone && Math.min(width, height) <= 520;
