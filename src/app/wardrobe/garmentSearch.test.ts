/*
 * Runs the search history through its limits, from the app's state down to storage.
 */
import { expect, it } from 'vitest';
import { hydrateSearchHistory } from '../../services/storage/searchHistory';
import { createApp } from '../coordinator/app';
import { clearGarmentSearchHistory, openGarmentSearch, submitSearchKeyword } from './garmentSearch';

it('keeps the last twenty keywords, each once', async () => {
  const app = createApp();
  // The twenty-first search pushes 外套1 out.
  for (let number = 1; number <= 21; number += 1) await submitSearchKeyword(app, `外套${number}`);
  // Trimmed, this repeats a stored keyword, so it moves to the front and the length stays 20.
  await submitSearchKeyword(app, '  外套3 ');
  // A blank text ends the search but adds nothing to the history.
  await submitSearchKeyword(app, ' ');
  const { historyItems, appliedSearchKeyword, currentScreen } = app.cells.get();
  expect([appliedSearchKeyword, currentScreen]).toEqual(['', 'clothesHome']);
  expect(historyItems).toHaveLength(20);
  expect(historyItems.slice(0, 2)).toEqual(['外套3', '外套21']);
  expect(await hydrateSearchHistory()).toEqual(historyItems);

  openGarmentSearch(app);
  await clearGarmentSearchHistory(app);
  expect(await hydrateSearchHistory()).toEqual([]);
});
