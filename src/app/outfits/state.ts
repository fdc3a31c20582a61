import type { CalendarOutfit } from '../../services/api/calendar';
import type { LoadStatus } from '../../services/loads/loadStatus';
import type { AiOutfitRecommendation } from '../../widgets/ai-looks/looks';
import { slice } from '../coordinator/slice';

export type OutfitListKey = 'all' | 'my' | 'ai';

interface OutfitListCells {
  calendarOutfits: CalendarOutfit[];
  outfitsStatus: LoadStatus;
  outfitListKey: OutfitListKey;
}

export const outfitListSlice = slice<OutfitListCells>(() => ({
  calendarOutfits: [],
  outfitsStatus: 'idle',
  outfitListKey: 'all',
}));

/** Each visit to the canvas starts from these values and what its entry gives. */
export interface OutfitCanvasCells {
  /** "community" for what came from the calendar or a saved outfit. */
  canvasPresentation: 'default' | 'community';
  /** In the order in which they were placed. */
  canvasGarmentIds: number[];
  drawerCollapsed: boolean;
  /** The saved outfit that is being changed; null for a new one. */
  editingOutfitId: number | null;
  outfitNote: string;
  /** A tag id as text, empty for none. */
  outfitOccasionTagId: string;
  /** "YYYY-MM-DD"; empty means today. */
  outfitDate: string;
  /** The edit form's date sheet, and the day that it shows. */
  datePickerVisible: boolean;
  dateDraftValue: string;
}

export const outfitCanvasSlice = slice<OutfitCanvasCells>(() => ({
  canvasPresentation: 'default',
  canvasGarmentIds: [],
  drawerCollapsed: false,
  editingOutfitId: null,
  outfitNote: '',
  outfitOccasionTagId: '',
  outfitDate: '',
  datePickerVisible: false,
  dateDraftValue: '',
}));

interface AiLooksCells {
  /** Read through `aiOutfitLooks`. Empty stands for the built-in looks, whose pictures needn't load at the start. */
  aiOutfitRecommendations: readonly AiOutfitRecommendation[];
}

export const aiLooksSlice = slice<AiLooksCells>(() => ({ aiOutfitRecommendations: [] }));
