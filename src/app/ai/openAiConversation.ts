import type { App } from '../coordinator/app';
import { chatRuns } from './state';

/** A question begins a new conversation. Without one, the live conversation goes on. */
export function openAiConversation(app: App, question = '') {
  const initialMessage = question.trim() || null;
  closeViewedConversation(app);
  if (initialMessage) {
    app.stop(chatRuns.turn);
    app.cells.set({ chatSessionId: null, chatMessages: [], inputValue: '', videoPollTarget: null });
  }
  app.cells.set({ initialMessage, introVariant: initialMessage ? 'simple' : 'guide' });
  app.navigate('ai', { tab: 'ai', aiView: 'conversation' });
}

export function openAiHome(app: App) {
  closeViewedConversation(app);
  app.navigate('ai', { tab: 'home', aiView: 'chat' });
}

/** Also calls off a new chat that the service has not opened yet: the person has moved on. */
export function closeViewedConversation({ cells, stop }: App) {
  stop(chatRuns.newChat);
  const { chatTurn, historySessionId: sessionId, historyMessages: messages, videoPollTarget } = cells.get();
  if (chatTurn?.sessionId === sessionId) cells.set({ closedConversation: { sessionId, messages } });
  // The live conversation stays, and so does the look for its video that is still to come.
  const keepsLook = videoPollTarget?.due && videoPollTarget.messageTarget === 'active';
  cells.set({ historySessionId: null, historyMessages: [], ...(!keepsLook && { videoPollTarget: null }) });
}
