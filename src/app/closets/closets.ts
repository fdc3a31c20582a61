import type { WardrobeCloset } from '../../services/api/wardrobe';
import type { AppState } from '../appState';
import { derived } from '../coordinator/derived';
import { GARMENT_CATEGORY_FALLBACK_ITEMS } from '../dictionaries/garmentCategories';
import { garments } from '../garments/garments';

/** The current closet. */
export const closet = ({ closets, currentClosetId }: AppState): WardrobeCloset | null =>
  closets.find(({ id }) => id === currentClosetId) ?? null;

/** What the order doesn't name comes last. */
export function inOrder(closets: readonly WardrobeCloset[], order: readonly number[]): WardrobeCloset[] {
  const place = ({ id }: WardrobeCloset) => (order.includes(id) ? order.indexOf(id) : order.length);
  return [...closets].sort((one, other) => place(one) - place(other));
}

/** Until the service has given a new closet its id, a negative one stands in. */
export const isBeingCreated = ({ id }: Pick<WardrobeCloset, 'id'>) => id < 0;

export const isBeingDeleted = ({ closetChanges }: Pick<AppState, 'closetChanges'>, closetId: number | null) =>
  closetChanges.some(({ id, kind }) => id === closetId && kind === 'delete');

/** The current closet is being renamed, cleared or deleted. */
export const renameSubmitting = ({ closetChanges, currentClosetId }: AppState) =>
  closetChanges.some(({ id }) => id === currentClosetId);

/** A closet may come without a name. */
const closetLabel = (id: number, name: string) => name.trim() || `衣橱 ${id}`;

export const closetSwitcherItems = derived(
  (state) => [state.closets, state.currentClosetId, garments(state).length] as const,
  ([closets, currentClosetId, loaded]) =>
    closets.map(({ id, name, clothesCount, coverUrl }) => ({
      key: String(id),
      label: closetLabel(id, name),
      count: clothesCount ?? (id === currentClosetId ? loaded : 0),
      coverUrl,
    })),
);

/** Where the garments of one closet can go. */
export const otherClosets = (
  state: Pick<AppState, 'closets' | 'closetChanges'>,
  sourceClosetId: number | null,
) =>
  state.closets.filter(
    ({ id }) => id !== sourceClosetId && !isBeingCreated({ id }) && !isBeingDeleted(state, id),
  );

export const moveTargetOptions = derived(
  (state) => [state.closets, state.closetChanges, state.moveRequest] as const,
  ([closets, closetChanges, { sourceClosetId, targetClosetId }]) =>
    otherClosets({ closets, closetChanges }, sourceClosetId).map(({ id, name }) => ({
      key: String(id),
      label: closetLabel(id, name),
      selected: id === targetClosetId,
    })),
);

/** Every category with the number of the current closet's garments in it. */
export const closetCategoryRows = derived(
  (state) => [state.categoryTags, garments(state), state.appliedFilter.categoryKeys] as const,
  ([categoryTags, list, chosenKeys]) => {
    const counts = new Map<string, number>();
    for (const { categoryL1TagId } of list) {
      const key = String(categoryL1TagId);
      counts.set(key, (counts.get(key) ?? 0) + 1);
    }
    const categories =
      categoryTags.length > 0
        ? categoryTags.map(({ id, name }) => ({ key: String(id), label: name }))
        : GARMENT_CATEGORY_FALLBACK_ITEMS;
    return categories.map((category) => ({
      ...category,
      count: counts.get(category.key) ?? 0,
      selected: chosenKeys.includes(category.key),
    }));
  },
);
