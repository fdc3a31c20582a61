import { type AiTryonTask, getAiTryonTask, resolveAiTryonResultImage } from '../../services/api/tryon';
import { saveImageToPhotoLibrary } from '../../services/device/photoLibrary';
import { resolveErrorText } from '../../services/errorText';
import type { App } from '../coordinator/app';
import { submitForm } from '../coordinator/submitForm';
import { selectedGarment } from '../garments/garments';
import { openTryOnStage } from './openTryOnStage';

/** Saves a picture to the album, named after the garment whose page is open. */
export async function downloadTryOnPicture(app: App, url: string | null) {
  if (!url) return app.showToast('当前没有可下载的数字人图片');
  await submitForm(app, 'tryOnDownloading', '保存到系统相册失败，请稍后重试', async (alive) => {
    const state = app.cells.get();
    // With a browser's buttons, a try-on of the history can follow a garment's page.
    const isAnother = state.currentScreen === 'dnaTryOn' && state.dnaTryOnOrigin !== 'clothesDetail';
    const garment = isAnother ? null : selectedGarment(state);
    const name = garment?.name?.trim().replace(/[\\/:*?"<>|\s]+/g, '-') || 'tryon';
    const filename = `nabrosca-${name}-${Date.now()}.jpg`;
    const { saved, message } = await saveImageToPhotoLibrary({ url, filename });
    if (alive()) app.showToast(message, saved ? 'success' : 'info');
  });
}

/** Shows a try-on of the history on the stage, as the service knows it now or else as it was listed. */
export async function openTryOnHistoryItem(app: App, listed: AiTryonTask) {
  const alive = app.begin('try-on of the history');
  const isWanted = () => alive() && app.cells.get().currentScreen === 'dnaTryOnHistory';
  const fresh = await getAiTryonTask(listed.taskId).catch((error: unknown) => {
    if (isWanted()) app.showToast(resolveErrorText(error, '试穿详情获取失败，已展示当前历史记录'));
    return undefined;
  });
  if (!isWanted()) return;
  const task = { ...listed, ...fresh };
  const previewImageUri = resolveAiTryonResultImage(task);
  if (previewImageUri) openTryOnStage(app, { origin: 'dnaTryOnHistory', task, previewImageUri });
  else app.showToast('当前历史记录暂无可查看的试穿图');
}
