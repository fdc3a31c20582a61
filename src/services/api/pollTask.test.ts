/*
 * Runs pollTask and sleep on a fake clock, so that waits of seconds pass at once and times can be
 * checked exactly. The helper task supplies the replies. A test with waits starts the poll, lets
 * the timers run and only then awaits the outcome, since the fake timers don't move by themselves.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { isStatusIn, pollTask, sleep } from './pollTask';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/** Answers with the statuses in turn, the last one for good. */
function task(...statuses: string[]) {
  // The call under way is already counted, so the first one reads index 0.
  const read = vi.fn(async () => statuses[read.mock.calls.length - 1] ?? statuses.at(-1));
  return {
    read,
    isFinished: (status?: string) => status === 'DONE',
    timeoutMs: 10_000,
    timeoutMessage: '超时',
  };
}

it('reports every reply and ends with the finished one', async () => {
  const onPoll = vi.fn();
  const start = Date.now();
  const poll = pollTask(task('PENDING', 'RUNNING', 'DONE'), { intervalMs: 700, onPoll });
  await vi.runAllTimersAsync();
  expect(await poll).toBe('DONE');
  expect(onPoll.mock.calls.flat()).toEqual(['PENDING', 'RUNNING', 'DONE']);
  expect(Date.now() - start).toBe(1400);
});

it('gives up on the first unfinished answer after the time is over', async () => {
  const pending = task('PENDING');
  const poll = pollTask(pending);
  // Attached before the timers run, or the rejection would come while nothing handles it.
  const outcome = expect(poll).rejects.toThrow('超时');
  await vi.runAllTimersAsync();
  await outcome;
  // Asked at 0, 2, 4, 6, 8 and 10 seconds; only the last was asked when the 10 seconds were over.
  expect(pending.read).toHaveBeenCalledTimes(6);
});

it.each([
  ['in a wait', 'DONE', 'DONE'],
  ['in a request', 'DONE', 'DONE'],
  ['in a wait', 'RUNNING', '超时'],
])('asks once more when the app was in the background %s: %s', async (when, status, outcome) => {
  const slow = task('RUNNING', status);
  const poll = pollTask(slow).catch((error: Error) => error.message);
  // Lets the first reply in, so that the clock jumps during the wait. Otherwise it jumps while the
  // request is out. Either way the second question is asked after the limit, and its answer
  // decides.
  if (when === 'in a wait') await vi.advanceTimersByTimeAsync(1);
  // The clock goes on, and no timer fires.
  vi.setSystemTime(Date.now() + 60_000);
  await vi.runAllTimersAsync();
  expect(await poll).toBe(outcome);
  expect(slow.read).toHaveBeenCalledTimes(2);
});

it('ends with the first request that fails', async () => {
  const failing = { ...task(), read: vi.fn().mockRejectedValue(new Error('网络请求失败')) };
  await expect(pollTask(failing)).rejects.toThrow('网络请求失败');
  expect(failing.read).toHaveBeenCalledOnce();
});

it('is cancelled in its waits only', async () => {
  const cancelled = AbortSignal.abort();
  expect(await pollTask(task('DONE'), { signal: cancelled })).toBe('DONE');
  const pending = task('PENDING');
  await expect(pollTask(pending, { signal: cancelled })).rejects.toThrow('轮询已取消');
  expect(pending.read).toHaveBeenCalledOnce();
  // With the limit reached and the signal aborted, the cancelling wins.
  await expect(pollTask(pending, { signal: cancelled, timeoutMs: 0 })).rejects.toThrow('轮询已取消');

  const controller = new AbortController();
  const wait = sleep(5000, controller.signal);
  controller.abort();
  await expect(wait).rejects.toThrow('轮询已取消');
  // The abort has to clear the 5-second timer, too.
  expect(vi.getTimerCount()).toBe(0);
});

it('knows a status in either case, and nothing else', () => {
  const statuses = new Set(['DONE']);
  expect(
    ['done', 'DONE', ' DONE', '', null, undefined].map((status) => isStatusIn(statuses, status)),
  ).toEqual([true, true, false, false, false, false]);
});
