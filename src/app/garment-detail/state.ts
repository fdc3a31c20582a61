import { slice } from '../coordinator/slice';
import type { RouteId } from '../navigation/routeIds';

interface GarmentDetailCells {
  /** Where the detail returns to. */
  detailOrigin: RouteId;
}

export const garmentDetailSlice = slice<GarmentDetailCells>(() => ({ detailOrigin: 'clothesHome' }));
