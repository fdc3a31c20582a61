import type { WardrobeGarment } from '../../services/api/wardrobe';
import { writeCount } from '../../services/lists/writes';
import type { Cells } from '../coordinator/cells';
import { buildGarmentQuery } from './garmentQuery';
import { isFavoriteGarment } from './garments';

/** What a reply or an edit says of a garment. An explicit `undefined` empties the field. */
type GarmentUpdate = Partial<WardrobeGarment> & { id: number };

/** Lays records over the known ones. Every list and the open garment follow, since they hold ids. */
export function mergeGarments(cells: Cells, updates: readonly GarmentUpdate[]) {
  cells.set((state) => {
    const garmentsById = { ...state.garmentsById };
    for (const update of updates) {
      garmentsById[update.id] = { ...garmentsById[update.id], ...update };
    }
    return { garmentsById };
  });
}

/**
 * For the replies to what is asked from now on. One that a write has overtaken only fills the gaps, and none brings back
 * what has been deleted meanwhile.
 */
export function createReplyMerge(cells: Cells) {
  const { garmentsById: before } = cells.get();
  const writesBefore = writeCount('garments');
  return (rows: readonly WardrobeGarment[]) => {
    const { garmentsById: known } = cells.get();
    const isOvertaken = writeCount('garments') !== writesBefore;
    const staying = rows.filter(({ id }) => known[id] || !before[id]);
    mergeGarments(cells, isOvertaken ? staying.map((row) => ({ ...row, ...known[row.id] })) : staying);
  };
}

/** After an edit: a garment that has become a favourite leads the favourites. */
export function mergeGarmentUpdate(cells: Cells, update: GarmentUpdate) {
  mergeGarments(cells, [update]);
  const { garmentsById, favoriteGarmentIds } = cells.get();
  const garment = garmentsById[update.id];
  if (garment && isFavoriteGarment(garment) && !favoriteGarmentIds.includes(update.id)) {
    cells.set({ favoriteGarmentIds: [update.id, ...favoriteGarmentIds] });
  }
}

/**
 * Puts a new garment first in the current closet and selects it, unless another one's page waits behind the canvas.
 * Whether it passes a search or a filter only the service can say, when the list is read again.
 */
export function addGarmentToCurrentCloset(cells: Cells, garment: WardrobeGarment) {
  mergeGarments(cells, [garment]);
  cells.set(({ selectedGarmentId }) => ({ selectedGarmentId: selectedGarmentId ?? garment.id }));
  if (buildGarmentQuery(cells.get())?.isNarrowed) return;
  cells.set(({ closetGarmentIds }) => ({
    closetGarmentIds: [garment.id, ...closetGarmentIds.filter((id) => id !== garment.id)],
  }));
}

/** Deleted garments leave every place that names them. */
export function removeGarments(cells: Cells, ids: readonly number[]) {
  const gone = new Set<number | null>(ids);
  const staying = (list: number[]) => list.filter((id) => !gone.has(id));
  cells.set((state) => {
    const garmentsById = { ...state.garmentsById };
    for (const id of ids) delete garmentsById[id];
    return {
      garmentsById,
      closetGarmentIds: staying(state.closetGarmentIds),
      favoriteGarmentIds: staying(state.favoriteGarmentIds),
      canvasGarmentIds: staying(state.canvasGarmentIds),
      selectedGarmentId: gone.has(state.selectedGarmentId) ? null : state.selectedGarmentId,
    };
  });
}
