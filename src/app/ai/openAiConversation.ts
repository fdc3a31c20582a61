import type { App } from '../coordinator/app';
import { chatRuns } from './state';

/** A question begins a new conversation. Without one, the live conversation goes on. */
export function openAiConversation(app: App, question = '') {
  const initialMessage = question.trim() || null;
  closeViewedConversation(app);
  if (initialMessage) {
    app.stop(chatRuns.turn);
    app.cells.set({ chatSessionId: null, chatMessages: [], inputValue: '' });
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
  const { chatTurn, historySessionId: sessionId, historyMessages: messages } = cells.get();
  if (chatTurn?.sessionId === sessionId) cells.set({ closedConversation: { sessionId, messages } });
  cells.set({ historySessionId: null, historyMessages: [], videoPollTarget: null });
}
