/*
 * Takes a person's photo from choice to finished avatar and puts the try-on page to work with it.
 * Confirming uploads the photo, orders an avatar, polls until it is ready and then repeats the
 * last try-on. Two runs guard this: one covers the order, the other the waiting, and each step
 * after an await asks its run whether it still counts. Results travel through the cells, which the
 * try-on run reads as well.
 */
import { uploadCurrentUserAvatar } from '../../services/api/account';
import { createAvatarProfile, pollLatestAvatarProfile } from '../../services/api/avatar';
import type { UploadFile } from '../../services/device/uploadFile';
import { ensureImageUploadUnder10MB } from '../../services/device/uploadGuard';
import { resolveErrorText } from '../../services/errorText';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';
import { startTryOn, TRYON_RUN } from './startTryOn';
import { isOnTryOnPages } from './tryOnPage';

/** Removing the photo stops both. Leaving the pages stops only the waiting: what was confirmed is still sent. */
const CONFIRM_RUN = 'photo for an avatar';
/**
 * Separate from the confirm run so that stopPollsIfLeft can end the polling while an upload goes
 * on.
 */
const WAITING_RUN = 'waiting for the avatar';

const FAILED = '数字人生成失败，请稍后重试';

export function openMyPhotoConfirm({ cells, navigate }: App) {
  cells.set({ initialAvatarTab: 'preset', initialMode: 'preset' });
  navigate('myPhotoConfirm');
}

export function openMyPhotoCapture({ cells, navigate }: App) {
  cells.set({ initialAvatarTab: 'my-photo', initialMode: 'guide' });
  navigate('myPhotoCapture');
}

/**
 * A picked photo can arrive after the person has left the try-on pages; it is dropped then.
 */
export function chooseMyPhoto({ cells }: App, capturedPhoto: UploadFile) {
  if (!isOnTryOnPages(cells.get())) return;
  cells.set({ capturedPhoto, initialAvatarTab: 'my-photo', initialMode: 'photo' });
}

export function showCapturedPhoto(app: App, photo: UploadFile) {
  chooseMyPhoto(app, photo);
  app.navigate('myPhotoConfirm');
}

export function removeMyPhoto({ cells, stop, showToast }: App) {
  // Stopped before the cells are emptied, so that a late answer does not bring the removed photo
  // back.
  for (const run of [CONFIRM_RUN, WAITING_RUN, TRYON_RUN]) stop(run);
  const { tryOnPreviewImageUri, avatarSourcePhoto } = cells.get();
  // The preview goes only if it shows the removed photo; a garment chosen since stays. The loading
  // flag is cleared here because the stopped run no longer does so in its finally block.
  cells.set({
    capturedPhoto: null,
    avatarSourcePhoto: null,
    avatarFaceImageUrl: null,
    latestAvatarProfile: null,
    tryonTask: null,
    tryOnPreviewImageUri: tryOnPreviewImageUri === avatarSourcePhoto?.uri ? null : tryOnPreviewImageUri,
    initialAvatarTab: 'my-photo',
    initialMode: 'empty',
    photoConfirmLoading: false,
  });
  showToast('已移除当前待确认照片');
}

/** For whatever way leads out of the three pages: nobody is left to wait for anything. */
export function stopPollsIfLeft({ cells, stop }: App) {
  if (isOnTryOnPages(cells.get())) return;
  stop(TRYON_RUN);
  stop(WAITING_RUN);
}

/** Has an avatar made of the photo, and then tries on again what was tried on before. */
export async function confirmMyPhoto(app: App) {
  const { cells, showToast } = app;
  // Taken before the order, which overwrites the preview with the photo. goOnWithNewAvatar needs
  // the older preview and garments to repeat the try-on.
  const before = cells.get();
  if (before.photoConfirmLoading) return;
  if (!before.capturedPhoto) return showToast('请先添加照片');

  const alive = app.begin(CONFIRM_RUN);
  const waiting = app.begin(WAITING_RUN);
  cells.set({ photoConfirmLoading: true });
  try {
    await orderAvatar(app, alive, before.capturedPhoto);
    // After leaving the pages this ends the function quietly, although the avatar was ordered. The
    // finally block still clears the loading flag, because the confirm run is alive.
    if (!waiting()) return;
    const avatar = await awaitAvatar(app, waiting);
    if (!waiting()) return;
    if (avatar?.status?.toUpperCase() === 'FAILED') return showToast(avatar.errorMessage || FAILED, 'error');
    // startTryOn prefers this cell to the latest profile, so it has to hold the new picture before
    // the try-on is repeated.
    if (avatar?.sourceImageUrl) cells.set({ avatarFaceImageUrl: avatar.sourceImageUrl });
    goOnWithNewAvatar(app, before);
  } catch (error) {
    if (waiting()) showToast(resolveErrorText(error, FAILED), 'error');
  } finally {
    if (alive()) cells.set({ photoConfirmLoading: false });
  }
}

async function orderAvatar({ cells }: App, alive: Alive, photo: UploadFile) {
  const upload = await ensureImageUploadUnder10MB(photo, 'dna');
  // Asked again after each await: if the photo is removed during the upload, no avatar is ordered
  // and no cell is written.
  if (!alive()) return;
  const faceImageUrl = await uploadCurrentUserAvatar(upload);
  if (!alive()) return;
  cells.set({
    avatarSourcePhoto: photo,
    avatarFaceImageUrl: faceImageUrl,
    tryOnPreviewImage: null,
    tryOnPreviewImageUri: photo.uri,
  });
  const latestAvatarProfile = await createAvatarProfile({ faceImageUrl });
  if (alive()) cells.set({ latestAvatarProfile });
}

/**
 * Asks every 2.5 seconds for at most 90 seconds, about 36 rounds. The signal ends the polling when
 * the waiting run is stopped.
 */
const awaitAvatar = ({ cells }: App, waiting: Alive) =>
  pollLatestAvatarProfile({
    intervalMs: 2500,
    timeoutMs: 90_000,
    signal: waiting.signal,
    onPoll(latestAvatarProfile) {
      if (latestAvatarProfile && waiting()) cells.set({ latestAvatarProfile });
    },
  });

function goOnWithNewAvatar(app: App, before: AppState) {
  const now = app.cells.get();
  // Whoever is taking another photo by now stays at the camera.
  if (now.currentScreen === 'myPhotoCapture') return app.showToast('数字人已更新', 'success');
  app.cells.set({ initialAvatarTab: 'preset', initialMode: 'preset' });
  app.navigate('tryOn');

  // The photo has taken the preview's place, unless something else was chosen since.
  const chosen = now.tryOnGarmentImageUrls === before.tryOnGarmentImageUrls ? before : now;
  const garmentImageUrls = chosen.tryOnGarmentImageUrls;
  // One web address is enough to start. A list holding only a local file address gets the message
  // that the material is not uploaded yet.
  if (garmentImageUrls.some((url) => /^https?:\/\//.test(url))) {
    // Not awaited, so the confirm button is released without waiting for the try-on.
    void startTryOn(app, {
      previewImage: chosen.tryOnPreviewImage,
      previewImageUri: chosen.tryOnPreviewImageUri,
      garmentImageUrls,
      feedbackMessage: '已更新数字人并重新发起试穿',
    });
  } else {
    const text = garmentImageUrls.length > 0 ? '数字人已更新，当前素材还未上传到可试穿状态' : '数字人已更新';
    app.showToast(text, 'success');
  }
}
