/*
 * Connects two closet pages to the shared state and to the flows that change it. Both scenes run
 * useWardrobeData first and read what they show from the cells. The detail scene hands presses to
 * the closet actions; the recycle bin uses the garment filter functions, and so the same filter
 * cells as the wardrobe home.
 */
import { useCallback } from 'react';
import { ClothesWardrobeDetailScreen } from '../../features/wardrobe/closet-management/ClothesWardrobeDetailScreen';
import { ClothesRecycleBinScreen } from '../../features/wardrobe/recycle-bin/ClothesRecycleBinScreen';
import { closet, closetCategoryRows, renameSubmitting } from '../closets/closets';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import * as closets from './closetActions';
import { filterOptions } from './filterOptions';
import * as garmentFilter from './garmentFilter';
import { useWardrobeData } from './useWardrobeData';

export function ClosetManagementScene() {
  useWardrobeData();
  const app = useApp();
  // The page marks at most one category, so the keys are kept apart from the props that are
  // spread. With ['3'] it marks '3'; with ['3', '5'] or an empty list it marks none.
  const { categoryKeys, ...shown } = useCells((state) => ({
    closet: closet(state),
    categoryItems: closetCategoryRows(state),
    categoryKeys: state.appliedFilter.categoryKeys,
    renameSubmitting: renameSubmitting(state),
  }));
  const { showClosetCategory, clearCurrentCloset, deleteCurrentCloset } = useFlow(closets);
  // Renaming bypasses useFlow because the page needs the returned promise: it rejects when the
  // write fails, whereas clearing and deleting report through orTell.
  const rename = useCallback((name: string) => closets.renameCurrentCloset(app, name), [app]);
  return (
    <ClothesWardrobeDetailScreen
      {...shown}
      activeCategoryKey={categoryKeys.length === 1 ? categoryKeys[0] : undefined}
      onBackPress={useGoBack()}
      onCategoryPress={showClosetCategory}
      onRenameSubmit={rename}
      onClearPress={clearCurrentCloset}
      onDeletePress={deleteCurrentCloset}
    />
  );
}

export function RecycleBinScene() {
  useWardrobeData();
  // These options follow filterDraft, so choices left in the draft elsewhere show up here too.
  const options = useCells(filterOptions);
  const filterSheetVisible = useCells((state) => state.filterSheetVisible);
  const { openFilterSheet, closeFilterSheet, resetFilter, confirmFilter } = useFlow(garmentFilter);
  return (
    <ClothesRecycleBinScreen
      {...options}
      filterSheetVisible={filterSheetVisible}
      onBackPress={useGoBack()}
      onFilterPress={openFilterSheet}
      onFilterClose={closeFilterSheet}
      onFilterResetPress={resetFilter}
      onFilterConfirmPress={confirmFilter}
      // The bin shows samples: nothing can be chosen, restored or deleted.
      onTabPress={undefined}
      onItemPress={undefined}
      onLeftActionPress={undefined}
      onRightActionPress={undefined}
    />
  );
}
