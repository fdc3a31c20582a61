import type { AiMessage } from '../../features/ai/chat/aiMessage';
import { VIDEO_QUESTION_PREFIX } from '../../features/ai/chat/creator/creatorQuestion';
import type { AigcSessionRecord } from '../../services/api/chat';
import { findVideos } from './attachments';

const AI_VIDEO_GENERATING_PATTERN = /视频正在生成中|预计等待\s*1-5\s*分钟/;

export const isAiVideoGenerationQuestion = (text: string) => text.trim().startsWith(VIDEO_QUESTION_PREFIX);

export function mapAigcSessionDetailToAiMessages(
  sessionId: string,
  records: AigcSessionRecord[],
): AiMessage[] {
  return records
    .filter(({ type }) => type === 'USER' || type === 'ASSISTANT')
    .map(({ type, content, params }, position): AiMessage => {
      const key = `${sessionId}-${position}`;
      const videos = findVideos(params).map((video, index) => ({ ...video, key: `${key}-video-${index}` }));
      return { key, text: content, variant: type === 'USER' ? 'user' : 'assistant', videos };
    })
    .filter(({ text, videos }) => text || videos?.length);
}

const asksForVideo = ({ type, content, params = {} }: AigcSessionRecord) =>
  (type === 'USER' && isAiVideoGenerationQuestion(content)) ||
  Object.entries(params).some(
    ([key, value]) => key.startsWith('USER_RECORD') && isAiVideoGenerationQuestion(value),
  );

export const countVideoQuestions = (records: AigcSessionRecord[]) => records.filter(asksForVideo).length;

/** A video was asked for, and an answer that says that it is being made has none yet. */
export const shouldPollAigcVideoSessionDetail = (records: AigcSessionRecord[]): boolean =>
  records.some(asksForVideo) &&
  records.some(
    ({ type, content, params }) =>
      type === 'ASSISTANT' && AI_VIDEO_GENERATING_PATTERN.test(content) && findVideos(params).length === 0,
  );

/**
 * The stored messages, with what only the shown ones hold: the service keeps neither an answer's pictures nor a
 * question that it refused.
 */
export function mergeStoredMessages(shown: AiMessage[], stored: AiMessage[]): AiMessage[] {
  const merged = turnsOf(stored);
  const askedHere = turnsOf(shown).filter(([question]) => question?.key.startsWith('user-'));
  // From the end, where they were stored: the same question may have been asked long before.
  let end = merged.length;
  for (const turn of askedHere.reverse()) {
    const [question, answer] = turn;
    const index = merged
      .slice(0, end)
      .map(([asked]) => asked?.text)
      .lastIndexOf(question?.text);
    const [, storedAnswer, ...further] = merged[index] ?? [];
    if (index < 0) {
      merged.splice(end, 0, turn);
      continue;
    }
    end = index;
    if (question && answer && storedAnswer) {
      const videos = storedAnswer.videos?.length ? storedAnswer.videos : answer.videos;
      merged[index] = [question, { ...answer, text: storedAnswer.text, videos }, ...further];
    } else merged[index] = turn;
  }
  return merged.flat();
}

/** Each question with the answers that follow it. */
function turnsOf(messages: AiMessage[]): AiMessage[][] {
  const turns: AiMessage[][] = [];
  for (const message of messages) {
    const turn = message.variant === 'assistant' && turns.at(-1);
    if (turn) turn.push(message);
    else turns.push([message]);
  }
  return turns;
}
