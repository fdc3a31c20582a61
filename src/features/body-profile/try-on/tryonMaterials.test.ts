/*
 * Checks how chosen items become the request of a try-on, what is refused and in which words,
 * where a preselected garment lands in the list, and the texts of the status pill. It all runs on
 * plain values, without a screen or a network.
 */
import { expect, test } from 'vitest';
import { describeAvatar, formatProgress } from './stageStatus';
import {
  buildSubmitRequest,
  createGarmentItem,
  createInitialSelectedGarmentItem,
  createOutfitItem,
  findGarmentProblem,
  findOutfitProblem,
  withInitialItem,
} from './tryonMaterials';

const garment = (id: number, imageUrl = `${id}.jpg`) =>
  createGarmentItem({ id, imageUrl, cutoutImageUrl: '' });

// In the third case the garments give 3 and 5 and the text adds 7, as the repeated 5 counts once.
// In the last, an id becomes a number only if that number prints as the same text: 012 would print
// as 12, 1e3 as 1000 and 9007199254740993 as 9007199254740992, so all three stay text.
test.each([
  [[garment(1)], { garmentIds: [1], garmentImageUrl: '1.jpg' }],
  [[garment(2, 'a'), garment(1, 'a')], { garmentIds: [2, 1], garmentImageUrls: ['a', 'a'] }],
  [
    [
      createOutfitItem({
        id: 9,
        imageUrl: '',
        coverImageUrl: 'c',
        garments: [{ garmentId: '3' }, { id: '5' }],
        garmentIds: '5, 7,',
      }),
    ],
    { garmentIds: [3, 5, 7], garmentImageUrl: 'c' },
  ],
  [
    [createOutfitItem({ id: 9, imageUrl: 'o', garmentIds: '12,012,1e3,abc,9007199254740993' })],
    { garmentIds: [12, '012', '1e3', 'abc', '9007199254740993'], garmentImageUrl: 'o' },
  ],
])('what is sent, case %#', (items, sent) => {
  expect(buildSubmitRequest(items, 'face')).toEqual({ body: { faceImageUrl: 'face', ...sent } });
});

test('what cannot be tried on says why', () => {
  const five = [1, 2, 3, 4, 5].map((id) => garment(id));
  expect(findGarmentProblem(garment(6), five)).toBe('最多选择五件单品');
  expect(findGarmentProblem(garment(6), five.slice(1))).toBeUndefined();
  expect(findGarmentProblem(garment(6, ''), [])).toBe('当前单品缺少可试穿素材');
  expect(findOutfitProblem(createOutfitItem({ id: 1, garmentIds: '1' }))).toBe('当前套装缺少可试穿素材');
  expect(findOutfitProblem(createOutfitItem({ id: 1, imageUrl: 'o' }))).toBe('当前套装缺少衣物 ID');
  expect(buildSubmitRequest(five, null)).toEqual({ problem: '未获取到数字形象图片，请稍后重试' });
});

// The last two columns are the index of the garment and the length of the list. A first page holds
// 20 of the 30, so garment 25 is moved to the front and the length stays. Garment 99 is new and
// adds a cell, unless it shares the picture of garment 4 and takes over that cell.
test.each([
  ['on the first page', 3, '3.jpg', 3, 30],
  ['on a later page', 25, '25.jpg', 0, 30],
  ['on no page yet', 99, '99.jpg', 0, 31],
  ['with the picture of another', 99, '4.jpg', 4, 30],
  ['with a blank picture', 99, ' ', -1, 30],
])('a preselected garment %s', (_case, id, imageUrl, place, cells) => {
  const initial = createInitialSelectedGarmentItem({ id, imageUrl, previewUrl: '' });
  const shown = withInitialItem(
    Array.from({ length: 30 }, (_, index) => garment(index)),
    initial,
  );
  expect(shown.findIndex((item) => item.id === `garment-${id}`)).toBe(place);
  expect(shown).toHaveLength(cells);
});

test('the pill tells a whole percentage, and how the avatar stands', () => {
  const texts = [42.5, 130, -3, undefined].map((progress) => formatProgress({ taskId: '1', progress }));
  expect(texts).toEqual(['生成进度：43%', '生成进度：100%', '生成进度：0%', undefined]);
  expect(describeAvatar('loaded', { status: 'pending' })).toBe('数字形象生成中');
  expect(describeAvatar('failed', { status: 'READY' })).toBe('数字形象获取失败');
  expect(describeAvatar('loaded', { status: 'READY' })).toBeUndefined();
});
