/*
 * Checks that work begun under one account leaves no trace in the next. Each case prepares a flow
 * and, in most of them, a reply that the test service holds back. The shared test starts the flow,
 * changes the account while it is waiting, then releases the reply and lets the flow finish. After
 * the change there may be no new request except for the weather, no changed cell and no alert.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { createBodyProfile } from '../../features/body-profile/metrics/bodyProfile';
import { generateTryon } from '../../features/body-profile/try-on/generateTryon';
import { createDayActions } from '../../features/community/calendar/week/actions/dayActions';
import { createRegionPicks } from '../../features/community/calendar/week/places/regionPicks';
import type { WeekLogDay } from '../../features/community/calendar/week/weekDays';
import { alerts } from '../../platform/alerts/alerts';
import { readPhoto } from '../../services/api/pictures.testing';
import { updateWardrobeGarment } from '../../services/api/wardrobe';
import { connectTestService } from '../../services/localService.testing';
import { bootstrapCurrentUser, saveLoginSession } from '../../services/session';
import { submitSetPassword } from '../account/accountPassword';
import { enterNewPhoneCode } from '../account/phoneChange';
import { loadAiSessionHistory, startNewAiChat } from '../ai/chatSessions';
import { sendAiMessage } from '../ai/chatTurn';
import { signedInApp } from '../app.testing';
import { loadClosets } from '../closets/loadClosets';
import type { App } from '../coordinator/app';
import { uploadWardrobeGarmentWithRetry } from '../garment-capture/garmentImport';
import { changeOnboardingPhoto } from '../onboarding/onboarding';
import { copyOutfitToDay } from '../outfits/outfitRecord';
import { confirmOutfitForDate, saveOutfitEntry } from '../outfits/saveOutfit';
import { deactivateAccount } from '../profile/deactivation';
import { submitProfileEdit } from '../profile/profileSave';
import { confirmMyPhoto } from '../try-on/myPhoto';
import { startTryOn } from '../try-on/startTryOn';
import { submitClosetForm } from '../wardrobe/closetForm';
import { confirmBatchDelete } from '../wardrobe/garmentSelection';
import { resetToScreen } from './signOut';

// The device's position is refused at once, so no case waits for a real one.
vi.mock('../../services/device/deviceLocation', () => ({
  getDeviceLocation: () => Promise.reject(new Error('refused')),
}));

/**
 * One service serves all the cases, so the faults and the request log are kept apart by phone
 * number.
 */
const service = await connectTestService();
const photo = await readPhoto('user/face.jpg');

const OUTFITS = '/calendar_new/outfits';
const DAY = '2031-05-20';
const OUTFIT = { id: 1, imageUrl: 'http://shop.example/outfit.png' };
const COAT = 'http://shop.example/coat.png';

/**
 * Used in two ways: as an order to the service for its next reply, and as the shape of an entry in
 * its request log.
 */
type Fault = { method: string; path: string; status?: number; data?: unknown };

interface Case {
  /** The reply that comes after the change of account. Without one, the flow is waiting for the device. */
  held?: Fault;
  /** Ends with what starts the flow. */
  prepare(app: App, fault: (fault: Fault) => Promise<unknown>): Promise<Start> | Start;
}
/**
 * Kept apart from prepare so that the held reply can be ordered between the two, after the
 * preparing requests are through.
 */
type Start = () => Promise<unknown>;

const cases: Record<string, Case> = {
  'a new password': {
    held: { method: 'POST', path: '/sms/verifications/verify', data: {} },
    // Both password cells get the same text, so a mismatch cannot end the flow before it asks for
    // the verification.
    prepare(app) {
      const password = 'sunny2031';
      app.cells.set({
        accountPasswordCode: '123456',
        accountNewPassword: password,
        accountConfirmPassword: password,
      });
      return () => submitSetPassword(app);
    },
  },
  'a new phone number': {
    held: { method: 'PUT', path: '/users/me', data: {} },
    // The code check gets its own successful reply first. Without it the flow might not reach the
    // PUT that is held.
    async prepare(app, fault) {
      await fault({ method: 'POST', path: '/sms/verifications/verify', data: {} });
      app.cells.set({ phoneChangeOldVerified: true, phoneChangeNewPhone: '13500000000' });
      return () => enterNewPhoneCode(app, '123456');
    },
  },
  'the deletion of the account': {
    held: { method: 'DELETE', path: '/users/cancel', data: {} },
    prepare: (app) => () => deactivateAccount(app),
  },
  'personal data with a new picture': {
    held: { method: 'POST', path: '/users/me/avatar' },
    prepare(app) {
      app.cells.set({ profileEditAvatarFile: photo });
      return () => submitProfileEdit(app);
    },
  },
  "onboarding's photo": {
    // Nothing is held here: the resolved promise plays the picker. Its callback runs only after
    // the current synchronous code, and by then the test has already begun the account change.
    prepare(app) {
      app.navigate('onboardingPhotoUpload');
      return () => Promise.resolve(photo).then((picked) => changeOnboardingPhoto(app, picked));
    },
  },
  "the chat's history": {
    held: {
      method: 'GET',
      path: '/aigc/session/history',
      data: { 当天: [{ sessionId: 'a', title: '约会' }] },
    },
    prepare: (app) => () => loadAiSessionHistory(app),
  },
  'a new chat': {
    held: { method: 'POST', path: '/aigc/session' },
    prepare: (app) => () => startNewAiChat(app),
  },
  'a first question': {
    held: { method: 'PUT', path: '/aigc/session' },
    prepare: (app) => () => sendAiMessage(app, '谢谢'),
  },
  'a try-on of the try-on page': {
    held: { method: 'GET', path: '/ai/avatars/latest' },
    prepare: (app) => () => startTryOn(app, { garmentImageUrls: [COAT], feedbackMessage: '已发起试穿' }),
  },
  'an avatar of a photo': {
    held: { method: 'POST', path: '/users/me/avatar' },
    prepare(app) {
      app.cells.set({ capturedPhoto: photo });
      return () => confirmMyPhoto(app);
    },
  },
  // These two screens abort their signal when they go, as they do at the end of a session.
  'a try-on of the stage': {
    held: { method: 'POST', path: '/ai/tryon/tasks', data: { taskId: 'a' } },
    prepare: (app) => () =>
      generateTryon({ faceImageUrl: COAT, garmentImageUrls: [COAT] }, app.begin().signal, () => {}),
  },
  'the body profile': {
    held: { method: 'GET', path: '/users/me/dna-profile' },
    prepare: (app) => () => createBodyProfile().save(app.begin().signal),
  },
  "a closet's new name and cover": {
    held: { method: 'PUT', path: '/wardrobe_new/space' },
    // The closets are loaded first, under the old account, and the form is then put into its
    // editing state with a new cover.
    async prepare(app) {
      await loadClosets(app);
      app.cells.set({ currentScreen: 'clothesWardrobeAdd', closetFormEditing: true, closetCoverFile: photo });
      return () => submitClosetForm(app, '夏天');
    },
  },
  'the deletion of garments': {
    held: { method: 'DELETE', path: '/wardrobe_new/garments/101' },
    prepare(app) {
      app.cells.set({ batchDeleteRequest: { visible: true, garmentIds: [101], outfitIds: [] } });
      return () => confirmBatchDelete(app);
    },
  },
  'a change to a garment whose owner has to be asked for': {
    held: { method: 'GET', path: '/users/me' },
    // The flow may reject once its account is gone. The catch keeps that from failing the test,
    // which judges only requests, cells and alerts.
    prepare: () => () => updateWardrobeGarment({ id: 101, name: '风衣' }).catch(() => {}),
  },
  "a photo's first upload": {
    prepare: () => () => uploadWardrobeGarmentWithRetry(photo, 'camera').catch(() => {}),
  },
  "a photo's second upload": {
    held: { method: 'POST', path: '/wardrobe_new/imports/addGarments', status: 503 },
    // The first upload is answered with 503, but only after the account has changed. A retry at
    // that point would show up among the recorded requests.
    prepare: () => () => uploadWardrobeGarmentWithRetry(photo, 'camera').catch(() => {}),
  },
  'an outfit whose picture is being measured': {
    // No reply is held, so the account changes while the flow is still at work on the picture
    // itself. The next case starts the same way but gets as far as the upload.
    prepare(app) {
      app.cells.set({ renderedFile: photo });
      return () => saveOutfitEntry(app);
    },
  },
  'an outfit whose picture is being uploaded': {
    held: { method: 'POST', path: `${OUTFITS}/upload` },
    prepare(app) {
      app.cells.set({ renderedFile: photo });
      return () => saveOutfitEntry(app);
    },
  },
  'a created outfit for a day': {
    held: { method: 'GET', path: `${OUTFITS}/by-date`, data: [] },
    prepare: (app) => () => confirmOutfitForDate(app, OUTFIT),
  },
  'the second try at a copy of an outfit': {
    held: { method: 'GET', path: `${OUTFITS}/by-date` },
    // The first copy runs into a 503 on its POST and ends within prepare. The returned second copy
    // then meets the held GET by date, which is ordered only after prepare and so cannot stop the
    // first.
    async prepare(app, fault) {
      app.navigate('communityOutfitRecord');
      const copy = () => copyOutfitToDay(app, OUTFIT, DAY, () => {});
      await fault({ method: 'POST', path: OUTFITS, status: 503 });
      await copy();
      return copy;
    },
  },
  "the second try at the week's replacement": {
    held: { method: 'GET', path: `${OUTFITS}/by-date` },
    // Same pattern as the copy above, for the week's own actions: choose the day, let one
    // replacement fail, then hand back the second.
    async prepare(_app, fault) {
      const actions = createDayActions({ changeDays() {}, onDeleted() {} });
      await actions.handleDayAction('replace', { date: DAY } as WeekLogDay);
      const replace = () => actions.confirmReplace(OUTFIT, undefined);
      await fault({ method: 'POST', path: OUTFITS, status: 503 });
      await replace();
      return replace;
    },
  },
  'a new place': {
    held: { method: 'GET', path: `${OUTFITS}/weather/location-id` },
    // All three levels are picked beforehand, so confirmRegion has a complete place and goes on to
    // ask for its location id.
    prepare() {
      const { store, confirmRegion } = createRegionPicks();
      const area = (code: string, name: string) => ({ code, name });
      store.setState({
        province: area('330000', '浙江省'),
        city: area('330100', '杭州市'),
        district: area('330106', '西湖区'),
      });
      return confirmRegion;
    },
  },
};

/**
 * Raised before use, so the first case gets 13600000001 and each later one the next number; no two
 * cases share a next account.
 */
let nextPhone = 13_600_000_000;

// The order matters throughout: prepare, hold, start, wait for the request, change the account,
// release, and only then compare.
test.each(Object.entries(cases))('%s stays out of the next account', async (_name, { held, prepare }) => {
  const next = await service.openAccount(String(++nextPhone), 'demo');
  const { app, phone } = await signedInApp(service);
  app.cells.set({ currentUser: await bootstrapCurrentUser() });
  // Ties each fault to the old account's number, so the next account's requests are not held or
  // refused by it.
  const fault = (details: object) => service.control('POST', '/faults', { phone, ...details });
  // Status 0 marks a request that has come in but has no reply yet. For a case without a held
  // reply nothing matches, and the list is not polled.
  const unanswered = async () =>
    (await service.control('GET', `/requests?phone=${phone}`)).filter(
      ({ method, path, status }: Fault) => method === held?.method && path === held.path && status === 0,
    );
  onTestFinished(() => void vi.restoreAllMocks());

  const start = await prepare(app, fault);
  if (held) await fault({ ...held, held: true });
  const flow = start();
  // Wait until the request has really reached the service. If the account changed earlier, the
  // flow might stop before sending it, and the late reply would go untested.
  if (held) await expect.poll(unanswered).not.toEqual([]);

  // Both change the session at once, so no step of the flow falls between the two accounts.
  const changed = Promise.all([resetToScreen(app, 'authQuickLogin'), saveLoginSession(next)]);
  // Taken in the same turn as the change, before anything is awaited. It holds the state just
  // after the synchronous part of the reset, so whatever the old flow writes later makes the
  // comparison below fail.
  const cells = app.cells.get();
  // The spy still lets requests through and counts only those from here on, so the flow's earlier
  // requests do not matter. The alert is replaced altogether.
  const fetches = vi.spyOn(globalThis, 'fetch');
  const alert = vi.spyOn(alerts, 'show').mockImplementation(() => {});
  // The new session is complete before the old reply arrives. The release has to come before
  // waiting for the flow, which could otherwise hang on the held reply.
  await changed;
  await service.release();
  await flow;

  const requests = fetches.mock.calls.map(([url, options]) => `${options?.method} ${url}`);
  // The weather is the same for everyone.
  expect(requests.filter((call) => call.includes('/api/') && !/^GET .*\/weather/.test(call))).toEqual([]);
  expect(app.cells.get()).toEqual(cells);
  expect(alert).not.toHaveBeenCalled();
});
