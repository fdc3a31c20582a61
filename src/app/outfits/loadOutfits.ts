import { type CalendarOutfit, getCalendarOutfits } from '../../services/api/calendar';
import { readPages } from '../../services/lists/readPages';
import type { App } from '../coordinator/app';
import { loadList } from '../coordinator/loadList';
import type { OutfitListKey } from './state';

const NOTE_KEYWORDS: Record<OutfitListKey, string | undefined> = {
  all: undefined,
  ai: 'AI搭配',
  my: '我的搭配',
};

/** The saved outfits of the chosen list. */
export function loadOutfits(app: App) {
  const { cells } = app;
  const question = cells.get().outfitListKey;
  const noteKeyword = NOTE_KEYWORDS[question];
  return loadList(
    app,
    { status: 'outfitsStatus', follows: 'outfits', question, fallback: '获取穿搭列表失败，请稍后重试' },
    async (alive) => {
      // A list that is being looked at must not shrink to its first page meanwhile.
      const isRenewal = cells.get().outfitsStatus === 'loaded';
      let calendarOutfits: CalendarOutfit[] = [];
      await readPages<CalendarOutfit>(
        alive,
        ({ pageNo: page, pageSize }) => getCalendarOutfits({ page, pageSize, noteKeyword }),
        (rows) => {
          calendarOutfits = [...calendarOutfits, ...rows];
          if (!isRenewal) cells.set({ calendarOutfits });
        },
      );
      if (alive()) cells.set({ calendarOutfits });
    },
  );
}
