import { createContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { offsetOfPlace, rememberPlace } from './leftPlace';

/** How far a page is scrolled, for the grids on it. It redraws nothing by itself. */
class ScrollPosition {
  private readonly readers = new Set<() => void>();

  constructor(public offset: number) {}

  readonly subscribe = (read: () => void) => {
    this.readers.add(read);
    return () => {
      this.readers.delete(read);
    };
  };

  moveTo(offset: number) {
    this.offset = offset;
    for (const read of this.readers) read();
  }
}

export const ScrollPositionContext = createContext<ScrollPosition | null>(null);

interface GridScrollViewProps extends Omit<ScrollViewProps, 'onScroll' | 'scrollEventThrottle'> {
  /** Names what the page shows. Opened again under the same name, it stands where it was left. */
  place?: string;
}

/** The scrolling page around a `ClothesGrid`, which then draws only the rows near the window. */
export function GridScrollView({ place = '', children, ...scrollView }: GridScrollViewProps) {
  const view = useRef<ScrollView>(null);
  const [position] = useState(() => new ScrollPosition(offsetOfPlace(place)));
  useLayoutEffect(() => {
    if (position.offset > 0) view.current?.scrollTo({ y: position.offset, animated: false });
  }, [position]);
  useEffect(() => () => rememberPlace(place, position.offset), [place, position]);

  return (
    <ScrollView
      ref={view}
      showsVerticalScrollIndicator={false}
      {...scrollView}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => position.moveTo(nativeEvent.contentOffset.y)}
    >
      <ScrollPositionContext value={position}>{children}</ScrollPositionContext>
    </ScrollView>
  );
}
