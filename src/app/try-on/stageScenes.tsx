/*
 * Connects the stage and its history to the cells and steps. The stage shows what openTryOnStage
 * put into the cells, and the history leads back to it with a chosen result or with the avatar
 * alone.
 */
import { DnaTryOnScreen } from '../../features/body-profile/try-on/DnaTryOnScreen';
import {
  DELETED,
  DnaTryOnHistoryScreen,
} from '../../features/body-profile/try-on-history/DnaTryOnHistoryScreen';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import * as stage from './openTryOnStage';
import * as results from './tryOnResults';

// On both screens the header's back and the back key lead to different places.

export function DnaTryOnScene() {
  // The origin is split off because it only steers the back button; the rest is spread as props.
  // After a visit from clothesDetail the header returns there, while the route's own back target
  // is dnaProfile.
  const { origin, ...shown } = useCells((state) => ({
    origin: state.dnaTryOnOrigin,
    previewImageUri: state.dnaTryOnPreviewImageUri,
    initialTask: state.dnaTryOnInitialTask,
    initialSelectedGarment: state.dnaTryOnInitialGarment,
    downloading: state.tryOnDownloading,
  }));
  const { navigate, showToast } = useApp();
  const { downloadTryOnPicture } = useFlow(results);
  return (
    <DnaTryOnScreen
      {...shown}
      onBackPress={() => navigate(origin)}
      onFavoritePress={() => showToast('即将开放')}
      onSharePress={() => showToast('暂不可分享')}
      onDownloadPress={downloadTryOnPicture}
      onHistoryPress={() => navigate('dnaTryOnHistory')}
    />
  );
}

export function DnaTryOnHistoryScene() {
  const { showToast } = useApp();
  const { openDnaTryOn } = useFlow(stage);
  const { openTryOnHistoryItem } = useFlow(results);
  return (
    <DnaTryOnHistoryScreen
      onBackPress={openDnaTryOn}
      onItemPress={openTryOnHistoryItem}
      onRequestFeedback={(text) =>
        text === DELETED ? showToast(text, 'success', 'delete') : showToast(text, 'error')
      }
    />
  );
}
