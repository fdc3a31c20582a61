import { type CalendarOutfit, getCalendarOutfits } from '../../services/api/calendar';
import { readPages } from '../../services/lists/readPages';
import { onOutfitSaved } from '../../services/outfits/outfitSaves';
import type { App } from '../coordinator/app';
import { loadList } from '../coordinator/loadList';
import type { Alive } from '../coordinator/runs';
import type { OutfitListCells, OutfitListKey } from './state';

const NOTE_KEYWORDS: Record<OutfitListKey, string | undefined> = {
  all: undefined,
  ai: 'AI搭配',
  my: '我的搭配',
};

/** They stay on show while they are read again. */
export const hasOutfitsOnShow = ({ outfitsKnown, calendarOutfits }: OutfitListCells) =>
  outfitsKnown && calendarOutfits.length > 0;

/** The saved outfits of the chosen list. */
export function loadOutfits(app: App) {
  const { cells } = app;
  const { outfitListKey: question } = cells.get();
  const noteKeyword = NOTE_KEYWORDS[question];
  const isRenewal = hasOutfitsOnShow(cells.get());
  return loadList(
    app,
    { status: 'outfitsStatus', follows: 'outfits', question, fallback: '获取穿搭列表失败，请稍后重试' },
    async (alive) => {
      const withSaves = holdSaves(app, alive);
      let calendarOutfits: CalendarOutfit[] = [];
      await readPages<CalendarOutfit>(
        alive,
        ({ pageNo: page, pageSize }) => getCalendarOutfits({ page, pageSize, noteKeyword }),
        (rows) => {
          calendarOutfits = [...calendarOutfits, ...rows];
          // A list that is being looked at must not shrink to its first page meanwhile.
          if (!isRenewal) cells.set({ calendarOutfits: withSaves(calendarOutfits) });
        },
      );
      if (alive()) cells.set({ calendarOutfits: withSaves(calendarOutfits), outfitsKnown: true });
    },
  );
}

/**
 * Until the list is read anew it holds what is saved: an outfit that was opened from an older row would be stored as
 * it was before. Rows that are still on their way may be older, too, so it gives a function that lays the saves over.
 */
function holdSaves({ cells }: App, { signal }: Alive) {
  const saves: CalendarOutfit[] = [];
  const stop = onOutfitSaved((saved) => {
    saves.push(saved);
    cells.set(({ calendarOutfits }) => ({ calendarOutfits: layOver(calendarOutfits, saved) }));
  });
  signal.addEventListener('abort', stop);
  return (outfits: CalendarOutfit[]) => saves.reduce(layOver, outfits);
}

const layOver = (outfits: CalendarOutfit[], saved: CalendarOutfit) =>
  outfits.map((outfit) => (outfit.id === saved.id ? { ...outfit, ...saved } : outfit));
