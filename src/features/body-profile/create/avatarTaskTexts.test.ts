/*
 * Pins down how a task's raw fields become a percentage, a title and a detail line, and which
 * field wins when several are present.
 */
import { expect, test } from 'vitest';
import { describeProgress, normalizeAvatarProgress } from './avatarTaskTexts';

// 1 is read as the whole and gives 100, while 1.5 is already a percentage and rounds to 2.
test('progress is a fraction or a percentage', () => {
  expect([0.5, 1, 1.5, 42.5, 250, -3, undefined].map((told) => normalizeAvatarProgress(told))).toEqual([
    50, 100, 2, 43, 100, 0, 0,
  ]);
});

test.each([
  [undefined, '生成中，请稍后', '处理中，请稍候'],
  [{}, '生成中，请稍后', '请稍候'],
  [{ statusText: '绘制中', elapsedSeconds: 0, queuePosition: 3 }, '绘制中', '处理中，已用0s'],
  [{ queuePosition: 3 }, '生成中，请稍后', '排队中，前面还有3个任务'],
  [{ queuePosition: 0, progress: 0.3 }, '生成中，请稍后', '进度 30%'],
  [{ status: 'error', errorCode: '502', errorMessage: '太暗', statusText: '失败' }, '太暗', '错误码 502'],
  [{ status: 'FAILED', errorCode: '0' }, '生成失败，请稍后重试', '请返回后重新发起生成'],
  [{ status: 'ready' }, '生成完成', '数字形象已生成'],
])('%j reads %s, %s', (task, title, detail) => {
  expect(describeProgress(task, undefined)).toMatchObject({ title, detail });
});
