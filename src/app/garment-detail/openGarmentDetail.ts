import type { App } from '../coordinator/app';
import { newDetailVisit } from './state';

export const SIMILAR_RUN = 'similar garments';

/** The way in for every garment, also from one detail to the next. */
export function openGarmentDetail({ cells, navigate, stop }: App, garmentId: number) {
  stop(SIMILAR_RUN);
  cells.set(({ closetGarmentIds }) => ({
    ...newDetailVisit(),
    selectedGarmentId: garmentId,
    lastGarmentId: garmentId,
    openedAmongIds: closetGarmentIds,
  }));
  navigate('clothesDetail');
}
