import { memo } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../../../../assets/imageSource';
import type { ScreenScale } from '../../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../../design/scale/useStyles';
import { usePageRow } from '../../../../../design/scroll/usePageRow';
import type { WeekLogDay } from '../weekDays';
import { CommunityOutfitLogCard, cardWidthOf } from './CommunityOutfitLogCard';

interface CommunityOutfitLogCarouselProps {
  items: readonly WeekLogDay[];
  activeIndex: number;
  weatherIcon: ImageSource;
  /** A touch has begun on the cards. It is only reported: they still get it. */
  onTouchBegin: () => void;
  /** A swipe has come to rest on another card. */
  onIndexChange: (index: number) => void;
  onAddPress: (index: number) => void;
  onMorePress: (index: number) => void;
}

/** The days side by side. It spans the window, so that the neighbours reach its edges. */
export const CommunityOutfitLogCarousel = memo(function CommunityOutfitLogCarousel({
  items,
  activeIndex,
  onTouchBegin,
  onIndexChange,
  ...card
}: CommunityOutfitLogCarouselProps) {
  const screen = useScreenScale();
  const styles = useStyles(createStyles);
  const interval = cardWidthOf(screen) + screen.s(12);
  const row = usePageRow({
    pageWidth: interval,
    pageCount: items.length,
    activePage: activeIndex,
    onPageChange: onIndexChange,
  });

  const noteTouch = () => {
    onTouchBegin();
    return false;
  };
  return (
    <View style={styles.area} onStartShouldSetResponderCapture={noteTouch}>
      <ScrollView
        horizontal
        bounces={false}
        overScrollMode="never"
        decelerationRate="fast"
        snapToInterval={interval}
        showsHorizontalScrollIndicator={false}
        style={snapInBrowser}
        {...row}
        contentContainerStyle={styles.row}
      >
        {items.map((day, index) => (
          <View key={day.key} style={cardSnapsInBrowser}>
            <CommunityOutfitLogCard index={index} day={day} {...card} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
});

/** Browsers know no `snapToInterval`. */
const snapInBrowser = { scrollSnapType: 'x mandatory' } as ViewStyle;
const cardSnapsInBrowser = { scrollSnapAlign: 'center' } as ViewStyle;

const sideSpaceOf = (screen: ScreenScale) =>
  Math.max(Math.round((screen.width - cardWidthOf(screen)) / 2), 0);

const createStyles = (screen: ScreenScale) =>
  StyleSheet.create({
    area: { flex: 1, alignSelf: 'stretch' },
    row: { gap: screen.s(12), paddingHorizontal: sideSpaceOf(screen) },
  });
