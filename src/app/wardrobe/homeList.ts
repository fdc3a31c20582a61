/*
 * Works out what the wardrobe home shows from the app's state: the cards of the active tab, the
 * strip of favourites, and the reason for an empty grid. Nothing is stored here; each list is
 * derived from the inputs that its first function names.
 */
import type { EmptyReason, GridItem } from '../../features/wardrobe/home/homeTabs';
import type { AppState } from '../appState';
import { closet } from '../closets/closets';
import { derived } from '../coordinator/derived';
import { favoriteGarments, garmentListStatus, garments, isFavoriteGarment } from '../garments/garments';
import { favoriteCard, garmentCard, outfitCard } from './cards';
import { isFilterStateApplied } from './filterOptions';

const FAVORITES_SHOWN = 10;

/**
 * The favourite tab filters the same garments as the single tab, whereas the strip below reads
 * favoriteGarments.
 */
const itemsOfTab = {
  single: derived(
    (state) => [garments(state)] as const,
    ([list]) => list.map(garmentCard),
  ),
  outfit: derived(
    (state) => [state.calendarOutfits] as const,
    ([list]) => list.map(outfitCard),
  ),
  favorite: derived(
    (state) => [garments(state)] as const,
    ([list]) => list.filter(isFavoriteGarment).map(garmentCard),
  ),
};

/** The cards of the tab that the wardrobe home shows. */
export const homeItems = (state: AppState): GridItem[] => itemsOfTab[state.activePrimaryTabKey](state);

export const favoriteStripItems = derived(
  (state) => [favoriteGarments(state)] as const,
  ([list]) => list.slice(0, FAVORITES_SHOWN).map(favoriteCard),
);

/** What that tab says if it has no cards. */
export function findEmptyReason(state: AppState): EmptyReason {
  const isOutfits = state.activePrimaryTabKey === 'outfit';
  const status = isOutfits ? state.outfitsStatus : garmentListStatus(state);
  // The status goes first, so that a list still loading or failed isn't called empty.
  if (status === 'loading' || status === 'failed') return status;
  if (isOutfits) return 'empty';
  if (state.appliedSearchKeyword.trim()) return 'noSearchMatch';
  // A filter is blamed unless the closet is known to hold nothing: a count of 0 gives 'empty',
  // while 12 or an unknown closet gives 'noFilterMatch'.
  const hidesGarments = isFilterStateApplied(state.appliedFilter) && closet(state)?.clothesCount !== 0;
  return hidesGarments ? 'noFilterMatch' : 'empty';
}
