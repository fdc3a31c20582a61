import { memo, useCallback, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { ScreenContainer } from '../../../design/frame/ScreenContainer';
import { GradientView } from '../../../design/gradient/GradientView';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { calcBottomTabPadding } from '../../../design/scale/tokens';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { BottomTabBar } from '../../../design/tab-bar/BottomTabBar';
import type { BottomTabKey } from '../../../design/tab-bar/tabs';
import { GridScrollView } from '../../../widgets/garment-grid/GridScrollView';
import type { WardrobeKind } from '../../../widgets/segment/WardrobeSegment';
import { type ClosetDialog, ClosetDialogs, type ClosetProps } from './ClosetDialogs';
import { ClothesBatchActionBar, type SelectionProps } from './ClothesBatchActionBar';
import { HomeEmpty } from './HomeEmpty';
import { type FavoriteProps, HomeFavorites } from './HomeFavorites';
import { HomeGrid } from './HomeGrid';
import { ClosetRow, KindRow, SecondaryRow, SelectionRow, TabRow } from './HomeHeader';
import type { EmptyReason, GridItem, PrimaryTabKey } from './homeTabs';
import { UploadEntry, type UploadProps } from './UploadEntry';

/** A part redraws only when one of its own props changes, so lists and callbacks should stay the same. */
interface ClothesHomeScreenProps extends ClosetProps, SelectionProps, FavoriteProps, UploadProps {
  wardrobeKind: WardrobeKind;
  activeWardrobeKey: string;
  isCreatingWardrobe: boolean;
  isDeletingWardrobe: boolean;
  activePrimaryTabKey: PrimaryTabKey;
  /** The active tab's cards, and what it says without any. */
  items: GridItem[];
  emptyReason: EmptyReason;
  /** The cards whose deletion is running. */
  deletingKeys: string[];
  /** The active tab's subdivisions, if it has any. */
  secondaryTabs?: { key: string; label: string }[];
  activeSecondaryTabKey?: string;
  filterApplied: boolean;
  multiSelectMode: boolean;
  activeBottomTab: BottomTabKey;
  onWardrobeKindChange: (kind: WardrobeKind) => void;
  onSearchPress: () => void;
  /** The closet's name was pressed, which opens the list of closets. */
  onTitlePress: () => void;
  onPrimaryTabPress: (key: PrimaryTabKey) => void;
  onSecondaryTabPress: (key: string) => void;
  onOutfitCreatePress: () => void;
  onFilterPress: () => void;
  onItemLongPress: (key: string) => void;
  onReloadPress: () => void;
  onTabPress: (key: BottomTabKey) => void;
}

/** The wardrobe tab: the current closet's garments, the outfits and the favourites. */
export function ClothesHomeScreen(props: ClothesHomeScreenProps) {
  const { activePrimaryTabKey: tabKey, items, multiSelectMode: selecting, onTitlePress } = props;
  const { layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const [openDialog, setOpenDialog] = useState<ClosetDialog>(null);
  if (selecting && openDialog === 'closets') setOpenDialog(null);
  // A question about one closet must not be answered for the one that has taken its place.
  const [askedAbout, setAskedAbout] = useState(props.activeWardrobeKey);
  if (askedAbout !== props.activeWardrobeKey) {
    setAskedAbout(props.activeWardrobeKey);
    if (openDialog !== 'closets') setOpenDialog(null);
  }
  // The dialogs, all closed at first, don't keep the garments waiting.
  const dialogsDrawn = useDeferredValue(true, false);

  const handleTitlePress = useCallback(() => {
    setOpenDialog('closets');
    onTitlePress();
  }, [onTitlePress]);
  const handleMorePress = useCallback(() => setOpenDialog('actions'), []);

  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={styles.screen}
      outerChildren={<Background />}
      overlayChildren={
        <>
          <TabBar activeKey={props.activeBottomTab} onTabPress={props.onTabPress} />
          {selecting && (
            <ClothesBatchActionBar
              multiSelectSelectedKeys={props.multiSelectSelectedKeys}
              multiSelectMoveDisabled={props.multiSelectMoveDisabled}
              onMultiSelectUndoPress={props.onMultiSelectUndoPress}
              onMultiSelectMovePress={props.onMultiSelectMovePress}
              onMultiSelectDeletePress={props.onMultiSelectDeletePress}
            />
          )}
          {dialogsDrawn && (
            <ClosetDialogs
              open={openDialog}
              wardrobeItems={props.wardrobeItems}
              onOpenChange={setOpenDialog}
              onWardrobeChange={props.onWardrobeChange}
              onAddPress={props.onAddPress}
              onWardrobeReorder={props.onWardrobeReorder}
              onWardrobeEditPress={props.onWardrobeEditPress}
              onWardrobeDeletePress={props.onWardrobeDeletePress}
            />
          )}
        </>
      }
    >
      <GridScrollView
        // After a garment's detail the page stands where it was left, unless others come first.
        place={[props.activeWardrobeKey, tabKey, items[0]?.key].join()}
        contentContainerStyle={[styles.content, selecting && styles.selectingContent]}
      >
        <KindRow
          wardrobeKind={props.wardrobeKind}
          showSearchButton={!selecting}
          onWardrobeKindChange={props.onWardrobeKindChange}
          onSearchPress={props.onSearchPress}
        />
        {selecting ? (
          <SelectionRow selectedCount={props.multiSelectSelectedKeys.length} />
        ) : (
          <ClosetRow
            closetName={findClosetName(props)}
            isCreatingWardrobe={props.isCreatingWardrobe}
            isDeletingWardrobe={props.isDeletingWardrobe}
            onTitlePress={handleTitlePress}
            onMorePress={handleMorePress}
          />
        )}
        <TabRow
          activeKey={tabKey}
          showFilterButton={!selecting && tabKey !== 'favorite'}
          filterApplied={props.filterApplied}
          onPrimaryTabPress={props.onPrimaryTabPress}
          onFilterPress={props.onFilterPress}
        />
        {props.secondaryTabs?.length && !selecting ? (
          <SecondaryRow
            tabs={props.secondaryTabs}
            activeKey={props.activeSecondaryTabKey}
            onSecondaryTabPress={props.onSecondaryTabPress}
            onOutfitCreatePress={props.onOutfitCreatePress}
          />
        ) : null}
        {tabKey === 'favorite' ? (
          <HomeFavorites
            favoriteSingleItems={props.favoriteSingleItems}
            favoritesFailed={props.favoritesFailed}
            onItemPress={props.onItemPress}
            onFavoriteSingleExpand={props.onFavoriteSingleExpand}
          />
        ) : items.length === 0 ? (
          <HomeEmpty
            tabKey={tabKey}
            reason={props.emptyReason}
            onUploadPress={props.onUploadPress}
            onReloadPress={props.onReloadPress}
          />
        ) : (
          <HomeGrid
            tabKey={tabKey}
            items={items}
            selectedKeys={props.multiSelectSelectedKeys}
            deletingKeys={props.deletingKeys}
            onItemPress={props.onItemPress}
            onItemLongPress={props.onItemLongPress}
          />
        )}
      </GridScrollView>
      <UploadEntry
        hasItems={items.length > 0}
        selecting={selecting}
        importModalVisible={props.importModalVisible}
        importActiveKey={props.importActiveKey}
        onUploadPress={props.onUploadPress}
        onImportOptionPress={props.onImportOptionPress}
        onImportClose={props.onImportClose}
      />
    </ScreenContainer>
  );
}

function findClosetName({ wardrobeKind, wardrobeItems, activeWardrobeKey }: ClothesHomeScreenProps) {
  if (wardrobeKind === 'physical') return '实体衣橱空间';
  return wardrobeItems.find(({ key }) => key === activeWardrobeKey)?.label ?? '云衣橱空间';
}

/** A press on a garment redraws neither of these. */
const TabBar = memo(BottomTabBar);
const Background = memo(function Background() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.background}>
      <FigmaImage source={wardrobeClothesAssets.wardrobeBg} resizeMode="cover" style={styles.picture} />
      {/* The picture runs out into the page's colour. */}
      <GradientView colors={[`${appPalette.baseLight}00`, appPalette.baseLight]} style={styles.fade} />
    </View>
  );
});

const createStyles = (screen: ScreenScale) => {
  const { s, insets } = screen;
  const clearance = calcBottomTabPadding(screen, 40);
  return StyleSheet.create({
    screen: { backgroundColor: appPalette.baseLight },
    background: { position: 'absolute', top: 0, width: '100%', height: s(480) },
    picture: { width: '100%', height: '100%' },
    fade: { position: 'absolute', bottom: 0, width: '100%', height: s(200) },
    content: {
      flexGrow: 1,
      paddingTop: insets.top,
      paddingBottom: clearance + s(82),
      paddingHorizontal: s(20),
    },
    selectingContent: { paddingBottom: clearance + s(214) },
  });
};
