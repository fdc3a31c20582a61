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

/** Changes a conversation's messages, unless another one has taken its place. */
export function changeMessages(
  cells: Cells,
  target: ChatTarget,
  change: (messages: AiMessage[]) => AiMessage[],
) {
  const cell = listCells[target.messageTarget];
  const state = cells.get();
  if (holds(state, target)) cells.set({ [cell]: change(state[cell]) });
}
