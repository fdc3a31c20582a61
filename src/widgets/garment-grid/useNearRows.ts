import { startTransition, useContext, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { clamp } from '../../design/geometry/clamp';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { ScrollPositionContext } from './GridScrollView';

const never = () => () => {};

/**
 * The rows of a grid that lie in the window or up to half a window beside it, as the first one and the one after
 * the last. Only a change of them redraws the grid. Outside a `GridScrollView` it is every row.
 */
export function useNearRows(rowCount: number, rowHeight: number) {
  const scroll = useContext(ScrollPositionContext);
  const { height } = useScreenScale();
  const [top, setTop] = useState<number>();

  const inWindow = Math.ceil(height / rowHeight) + 1;
  const readFirst = () => {
    const first = scroll ? Math.floor((scroll.offset - (top ?? 0)) / rowHeight) : 0;
    return clamp(first, 0, Math.max(rowCount - inWindow, 0));
  };
  const first = useSyncExternalStore(scroll?.subscribe ?? never, readFirst, readFirst);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    startTransition(() => setTop(nativeEvent.layout.y));
  if (!scroll) return { start: 0, end: rowCount, onLayout };

  const half = Math.ceil(inWindow / 2);
  // The first pictures needn't wait for the others, which follow as soon as those have been laid out.
  if (top === undefined) return { start: first, end: Math.min(first + half, rowCount), onLayout };
  return { start: Math.max(first - half, 0), end: Math.min(first + inWindow + half, rowCount), onLayout };
}
