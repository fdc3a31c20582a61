/*
 * Checks the pure functions behind the filter's draft: opening, resetting, toggling and comparing.
 * They need no rendering, so plain lists go in and the chosen keys come out.
 */
import { expect, test } from 'vitest';
import { createDraft, createResetDraft, draftsEqual, toggleOptionSelection } from './filterDraft';
import type { ClothesFilterDraft, FilterOption } from './filterOption';

/**
 * The two seasons come in chosen, one of them disabled, to show that opening clears both. Only
 * `upload` is a default, so it alone is chosen after a reset.
 */
const lists: ClothesFilterDraft = {
  sortOptions: [{ key: 'upload', label: '上传时间', defaultSelected: true }],
  seasonOptions: [
    { key: '1', label: '春季', selected: true },
    { key: '2', label: '夏季', disabled: true, selected: true },
  ],
  colorOptions: [{ key: '炭黑', label: '炭黑', color: '#282828' }],
  categoryOptions: [],
  statusOptions: [],
  occasionOptions: [],
};

const selectedKeys = (options: FilterOption[]) =>
  options.filter(({ selected }) => selected).map(({ key }) => key);

test('a sheet opens with nothing chosen, and a reset chooses the defaults', () => {
  const draft = createDraft(lists);
  expect(Object.values(draft).flatMap(selectedKeys)).toEqual([]);
  expect(Object.values(createResetDraft(draft)).flatMap(selectedKeys)).toEqual(['upload']);
});

// In a "single" section a press on the chosen `a` keeps it, and a press on `b` clears even the
// disabled option. In a "multiple" one the disabled option never changes, whether it is pressed
// itself or not.
test.each([
  ['single', 'b', ['b']],
  ['single', 'a', ['a']],
  ['multiple', 'b', ['a', 'b', 'locked']],
  ['multiple', 'a', ['locked']],
  ['multiple', 'locked', ['a', 'locked']],
] as const)('in a %s section a press on "%s" leaves %j', (rule, key, expected) => {
  const options: FilterOption[] = [
    { key: 'a', label: 'A', selected: true },
    { key: 'b', label: 'B' },
    { key: 'locked', label: 'C', selected: true, disabled: true },
  ];
  expect(selectedKeys(toggleOptionSelection(options, key, rule))).toEqual(expected);
});

test('drafts are equal when they look alike and hold the same choices', () => {
  const draft = createDraft(lists);
  const withColor = (change: Partial<FilterOption>) => ({
    ...draft,
    colorOptions: draft.colorOptions.map((option) => ({ ...option, ...change })),
  });
  // Handlers are not compared, and a missing `disabled` counts as `false`.
  expect(draftsEqual(draft, withColor({ onPress: () => {}, disabled: false }))).toBe(true);
  // Each change alone has to make a difference, as the form's `key` rests on the same signature.
  for (const change of [{ color: '#000' }, { label: '黑' }, { selected: true }, { disabled: true }]) {
    expect(draftsEqual(draft, withColor(change))).toBe(false);
  }
});
