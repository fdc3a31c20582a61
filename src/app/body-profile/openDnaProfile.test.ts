/*
 * Checks where openDnaProfile leads for each kind of reply, and that a late reply changes nothing.
 * Each test signs in an account of its own, plants the reply for that account's phone and then
 * reads the cells. The two tests about lateness start the flow without waiting, change the
 * situation and only then await it.
 */
import { expect, test } from 'vitest';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import { openDnaProfile } from './openDnaProfile';

const service = await connectTestService();

async function onProfile(reply: object) {
  const { app, phone } = await signedInApp(service, 'empty');
  app.navigate('profile');
  await service.control('POST', '/faults', { method: 'GET', path: '/ai/avatars/latest', phone, ...reply });
  return app;
}

const offered = { currentScreen: 'profile', dnaCreateModalVisible: true };

// An avatar without an id or pictures counts as none, so it leads to the offer just as null does.
// With status 400, the service's own message is shown instead of the flow's fallback text.
test.each([
  [{ data: { status: 'PENDING' } }, { currentScreen: 'dnaProfile', dnaCreateModalVisible: false }],
  [{ data: null }, offered],
  [{ data: { id: null, modelImageUrls: [] } }, offered],
  [
    { status: 400, message: '维护中' },
    { dnaCreateModalVisible: false, toastMessage: '维护中' },
  ],
])('%j leads to %j', async (reply, outcome) => {
  const app = await onProfile(reply);
  await openDnaProfile(app);
  expect(app.cells.get()).toMatchObject({ ...outcome, avatarProfileChecking: false });
});

test('a reply that comes after the session ended moves nobody', async () => {
  const app = await onProfile({ data: { status: 'READY' } });
  // Not awaited yet, so the session ends while the request is still under way.
  const opening = openDnaProfile(app);
  app.endSession();
  await opening;
  expect(app.cells.get().currentScreen).toBe('profile');
});

// Both replies are tried because each has its own effect to hold back: the first would navigate,
// the second would open the offer.
test.each([{ status: 'READY' }, null])('%j reaches nobody who has left the profile', async (data) => {
  const app = await onProfile({ data });
  const opening = openDnaProfile(app);
  app.navigate('clothesHome');
  await opening;
  expect(app.cells.get()).toMatchObject({ currentScreen: 'clothesHome', dnaCreateModalVisible: false });
});
