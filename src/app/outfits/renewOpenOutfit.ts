import type { App } from '../coordinator/app';
import { inBackground } from '../coordinator/loadList';
import { loadPlacedGarments } from './loadCanvasGarments';
import { loadOutfits } from './loadOutfits';
import { formFromOutfit } from './outfitForm';
import type { OutfitFormCells } from './state';

/**
 * A saved outfit may be opened from an old list, or stay open while another device changes it. What nobody has changed
 * here then takes the stored value: else the next save would put the old one back.
 */
export async function renewOpenOutfit(app: App) {
  const { cells } = app;
  if (!cells.get().openedForm) return;
  await loadOutfits(inBackground(app));
  const state = cells.get();
  const { openedForm, editingOutfitId, calendarOutfits, currentScreen } = state;
  const stored = calendarOutfits.find(({ id }) => id === editingOutfitId);
  if (!openedForm || !stored) return;

  const news = Object.fromEntries(
    Object.entries(formFromOutfit(stored)).filter(([name, value]) => {
      const cell = name as keyof OutfitFormCells;
      // Beyond the canvas, the card's picture has been made of the garments.
      if (cell === 'canvasGarmentIds' && currentScreen !== 'clothesOutfitCanvas') return false;
      const shown = String(state[cell]);
      return shown === String(openedForm[cell]) && shown !== String(value);
    }),
  );
  if (Object.keys(news).length === 0) return;
  cells.set({ ...news, openedForm: { ...openedForm, ...news } });
  await loadPlacedGarments(app);
}
