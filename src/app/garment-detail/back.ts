/*
 * Clears the selected garment and hands back the stored origin as target.
 */
import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';

export function leaveGarmentDetail({ cells }: App): BackTarget {
  cells.set({ selectedGarmentId: null });
  return cells.get().detailOrigin;
}
