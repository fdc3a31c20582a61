/*
 * Keeps the garments that were picked and turns the listed ones into grid items. Both toggle and
 * items ask findGarmentLimit, so the press and the look of an item follow the same rule.
 */
import { useMemo, useState } from 'react';
import { useStableCallback } from '../../../design/touch/useStableCallback';
import type { WardrobeGarment } from '../../../services/api/wardrobe';
import { findGarmentLimit } from '../garmentLimits';
import type { LookbookItem } from './CommunityOutfitLookbookGrid';
import { garmentThumbnail } from './useRecordGarments';

const LIMIT_TEXTS = { total: '衣服最多添加添加十件', category: '每类单品只能添加三件衣物呦' };

/** Picked garments stay picked, in their order, when the list no longer shows them. */
export function useGarmentSelection(listed: readonly WardrobeGarment[], showNotice: (text: string) => void) {
  const [selection, setSelection] = useState<WardrobeGarment[]>([]);

  const toggle = useStableCallback((key: string) => {
    const isIt = ({ id }: WardrobeGarment) => String(id) === key;
    const garment = listed.find(isIt);
    const limit = findGarmentLimit(selection, garment);
    // Removal is tested before the limit, so a picked garment can be given back when the selection
    // is full. A key that is neither picked nor listed adds nothing.
    if (selection.some(isIt)) setSelection(selection.filter((other) => !isIt(other)));
    else if (limit) showNotice(LIMIT_TEXTS[limit]);
    else if (garment) setSelection([...selection, garment]);
  });

  const items = useMemo(
    () =>
      listed.map((garment): LookbookItem => {
        const selected = selection.some(({ id }) => id === garment.id);
        // A picked garment is never disabled, for the same reason.
        const disabled = !selected && findGarmentLimit(selection, garment) !== undefined;
        return { ...garmentThumbnail(garment), selected, disabled };
      }),
    [listed, selection],
  );
  return { selection, items, toggle };
}
