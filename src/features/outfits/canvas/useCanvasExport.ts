/*
 * Turns the garments on the card into an image file and hands the file, or the error, to the
 * caller. A ref holds a token for the run under way: it keeps a second run from starting and, once
 * emptied on unmount, keeps a late result from being reported. `exporting` tells the view the same
 * thing as state.
 */
import { useEffect, useRef, useState } from 'react';
import type { UploadFile } from '../../../services/device/uploadFile';
import { garmentPicture } from '../../../widgets/outfit-picker/thumbnail';
import { exportOutfitCanvasToFile } from '../export/exportOutfitCanvasToFile';
import { CANVAS_BACKGROUND } from './CanvasCard';
import type { CanvasLayout } from './canvasLayout';
import { itemFrame, type OutfitCanvasItem } from './itemFrame';

interface CanvasExport {
  items: readonly OutfitCanvasItem[];
  layout: CanvasLayout;
  onSavePress: (file: UploadFile, keys: string[]) => void;
  onSaveError: (error: unknown) => void;
}

/** Makes a picture of the card, one at a time. Once the screen is gone, nobody hears how it went. */
export function useCanvasExport({ items, layout, onSavePress, onSaveError }: CanvasExport) {
  const [exporting, setExporting] = useState(false);
  const running = useRef<object>(undefined);
  useEffect(
    () => () => {
      running.current = undefined;
    },
    [],
  );

  async function exportCanvas() {
    // The ref changes at once, while `exporting` is seen only after a render, so two quick presses
    // can't both get through.
    if (running.current) return;
    const run = {};
    running.current = run;
    setExporting(true);
    try {
      // The items are copied first because `sort` works in place and would reorder the caller's
      // list. The lowest `zIndex` comes first.
      const file = await exportOutfitCanvasToFile({
        ...layout.card,
        backgroundColor: CANVAS_BACKGROUND,
        fallbackName: 'outfit-canvas',
        items: [...items]
          .sort((a, b) => a.zIndex - b.zIndex)
          .map((item) => ({
            ...itemFrame(item, layout.factor),
            image: garmentPicture(item.uri),
            rotation: item.rotation,
          })),
      });
      // In the order of `items`, not in that of the stacking.
      const keys = items.map(({ key }) => key);
      if (running.current === run) onSavePress(file, keys);
    } catch (error) {
      if (running.current === run) onSaveError(error);
    } finally {
      running.current = undefined;
      setExporting(false);
    }
  }

  return { exporting, exportCanvas };
}
