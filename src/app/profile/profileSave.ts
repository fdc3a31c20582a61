import { files } from '../../platform/files/files';
import { updateCurrentUserDnaProfile, uploadCurrentUserAvatar } from '../../services/api/account';
import { getWardrobeStyles } from '../../services/api/wardrobeTags';
import { smartCompressImage } from '../../services/device/imageCompression';
import type { UploadFile } from '../../services/device/uploadFile';
import { saveCurrentUser } from '../../services/session';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';
import { submitForm } from '../coordinator/submitForm';
import { checkProfileDraft, type DraftSources, profileBodies, profileDraft } from './profileDraft';
import { clearProfileEditErrors } from './profileEditor';
import { forgetProfile, storedProfile } from './profileSync';
import type { ProfileDraft } from './state';

const AVATAR_BYTES = 1_048_576;

/** Saves the user and the body profile together, from whichever page of the editor. */
export const submitProfileEdit = (app: App) =>
  submitForm(app, 'profileEditSubmitting', '个人资料更新失败，请稍后重试', async (alive) => {
    const { cells, showToast } = app;
    const pressed = cells.get();
    clearProfileEditErrors(app);
    // Every field is sent, so those that weren't changed have to be known as they are stored now.
    forgetProfile(app);
    const stored = await draftSources(app, pressed);
    if (!alive()) return;
    const draft = profileDraft(stored);
    if (!acceptDraft(app, draft)) return;
    const bodies = profileBodies(draft, stored.dnaProfile);
    if (!bodies) return showToast('请先补全身高和体重');

    const file = pressed.profileEditAvatarFile;
    const avatar = file && { avatarUrl: await uploadAvatar(file, alive) };
    if (!alive()) return;
    const writes = [
      saveCurrentUser({ ...bodies.user, ...avatar }),
      updateCurrentUserDnaProfile(bodies.body),
    ] as const;
    // When one fails, a second try must not overtake the other.
    await Promise.allSettled(writes);
    if (!alive()) return;
    forgetProfile(app);
    const [user, dnaProfile] = await Promise.all(writes);
    cells.set({ currentUser: { ...user, ...avatar }, dnaProfile });
    finishSave(app, pressed);
  });

async function draftSources(app: App, pressed: AppState): Promise<DraftSources> {
  const sources = { ...pressed, ...(await storedProfile(app)) };
  if (sources.dnaProfile || !sources.currentUser.styles?.length) return sources;
  // The first body profile takes over the user's styles, and stores them by id.
  return { ...sources, styleTags: await app.load(['styleTags'], getWardrobeStyles) };
}

function acceptDraft({ cells, showToast }: App, draft: ProfileDraft): boolean {
  const errors = checkProfileDraft(draft);
  cells.set(errors);
  // The nickname's page has no birthday field to show this error under.
  if (errors.profileEditBirthdayErrorText && cells.get().currentScreen === 'profileIdentityEdit') {
    showToast(errors.profileEditBirthdayErrorText, 'error');
  }
  return !Object.values(errors).some(Boolean);
}

async function uploadAvatar(file: UploadFile, { signal }: Alive): Promise<string | undefined> {
  const small = await smartCompressImage(file, { maxBytes: AVATAR_BYTES, fallbackPrefix: 'avatar', signal });
  try {
    return signal.aborted ? undefined : await uploadCurrentUserAvatar(small);
  } finally {
    if (small.uri !== file.uri) files.release(small.uri);
  }
}

/** What was changed while the save ran stays in the draft. */
function finishSave({ cells, showToast, navigate }: App, pressed: AppState) {
  const { profileEdits, profileEditAvatarFile: file, profileReloadKey, currentScreen } = cells.get();
  const sent: Record<string, unknown> = pressed.profileEdits;
  const unsent = Object.entries(profileEdits).filter(([field, value]) => value !== sent[field]);
  if (pressed.profileEditAvatarFile) files.release(pressed.profileEditAvatarFile.uri);
  cells.set({
    profileEdits: Object.fromEntries(unsent),
    profileEditAvatarFile: file === pressed.profileEditAvatarFile ? null : file,
    profileEditVisible: false,
    profileReloadKey: profileReloadKey + 1,
  });
  showToast('个人资料更新成功', 'success');
  if (currentScreen === 'profileIdentityEdit') navigate('profileDetails');
}
