/*
 * Runs the onboarding flow against a test service, from the first answer to the stored profile.
 * Signed-in tests get their own phone, by which replies are rigged and requests counted, while the
 * tests of single steps use an app without a session. The later tests of the submission interrupt
 * it between its two writes or before them, since what follows a wait must not touch another
 * session.
 */
import { expect, it, test } from 'vitest';
import { getCurrentUser, getCurrentUserDnaProfile } from '../../services/api/account';
import { connectTestService } from '../../services/localService.testing';
import { getCachedCurrentUser } from '../../services/session';
import { signedInApp } from '../app.testing';
import { type App, createApp } from '../coordinator/app';
import { resolveStylesOptions } from '../dictionaries/styles';
import { handleHardwareBack } from '../navigation/back';
import { resetToScreen } from '../session/signOut';
import { seedOnboardingForm } from '../sign-in/completeSignIn';
import {
  chooseOnboardingGender,
  editOnboardingBirthday,
  editOnboardingHeight,
  editOnboardingWeight,
  hydrateOnboardingStyles,
  startOnboarding,
  submitOnboardingBasics,
  submitOnboardingPhoto,
  submitOnboardingProfile,
  submitOnboardingStyles,
  toggleOnboardingStyle,
} from './onboarding';

const service = await connectTestService();

const screen = (app: App) => app.cells.get().currentScreen;
/**
 * Rigs a reply for one phone and path. It is used up by one request: the next takes the next
 * rigged reply, or the normal one.
 */
const fault = (phone: string, path: string, rest: object) =>
  service.control('POST', '/faults', { phone, path, ...rest });
/**
 * A complete submission makes two PUTs, the DNA profile and then the user, so 2 means one full
 * round and 1 means it halted between them.
 */
const countWrites = async (phone: string) => {
  const calls: { method: string }[] = await service.control('GET', `/requests?phone=${phone}`);
  return calls.filter(({ method }) => method === 'PUT').length;
};

/** Walks up to the last step with every question answered. */
function answerAll(app: App) {
  startOnboarding(app);
  chooseOnboardingGender(app, 'male');
  // The spaces are there to be trimmed; with them the date pattern would refuse the birthday.
  editOnboardingBirthday(app, ' 1998-03-04 ');
  submitOnboardingBasics(app);
  // 'Y2K' is toggled on and off again, which leaves three styles. 'street' is a code and '我的风格' is
  // in no list of the service.
  for (const style of ['极简', 'street', '我的风格', 'Y2K', 'Y2K']) toggleOnboardingStyle(app, style);
  submitOnboardingStyles(app);
  editOnboardingHeight(app, '181');
  editOnboardingWeight(app, '70.5');
  expect(screen(app)).toBe('onboardingBodyMetrics');
}

it('stores every answer and leads into the app', async () => {
  const { app, phone } = await signedInApp(service, 'new');
  const words = [
    { id: 3, name: '极简' },
    { id: 5, name: '街头', code: 'street' },
  ];
  await fault(phone, '/wardrobe_new/dict/styles', { data: words });
  // Two overlapping calls must still leave just the two words served above.
  await Promise.all([hydrateOnboardingStyles(app), hydrateOnboardingStyles(app)]);
  expect(resolveStylesOptions(app.cells.get().styleTags)).toEqual(['极简', '街头']);

  answerAll(app);
  await submitOnboardingProfile(app);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'ai',
    activeBottomTab: 'home',
    toastMessage: '资料设置已完成，欢迎进入 AI 助手',
    onboardingSubmitting: false,
  });
  const answers = { gender: 1, birthday: '1998-03-04', height: 181, weight: 70.5 };
  // The user keeps all three styles as words. The DNA profile gets ids only: '极简' matches by name
  // as 3, 'street' by code as 5, and '我的风格' has no id and is left out.
  const user = { ...answers, styles: ['极简', 'street', '我的风格'], onboardingCompleted: true };
  expect(await getCurrentUser()).toMatchObject(user);
  // The cells and the session's cache each hold the user, and both must have the saved answers.
  expect([app.cells.get().currentUser, getCachedCurrentUser()]).toMatchObject([user, user]);
  expect(await getCurrentUserDnaProfile()).toMatchObject({ ...answers, stylePreferenceTagIds: [3, 5] });
});

it('keeps the answers when the service refuses, and sends them once for two presses', async () => {
  const { app, phone } = await signedInApp(service, 'new');
  answerAll(app);
  // The whole state is kept for comparison, so that after the refusal nothing but the toast may
  // differ: the answers stay and the submitting flag is down again.
  const answered = app.cells.get();
  // Only the second write is refused; the DNA profile before it goes through.
  await fault(phone, '/users/me', { method: 'PUT', status: 500, message: '服务繁忙' });
  const presses = [submitOnboardingProfile(app), submitOnboardingProfile(app)];
  // Read before anything is awaited: the flag must go up within the first press, or the second
  // would send again.
  expect(app.cells.get().onboardingSubmitting).toBe(true);
  // While the flag is up, back must stay on the step.
  handleHardwareBack(app);
  expect(screen(app)).toBe('onboardingBodyMetrics');
  await Promise.all(presses);
  // Two PUTs for two presses: the second press sent nothing.
  expect(await countWrites(phone)).toBe(2);
  expect(app.cells.get()).toEqual({ ...answered, toastMessage: '服务繁忙', toastVariant: 'error' });

  // The rigged refusal is used up, so the same answers now pass without being entered again.
  await submitOnboardingProfile(app);
  expect(screen(app)).toBe('ai');
});

it('leaves whoever signed out meanwhile alone', async () => {
  const { app } = await signedInApp(service, 'new');
  answerAll(app);
  // Deliberately not awaited, so that the sign-out falls into the running submission. Afterwards
  // neither a success nor an error toast may show.
  const submitted = submitOnboardingProfile(app);
  await resetToScreen(app, 'authQuickLogin');
  await submitted;
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'authQuickLogin',
    currentUser: null,
    toastMessage: null,
  });
});

it("never saves one person's answers into the next one's profile", async () => {
  const { app, phone } = await signedInApp(service, 'new');
  answerAll(app);
  // The first write is held at the service. Polling until it has arrived makes sure that the
  // sign-out comes after it was sent and before the second write.
  await fault(phone, '/users/me/dna-profile', { held: true });
  const submitted = submitOnboardingProfile(app);
  await expect.poll(() => countWrites(phone)).toBe(1);
  await resetToScreen(app, 'authQuickLogin');
  const next = await signedInApp(service, 'new');
  await service.release();
  await submitted;
  // Once released, the old submission resumes while the next person is signed in; a second write
  // now would carry that person's session and be counted here.
  expect(await countWrites(next.phone)).toBe(0);
});

it('says why the styles didn’t come, and asks again until the service has some', async () => {
  const { app, phone } = await signedInApp(service, 'new');
  await fault(phone, '/wardrobe_new/dict/styles', { status: 500, message: '服务繁忙' });
  // The second reply succeeds but is empty. It must not count as an answer, or the third call
  // wouldn't ask.
  await fault(phone, '/wardrobe_new/dict/styles', { data: [] });
  await hydrateOnboardingStyles(app);
  expect(app.cells.get()).toMatchObject({ toastMessage: '服务繁忙', toastVariant: 'info' });
  await hydrateOnboardingStyles(app);
  await hydrateOnboardingStyles(app);
  expect(app.cells.get().styleTags).not.toEqual([]);
});

// Gender is reported by toast and birthday beside its field, so the first row shows both at once.
// '2000-6-10' fails for its one-digit month.
test.each([
  [null, '', '请选择性别', '请选择生日'],
  [null, '2000-06-10', '请选择性别', null],
  ['female', '2000-6-10', null, '生日格式需为 yyyy-MM-dd'],
] as const)('gender %s with birthday "%s" stays on the first step', (gender, birthday, toast, error) => {
  const app = createApp();
  startOnboarding(app);
  app.cells.set({ onboardingGender: gender, onboardingBirthday: birthday });
  submitOnboardingBasics(app);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'onboardingProfileBasic',
    toastMessage: toast,
    onboardingBirthdayErrorText: error,
  });
});

// '.' becomes NaN and '' becomes 0, and neither is above 0. With styles and birthday both missing,
// the toast names the basics first. The empty object leaves all answers in place, so just the
// photo is lacking.
test.each([
  [{ onboardingHeight: '0', onboardingWeight: '.' }, null, '请输入有效的身高', '请输入有效的体重'],
  [{ onboardingHeight: '' }, null, '请输入有效的身高', null],
  [{ onboardingStyles: [] }, '请至少选择一种风格', null, null],
  [{ onboardingStyles: [], onboardingBirthday: '' }, '请先补全基础资料', null, null],
  [{}, '请先上传用于虚拟试穿的照片', null, null],
])('with %o the photo step stays', (missing, toast, heightError, weightError) => {
  const app = createApp();
  answerAll(app);
  app.navigate('onboardingPhotoUpload');
  app.cells.set(missing);
  submitOnboardingPhoto(app);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'onboardingPhotoUpload',
    toastMessage: toast,
    onboardingHeightErrorText: heightError,
    onboardingWeightErrorText: weightError,
  });
});

it('starts from what the person has answered before; a length of 0 is no answer', () => {
  // Gender 2 comes back as 'female', matching the number sent on submission. The height of 0 gives
  // way to '170', while the weight becomes text for its field.
  const answers = { userId: 1, gender: 2, birthday: '1998-03-04', styles: ['极简'], height: 0, weight: 52.5 };
  expect(seedOnboardingForm(answers)).toMatchObject({
    onboardingGender: 'female',
    onboardingBirthday: '1998-03-04',
    onboardingStyles: ['极简'],
    onboardingHeight: '170',
    onboardingWeight: '52.5',
  });
});

// '123.45kg' first loses its letters and is then cut to five characters, the point included:
// '123.4'.
test.each([
  ['45.5', '45.5'],
  ['45.5.', '45.5'],
  ['123.45kg', '123.4'],
])('a weight of "%s" is kept as "%s"', (typed, kept) => {
  const app = createApp();
  editOnboardingWeight(app, typed);
  expect(app.cells.get().onboardingWeight).toBe(kept);
});
