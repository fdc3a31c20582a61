import type { App } from '../coordinator/app';
import { type OutfitCanvasCells, outfitCanvasSlice } from './state';

/** The way in for every visit to the canvas. What isn't given starts afresh. */
export function openOutfitCanvas({ cells, navigate }: App, visit: Partial<OutfitCanvasCells> = {}) {
  cells.set({ ...outfitCanvasSlice.initial(), drawerCollapsed: true, ...visit });
  navigate('clothesOutfitCanvas');
}
