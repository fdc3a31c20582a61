/*
 * Checks when a load reaches its fetch function and when it gets a kept answer. The first test
 * counts the calls through a failure and two forgets; the second lets an older request finish
 * after its key was forgotten.
 */
import { expect, it } from 'vitest';
import { createLoads } from './loads';

it('asks once, again after a failure, and again after a write', async () => {
  const { load, forget } = createLoads();
  let asked = 0;
  const count = async () => {
    asked += 1;
    if (asked === 1) throw new Error('offline');
    return asked;
  };
  const both = [load(['areas', 1], count), load(['areas', 1], count)];
  expect(await Promise.allSettled(both)).toMatchObject([{ status: 'rejected' }, { status: 'rejected' }]);
  expect(await load(['areas', 1], count)).toBe(2);
  expect(await load(['areas', 1], count)).toBe(2);

  // Parts of a key are compared whole: 12 isn't 1, and 'area' isn't 'areas', so the answer 2
  // stays.
  forget(['areas', 12], ['area']);
  expect(await load(['areas', 1], count)).toBe(2);
  forget(['areas']);
  expect(await load(['areas', 1], count)).toBe(3);
});

it('a request that a write has overtaken answers only those who wait for it', async () => {
  const { load, forget } = createLoads();
  let answer = (_: string) => {};
  const before = load(['closets'], () => new Promise<string>((resolve) => (answer = resolve)));
  // The old request is still open here. Its answer goes to its own caller, and the entry of the
  // newer load stays untouched.
  forget(['closets']);
  const after = load(['closets'], async () => 'new');
  answer('old');
  expect([await before, await after, await load(['closets'], async () => 'newer')]).toEqual([
    'old',
    'new',
    'new',
  ]);
});
