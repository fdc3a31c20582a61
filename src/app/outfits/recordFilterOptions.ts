import type { ClothesFilterDraft, FilterOption } from '../../widgets/garment-filter/filterOption';
import { derived } from '../coordinator/derived';
import { FILTER_COLOR_SWATCHES } from '../dictionaries/colorSwatches';
import { blankFilterOptions } from '../wardrobe/filterOptions';

/** Keyed by the tags' codes: without the dictionary their ids are unknown. */
const byCode = (labels: Record<string, string>): FilterOption[] =>
  Object.entries(labels).map(([key, label]) => ({ key, label }));

const SEASONS = byCode({ spring: '春季', summer: '夏季', autumn: '秋季', winter: '冬季' });
const STATUSES = byCode({ idle: '闲置', normal: '正常', discard: '计划丢弃' });
const OCCASIONS = byCode({
  party: '聚会',
  daily: '日常',
  date: '约会',
  shopping: '逛街',
  outdoor: '户外',
  indoor: '室内',
  business: '商务',
  work: '上班',
});
/** Keyed by name, which is how garments hold their colours. */
const COLORS = '炭黑 中灰 米白 橘橙 卡其 烟粉 咖棕 酒红 雾蓝 军绿 姜黄 灰紫'
  .split(' ')
  .map((name): FilterOption => ({ key: name, label: name, color: FILTER_COLOR_SWATCHES.get(name) }));

const orElse = (options: FilterOption[], builtIn: FilterOption[]) => (options.length > 0 ? options : builtIn);

/** The record screen's filter: the wardrobe's lists, and a built-in one for each that hasn't come. */
export const recordFilterOptions = derived(
  (state) => [blankFilterOptions(state)] as const,
  ([lists]): ClothesFilterDraft => ({
    ...lists,
    seasonOptions: orElse(lists.seasonOptions, SEASONS),
    colorOptions: orElse(lists.colorOptions, COLORS),
    statusOptions: orElse(lists.statusOptions, STATUSES),
    occasionOptions: orElse(lists.occasionOptions, OCCASIONS),
  }),
);
