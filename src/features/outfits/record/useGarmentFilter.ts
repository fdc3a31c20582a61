/*
 * Combines the category row's key and the filter sheet's draft into one GarmentFilter through
 * resolveFilter, and loads the categories for the row. Until they arrive, tabs holds only
 * ALL_CATEGORIES.
 */
import { useMemo, useState } from 'react';
import { getWardrobeLevelOneTags } from '../../../services/api/wardrobeTags';
import { useLatestLoad } from '../../../services/loads/useLatestLoad';
import type { ClothesFilterDraft } from '../../../widgets/garment-filter/filterOption';
import { ALL_CATEGORIES, toCategoryTab } from '../categoryTab';
import type { GarmentFilter } from './useRecordGarments';

export type ResolveFilter = (draft: ClothesFilterDraft) => GarmentFilter;

/** The row of categories and the filter sheet, which together say which garments are listed. */
export function useGarmentFilter(options: ClothesFilterDraft, resolveFilter: ResolveFilter) {
  const { value: tags = [] } = useLatestLoad('categories', () =>
    getWardrobeLevelOneTags({ domain: 'garment', type: 'category' }),
  );
  const [categoryKey, setCategoryKey] = useState(ALL_CATEGORIES.key);
  // Undefined until the sheet sets a draft. Up to then, changed options still come through.
  const [changedDraft, setDraft] = useState<ClothesFilterDraft>();
  const draft = changedDraft ?? options;

  // The result keeps its identity only while resolveFilter and the draft keep theirs. A
  // resolveFilter created on each render would give a new filter each time.
  const filter = useMemo(() => {
    if (categoryKey === ALL_CATEGORIES.key) return resolveFilter(draft);
    // The row's category wins over the sheet's.
    return resolveFilter({ ...draft, categoryOptions: [{ key: categoryKey, label: '', selected: true }] });
  }, [resolveFilter, draft, categoryKey]);

  return {
    filter,
    tabs: [ALL_CATEGORIES, ...tags.map(toCategoryTab)],
    categoryKey,
    setCategoryKey,
    setDraft,
  };
}
