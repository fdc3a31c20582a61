/*
 * Checks that a change reaches a conversation's list only while that conversation's id is still in
 * its cell, for both lists.
 */
import { expect, test } from 'vitest';
import { createCells } from '../coordinator/cells';
import { changeMessages } from './conversations';

test.each([
  ['active', 'chatSessionId', 'chatMessages'],
  ['history', 'historySessionId', 'historyMessages'],
] as const)(
  'a late answer stays out of the %s conversation that took its place',
  (messageTarget, id, list) => {
    const cells = createCells();
    cells.set({ [id]: 'next' });
    const answer = (sessionId: string) =>
      changeMessages(cells, { sessionId, messageTarget }, (messages) => [
        ...messages,
        { key: sessionId, text: '好的', variant: 'assistant' },
      ]);
    // No id cell and no closed conversation holds 'former', so this message is dropped, not
    // appended.
    answer('former');
    answer('next');
    expect(cells.get()[list].map(({ key }) => key)).toEqual(['next']);
  },
);
