/*
 * Runs the picture save against a local test service, with only the export of the drawing mocked.
 * Each test starts with a signed-in app whose editor is open on a stored garment, then compares
 * the cells, the service's record or the requests it received with what they should be. Failures
 * are set up per phone number, through the service's control calls.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { buildInitialDraft } from '../../features/garment-capture/editor/draft';
import { exportClothesEditorDraftToFile } from '../../features/garment-capture/editor/export/exportClothesEditorDraftToFile';
import { readPhoto } from '../../services/api/pictures.testing';
import { getWardrobeGarmentDetail, type WardrobeGarment } from '../../services/api/wardrobe';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import type { App } from '../coordinator/app';
import { mergeGarments } from '../garments/garmentRecords';
import { selectedGarment } from '../garments/garments';
import { saveEditedGarmentPicture } from './editorSave';
import { openPictureEditor } from './openPictureEditor';

vi.mock('../../features/garment-capture/editor/export/exportClothesEditorDraftToFile');
const exportDraft = vi.mocked(exportClothesEditorDraftToFile);

const IMPORT = { method: 'POST', path: '/wardrobe_new/imports/addGarments' };
const UPDATE = { method: 'PUT', path: '/wardrobe_new/garments' };

const service = await connectTestService();

let app: App;
let phone: string;
let before: WardrobeGarment;
beforeEach(async () => {
  ({ app, phone } = await signedInApp(service));
  before = await getWardrobeGarmentDetail(101);
  mergeGarments(app.cells, [before]);
  app.cells.set({ selectedGarmentId: before.id });
  openPictureEditor(app);
  // The reset drops the calls and any rejection left by the previous test, which would otherwise
  // fail the next save or spoil its call counts.
  exportDraft.mockReset().mockResolvedValue(await readPhoto('garments/rose-dress.jpg'));
});

const save = () => saveEditedGarmentPicture(app, buildInitialDraft(), 'crop');
const fault = (details: object) => service.control('POST', '/faults', { phone, ...details });
/**
 * Reads are left out, so the list holds just the requests that could change something, in the
 * order the service reports them.
 */
const writes = async () => {
  const requests: { method: string }[] = await service.control('GET', `/requests?phone=${phone}`);
  return requests.map(({ method }) => method).filter((method) => method !== 'GET');
};

it('an edited cut-out is stored with the garment, once, and leaves the photo as it was', async () => {
  // The second press comes while the first save is still running. The single export call expected
  // below shows that it was ignored.
  await Promise.all([save(), save()]);
  const stored = await getWardrobeGarmentDetail(before.id);
  expect(exportDraft.mock.calls).toEqual([[before.cutoutImageUrl, buildInitialDraft(), 'crop', before.name]]);
  expect(stored.cutoutImageUrl).not.toBe(before.cutoutImageUrl);
  expect(stored.imageUrl).toBe(before.imageUrl);
  expect(selectedGarment(app.cells.get())).toEqual(stored);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'clothesDetail',
    toastMessage: '图片编辑结果已保存',
    editorConfirmLoading: false,
  });
});

// The rows fail at successive steps: the export, the upload, a reply without a picture, and the
// garment's update. In the last one the upload has succeeded, yet the garment stays as it was
// because the cells are merged only after the update.
it.each([
  ['保存编辑图片失败，请稍后重试', () => exportDraft.mockRejectedValue(new Error('canvas'))],
  ['图片太大', () => fault({ ...IMPORT, status: 413, message: '图片太大' })],
  ['上传返回缺少图片字段，无法刷新预览', () => fault({ ...IMPORT, data: { id: 7, imageUrl: null } })],
  ['服务繁忙', () => fault({ ...UPDATE, status: 503, message: '服务繁忙' })],
])('"%s" leaves the garment as it was and the editor open', async (toastMessage, spoil) => {
  await spoil();
  await save();
  expect(selectedGarment(app.cells.get())).toEqual(before);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'clothesImageEditor',
    toastMessage,
    toastVariant: 'error',
    editorConfirmLoading: false,
  });
});

// In the first row the selected id 101 has no record; in the second the record has no picture to
// edit. Both end before the form is submitted.
it.each([
  ['当前衣物不存在，暂时无法保存编辑结果', {}],
  ['未找到可编辑的原始图片', { 101: { id: 101 } }],
])('"%s" starts nothing', async (toastMessage, garmentsById) => {
  app.cells.set({ garmentsById });
  await save();
  expect(app.cells.get().toastMessage).toBe(toastMessage);
  expect(exportDraft).not.toHaveBeenCalled();
});

it('whoever has left meanwhile gets the picture, and stays where they are', async () => {
  const saving = save();
  app.navigate('clothesHome');
  await saving;
  expect(app.cells.get().currentScreen).toBe('clothesHome');
  expect(selectedGarment(app.cells.get())?.cutoutImageUrl).not.toBe(before.cutoutImageUrl);
});

// `sent` lists the writes expected before the session's end takes effect. Ending it during the
// export sends nothing; ending it during the upload leaves the POST already made, but the PUT to
// the garment never follows.
it.each([
  ['export', []],
  ['upload', ['POST']],
])('a session that ends during the %s takes no further step', async (step, sent) => {
  const saving = save();
  // The export is over by then, and the upload has begun.
  if (step === 'upload') await new Promise((resolve) => setTimeout(resolve));
  app.endSession();
  await saving;
  expect(await writes()).toEqual(sent);
  expect(app.cells.get().toastMessage).toBeFalsy();
});
