import type { GarmentSearch, WardrobeGarment } from '../../services/api/wardrobe';
import type { WardrobeTag } from '../../services/api/wardrobeTags';
import type { AppState } from '../appState';
import { isTagChosen } from '../dictionaries/wardrobeTags';

/** What the wardrobe home asks for. */
export interface GarmentQuery {
  /** Equal for the same closet, keyword and filter. */
  key: string;
  search: GarmentSearch;
  /** A keyword or a filter leaves some of the closet out. */
  isNarrowed: boolean;
  /** Decides what the service can't: it takes one colour, category, status and occasion. */
  accepts: (garment: WardrobeGarment) => boolean;
}

export function buildGarmentQuery(state: AppState): GarmentQuery | null {
  const { currentClosetId, appliedFilter: filter, appliedSearchKeyword: keyword } = state;
  if (!currentClosetId || currentClosetId < 0) return null;

  const { search, isNarrowed, accepts } = buildGarmentFilter(filter, state);
  return {
    key: JSON.stringify([currentClosetId, keyword, filter]),
    search: { closetId: currentClosetId, keyword: keyword || undefined, ...search },
    isNarrowed: isNarrowed || Boolean(keyword),
    accepts,
  };
}

/** What the choices of a filter sheet ask for. */
export function buildGarmentFilter(
  filter: AppState['appliedFilter'],
  state: Pick<AppState, 'statusTags' | 'occasionTags' | 'seasonTags'>,
): Omit<GarmentQuery, 'key'> {
  const categories = filter.categoryKeys.map(Number).filter((id) => id > 0);
  const statuses = tagIds(filter.statusKeys, state.statusTags);
  const occasions = tagIds(filter.occasionKeys, state.occasionTags);
  const colors = filter.colorKeys;
  const seasonTagIds = tagIds(filter.seasonKeys, state.seasonTags);
  return {
    search: {
      color: only(colors),
      categoryL1TagId: only(categories),
      statusTagId: only(statuses),
      occasionTagId: only(occasions),
      seasonTagIds: seasonTagIds.length > 0 ? seasonTagIds : undefined,
      sort: filter.sortKey === 'upload' ? 0 : undefined,
    },
    isNarrowed: [colors, categories, statuses, occasions, seasonTagIds].some(({ length }) => length > 0),
    accepts: ({ categoryL1TagId, statusTagId, occasionTagId, primaryColor, accentColor }) =>
      isAmong(categories, categoryL1TagId) &&
      isAmong(statuses, statusTagId) &&
      isAmong(occasions, occasionTagId) &&
      isAmong(colors, primaryColor, accentColor),
  };
}

function tagIds(keys: readonly string[], tags: readonly WardrobeTag[]): number[] {
  const named = tags.filter((tag) => isTagChosen(keys, tag)).map(({ id }) => id);
  return [...new Set([...keys.map(Number).filter((id) => id > 0), ...named])];
}

const only = <Value>(values: readonly Value[]) => (values.length === 1 ? values[0] : undefined);

const isAmong = <Value>(chosen: readonly Value[], ...values: (Value | undefined)[]) =>
  chosen.length < 2 || values.some((value) => value !== undefined && chosen.includes(value));
