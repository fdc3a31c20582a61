/*
 * Checks how message text is tidied, split into bold runs and pictures, and turned into speech.
 * The cases pin down exact keys and boundaries, because growing answers depend on keys that stay
 * the same.
 */
import { expect, test } from 'vitest';
import { normalizeMarkdownText, parseMarkdownText } from './markdownText';
import { parseMessageContent } from './messageSegments';
import { spokenMessage } from './spokenMessage';

// Seven hashes are no heading, and neither is a hash without a space after it, so both keep their
// marks.
test('headings, bullets and empty lines are tidied', () => {
  expect(normalizeMarkdownText('## 标题\n  - 一\n* 二\n\n\n\n####### 七\n#话题')).toBe(
    '标题\n• 一\n• 二\n\n####### 七\n#话题',
  );
});

// Keys are offsets in the tidied text: the bold span starts at 1 and is 5 long, so the next run is
// "text-6".
test.each([
  [
    '前**粗**后',
    [
      { key: 'text-0', text: '前' },
      { key: 'bold-1', text: '粗', bold: true },
      { key: 'text-6', text: '后' },
    ],
  ],
  ['还没**写完', [{ key: 'text-0', text: '还没写完' }]],
  ['', [{ key: 'text-0', text: '' }]],
])('the runs of "%s"', (text, runs) => expect(parseMarkdownText(text)).toEqual(runs));

const A = 'https://x.example/a.png';
/**
 * Writes a picture as <alt|address>, which keeps the expected segments short.
 */
const drawn = (text: string, growing?: boolean) =>
  parseMessageContent(text, growing).map((part) =>
    part.type === 'text' ? part.text : `<${part.alt ?? ''}|${part.url}>`,
  );

test.each([
  [`看![外套](${A})和${A}`, ['看', `<外套|${A}>`, '和', `<|${A}>`]],
  [`${A}?sign=1。好看`, [`<|${A}?sign=1>`, '。好看']],
  ['https://x.example/a.GIFts', ['<|https://x.example/a.GIF>', 'ts']],
  ['https://img.gifs.example/a.png', ['<|https://img.gifs.example/a.png>']],
  ['看![外套](https://x.exa', ['看']],
  ['https://x.example/a.mp4', ['https://x.example/a.mp4']],
  ['', ['']],
])('the segments of "%s"', (text, segments) => expect(drawn(text)).toEqual(segments));

test.each([`先看：${A}?sign=abcdef\n再说`, `先看：![图](${A}?sign=abcdef)再说`])(
  'a growing text names only the finished address: %s',
  (text) => {
    // Parses every prefix, as if the text came in one character at a time. An address cut short at
    // any step would show up as a second entry in the set.
    const steps = Array.from(text, (_, index) => parseMessageContent(text.slice(0, index + 1), true));
    const addresses = steps.flat().flatMap((part) => (part.type === 'image' ? part.url : []));
    expect(new Set(addresses)).toEqual(new Set([`${A}?sign=abcdef`]));
  },
);

// The first picture is named where the text shows it and not again at the end; the second has no
// name and gets the general word.
test('an answer is spoken without its marks, and with the names of its pictures', () => {
  const text = `## 今日\n**大衣**配靴\n![外套](${A})\n就好`;
  const images = [A, 'https://x.example/b.png'].map((url) => ({ key: url, url }));
  const videos = [{ key: 'v', url: 'https://x.example/c.mp4', title: '视频生成结果' }];
  expect(spokenMessage({ key: '1', variant: 'assistant', text, images, videos })).toBe(
    '今日\n大衣配靴\n外套\n就好\n图片\n视频生成结果',
  );
});
