/*
 * Shows favourite garments in a grid, with an edit mode in which several can be picked and removed
 * together. Two pieces of state drive it: whether it is editing, and which keys are picked. Card
 * presses go through one handler that either toggles a pick or opens the garment, and the first
 * pick brings up the bar with the count. Removing hands the picked keys to the parent, which owns
 * the list; the screen itself never takes an item out.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sharedAssets } from '../../../assets/figma/shared/sharedAssets';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { toggleKey } from '../../../services/lists/toggleKey';
import { ClothesGrid } from '../../../widgets/garment-grid/ClothesGrid';
import { ClothesItemCard } from '../../../widgets/garment-grid/ClothesItemCard';
import { GridScrollView } from '../../../widgets/garment-grid/GridScrollView';
import { SelectionBar } from './SelectionBar';

/**
 * One card of the grid, with what a press on it does outside the edit mode.
 */
interface FavoriteItem {
  /** Unique in the list. */
  key: string;
  /**
   * Without it the card shows a placeholder picture.
   */
  image?: ImageSource;
  /** What it shows, for screen readers. */
  label?: string;
  /**
   * Not called in edit mode. Without it a press outside that mode does nothing.
   */
  onPress?: () => void;
}

export interface ClothesFavoriteAllScreenProps {
  title: string;
  items: readonly FavoriteItem[];
  noMoreLabel: string;
  removeLabel?: string;
  cancelLabel?: string;
  selectedText?: string;
  onBackPress: () => void;
  /** Removes these from the favourites. The screen waits for the shorter list. */
  onEditPress: (pickedKeys: string[]) => void;
}

/** Every favourite garment. In its edit mode a press picks cards instead of opening them. */
export function ClothesFavoriteAllScreen({
  title,
  items,
  noMoreLabel,
  removeLabel = '移除收藏',
  cancelLabel = '取消',
  selectedText = '您已选择',
  onBackPress,
  onEditPress,
}: ClothesFavoriteAllScreenProps) {
  const { layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const [editing, setEditing] = useState(false);
  // Filled only while `editing` is true, as `switchEditing` empties it both on entering and on
  // leaving. The selection bar relies on this and looks at the number of keys alone.
  const [pickedKeys, setPickedKeys] = useState<string[]>([]);

  // The way to change the mode: calling `setEditing` alone could leave picks behind, and the bar
  // would stay up outside the edit mode.
  const switchEditing = (on: boolean) => {
    setEditing(on);
    setPickedKeys([]);
  };

  // Leaves the edit mode at once, without waiting for the outcome. The removed cards remain in the
  // grid until the parent passes new `items`.
  const handleRemove = () => {
    // `pickedKeys` is the array of this render, so emptying the state afterwards doesn't change
    // what the parent has received.
    onEditPress(pickedKeys);
    switchEditing(false);
  };

  // One handler serves all cards, which is why they get an `itemKey`. The updater form of
  // `setPickedKeys` keeps the picks out of the dependencies, so the handler stays the same from
  // one pick to the next.
  const handleCardPress = useCallback(
    (key: string) => {
      // Looks the item up at the time of the press; a key that is no longer in the list is
      // ignored.
      if (editing) setPickedKeys((keys) => toggleKey(keys, key));
      else items.find((item) => item.key === key)?.onPress?.();
    },
    [editing, items],
  );

  // The header's button toggles the mode and so drops the picks when it says 完成; just the bar's
  // remove button reports them. Unpicking the last card hides the bar but stays in edit mode,
  // while the bar's cancel button leaves it.
  return (
    <ScreenContainer layoutWidth={layoutWidth} style={styles.screen}>
      <View style={styles.header}>
        <PressArea label="返回" margin={12} style={styles.back} onPress={onBackPress}>
          <FigmaImage source={sharedAssets.navBack} style={styles.backIcon} />
        </PressArea>
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <PressArea margin={12} style={styles.edit} onPress={() => switchEditing(!editing)}>
          <Text style={styles.editLabel}>{editing ? '完成' : '编辑'}</Text>
        </PressArea>
      </View>
      <GridScrollView style={styles.body} contentContainerStyle={styles.content}>
        <ClothesGrid
          containerWidth={layoutWidth}
          paddingHorizontal={8}
          gapRatio={12 / 239}
          itemRatio={1}
          data={items}
          renderItem={({ key, image, label }, cell, index) => {
            // The selection marks are enabled for all cards while editing, the overlay just for
            // picked ones. A card without a label is named by its place, counted from one: the
            // third becomes 收藏3, and its number changes when an earlier item goes.
            const picked = pickedKeys.includes(key);
            return (
              <ClothesItemCard
                {...cell}
                key={key}
                itemKey={key}
                image={image ?? wardrobeClothesAssets.noSimilarClothes}
                label={label || `收藏${index + 1}`}
                radius={12}
                imageResizeMode="cover"
                selected={picked}
                showSelection={editing}
                showSelectionOverlay={picked}
                selectedIcon={wardrobeClothesAssets.batchSelectIcon}
                selectionPlacement="center"
                onPress={handleCardPress}
              />
            );
          }}
        />
        <Text style={styles.noMore}>{noMoreLabel}</Text>
      </GridScrollView>
      {pickedKeys.length > 0 && (
        <SelectionBar
          count={pickedKeys.length}
          selectedText={selectedText}
          cancelLabel={cancelLabel}
          removeLabel={removeLabel}
          onCancelPress={() => switchEditing(false)}
          onRemovePress={handleRemove}
        />
      )}
    </ScreenContainer>
  );
}

/**
 * The title may shrink, so a long one is cut off and doesn't push the edit button out. That button
 * is at least 52 units wide, the room for two characters of 26, which both of its labels have. The
 * closing text carries the bottom inset, so that it can be scrolled clear of the screen's lower
 * edge.
 */
const createStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    screen: { backgroundColor: appPalette.white },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingTop: insets.top + s(30),
      paddingBottom: s(30),
      paddingHorizontal: s(32),
    },
    back: { width: s(48), height: s(48), justifyContent: 'center' },
    backIcon: { width: s(20), height: s(36) },
    title: { flexShrink: 1, fontSize: s(32), lineHeight: s(44), fontWeight: '500', color: appPalette.ink },
    edit: { minWidth: s(52), opacity: 0.6 },
    editLabel: { fontSize: s(26), lineHeight: s(36), color: appPalette.ink },
    body: { flex: 1 },
    content: { paddingTop: s(10) },
    noMore: {
      marginTop: s(20),
      marginBottom: insets.bottom + s(30),
      fontSize: s(22),
      lineHeight: s(32),
      textAlign: 'center',
      color: appPalette.mutedCool,
    },
  });
