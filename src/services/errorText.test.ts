/*
 * Pins down which errors speak for themselves and which give way to the fallback.
 */
import { expect, it } from 'vitest';
import { resolveErrorText } from './errorText';
import { HttpError } from './http/errors';

const FALLBACK = '保存失败，请稍后重试';

// The TypeError quoting 今天 shows that the error's kind is checked before its language.
it.each([
  [new HttpError('Closet name exists'), 'Closet name exists'],
  [new Error('未获取到图片地址'), '未获取到图片地址'],
  [new HttpError(''), FALLBACK],
  [new TypeError('n.name?.trim is not a function'), FALLBACK],
  [new TypeError("Cannot read properties of undefined (reading '今天')"), FALLBACK],
  [new Error('The preview is gone'), FALLBACK],
  ['出错了', FALLBACK],
])('%s is told as %s', (error, text) => {
  expect(resolveErrorText(error, FALLBACK)).toBe(text);
});
