/*
 * Connects the try-on page and the two photo pages to the app. Each scene selects its values from
 * the cells, takes its handlers through `useFlow` and passes both to a screen. The flow functions
 * take the app as their first argument, which `useFlow` fills in, so they can be handed over as
 * event handlers. What the scenes share, going back, toasts and the end of polling, comes from one
 * hook.
 */
import { useEffect } from 'react';
import { MyPhotoCaptureScreen } from '../../features/body-profile/body-photo/MyPhotoCaptureScreen';
import { MyPhotoConfirmScreen } from '../../features/body-profile/body-photo/MyPhotoConfirmScreen';
import { TryOnScreen } from '../../features/body-profile/try-on-page/TryOnScreen';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import { useWardrobeData } from '../wardrobe/useWardrobeData';
import * as myPhoto from './myPhoto';
import * as starting from './startTryOn';
import { myPhotoUri, tryOnLookCards, tryOnPictureUri, tryOnWardrobeCards } from './tryOnPage';
import * as results from './tryOnResults';

/** What the three pages have in common. */
function useTryOnPage() {
  const { showToast } = useApp();
  const { stopPollsIfLeft } = useFlow(myPhoto);
  // Nothing happens on mounting: the effect merely returns the function, which React then runs as
  // cleanup when the page unmounts.
  useEffect(() => stopPollsIfLeft, [stopPollsIfLeft]);
  // The wrapper passes on the text alone, so a further argument from a screen can't end up as the
  // toast's variant.
  return { onBackPress: useGoBack(), onRequestFeedback: (text: string) => showToast(text) };
}

export function TryOnScene() {
  const shown = useCells((state) => ({
    previewImage: state.tryOnPreviewImage,
    previewImageUri: tryOnPictureUri(state),
    latestAvatarProfile: state.latestAvatarProfile,
    tryonTask: state.tryonTask,
    downloading: state.tryOnDownloading,
    lookCards: tryOnLookCards(state),
    wardrobeCards: tryOnWardrobeCards(state),
  }));
  const page = useTryOnPage();
  const { tryOnAiLook, tryOnWardrobeGarment, tryOnPickedPhoto } = useFlow(starting);
  const { openMyPhotoConfirm } = useFlow(myPhoto);
  const { downloadTryOnPicture } = useFlow(results);
  useWardrobeData();
  // `reverse` works in place, so the cards are copied first. Otherwise `lookCards`, passed to the
  // same screen, would be turned round too.
  return (
    <TryOnScreen
      {...shown}
      {...page}
      inspirationCards={[...shown.lookCards].reverse()}
      onAvatarTriggerPress={openMyPhotoConfirm}
      onLookCardPress={tryOnAiLook}
      onWardrobeCardPress={tryOnWardrobeGarment}
      onAddGarmentPress={tryOnPickedPhoto}
      onDownloadPress={downloadTryOnPicture}
    />
  );
}

export function MyPhotoCaptureScene() {
  const previewImageUri = useCells(myPhotoUri);
  const page = useTryOnPage();
  const { showCapturedPhoto } = useFlow(myPhoto);
  return <MyPhotoCaptureScreen {...page} previewImageUri={previewImageUri} onCaptured={showCapturedPhoto} />;
}

export function MyPhotoConfirmScene() {
  // Two different pictures: `photoUri` is the photo itself, waiting or confirmed, while the
  // background prefers a try-on result or the avatar.
  const shown = useCells((state) => ({
    photoUri: myPhotoUri(state),
    backgroundImageUri: tryOnPictureUri(state),
    latestAvatarProfile: state.latestAvatarProfile,
    initialAvatarTab: state.initialAvatarTab,
    initialMode: state.initialMode,
    confirmLoading: state.photoConfirmLoading,
  }));
  const page = useTryOnPage();
  const photo = useFlow(myPhoto);
  return (
    <MyPhotoConfirmScreen
      {...shown}
      {...page}
      onDeletePress={photo.removeMyPhoto}
      onPhotoChange={photo.chooseMyPhoto}
      onConfirmPress={photo.confirmMyPhoto}
      onOpenCameraPress={photo.openMyPhotoCapture}
    />
  );
}
