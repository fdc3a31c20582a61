/*
 * Keeps the multi-selection of the wardrobe home and runs the batch actions on it: moving to
 * another closet, deleting, and removing from the favourites. For a move or a deletion, a request
 * function turns the selected keys into ids and fills a request cell that opens a dialog, and a
 * confirm function later reads that cell back. The ids go out through writeEach, and just those
 * that got through change the local records. After the writes alive() is asked first, and the
 * cells are left alone if it says no.
 */
import { deleteCalendarOutfit } from '../../services/api/calendar';
import { deleteWardrobeGarment, updateWardrobeGarment } from '../../services/api/wardrobe';
import { resolveErrorText } from '../../services/errorText';
import { unlessGone } from '../../services/http/errors';
import { toggleKey } from '../../services/lists/toggleKey';
import { writeEach } from '../../services/lists/writeEach';
import { otherClosets } from '../closets/closets';
import { refreshClosets } from '../closets/loadClosets';
import type { App } from '../coordinator/app';
import { mergeGarments, removeGarments } from '../garments/garmentRecords';
import { selectableKeys, uniqueKeys } from './multiSelect';
import { parseGarmentIdFromHomeSelectionKey, parseOutfitIdFromHomeSelectionKey } from './selectionKeys';

/** The selection begins with its first key and ends with its last. */
export function changeMultiSelectKeys({ cells }: App, keys: string[]) {
  // Both cells are set in one call, so the mode and the keys can't disagree: an empty list ends
  // the mode. Duplicates go here, so ['2', '1', '2'] is stored as ['2', '1'].
  cells.set({ multiSelectMode: keys.length > 0, multiSelectSelectedKeys: uniqueKeys(keys) });
}

export const resetMultiSelect = (app: App) => changeMultiSelectKeys(app, []);

export function toggleSelectKey(app: App, key: string) {
  changeMultiSelectKeys(app, toggleKey(app.cells.get().multiSelectSelectedKeys, key));
}

/** Items leave the selection when they are moved, deleted or filtered out. */
export function keepSelectionWithin(app: App, items: readonly { key: string }[], keys: string[]) {
  const left = selectableKeys(keys, items);
  // selectableKeys only takes keys out, so an equal length means that nothing has changed and no
  // new array needs to be stored.
  if (left.length < keys.length) changeMultiSelectKeys(app, left);
}

/**
 * The parsers give null for a key of another kind. The filtered list is passed on as number[], so
 * this must stay a check that TypeScript can infer as a type guard.
 */
const isId = (id: number | null) => id !== null;

export function requestMultiSelectMove(app: App, keys: string[]) {
  if (app.cells.get().activePrimaryTabKey === 'outfit') app.showToast('即将开放');
  else openMoveDialog(app, keys.map(parseGarmentIdFromHomeSelectionKey).filter(isId));
}

export function openMoveDialog({ cells, showToast }: App, garmentIds: number[]) {
  const { closets, closetChanges, currentClosetId } = cells.get();
  // The first other closet is only the target to begin with; selectMoveTarget can change it while
  // the dialog is open.
  const [target] = otherClosets({ closets, closetChanges }, currentClosetId);
  if (garmentIds.length === 0) showToast('请先选择要移动的衣物');
  else if (!target) showToast('暂无可移动的其他衣橱');
  else {
    // The Set is needed because "42" and "favorite-42" both parse to 42, and the garment would
    // otherwise be written and counted twice.
    cells.set({
      moveRequest: {
        visible: true,
        garmentIds: [...new Set(garmentIds)],
        sourceClosetId: currentClosetId,
        targetClosetId: target.id,
      },
    });
  }
}

export function selectMoveTarget({ cells }: App, key: string) {
  // A key that is no number becomes NaN, which confirmBatchMove treats like a missing target.
  cells.set(({ moveRequest }) => ({ moveRequest: { ...moveRequest, targetClosetId: Number(key) } }));
}

export function cancelMove(app: App) {
  // Once the writes have begun the dialog can't be cancelled, since its request is still needed if
  // some of them fail.
  if (!app.cells.get().moveModalSubmitting) closeMoveDialog(app);
}

/** Its content stays, since the dialog is still seen while it fades. */
function closeMoveDialog({ cells }: App) {
  cells.set(({ moveRequest }) => ({ moveRequest: { ...moveRequest, visible: false } }));
}

/** What the service refuses stays selected, in the open dialog. */
export const confirmBatchMove = (app: App) =>
  app.submit('move', async (alive) => {
    const { cells, showToast } = app;
    const { moveRequest, currentUser } = cells.get();
    const { visible, garmentIds, targetClosetId: closetId } = moveRequest;
    if (!visible || !closetId) return;

    cells.set({ moveModalSubmitting: true });
    const { done, failed, errors } = await writeEach(garmentIds, (id) =>
      updateWardrobeGarment({ id, closetId, ...owner(currentUser) }),
    );
    if (!alive()) return;
    // The records get their new closet first, and then the moved ids leave the list of the closet
    // on show. The records themselves stay.
    mergeGarments(
      cells,
      done.map((id) => ({ id, closetId })),
    );
    cells.set(({ closetGarmentIds }) => ({
      moveModalSubmitting: false,
      closetGarmentIds: closetGarmentIds.filter((id) => !done.includes(id)),
    }));
    // If 2 is refused out of [1, 2, 3], then 1 and 3 leave the grid, the dialog holds [2] and the
    // selection is ['2']. The request read before the writes is reused, so the dialog stays
    // visible with the same target.
    if (failed.length > 0) {
      cells.set({ moveRequest: { ...moveRequest, garmentIds: failed } });
      changeMultiSelectKeys(app, failed.map(String));
      showToast(resolveErrorText(errors[0], '移动衣物失败，请稍后重试'), 'error');
      return;
    }
    closeMoveDialog(app);
    resetMultiSelect(app);
    showToast(done.length > 1 ? `已移动${done.length}件衣物` : '衣物已移动', 'success');
    // Not awaited, so the move counts as finished before the closets' numbers are fresh. As this
    // ends later, alive() has to be asked once more.
    void refreshClosets(app).then((isFresh) => {
      if (!isFresh && alive()) showToast('衣橱数量更新失败，请手动刷新');
    });
  });

/** The user's id for a write, so that each write needn't look it up. */
const owner = (user: { userId: number } | null) => (user ? { userId: user.userId } : {});

export function requestBatchDelete({ cells, showToast }: App, keys: string[]) {
  const isOutfits = cells.get().activePrimaryTabKey === 'outfit';
  // The parser follows the tab, so keys of the other kind drop out: on the outfit tab "outfit-9"
  // gives 9 and "42" gives nothing.
  const parse = isOutfits ? parseOutfitIdFromHomeSelectionKey : parseGarmentIdFromHomeSelectionKey;
  const ids = keys.map(parse).filter(isId);
  if (ids.length === 0) showToast(isOutfits ? '请先选择要删除的搭配' : '请先选择要删除的衣物');
  else {
    // One list is always emptied, because confirmBatchDelete tells outfits from garments by
    // whether outfitIds holds something.
    const named = isOutfits ? { garmentIds: [], outfitIds: ids } : { garmentIds: ids, outfitIds: [] };
    cells.set({ batchDeleteRequest: { visible: true, ...named } });
  }
}

export function cancelBatchDelete({ cells }: App) {
  cells.set(({ batchDeleteRequest }) => ({ batchDeleteRequest: { ...batchDeleteRequest, visible: false } }));
}

/** Until the service has answered, the cards show that they are going, and others can be selected and deleted. */
export async function confirmBatchDelete(app: App) {
  const { cells, showToast } = app;
  const { batchDeleteRequest, activePrimaryTabKey: tabKey } = cells.get();
  const { visible, garmentIds, outfitIds } = batchDeleteRequest;
  // A second press finds the dialog closed.
  if (!visible) return;
  const alive = app.begin();
  const isOutfits = outfitIds.length > 0;
  const ids = isOutfits ? outfitIds : garmentIds;
  const remove = isOutfits ? deleteCalendarOutfit : deleteWardrobeGarment;
  // Builds the plain key of an id again. A garment selected as "favorite-42" comes back as "42" if
  // its deletion fails.
  const keyOf = (id: number) => (isOutfits ? `outfit-${id}` : String(id));
  const keys = new Set(ids.map(keyOf));
  cancelBatchDelete(app);
  resetMultiSelect(app);
  // Added to the list rather than replacing it, since an earlier deletion may still be running.
  // For the same reason only this call's own keys are taken out afterwards.
  cells.set(({ deletingKeys }) => ({ deletingKeys: [...deletingKeys, ...keys] }));

  const { done, failed, errors } = await writeEach(ids, (id) => unlessGone(remove(id)));
  if (!alive()) return;
  cells.set(({ deletingKeys }) => ({ deletingKeys: deletingKeys.filter((key) => !keys.has(key)) }));
  if (isOutfits) {
    cells.set(({ calendarOutfits }) => ({
      calendarOutfits: calendarOutfits.filter(({ id }) => !done.includes(id)),
    }));
  } else {
    removeGarments(cells, done);
  }
  if (failed.length === 0) {
    showToast('删除成功', 'success', 'delete');
    return;
  }
  // What is left is selected for another try, but never slips into a selection that was made meanwhile.
  const { multiSelectMode, activePrimaryTabKey } = cells.get();
  if (!multiSelectMode && activePrimaryTabKey === tabKey) changeMultiSelectKeys(app, failed.map(keyOf));
  showToast(resolveErrorText(errors[0], '批量删除失败，请稍后重试'), 'error');
}

export const removeFavorites = (app: App, keys: string[]) =>
  app.submit('remove favorites', async (alive) => {
    const { cells, showToast } = app;
    const { currentUser } = cells.get();
    const ids = keys.map(parseGarmentIdFromHomeSelectionKey).filter(isId);
    const { done, errors } = await writeEach(ids, (id) =>
      updateWardrobeGarment({ id, favoriteStatus: 0, ...owner(currentUser) }),
    );
    if (!alive()) return;
    // A reply that is on its way may still name them. The list is asked for again at once.
    app.stop('allFavoritesStatus');
    // What got through is merged even if other writes failed; the toast then tells only the first
    // error.
    mergeGarments(
      cells,
      done.map((id) => ({ id, favoriteStatus: 0 })),
    );
    if (errors.length > 0) showToast(resolveErrorText(errors[0], '移除收藏失败，请稍后重试'), 'error');
    else showToast(`成功移除 ${done.length} 件单品`, 'success');
  });
