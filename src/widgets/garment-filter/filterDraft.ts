import type { ClothesFilterDraft, FilterOption } from './filterOption';

/** In a "single" section a press replaces the choice, in a "multiple" one it adds or removes. */
export type SelectionRule = 'single' | 'multiple';

function mapSections<Result>(lists: ClothesFilterDraft, read: (options: FilterOption[]) => Result) {
  return {
    sortOptions: read(lists.sortOptions),
    seasonOptions: read(lists.seasonOptions),
    colorOptions: read(lists.colorOptions),
    categoryOptions: read(lists.categoryOptions),
    statusOptions: read(lists.statusOptions),
    occasionOptions: read(lists.occasionOptions),
  };
}

/** What a freshly opened sheet shows: nothing is chosen, whatever the lists say. */
export const createDraft = (lists: ClothesFilterDraft): ClothesFilterDraft =>
  mapSections(lists, (options) => options.map((option) => ({ ...option, selected: false })));

export const createResetDraft = (draft: ClothesFilterDraft): ClothesFilterDraft =>
  mapSections(draft, (options) =>
    options.map((option) => ({ ...option, selected: option.defaultSelected ?? false })),
  );

export function toggleOptionSelection(
  options: FilterOption[],
  key: string,
  rule: SelectionRule,
): FilterOption[] {
  return options.map((option) => {
    if (option.key !== key) return rule === 'single' ? { ...option, selected: false } : option;
    if (option.disabled) return option;
    return { ...option, selected: rule === 'single' || !option.selected };
  });
}

/** Equal for drafts that look alike and hold the same choices. */
export function buildDraftSignature(draft: ClothesFilterDraft): string {
  const sign = (option: FilterOption) => [
    option.key,
    option.label,
    option.selected ?? false,
    option.defaultSelected ?? false,
    option.disabled ?? false,
    option.icon !== undefined,
    option.color,
  ];
  return JSON.stringify(mapSections(draft, (options) => options.map(sign)));
}

export const draftsEqual = (one: ClothesFilterDraft, other: ClothesFilterDraft) =>
  buildDraftSignature(one) === buildDraftSignature(other);
