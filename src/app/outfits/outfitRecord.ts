import type { WardrobeGarment } from '../../services/api/wardrobe';
import type { App } from '../coordinator/app';
import { mergeGarments } from '../garments/garmentRecords';
import { openOutfitCanvas } from './openOutfitCanvas';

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

/** The record screen has stored the copy itself. */
export function finishOutfitCopy({ cells, navigate, showToast }: App) {
  showToast('搭配同步成功', 'success');
  const { currentScreen, calendarOrigin } = cells.get();
  if (currentScreen === 'communityOutfitRecord') navigate(calendarOrigin);
}
