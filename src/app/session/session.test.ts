/*
 * Tests how sessions end and start against a test service: leaving an account, a session refused
 * by the service, overlapping sign-outs and a keystore that fails at the start. Most tests sign
 * in, disturb the session, then check the screen, the cells or the secure store. Those that start
 * the coordinator stop it at the end, so it does not run on into the next test.
 */
import { expect, it, vi } from 'vitest';
import { secureStore } from '../../platform/secure-store/secureStore';
import { connectTestService } from '../../services/localService.testing';
import { getSearchHistory, setSearchHistory } from '../../services/storage/searchHistory';
import { signedInApp } from '../app.testing';
import { initialState } from '../appState';
import type { App } from '../coordinator/app';
import { completeSignIn } from '../sign-in/completeSignIn';
import { startCoordinator } from '../start';
import { resetToScreen, signOut } from './signOut';

const service = await connectTestService();

/**
 * Polls, because the screen changes only after replies have come in.
 */
const screenIs = (app: App, screen: string) => expect.poll(() => app.cells.get().currentScreen).toBe(screen);

/**
 * Opening the page is all this does; the stored tokens must then vanish without a call to signOut.
 * The poll waits for that, so the checks do not run too early.
 */
const openSignIn = async (app: App) => {
  app.navigate('authQuickLogin');
  await expect.poll(() => secureStore.read('com.vombrelle.app.tokens')).toBeNull();
};

it.each([
  { way: 'signing out', leave: signOut },
  { way: 'opening a sign-in page', leave: openSignIn },
])('$way leaves nothing of the account behind but the number and the tick', async ({ leave }) => {
  const { app, phone } = await signedInApp(service);
  const stop = startCoordinator(app);
  app.navigate('profile', { tab: 'profile' });
  // Without the loaded profile in the cells, the later comparison could not show that it is
  // cleared.
  await expect.poll(() => app.cells.get().dnaProfile).not.toBeNull();
  await setSearchHistory(['风衣']);
  app.cells.set({
    phoneValue: phone,
    agreementChecked: true,
    passwordLoginPassword: 'secret',
    showCodeInput: true,
  });

  // Stands for work under way when the account is left; it has to count as ended afterwards.
  const alive = app.begin();

  await leave(app);

  expect(alive()).toBe(false);
  // The user is taken out of both states and checked for null by itself; the rest is compared as a
  // whole. A cell that keeps a value of the old account fails the test unless it is among the
  // exceptions listed below.
  const { currentUser, ...state } = app.cells.get();
  const { currentUser: _, ...fresh } = initialState();
  expect(currentUser).toBeNull();
  expect(state).toEqual({
    ...fresh,
    phoneValue: phone,
    agreementChecked: true,
    currentScreen: 'authQuickLogin',
    installCheckDone: true,
    guideSkipCountdown: 0,
    authExpiredMuteUntil: expect.any(Number),
  });
  // The cells are not enough: these entries outlive the app's run, so they are checked in the
  // store itself.
  for (const entry of ['tokens', 'session', 'search_history']) {
    expect(await secureStore.read(`com.vombrelle.app.${entry}`)).toBeNull();
  }
  stop();
});

it('a session that the service refuses leads to sign-in, and late replies change nothing', async () => {
  const { app, phone } = await signedInApp(service);
  const stop = startCoordinator(app);
  // Let the start finish its question about the user first, so that the refusal meets the
  // profile's requests and not the start's.
  await expect.poll(() => app.cells.get().userAnswer).toBe('answered');
  const alive = app.begin('something slow');

  // The renewal is made to fail too; otherwise a fresh token could rescue the session.
  await service.control('POST', '/expire', { phone, refresh: true });
  app.navigate('profile', { tab: 'profile' });
  await screenIs(app, 'authQuickLogin');
  expect(alive()).toBe(false);
  expect(app.cells.get().toastMessage).toBeNull();
  stop();
});

// The old account's sign-out request hangs while the next account signs in. Only then is it
// answered, and what signOut does afterwards must not touch the new user.
it('a slow sign-out leaves the next account signed in', async () => {
  const { app, phone } = await signedInApp(service);
  await service.control('POST', '/faults', { phone, path: '/sessions/current', held: true });
  const next = await service.openAccount('13600000001', 'empty');
  const signedOut = signOut(app);
  await resetToScreen(app, 'authQuickLogin');
  await completeSignIn(app, next);
  await service.release();
  await signedOut;
  expect(app.cells.get().currentUser?.userId).toBe(next.userId);
});

// There is no sign-out between the two accounts here, so the new sign-in itself has to drop the
// old searches.
it('nobody finds the searches of a session that the device has lost', async () => {
  const { app } = await signedInApp(service);
  await setSearchHistory(['风衣']);
  await completeSignIn(app, await service.openAccount('13600000002', 'empty'));
  expect(getSearchHistory()).toEqual([]);
});

it('a start whose renewed token is refused as well, and late, leads to sign-in', async () => {
  const { app, phone } = await signedInApp(service);
  // Two refusals cover the first request and its repeat with the renewed token; with one, the
  // repeat could succeed.
  await service.control('POST', '/faults', { phone, path: '/users/me', status: 401, times: 2 });
  app.navigate('clothesHome');
  const stop = startCoordinator(app);
  await screenIs(app, 'authQuickLogin');
  stop();
});

// One failed read still ends on the 'ai' screen, three lead to sign-in. In both cases the stored
// tokens must survive, since an unreadable store does not mean that there is no session.
it.each([
  { reads: 1, screen: 'ai' },
  { reads: 3, screen: 'authQuickLogin' },
])('a keystore that fails $reads times at the start keeps the session', async ({ reads, screen }) => {
  const login = await service.openAccount(`1360000001${reads}`, 'demo');
  // Fresh modules imitate a new start of the app, without what earlier tests left in memory. They
  // are separate instances from those imported at the top, so the service's address has to be set
  // again.
  vi.resetModules();
  const { secureStore } = await import('../../platform/secure-store/secureStore');
  const { keyValueStore } = await import('../../platform/key-value/keyValueStore');
  const { configureService } = await import('../../services/config');
  const { updatePermissionPopupState } = await import('../../services/storage/promptFlags');
  const { createApp } = await import('../coordinator/app');
  const { startCoordinator } = await import('../start');
  configureService({ origin: service.url });
  await keyValueStore.write('vombrelle_app_install_marker', 'installed');
  await updatePermissionPopupState({ warmTipPopupShown: true });
  const entry = { username: 'auth_tokens', password: JSON.stringify(login) };
  await secureStore.write('com.vombrelle.app.tokens', entry);
  // Set up after the write, so only the start meets the failures. With reads at 3, the first three
  // calls reject and the fourth reads the store again, which the last check relies on.
  const read = vi.spyOn(secureStore, 'read');
  for (let failed = 0; failed < reads; failed++) read.mockRejectedValueOnce(new Error('keystore busy'));

  const app = createApp();
  app.cells.set({ startupFinished: true });
  const stop = startCoordinator(app);
  await screenIs(app, screen);
  // Gives work that is already queued one more turn, so that a late removal of the tokens would be
  // noticed.
  await new Promise((resolve) => setTimeout(resolve));
  expect(await secureStore.read('com.vombrelle.app.tokens')).toEqual(entry);
  stop();
});
