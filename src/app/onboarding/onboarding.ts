/*
 * Takes a new person through the onboarding steps and stores the answers. Edits write cleaned text
 * into the shared cells and clear that field's error; each step's submit checks its own part
 * before it navigates. The photo steps and the final submission check all the answers again
 * through one validator, so none of them relies on the steps having been passed in order. Only the
 * final submission sends the answers to the service.
 */
import { files } from '../../platform/files/files';
import { updateCurrentUserDnaProfile } from '../../services/api/account';
import type { UploadFile } from '../../services/device/uploadFile';
import { toggleKey } from '../../services/lists/toggleKey';
import { saveCurrentUser } from '../../services/session';
import type { App } from '../coordinator/app';
import { submitForm } from '../coordinator/submitForm';
import { hydrateStyleTags } from '../dictionaries/hydrateStyleTags';
import { resolveStyleTagIds } from '../dictionaries/styles';
import type { OnboardingGender } from './state';

/** The service's own style words. Until it has given some, built-in ones stand in, and each step asks again. */
export async function hydrateOnboardingStyles(app: App) {
  // Without a stored session nothing is asked.
  if (app.cells.get().storedSession !== 'stored') return;
  await hydrateStyleTags(app, '穿搭风格列表获取失败，已使用默认选项');
}

export const startOnboarding = ({ navigate }: App) => navigate('onboardingProfileBasic');

export function chooseOnboardingGender({ cells }: App, onboardingGender: OnboardingGender) {
  cells.set({ onboardingGender });
}

export function editOnboardingBirthday({ cells }: App, text: string) {
  // Trimmed at once, because the date pattern allows no space at either end.
  cells.set({ onboardingBirthday: text.trim(), onboardingBirthdayErrorText: null });
}

export function submitOnboardingBasics({ cells, showToast, navigate }: App) {
  const { onboardingGender, onboardingBirthday } = cells.get();
  const onboardingBirthdayErrorText = birthdayError(onboardingBirthday);
  // Written before the gender is looked at, so one press reports both. A valid birthday writes
  // null and clears an older message.
  cells.set({ onboardingBirthdayErrorText });
  if (!onboardingGender) showToast('请选择性别');
  else if (!onboardingBirthdayErrorText) navigate('onboardingStyle');
}

function birthdayError(birthday: string): string | null {
  if (!birthday) return '请选择生日';
  // Month and day need two digits: '2000-06-10' passes, '2000-6-10' doesn't.
  return /^\d{4}-\d{2}-\d{2}$/.test(birthday) ? null : '生日格式需为 yyyy-MM-dd';
}

export function toggleOnboardingStyle({ cells }: App, style: string) {
  // The list is taken from the state at the time of the change, so quick presses build on each
  // other. A second press on a style removes it.
  cells.set(({ onboardingStyles: chosen }) => ({
    onboardingStyles: toggleKey(chosen, style),
  }));
}

export function submitOnboardingStyles({ cells, showToast, navigate }: App) {
  if (cells.get().onboardingStyles.length > 0) navigate('onboardingBodyMetrics');
  else showToast('请至少选择一种风格');
}

export function editOnboardingHeight({ cells }: App, text: string) {
  // '181cm' becomes '181'; no decimal point survives, so the height is a whole number.
  cells.set({ onboardingHeight: text.replace(/\D/g, '').slice(0, 3), onboardingHeightErrorText: null });
}

/**
 * The cut to five characters comes last, so dropped characters don't use up room: '123.45kg' gives
 * '123.4', and '45.5.' gives '45.5'.
 */
export function editOnboardingWeight({ cells }: App, text: string) {
  // Digits and one decimal point: a second point is dropped.
  const onboardingWeight = text
    .replace(/[^\d.]/g, '')
    .replace(/(\..*)\./, '$1')
    .slice(0, 5);
  cells.set({ onboardingWeight, onboardingWeightErrorText: null });
}

/** All answers as the service takes them, or nothing once the person was told what is missing. */
function validateOnboardingProfile({ cells, showToast }: App) {
  const { onboardingGender, onboardingBirthday, onboardingStyles, onboardingHeight, onboardingWeight } =
    cells.get();
  // An empty field gives 0 and a lone '.' gives NaN; both fail the test for more than 0.
  const height = Number(onboardingHeight);
  const weight = Number(onboardingWeight);
  const metricsValid = height > 0 && weight > 0;
  // Both messages are rewritten on each call, so a corrected field loses its error even when
  // something else is still missing.
  cells.set({
    onboardingHeightErrorText: height > 0 ? null : '请输入有效的身高',
    onboardingWeightErrorText: weight > 0 ? null : '请输入有效的体重',
  });
  // One toast at a time, in the order of the steps. Invalid measures get none, as their fields
  // already show the message.
  if (!onboardingGender || !onboardingBirthday) showToast('请先补全基础资料');
  else if (onboardingStyles.length === 0) showToast('请至少选择一种风格');
  else if (metricsValid) {
    const gender = onboardingGender === 'male' ? 1 : 2;
    return { gender, birthday: onboardingBirthday, styles: onboardingStyles, height, weight };
  }
  // Callers take null to mean that the person has been told, and stop without a message of their
  // own.
  return null;
}

/** Ends the onboarding. What the service refuses stays on screen, to be sent again. */
export const submitOnboardingProfile = (app: App) =>
  submitForm(app, 'onboardingSubmitting', '资料提交失败，请稍后重试', async (alive) => {
    // The flag named above is up while this runs, which also holds the back key. After each wait
    // alive() is asked, since the person may have signed out.
    const { cells, showToast, navigate } = app;
    const answers = validateOnboardingProfile(app);
    if (!answers) return;
    cells.set({ onboardingPhotoErrorText: null });
    // The DNA profile takes styles as ids, the user takes them as words. A style without an id
    // therefore reaches only the user.
    const { styles, ...body } = answers;
    const stylePreferenceTagIds = resolveStyleTagIds(cells.get().styleTags, styles);
    // This write goes first, so the user is marked as completed only after the DNA profile has
    // been accepted. After a refusal both are sent again.
    await updateCurrentUserDnaProfile({ ...body, stylePreferenceTagIds });
    // Without this stop the next write could put these answers into the profile of whoever has
    // signed in since.
    if (!alive()) return;
    const currentUser = await saveCurrentUser({ ...answers, onboardingCompleted: true });
    if (!alive()) return;
    cells.set({ currentUser, profileErrorText: null });
    showToast('资料设置已完成，欢迎进入 AI 助手', 'success');
    navigate('ai', { tab: 'home', aiView: 'chat' });
  });

export function changeOnboardingPhoto({ cells }: App, onboardingPhoto: UploadFile | null) {
  const { onboardingPhoto: former, currentScreen } = cells.get();
  // The picker may have stayed open for longer than the page, or even the session.
  if (currentScreen !== 'onboardingPhotoUpload') return;
  // Comes after the page check, so a late pick leaves the held photo usable. Passing null removes
  // the photo and releases its file too.
  if (former) files.release(former.uri);
  cells.set({ onboardingPhoto, onboardingPhotoErrorText: null });
}

export function submitOnboardingPhoto(app: App) {
  // The other answers are checked first, so their message comes before the one about the photo.
  if (!validateOnboardingProfile(app)) return;
  if (app.cells.get().onboardingPhoto) {
    openOnboardingNotification(app);
    return;
  }
  app.cells.set({ onboardingPhotoErrorText: '请先拍照或从相册导入照片' });
  app.showToast('请先上传用于虚拟试穿的照片');
}

export function skipOnboardingPhoto(app: App) {
  // Skipping spares only the photo; the other answers are still required.
  if (validateOnboardingProfile(app)) openOnboardingNotification(app);
}

function openOnboardingNotification({ cells, navigate }: App) {
  // Clears the demand for a photo, so it doesn't show again on a return to that step.
  cells.set({ onboardingPhotoErrorText: null });
  navigate('onboardingNotification');
}

export const openOnboardingReady = ({ navigate }: App) => navigate('onboardingReady');

/** Shows why the camera or the album gave no picture. */
export const reportOnboardingPhoto = ({ showToast }: App, message: string) => showToast(message);
