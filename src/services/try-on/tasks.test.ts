import { expect, test } from 'vitest';
import { resolveReferenceUrls, resolveTaskGarmentImage } from './taskPictures';
import { formatTaskTime } from './taskTime';

test.each([
  ['2024-05-01 08:05:09', '2024年5月1日 08:05'],
  ['2024-05-01T18:05', '2024年5月1日 18:05'],
  [new Date(2024, 11, 31, 23, 59).toISOString(), '2024年12月31日 23:59'],
  ['2024/05/01', '2024/05/01'],
  ['2024-13-01 08:05:09', '2024-13-01 08:05:09'],
  ['', '未知时间'],
  [undefined, '未知时间'],
])('the time %j reads %s', (time, shown) => {
  expect(formatTaskTime(time, '未知时间')).toBe(shown);
});

test.each([
  [{ imageUrl: 'large', iconUrl: 'small' }, 'large', 'small'],
  [{ imageUrl: '', iconUrl: '', coverUrl: 'cover', url: 'any' }, 'cover', 'cover'],
  [{ images: [{ url: 'first' }, { url: 'primary', isPrimary: true }] }, 'primary', 'primary'],
])('%j is shown as %s, and in a list as %s', (ref, large, small) => {
  expect(resolveTaskGarmentImage(ref)).toBe(large);
  expect(resolveReferenceUrls({ taskId: '1', garmentRefs: [{}, ref], refImageUrl: 'ref' })).toEqual([small]);
});

test('a task without pictures of garments shows what it was made from', () => {
  const task = { taskId: '1', garmentRefs: [{ garmentId: '7' }] };
  expect(resolveReferenceUrls({ ...task, refImageUrl: 'a', mainImageUrl: 'b' })).toEqual(['a', 'b']);
  expect(resolveReferenceUrls({ ...task, refImageUrl: '' })).toEqual([]);
});
