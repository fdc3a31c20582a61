import type { App } from '../coordinator/app';

/** A question begins a new conversation. Without one, the live conversation goes on. */
export function openAiConversation(app: App, question = '') {
  const initialMessage = question.trim() || null;
  closeViewedConversation(app);
  if (initialMessage) app.cells.set({ chatSessionId: null, chatMessages: [], inputValue: '' });
  app.cells.set({ initialMessage, introVariant: initialMessage ? 'simple' : 'guide' });
  app.navigate('ai', { tab: 'ai', aiView: 'conversation' });
}

export function openAiHome(app: App) {
  closeViewedConversation(app);
  app.navigate('ai', { tab: 'home', aiView: 'chat' });
}

function closeViewedConversation({ cells }: App) {
  cells.set({ historySessionId: null, historyMessages: [] });
}
