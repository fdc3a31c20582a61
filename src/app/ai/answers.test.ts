/*
 * Checks how an AI answer reaches the chat: typed out in slices, given its pictures and videos,
 * and later merged with what the service stored. The typing tests run on fake timers, so their
 * times are exact. The others call plain functions on hand-made records.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { AiMessage } from '../../features/ai/chat/aiMessage';
import { attachResources } from './attachments';
import {
  mapAigcSessionDetailToAiMessages,
  mergeStoredMessages,
  shouldPollAigcVideoSessionDetail,
} from './storedMessages';
import { createTypingQueue } from './typingQueue';

afterEach(() => vi.useRealTimers());

/**
 * The fake clock is set before the queue exists, so Date.now and the queue's timers move together.
 */
function startTyping() {
  vi.useFakeTimers();
  const slices: string[] = [];
  const run = new AbortController();
  return { slices, run, queue: createTypingQueue((slice) => slices.push(slice), run.signal) };
}

test('a backlog is typed faster, a slice every 24 ms', async () => {
  const { slices, queue } = startTyping();
  const start = Date.now();
  queue.add('衣'.repeat(30));
  const took = queue.drained().then(() => Date.now() - start);
  await vi.runAllTimersAsync();
  // Thirty characters go out as 4 + 4 + 11 × 2, which makes 13 slices. The queue counts as drained
  // 24 ms after the last one, hence 13 × 24 = 312 ms.
  expect(slices.map(({ length }) => length)).toEqual([4, 4, ...Array(11).fill(2)]);
  expect(await took).toBe(13 * 24);
});

test('an emoji is never halved, even when it arrives in halves', () => {
  const { slices, queue } = startTyping();
  // The first piece ends in the first half of a surrogate pair. That half has to wait, even with
  // all timers run, until the second piece completes it.
  for (const piece of ['好👗\uD83D', '\uDC60']) {
    queue.add(piece);
    vi.runAllTimers();
  }
  expect(slices).toEqual(['好', '👗', '👠']);
});

test('a stop drops what waits', async () => {
  const { slices, run, queue } = startTyping();
  queue.add('一二三四五六');
  // Moving the clock by nothing runs the timer that is already due, which types two of the six
  // characters. The wait for drained starts before the stop, to show that a stop ends it too.
  vi.advanceTimersByTime(0);
  const drained = queue.drained();
  run.abort();
  await drained;
  vi.runAllTimers();
  expect(slices).toEqual(['一二']);
});

test('results become attachments, once, unless the text draws them', () => {
  const text = 'http://x/drawn.png 和 http://x/a.MP4?s=1 。';
  // The cases are an address with spaces around it, a video known by its file ending alone, a key
  // that merely resembles VIDEO_URL and so gives a picture, a picture the text already draws, and
  // a value that is no address.
  const resources = {
    VIDEO_URL_1: ' https://x/v ',
    clip: 'http://x/a.MP4?s=1',
    imageUrl1: 'http://x/b',
    VIDEO_URLS: 'http://x/c.png',
    drawn: 'http://x/drawn.png',
    note: 'a.mp4',
  };
  // The second call gets the result of the first, so a missing check for held addresses would show
  // up as doubled entries.
  const once = attachResources({ key: 'a', text, variant: 'assistant', isPairing: true }, resources);
  expect(attachResources(once, resources)).toMatchObject({
    isPairing: false,
    videos: [
      { url: 'https://x/v', title: '视频生成结果' },
      { url: 'http://x/a.MP4?s=1', title: 'clip' },
    ],
    images: [
      { url: 'http://x/b', alt: '穿搭效果图' },
      { url: 'http://x/c.png', alt: undefined },
    ],
  });
});

const asked = (content: string) => ({ type: 'USER', content });
const answered = (content: string, params?: Record<string, string>) => ({
  type: 'ASSISTANT',
  content,
  params,
});

// A video is pending when the latest answer speaks of waiting, has no video address, and follows a
// request to make one. The request may be a question of its own or stand in the answer's params.
// In the fourth case an earlier video is done and the later one still counts.
test.each([
  [[asked('帮我生成视频：…'), answered('预计等待 1-5 分钟')], true],
  [[answered('视频正在生成中', { USER_RECORD_1: '帮我生成视频' })], true],
  [[asked('帮我生成视频：…'), answered('视频正在生成中', { VIDEO_URL: 'http://x/v' })], false],
  [
    [
      asked('帮我生成视频：…'),
      answered('视频正在生成中', { VIDEO_URL: 'http://x/v' }),
      asked('帮我生成视频：…'),
      answered('视频正在生成中'),
    ],
    true,
  ],
  [[asked('视频呢'), answered('视频正在生成中')], false],
])('a video is pending in %j: %s', (records, pending) => {
  expect(shouldPollAigcVideoSessionDetail(records)).toBe(pending);
});

test('stored messages keep the pictures and the refused questions of the shown ones', () => {
  const images = [{ key: 'image', url: 'http://x/look' }];
  const live = (id: number, question: string, answer: Partial<AiMessage>): AiMessage[] => [
    { key: `user-${id}`, variant: 'user', text: question },
    { key: `assistant-${id}`, variant: 'assistant', text: '', ...answer },
  ];
  // The second turn was refused, so the service has no record of it.
  const shown = [
    ...live(1, '穿什么', { text: '这', images }),
    ...live(2, '被拒绝的', { text: '请求失败' }),
    ...live(3, '视频', { text: '生成中' }),
  ];
  // The same question is stored twice, first with an empty answer. The shown turn has to pair with
  // the later one, which leaves the earlier under its stored key s-0. The video key s-5 shows that
  // the system record is not counted and the empty answer is.
  const stored = mapAigcSessionDetailToAiMessages('s', [
    { type: 'SYSTEM', content: '设定' },
    asked('穿什么'),
    answered(''),
    asked('穿什么'),
    answered('这一身'),
    asked('视频'),
    answered('好了', { VIDEO_URL: 'http://x/v' }),
  ]);
  expect(mergeStoredMessages(shown, stored)).toMatchObject([
    { key: 's-0', text: '穿什么' },
    { key: 'user-1' },
    { key: 'assistant-1', text: '这一身', images },
    { text: '被拒绝的' },
    { text: '请求失败' },
    { key: 'user-3' },
    { key: 'assistant-3', text: '好了', videos: [{ key: 's-5-video-0', url: 'http://x/v' }] },
  ]);
});
