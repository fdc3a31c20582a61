/*
 * Takes a new garment's picture from the album or camera to the filled-in form, and handles
 * receipt photos on the way. Album pictures of a garment go straight to processGarmentUpload,
 * while a picture handed to showAdjust waits for confirmAdjustedPicture, which sends it on or
 * keeps it as a receipt. The steps share the upload cells and the UPLOAD_RUN run. After a wait,
 * its alive check is asked before a late result may change the screen.
 */
import { files } from '../../platform/files/files';
import { ImageCompressionError, smartCompressImage } from '../../services/device/imageCompression';
import { LIBRARY_CANCELLED, pickSingleImageFromLibrary } from '../../services/device/imagePicker';
import { saveJpegUpload } from '../../services/device/jpegUpload';
import { loadSourceImage } from '../../services/device/sourceImage';
import type { UploadFile } from '../../services/device/uploadFile';
import { resolveErrorText } from '../../services/errorText';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';
import { hydrateWardrobeDicts } from '../dictionaries/dictionaries';
import { abandonUpload, resetUploadState, UPLOAD_RUN } from './back';
import { uploadWardrobeGarmentWithRetry } from './garmentImport';
import type { UploadSourceKind } from './state';
import { normalizeWardrobeUploadFile } from './uploadFile';
import { buildUploadFormPrefill, RECEIPT_CHANNEL } from './uploadForm';

/** What the recognition service works best with. */
const IMPORT_BYTES = 1_048_576;

/**
 * The fallback wording depends on the source and on how far the work got: preparing covers turning
 * and compressing, upload covers the import.
 */
const failureTexts = {
  album: { prepare: '图片处理失败，请稍后重试', upload: '图片上传失败，请稍后重试' },
  camera: { prepare: '照片处理失败，请稍后重试', upload: '拍照上传失败，请稍后重试' },
};

/** The way in for every new garment. It ends on the screen where it began. */
export function startGarmentUpload(app: App, source: UploadSourceKind) {
  // Read before anything navigates. The canvas and 'smartHome' are kept as the way back; an upload
  // begun on 'profile' would end on 'clothesHome'.
  const { currentScreen } = app.cells.get();
  resetUploadState(app);
  app.cells.set({
    uploadReturnScreen:
      currentScreen === 'clothesOutfitCanvas' || currentScreen === 'smartHome'
        ? currentScreen
        : 'clothesHome',
  });
  return openUploadImageSource(app, source, 'garment');
}

export async function openUploadImageSource(
  app: App,
  source: UploadSourceKind,
  captureTarget: 'garment' | 'purchaseChannel',
) {
  // The target goes into a cell because the camera path only navigates. confirmAdjustedPicture
  // reads it back later to tell a garment from a receipt.
  app.cells.set({ captureTarget, uploadFieldSheet: 'none' });
  if (source === 'camera') app.navigate('clothesCamera');
  else if (captureTarget === 'garment') await uploadFromAlbum(app);
  else await pickReceipt(app);
}

/** Shows the processing view before the album opens, so that it is there when the album closes. */
async function uploadFromAlbum(app: App) {
  // Begun before the album opens, so that leaving meanwhile makes the pick count for nothing.
  const alive = app.begin(UPLOAD_RUN);
  app.cells.set({ uploadMode: 'processing' });
  app.navigate('clothesUpload');
  const picture = await pickFromAlbum(app, alive);
  // Without a picture the upload is given up, but only while it is still current. Otherwise this
  // would pull the person away from the screen they went to.
  if (picture) await processGarmentUpload(app, picture, 'album');
  else if (alive()) app.navigate(abandonUpload(app));
}

async function pickReceipt(app: App) {
  // No cell is changed until a picture comes back, so a cancelled receipt leaves the form on view.
  const picture = await pickFromAlbum(app, app.begin(UPLOAD_RUN));
  if (picture) showAdjust(app, picture);
}

/** Nothing comes back when the person changed their mind, or has heard why not. */
async function pickFromAlbum({ showToast }: App, alive: Alive): Promise<UploadFile | undefined> {
  try {
    const picture = await pickSingleImageFromLibrary();
    return alive() ? picture : undefined;
  } catch (error) {
    // A cancelled pick arrives as an error too and is told apart by its text, so that changing
    // one's mind shows no toast.
    const message = resolveErrorText(error, '图片选择失败，请稍后重试');
    if (alive() && message !== LIBRARY_CANCELLED) showToast(message, 'error');
  }
}

/** Asks whether this picture is the one. */
export function showAdjust({ cells, navigate }: App, adjustFile: UploadFile) {
  cells.set({ adjustFile, uploadMode: 'adjust' });
  navigate('clothesUpload');
}

/** `degrees` is how far the person has turned the picture. */
export async function confirmAdjustedPicture(app: App, degrees: number) {
  const { cells, showToast } = app;
  const { adjustFile, captureTarget, purchaseEvidenceFile, uploadForm } = cells.get();
  // A second press ends here: both branches below clear adjustFile before they wait for anything.
  if (!adjustFile) {
    showToast('当前没有可确认的图片');
    return;
  }
  if (captureTarget === 'garment') {
    await processGarmentUpload(app, adjustFile, 'camera', degrees);
    return;
  }
  // The cell is about to lose the earlier receipt's address, so its file has to be released first.
  if (purchaseEvidenceFile) files.release(purchaseEvidenceFile.uri);
  cells.set({
    purchaseEvidenceFile: adjustFile,
    adjustFile: null,
    captureTarget: 'garment',
    uploadForm: { ...uploadForm, channel: RECEIPT_CHANNEL },
    uploadMode: 'form',
  });
  showToast('已记录购买渠道素材，可继续填写衣物信息', 'success');
}

/** Sends a picture to be cut out and recognised, and opens the form with what came of it. */
export async function processGarmentUpload(
  app: App,
  picture: UploadFile,
  source: UploadSourceKind,
  degrees = 0,
) {
  const { cells, navigate, showToast } = app;
  const alive = app.begin(UPLOAD_RUN);
  const texts = failureTexts[source];
  let fallback = texts.prepare;
  // Set before the first await, which takes the picture off the adjust view at once and gives the
  // processing view something to show.
  cells.set({ uploadSourceFile: picture, adjustFile: null, uploadMode: 'processing' });
  navigate('clothesUpload');
  // The form names categories and seasons by them.
  const dictionaries = hydrateWardrobeDicts(app);
  try {
    // With 0 degrees, upright is the picture itself and nothing is encoded an extra time.
    const upright = degrees === 0 ? picture : await turnPicture(picture, degrees);
    const compressed = await smartCompressImage(upright, {
      maxBytes: IMPORT_BYTES,
      fallbackPrefix: source,
      signal: alive.signal,
    });
    if (!alive()) return;
    const file = normalizeWardrobeUploadFile(compressed, source);
    // Turning and compressing can each leave a new file behind. Only the one that goes up is still
    // needed, and its address must not be released here.
    for (const { uri } of [picture, upright]) {
      if (uri !== file.uri) files.release(uri);
    }
    cells.set({ uploadSourceFile: file });

    // From here on an error without a text of its own is reported as a failed upload, no longer as
    // failed preparation.
    fallback = texts.upload;
    const importedGarment = await uploadWardrobeGarmentWithRetry({ ...file, needCutout: true }, source);
    // Loading ran alongside the picture work. It has to be done before the prefill, which looks up
    // category and season names in the tags.
    await dictionaries;
    if (!alive()) return;
    cells.set((state) => ({
      importedGarment,
      uploadForm: buildUploadFormPrefill(state, importedGarment, file),
      uploadMode: 'form',
    }));
  } catch (error) {
    if (!alive()) return;
    // Size has its own advice, whichever step was running, because trying the same picture again
    // would not help.
    const isTooLarge = error instanceof ImageCompressionError && error.code === 'TOO_LARGE';
    showToast(isTooLarge ? '图片过大，请重新选择或裁剪后再试' : resolveErrorText(error, fallback), 'error');
    navigate(abandonUpload(app));
  }
}

async function turnPicture(file: UploadFile, degrees: number): Promise<UploadFile> {
  const image = await loadSourceImage(file.uri);
  try {
    await image.rotate(degrees);
    // The await matters: returning the bare promise would let finally dispose of the image while
    // it is still being saved.
    return await saveJpegUpload(image, { quality: 95, name: file.name, prefix: 'camera' });
  } finally {
    image.dispose();
  }
}

/** From the closet to the next garment, without a look at the closet. */
export function restartAlbumUpload(app: App) {
  resetUploadState(app);
  return openUploadImageSource(app, 'album', 'garment');
}

export function finishGarmentUpload(app: App) {
  const { showToast, navigate } = app;
  const screen = abandonUpload(app);
  // confirmGarmentUpload has already placed the garment on the canvas, so this only reports it.
  // Any other start, 'smartHome' included, ends in the wardrobe tab.
  if (screen === 'clothesOutfitCanvas') {
    showToast('衣物上传成功，已回填到画布', 'success');
    navigate(screen);
  } else navigate('clothesHome', { tab: 'wardrobe' });
}
