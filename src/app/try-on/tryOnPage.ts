/*
 * Derives what the try-on and photo pages show from the app's state. It settles which of several
 * possible pictures comes first and turns looks and garments into cards with a key, a title and an
 * image.
 */
import { resolveLatestAvatarImage } from '../../services/api/avatar';
import { resolveAiTryonResultImage } from '../../services/api/tryon';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import type { AppState } from '../appState';
import { derived } from '../coordinator/derived';
import { garments } from '../garments/garments';
import { aiOutfitLooks } from '../outfits/aiOutfitLooks';

export const isOnTryOnPages = ({ currentScreen }: AppState) =>
  currentScreen === 'tryOn' || currentScreen === 'myPhotoConfirm' || currentScreen === 'myPhotoCapture';

/** The result, else the avatar, else what was chosen. */
export const tryOnPictureUri = (state: AppState) =>
  resolveAiTryonResultImage(state.tryonTask) ||
  resolveLatestAvatarImage(state.latestAvatarProfile) ||
  state.tryOnPreviewImageUri ||
  state.avatarSourcePhoto?.uri ||
  null;

/**
 * A photo waiting to be confirmed hides the one confirmed last; null when there is neither.
 */
export const myPhotoUri = ({ capturedPhoto, avatarSourcePhoto }: AppState) =>
  (capturedPhoto ?? avatarSourcePhoto)?.uri ?? null;

export const tryOnLookCards = derived(
  (state) => [aiOutfitLooks(state)] as const,
  ([looks]) =>
    looks.map(({ key, title, sceneLabel, coverImage }) => ({
      key,
      title: title || sceneLabel,
      image: coverImage,
    })),
);

/**
 * The first eight garments. A missing or blank name is replaced by the place in the list, counted
 * from one: the third becomes `衣物 3`.
 */
export const tryOnWardrobeCards = derived(
  (state) => [garments(state)] as const,
  ([list]) =>
    list.slice(0, 8).map((garment, index) => ({
      key: String(garment.id),
      title: garment.name?.trim() || `衣物 ${index + 1}`,
      image: resolveGarmentImageSource(garment),
    })),
);
