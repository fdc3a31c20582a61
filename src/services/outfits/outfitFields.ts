/*
 * Reads an outfit's image and its id lists; without a usable address or id they give undefined or
 * an empty list.
 */
import type { CalendarOutfit } from '../api/calendar';

export function resolveOutfitImageSource({ imageUrl, coverImageUrl }: CalendarOutfit) {
  // `||` and not `??`, so an empty `imageUrl` gives way to the cover too.
  const uri = imageUrl || coverImageUrl;
  return uri ? { uri } : undefined;
}

/** The ids in a text such as "12,15". */
export const parseIdList = (text = ''): number[] =>
  text
    .split(',')
    .map(Number)
    .filter((id) => Number.isInteger(id) && id > 0);
