/*
 * Translates between the stored filter, which holds only keys, and the option lists that a filter
 * sheet draws. optionsWith goes one way: it joins the chosen keys with the tags in the state and
 * marks what is selected. buildFilterStateFromDraft goes back and keeps just the keys of the
 * marked options. A key that has no option in the lists is therefore lost once the sheet's draft
 * is stored.
 */
import { remotePicture } from '../../design/image/remotePicture';
import type { WardrobeTag } from '../../services/api/wardrobeTags';
import type { ClothesFilterDraft, FilterOption } from '../../widgets/garment-filter/filterOption';
import type { AppState } from '../appState';
import { derived } from '../coordinator/derived';
import { FILTER_COLOR_FALLBACK, FILTER_COLOR_SWATCHES } from '../dictionaries/colorSwatches';
import { GARMENT_CATEGORY_PRESETS } from '../dictionaries/garmentCategories';
import { isTagChosen, normalizeWardrobeStatusLabel } from '../dictionaries/wardrobeTags';
import { type ClothesFilterState, DEFAULT_CLOTHES_FILTER_STATE } from './filterState';

/**
 * Every field besides sortKey has to be a list, since a filter counts as applied as soon as one of
 * them isn't empty. The default state gives false; the same state with one colour gives true.
 */
export const isFilterStateApplied = ({ sortKey, ...chosen }: ClothesFilterState): boolean =>
  sortKey !== 'upload' || Object.values(chosen).some((keys) => keys.length > 0);

/**
 * Keys come out in the order of the options, not in the order they were pressed.
 */
const selectedKeys = (options: readonly FilterOption[]) =>
  options.filter(({ selected }) => selected).map(({ key }) => key);

/**
 * Sorting takes a single key: the first marked option wins, and 'upload' stands in when none is
 * marked.
 */
export const buildFilterStateFromDraft = (draft: ClothesFilterDraft): ClothesFilterState => ({
  sortKey: selectedKeys(draft.sortOptions)[0] ?? 'upload',
  seasonKeys: selectedKeys(draft.seasonOptions),
  colorKeys: selectedKeys(draft.colorOptions),
  categoryKeys: selectedKeys(draft.categoryOptions),
  statusKeys: selectedKeys(draft.statusOptions),
  occasionKeys: selectedKeys(draft.occasionOptions),
});

/**
 * Gives one option per tag in the same order. The status and occasion lists depend on that, as
 * they look up each option's tag by its index.
 */
const tagOptions = (tags: readonly WardrobeTag[], keys: readonly string[]): FilterOption[] =>
  tags.map((tag) => ({ key: String(tag.id), label: tag.name, selected: isTagChosen(keys, tag) }));

/** A filter sheet's six lists, with these choices. */
const optionsWith = (pickChoices: (state: AppState) => ClothesFilterState) =>
  derived(
    (state) =>
      [
        pickChoices(state),
        state.seasonTags.length > 0 ? state.seasonTags : state.seasonDict,
        state.colorTags,
        state.categoryTags,
        state.statusTags,
        state.occasionTags,
      ] as const,
    ([draft, seasons, colors, categories, statuses, occasions]): ClothesFilterDraft => ({
      sortOptions: [
        { key: 'upload', label: '上传时间', selected: draft.sortKey === 'upload', defaultSelected: true },
      ],
      seasonOptions: tagOptions(seasons, draft.seasonKeys),
      colorOptions: colors.map(({ name }) => ({
        key: name,
        label: name,
        selected: draft.colorKeys.includes(name),
        color: FILTER_COLOR_SWATCHES.get(name) ?? FILTER_COLOR_FALLBACK,
      })),
      categoryOptions: GARMENT_CATEGORY_PRESETS.map((preset) => {
        // Presets decide which categories appear and in what order; a tag only lends its id. A
        // preset whose label matches a tag with id 12 gets the key '12', and without such a tag it
        // keeps its own key.
        const tag = categories.find(({ name }) => name === preset.label);
        const key = tag ? String(tag.id) : preset.key;
        return { key, label: preset.label, selected: draft.categoryKeys.includes(key) };
      }),
      statusOptions: tagOptions(statuses, draft.statusKeys).map((option, index) => ({
        ...option,
        label: normalizeWardrobeStatusLabel(option.label, statuses[index]?.code),
      })),
      occasionOptions: tagOptions(occasions, draft.occasionKeys).map((option, index) => ({
        ...option,
        icon: remotePicture(occasions[index]?.iconImageUrl),
      })),
    }),
  );

/**
 * Reads the draft and not the applied filter, so the open sheet shows choices that aren't
 * confirmed yet.
 */
export const filterOptions = optionsWith((state) => state.filterDraft);

/** For a screen that keeps choices of its own. */
export const blankFilterOptions = optionsWith(() => DEFAULT_CLOTHES_FILTER_STATE);
