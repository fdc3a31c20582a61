import { expect, it } from 'vitest';
import type { WardrobeGarment } from '../../services/api/wardrobe';
import type { WardrobeTag } from '../../services/api/wardrobeTags';
import { parseIdList } from '../../services/outfits/outfitFields';
import { initialState } from '../appState';
import {
  normalizeWardrobeStatusLabel,
  resolveIndexedDictLabel,
  resolveWardrobeCategorySelection,
} from '../dictionaries/wardrobeTags';
import { sortGarmentsForDisplay } from '../garments/garments';
import { buildFilterStateFromDraft, filterOptions } from './filterOptions';
import { DEFAULT_CLOTHES_FILTER_STATE } from './filterState';
import { findEmptyReason } from './homeList';
import { parseGarmentIdFromHomeSelectionKey, parseOutfitIdFromHomeSelectionKey } from './selectionKeys';

it.each([
  ['42', 42, null],
  ['favorite-42', 42, null],
  ['outfit-9', null, 9],
  ['favorite-abc', null, null],
  ['-1', null, null],
  ['', null, null],
])('the selection key "%s" names garment %s and outfit %s', (key, garment, outfit) => {
  expect(parseGarmentIdFromHomeSelectionKey(key)).toBe(garment);
  expect(parseOutfitIdFromHomeSelectionKey(key)).toBe(outfit);
});

it('an empty list of ids names nothing', () => {
  expect(parseIdList(' 12, 7,x,,0 ')).toEqual([12, 7]);
  expect(parseIdList('')).toEqual([]);
});

it('finds labels and paths of tags', () => {
  const entries: WardrobeTag[] = [
    { id: 5, name: 'A', code: 'a' },
    { id: 6, name: 'B' },
  ];
  const labels = [6, 'B', 'a', 2, '9', ' ', null].map((value) => resolveIndexedDictLabel(entries, value));
  expect(labels).toEqual(['B', 'B', 'A', 'B', '9', undefined, undefined]);

  const categories: WardrobeTag[] = [{ id: 3, name: 'U', children: [{ id: 12, name: 'T' }] }];
  expect(resolveWardrobeCategorySelection(categories, 12)).toEqual({
    key: '12',
    label: 'U / T',
    parentKey: '3',
    categoryL1TagId: 3,
    categoryL2TagId: 12,
  });
  expect(resolveWardrobeCategorySelection(categories, 3)).toMatchObject({ key: '3', parentKey: '3' });
  expect(resolveWardrobeCategorySelection(categories, 4)).toEqual({ key: '', label: '', parentKey: '' });

  expect(normalizeWardrobeStatusLabel('正常', 'Discarded')).toBe('计划丢弃');
  expect(normalizeWardrobeStatusLabel('已闲置很久')).toBe('闲置');
});

it('the filter options keep a choice by id, name or code, and give it back', () => {
  const state = initialState();
  const options = filterOptions({
    ...state,
    filterDraft: { ...state.filterDraft, seasonKeys: ['spring'], colorKeys: ['米色'], occasionKeys: ['46'] },
    seasonTags: [{ id: 31, name: '春季', code: 'spring' }],
    colorTags: [
      { id: 1, name: '米色' },
      { id: 2, name: '荧光' },
    ],
    categoryTags: [{ id: 11, name: '上装' }],
    occasionTags: [{ id: 46, name: '聚会', iconImageUrl: 'http://a/b.SVG?x=1' }],
  });
  expect(options.occasionOptions[0]?.icon).toEqual({ svgUri: 'http://a/b.SVG?x=1' });
  expect(options.colorOptions.map(({ color }) => color)).toEqual(['#E8DCC8', '#D9D3CC']);
  expect(options.categoryOptions.slice(0, 2).map(({ key }) => key)).toEqual(['11', 'category-bottom']);
  expect(buildFilterStateFromDraft(options)).toEqual({
    sortKey: 'upload',
    seasonKeys: ['31'],
    colorKeys: ['米色'],
    categoryKeys: [],
    statusKeys: [],
    occasionKeys: ['46'],
  });
});

const filtered = { appliedFilter: { ...DEFAULT_CLOTHES_FILTER_STATE, colorKeys: ['荧光'] } };

it.each([
  ['empty', 0, {}],
  ['noFilterMatch', 21, filtered],
  ['empty', 0, filtered],
  ['loading', 21, { ...filtered, garmentsStatus: 'loading' }],
  ['failed', 21, { ...filtered, garmentsStatus: 'failed' }],
  ['noSearchMatch', 21, { ...filtered, appliedSearchKeyword: '西装' }],
  ['empty', 21, { ...filtered, activePrimaryTabKey: 'outfit' }],
] as const)(
  'a tab without cards is called "%s" in a closet of %i garments with %j',
  (reason, clothesCount, cells) => {
    const closets = [{ id: 7, userId: 1, name: '通勤衣橱', clothesCount }];
    const shown = { closets, currentClosetId: 7, garmentsStatus: 'loaded', outfitsStatus: 'loaded' } as const;
    expect(findEmptyReason({ ...initialState(), ...shown, ...cells })).toBe(reason);
  },
);

it('shows the newest first, whatever the form of its time', () => {
  const list: WardrobeGarment[] = [
    { id: 1 },
    { id: 2, createdAt: '2026-01-24 10:30:00' },
    { id: 3, createdAt: '2026-01-24T10:30:01' },
    { id: 4, createdAt: '2026-01-24T10:30:00' },
  ];
  expect(sortGarmentsForDisplay(list).map(({ id }) => id)).toEqual([3, 4, 2, 1]);
});
