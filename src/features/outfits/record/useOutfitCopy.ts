import { useEffect, useRef, useState } from 'react';
import { type CalendarOutfit, createCalendarOutfit } from '../../../services/api/calendar';
import { copyOutfit } from '../../../services/outfits/copyOutfit';

const FALLBACKS = { moodTagId: 1, locationId: '1', cityName: '' };

interface OutfitCopy {
  day: string;
  /** Not raised once the screen is gone. */
  onCopied: () => void;
  onFailed: () => void;
}

/** Adds a saved outfit to a day as a further entry, one at a time. */
export function useOutfitCopy({ day, onCopied, onFailed }: OutfitCopy) {
  const [copyingId, setCopyingId] = useState<number>();
  const running = useRef<CalendarOutfit>(undefined);
  useEffect(
    () => () => {
      running.current = undefined;
    },
    [],
  );

  async function copy(outfit: CalendarOutfit) {
    if (running.current) return;
    running.current = outfit;
    setCopyingId(outfit.id);
    try {
      await createCalendarOutfit(copyOutfit(outfit, day, FALLBACKS));
    } catch {
      running.current = undefined;
      setCopyingId(undefined);
      return onFailed();
    }
    // It stays busy: the screen may be seen for a moment longer, until the calendar has been loaded.
    if (running.current) onCopied();
  }

  return { copyingId, copy };
}
