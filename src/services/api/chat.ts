import { postTextStream } from '../../platform/http/textStream';
import { resolveApiBaseUrl } from '../config';
import { withSignIn } from '../http/authorization';
import { HttpError } from '../http/errors';
import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { type ChatStreamEvent, createChatEventReader, createRefusalError } from './chatEvents';
import { requestList } from './pages';
import { list, named, or, type Read, record, text, words } from './readers';
import { requestRecord } from './replies';

export interface AigcChatRequest {
  question: string;
  sessionId: string;
}

const readSession = record(
  {
    sessionId: words,
    title: text,
    /** Shown under the title. */
    describe: text,
    /** First questions to choose from. */
    examples: or(list(record({ describe: words }, 'describe')), []),
  },
  'sessionId',
);
export type AigcSession = Read<typeof readSession>;

const readSummary = record({ sessionId: words, title: text, updateTime: text }, 'sessionId');
export type AigcSessionSummary = Read<typeof readSummary>;

const readTurn = record(
  {
    /** "USER" or "ASSISTANT"; readers skip others. */
    type: text,
    content: or(text, ''),
    /** Results, as an address under each name. */
    params: named(text),
  },
  'type',
);
/** One stored turn. */
export type AigcSessionRecord = Read<typeof readTurn>;

const readScene = record({ url: words, describe: words, path: text }, 'url', 'describe');
/** A picture to start from in the picture and video creators. */
export type AigcScene = Read<typeof readScene>;

export const createAigcSession = () => requestRecord(readSession, { path: '/aigc/session', method: 'POST' });

export const updateAigcSessionTitle = (sessionId: string, title: string) =>
  request<void>({ path: `/aigc/session${buildQuery({ sessionId, title })}`, method: 'PUT' });

export const deleteAigcSession = (sessionId: string) =>
  request<void>({ path: `/aigc/session${buildQuery({ sessionId })}`, method: 'DELETE' });

/** The sessions under their groups' labels, in the order to show them. */
export async function getAigcSessionHistory(): Promise<Record<string, AigcSessionSummary[]>> {
  return named(or(list(readSummary), []))(await request({ path: '/aigc/session/history' })) ?? {};
}

export const getAigcSessionDetail = (sessionId: string) =>
  requestList(readTurn, `/aigc/session/${encodeURIComponent(sessionId)}`);

/**
 * Asks the stylist and hands on the answer's events as they arrive. Events that came before a failure stay
 * delivered.
 */
export const streamAigcChat = (
  question: AigcChatRequest,
  onEvent: (event: ChatStreamEvent) => void,
  signal?: AbortSignal,
): Promise<void> =>
  withSignIn(async (authorization) => {
    const answer = createChatEventReader(onEvent);
    const { status, refusal } = await postTextStream({
      url: `${resolveApiBaseUrl()}/aigc/chat`,
      headers: {
        Accept: 'text/event-stream',
        'Content-Type': 'application/json',
        Authorization: authorization,
      },
      body: JSON.stringify(question),
      signal,
      onText: answer.push,
    }).catch((cause) => {
      throw new HttpError(signal?.aborted ? '对话请求已取消' : '对话请求失败', { cause });
    });
    if (refusal !== undefined) throw createRefusalError(status, refusal);
    answer.finish(status);
  });

export const stopAigcChat = (sessionId: string) =>
  request<void>({ path: `/aigc/chat/stop${buildQuery({ sessionId })}`, method: 'POST' });

/** For the weather of a day: the temperature's digits and the weather in words. The advice may be empty. */
export const getAigcClothesAdvice = async (body: { temp: string; text: string }) =>
  text(await request({ path: '/aigc/session/clothes-advice', method: 'POST', body })) ?? '';

export async function getAigcScenes(): Promise<AigcScene[]> {
  const scenes = list(readScene)(await request({ path: '/ai/scene' }));
  if (!scenes) throw new HttpError('场景加载失败');
  return scenes;
}
