import type { CalendarOutfit } from '../../services/api/calendar';
import type { WardrobeGarment } from '../../services/api/wardrobe';
import { copyOutfit, storeCopyOnce } from '../../services/outfits/copyOutfit';
import type { App } from '../coordinator/app';
import { mergeGarments } from '../garments/garmentRecords';
import { openOutfitCanvas } from './openOutfitCanvas';

/** A further outfit of a day may stay without a place. `REPLACEMENT_FALLBACKS` also give place and weather. */
const ADDED_COPY_FALLBACKS = { moodTagId: 1, locationId: '1', cityName: '' };
const COPY_FAILED = '同步搭配失败，请稍后重试';

/** A new outfit of the picked garments, for the day that is being recorded. */
export function openRecordCanvas(app: App, garments: WardrobeGarment[], day: string) {
  mergeGarments(app.cells, garments);
  app.cells.set({ recordDate: day, activeBottomTab: 'community' });
  openOutfitCanvas(app, {
    canvasPresentation: 'community',
    canvasGarmentIds: garments.map(({ id }) => id),
    outfitDate: day,
  });
}

/** Adds a saved outfit to the day as a further entry. Who has left meanwhile hears how it went, and stays there. */
export const copyOutfitToDay = (
  app: App,
  outfit: CalendarOutfit,
  day: string,
  showNotice: (text: string) => void,
) =>
  app.submit('outfit copy', async (alive) => {
    const { cells, navigate, showToast } = app;
    const isRecording = () => cells.get().currentScreen === 'communityOutfitRecord';
    // After a copy the screen may be seen for a moment longer, until the calendar has been loaded.
    if (!isRecording()) return;
    let stayed = true;
    const stopWatching = cells.subscribe(() => {
      stayed &&= isRecording();
    });
    cells.set({ copyingOutfitId: outfit.id });
    try {
      await storeCopyOnce(copyOutfit(outfit, day, ADDED_COPY_FALLBACKS), day, cells.get().unansweredCopies);
      if (!alive()) return;
      showToast('搭配同步成功', 'success');
      if (stayed) navigate(cells.get().calendarOrigin);
    } catch {
      if (!alive()) return;
      if (stayed) showNotice(COPY_FAILED);
      else showToast(COPY_FAILED, 'error');
    } finally {
      stopWatching();
      if (alive()) cells.set({ copyingOutfitId: undefined });
    }
  });
