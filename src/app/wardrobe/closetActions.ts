import {
  clearWardrobeCloset,
  deleteWardrobeCloset,
  updateWardrobeCloset,
  type WardrobeCloset,
} from '../../services/api/wardrobe';
import { resolveErrorText } from '../../services/errorText';
import { unlessGone } from '../../services/http/errors';
import { writeEach } from '../../services/lists/writeEach';
import type { AppState } from '../appState';
import { closet, inOrder } from '../closets/closets';
import type { ClosetChange } from '../closets/state';
import type { App } from '../coordinator/app';
import type { Cells } from '../coordinator/cells';
import { orTell } from '../coordinator/orTell';
import type { Alive } from '../coordinator/runs';
import { removeGarments } from '../garments/garmentRecords';
import { DEFAULT_CLOTHES_FILTER_STATE } from './filterState';

/** Another closet begins with all its garments, nothing selected and nothing open. */
export const freshHome: Partial<AppState> = {
  selectedGarmentId: null,
  importModalVisible: false,
  filterSheetVisible: false,
  searchValue: '',
  appliedSearchKeyword: '',
  filterDraft: DEFAULT_CLOTHES_FILTER_STATE,
  appliedFilter: DEFAULT_CLOTHES_FILTER_STATE,
  activePrimaryTabKey: 'single',
  multiSelectMode: false,
  multiSelectSelectedKeys: [],
};

export function openWardrobeHome({ cells, navigate }: App) {
  cells.set({ importModalVisible: false, filterSheetVisible: false });
  navigate('clothesHome', { tab: 'wardrobe' });
}

export function switchCloset({ cells }: App, key: string) {
  cells.set({ ...freshHome, currentClosetId: Number(key) || null });
}

/** Shows the current closet's garments of one category. */
export function showClosetCategory({ cells, navigate }: App, key: string) {
  const filter = { ...DEFAULT_CLOTHES_FILTER_STATE, categoryKeys: key ? [key] : [] };
  cells.set({ ...freshHome, filterDraft: filter, appliedFilter: filter });
  navigate('clothesHome');
}

export function openClosetAddForm({ cells, navigate }: App) {
  cells.set({ closetCoverFile: null, closetFormEditing: false, refusedClosetName: '' });
  navigate('clothesWardrobeAdd');
}

export function openClosetEditForm({ cells, navigate }: App) {
  cells.set({ closetCoverFile: null, closetFormEditing: true, refusedClosetName: '' });
  navigate('clothesWardrobeAdd');
}

/** Shows the new order at once, and the stored one again if it can't be saved. */
export async function saveClosetOrder(app: App, items: readonly { key: string }[]) {
  const { cells, submit, showToast } = app;
  const former = cells.get().closets;
  const show = (closetOrder: number[]) =>
    cells.set(({ closets }) => ({ closetOrder, closets: inOrder(closets, closetOrder) }));
  show(items.map(({ key }) => Number(key)));

  // Saves that overtake each other would mix their orders: what is dragged meanwhile is saved by the running one.
  await submit('closet order', async (alive) => {
    let stored = former.map(({ id }) => id);
    const places = new Map(former.map(({ id, sortNo }) => [id, sortNo]));
    let errors: unknown[];
    for (;;) {
      const { closets, closetOrder } = cells.get();
      errors = await savePlaces(closets, places);
      if (!alive()) return;
      const isRestoring = closetOrder === stored;
      if (errors.length === 0) stored = closets.map(({ id }) => id);
      else if (!isRestoring) showToast(resolveErrorText(errors[0], '排序保存失败，请稍后重试'), 'error');
      if (cells.get().closetOrder !== closetOrder) continue;
      if (errors.length === 0 || isRestoring) break;
      // Half of the new order would be one that nobody has asked for.
      show(stored);
    }
    cells.set(({ closets }) => ({
      closetOrder: null,
      closets: closets.map((entry) => ({ ...entry, sortNo: places.get(entry.id) })),
    }));
  });
}

/** Sends the places that aren't stored yet, and notes what became of them. */
async function savePlaces(closets: readonly WardrobeCloset[], places: Map<number, number | undefined>) {
  const moved = closets
    .map(({ id, userId }, sortNo) => ({ id, userId, sortNo }))
    .filter(({ id, userId, sortNo }) => userId && places.get(id) !== sortNo);
  const { done, failed, errors } = await writeEach(moved, updateWardrobeCloset);
  for (const { id, sortNo } of done) places.set(id, sortNo);
  // Perhaps only the answer was lost.
  for (const { id } of failed) places.delete(id);
  return errors;
}

/** By whom and which closet the service changes. None while the closet is still being created. */
export function resolveCurrentClosetRef(state: AppState): { id: number; userId: number } | null {
  const current = closet(state);
  return current?.userId ? { id: current.id, userId: current.userId } : null;
}

const missingTexts = {
  rename: '当前衣橱不存在，暂时无法修改',
  clear: '当前衣橱不存在，暂时无法清空',
  delete: '当前衣橱不存在，暂时无法删除',
};

/** Changes the current closet at the service, and fails when that does. Other closets needn't wait for it. */
async function changeCurrentCloset(
  { cells, submit }: App,
  kind: ClosetChange['kind'],
  write: (ref: { id: number; userId: number }, alive: Alive) => Promise<void>,
) {
  const ref = resolveCurrentClosetRef(cells.get());
  if (!ref) throw new Error(missingTexts[kind]);
  await submit(`${kind} closet ${ref.id}`, async (alive) => {
    const change = { id: ref.id, kind };
    cells.set(({ closetChanges }) => ({ closetChanges: [...closetChanges, change] }));
    try {
      await write(ref, alive);
    } finally {
      cells.set(({ closetChanges }) => ({
        closetChanges: closetChanges.filter((other) => other !== change),
      }));
    }
  });
}

/** Fails with the reason, which the page shows beside the name. */
export const renameCurrentCloset = (app: App, name: string) =>
  changeCurrentCloset(app, 'rename', async (ref, alive) => {
    const renamed = await updateWardrobeCloset({ ...ref, name });
    if (!alive()) return;
    mergeCloset(app.cells, renamed);
    app.showToast('衣橱名称已更新', 'success');
  });

export function mergeCloset(cells: Cells, changes: Pick<WardrobeCloset, 'id'> & Partial<WardrobeCloset>) {
  cells.set(({ closets }) => ({
    closets: closets.map((entry) => (entry.id === changes.id ? { ...entry, ...changes } : entry)),
  }));
}

export const deleteCurrentCloset = (app: App) =>
  orTell(app, '删除衣橱失败，请稍后重试', () =>
    changeCurrentCloset(app, 'delete', async (ref, alive) => {
      const { cells, showToast } = app;
      await unlessGone(deleteWardrobeCloset(ref));
      if (!alive()) return;
      const wasCurrent = cells.get().currentClosetId === ref.id;
      removeGarmentsOf(app, ref.id);
      cells.set(({ closets, deletedClosetIds, selectedGarmentId }) => {
        const others = closets.filter(({ id }) => id !== ref.id);
        return {
          closets: others,
          deletedClosetIds: [...deletedClosetIds, ref.id],
          // The page of another closet's garment may be open.
          ...(wasCurrent && { ...freshHome, selectedGarmentId, currentClosetId: others[0]?.id ?? null }),
        };
      });
      // The closet's own page has nothing left to show.
      if (wasCurrent && cells.get().currentScreen === 'clothesWardrobeDetail') openClosetAddForm(app);
      showToast('衣橱已删除', 'success', 'delete');
    }),
  );

export const clearCurrentCloset = (app: App) =>
  orTell(app, '清空衣橱失败，请稍后重试', () =>
    changeCurrentCloset(app, 'clear', async (ref, alive) => {
      await clearWardrobeCloset(ref);
      if (!alive()) return;
      removeGarmentsOf(app, ref.id);
      app.showToast('衣橱已清空', 'success');
    }),
  );

function removeGarmentsOf({ cells }: App, closetId: number) {
  const owned = Object.values(cells.get().garmentsById).filter((garment) => garment.closetId === closetId);
  removeGarments(
    cells,
    owned.map(({ id }) => id),
  );
}
