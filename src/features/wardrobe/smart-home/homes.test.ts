import { expect, test } from 'vitest';
import { activeHome, changeHomes, type HomesEvent, startHomes } from './homes';

const after = (...events: HomesEvent[]) => events.reduce(changeHomes, startHomes);
const labels = (...events: HomesEvent[]) => after(...events).homes.map(({ label }) => label);

const [first, second, third] = startHomes.homes.map(({ label }) => label);
const selectSecond: HomesEvent = { type: 'select', key: 'secondary' };
const edit = [{ type: 'open sheet' }, { type: 'edit' }] as const;

test('the first home is active until another is selected', () => {
  expect(activeHome(startHomes)?.label).toBe(first);
  const state = after({ type: 'open sheet' }, selectSecond);
  expect(activeHome(state)?.label).toBe(second);
  expect(state.sheetOpen).toBe(false);
});

test.each([
  ['  书房  ', '书房'],
  ['   ', second],
])('a home renamed to %j is called %s', (name, label) => {
  const rename = [...edit, { type: 'rename' }, { type: 'write', name }, { type: 'confirm' }] as const;
  expect(labels(selectSecond, ...rename)).toEqual([first, label, third]);
  expect(after(selectSecond, ...rename).openDialog).toBe('edit');
});

test('the name field starts from the name when renaming, and empty when adding', () => {
  expect(after(selectSecond, ...edit, { type: 'rename' }).nameDraft).toBe(second);
  expect(after({ type: 'write', name: '旧' }, { type: 'add' }).nameDraft).toBe('');
});

test('added homes follow the others, each with a key of its own', () => {
  const add = [{ type: 'add' }, { type: 'write', name: ' 书房 ' }, { type: 'confirm' }] as const;
  const { homes, openDialog } = after(...add, ...add);
  expect(homes.map(({ label }) => label)).toEqual([first, second, third, '书房', '书房']);
  expect(new Set(homes.map(({ key }) => key)).size).toBe(5);
  expect(openDialog).toBe('none');
  expect(labels({ type: 'add' }, { type: 'confirm' })).toHaveLength(3);
});

test('once a home is deleted the first one is active', () => {
  const state = after(selectSecond, ...edit, { type: 'delete' }, { type: 'confirm' });
  expect(state.homes.map(({ label }) => label)).toEqual([first, third]);
  expect(activeHome(state)?.label).toBe(first);
  expect(state.openDialog).toBe('none');
});

test.each([
  ['rename', 'edit'],
  ['clear', 'edit'],
  ['delete', 'edit'],
  ['edit', 'none'],
  ['add', 'none'],
] as const)('cancelling "%s" leads to "%s"', (type, dialog) => {
  const state = after(...edit, { type }, { type: 'cancel' });
  expect(state.openDialog).toBe(dialog);
  expect(state.homes).toEqual(startHomes.homes);
});
