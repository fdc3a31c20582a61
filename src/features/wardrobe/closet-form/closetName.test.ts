import { expect, test } from 'vitest';
import { isNameLengthExceeded, nameLengthMessage } from './closetName';

test.each([
  ['', false],
  ['　 ', false],
  ['夏季日常衣橱夏季日常', false],
  ['夏季日常衣橱夏季日常衣', true],
  ['  夏季日常衣橱夏季日常  ', false],
  // One other character makes it a mixed name, which may be longer.
  ['夏季日常衣橱夏季日常A', false],
  ['主卧·我的衣橱', false],
  ['Summer 12345', false],
  ['Summer 123456', true],
  ['👗👗👗👗👗👗👗👗👗👗👗👗', false],
])('%j is too long for a closet: %s', (name, tooLong) => {
  expect(isNameLengthExceeded(name)).toBe(tooLong);
});

test('the message tells the limit of the script in use', () => {
  expect(nameLengthMessage(' 夏季日常衣橱夏季日常衣 ')).toBe('最多输入10个字');
  expect(nameLengthMessage('Summer 123456')).toBe('最多输入12个字');
});
