/*
 * Directs message changes to wherever a conversation is kept at that moment. A target names a
 * session and a list; the session id must still match before the list is touched.
 */
import type { AiMessage } from '../../features/ai/chat/aiMessage';
import type { AppState } from '../appState';
import type { Cells } from '../coordinator/cells';
import type { ChatTarget } from './state';

const listCells = { active: 'chatMessages', history: 'historyMessages' } as const;

export const shownMessages = (state: AppState) =>
  state.historySessionId ? state.historyMessages : state.chatMessages;

/** Whether the target's list still belongs to its conversation. */
export const holds = (state: AppState, { sessionId, messageTarget }: ChatTarget) =>
  sessionId === (messageTarget === 'history' ? state.historySessionId : state.chatSessionId);

/** Changes a conversation's messages, as long as they are kept. */
export function changeMessages(
  cells: Cells,
  target: ChatTarget,
  change: (messages: AiMessage[]) => AiMessage[],
) {
  const cell = listCells[target.messageTarget];
  // Read afresh on each call, since the person may switch conversations between two pieces of one
  // answer.
  const state = cells.get();
  const closed = state.closedConversation;
  // If neither place holds the session, `change` is not called.
  if (holds(state, target)) cells.set({ [cell]: change(state[cell]) });
  else if (closed?.sessionId === target.sessionId)
    cells.set({ closedConversation: { ...closed, messages: change(closed.messages) } });
}
