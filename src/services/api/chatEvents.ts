import { isEnvelope } from '../http/envelope';
import { HttpError } from '../http/errors';
import { fieldsOf } from './readers';

/** Type 1001 brings the next piece of the answer's text, type 1003 results as an address under each name. */
export interface ChatStreamEvent {
  eventType?: number;
  eventData?: string | object | null;
}

/**
 * Reads a streamed answer as it arrives and hands on each event as soon as its line is complete. What is no
 * event is passed over, except a refusal.
 */
export function createChatEventReader(onEvent: (event: ChatStreamEvent) => void) {
  let unfinishedLine = '';
  let refusal: unknown;
  /** All that came, for as long as no event did: the reply may be no stream at all. */
  let eventless: string | undefined = '';

  return {
    push(text: string): void {
      if (eventless !== undefined) eventless += text;
      const end = text.lastIndexOf('\n');
      if (end < 0) {
        unfinishedLine += text;
        return;
      }
      const lines = (unfinishedLine + text.slice(0, end)).split('\n');
      unfinishedLine = text.slice(end + 1);
      for (const line of lines) {
        const value = parseLine(line);
        const event = readEvent(value);
        if (event) {
          eventless = undefined;
          onEvent(event);
        } else if (isEnvelope(value) && value.code !== 200) refusal ??= value;
      }
    },

    /** Call it when the answer is complete. Fails when it was refused, or ended in the middle of an event. */
    finish(statusCode: number): void {
      const value = parseLine(eventless && !STREAM_LINE.test(eventless) ? eventless : unfinishedLine);
      const event = readEvent(value);
      if (event) onEvent(event);
      else refusal ??= value;
      if (refusal === undefined) return;
      throw new HttpError(readMessage(refusal) ?? '对话响应解析失败', {
        statusCode,
        code: readCode(refusal),
      });
    },
  };
}

/** A reply without such a line is one record or one page, however many lines it has. */
const STREAM_LINE = /^(?:data|event|id|retry)?:/m;

/** The error for a question that was answered with a failure status. */
export function createRefusalError(statusCode: number, body: string): HttpError {
  const value = parseJson(body);
  const message = readMessage(value) ?? (MACHINE_TEXT.test(body) ? '' : body.trim());
  return new HttpError(message || '对话请求失败', { statusCode, code: readCode(value) });
}

/** Pages, records and event lines, which nobody should have to read in a toast. */
const MACHINE_TEXT = /^\s*(?:[<{[]|data:|event:)/m;

/** Nothing for an empty line and the closing mark; the text itself when it is no JSON. */
function parseLine(line: string): unknown {
  const text = line.trim().replace(/^data:\s*/, '');
  return text === '' || text === '[DONE]' ? undefined : (parseJson(text) ?? text);
}

function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Some events come inside the service's envelope. */
function readEvent(value: unknown): ChatStreamEvent | undefined {
  const fields = fieldsOf(value);
  if (!('eventData' in fields) && !('eventType' in fields)) {
    return 'data' in fields ? readEvent(fields.data) : undefined;
  }
  const { eventData, eventType } = fields;
  return {
    eventData: typeof eventData === 'string' || typeof eventData === 'object' ? eventData : undefined,
    eventType: typeof eventType === 'number' ? eventType : undefined,
  };
}

function readMessage(value: unknown): string | undefined {
  const { message, msg, error, data } = fieldsOf(value);
  const text = [message, msg, error].find((candidate) => typeof candidate === 'string' && candidate.trim());
  if (typeof text === 'string') return text;
  return data === undefined ? undefined : readMessage(data);
}

function readCode(value: unknown): number | undefined {
  const { code, data } = fieldsOf(value);
  if (typeof code === 'number') return code;
  return data === undefined ? undefined : readCode(data);
}
