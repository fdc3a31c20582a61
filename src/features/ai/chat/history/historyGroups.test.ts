import { expect, test } from 'vitest';
import { groupHistory } from './historyGroups';

test('the known times come first, and other labels in Chinese order', () => {
  const items = ['去年', '最近1年', '更早', '当天', '最近1年'].map((group, index) => ({
    key: String(index),
    group,
    title: '',
    sessionId: '',
  }));
  expect(groupHistory(items).map(({ label, items }) => `${label} ${items.map(({ key }) => key)}`)).toEqual([
    '当天 3',
    '最近1年 1,4',
    '更早 2',
    '去年 0',
  ]);
});
