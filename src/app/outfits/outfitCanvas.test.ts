import { afterEach, expect, test, vi } from 'vitest';
import { deleteWardrobeGarment, getWardrobeGarmentsPage } from '../../services/api/wardrobe';
import { connectTestService } from '../../services/localService.testing';
import { saveLoginSession } from '../../services/session';
import { signedInApp } from '../app.testing';
import { type App, createApp } from '../coordinator/app';
import { mergeGarments } from '../garments/garmentRecords';
import { handleHardwareBack } from '../navigation/back';
import { loadWardrobe } from '../wardrobe/wardrobeData';
import { canvasChosenItems, canvasDrawerItems, canvasPlacedItems, canvasPlacedStatus } from './canvasItems';
import { loadCanvasDrawerGarments, loadPlacedGarments } from './loadCanvasGarments';
import { openOutfitCanvas } from './openOutfitCanvas';
import * as canvas from './outfitCanvas';

const service = await connectTestService();
afterEach(() => vi.useRealTimers());

/** Garments 1 to 4 are of one category, 5 to 12 of none. */
function canvasWith(canvasGarmentIds: number[]) {
  const app = createApp();
  const ids = Array.from({ length: 12 }, (_, index) => index + 1);
  mergeGarments(
    app.cells,
    ids.map((id) => ({ id, categoryL1TagId: id <= 4 ? 7 : undefined })),
  );
  app.navigate('clothesDetail');
  openOutfitCanvas(app, { canvasGarmentIds });
  return app;
}

const placeOf = (app: App, key: string) => {
  const item = canvasPlacedItems(app.cells.get()).find((placed) => placed.key === key);
  return [item?.offsetX, item?.offsetY];
};

test.each([
  [[1, 2, 3], '4', '每类单品最多选择3件'],
  [[1, 2, 5, 6, 7, 8, 9, 10, 11, 12], '3', '最多选择10件衣物'],
])('%j takes no garment %s, and says why for two seconds', (ids, key, hint) => {
  vi.useFakeTimers();
  const app = canvasWith(ids);
  canvas.toggleCanvasGarment(app, key);
  vi.advanceTimersByTime(1500);
  canvas.toggleCanvasGarment(app, key);
  expect(app.cells.get()).toMatchObject({
    canvasGarmentIds: ids,
    duplicateToastLabel: hint,
    duplicateToastVisible: true,
  });
  vi.advanceTimersByTime(500);
  expect(app.cells.get().duplicateToastVisible).toBe(false);

  canvas.toggleCanvasGarment(app, '1');
  canvas.toggleCanvasGarment(app, key);
  expect(app.cells.get().canvasGarmentIds).toEqual([...ids.slice(1), Number(key)]);
});

test('a dropped garment keeps its place through the drawer, but not through the delete zone or the layout', () => {
  const app = canvasWith([1]);
  const drop = () => canvas.dropCanvasItem(app, '1', { x: 10.5, y: 20 });
  drop();
  canvas.toggleCanvasGarment(app, '1');
  canvas.toggleCanvasGarment(app, '1');
  expect(placeOf(app, '1')).toEqual([10.5, 20]);

  canvas.removeCanvasItem(app, '1');
  canvas.toggleCanvasGarment(app, '1');
  expect(placeOf(app, '1')).toEqual([148, 250]);

  drop();
  canvas.toggleCanvasAutoLayout(app);
  expect(placeOf(app, '1')).toEqual([148, 250]);
  expect(app.cells.get().toastMessage).toBe('已完成一键排版');
});

test.each(['default', 'community'] as const)(
  'the back key asks on the %s canvas, which is left for where it was opened',
  (canvasPresentation) => {
    const app = canvasWith([]);
    openOutfitCanvas(app, { canvasPresentation, canvasGarmentIds: [1] });
    canvas.submitOutfitCanvas(app, { uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' }, ['1']);
    handleHardwareBack(app);
    handleHardwareBack(app);
    expect(app.cells.get()).toMatchObject({
      currentScreen: 'clothesOutfitCanvas',
      canvasGarmentIds: [1],
      exitConfirmVisible: true,
    });
    canvas.leaveOutfitCanvas(app);
    canvas.leaveOutfitCanvas(app);
    expect(app.cells.get().currentScreen).toBe('clothesDetail');
  },
);

test('a saved outfit gets its garments from any closet, and loses only those that no longer exist', async () => {
  const { app, phone } = await signedInApp(service);
  const { rows } = await getWardrobeGarmentsPage({ pageNo: 1, pageSize: 2, searchRequest: {} });
  const [first = 0, second = 0] = rows.map(({ id }) => id);
  openOutfitCanvas(app, { canvasGarmentIds: [first, 999_999, second] });

  await service.control('POST', '/faults', { phone, path: `/wardrobe_new/garments/${second}`, status: 503 });
  await loadPlacedGarments(app);
  expect(app.cells.get().canvasGarmentIds).toEqual([first, second]);
  expect(canvasPlacedStatus(app.cells.get())).toBe('failed');

  await loadPlacedGarments(app);
  expect(canvasPlacedStatus(app.cells.get())).toBe('loaded');
});

test('the drawer reaches the last garment, and counts what is chosen in every category', async () => {
  const account = { phone: '13600000230', seed: 'empty', garments: 230 };
  await saveLoginSession(await service.control('POST', '/account', account));
  const app = createApp();
  await loadCanvasDrawerGarments(app);
  const all = canvasDrawerItems(app.cells.get());
  expect(all).toHaveLength(230);

  canvas.toggleCanvasGarment(app, all.at(-1)?.key ?? '');
  canvas.selectCanvasCategory(app, '999');
  expect(canvasDrawerItems(app.cells.get())).toEqual([]);
  expect(canvasChosenItems(app.cells.get())).toHaveLength(1);
});

test('the drawer offers no garment of the closet that has been deleted elsewhere', async () => {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  const [gone = 0, ...left] = app.cells.get().closetGarmentIds;
  const offered = () => canvasDrawerItems(app.cells.get()).map(({ key }) => Number(key));
  expect(offered()).toEqual(expect.arrayContaining([gone, ...left]));

  await deleteWardrobeGarment(gone);
  await loadCanvasDrawerGarments(app);
  expect(offered()).toEqual(expect.arrayContaining(left));
  expect(offered()).not.toContain(gone);

  await service.control('POST', '/faults', { phone, path: '/wardrobe_new/garments/page', status: 503 });
  app.forget(['canvasPoolStatus']);
  await loadCanvasDrawerGarments(app);
  expect(app.cells.get().canvasPoolStatus).toBe('failed');
  expect(offered()).not.toContain(gone);
});

test('a garment that slipped between two pages of the drawer comes back into the wardrobe', async () => {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  const { closetGarmentIds: stored, garmentsById } = app.cells.get();
  const records = stored.slice(1).map((id) => garmentsById[id]);
  const path = '/wardrobe_new/garments/page';
  await service.control('POST', '/faults', { phone, path, data: { total: records.length, records } });
  await loadCanvasDrawerGarments(app);
  expect(app.cells.get().closetGarmentIds).toEqual(stored.slice(1));
  await expect.poll(() => app.cells.get().closetGarmentIds).toEqual(stored);
});
