import { memo, useDeferredValue, useState } from 'react';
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
import { GridScrollView } from '../../../widgets/garment-grid/GridScrollView';
import { useStableCallback } from '../../../widgets/garment-grid/useStableCallback';
import type { WardrobeKind } from '../../../widgets/segment/WardrobeSegment';
import { type ClosetDialog, ClosetDialogs } from './ClosetDialogs';
import { FilterDialog } from './FilterDialog';
import { HomeEmpty } from './HomeEmpty';
import { HomeFavorites } from './HomeFavorites';
import { HomeGrid } from './HomeGrid';
import { HomeHeader } from './HomeHeader';
import type { ClosetProps, ClothesHomeScreenProps, GridItem, PrimaryTab, TabProps } from './homeProps';
import { DeletionDialog, MoveDialog, SelectionBar } from './SelectionActions';
import { UploadEntry } from './UploadEntry';
import { useControlled } from './useControlled';
import { useMultiSelect } from './useMultiSelect';

/** The page's colour, seen through: the picture behind the top runs out into it. */
const transparentBase = `${appPalette.baseLight}00`;
const noItems: GridItem[] = [];
const noKeys: string[] = [];

/** A press on a garment redraws neither of these. */
const TabBar = memo(BottomTabBar);
const Background = memo(function Background() {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.background}>
      <FigmaImage source={wardrobeClothesAssets.wardrobeBg} resizeMode="cover" style={styles.picture} />
      <GradientView colors={[transparentBase, appPalette.baseLight]} style={styles.fade} />
    </View>
  );
});

/** The wardrobe tab: the current closet's garments, the outfits and the favourites. */
export function ClothesHomeScreen({
  closets,
  tabs,
  selection = {},
  filter,
  move,
  deletion,
  upload,
  favorites,
  bottomTabs: { activeBottomTab = 'wardrobe', tabItems, showBottomTabBar = true, onTabPress } = {},
}: ClothesHomeScreenProps) {
  const { layoutWidth } = useScreenScale();
  const styles = useStyles(createStyles);
  const [openDialog, setOpenDialog] = useState<ClosetDialog>(null);
  const [kind, setKind] = useControlled<WardrobeKind>(
    closets.wardrobeKind,
    'cloud',
    closets.onWardrobeKindChange,
  );
  const [currentTab, setTabKey] = useCurrentTab(tabs);
  const items = currentTab?.items ?? noItems;
  const { selecting, selectedKeys, clear, pressItem, longPressItem } = useMultiSelect(items, selection);
  if (selecting && openDialog === 'closets') setOpenDialog(null);

  // The dialogs, all closed at first, don't keep the garments waiting.
  const drawn = useDeferredValue(true, false);

  const handleKindPress = useStableCallback((pressed: WardrobeKind) => {
    if (pressed !== kind) setKind(pressed);
  });
  const handleClosetPress = useStableCallback(() => {
    setOpenDialog('closets');
    closets.onTitlePress?.();
  });
  const handleMorePress = useStableCallback(() => setOpenDialog('actions'));
  const handleTabPress = useStableCallback((key: string) => {
    if (selecting) clear();
    setTabKey(key);
    tabs.onPrimaryTabPress?.(key);
  });

  return (
    <ScreenContainer
      layoutWidth={layoutWidth}
      style={styles.screen}
      outerChildren={<Background />}
      overlayChildren={
        <>
          {showBottomTabBar && (
            <TabBar activeKey={activeBottomTab} items={tabItems} onTabPress={onTabPress} />
          )}
          {selecting && <SelectionBar {...selection} selectedKeys={selectedKeys} onClear={clear} />}
          {drawn && (
            <>
              <ClosetDialogs {...closets} open={openDialog} onOpenChange={setOpenDialog} />
              <MoveDialog {...move} />
              <DeletionDialog {...deletion} />
              <FilterDialog {...filter} outfits={currentTab?.key === 'outfit'} />
            </>
          )}
        </>
      }
    >
      <GridScrollView
        // After a garment's detail the page stands where it was left, unless the garments are others.
        place={[closets.activeWardrobeKey, currentTab?.key, items.length, items[0]?.key].join()}
        contentContainerStyle={[styles.content, selecting && styles.selectingContent]}
      >
        <HomeHeader
          kind={kind}
          closetName={kind === 'physical' ? '实体衣橱空间' : findClosetName(closets)}
          isCreatingWardrobe={closets.isCreatingWardrobe}
          tabs={tabs.primaryTabs}
          currentTab={currentTab}
          selecting={selecting}
          selectedCount={selectedKeys.length}
          showFilterButton={filter.showFilterButton}
          filterApplied={filter.filterApplied}
          onKindPress={handleKindPress}
          onSearchPress={closets.onSearchPress}
          onClosetPress={handleClosetPress}
          onMorePress={handleMorePress}
          onTabPress={handleTabPress}
          onFilterPress={filter.onFilterPress}
          onSecondaryTabPress={tabs.onSecondaryTabPress}
          onOutfitCreatePress={tabs.onOutfitCreatePress}
        />
        {currentTab?.key === 'favorite' ? (
          <HomeFavorites {...favorites} />
        ) : items.length === 0 ? (
          <HomeEmpty {...findEmptyTexts(tabs, currentTab)} onActionPress={upload?.onUploadPress} />
        ) : (
          <HomeGrid
            items={items}
            outfits={currentTab?.key === 'outfit'}
            kindLabel={currentTab?.label ?? ''}
            selectedKeys={selecting ? selectedKeys : noKeys}
            onItemPress={pressItem}
            onItemLongPress={longPressItem}
          />
        )}
      </GridScrollView>
      <UploadEntry {...upload} hasItems={items.length > 0} selecting={selecting} />
    </ScreenContainer>
  );
}

/** The screen switches tabs by itself; the owner may switch them too. */
function useCurrentTab({ primaryTabs, activePrimaryTabKey }: TabProps) {
  const [tabKey, setTabKey] = useState(activePrimaryTabKey);
  const [givenKey, setGivenKey] = useState(activePrimaryTabKey);
  if (activePrimaryTabKey !== givenKey) {
    setGivenKey(activePrimaryTabKey);
    if (activePrimaryTabKey) setTabKey(activePrimaryTabKey);
  }
  const currentTab: PrimaryTab | undefined = primaryTabs.find(({ key }) => key === tabKey) ?? primaryTabs[0];
  return [currentTab, setTabKey] as const;
}

function findClosetName({ wardrobeItems, activeWardrobeKey = wardrobeItems[0]?.key }: ClosetProps) {
  return wardrobeItems.find(({ key }) => key === activeWardrobeKey)?.label ?? '云衣橱空间';
}

function findEmptyTexts(
  {
    appliedSearchKeyword = '',
    emptyTitle = '你的衣橱还是空的～',
    emptyDescription = '上传你的衣服，开启搭配之旅吧～',
    emptyActionLabel = '立即上传',
    searchEmptyTitle = '未找到相关衣物',
    searchEmptyDescription = '换个关键词试试吧',
  }: TabProps,
  tab: PrimaryTab | undefined,
) {
  if (appliedSearchKeyword.trim() && tab?.key === 'single') {
    return { title: searchEmptyTitle, description: searchEmptyDescription };
  }
  return {
    title: tab?.emptyTitle ?? emptyTitle,
    description: tab?.emptyDescription ?? emptyDescription,
    actionLabel: tab?.emptyActionLabel ?? emptyActionLabel,
    actionPlain: tab?.emptyActionPlain,
  };
}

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
