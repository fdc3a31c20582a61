/*
 * Draws the wardrobe home and wires it to the app. One selection from the cells gathers what the
 * screen shows, and the handlers come from several flow modules, one for each concern such as
 * closets, filter or selection. An effect keeps the multiple selection in step with the listed
 * items. The dialogs stand beside the screen and get nothing from it: they read their own cells,
 * so a flow opens one by changing the state.
 */
import { useEffect } from 'react';
import { ClothesHomeScreen } from '../../features/wardrobe/home/ClothesHomeScreen';
import { closetSwitcherItems, isBeingDeleted } from '../closets/closets';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { useBottomTabs } from '../navigation/useBottomTabs';
import * as closetActions from './closetActions';
import { isFilterStateApplied } from './filterOptions';
import * as garmentFilter from './garmentFilter';
import * as garmentSearch from './garmentSearch';
import * as garmentSelection from './garmentSelection';
import { HomeDialogs } from './HomeDialogs';
import { favoriteStripItems, findEmptyReason, homeItems } from './homeList';
import { useWardrobeData } from './useWardrobeData';
import * as wardrobeData from './wardrobeData';
import * as wardrobeHome from './wardrobeHome';

export function ClothesHomeScene() {
  useWardrobeData();
  // Without a current closet the active key is an empty string, not the text `null`. Moving is
  // disabled on the outfit tab, and also with fewer than two closets, since there is then no other
  // closet to move to.
  const shown = useCells((state) => ({
    wardrobeItems: closetSwitcherItems(state),
    activeWardrobeKey: String(state.currentClosetId ?? ''),
    isCreatingWardrobe: state.isCreatingWardrobe,
    isDeletingWardrobe: isBeingDeleted(state, state.currentClosetId),
    activePrimaryTabKey: state.activePrimaryTabKey,
    items: homeItems(state),
    deletingKeys: state.deletingKeys,
    emptyReason: findEmptyReason(state),
    filterApplied: isFilterStateApplied(state.appliedFilter),
    favoriteSingleItems: favoriteStripItems(state),
    favoritesFailed: state.favoritesStatus === 'failed',
    multiSelectMode: state.multiSelectMode,
    multiSelectSelectedKeys: state.multiSelectSelectedKeys,
    multiSelectMoveDisabled: state.activePrimaryTabKey === 'outfit' || state.closets.length < 2,
    importModalVisible: state.importModalVisible,
    importActiveKey: state.importActiveKey,
  }));
  const bottomTabs = useBottomTabs();
  // Outside the tests these functions are called without the app, which `useFlow` has supplied;
  // the screen's own arguments follow it.
  const home = useFlow(wardrobeHome);
  const closets = useFlow(closetActions);
  const selection = useFlow(garmentSelection);
  const { openGarmentSearch } = useFlow(garmentSearch);
  const { openFilterSheet } = useFlow(garmentFilter);
  const { loadWardrobe } = useFlow(wardrobeData);

  const { items, multiSelectSelectedKeys } = shown;
  // Items can vanish while they are selected, through a filter, another closet or a deletion, so
  // the selection is checked whenever the list or the selected keys change. React compares both by
  // identity: a new array of keys runs the effect again, even with equal contents. It therefore
  // settles only if a selection that already fits is left as it is.
  useEffect(
    () => selection.keepSelectionWithin(items, multiSelectSelectedKeys),
    [selection, items, multiSelectSelectedKeys],
  );

  // Props written after the two spreads win over spread ones of the same name, and `bottomTabs`
  // wins over `shown`.
  return (
    <>
      <ClothesHomeScreen
        {...shown}
        {...bottomTabs}
        wardrobeKind="cloud"
        onWardrobeKindChange={home.selectWardrobeKind}
        onSearchPress={openGarmentSearch}
        onTitlePress={closets.openWardrobeHome}
        onWardrobeChange={closets.switchCloset}
        onAddPress={closets.openClosetAddForm}
        onWardrobeReorder={closets.saveClosetOrder}
        onWardrobeEditPress={closets.openClosetEditForm}
        onWardrobeDeletePress={closets.deleteCurrentCloset}
        onPrimaryTabPress={home.selectPrimaryTab}
        onSecondaryTabPress={home.selectOutfitList}
        onOutfitCreatePress={home.createOutfit}
        onFilterPress={openFilterSheet}
        onItemPress={home.pressHomeItem}
        onItemLongPress={selection.toggleSelectKey}
        onReloadPress={loadWardrobe}
        onFavoriteSingleExpand={home.openAllFavorites}
        onMultiSelectUndoPress={selection.resetMultiSelect}
        onMultiSelectMovePress={selection.requestMultiSelectMove}
        onMultiSelectDeletePress={selection.requestBatchDelete}
        onUploadPress={home.openImportSheet}
        onImportOptionPress={home.chooseImportSource}
        onImportClose={home.closeImportSheet}
      />
      <HomeDialogs />
    </>
  );
}
