import { useState } from 'react';
import { type NativeScrollEvent, StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { SideScroller } from '../../../design/scroll/SideScroller';
import { PressArea } from '../../../design/touch/PressArea';
import { ClothesItemCard } from '../../../widgets/garment-grid/ClothesItemCard';
import type { GridItem } from './homeTabs';

interface CollectionSectionProps {
  title: string;
  items: GridItem[];
  emptyText: string;
  onItemPress: (key: string) => void;
  /** Without it there is no "查看全部". */
  onExpandPress: (() => void) | undefined;
}

/** So near the end, in points, counts as the end. */
const END_MARGIN = 20;

const isAtEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.width + contentOffset.x >= contentSize.width - END_MARGIN;

/** A titled strip of cards that scrolls sideways. */
export function CollectionSection({
  title,
  items,
  emptyText,
  onItemPress,
  onExpandPress,
}: CollectionSectionProps) {
  const { scale } = useScreenScale();
  const styles = useStyles(createStyles);
  const [endReached, setEndReached] = useState(false);
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <FigmaImage source={wardrobeClothesAssets.wardrobeCollectNameLogo} style={styles.icon} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {onExpandPress && (
          <PressArea margin={8} style={styles.viewAll} onPress={onExpandPress}>
            <FigmaImage source={wardrobeClothesAssets.wardrobeCollectIntoAll} style={styles.viewAllIcon} />
            <Text style={styles.viewAllLabel}>查看全部</Text>
          </PressArea>
        )}
      </View>
      {items.length > 0 ? (
        <>
          <SideScroller
            contentContainerStyle={styles.cards}
            onScroll={({ nativeEvent }) => setEndReached(isAtEnd(nativeEvent))}
          >
            {items.map(({ key, label, image }, index) => (
              <ClothesItemCard
                key={key}
                itemKey={key}
                label={label || `${title}${index + 1}`}
                image={image}
                width={120 * scale}
                height={160 * scale}
                radius={10}
                imageResizeMode="cover"
                onPress={onItemPress}
              />
            ))}
          </SideScroller>
          {endReached && <Text style={styles.noMore}>没有更多了</Text>}
        </>
      ) : (
        <View style={styles.empty}>
          <FigmaImage source={wardrobeClothesAssets.noSimilarClothes} style={styles.emptyIcon} />
          <Text style={styles.emptyText}>{emptyText}</Text>
        </View>
      )}
    </View>
  );
}

const createStyles = ({ s, scale }: ScreenScale) =>
  StyleSheet.create({
    section: { minHeight: s(170), marginBottom: s(24) },
    header: { flexDirection: 'row', alignItems: 'center', marginBottom: s(20), paddingHorizontal: s(24) },
    icon: { width: s(40), height: s(40) },
    title: {
      flex: 1,
      marginLeft: s(8),
      fontSize: s(28),
      lineHeight: s(40),
      fontWeight: '600',
      color: appPalette.ink,
    },
    viewAll: { flexDirection: 'row', alignItems: 'center' },
    viewAllLabel: { fontSize: s(22), lineHeight: s(32), color: appPalette.mutedWarm },
    viewAllIcon: { width: s(40), height: s(40) },
    cards: { gap: 12 * scale, paddingHorizontal: s(24) },
    noMore: {
      marginTop: s(12),
      paddingHorizontal: s(24),
      fontSize: s(22),
      lineHeight: s(32),
      color: appPalette.mutedWarm,
    },
    empty: { minHeight: s(160), alignItems: 'center', justifyContent: 'center', gap: s(16) },
    emptyIcon: { width: s(52), height: s(52) },
    emptyText: { fontSize: s(24), lineHeight: s(34), color: appPalette.ink, opacity: 0.4 },
  });
