import { useCallback, useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

/**
 * Keeps a place of a scroll view's content `clearance` points above its lower edge, also when the keyboard
 * shortens the view. The system would stop at the edge itself, behind whatever floats there.
 */
export function useKeepInView(clearance: number) {
  const ref = useRef<ScrollView>(null);
  const view = useRef({ offset: 0, height: 0 });
  const kept = useRef<number>(undefined);

  /** Takes the distance from the content's top; nothing lets go. */
  const keepInView = useCallback(
    (place: number | undefined) => {
      kept.current = place;
      if (place === undefined) return;
      const y = place + clearance - view.current.height;
      if (y > view.current.offset) ref.current?.scrollTo({ y });
    },
    [clearance],
  );

  const scrollProps = {
    scrollEventThrottle: 16,
    onScroll({ nativeEvent }) {
      view.current.offset = nativeEvent.contentOffset.y;
    },
    onLayout({ nativeEvent }) {
      view.current.height = nativeEvent.layout.height;
      keepInView(kept.current);
    },
  } satisfies ScrollViewProps;

  return { scrollProps: { ...scrollProps, ref }, keepInView };
}
