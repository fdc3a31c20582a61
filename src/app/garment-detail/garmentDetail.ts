import { deleteWardrobeGarment, getWardrobeGarmentDetail } from '../../services/api/wardrobe';
import { resolveErrorText } from '../../services/errorText';
import { unlessGone } from '../../services/http/errors';
import { writeCount } from '../../services/lists/writes';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import { derived } from '../coordinator/derived';
import { submitForm } from '../coordinator/submitForm';
import { mergeGarmentPreferredImage } from '../garments/garmentPictures';
import { mergeGarments, removeGarments } from '../garments/garmentRecords';
import { isFavoriteGarment, listedInCloset, selectedGarment } from '../garments/garments';
import { openGarmentDetail } from './openGarmentDetail';

export const DETAIL_RUN = 'garment detail';

/** Completes what the lists know of a garment. Until then, and after a failure, their copy shows. */
export async function loadGarmentDetail({ cells, begin, showToast }: App, id: number) {
  const alive = begin(DETAIL_RUN);
  const writesBefore = writeCount('garments');
  try {
    const reply = await getWardrobeGarmentDetail(id);
    if (!alive()) return;
    const known = cells.get().garmentsById[id];
    // A reply that a change has overtaken only fills the gaps.
    const isOvertaken = writeCount('garments') !== writesBefore;
    mergeGarments(cells, [isOvertaken ? { ...reply, ...known } : mergeGarmentPreferredImage(reply, known)]);
  } catch (error) {
    if (alive()) showToast(resolveErrorText(error, '获取衣物详情失败，请稍后重试'), 'error');
  }
}

/** A change can take the open garment out of a filter or a search. It then keeps the neighbours that it had. */
const gridIds = ({ closetGarmentIds, openedAmongIds, selectedGarmentId }: AppState) =>
  closetGarmentIds.some((id) => id === selectedGarmentId) ? closetGarmentIds : openedAmongIds;

/** The garments that previous and next step through: those of the grid. */
const detailNeighbourGarments = derived(
  (state) => [gridIds(state), state.garmentsById, state.currentClosetId, state.activePrimaryTabKey] as const,
  ([ids, garmentsById, closetId, tab]) => {
    const list = listedInCloset(ids, garmentsById, closetId);
    return tab === 'favorite' ? list.filter(isFavoriteGarment) : list;
  },
);

export function findNeighbour(state: AppState, delta: -1 | 1) {
  const list = detailNeighbourGarments(state);
  const position = list.findIndex(({ id }) => id === state.selectedGarmentId);
  return position < 0 ? undefined : list[position + delta];
}

export function stepGarmentDetail(app: App, delta: -1 | 1) {
  const neighbour = findNeighbour(app.cells.get(), delta);
  if (neighbour) openGarmentDetail(app, neighbour.id);
}

/**
 * The page has no garment after a reload, when a browser's back button returns to it, and when its garment was deleted.
 * Only a reload opens the first one. Else it is the garment that was left, or the wardrobe if that is gone.
 */
export function findGarmentToShow(app: App, firstId: number | undefined) {
  const { currentScreen, selectedGarmentId, lastGarmentId, garmentsById } = app.cells.get();
  const id = lastGarmentId ?? firstId;
  // Whoever leaves the page closes its garment, too.
  if (currentScreen !== 'clothesDetail' || selectedGarmentId !== null || id === undefined) return;
  if (garmentsById[id]) openGarmentDetail(app, id);
  else app.navigate('clothesHome');
}

export const askToDelete = ({ cells }: App) => cells.set({ deleteModalVisible: true });

/** A deletion that is on its way can't be called back, so its question stays until it is answered. */
export function cancelDelete({ cells }: App) {
  if (!cells.get().garmentDeleting) cells.set({ deleteModalVisible: false });
}

export async function deleteSelectedGarment(app: App) {
  const { cells, navigate, showToast } = app;
  const garment = selectedGarment(cells.get());
  if (!garment) return cancelDelete(app);

  await submitForm(app, 'garmentDeleting', '删除衣物失败，请稍后重试', async (alive) => {
    await unlessGone(deleteWardrobeGarment(garment.id));
    if (!alive()) return;
    // A browser's own buttons may have led elsewhere meanwhile.
    const { currentScreen, selectedGarmentId } = cells.get();
    if (currentScreen === 'clothesDetail' && selectedGarmentId === garment.id) navigate('clothesHome');
    removeGarments(cells, [garment.id]);
    cells.set({ deleteModalVisible: false });
    showToast('删除成功', 'success', 'delete');
  });
}
