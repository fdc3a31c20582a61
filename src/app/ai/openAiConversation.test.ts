/*
 * Pins down what leaving or reopening the chat keeps and what it clears. Each test starts from one
 * state, with a history conversation open over a live one, and then compares cells.
 */
import { expect, test } from 'vitest';
import { createApp } from '../coordinator/app';
import { handleTabPress } from '../navigation/tabs';
import { openAiConversation, openAiHome } from './openAiConversation';

const said = [{ key: 'user-1', text: '你好', variant: 'user' as const }];
const live = { chatSessionId: 'live', chatMessages: said, inputValue: '还没写完' };
const nothingViewed = { historySessionId: null, historyMessages: [] };

function appInConversation() {
  const app = createApp();
  app.cells.set({ ...live, historySessionId: 'old', historyMessages: said });
  return app;
}

test.each([
  ['ai', 'conversation'],
  ['home', 'chat'],
] as const)('the tab "%s" closes a viewed conversation and keeps the live one', (tab, aiView) => {
  // Both tabs lead to the screen 'ai'; only aiView tells them apart.
  const app = appInConversation();
  handleTabPress(app, tab);
  expect(app.cells.get()).toMatchObject({ ...live, ...nothingViewed, currentScreen: 'ai', aiView });
});

test('a question begins a new conversation, but blanks are no question', () => {
  const app = appInConversation();
  // Trimmed, this is empty and becomes null, so the live cells are not cleared.
  openAiConversation(app, ' \n');
  expect(app.cells.get()).toMatchObject({ ...live, initialMessage: null, introVariant: 'guide' });

  openAiConversation(app, ' 明天穿什么 ');
  expect(app.cells.get()).toMatchObject({
    chatSessionId: null,
    chatMessages: [],
    inputValue: '',
    initialMessage: '明天穿什么',
    introVariant: 'simple',
  });
});

test.each([
  ['active', true, true],
  ['active', false, false],
  ['history', true, false],
] as const)(
  'a look for a video in the %s conversation, due: %s, outlasts leaving: %s',
  (messageTarget, due, lasts) => {
    const app = appInConversation();
    // The session id is the same in every row: messageTarget and due alone decide.
    const videoPollTarget = { sessionId: 'live', messageTarget, due, questions: 1 };
    app.cells.set({ videoPollTarget });
    openAiHome(app);
    // Identity matters, because the delayed recheck in chatSessions.ts compares this object with
    // `!==` and would give up on an equal copy.
    expect(app.cells.get().videoPollTarget).toBe(lasts ? videoPollTarget : null);
  },
);
