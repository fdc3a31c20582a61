import { files } from '../../platform/files/files';
import { parseIdList } from '../../services/outfits/outfitFields';
import type { AiOutfitRecommendation } from '../../widgets/ai-looks/looks';
import type { App } from '../coordinator/app';
import { type OutfitCanvasCells, outfitCanvasSlice } from './state';

/** Lasts until the canvas is left or begun anew. */
export const CANVAS_VISIT_RUN = 'canvas visit';
/** Names the place that a visit's outfit is saved with. */
export const OUTFIT_PLACE = 'outfit place';

/** The way in for every visit to the canvas. What isn't given starts afresh. */
export function openOutfitCanvas(app: App, visit: Partial<OutfitCanvasCells> = {}) {
  const { currentScreen, canvasOrigin } = app.cells.get();
  resetOutfitCanvas(app, {
    // A second press may come before the canvas is drawn.
    canvasOrigin: currentScreen === 'clothesOutfitCanvas' ? canvasOrigin : currentScreen,
    drawerCollapsed: true,
    ...visit,
  });
  app.navigate('clothesOutfitCanvas');
}

/** Ends a visit. A save that is still on its way no longer touches the canvas, the form or the route. */
export function resetOutfitCanvas({ cells, stop, forget }: App, next: Partial<OutfitCanvasCells> = {}) {
  stop(CANVAS_VISIT_RUN);
  forget([OUTFIT_PLACE]);
  const { renderedFile } = cells.get();
  if (renderedFile) files.release(renderedFile.uri);
  cells.set({ ...outfitCanvasSlice.initial(), ...next });
}

/** A new outfit that starts with the look's garments and its headline as the note. */
export function openAiLookCanvas(
  app: App,
  { garments = [], title, description }: AiOutfitRecommendation,
  canvasPresentation: OutfitCanvasCells['canvasPresentation'],
) {
  openOutfitCanvas(app, {
    canvasPresentation,
    canvasGarmentIds: parseIdList(garments.map(({ garmentId }) => garmentId).join()),
    outfitNote: title || description,
  });
}
