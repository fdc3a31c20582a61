import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createApp } from './app';
import { startToasts } from './toast';

beforeEach(() => vi.useFakeTimers());
afterEach(() => vi.useRealTimers());

it('each new message stays for its full time', async () => {
  const { cells, toast } = createApp();
  const stop = startToasts(cells);
  toast('一');
  await vi.advanceTimersByTimeAsync(2000);
  toast('二', 'error');
  await vi.advanceTimersByTimeAsync(2100);
  expect(cells.get()).toMatchObject({ toastMessage: '二', toastVariant: 'error' });
  await vi.advanceTimersByTimeAsync(200);
  expect(cells.get().toastMessage).toBeNull();
  stop();
});

it('nobody at a sign-in screen, or just signed out, hears that the session is over', async () => {
  const { cells, toast, navigate } = createApp();
  const stop = startToasts(cells);
  const expired = '登录状态已失效，请重新登录';

  navigate('authQuickLogin');
  toast(expired, 'error');
  expect(cells.get().toastMessage).toBeNull();

  navigate('profile');
  toast(expired, 'error');
  expect(cells.get().toastMessage).toBe(expired);
  navigate('authQuickLogin');
  await vi.advanceTimersByTimeAsync(0);
  expect(cells.get().toastMessage).toBeNull();

  navigate('profile');
  cells.set({ authExpiredMuteUntil: Date.now() + 10_000 });
  toast(expired, 'error');
  expect(cells.get().toastMessage).toBeNull();
  stop();
});
