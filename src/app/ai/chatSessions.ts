import {
  type AigcSessionRecord,
  createAigcSession,
  getAigcSessionDetail,
  getAigcSessionHistory,
} from '../../services/api/chat';
import { resolveErrorText } from '../../services/errorText';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import { after, until } from '../coordinator/cells';
import { changeMessages, holds } from './conversations';
import { closeViewedConversation, openAiHome } from './openAiConversation';
import { type ChatTarget, chatRuns } from './state';
import {
  countVideoQuestions,
  mapAigcSessionDetailToAiMessages,
  mergeStoredMessages,
  shouldPollAigcVideoSessionDetail,
} from './storedMessages';

export const AI_VIDEO_RECHECK_DELAY_MS = 15_000;
export const CREATION_FAILED = '新对话创建失败，请稍后重试';

/** Ends with the new session's id. Whether it becomes the live one is the caller's to say. */
export async function createAiSession({ cells, begin }: App): Promise<string> {
  const alive = begin();
  cells.set({ sessionCreating: true });
  try {
    return (await createAigcSession()).sessionId;
  } finally {
    if (alive()) cells.set({ sessionCreating: false });
  }
}

export async function startNewAiChat(app: App) {
  const { cells, showToast } = app;
  const { sessionCreating, inputValue: formerInput } = cells.get();
  if (sessionCreating) return;
  const alive = app.begin(chatRuns.newChat);
  try {
    const chatSessionId = await createAiSession(app);
    if (!alive()) return;
    app.stop(chatRuns.turn);
    closeViewedConversation(app);
    cells.set(({ inputValue }) => ({
      chatSessionId,
      chatMessages: [],
      videoPollTarget: null,
      introVariant: 'simple',
      // What was typed meanwhile is meant for the new conversation.
      inputValue: inputValue === formerInput ? '' : inputValue,
    }));
    showToast('已开启新对话', 'success');
  } catch (error) {
    if (alive()) showToast(resolveErrorText(error, CREATION_FAILED), 'error');
  }
}

export async function loadAiSessionHistory({ cells, begin, showToast }: App) {
  const alive = begin('chatHistoryStatus');
  cells.set({ chatHistoryStatus: 'loading' });
  try {
    const groups = await getAigcSessionHistory();
    if (!alive()) return;
    const chatHistory = Object.entries(groups).flatMap(([group, sessions]) =>
      sessions.map(({ sessionId, title }) => ({
        key: sessionId,
        group,
        title: title || '历史对话',
        sessionId,
      })),
    );
    cells.set({ chatHistory, chatHistoryStatus: 'loaded' });
  } catch (error) {
    if (!alive()) return;
    cells.set({ chatHistoryStatus: 'failed' });
    showToast(resolveErrorText(error, '历史会话加载失败，请稍后重试'), 'error');
  }
}

/** The live conversation is in the history too. It is not opened a second time, or the two would drift apart. */
export async function openAiHistorySession(app: App, sessionId: string) {
  const { chatSessionId, historySessionId, closedConversation: closed } = app.cells.get();
  const isLive = sessionId === chatSessionId;
  if (sessionId !== historySessionId) closeViewedConversation(app);
  if (!isLive) app.cells.set({ historySessionId: sessionId, videoPollTarget: null });
  // The stored messages are read only once the answer has ended.
  if (closed?.sessionId === sessionId)
    app.cells.set({ historyMessages: closed.messages, closedConversation: null });
  await loadAiSessionDetail(
    app,
    { sessionId, messageTarget: isLive ? 'active' : 'history' },
    { showsErrors: true },
  );
}

/** The back key's way out of the conversation. */
export async function returnToAiHistory(app: App) {
  openAiHome(app);
  await loadAiSessionHistory(app);
}

/** Reads a stored conversation into its list. */
export async function loadAiSessionDetail(app: App, target: ChatTarget, { showsErrors = false } = {}) {
  const { cells } = app;
  const { sessionId } = target;
  const run = app.begin(`session detail ${target.messageTarget}`);
  const alive = () => run() && holds(cells.get(), target);
  try {
    const records = await readBetweenTurns(app, target, run.signal);
    if (!records || !alive()) return;
    const stored = mapAigcSessionDetailToAiMessages(sessionId, records);
    changeMessages(cells, target, (shown) => mergeStoredMessages(shown, stored));
    watchForVideo(app, target, records);
  } catch (error) {
    if (showsErrors && alive())
      app.showToast(resolveErrorText(error, '历史对话详情加载失败，请稍后重试'), 'error');
  }
}

/** What is stored of an answer that is under way is not all of it, and a reply from before it lacks it. */
async function readBetweenTurns({ cells }: App, { sessionId }: ChatTarget, signal: AbortSignal) {
  const isAnswering = (state: AppState) => state.chatTurn?.sessionId === sessionId;
  for (;;) {
    await until(cells, (state) => !isAnswering(state), signal);
    if (signal.aborted) return undefined;
    let overtaken = false;
    const unsubscribe = cells.subscribe(() => {
      overtaken ||= isAnswering(cells.get());
    });
    const records = await getAigcSessionDetail(sessionId).finally(unsubscribe);
    if (!overtaken) return records;
  }
}

/** A conversation whose video is being made is read once more for each question that asked for one. */
function watchForVideo(app: App, target: ChatTarget, records: AigcSessionRecord[]) {
  const { cells } = app;
  const last = cells.get().videoPollTarget;
  const held = last?.sessionId === target.sessionId && last.messageTarget === target.messageTarget && last;
  if (!shouldPollAigcVideoSessionDetail(records)) {
    if (held) cells.set({ videoPollTarget: null });
    return;
  }
  const questions = countVideoQuestions(records);
  if (held && held.questions >= questions) return;
  const poll = { ...target, questions, due: true };
  cells.set({ videoPollTarget: poll });
  after(AI_VIDEO_RECHECK_DELAY_MS, app.begin('video recheck').signal, () => {
    if (cells.get().videoPollTarget !== poll) return;
    cells.set({ videoPollTarget: { ...poll, due: false } });
    void loadAiSessionDetail(app, target);
  });
}
