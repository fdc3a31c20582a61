import { memo } from 'react';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { ClothesGrid } from '../../../widgets/garment-grid/ClothesGrid';
import { ClothesItemCard } from '../../../widgets/garment-grid/ClothesItemCard';
import type { GridShape } from '../../../widgets/garment-grid/gridLayout';
import { type GridItem, type PrimaryTabKey, primaryTabLabels } from './homeTabs';

const { topItem1, topItem2, topItem3, topItem4, topItem5, batchSelectIcon } = wardrobeClothesAssets;

/** Stand in for missing pictures. */
const stockPictures = [topItem1, topItem2, topItem3, topItem4, topItem5];

const garmentShape: GridShape = {
  columns: 3,
  paddingHorizontal: 18,
  gapRatio: 6 / 109,
  itemRatio: 117 / 109,
};
const outfitShape: GridShape = { columns: 2, paddingHorizontal: 20, gapRatio: 16 / 337, itemRatio: 1.24 };

interface HomeGridProps {
  tabKey: PrimaryTabKey;
  items: GridItem[];
  selectedKeys: readonly string[];
  deletingKeys: readonly string[];
  onItemPress: (key: string) => void;
  onItemLongPress: (key: string) => void;
}

/** A tab's garments or outfits. */
export const HomeGrid = memo(function HomeGrid({
  tabKey,
  items,
  selectedKeys,
  deletingKeys,
  onItemPress,
  onItemLongPress,
}: HomeGridProps) {
  const { s, layoutWidth } = useScreenScale();
  const selected = new Set(selectedKeys);
  const deleting = new Set(deletingKeys);
  return (
    <ClothesGrid
      {...(tabKey === 'outfit' ? outfitShape : garmentShape)}
      containerWidth={layoutWidth - 2 * s(20)}
      data={items}
      trimBottomGap
      style={{ marginTop: s(6) }}
      renderItem={({ key, image, label }, cell, index) => {
        const isSelected = selected.has(key);
        return (
          <ClothesItemCard
            {...cell}
            key={key}
            itemKey={key}
            label={label || `${primaryTabLabels[tabKey]}${index + 1}`}
            image={image ?? stockPictures[index % stockPictures.length]}
            radius={12}
            selected={isSelected}
            showSelection={isSelected}
            showSelectionOverlay={isSelected}
            selectedIcon={batchSelectIcon}
            selectionPlacement="center"
            deleting={deleting.has(key)}
            onPress={onItemPress}
            onLongPress={onItemLongPress}
          />
        );
      }}
    />
  );
});
