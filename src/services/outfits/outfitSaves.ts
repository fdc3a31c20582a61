import type { CalendarOutfit } from '../api/calendar';

type Listener = (saved: CalendarOutfit) => void;

const listeners = new Set<Listener>();

/**
 * Tells each change of a stored outfit that the service has accepted, whoever made it. An update replaces what the
 * form holds, so an outfit that is changed from an older copy would lose it. Returns the stop.
 */
export function onOutfitSaved(listener: Listener): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function tellOutfitSaved(saved: CalendarOutfit) {
  for (const listener of listeners) listener(saved);
}
