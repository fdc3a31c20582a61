/*
 * Shows toasts in a real app on fake timers and reads them back from the cells. The first test is
 * about how long a message stays, the second about when the message of an expired session is held
 * back or taken away.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createApp } from './app';
import { startToasts } from './toast';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('each new message stays for its full time', async () => {
  const { cells, showToast } = createApp();
  const stop = startToasts(cells);
  showToast('一');
  await vi.advanceTimersByTimeAsync(2000);
  showToast('二', 'error');
  // The second toast began at 2000 ms and has 2200 ms of its own, so it is still up at 4100 and
  // gone at 4300.
  await vi.advanceTimersByTimeAsync(2100);
  expect(cells.get()).toMatchObject({ toastMessage: '二', toastVariant: 'error' });
  await vi.advanceTimersByTimeAsync(200);
  expect(cells.get().toastMessage).toBeNull();
  stop();
});

it('nobody at a sign-in screen, or just signed out, hears that the session is over', async () => {
  const { cells, showToast, navigate } = createApp();
  const stop = startToasts(cells);
  const expired = '登录状态已失效，请重新登录';

  navigate('authQuickLogin');
  showToast(expired, 'error');
  expect(cells.get().toastMessage).toBeNull();

  navigate('profile');
  showToast(expired, 'error');
  expect(cells.get().toastMessage).toBe(expired);
  navigate('authQuickLogin');
  // The clearing is done by a watch on the cells, so it gets a turn before the check.
  await vi.advanceTimersByTimeAsync(0);
  expect(cells.get().toastMessage).toBeNull();

  navigate('profile');
  // The profile isn't a sign-in screen, so here the mute alone holds the message back.
  cells.set({ authExpiredMuteUntil: Date.now() + 10_000 });
  showToast(expired, 'error');
  expect(cells.get().toastMessage).toBeNull();
  stop();
});
