import { takeText } from '../../design/form/takeText';
import type { AiMessage } from '../../features/ai/chat/aiMessage';
import { nameCreatorQuestion, parseCreatorQuestion } from '../../features/ai/chat/creator/creatorQuestion';
import { spokenMessage } from '../../features/ai/chat/message/spokenMessage';
import { screenReader } from '../../platform/screen-reader/screenReader';
import { stopAigcChat, streamAigcChat, updateAigcSessionTitle } from '../../services/api/chat';
import type { ChatStreamEvent } from '../../services/api/chatEvents';
import { resolveErrorText } from '../../services/errorText';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import type { Alive } from '../coordinator/runs';
import { attachResources } from './attachments';
import { CREATION_FAILED, createAiSession, loadAiSessionDetail } from './chatSessions';
import { changeMessages, shownMessages } from './conversations';
import { type ChatTarget, chatRuns } from './state';
import { isAiVideoGenerationQuestion } from './storedMessages';
import { createTypingQueue } from './typingQueue';

const TEXT_EVENT = 1001;
const RESOURCE_EVENT = 1003;
const TITLE_LENGTH = 20;
const STOPPED = '已停止输出';

export const changeAiInput = ({ cells }: App, inputValue: string) => cells.set({ inputValue });

export const consumeInitialMessage = ({ cells }: App) => cells.set({ initialMessage: null });

/** One turn: asks in the conversation that is shown, and lets the answer grow there. */
export async function sendAiMessage(app: App, text?: string) {
  const { cells } = app;
  if (cells.get().isSending) return;
  const question = (text ?? cells.get().inputValue).trim();
  if (!question) return app.showToast('请输入对话内容');

  const alive = beginTurn(app);
  try {
    const target = await ensureAiSession(app, alive, question);
    if (!alive()) return;
    if (!target) return keepQuestion(app, question);
    await streamAnswer(app, alive, target, question);
    if (!alive()) return;
    const wasStopped = cells.get().chatStopping;
    cells.set({ chatTurn: null });
    if (!wasStopped && isAiVideoGenerationQuestion(question)) void loadAiSessionDetail(app, target);
  } finally {
    if (alive()) app.stop(chatRuns.turn);
  }
}

export async function stopAiGeneration({ cells, begin, stop, showToast }: App) {
  const { chatTurn, chatStopping } = cells.get();
  if (!chatTurn || chatStopping) return;
  const alive = begin();
  // The answer may end by itself meanwhile, and the next one begin.
  const isSameTurn = () => cells.get().chatTurn === chatTurn;
  cells.set({ chatStopping: true });
  try {
    await stopAigcChat(chatTurn.sessionId);
    if (isSameTurn()) stop(chatRuns.turn);
    if (alive()) showToast(STOPPED);
  } catch (error) {
    if (isSameTurn()) cells.set({ chatStopping: false });
    if (alive()) showToast(resolveErrorText(error, '停止输出失败，请稍后重试'), 'error');
  }
}

/** A question that couldn't be asked waits in the input. A creator's stays in its sheet. */
export function keepQuestion({ cells }: App, question: string) {
  if (parseCreatorQuestion(question)) return;
  cells.set(({ inputValue }) => ({
    inputMode: 'text',
    inputValue: inputValue.trim() ? inputValue : question,
  }));
}

/** A turn ends with its run, whoever stops that, so that the next question never waits for a slow reply. */
function beginTurn({ cells, begin }: App): Alive {
  const signedIn = begin();
  const alive = begin(chatRuns.turn);
  cells.set({ isSending: true, introVariant: 'simple' });
  alive.signal.addEventListener('abort', () => {
    const { chatTurn, chatStopping } = cells.get();
    // Given up for a fresh conversation: the service need not answer on.
    if (chatTurn && !chatStopping && signedIn()) stopAigcChat(chatTurn.sessionId).catch(() => {});
    cells.set({ isSending: false, chatTurn: null, chatStopping: false, closedConversation: null });
  });
  return alive;
}

/** Where the question goes. The first one of a conversation names it. Without a session, a toast says why. */
async function ensureAiSession(app: App, alive: Alive, question: string): Promise<ChatTarget | undefined> {
  const { sessionCreating, historySessionId, chatSessionId, chatMessages } = app.cells.get();
  if (sessionCreating) {
    app.showToast('新会话创建中，请稍后再试');
    return undefined;
  }
  if (historySessionId) return { sessionId: historySessionId, messageTarget: 'history' };
  try {
    const sessionId = chatSessionId ?? (await createAiSession(app));
    if (!alive()) return undefined;
    app.cells.set({ chatSessionId: sessionId });
    if (chatMessages.length === 0) {
      const title = takeText(nameCreatorQuestion(question) ?? question, TITLE_LENGTH);
      await updateAigcSessionTitle(sessionId, title).catch(() => {});
    }
    return { sessionId, messageTarget: 'active' };
  } catch (error) {
    if (alive()) app.showToast(resolveErrorText(error, CREATION_FAILED), 'error');
  }
}

async function streamAnswer({ cells, showToast }: App, alive: Alive, target: ChatTarget, question: string) {
  const { sessionId } = target;
  const answerKey = `assistant-${Date.now()}`;
  const changeAnswer = (change: (answer: AiMessage) => AiMessage) =>
    changeMessages(cells, target, (messages) =>
      messages.map((message) => (message.key === answerKey ? change(message) : message)),
    );
  cells.set({ inputValue: '', chatTurn: { sessionId, answerKey } });
  changeMessages(cells, target, (messages) => [
    ...messages,
    { key: `user-${Date.now()}`, text: question, variant: 'user' },
    { key: answerKey, text: '', variant: 'assistant', isPairing: true },
  ]);

  const typing = createTypingQueue(
    (slice) => changeAnswer((answer) => ({ ...answer, text: answer.text + slice })),
    alive.signal,
  );
  const onEvent = ({ eventType = TEXT_EVENT, eventData }: ChatStreamEvent) => {
    if (typeof eventData === 'string') {
      if (eventType === TEXT_EVENT) typing.add(eventData);
    } else if (eventData && eventType === RESOURCE_EVENT) {
      changeAnswer((answer) => attachResources(answer, eventData));
    }
  };

  let failure = '';
  try {
    await streamAigcChat({ question, sessionId }, onEvent, alive.signal);
    await typing.drained();
  } catch (error) {
    failure = resolveErrorText(error, '对话请求失败，请稍后重试');
  }
  // The service may end the stream before it has answered the request to stop.
  const wasStopped = !alive() || cells.get().chatStopping;
  const fallback = wasStopped ? STOPPED : failure;
  changeAnswer((answer) => ({ ...answer, text: answer.text || fallback, isPairing: false }));
  if (wasStopped) return;
  if (failure) showToast(failure, 'error');
  else speakAnswer(cells.get(), answerKey);
}

/** At its end, since its pieces would cut each other off, and only to someone who has the conversation open. */
function speakAnswer(state: AppState, answerKey: string) {
  const answer = shownMessages(state).find(({ key }) => key === answerKey);
  const isOpen = state.currentScreen === 'ai' && state.aiView === 'conversation';
  if (answer && isOpen) screenReader.announce(spokenMessage(answer));
}
