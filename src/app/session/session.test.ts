import { afterAll, beforeAll, expect, it, vi } from 'vitest';
import type { TestService } from '../../../local-service/testing';
import { secureStore } from '../../platform/secure-store/secureStore';
import { setSearchHistory } from '../../services/storage/searchHistory';
import { signedInApp, startAppService } from '../app.testing';
import { initialState } from '../appState';
import type { App } from '../coordinator/app';
import { startCoordinator } from '../start';
import { signOut } from './signOut';

let service: TestService;
beforeAll(async () => {
  service = await startAppService();
});
afterAll(() => service.close());

const screenIs = (app: App, screen: string) =>
  vi.waitFor(() => expect(app.cells.get().currentScreen).toBe(screen));

it('signing out leaves nothing of the account behind but the number and the tick', async () => {
  const { app, phone } = await signedInApp(service);
  const stop = startCoordinator(app);
  app.navigate('profile', { tab: 'profile' });
  await vi.waitFor(() => expect(app.cells.get().suggestionText).toContain('当前已使用'));
  await setSearchHistory(['风衣']);
  app.cells.set({
    phoneValue: phone,
    agreementChecked: true,
    passwordLoginPassword: 'secret',
    showCodeInput: true,
  });

  await signOut(app);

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
  for (const entry of ['tokens', 'session', 'search_history']) {
    expect(await secureStore.read(`com.vombrelle.app.${entry}`)).toBeNull();
  }
  stop();
});

it('a session that the service refuses leads to sign-in, and late replies change nothing', async () => {
  const { app, phone } = await signedInApp(service);
  const stop = startCoordinator(app);
  await vi.waitFor(() => expect(app.cells.get().userAnswer).toBe('answered'));
  const alive = app.begin('something slow');

  await service.control('POST', '/expire', { phone, refresh: true });
  app.navigate('profile', { tab: 'profile' });
  await screenIs(app, 'authQuickLogin');
  expect(alive()).toBe(false);
  expect(app.cells.get().toastMessage).toBeNull();
  stop();
});
