import type { FilePart } from '../../platform/http/types';
import { log } from '../../platform/log/log';
import { resolveApiBaseUrl } from '../config';
import { withSignIn } from '../http/authorization';
import { HttpError } from '../http/errors';
import { request } from '../http/request';
import { fieldsOf } from './readers';

/** Ends with the words that were recognised, which may be none. `cleanup` runs afterwards in every case. */
export async function aigcAudioToText(file: FilePart & { cleanup?: () => unknown }): Promise<string> {
  const { uri, name, type } = file;
  log.info('ai-voice', 'stt:request', {
    uriPreview: uri.slice(0, 48),
    name,
    type,
    isDataUri: uri.startsWith('data:'),
  });
  try {
    const reply = await request({
      path: '/aigc/audio/stt',
      method: 'POST',
      contentType: 'multipart',
      body: { audioFile: file },
    });
    const text = readRecognisedText(reply);
    log.info('ai-voice', 'stt:response', { textLength: text.length });
    return text;
  } finally {
    await file.cleanup?.();
  }
}

/** The reply is a record with the text, or the printed form of one: "{text=你好}". */
export function readRecognisedText(reply: unknown): string {
  if (typeof reply === 'string') return tidy(reply.replace(/^.*?text\s*=/s, ''));
  const { text, data } = fieldsOf(reply);
  if (typeof text === 'string') return tidy(text);
  return data === undefined ? '' : readRecognisedText(data);
}

/** Only the ends are touched: "text=" further in was spoken. */
const tidy = (text: string) => text.replace(/^\s*\{\s*text\s*=/, '').replace(/^[\s{]+|[\s}]+$/g, '');

/** Ends with the open response, whose audio the caller reads. */
export const aigcTextToSpeechStream = (text: string, signal?: AbortSignal): Promise<Response> =>
  withSignIn(async (authorization) => {
    const response = await fetch(`${resolveApiBaseUrl()}/aigc/audio/tts-stream`, {
      method: 'POST',
      headers: { 'Content-Type': 'text/plain', Authorization: authorization },
      body: text,
      signal,
    }).catch((cause) => {
      throw new HttpError('语音合成请求失败', { cause });
    });
    if (!response.ok) throw new HttpError('语音合成请求失败', { statusCode: response.status });
    return response;
  });
