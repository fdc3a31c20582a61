import type { CalendarOutfit, CalendarOutfitFields } from '../api/calendar';
import { resolveOutfitImageSource } from './outfitFields';

/**
 * What to save to put an outfit on another day. `fallbacks` fill what the outfit lacks; its weather goes along
 * only where they name it.
 */
export function copyOutfit(
  outfit: CalendarOutfit,
  outfitDate: string,
  fallbacks: CalendarOutfitFields,
): CalendarOutfitFields {
  const { occasionTagId, moodTagId, note, garmentIds, locationId, cityName, coordinates } = outfit;
  const filled = Object.entries({
    sourceType: '4',
    status: 1,
    favoriteStatus: 0,
    likeStatus: 0,
    ...fallbacks,
  }).map(([field, fallback]) => [field, outfit[field as keyof CalendarOutfitFields] ?? fallback]);
  return {
    outfitDate,
    occasionTagId,
    moodTagId,
    note,
    garmentIds,
    locationId,
    cityName,
    coordinates,
    imageUrl: resolveOutfitImageSource(outfit)?.uri,
    ...Object.fromEntries(filled),
  };
}
