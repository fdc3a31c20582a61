import { useMemo, useState } from 'react';
import {
  type GarmentSearch,
  getWardrobeGarmentsPage,
  type WardrobeGarment,
} from '../../../services/api/wardrobe';
import { usePagedList } from '../../../services/loads/usePagedList';
import type { Thumbnail } from '../../../widgets/outfit-picker/thumbnail';

/** What the filter sheet's choices ask of the service, and what is left to decide on the device. */
export interface GarmentFilter {
  search: GarmentSearch;
  /** Some garments may be left out. */
  isNarrowed: boolean;
  accepts: (garment: WardrobeGarment) => boolean;
}

/** The photo comes before the cut-out here. */
export const garmentThumbnail = ({
  id,
  name,
  imageUrl,
  cutoutImageUrl,
  images,
}: WardrobeGarment): Thumbnail => ({
  key: String(id),
  label: name || '单品',
  uri: imageUrl || cutoutImageUrl || images?.find(({ url }) => url)?.url,
});

/** The garments that can be picked: those with a picture. When another question fails, the last answer stays. */
export function useRecordGarments({ search, accepts }: GarmentFilter, closetId: number | undefined) {
  const question = { ...search, closetId };
  const list = usePagedList(JSON.stringify(question), {
    pageSize: 20,
    read: ({ page, pageSize }) =>
      getWardrobeGarmentsPage({ pageNo: page, pageSize, searchRequest: { page, pageSize, ...question } }),
    idOf: (garment: WardrobeGarment) => garment.id,
    follows: 'garments',
  });
  const answer = useMemo(
    () => list.rows.filter((garment) => accepts(garment) && garmentThumbnail(garment).uri),
    [list.rows, accepts],
  );

  const [lastAnswer, setLastAnswer] = useState(answer);
  if (list.status === 'loaded' && answer !== lastAnswer) setLastAnswer(answer);
  return { ...list, rows: list.status === 'failed' ? lastAnswer : answer };
}
