import type { WardrobeGarment } from '../../services/api/wardrobe';
import type { UploadFile } from '../../services/device/uploadFile';
import { slice } from '../coordinator/slice';

export type UploadSourceKind = 'album' | 'camera';
export type UploadFieldKey = 'category' | 'season' | 'channel' | 'date';

/** What the person can change of an imported garment. Tag ids are text, empty for none. */
export interface UploadForm {
  name: string;
  categoryKey: string;
  category: string;
  seasonKey: string;
  season: string;
  channel: string;
  /** "YYYY-MM-DD" */
  date: string;
}

export const EMPTY_UPLOAD_FORM: UploadForm = {
  name: '',
  categoryKey: '',
  category: '',
  seasonKey: '',
  season: '',
  channel: '',
  date: '',
};

interface GarmentUploadCells {
  /** Null while no garment is on its way. */
  uploadMode: 'adjust' | 'processing' | 'form' | null;
  /** Where the upload began, and ends. */
  uploadReturnScreen: 'clothesHome' | 'clothesOutfitCanvas' | 'smartHome';
  /** What the next picture shows: the garment, or where it was bought. */
  captureTarget: 'garment' | 'purchaseChannel';
  /** The photo on the adjust view, until the person confirms it. */
  adjustFile: UploadFile | null;
  /** The photo that is being uploaded, or was uploaded last. */
  uploadSourceFile: UploadFile | null;
  /** A receipt. It stays on the device. */
  purchaseEvidenceFile: UploadFile | null;
  /** What the service recognised. The garment joins the closet once that is confirmed. */
  importedGarment: WardrobeGarment | null;
  uploadForm: UploadForm;
  uploadFieldSheet: UploadFieldKey | 'none';
  /** What is chosen or typed in the open sheet. */
  uploadFieldDraft: string;
  successOverlayVisible: boolean;
}

export const garmentUploadSlice = slice<GarmentUploadCells>(() => ({
  uploadMode: null,
  uploadReturnScreen: 'clothesHome',
  captureTarget: 'garment',
  adjustFile: null,
  uploadSourceFile: null,
  purchaseEvidenceFile: null,
  importedGarment: null,
  uploadForm: EMPTY_UPLOAD_FORM,
  uploadFieldSheet: 'none',
  uploadFieldDraft: '',
  successOverlayVisible: false,
}));
