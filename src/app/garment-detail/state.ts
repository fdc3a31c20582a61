import type { FieldKey } from '../../features/garment-detail/fields/fieldRules';
import type { RecommendModeKey } from '../../features/garment-detail/recommend/RecommendTab';
import type { GarmentFields } from '../../services/api/wardrobe';
import type { LoadStatus } from '../../services/loads/loadStatus';
import { slice } from '../coordinator/slice';
import type { RouteId } from '../navigation/routeIds';

/** What can be changed on the detail, each by a request of its own. */
export type ChangeKey = FieldKey | 'status' | 'favorite';

export interface GarmentChange {
  garmentId: number;
  key: ChangeKey;
  fields: GarmentFields;
}

/** Starts afresh with each garment that is opened. */
interface DetailVisitCells {
  /** Where the detail returns to. */
  detailOrigin: RouteId;
  activeRecommendModeKey: RecommendModeKey;
  deleteModalVisible: boolean;
  similarModalVisible: boolean;
  similarStatus: LoadStatus;
  similarGarmentIds: number[];
  /** The grid as it stood when the garment was opened. */
  openedAmongIds: number[];
  /** Choices that no dictionary knows. Their rows show them; they are never sent. */
  labelDrafts: Partial<Record<FieldKey, string>>;
}

interface GarmentDetailCells extends DetailVisitCells {
  /** The garment that was opened last, also after its page was left. */
  lastGarmentId: number | null;
  /** Changes that the service hasn't answered yet, oldest first. The detail shows them over the stored garment. */
  unsavedChanges: GarmentChange[];
  garmentDeleting: boolean;
}

export const newDetailVisit = (): DetailVisitCells => ({
  detailOrigin: 'clothesHome',
  activeRecommendModeKey: 'wardrobe',
  deleteModalVisible: false,
  similarModalVisible: false,
  similarStatus: 'idle',
  similarGarmentIds: [],
  openedAmongIds: [],
  labelDrafts: {},
});

export const garmentDetailSlice = slice<GarmentDetailCells>(() => ({
  ...newDetailVisit(),
  lastGarmentId: null,
  unsavedChanges: [],
  garmentDeleting: false,
}));
