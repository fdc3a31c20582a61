import { files } from '../../platform/files/files';
import type { App } from '../coordinator/app';
import type { BackTarget } from '../navigation/route';
import { garmentUploadSlice } from './state';

/** Names the runs of an upload: each stops the one before. */
export const UPLOAD_RUN = 'garment upload';

/** Ends an upload. What still runs for it changes nothing any more. */
export function resetUploadState({ cells, stop }: App) {
  stop(UPLOAD_RUN);
  const { adjustFile, uploadSourceFile, purchaseEvidenceFile, uploadReturnScreen } = cells.get();
  for (const file of [adjustFile, uploadSourceFile, purchaseEvidenceFile]) {
    if (file) files.release(file.uri);
  }
  cells.set({ ...garmentUploadSlice.initial(), uploadReturnScreen });
}

/** Gives an upload up and leads to where it began. */
export function abandonUpload(app: App) {
  resetUploadState(app);
  return app.cells.get().uploadReturnScreen;
}

/** For whatever way leads out of the upload's screens: a browser has its own. */
export function endUploadIfLeft(app: App) {
  const { currentScreen } = app.cells.get();
  if (currentScreen !== 'clothesUpload' && currentScreen !== 'clothesCamera') resetUploadState(app);
}

/** An address can lead to the upload screen without a garment. An upload that just ended has led elsewhere. */
export function leaveEmptyUpload(app: App) {
  const { currentScreen, uploadMode } = app.cells.get();
  if (currentScreen === 'clothesUpload' && !uploadMode) app.navigate(abandonUpload(app));
}

/** Whoever was to photograph a receipt returns to the form. */
export function leaveGarmentCamera(app: App): BackTarget {
  if (app.cells.get().captureTarget === 'garment') return abandonUpload(app);
  app.stop(UPLOAD_RUN);
  app.cells.set({ uploadMode: 'form' });
  return 'clothesUpload';
}

export function leaveUploadScreen(app: App): BackTarget {
  const { uploadMode, adjustFile } = app.cells.get();
  if (uploadMode === 'processing') return 'stay';
  if (uploadMode !== 'adjust') return abandonUpload(app);
  if (adjustFile) files.release(adjustFile.uri);
  app.cells.set({ adjustFile: null });
  return 'clothesCamera';
}
