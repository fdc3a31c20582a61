import type { CalendarOutfit } from '../../services/api/calendar';
import type { WardrobeGarment } from '../../services/api/wardrobe';
import { slice } from '../coordinator/slice';
import type { RouteId } from '../navigation/routeIds';

type PrimaryTabKey = 'single' | 'outfit' | 'favorite';
export type OutfitListKey = 'all' | 'my' | 'ai';

/** At most one of the lists is filled. */
interface BatchDeleteRequest {
  visible: boolean;
  garmentIds: number[];
  outfitIds: number[];
}

interface MoveRequest {
  visible: boolean;
  garmentIds: number[];
  sourceClosetId: number | null;
  targetClosetId: number | null;
}

interface WardrobeCells {
  /** Each garment once; everything else holds ids. `model/garments.ts` reads them together. */
  garmentsById: Record<number, WardrobeGarment>;
  /** The current closet's garments that pass filter and search, as far as they have arrived. */
  closetGarmentIds: number[];
  /** What `closetGarmentIds` answers; null before the first question and after a failure. */
  garmentQuery: string | null;
  /** What earlier questions were answered with. */
  garmentAnswers: Record<string, number[]>;
  /** Nothing has arrived yet for that question. */
  garmentsLoading: boolean;
  /** Garments or closets couldn't be asked for, so a list without any says nothing. */
  garmentsFailed: boolean;
  favoriteGarmentIds: number[];
  favoritesFailed: boolean;
  /** How the list of every favourite stands. */
  allFavorites: 'loading' | 'loaded' | 'failed';
  /** The garment whose detail is open. */
  selectedGarmentId: number | null;
  /** Where the detail returns to. */
  detailOrigin: RouteId;

  calendarOutfits: CalendarOutfit[];
  calendarOutfitsLoading: boolean;
  calendarOutfitsFailed: boolean;
  outfitListKey: OutfitListKey;

  activePrimaryTabKey: PrimaryTabKey;
  multiSelectMode: boolean;
  multiSelectSelectedKeys: string[];
  batchDeleteRequest: BatchDeleteRequest;
  moveRequest: MoveRequest;
  moveModalSubmitting: boolean;
  importModalVisible: boolean;
  /** The import choice that was made last. */
  importActiveKey: 'album' | 'camera';
  physicalPlaceholderOrigin: 'clothesHome' | 'profile';
}

export const wardrobeSlice = slice<WardrobeCells>(() => ({
  garmentsById: {},
  closetGarmentIds: [],
  garmentQuery: null,
  garmentAnswers: {},
  garmentsLoading: false,
  garmentsFailed: false,
  favoriteGarmentIds: [],
  favoritesFailed: false,
  allFavorites: 'loading',
  selectedGarmentId: null,
  detailOrigin: 'clothesHome',

  calendarOutfits: [],
  calendarOutfitsLoading: false,
  calendarOutfitsFailed: false,
  outfitListKey: 'all',

  activePrimaryTabKey: 'single',
  multiSelectMode: false,
  multiSelectSelectedKeys: [],
  batchDeleteRequest: { visible: false, garmentIds: [], outfitIds: [] },
  moveRequest: { visible: false, garmentIds: [], sourceClosetId: null, targetClosetId: null },
  moveModalSubmitting: false,
  importModalVisible: false,
  importActiveKey: 'album',
  physicalPlaceholderOrigin: 'clothesHome',
}));
