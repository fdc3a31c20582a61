/*
 * Checks a paged list against a service played by an array of ids, which tests change between or
 * during reads. Since pages are cut by position, a row that is added or deleted shifts all that
 * follow it, and most expectations are about rows that would be lost or doubled that way.
 */
import { expect, test, vi } from 'vitest';
import { createPagedList } from './pagedList';

const upTo = (last: number, first = 1) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

async function listOf(count: number) {
  const service = { ids: upTo(count) };
  const read = vi.fn(async ({ page = 1, pageSize = 10 }) => {
    const rows = service.ids.slice((page - 1) * pageSize, page * pageSize);
    // A full page claims that more follow, even when it was the last: with 10 ids the end shows
    // only on the next read.
    return { rows, hasMore: rows.length === pageSize };
  });
  const list = createPagedList({ pageSize: 10, read, idOf: (id: number) => id }, 'idle');
  const erase = (ids: number[]) => {
    // The service loses the rows before the list is told, so a read that `remove` causes finds
    // them gone.
    service.ids = service.ids.filter((id) => !ids.includes(id));
    return list.remove(ids);
  };
  await list.reload();
  return { ...list, service, read, erase, state: list.store.getState };
}

test('it reaches the last row, asks for each page once, and then no more', async () => {
  const { loadMore, read, state } = await listOf(25);
  // Two wishes at once bring one page: 20 rows, not 30.
  await Promise.all([loadMore(), loadMore()]);
  expect(state()).toMatchObject({ rows: upTo(20), hasMore: true });
  await loadMore();
  await loadMore();
  expect(state()).toMatchObject({ rows: upTo(25), hasMore: false });
  // One read in `listOf` and two for more; the last `loadMore` asks for nothing.
  expect(read).toHaveBeenCalledTimes(3);
});

test('no row is skipped after a deletion, and none shown twice after an addition', async () => {
  const { loadMore, erase, service, state } = await listOf(25);
  // Leaves 4 to 25, whose second page starts at 14: asking for that alone would skip 11 to 13.
  await erase([1, 2, 3]);
  await loadMore();
  expect(state().rows).toEqual(upTo(13, 4));
  // Pushes every row down by one, so the second page is now 13 to 22 and brings 13 again.
  service.ids.unshift(0);
  await loadMore();
  expect(state().rows).toEqual(upTo(22, 4));
});

test('deleting all that is shown brings the next rows', async () => {
  const { erase, state } = await listOf(15);
  await erase(upTo(10));
  expect(state()).toMatchObject({ status: 'loaded', rows: upTo(15, 11), hasMore: false });
});

test.each(['refresh', 'loadMore'] as const)(
  'a deletion during %s is not undone by its reply',
  async (action) => {
    const list = await listOf(25);
    await Promise.all([list[action](), list.erase([1])]);
    expect(list.state()).toMatchObject({ rows: upTo(11, 2), moreStatus: 'idle' });
  },
);

test('a deletion does not call off a refresh', async () => {
  const { refresh, erase, service, state } = await listOf(3);
  service.ids.unshift(0);
  await Promise.all([refresh(), erase([1])]);
  // The 0 proves that the refresh arrived, the missing 1 that the deletion held.
  expect(state().rows).toEqual([0, 2, 3]);
});

test('a refresh keeps the length of the list, and does not lose the wish for more', async () => {
  const { loadMore, refresh, service, state } = await listOf(45);
  await loadMore();
  // Drops 1 from the service, so the 20 refreshed rows are 2 to 21, and the page after them ends
  // at 31.
  service.ids.shift();
  const refreshed = refresh();
  expect(state()).toMatchObject({ status: 'loaded', rows: upTo(20) });
  await Promise.all([refreshed, loadMore()]);
  expect(state().rows).toEqual(upTo(31, 2));
});

test('a failed page keeps the rows, is not the end, and can be tried again', async () => {
  const { loadMore, read, state } = await listOf(15);
  read.mockRejectedValueOnce(new Error('超时'));
  await loadMore();
  expect(state()).toMatchObject({ status: 'loaded', moreStatus: 'failed', rows: upTo(10), hasMore: true });
  await loadMore();
  expect(state()).toMatchObject({ moreStatus: 'idle', rows: upTo(15), error: undefined });
});

test('a service that ignores the page number ends the list', async () => {
  const { loadMore, read, state } = await listOf(10);
  // The same ten rows come back with a promise of more; without a new row among them the list has
  // to end.
  read.mockResolvedValue({ rows: upTo(10), hasMore: true });
  await loadMore();
  expect(state()).toMatchObject({ rows: upTo(10), hasMore: false });
});
