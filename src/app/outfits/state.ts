import type { CanvasPresentation, Point } from '../../features/outfits/canvas/canvasSpace';
import type { CalendarOutfit } from '../../services/api/calendar';
import type { UploadFile } from '../../services/device/uploadFile';
import type { LoadStatus } from '../../services/loads/loadStatus';
import type { AiOutfitRecommendation } from '../../widgets/ai-looks/looks';
import { slice } from '../coordinator/slice';
import type { RouteId } from '../navigation/routeIds';

export type OutfitListKey = 'all' | 'my' | 'ai';

export interface OutfitListCells {
  calendarOutfits: CalendarOutfit[];
  /** The whole list has come. It stays on show while it is read again, also in vain. */
  outfitsKnown: boolean;
  outfitsStatus: LoadStatus;
  outfitListKey: OutfitListKey;
}

export const outfitListSlice = slice<OutfitListCells>(() => ({
  calendarOutfits: [],
  outfitsKnown: false,
  outfitsStatus: 'idle',
  outfitListKey: 'all',
}));

/** What is edited of an outfit. `outfitForm.ts` fills it from a saved outfit, and says what to save of it. */
export interface OutfitFormCells {
  /** In the order in which they were placed. */
  canvasGarmentIds: number[];
  outfitNote: string;
  /** A tag id as text, empty for none. */
  outfitOccasionTagId: string;
  /** "YYYY-MM-DD"; empty until one is chosen. `outfitDay` says which day it is then. */
  outfitDate: string;
}

/** Each visit to the canvas starts from these values and what its entry gives. */
export interface OutfitCanvasCells extends OutfitFormCells {
  /** Where leaving the canvas returns to. */
  canvasOrigin: RouteId;
  /** "community" for what came from the calendar or a saved outfit. */
  canvasPresentation: CanvasPresentation;
  /** Some of them aren't known, and asking for them failed. */
  canvasGarmentsFailed: boolean;
  /** Where garments were dropped, by id. The others lie where the automatic layout puts them. */
  canvasItemOffsets: Record<string, Point>;
  /** Moves no garment: it only decides what the one-tap layout reports. */
  canvasLayoutMode: 'stacked' | 'auto';
  drawerCollapsed: boolean;
  activeCategoryKey: string;
  /** Why the drawer added no further garment. */
  duplicateToastLabel: string;
  duplicateToastVisible: boolean;
  exitConfirmVisible: boolean;
  /** The picture of the card, once it has been made. */
  renderedFile: UploadFile | null;
  /** The day on which the form was opened. */
  formOpenedOn: string;
  /** The saved outfit that is being changed; null for a new one. */
  editingOutfitId: number | null;
  /** What is stored of it, as far as this visit knows. Null once it is being saved here: then nothing is newer. */
  openedForm: OutfitFormCells | null;
  /** This visit's outfit is being saved. A former visit's may be too, which doesn't show here. */
  outfitSaving: boolean;
  /** It may be stored though the canvas is still there: its answer was lost, or the form was left meanwhile. */
  lastSentOutfit: { id: number | undefined; outfitDate: string; imageUrl: string } | null;
  /** The edit form's date sheet, and the day that it shows. */
  datePickerVisible: boolean;
  dateDraftValue: string;
  addSceneVisible: boolean;
  addSceneValue: string;
}

export const outfitCanvasSlice = slice<OutfitCanvasCells>(() => ({
  canvasOrigin: 'clothesHome',
  canvasPresentation: 'default',
  canvasGarmentIds: [],
  canvasGarmentsFailed: false,
  canvasItemOffsets: {},
  canvasLayoutMode: 'stacked',
  drawerCollapsed: false,
  activeCategoryKey: 'all',
  duplicateToastLabel: '不能重复选择单品呦',
  duplicateToastVisible: false,
  exitConfirmVisible: false,
  renderedFile: null,
  formOpenedOn: '',
  editingOutfitId: null,
  openedForm: null,
  outfitSaving: false,
  lastSentOutfit: null,
  outfitNote: '',
  outfitOccasionTagId: '',
  outfitDate: '',
  datePickerVisible: false,
  dateDraftValue: '',
  addSceneVisible: false,
  addSceneValue: '',
}));

/** What outlasts a visit to the canvas. */
interface OutfitWorkCells {
  /** The garments of all closets, for the drawer. */
  canvasGarmentPool: number[];
  canvasPoolStatus: LoadStatus;
  /** What is being saved of stored outfits, by id. Who opens one again meanwhile goes on from there. */
  outfitsBeingSaved: Record<number, Partial<CalendarOutfit> | undefined>;
  /** The created outfits' screen is putting one on the recorded day. */
  createdOutfitSaving: boolean;
  /** The saved outfit that the record screen is copying to its day. */
  copyingOutfitId: number | undefined;
  /** Copies whose last try got no answer: `storeCopyOnce` keeps them. */
  unansweredCopies: Set<string>;
}

export const outfitWorkSlice = slice<OutfitWorkCells>(() => ({
  canvasGarmentPool: [],
  canvasPoolStatus: 'idle',
  outfitsBeingSaved: {},
  createdOutfitSaving: false,
  copyingOutfitId: undefined,
  unansweredCopies: new Set(),
}));

interface AiLooksCells {
  /** Read through `aiOutfitLooks`. Empty stands for the built-in looks, whose pictures needn't load at the start. */
  aiOutfitRecommendations: readonly AiOutfitRecommendation[];
  /** The look that the carousel shows; the first one while no look has this key. */
  activeRecommendationKey: string;
}

export const aiLooksSlice = slice<AiLooksCells>(() => ({
  aiOutfitRecommendations: [],
  activeRecommendationKey: '',
}));
