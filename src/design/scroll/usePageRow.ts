import { useLayoutEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { clamp } from '../geometry/clamp';
import { useScrollRest } from './useScrollRest';

interface PageRow {
  pageWidth: number;
  pageCount: number;
  activePage: number;
  /** A swipe has come to rest on another page. */
  onPageChange: (page: number) => void;
}

/** For the `ScrollView` of a row of pages, which shows the active one and lets a swipe choose another. */
export function usePageRow({ pageWidth, pageCount, activePage, onPageChange }: PageRow) {
  const activeOffset = activePage * pageWidth;
  const [contentOffset] = useState({ x: activeOffset, y: 0 });
  const ref = useRef<ScrollView>(null);
  const restingAt = useRef<number>(undefined);

  const rest = useScrollRest((x) => {
    const page = clamp(Math.round(x / pageWidth), 0, pageCount - 1);
    restingAt.current = page * pageWidth;
    // Snapping may end a point beside a jump, which is no swipe.
    if (page !== activePage) onPageChange(page);
  });
  useLayoutEffect(() => {
    // After a swipe it is there already. A jump would catch the next swipe, or pull the row from under a mouse that rests.
    if (restingAt.current === activeOffset) return;
    restingAt.current = activeOffset;
    rest.willRestAt(activeOffset);
    ref.current?.scrollTo({ x: activeOffset, animated: false });
  }, [activeOffset, rest]);

  return { ref, contentOffset, ...rest.handlers };
}
