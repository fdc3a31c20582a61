import { createWardrobeCloset, updateWardrobeCloset, uploadClosetCover } from '../../services/api/wardrobe';
import { pickSingleImageFromLibrary } from '../../services/device/imagePicker';
import type { UploadFile } from '../../services/device/uploadFile';
import { ensureImageUploadUnder10MB } from '../../services/device/uploadGuard';
import type { AppState } from '../appState';
import { refreshClosets } from '../closets/loadClosets';
import type { App } from '../coordinator/app';
import { orTell } from '../coordinator/orTell';
import { freshHome, mergeCloset, openWardrobeHome, resolveCurrentClosetRef } from './closetActions';

export async function pickClosetCover({ cells, showToast, begin }: App) {
  const alive = begin('closet cover');
  try {
    const photo = await pickSingleImageFromLibrary();
    const closetCoverFile = await ensureImageUploadUnder10MB(photo, 'closet-cover');
    if (alive()) cells.set({ closetCoverFile });
  } catch {
    if (alive()) showToast('选择图片失败，请重试', 'error');
  }
}

type RefusedForm = Pick<AppState, 'closetFormEditing' | 'closetCoverFile' | 'refusedClosetName'>;

/** Whoever still waits beside the closet gets the form back as it was. */
function reopenClosetForm({ cells, navigate }: App, closetId: number, form: RefusedForm) {
  const { currentScreen, currentClosetId } = cells.get();
  if (currentScreen !== 'clothesHome' || currentClosetId !== closetId) return;
  cells.set(form);
  navigate('clothesWardrobeAdd');
}

/** The form closes at once; the home shows how things go on. */
export async function submitClosetForm(app: App, name: string) {
  const { currentScreen, closetFormEditing } = app.cells.get();
  // A second press may still reach the closed form.
  if (currentScreen !== 'clothesWardrobeAdd') return;
  if (closetFormEditing) await editCloset(app, name);
  else await addCloset(app, name);
}

/** Ends with the new closet's id, or with nothing once the person has heard why not. */
const createCloset = (app: App, name: string, cover: UploadFile | null) =>
  orTell(app, '创建衣橱失败，请稍后重试', () =>
    createWardrobeCloset({ name, coverFile: cover ?? undefined }),
  );

/** The new closet is there at once. If the service refuses it, it goes again. */
async function addCloset(app: App, name: string) {
  const { cells, showToast } = app;
  const alive = app.begin();
  const { closetCoverFile: cover, currentClosetId: formerId } = cells.get();
  const draft = { id: -Date.now(), userId: 0, name, clothesCount: 0, coverUrl: cover?.uri };
  cells.set(({ closets }) => ({
    ...freshHome,
    closets: [...closets, draft],
    currentClosetId: draft.id,
    closetCoverFile: null,
    isCreatingWardrobe: true,
  }));
  openWardrobeHome(app);

  const id = await createCloset(app, name, cover);
  if (!alive()) return;
  if (!id) {
    reopenClosetForm(app, draft.id, {
      closetFormEditing: false,
      closetCoverFile: cover,
      refusedClosetName: name,
    });
  }
  cells.set(({ closets, currentClosetId, currentUser }) => ({
    closets: [
      ...closets.filter((entry) => entry.id !== draft.id && entry.id !== id),
      ...(id ? [{ ...draft, id, userId: currentUser?.userId ?? 0 }] : []),
    ],
    currentClosetId: currentClosetId === draft.id ? (id ?? formerId) : currentClosetId,
    isCreatingWardrobe: false,
  }));
  if (id) showToast('衣橱创建成功', 'success');
  // A list that is on its way was asked for before, and would take the new closet away again.
  void refreshClosets(app);
}

/** The name decides whether the change counts as saved; a cover that is refused is told on its own. */
async function editCloset(app: App, name: string) {
  const { cells, showToast } = app;
  const ref = resolveCurrentClosetRef(cells.get());
  if (!ref) {
    showToast('当前衣橱不存在，暂时无法修改', 'error');
    return;
  }
  const alive = app.begin();
  const { closetCoverFile: file } = cells.get();
  cells.set({ closetFormEditing: false, closetCoverFile: null, isCreatingWardrobe: true });
  openWardrobeHome(app);
  const isSaved = await orTell(app, '修改衣橱失败，请稍后重试', async () => {
    const changed = await updateWardrobeCloset({ ...ref, name });
    if (!alive()) return true;
    mergeCloset(cells, changed);
    showToast('衣橱修改成功', 'success');
    if (!file) return true;
    try {
      await uploadClosetCover({ file, closetId: ref.id });
      if (alive()) mergeCloset(cells, { id: ref.id, coverUrl: file.uri });
    } catch {
      if (alive()) showToast('封面图上传失败，可稍后在衣橱详情中重新设置', 'error');
    }
    return true;
  });
  if (!alive()) return;
  cells.set({ isCreatingWardrobe: false });
  if (!isSaved) {
    reopenClosetForm(app, ref.id, {
      closetFormEditing: true,
      closetCoverFile: file,
      refusedClosetName: name,
    });
  }
}

/** For the forms outside the wardrobe, which stay open until the service has accepted the closet. */
export const submitSeparateClosetForm = (app: App, name: string) =>
  app.submit('separate closet form', async (alive) => {
    const { cells, showToast } = app;
    const { closetCoverFile, currentScreen } = cells.get();
    const id = await createCloset(app, name, closetCoverFile);
    if (!id || !alive()) return;
    cells.set({ ...freshHome, closetCoverFile: null });
    showToast('衣橱创建成功', 'success');
    void refreshClosets(app, id);
    if (cells.get().currentScreen === currentScreen) openWardrobeHome(app);
  });
