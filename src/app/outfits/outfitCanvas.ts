import type { Point } from '../../features/outfits/canvas/canvasSpace';
import { findGarmentLimit } from '../../features/outfits/garmentLimits';
import { files } from '../../platform/files/files';
import { log } from '../../platform/log/log';
import { localToday } from '../../services/dates/days';
import type { UploadFile } from '../../services/device/uploadFile';
import { resolveErrorText } from '../../services/errorText';
import type { App } from '../coordinator/app';
import { after } from '../coordinator/cells';
import { requestCanvasExit } from './back';
import { resetOutfitCanvas } from './openOutfitCanvas';
import { locateForOutfit } from './outfitSetting';

const LIMIT_HINT_MS = 2000;
const LIMIT_TEXTS = { total: '最多选择10件衣物', category: '每类单品最多选择3件' };

/** A garment that is taken off this way and placed again returns to where it was dropped. */
export function toggleCanvasGarment(app: App, key: string) {
  const id = Number(key);
  const { canvasGarmentIds: ids, garmentsById } = app.cells.get();
  const placed = ids.includes(id);
  const limit = findGarmentLimit(
    ids.map((other) => garmentsById[other]),
    garmentsById[id],
  );
  if (limit && !placed) return showLimitHint(app, LIMIT_TEXTS[limit]);
  app.cells.set({
    canvasGarmentIds: placed ? ids.filter((other) => other !== id) : [...ids, id],
    duplicateToastVisible: false,
  });
}

function showLimitHint({ cells, begin }: App, duplicateToastLabel: string) {
  if (!cells.get().duplicateToastVisible) {
    after(LIMIT_HINT_MS, begin('limit hint').signal, () => cells.set({ duplicateToastVisible: false }));
  }
  cells.set({ duplicateToastLabel, duplicateToastVisible: true });
}

export const dropCanvasItem = ({ cells }: App, key: string, offset: Point) =>
  cells.set(({ canvasItemOffsets }) => ({
    canvasItemOffsets: { ...canvasItemOffsets, [key]: offset },
    canvasLayoutMode: 'stacked',
  }));

export const removeCanvasItem = ({ cells }: App, key: string) =>
  cells.set(({ canvasGarmentIds, canvasItemOffsets: { [key]: _removed, ...canvasItemOffsets } }) => ({
    canvasGarmentIds: canvasGarmentIds.filter((id) => String(id) !== key),
    canvasItemOffsets,
    duplicateToastVisible: false,
  }));

export function toggleCanvasAutoLayout({ cells, showToast }: App) {
  const { canvasGarmentIds, canvasLayoutMode } = cells.get();
  if (canvasGarmentIds.length === 0) return showToast('请先添加单品');
  const wasAuto = canvasLayoutMode === 'auto';
  cells.set({
    canvasItemOffsets: {},
    canvasLayoutMode: wasAuto ? 'stacked' : 'auto',
    duplicateToastVisible: false,
  });
  showToast(wasAuto ? '已恢复默认堆叠' : '已完成一键排版', 'success');
}

export const selectCanvasCategory = ({ cells }: App, activeCategoryKey: string) =>
  cells.set({ activeCategoryKey, duplicateToastVisible: false });

export const openCanvasDrawer = ({ cells }: App) => cells.set({ drawerCollapsed: false });

export const closeCanvasDrawer = ({ cells }: App) => cells.set({ drawerCollapsed: true });

/** The upload returns to the canvas by itself, with the new garment on it. */
export const openCanvasImport = ({ cells }: App) =>
  cells.set({
    importActiveKey: 'album',
    importModalVisible: true,
    canvasItemOffsets: {},
    duplicateToastVisible: false,
  });

/** The button on the tall canvas leaves without asking. */
export function pressCanvasBack(app: App) {
  if (app.cells.get().canvasPresentation === 'community') leaveOutfitCanvas(app);
  else requestCanvasExit(app);
}

export const cancelCanvasExit = ({ cells }: App) => cells.set({ exitConfirmVisible: false });

export function leaveOutfitCanvas(app: App) {
  const { currentScreen, canvasOrigin, outfitDate } = app.cells.get();
  // A second press would find the origin forgotten.
  if (currentScreen !== 'clothesOutfitCanvas') return;
  app.navigate(canvasOrigin);
  // The day is still being recorded: a created outfit may be put on it instead.
  resetOutfitCanvas(app, { outfitDate });
}

/**
 * The canvas stays as it is, so that the form can return to it. What another device has put on it while the picture was
 * made is left out, as the picture doesn't show it.
 */
export function submitOutfitCanvas(app: App, file: UploadFile, keys: string[]) {
  const { cells, navigate } = app;
  const { renderedFile: former, currentScreen } = cells.get();
  if (currentScreen !== 'clothesOutfitCanvas') return files.release(file.uri);
  if (former) files.release(former.uri);
  cells.set({
    renderedFile: file,
    canvasGarmentIds: keys.map(Number),
    formOpenedOn: localToday(),
    exitConfirmVisible: false,
  });
  navigate('communityOutfitEdit');
  void locateForOutfit(app);
}

export function tellCanvasExportFailure({ showToast }: App, error: unknown) {
  log.info('outfits', 'export failed', { cause: error instanceof Error ? error.cause : error });
  showToast(resolveErrorText(error, '穿搭保存失败，请稍后重试'), 'error');
}
