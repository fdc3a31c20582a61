/*
 * Shows saved outfits in two columns and passes on which one was pressed. The parent owns the list
 * and the copying: it names the outfit at work through busyId, and that card gets an overlay and a
 * spinner until busyId changes.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { appPalette } from '../../../design/palette';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import type { CalendarOutfit } from '../../../services/api/calendar';
import { ClothesGrid } from '../../../widgets/garment-grid/ClothesGrid';
import { ClothesItemCard } from '../../../widgets/garment-grid/ClothesItemCard';
import { outfitLabel } from '../../../widgets/outfit-picker/thumbnail';

interface SavedOutfitGridProps {
  outfits: readonly CalendarOutfit[];
  /** The one that is being copied to the day. */
  busyId: number | undefined;
  onPress: (outfit: CalendarOutfit) => void;
  onEndReached: () => void;
}

export function SavedOutfitGrid({ outfits, busyId, onPress, onEndReached }: SavedOutfitGridProps) {
  // The grid has a side margin of s(20) at the left and right, so its width is the layout's less
  // s(40). The two numbers have to change together.
  const { s, layoutWidth } = useScreenScale();
  return (
    <ClothesGrid
      containerWidth={layoutWidth - s(40)}
      columns={2}
      paddingHorizontal={20}
      gapRatio={16 / 337}
      itemRatio={1.24}
      trimBottomGap
      data={outfits}
      style={{ marginHorizontal: s(20) }}
      renderItem={(outfit, { style, ...size }) => {
        // An empty cover address falls through to imageUrl as well, which ?? wouldn't do. With
        // neither, the card gets no image.
        const uri = outfit.coverImageUrl || outfit.imageUrl;
        const busy = outfit.id === busyId;
        return (
          <View key={outfit.id} style={style}>
            <ClothesItemCard
              {...size}
              label={outfitLabel(outfit)}
              image={uri ? { uri } : undefined}
              showSelectionOverlay={busy}
              onPress={() => onPress(outfit)}
            />
            {busy && (
              <ActivityIndicator
                accessibilityLabel="正在同步"
                color={appPalette.white}
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
        );
      }}
      onEndReached={onEndReached}
    />
  );
}
