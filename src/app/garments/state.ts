import type { WardrobeGarment } from '../../services/api/wardrobe';
import type { LoadStatus } from '../../services/loads/loadStatus';
import { slice } from '../coordinator/slice';

interface GarmentCells {
  /** Each garment once; everything else holds ids. `garments.ts` reads them together. */
  garmentsById: Record<number, WardrobeGarment>;
  /** The current closet's garments that pass filter and search, as far as they have arrived. */
  closetGarmentIds: number[];
  garmentsStatus: LoadStatus;
  /** What `closetGarmentIds` answers; null before the first question. */
  garmentQuery: string | null;
  /** The garment ids that earlier queries gave, by their key. */
  garmentAnswers: Record<string, number[]>;
  /** The garment whose detail is open, also while the editor, the canvas or the try-on that it led to is shown. */
  selectedGarmentId: number | null;
}

export const garmentsSlice = slice<GarmentCells>(() => ({
  garmentsById: {},
  closetGarmentIds: [],
  garmentsStatus: 'idle',
  garmentQuery: null,
  garmentAnswers: {},
  selectedGarmentId: null,
}));

interface FavoriteCells {
  favoriteGarmentIds: number[];
  /** The load of the wardrobe home's few favourites, and below it that of the whole list. */
  favoritesStatus: LoadStatus;
  allFavoritesStatus: LoadStatus;
}

export const favoritesSlice = slice<FavoriteCells>(() => ({
  favoriteGarmentIds: [],
  favoritesStatus: 'idle',
  allFavoritesStatus: 'idle',
}));
