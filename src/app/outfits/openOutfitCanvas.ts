import { parseIdList } from '../../services/outfits/outfitFields';
import type { AiOutfitRecommendation } from '../../widgets/ai-looks/looks';
import type { App } from '../coordinator/app';
import { type OutfitCanvasCells, outfitCanvasSlice } from './state';

/** The way in for every visit to the canvas. What isn't given starts afresh. */
export function openOutfitCanvas({ cells, navigate }: App, visit: Partial<OutfitCanvasCells> = {}) {
  cells.set({ ...outfitCanvasSlice.initial(), drawerCollapsed: true, ...visit });
  navigate('clothesOutfitCanvas');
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
