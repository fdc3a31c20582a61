import { postTextStream } from '../../platform/http/textStream';
import { resolveApiBaseUrl } from '../config';
import { withSignIn } from '../http/authorization';
import { HttpError } from '../http/errors';
import { buildQuery } from '../http/query';
import { request } from '../http/request';
import { type ChatStreamEvent, createChatEventReader, createRefusalError } from './chatEvents';
import { fieldsOf, firstList, requestList, requestRecord } from './replies';

export interface AigcChatRequest {
  question: string;
  sessionId: string;
}

export interface AigcSession {
  sessionId: string;
  title?: string;
  /** Shown under the title. */
  describe?: string;
  /** First questions to choose from. */
  examples?: { describe?: string }[];
}

export interface AigcSessionSummary {
  sessionId: string;
  title?: string;
  updateTime?: string;
}

/** One stored turn. */
export interface AigcSessionRecord {
  /** "USER" or "ASSISTANT"; readers skip others. */
  type: string;
  content?: string;
  /** Results, as an address under each name. */
  params?: Record<string, unknown> | null;
}

/** A picture to start from in the picture and video creators. */
export interface AigcScene {
  url?: string;
  describe?: string;
  path?: string;
}

export const createAigcSession = () =>
  requestRecord<AigcSession>('sessionId', { path: '/aigc/session', method: 'POST' });

export const updateAigcSessionTitle = (sessionId: string, title: string) =>
  request<void>({ path: `/aigc/session${buildQuery({ sessionId, title })}`, method: 'PUT' });

export const deleteAigcSession = (sessionId: string) =>
  request<void>({ path: `/aigc/session${buildQuery({ sessionId })}`, method: 'DELETE' });

/** The sessions under their groups' labels, in the order to show them. */
export async function getAigcSessionHistory(): Promise<Record<string, AigcSessionSummary[]>> {
  const groups = Object.entries(fieldsOf(await request({ path: '/aigc/session/history' })));
  return Object.fromEntries(groups.map(([label, sessions]) => [label, firstList(sessions, [])]));
}

export const getAigcSessionDetail = (sessionId: string) =>
  requestList<AigcSessionRecord>(`/aigc/session/${encodeURIComponent(sessionId)}`);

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

/** For the weather of a day: the temperature's digits and the weather in words. */
export const getAigcClothesAdvice = (body: { temp: string; text: string }) =>
  request<string>({ path: '/aigc/session/clothes-advice', method: 'POST', body });

export const getAigcScenes = () => requestList<AigcScene>('/ai/scene');
