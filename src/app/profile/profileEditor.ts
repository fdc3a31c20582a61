/*
 * Changes the draft that the profile pages and the edit dialog share. Edits lie in profileEdits
 * apart from the stored values, and profileDraft lays them over those; the picked picture has a
 * cell of its own. Opening the details page or closing the dialog discards both. Nothing here
 * writes to the service, which is left to the save.
 */
import { files } from '../../platform/files/files';
import { LIBRARY_CANCELLED, pickAvatarImage } from '../../services/device/imagePicker';
import type { UploadFile } from '../../services/device/uploadFile';
import { resolveErrorText } from '../../services/errorText';
import type { App } from '../coordinator/app';
import { profileDraft } from './profileDraft';
import type { ProfileEdits } from './state';

export function clearProfileEditErrors({ cells }: App) {
  cells.set({
    profileEditNicknameErrorText: null,
    profileEditBirthdayErrorText: null,
    profileEditAvatarErrorText: null,
  });
}

/** Starts from what is stored: changes of an earlier visit are gone. */
export function openProfileDetails(app: App) {
  discardEdits(app);
  app.navigate('profileDetails');
}

/** Both pages show one draft, so what was changed on the first stays. */
export const openProfileIdentityEdit = ({ navigate }: App) => navigate('profileIdentityEdit');

export function closeProfileEdit(app: App) {
  // A running save closes the dialog itself on success, and on failure the draft is still needed.
  if (app.cells.get().profileEditSubmitting) return;
  discardEdits(app);
  app.cells.set({ profileEditVisible: false });
}

function discardEdits(app: App) {
  clearProfileEditErrors(app);
  changeAvatarFile(app, null);
  app.cells.set({ profileEdits: {} });
}

/**
 * Merges by field: a later value replaces the earlier one, and the other edits stay.
 */
export function editProfile({ cells }: App, change: ProfileEdits) {
  cells.set(({ profileEdits }) => ({ profileEdits: { ...profileEdits, ...change } }));
}

export function changeNickname(app: App, text: string) {
  editProfile(app, { profileEditNicknameValue: text });
  app.cells.set({ profileEditNicknameErrorText: null });
}

export function changeBirthday(app: App, text: string) {
  editProfile(app, { profileEditBirthdayValue: text.trim() });
  app.cells.set({ profileEditBirthdayErrorText: null });
}

export function changeStyles(app: App, selectedStyleIds: number[]) {
  const state = app.cells.get();
  // Collects ids unticked earlier and those selected until now. Going from 1 and 2 to just 2
  // records 1 as unticked; ticking 1 again removes it from that list.
  const seen = [...(state.profileEdits.untickedStyleIds ?? []), ...profileDraft(state).selectedStyleIds];
  editProfile(app, {
    selectedStyleIds,
    untickedStyleIds: seen.filter((id) => !selectedStyleIds.includes(id)),
  });
}

export function changeAvatarFile({ cells }: App, file: UploadFile | null) {
  const { profileEditAvatarFile: former, profileEditSubmitting } = cells.get();
  // A running save may still be reading it.
  if (former && !profileEditSubmitting) files.release(former.uri);
  cells.set({ profileEditAvatarFile: file });
}

/** The picture goes up with the next save. */
export const pickProfileAvatar = (app: App) =>
  app.submit('profile avatar', async (alive) => {
    app.cells.set({ profileEditAvatarErrorText: null });
    try {
      const file = await pickAvatarImage();
      // A picture that arrives after the run has ended is dropped.
      if (alive()) changeAvatarFile(app, file);
    } catch (error) {
      const text = resolveErrorText(error, '头像选择失败，请稍后重试');
      // Leaving the library without a choice isn't an error, so nothing is shown.
      if (!alive() || text === LIBRARY_CANCELLED) return;
      app.cells.set({ profileEditAvatarErrorText: text });
      app.showToast(text, 'error');
    }
  });
