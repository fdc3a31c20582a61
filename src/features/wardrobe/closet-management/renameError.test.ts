import { expect, test } from 'vitest';
import { resolveWardrobeNameError } from './renameError';

test.each([
  [new Error('名称重复，请更换'), '衣橱名称已存在'],
  [new Error('closet name already exists'), '衣橱名称已存在'],
  [new Error('Duplicate entry'), '修改失败，请稍后重试'],
  [new Error('  '), '修改失败，请稍后重试'],
  ['已存在', '修改失败，请稍后重试'],
])('a refusal %s reads %s', (error, text) => {
  expect(resolveWardrobeNameError(error)).toBe(text);
});
