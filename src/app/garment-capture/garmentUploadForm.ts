/*
 * Edits the form of an imported garment and confirms it into the current closet. A field sheet
 * works on a draft: opening copies the form's value into uploadFieldDraft, and only confirming
 * writes it back. Categories skip the draft and are written straight from the chosen tags.
 * confirmGarmentUpload then sends the form together with the recognised garment, and adds the
 * result to the closet only after the service has accepted it.
 */
import { confirmUploadWardrobeGarment } from '../../services/api/wardrobe';
import type { WardrobeTag } from '../../services/api/wardrobeTags';
import { resolveErrorText } from '../../services/errorText';
import type { AppState } from '../appState';
import { isBeingCreated, isBeingDeleted } from '../closets/closets';
import type { App } from '../coordinator/app';
import { hydrateWardrobeDicts } from '../dictionaries/dictionaries';
import { addGarmentToCurrentCloset } from '../garments/garmentRecords';
import { UPLOAD_RUN } from './back';
import { openUploadImageSource } from './garmentUpload';
import type { UploadFieldKey, UploadForm } from './state';
import { buildConfirmedGarment, formatDateInput, readTypedDay } from './uploadForm';

/**
 * Merges into the form as it is at that moment, so an edit of one field keeps the others.
 */
const editForm = ({ cells }: App, changes: Partial<UploadForm>) =>
  cells.set(({ uploadForm }) => ({ uploadForm: { ...uploadForm, ...changes } }));

export const editUploadName = (app: App, name: string) => editForm(app, { name });

/**
 * For category and season the draft is a tag id as text, not the name that is shown.
 */
const formFields = {
  category: 'categoryKey',
  season: 'seasonKey',
  channel: 'channel',
  date: 'date',
} as const;

export function openUploadFieldSheet(app: App, field: UploadFieldKey) {
  const { cells } = app;
  cells.set(({ uploadForm }) => ({
    uploadFieldSheet: field,
    uploadFieldDraft: uploadForm[formFields[field]],
  }));
  // They are there, unless they couldn't be loaded before.
  if (field === 'category' || field === 'season') void hydrateWardrobeDicts(app);
}

export const closeUploadFieldSheet = ({ cells }: App) => cells.set({ uploadFieldSheet: 'none' });

export function pressUploadFieldSheetOption(app: App, key: string) {
  // Choosing a season only moves the draft. From the other sheets an option opens the camera for a
  // receipt, which also closes the sheet.
  if (app.cells.get().uploadFieldSheet === 'season') app.cells.set({ uploadFieldDraft: key });
  else void openUploadImageSource(app, 'camera', 'purchaseChannel');
}

export const changeUploadFieldSheetValue = ({ cells }: App, text: string) =>
  cells.set(({ uploadFieldSheet }) => ({
    uploadFieldDraft: uploadFieldSheet === 'date' ? formatDateInput(text) : text,
  }));

export function confirmUploadFieldSheet(app: App) {
  const { uploadFieldSheet, uploadFieldDraft, seasonTags } = app.cells.get();
  if (uploadFieldSheet === 'season') {
    // An empty or unknown key finds no tag and gives an empty season name.
    const season = seasonTags.find(({ id }) => String(id) === uploadFieldDraft)?.name ?? '';
    editForm(app, { seasonKey: uploadFieldDraft, season });
  } else if (uploadFieldSheet === 'channel') editForm(app, { channel: uploadFieldDraft.trim() });
  else if (uploadFieldSheet === 'date') {
    const date = readTypedDay(uploadFieldDraft);
    // Only undefined is a mistake and keeps the sheet open. An empty draft reads as '' and clears
    // the date, and "20240105" is stored as "2024-01-05".
    if (date === undefined) {
      app.showToast('请输入正确的日期，例如 2024-01-24', 'error');
      return;
    }
    editForm(app, { date });
  }
  closeUploadFieldSheet(app);
}

export function confirmUploadCategory(app: App, category: WardrobeTag, child: WardrobeTag) {
  // The child's id is enough, because buildConfirmedGarment finds the parent category from it
  // again.
  editForm(app, { categoryKey: String(child.id), category: `${category.name}-${child.name}` });
  closeUploadFieldSheet(app);
}

/** Puts the garment into the current closet. What the service refuses stays in the form. */
export const confirmGarmentUpload = (app: App) =>
  app.submit('confirm garment', async (alive) => {
    const { cells, showToast } = app;
    // Two checks with different reach: shown asks whether this upload is still on the screen,
    // alive whether the submission still counts.
    const shown = app.begin(UPLOAD_RUN);
    const { importedGarment, uploadForm } = cells.get();
    if (!importedGarment) {
      showToast('图片还在处理中，请稍候重试');
      return;
    }
    // Checked before the mode changes and before anything is sent, so the person stays in the form
    // and can press again.
    const obstacle = whyClosetTakesNothing(cells.get());
    if (obstacle) {
      showToast(obstacle);
      return;
    }
    // With no current closet, the garment keeps the one the service gave it.
    const closetId = cells.get().currentClosetId ?? importedGarment.closetId;
    const confirmed = buildConfirmedGarment(cells.get(), importedGarment, uploadForm, closetId);
    cells.set({ uploadMode: 'processing', successOverlayVisible: false });
    try {
      await confirmUploadWardrobeGarment(confirmed);
    } catch (error) {
      // Someone who has left must not get an upload mode back, but still hears why the garment was
      // refused.
      if (shown()) cells.set({ uploadMode: 'form' });
      if (alive()) showToast(resolveErrorText(error, '上传衣物失败，请稍后重试'), 'error');
      return;
    }
    if (!alive()) return;
    // Done before the shown check, since the service has the garment even if the person left. The
    // spread lets undefined from the form win, so a cleared purchase date doesn't return from the
    // recognised garment.
    addGarmentToCurrentCloset(cells, { ...importedGarment, ...confirmed });
    if (!shown()) return;
    if (cells.get().uploadReturnScreen === 'clothesOutfitCanvas') placeOnCanvas(app, confirmed.id);
    // Shows the name as it was saved: trimmed, or the default one if the field was blank.
    editForm(app, { name: confirmed.name });
    cells.set({ uploadMode: 'form', successOverlayVisible: true });
  });

/** The garment would land in another closet, or go with this one. */
function whyClosetTakesNothing(state: AppState): string | undefined {
  const { currentClosetId: id } = state;
  if (id !== null && isBeingCreated({ id })) return '衣橱还在创建中，请稍候重试';
  if (isBeingDeleted(state, id)) return '衣橱正在删除，请稍候重试';
}

function placeOnCanvas({ cells }: App, garmentId: number) {
  // The Set keeps the order and drops a repeat: [3, 5] with 5 stays [3, 5], with 8 it becomes [3,
  // 5, 8].
  cells.set(({ canvasGarmentIds, canvasPresentation }) => ({
    canvasGarmentIds: [...new Set([...canvasGarmentIds, garmentId])],
    drawerCollapsed: canvasPresentation === 'community',
  }));
}

export const hideSuccessOverlay = ({ cells }: App) => cells.set({ successOverlayVisible: false });
