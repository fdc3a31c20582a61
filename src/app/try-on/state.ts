import type { AiTryonTask } from '../../services/api/tryon';
import { slice } from '../coordinator/slice';

export interface PreselectedGarment {
  id: number;
  imageUrl: string;
  previewUrl: string;
}

/** What the try-on stage opens with. */
interface TryOnStageCells {
  /** Where the header's back leads. */
  dnaTryOnOrigin: 'dnaProfile' | 'clothesDetail' | 'dnaTryOnHistory';
  dnaTryOnPreviewImageUri: string | null;
  dnaTryOnInitialTask: AiTryonTask | null;
  dnaTryOnInitialGarment: PreselectedGarment | null;
}

export const tryOnStageSlice = slice<TryOnStageCells>(
  () => ({
    dnaTryOnOrigin: 'dnaProfile',
    dnaTryOnPreviewImageUri: null,
    dnaTryOnInitialTask: null,
    dnaTryOnInitialGarment: null,
  }),
  ['dnaTryOnOrigin'],
);
