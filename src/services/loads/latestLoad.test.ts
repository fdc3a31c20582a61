/*
 * Settles reads by hand, in an order of the test's choosing, to show which outcome reaches the
 * store.
 */
import { expect, test } from 'vitest';
import { createLatestLoad } from './latestLoad';

function slowLoad() {
  // One entry for each read, in the order they began, so `replies[0]` belongs to the oldest.
  const replies: { resolve(value: string): void; reject(error: Error): void }[] = [];
  const load = createLatestLoad(
    () => new Promise<string>((resolve, reject) => replies.push({ resolve, reject })),
    'idle',
  );
  return { ...load, replies, state: load.store.getState };
}

test('neither a late reply nor a late failure replaces the latest', async () => {
  const { reload, replies, state } = slowLoad();
  const runs = [reload(), reload(), reload()];
  replies[2]?.resolve('三月');
  await runs[2];
  replies[0]?.resolve('一月');
  replies[1]?.reject(new Error('超时'));
  await Promise.all(runs);
  expect(state()).toEqual({ status: 'loaded', value: '三月' });
});

test('what a write has changed outlasts an older reply, and a failed refresh', async () => {
  const { reload, refresh, update, replies, state } = slowLoad();
  const older = reload();
  // Aborts the read under way, so its reply is ignored when it comes.
  update(() => '已收藏');
  replies[0]?.resolve('未收藏');
  await older;
  const failing = refresh();
  // A refresh shows no loading over a loaded value, unlike `reload`.
  expect(state().status).toBe('loaded');
  replies[1]?.reject(new Error('超时'));
  await failing;
  expect(state()).toMatchObject({ status: 'failed', value: '已收藏' });
});
