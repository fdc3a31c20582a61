import type { WardrobeCloset } from '../../services/api/wardrobe';
import type { UploadFile } from '../../services/device/uploadFile';
import type { LoadStatus } from '../../services/loads/loadStatus';
import { slice } from '../coordinator/slice';

export interface ClosetChange {
  id: number;
  kind: 'rename' | 'clear' | 'delete';
}

interface ClosetCells {
  /** One that is being created is among them, without an owner. */
  closets: WardrobeCloset[];
  /** Their ids in the order that is being saved. Until it is, the service still lists them in the old one. */
  closetOrder: number[] | null;
  currentClosetId: number | null;
  closetsStatus: LoadStatus;
  /** The service may list a closet a little longer than it lives. */
  deletedClosetIds: number[];
  /** The closet form changes the current closet; otherwise it adds one. */
  closetFormEditing: boolean;
  closetCoverFile: UploadFile | null;
  /** What the form starts with again when the service refused it. */
  refusedClosetName: string;
  /** The closet form's save is running. */
  isCreatingWardrobe: boolean;
  /** Those that the service hasn't answered yet. */
  closetChanges: ClosetChange[];
}

export const closetsSlice = slice<ClosetCells>(() => ({
  closets: [],
  closetOrder: null,
  currentClosetId: null,
  closetsStatus: 'idle',
  deletedClosetIds: [],
  closetFormEditing: false,
  closetCoverFile: null,
  refusedClosetName: '',
  isCreatingWardrobe: false,
  closetChanges: [],
}));
