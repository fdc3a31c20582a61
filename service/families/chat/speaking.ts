import { setTimeout as wait } from 'node:timers/promises';
import type { Answer } from './answers';
import type { Turn } from './conversations';

/** Milliseconds between two pieces of an answer. */
const PACE = 30;
/** A longer answer comes in larger pieces, not in more. */
const MOST_PIECES = 300;
const LEAST_CHARACTERS = 4;

/**
 * Says an answer as a stream of events, its text in small pieces and then its picture. What has been said when it
 * ends is handed to `keep`, whether it came to its end, was stopped, or lost its listener.
 */
export async function* speak(
  answer: Answer,
  picture: string | undefined,
  signal: AbortSignal,
  keep: (said: Turn) => void,
): AsyncGenerator<string> {
  const said: Turn = { type: 'ASSISTANT', content: '' };
  try {
    for (const piece of cut(answer.text)) {
      await wait(answer.pause ?? PACE, undefined, { signal });
      said.content += piece;
      yield line({ eventType: 1001, eventData: piece });
    }
    if (picture) {
      said.content += `\n\n![穿搭效果图](${picture})`;
      yield line({ eventType: 1003, eventData: { imageUrl1: picture } });
    }
    said.later = answer.later;
  } catch (error) {
    if (!signal.aborted) throw error;
  } finally {
    keep(said);
  }
  const failure = answer.failure && { code: 500, message: answer.failure, timestamp: Date.now(), data: null };
  yield failure ? line(failure) : 'data:[DONE]\n\n';
}

const line = (event: object) => `data:${JSON.stringify(event)}\n\n`;

/** No piece ends inside a character. */
function cut(text: string): string[] {
  const characters = [...text];
  const size = Math.max(LEAST_CHARACTERS, Math.ceil(characters.length / MOST_PIECES));
  return Array.from({ length: Math.ceil(characters.length / size) }, (_, index) =>
    characters.slice(index * size, (index + 1) * size).join(''),
  );
}
