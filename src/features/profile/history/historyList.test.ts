/*
 * Checks that a failed read leaves the rows already there: one row with status `failed` must give
 * one card and a foot that is `failed`.
 */
import { expect, test } from 'vitest';
import { historyList } from './historyList';

test('what could not be read again stays, above the failure and its retry', () => {
  const pages = { status: 'failed', moreStatus: 'idle', rows: ['外套'], hasMore: false } as const;
  const list = historyList(
    'single',
    { ...pages, rows: [...pages.rows], reload() {}, loadMore() {} },
    (label) => ({ key: label, label, uri: undefined, onPress() {} }),
  );
  expect(list).toMatchObject({ cards: [{ label: '外套' }], foot: { is: 'failed' } });
});
