/*
 * Drives the chat, speech, avatar and try-on clients through two whole user journeys against a
 * local service that is started once and closed after the last test. Each journey signs in to an
 * account of its own, and most steps feed on an earlier reply, so the order of calls matters.
 * Chat, avatar and try-on are called through the wrappers from `replies`, while speech is called
 * directly. The final test makes no requests itself: it asks `replies` about the calls that the
 * journeys made.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestService, type TestService } from '../../../local-service/testing';
import { configureService } from '../config';
import { saveLoginSession } from '../session';
import * as avatarClient from './avatar';
import * as chatClient from './chat';
import type { ChatStreamEvent } from './chatEvents';
import { isPicture, readPhoto } from './pictures.testing';
import * as speech from './speech';
import * as tryonClient from './tryon';
import { watchReplies } from './watchReplies.testing';

const replies = watchReplies();
const avatar = replies.watch('avatar', avatarClient);
const chat = replies.watch('chat', chatClient);
const tryon = replies.watch('tryon', tryonClient);

let service: TestService;
beforeAll(async () => {
  service = await startTestService({ seed: 'empty' });
  configureService({ origin: service.url });
});
afterAll(() => service.close());

test('a spoken question is answered, kept, and found again', async () => {
  await saveLoginSession(await service.openAccount('13800040007', 'demo'));
  const silence = `data:audio/wav;base64,${Buffer.from('RIFF....WAVE'.padEnd(60, '.')).toString('base64')}`;
  const question = await speech.aigcAudioToText({ uri: silence, name: 'a.wav', type: 'audio/wav' });
  const { sessionId, examples } = await chat.createAigcSession();
  expect(examples).toContainEqual({ describe: question });

  const events: ChatStreamEvent[] = [];
  await chat.streamAigcChat({ question, sessionId }, (event) => events.push(event));
  // Events of other types add an empty string, which keeps the results object of type 1003 out of
  // the text.
  const text = events.map(({ eventType, eventData }) => (eventType === 1001 ? eventData : '')).join('');
  expect(events.at(-1)).toEqual({ eventType: 1003, eventData: { imageUrl1: expect.any(String) } });
  const [asked, answered] = await chat.getAigcSessionDetail(sessionId);
  expect(asked).toEqual({ type: 'USER', content: question });
  expect(answered?.content).toContain(text);

  const late = vi.fn();
  // Not awaited yet: the promise settles only when the answer ends, and the stop request has to go
  // out while events still arrive.
  const stopped = chat.streamAigcChat({ question: '长文测试', sessionId }, late);
  await expect.poll(() => late).toHaveBeenCalled();
  await chat.stopAigcChat(sessionId);
  await stopped;
  expect(late.mock.calls.length).toBeLessThan(50);

  // The `&` and the spaces travel in the query string. Unescaped, the `&` would end the title
  // after "今天 ".
  await chat.updateAigcSessionTitle(sessionId, '今天 & 明天');
  const listTitles = async () =>
    Object.values(await chat.getAigcSessionHistory())
      .flat()
      .map(({ title }) => title);
  expect(await listTitles()).toContain('今天 & 明天');
  await chat.deleteAigcSession(sessionId);
  expect(await listTitles()).not.toContain('今天 & 明天');

  expect(await chat.getAigcClothesAdvice({ temp: '26', text: '小雨' })).toContain('26℃');
  const [scene] = await chat.getAigcScenes();
  expect(await isPicture(scene?.url)).toBe(true);
  const spoken = await speech.aigcTextToSpeechStream('你好');
  expect(Buffer.from(await spoken.arrayBuffer()).toString('latin1', 0, 4)).toBe('RIFF');
});

test('a photo becomes an avatar, which tries garments on', async () => {
  await saveLoginSession(await service.openAccount('13800040008'));
  // Both journeys' polls share this object and its call count, so the check for exactly 4 calls
  // must stay ahead of the next poll.
  const poll = { intervalMs: 1, onPoll: vi.fn() };
  expect(await avatar.getLatestAvatarProfile()).toBeNull();
  const photo = await avatar.uploadAvatarPhoto(await readPhoto('user/face.jpg'));
  const wanted = { faceImageUrl: photo, gender: '女', heightCm: 165, weightKg: 52 } as const;
  const { taskId = '' } = await avatar.createAvatarProfile(wanted);
  expect(tryon.isAiTryonTaskSuccessful((await avatar.pollAvatarTask(taskId, poll)).status)).toBe(true);
  expect(poll.onPoll).toHaveBeenCalledTimes(4);
  expect(await avatar.listAvatarTasks()).toMatchObject({ rows: [{ taskId }] });
  const profile = await avatar.pollLatestAvatarProfile(poll);
  expect(avatar.isAvatarProfileReady(profile?.status)).toBe(true);
  const faceImageUrl = avatar.resolveLatestAvatarImage(profile) ?? '';
  // `resolveLatestAvatarImage` falls back to the source photo when there is no model image. That
  // photo is a picture too, so only the comparison proves that an avatar was made.
  expect([await isPicture(faceImageUrl), faceImageUrl === photo]).toEqual([true, false]);

  const garmentImageUrl = `${service.url}/media/demo/garments/rose-dress.png`;
  const task = await tryon.submitAiTryonTask({ faceImageUrl, garmentImageUrl });
  const { status } = await tryon.pollAiTryonTask(task.taskId, poll);
  expect(tryon.isAiTryonTaskSuccessful(status)).toBe(true);
  const whole = await tryon.getAiTryonTask(task.taskId);
  expect(whole).toMatchObject({ mainImageUrl: faceImageUrl, refImageUrl: garmentImageUrl });
  expect(await isPicture(tryon.resolveAiTryonResultImage(whole) ?? '')).toBe(true);
  // `toMatchObject` compares arrays by length as well, so this allows exactly one task, and `rows:
  // []` after the deletion allows none.
  expect(await tryon.listAiTryonTasks({ page: 1, pageSize: 10 })).toMatchObject({
    rows: [whole],
    hasMore: false,
  });
  await tryon.deleteAiTryonTask(task.taskId);
  expect(await tryon.listAiTryonTasks()).toMatchObject({ rows: [] });
});

test('every reply is of the type that its function declares', async () => {
  // Comparing with an empty string, rather than a boolean, makes a failure print the misfits
  // themselves.
  expect(await replies.findMisfits()).toBe('');
});
