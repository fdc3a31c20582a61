/*
 * Checks that picture and video questions are written as exact text, that a video question is read
 * back with its fields intact, and which texts count as a question at all.
 */
import { expect, test } from 'vitest';
import {
  DEFAULT_PICTURE_PROMPT,
  formatImageCreatorQuestion,
  formatVideoCreatorQuestion,
  parseCreatorQuestion,
} from './creatorQuestion';

// The whole string is compared, so the order of the keys counts too. Spaces around an address and
// its query part are expected to go, and a missing `refImageUrl` leaves no key behind.
test('a picture question names bare addresses, and has a prompt in any case', () => {
  expect(formatImageCreatorQuestion({ mainImageUrl: ' http://a?x=1 ', prompt: ' ' })).toBe(
    `{"mainImageUrl":"http://a","prompt":"${DEFAULT_PICTURE_PROMPT}"}`,
  );
  expect(formatImageCreatorQuestion({ mainImageUrl: 'a', refImageUrl: 'b?x', prompt: '海边' })).toBe(
    '{"mainImageUrl":"a","refImageUrl":"b","prompt":"海边"}',
  );
});

// Single quotes enclose the fields, so one inside the prompt becomes ’ and one inside the address
// %27.
test.each([
  ["it's 转身", 'it’s 转身'],
  ['', ''],
  ['注意 duration:', '注意 duration:'],
])('a video question with the prompt "%s" is read back', (typed, prompt) => {
  const question = formatVideoCreatorQuestion({
    fileUrl: "http://a'b?x",
    prompt: typed,
    ratio: '1:1',
    duration: '5s',
  });
  expect(question).toBe(
    `帮我生成视频：prompt：'${prompt}',fileUrl：'http://a%27b',ratio:'1:1',duration:'5s'`,
  );
  expect(parseCreatorQuestion(question)).toEqual({
    type: 'video',
    mainImageUrl: 'http://a%27b',
    ratio: '1:1',
    duration: '5s',
    prompt,
  });
});

// A field of the wrong type is dropped, while a video without ratio and duration is refused.
test.each([
  ['{"mainImageUrl":"","prompt":"","refImageUrl":5}', { mainImageUrl: '', prompt: '' }],
  [
    '{"type":"video","ratio":"1:1","duration":"5s","prompt":"","scene":"海边"}',
    { type: 'video', ratio: '1:1', duration: '5s', prompt: '', scene: '海边' },
  ],
  ['{"type":"video","mainImageUrl":"a","prompt":"b"}', undefined],
  ['帮我生成视频好吗', undefined],
  ['null', undefined],
  ['{半句', undefined],
])('reads %s', (text, payload) => expect(parseCreatorQuestion(text)).toEqual(payload));
