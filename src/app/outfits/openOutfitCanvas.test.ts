import { expect, test } from 'vitest';
import { createApp } from '../coordinator/app';
import { openAiLookCanvas, openOutfitCanvas } from './openOutfitCanvas';

test('a look starts a new outfit with its real garments, whatever was edited before', () => {
  const app = createApp();
  openOutfitCanvas(app, { editingOutfitId: 7, canvasGarmentIds: [1], outfitDate: '2031-05-20' });
  const garments = [12, '15', 0, '', '外套'].map((garmentId) => ({ garmentId }));
  openAiLookCanvas(app, { key: 'a', sceneLabel: '通勤', description: '轻薄', garments }, 'community');
  expect(app.cells.get()).toMatchObject({
    canvasGarmentIds: [12, 15],
    outfitNote: '轻薄',
    editingOutfitId: null,
    outfitDate: '',
  });
});
