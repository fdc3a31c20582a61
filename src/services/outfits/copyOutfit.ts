import {
  type CalendarOutfit,
  type CalendarOutfitFields,
  createCalendarOutfit,
  getCalendarOutfitsByDate,
  pickOutfitFormFields,
} from '../api/calendar';
import { isPassingTrouble } from '../http/errors';
import { currentSession, ensureSession } from '../http/tokenStore';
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
  const { moodTagId, locationId, cityName, coordinates } = outfit;
  const filled = Object.entries({
    sourceType: '4',
    status: 1,
    favoriteStatus: 0,
    likeStatus: 0,
    ...fallbacks,
  }).map(([field, fallback]) => [field, outfit[field as keyof CalendarOutfitFields] ?? fallback]);
  return {
    ...pickOutfitFormFields(outfit),
    outfitDate,
    moodTagId,
    locationId,
    cityName,
    coordinates,
    imageUrl: resolveOutfitImageSource(outfit)?.uri,
    ...Object.fromEntries(filled),
  };
}

/**
 * Stores a copy on its day. One that got no answer may be stored all the same: its likeness is kept in `unanswered`,
 * and the next try looks for it first.
 */
export async function storeCopyOnce(copy: CalendarOutfitFields, day: string, unanswered: Set<string>) {
  const key = likeness(copy);
  const stored = unanswered.has(key) && (await findStoredCopy(copy, day));
  unanswered.delete(key);
  if (stored) return stored;
  try {
    return await createCalendarOutfit(copy);
  } catch (error) {
    if (isPassingTrouble(error)) unanswered.add(key);
    throw error;
  }
}

/** Without an id: the list soon shows the copy too, which looks the same and may be pressed in its place. */
const likeness = ({ outfitDate, imageUrl, garmentIds, note }: CalendarOutfitFields) =>
  [outfitDate, imageUrl, garmentIds, note].join('\n');

async function findStoredCopy(copy: CalendarOutfitFields, day: string) {
  const session = currentSession();
  const entries = await getCalendarOutfitsByDate(day);
  // "Not there" would have the copy stored in the next account.
  ensureSession(session);
  return entries.find((entry) => likeness(entry) === likeness(copy));
}
