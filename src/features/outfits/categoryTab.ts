/*
 * Defines a tab's shape, the fixed tab for everything and the step from a wardrobe tag, whose id 7
 * becomes the key "7".
 */
import type { WardrobeTag } from '../../services/api/wardrobeTags';

export interface CategoryTab {
  key: string;
  label: string;
}

export const ALL_CATEGORIES: CategoryTab = { key: 'all', label: '全部' };

export const toCategoryTab = ({ id, name }: WardrobeTag): CategoryTab => ({ key: String(id), label: name });
