/*
 * Picks one of two calendar queries, all outfits or the favourites, and hands it to the paged
 * list, which reads again after writes to outfits.
 */
import { type CalendarOutfit, getCalendarOutfits, getFavoriteCalendarOutfits } from '../api/calendar';
import { usePagedList } from '../loads/usePagedList';

interface SavedOutfitsOptions {
  occasionTagId?: number;
  favoritesOnly?: boolean;
  paused?: boolean;
}

/** The person's saved outfits, twenty at a time. */
export function useSavedOutfits({ occasionTagId, favoritesOnly = false, paused }: SavedOutfitsOptions = {}) {
  const getOutfits = favoritesOnly ? getFavoriteCalendarOutfits : getCalendarOutfits;
  // Both filters are in the key, so changing either starts a new list: "false:undefined" by
  // default, "true:3" for favourites with tag 3.
  return usePagedList(`${favoritesOnly}:${occasionTagId}`, {
    pageSize: 20,
    read: (page) => getOutfits({ ...page, occasionTagId }),
    idOf: (outfit: CalendarOutfit) => outfit.id,
    follows: 'outfits',
    paused,
  });
}
