/*
 * Runs the profile flows against a local test service, from signing in to the stored result. Tests
 * follow one path: onDetails signs in a seeded person and opens the details page, load fetches the
 * profile, the editor functions change the draft, and submitProfileEdit writes it. Faults make
 * chosen requests fail, wait or hang, to check what a save may overwrite and what it must keep.
 * Expectations look at the cells, at the values read back from the service and at the requests it
 * received.
 */
import { expect, test } from 'vitest';
import { secureStore } from '../../platform/secure-store/secureStore';
import { getCurrentUser, getCurrentUserDnaProfile, updateCurrentUser } from '../../services/api/account';
import { readPhoto } from '../../services/api/pictures.testing';
import { connectTestService } from '../../services/localService.testing';
import { toRegionSelection } from '../../services/place/regionSelection';
import { getCachedCurrentUser } from '../../services/session';
import { signedInApp } from '../app.testing';
import { initialState } from '../appState';
import { resolveStyleTagIds } from '../dictionaries/styles';
import { resetToScreen } from '../session/signOut';
import { deactivateAccount } from './deactivation';
import { profileDraft, styleNames } from './profileDraft';
import {
  changeBirthday,
  changeNickname,
  changeStyles,
  editProfile,
  openProfileDetails,
  openProfileIdentityEdit,
} from './profileEditor';
import { hydrateProfileAreas, hydrateProfileStyles } from './profileOptions';
import { submitProfileEdit } from './profileSave';
import { loadProfile } from './profileSync';

const service = await connectTestService();

/**
 * USER and BODY pick the request that a fault applies to; spreading BUSY over one makes it fail
 * with 503.
 */
const USER = { method: 'GET', path: '/users/me' };
const BODY = { method: 'GET', path: '/users/me/dna-profile' };
const BUSY = { status: 503, message: '服务繁忙' };

/**
 * Faults and recorded requests go by the phone of the person signed in here, which ties them to
 * this test's account.
 */
async function onDetails(seed: 'demo' | 'empty' | 'new' = 'demo') {
  const { app, phone } = await signedInApp(service, seed);
  openProfileDetails(app);
  return {
    app,
    state: app.cells.get,
    // The default signal is never aborted, so a load without an argument belongs to a visit that
    // doesn't end.
    load: (signal = new AbortController().signal) => loadProfile(app, signal),
    fault: (fault: object) => service.control('POST', '/faults', { phone, ...fault }),
    async writes() {
      const calls: { method: string; path: string }[] = await service.control(
        'GET',
        `/requests?phone=${phone}`,
      );
      // Reads are left out, so an empty list means nothing was changed on the service.
      return calls.filter(({ method }) => method !== 'GET').map(({ path }) => path);
    },
  };
}

/**
 * Asks the service through the account calls, so a comparison doesn't rest on what the cells
 * claim.
 */
const stored = async () => ({ user: await getCurrentUser(), body: await getCurrentUserDnaProfile() });

test.each([
  ['went well', undefined],
  ['failed at the user', { ...USER, ...BUSY }],
  ['failed at the body profile', { ...BODY, ...BUSY }],
  ['still runs', { ...BODY, delayMs: 300 }],
])('a new nickname changes nothing else after a load that %s', async (_, trouble) => {
  const { app, state, load, fault } = await onDetails();
  const before = await stored();
  if (trouble) await fault(trouble);
  const loading = load();
  // The delayed fault has no status, so its load isn't awaited and the save starts while it still
  // runs. The other cases wait for the load to end.
  if (!trouble || 'status' in trouble) await loading;

  // The spaces go into the draft as typed; profileBodies trims them before sending.
  changeNickname(app, ' 小满 ');
  await submitProfileEdit(app);

  expect(state()).toMatchObject({
    toastMessage: '个人资料更新成功',
    profileEdits: {},
    profileLoading: false,
  });
  expect(await stored()).toEqual({ ...before, user: { ...before.user, nickname: '小满' } });
});

test('nothing is sent while the stored values cannot be read', async () => {
  const { app, state, load, fault, writes } = await onDetails();
  // Two failures are needed: one for the load, and one for the read a save makes before it builds
  // its bodies.
  await fault({ ...BODY, ...BUSY, times: 2 });
  await load();
  changeNickname(app, '小满');
  await submitProfileEdit(app);
  expect(state()).toMatchObject({ toastMessage: '服务繁忙', toastVariant: 'error' });
  expect(await writes()).toEqual([]);
});

test('changes outlive a load and the nickname page, but not the visit', async () => {
  const { app, state, load } = await onDetails();
  editProfile(app, { profileEditHeightValue: '171' });
  openProfileIdentityEdit(app);
  await load();
  expect(profileDraft(state())).toMatchObject({
    profileEditHeightValue: '171',
    profileEditWeightValue: '52',
  });
  // Opening the details page starts a new visit and discards the edits, so the height falls back
  // from 171 to the stored 165.
  openProfileDetails(app);
  expect(profileDraft(state()).profileEditHeightValue).toBe('165');
});

test('a province alone and no styles leave nothing of the former choice', async () => {
  const { app, state, load } = await onDetails();
  await Promise.all([load(), hydrateProfileStyles(app)]);
  const regionSelection = toRegionSelection({ provinceCode: '310000', provinceName: '上海市' });
  editProfile(app, { regionSelection });
  changeStyles(app, []);
  await submitProfileEdit(app);
  await load();
  // The user's own style words survive the save. Names still come out empty, because an existing
  // body profile takes precedence over them, even with an empty list.
  expect(state().currentUser?.styles).not.toEqual([]);
  expect(state().dnaProfile).toMatchObject({ ...regionSelection, stylePreferenceTagIds: [] });
  expect(styleNames(state())).toEqual([]);
});

test('of the stored styles that could not be read, a save erases only one that was unticked', async () => {
  const { app, state, load, fault } = await onDetails();
  // Onboarding's word stands in for the stored 极简 and 经典.
  await updateCurrentUser({ styles: ['极简'] });
  await fault({ ...BODY, ...BUSY });
  await Promise.all([load(), hydrateProfileStyles(app)]);
  changeStyles(app, []);
  // The first change unticked 极简, and this one must not forget that: untickedStyleIds still holds
  // it, although it's no longer among the selected ids. The save then reads 极简 and 经典 from the
  // service, drops the first, keeps the second that was never shown, and adds 复古.
  changeStyles(app, resolveStyleTagIds(state().styleTags, ['复古']));
  await submitProfileEdit(app);
  await load();
  expect(state().profileEdits).toEqual({});
  expect(styleNames(state())).toEqual(['经典', '复古']);
});

test("the first body profile takes over the user's styles", async () => {
  const { app, state, load } = await onDetails('new');
  await updateCurrentUser({ nickname: '小满', gender: 2, height: 160, weight: 50, styles: ['复古'] });
  await load();
  expect(state().dnaProfile).toBeNull();
  await submitProfileEdit(app);
  // With a body profile in place, names are looked up by id, so the tags have to be in the cells
  // before styleNames can answer.
  await hydrateProfileStyles(app);
  expect(state().dnaProfile).not.toBeNull();
  expect(styleNames(state())).toEqual(['复古']);
});

// The rows stop at different checks: the nickname, the format of the birthday, and then the
// missing height and weight. An empty birthday passes, so the first row reports just the nickname,
// under its field and without a toast.
test.each([
  [' ', '', { profileEditNicknameErrorText: '请输入昵称', toastMessage: null }],
  [
    '小满',
    '1990/01/01',
    { profileEditBirthdayErrorText: '生日格式需为 yyyy-MM-dd', toastMessage: '生日格式需为 yyyy-MM-dd' },
  ],
  ['小满', '1990-01-01', { toastMessage: '请先补全身高和体重', toastVariant: 'info' }],
])(
  'nickname %j and birthday %j without a height send nothing, not even the picture',
  async (name, birthday, told) => {
    const { app, state, writes } = await onDetails('new');
    openProfileIdentityEdit(app);
    // A waiting picture shows that the checks come before the upload.
    app.cells.set({ profileEditAvatarFile: await readPhoto('user/face.jpg') });
    changeNickname(app, name);
    changeBirthday(app, birthday);
    await submitProfileEdit(app);
    expect(state()).toMatchObject({
      ...told,
      currentScreen: 'profileIdentityEdit',
      profileEditSubmitting: false,
    });
    expect(await writes()).toEqual([]);
  },
);

test('a refused save keeps the draft, and one that succeeds keeps what was changed meanwhile', async () => {
  const { app, state, load, fault, writes } = await onDetails();
  await load();
  changeNickname(app, '小满');
  // Only the write of the body profile is refused; the user's write goes out beside it and counts
  // below.
  await fault({ ...BODY, ...BUSY, method: 'PUT' });
  await submitProfileEdit(app);
  expect(state()).toMatchObject({
    toastMessage: '服务繁忙',
    profileEdits: { profileEditNicknameValue: '小满' },
  });

  const presses = [submitProfileEdit(app), submitProfileEdit(app)];
  // Made after the save took its snapshot, so 60 isn't sent and finishSave keeps it as an unsent
  // edit, while the stored weight stays 52.
  editProfile(app, { profileEditWeightValue: '60' });
  await Promise.all(presses);
  expect(state().profileEdits).toEqual({ profileEditWeightValue: '60' });
  expect(state().currentUser).toMatchObject({ nickname: '小满', weight: 52 });
  // Two writes from the refused save and two from the next one. The second press adds none.
  expect(await writes()).toHaveLength(4);
});

test('a load that began before a save does not bring the old values back', async () => {
  const { app, state, load, fault, writes } = await onDetails();
  await load();
  editProfile(app, { profileEditHeightValue: '171' });
  await fault({ ...BODY, method: 'PUT', delayMs: 300 });
  await fault({ ...BODY, data: { height: 165 }, delayMs: 900 });
  const saving = submitProfileEdit(app);
  // Waits for the save's first write, so that the load starts in the middle of the save.
  await expect.poll(() => writes()).not.toEqual([]);
  await Promise.all([load(), saving]);
  // The sent edit has left the draft by now, so 171 has to come from the saved profile.
  expect(profileDraft(state()).profileEditHeightValue).toBe('171');
});

test('a save that ends after the session leaves nothing for the next person', async () => {
  const { app, state, load, fault, writes } = await onDetails();
  await load();
  changeNickname(app, '小满');
  // The write is held until release, which lets the session end while the save is waiting for it.
  await fault({ ...BODY, method: 'PUT', held: true, data: { height: 165 } });
  const saving = submitProfileEdit(app);
  await expect.poll(() => writes()).toContain(BODY.path);
  // The user's write has finished and filled the session cache, so the reset has something to
  // clear.
  await expect.poll(() => getCachedCurrentUser()?.nickname).toBe('小满');
  await resetToScreen(app, 'authQuickLogin');
  // Released after the reset: the save resumes, finds itself no longer alive, and must return
  // before it touches the cells.
  await service.release();
  await saving;
  expect(state()).toMatchObject({
    currentUser: null,
    dnaProfile: null,
    profileEdits: {},
    toastMessage: null,
  });
  expect(getCachedCurrentUser()).toBeNull();
});

test('a failed reload keeps who is known, and its message ends with the visit', async () => {
  const { state, load, fault } = await onDetails();
  await load();
  const { currentUser, dnaProfile } = state();
  await fault({ ...USER, ...BUSY });
  // Stands for one stay on the page; aborting it below is what takes the message away.
  const visit = new AbortController();
  await load(visit.signal);
  expect(state()).toMatchObject({
    currentUser,
    dnaProfile,
    profileErrorText: '个人信息加载失败，请稍后重试',
  });
  visit.abort();
  expect(state().profileErrorText).toBeNull();
});

test('an area list that failed is asked for again, and does not keep the others away', async () => {
  const { app, state, load, fault } = await onDetails();
  await load();
  await fault({ path: '*/provinces', ...BUSY });
  await hydrateProfileAreas(app);
  expect(state()).toMatchObject({ toastMessage: '服务繁忙', toastVariant: 'info' });
  // Polled, because hydrateProfileAreas returns at the first failure while the other lists may
  // still be on their way. Keys that look like integers are listed in ascending order, whichever
  // arrives first.
  await expect.poll(() => Object.keys(state().areaLists)).toEqual(['330000', '330100']);
  await hydrateProfileAreas(app);
  expect(state().areaLists['']?.length).toBeGreaterThan(30);
});

test('a refused deactivation keeps the session; one that succeeds leaves nothing', async () => {
  const { app, state, load, fault } = await onDetails();
  await load();
  // Leaves an edit in the draft, so the comparison with the initial state also proves that it was
  // dropped.
  changeNickname(app, '小满');
  await fault({ path: '/users/cancel', ...BUSY });
  await deactivateAccount(app);
  expect(state()).toMatchObject({
    toastMessage: '服务繁忙',
    deactivating: false,
    currentScreen: 'profileDetails',
  });

  await deactivateAccount(app);
  expect(state()).toEqual({
    ...initialState(),
    currentScreen: 'authLogin',
    installCheckDone: true,
    guideSkipCountdown: 0,
    toastMessage: '账号已注销',
    toastVariant: 'success',
  });
  for (const entry of ['tokens', 'session']) {
    expect(await secureStore.read(`com.vombrelle.app.${entry}`)).toBeNull();
  }
});
