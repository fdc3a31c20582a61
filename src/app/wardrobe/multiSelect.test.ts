/*
 * Checks the list helpers behind the multi-selection, above all that they keep the order of the
 * keys.
 */
import { expect, test } from 'vitest';
import { toggleKey } from '../../services/lists/toggleKey';
import { selectableKeys, uniqueKeys } from './multiSelect';

test('a key is added once, in the order of the presses, and taken out again', () => {
  expect(toggleKey(['2', '1'], '3')).toEqual(['2', '1', '3']);
  expect(toggleKey(['2', '1', '3'], '1')).toEqual(['2', '3']);
  expect(uniqueKeys(['2', '1', '2'])).toEqual(['2', '1']);
});

test('items that left, or that nobody may select, leave the selection', () => {
  const items = [{ key: '1' }, { key: '2', selectionDisabled: true }, { key: '3' }];
  // '4' has no item and '2' is disabled. The rest stay in the order of the keys, not of the items.
  expect(selectableKeys(['3', '4', '2', '1'], items)).toEqual(['3', '1']);
});
