/*
 * Draws the wardrobe home's dialogs for moving, deleting and filtering. Whether one is open, and
 * what it is about, lies in the app's state: flows set a request there, the dialog turns it into
 * texts and options, and its buttons call flows that change the state again. The wrapper takes no
 * props, so `memo` spares it the redraws of its parent.
 */
import { memo, useDeferredValue } from 'react';
import { ClothesMoveModal } from '../../features/wardrobe/dialogs/ClothesMoveModal';
import { ClothesConfirmModal } from '../../widgets/dialogs/ClothesConfirmModal';
import { ClothesFilterSheet } from '../../widgets/garment-filter/ClothesFilterSheet';
import { moveTargetOptions } from '../closets/closets';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { filterOptions } from './filterOptions';
import * as garmentFilter from './garmentFilter';
import * as garmentSelection from './garmentSelection';

/** Each dialog picks its own cells, so that it and the wardrobe home don't redraw each other. */
export const HomeDialogs = memo(function HomeDialogs() {
  // All closed at first, they don't keep the garments waiting.
  const drawn = useDeferredValue(true, false);
  // The first render gets the initial value `false` and draws nothing. React then renders again in
  // the background with `true`, which it stays from then on.
  if (!drawn) return null;
  return (
    <>
      <MoveDialog />
      <DeletionDialog />
      <FilterDialog />
    </>
  );
});

function MoveDialog() {
  const { visible, garmentIds, targetClosetId } = useCells((state) => state.moveRequest);
  const options = useCells(moveTargetOptions);
  const submitting = useCells((state) => state.moveModalSubmitting);
  const { selectMoveTarget, cancelMove, confirmBatchMove } = useFlow(garmentSelection);
  // The count appears from two garments up: three give `将这3件衣物移动到`. Confirming is disabled until a
  // target closet is chosen, and a press on the backdrop cancels like the button.
  return (
    <ClothesMoveModal
      visible={visible}
      message={garmentIds.length > 1 ? `将这${garmentIds.length}件衣物移动到` : '将此衣物移动到'}
      options={options}
      confirmDisabled={targetClosetId === null}
      confirmBusy={submitting}
      onSelect={selectMoveTarget}
      onCancelPress={cancelMove}
      onConfirmPress={confirmBatchMove}
      onBackdropPress={cancelMove}
    />
  );
}

function DeletionDialog() {
  const { visible, garmentIds, outfitIds } = useCells((state) => state.batchDeleteRequest);
  const { cancelBatchDelete, confirmBatchDelete } = useFlow(garmentSelection);
  // Any outfits in the request decide the wording: two outfits make `2个搭配`, while without outfits
  // the garments are counted, as in `3件衣物`.
  const what = outfitIds.length > 0 ? `${outfitIds.length}个搭配` : `${garmentIds.length}件衣物`;
  return (
    <ClothesConfirmModal
      visible={visible}
      title={`确定要删除这${what}？`}
      message=""
      onCancelPress={cancelBatchDelete}
      onConfirmPress={confirmBatchDelete}
      onBackdropPress={cancelBatchDelete}
    />
  );
}

function FilterDialog() {
  const visible = useCells((state) => state.filterSheetVisible);
  // The sheet's mode follows the primary tab: outfits on `outfit`, single garments on any other.
  const isForOutfits = useCells((state) => state.activePrimaryTabKey === 'outfit');
  const options = useCells(filterOptions);
  const { changeFilterDraft, resetFilter, confirmFilter, closeFilterSheet } = useFlow(garmentFilter);
  return (
    <ClothesFilterSheet
      {...options}
      visible={visible}
      mode={isForOutfits ? 'outfit' : 'single'}
      onDraftChange={changeFilterDraft}
      onResetPress={resetFilter}
      onConfirmPress={confirmFilter}
      onClosePress={closeFilterSheet}
    />
  );
}
