import type { WardrobeGarment } from '../../services/api/wardrobe';

export const MAX_OUTFIT_GARMENTS = 10;
const MAX_OF_ONE_CATEGORY = 3;

/** A garment that hasn't been loaded yet counts too. */
type Counted = Pick<WardrobeGarment, 'categoryL1TagId'> | undefined;

/** What keeps one more garment out of an outfit, if anything does. */
export function findGarmentLimit(
  chosen: readonly Counted[],
  garment: Counted,
): 'total' | 'category' | undefined {
  if (chosen.length >= MAX_OUTFIT_GARMENTS) return 'total';
  const category = garment?.categoryL1TagId;
  if (category === undefined) return undefined;
  const alike = chosen.filter((other) => other?.categoryL1TagId === category);
  return alike.length >= MAX_OF_ONE_CATEGORY ? 'category' : undefined;
}
