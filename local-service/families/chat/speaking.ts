import { setTimeout as wait } from 'node:timers/promises';
import { HERE } from '../../core/addresses';
import { type Answer, STYLIST_AWAY } from './answers';
import { pictureMark, type Turn } from './conversations';

/** Milliseconds between two pieces of an answer. */
const PACE = 30;
/** A longer answer comes in larger pieces, not in more. */
const MOST_PIECES = 300;
const LEAST_CHARACTERS = 4;

/** Why an answer is stopped when nobody has asked for that. */
export const CLOSING = 'closing';

/**
 * Says an answer to a caller who knows this service as `origin`: as a stream of events, the text in small pieces and
 * then the picture. What has been said when it ends is handed to `keep`, whether it came to its end, was stopped, or
 * lost its listener.
 */
export async function* speak(
  answer: Answer,
  origin: string,
  signal: AbortSignal,
  keep: (said: Turn) => void,
): AsyncGenerator<string> {
  const { text, picture, failure, later } = answer;
  const said: Turn = { type: 'ASSISTANT', content: '' };
  const line = (event: object) => `data:${JSON.stringify(event).replaceAll(HERE, origin)}\n\n`;
  try {
    for (const piece of cut(text)) {
      await wait(PACE, undefined, { signal });
      said.content += piece;
      yield line({ eventType: 1001, eventData: piece });
    }
    if (picture) {
      said.content += pictureMark(picture);
      yield line({ eventType: 1003, eventData: { imageUrl1: picture } });
    }
    said.later = later;
  } catch (error) {
    if (!signal.aborted) throw error;
  } finally {
    keep(said);
  }
  const trouble = signal.reason === CLOSING ? STYLIST_AWAY : failure;
  yield trouble
    ? line({ code: 500, message: trouble, timestamp: Date.now(), data: null })
    : 'data:[DONE]\n\n';
}

/** No piece ends inside a character or this service's name. */
function cut(text: string): string[] {
  const characters = text.match(new RegExp(`${HERE}|.`, 'gsu')) ?? [];
  const size = Math.max(LEAST_CHARACTERS, Math.ceil(characters.length / MOST_PIECES));
  return Array.from({ length: Math.ceil(characters.length / size) }, (_, index) =>
    characters.slice(index * size, (index + 1) * size).join(''),
  );
}
