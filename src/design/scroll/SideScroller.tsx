import { useRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

type SideScrollerProps = Omit<ScrollViewProps, 'horizontal' | 'onLayout' | 'onContentSizeChange'>;

/**
 * A sideways strip whose content may shrink. Android keeps the offset then, also past the new end, where the strip
 * looks empty.
 */
export function SideScroller({ onScroll, ...strip }: SideScrollerProps) {
  const scroller = useRef<ScrollView>(null);
  const width = useRef(0);
  const offset = useRef(0);

  const stayWithin = (contentWidth: number) => {
    const end = Math.max(contentWidth - width.current, 0);
    if (offset.current > end) scroller.current?.scrollTo({ x: end, animated: false });
  };

  return (
    <ScrollView
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      {...strip}
      ref={scroller}
      horizontal
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.x;
        onScroll?.(event);
      }}
      onContentSizeChange={stayWithin}
    />
  );
}
