/*
 * Checks that a logged error keeps its message but loses its extra fields.
 */
import { expect, it, vi } from 'vitest';
import { log } from './log';

it('tells what went wrong, but not what the service answered', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const error = Object.assign(new Error('登录失败'), { data: { accessToken: 'secret' } });
  log.warn('auth', 'refused', { error, attempt: 2 });
  expect(warn).toHaveBeenCalledWith('[auth] refused', {
    error: expect.stringContaining('登录失败'),
    attempt: 2,
  });
  // Had the error object itself been logged, its `data` would show up here; the stack text doesn't
  // hold it.
  expect(JSON.stringify(warn.mock.calls)).not.toContain('secret');
  warn.mockRestore();
});
