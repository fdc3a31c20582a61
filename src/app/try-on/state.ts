import type { ImageSource } from '../../assets/imageSource';
import type { AvatarTab, PhotoMode } from '../../features/body-profile/body-photo/photoModes';
import type { PreselectedGarment } from '../../features/body-profile/try-on/tryonMaterials';
import type { AvatarProfile } from '../../services/api/avatar';
import type { AiTryonTask } from '../../services/api/tryon';
import type { UploadFile } from '../../services/device/uploadFile';
import { slice } from '../coordinator/slice';
import type { RouteId } from '../navigation/routeIds';

interface TryOnStageCells {
  /** Where the header's back leads. */
  dnaTryOnOrigin: 'dnaProfile' | 'clothesDetail' | 'dnaTryOnHistory';
  /** These three are what the stage opens with. */
  dnaTryOnPreviewImageUri: string | null;
  dnaTryOnInitialTask: AiTryonTask | null;
  dnaTryOnInitialGarment: PreselectedGarment | null;
  /** A picture of the stage or the try-on page is being saved. */
  tryOnDownloading: boolean;
}

export const tryOnStageSlice = slice<TryOnStageCells>(
  () => ({
    dnaTryOnOrigin: 'dnaProfile',
    dnaTryOnPreviewImageUri: null,
    dnaTryOnInitialTask: null,
    dnaTryOnInitialGarment: null,
    tryOnDownloading: false,
  }),
  ['dnaTryOnOrigin'],
);

/** The try-on page and its two pages for a photo of the body. */
interface TryOnPageCells {
  tryOnReturnScreen: RouteId;
  /** What was chosen last, shown while there is neither a result nor an avatar. */
  tryOnPreviewImage: ImageSource | null;
  tryOnPreviewImageUri: string | null;
  tryOnGarmentImageUrls: readonly string[];
  tryonTask: AiTryonTask | null;
  latestAvatarProfile: AvatarProfile | null;
  /** The photo that waits to be confirmed. */
  capturedPhoto: UploadFile | null;
  /** The photo confirmed last, and its address at the service: try-ons take it before the avatar's picture. */
  avatarSourcePhoto: UploadFile | null;
  avatarFaceImageUrl: string | null;
  /** How the sheet for the photo opens. */
  initialAvatarTab: AvatarTab;
  initialMode: PhotoMode;
  photoConfirmLoading: boolean;
}

export const tryOnPageSlice = slice<TryOnPageCells>(() => ({
  tryOnReturnScreen: 'clothesDetail',
  tryOnPreviewImage: null,
  tryOnPreviewImageUri: null,
  tryOnGarmentImageUrls: [],
  tryonTask: null,
  latestAvatarProfile: null,
  capturedPhoto: null,
  avatarSourcePhoto: null,
  avatarFaceImageUrl: null,
  initialAvatarTab: 'preset',
  initialMode: 'preset',
  photoConfirmLoading: false,
}));
