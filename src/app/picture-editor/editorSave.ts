import type { ClothesEditorDraft, EditorTool } from '../../features/garment-capture/editor/draft';
import { exportClothesEditorDraftToFile } from '../../features/garment-capture/editor/export/exportClothesEditorDraftToFile';
import { files } from '../../platform/files/files';
import { updateWardrobeGarment } from '../../services/api/wardrobe';
import type { UploadFile } from '../../services/device/uploadFile';
import { ensureImageUploadUnder10MB } from '../../services/device/uploadGuard';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';
import { submitForm } from '../coordinator/submitForm';
import { uploadWardrobeGarmentWithRetry } from '../garment-capture/garmentImport';
import { normalizeWardrobeUploadFile } from '../garment-capture/uploadFile';
import {
  buildEditorSavedGarmentImagePatch,
  resolveEditableGarmentImageTarget,
} from '../garments/garmentPictures';
import { mergeGarmentUpdate } from '../garments/garmentRecords';
import { selectedGarment } from '../garments/garments';

/** Makes a file of the edits, uploads it, and gives it to the open garment. After a failure the editor stays. */
export function saveEditedGarmentPicture(app: App, draft: ClothesEditorDraft, tool: EditorTool) {
  const { cells, navigate, showToast } = app;
  const garment = selectedGarment(cells.get());
  if (!garment) return showToast('当前衣物不存在，暂时无法保存编辑结果', 'error');
  const target = resolveEditableGarmentImageTarget(garment);
  if (!target) return showToast('未找到可编辑的原始图片', 'error');

  return submitForm(app, 'editorConfirmLoading', '保存编辑图片失败，请稍后重试', async (alive) => {
    const file = await exportClothesEditorDraftToFile(target.uri, draft, tool, garment.name);
    const reply = await uploadEditedFile(file, alive);
    if (!reply || !alive()) return;
    const patch = buildEditorSavedGarmentImagePatch(reply, target.kind);
    if (!patch) return showToast('上传返回缺少图片字段，无法刷新预览', 'error');

    // The upload only stored the picture: the garment still has to be given its address.
    const { id, userId } = garment;
    await updateWardrobeGarment({ id, ...(userId && { userId }), ...patch });
    if (!alive()) return;
    mergeGarmentUpdate(cells, { id, ...patch });
    showToast('图片编辑结果已保存', 'success');
    // A browser's own buttons may have led elsewhere meanwhile.
    if (cells.get().currentScreen === 'clothesImageEditor') navigate('clothesDetail');
  });
}

/** Uses the file up. Nothing is sent once the session has ended. */
async function uploadEditedFile(exported: UploadFile, alive: Alive) {
  let file = exported;
  try {
    file = normalizeWardrobeUploadFile(await ensureImageUploadUnder10MB(exported, 'editor'), 'camera');
    if (alive()) return await uploadWardrobeGarmentWithRetry({ ...file, needCutout: false }, 'camera');
  } finally {
    for (const { uri } of [exported, file]) files.release(uri);
  }
}
