import type { PrimaryTabKey } from '../../features/wardrobe/home/homeTabs';
import type { App } from '../coordinator/app';
import { startGarmentUpload } from '../garment-capture/garmentUpload';
import { openGarmentDetail } from '../garment-detail/openGarmentDetail';
import { loadOutfits } from '../outfits/loadOutfits';
import { openOutfitCanvas } from '../outfits/openOutfitCanvas';
import { formFromOutfit } from '../outfits/outfitForm';
import { resetMultiSelect, toggleSelectKey } from './garmentSelection';
import { parseGarmentIdFromHomeSelectionKey, parseOutfitIdFromHomeSelectionKey } from './selectionKeys';

export function selectPrimaryTab(app: App, key: PrimaryTabKey) {
  app.cells.set({ activePrimaryTabKey: key, importModalVisible: false, filterSheetVisible: false });
  resetMultiSelect(app);
  // Deleting a garment deletes its outfits too, so the list may have changed.
  if (key === 'outfit') void loadOutfits(app);
}

export function selectOutfitList(app: App, key: string) {
  if (key !== 'all' && key !== 'my' && key !== 'ai') return;
  if (key !== app.cells.get().outfitListKey)
    app.cells.set({ outfitListKey: key, calendarOutfits: [], outfitsKnown: false });
  void loadOutfits(app);
}

/** While items are being selected, a press selects too. */
export function pressHomeItem(app: App, key: string) {
  const garmentId = parseGarmentIdFromHomeSelectionKey(key);
  const outfitId = parseOutfitIdFromHomeSelectionKey(key);
  if (app.cells.get().multiSelectMode) toggleSelectKey(app, key);
  else if (garmentId) openGarmentDetail(app, garmentId);
  else if (outfitId) openSavedOutfit(app, outfitId);
}

export function openSavedOutfit(app: App, outfitId: number) {
  const { calendarOutfits, outfitsBeingSaved } = app.cells.get();
  const outfit = calendarOutfits.find(({ id }) => id === outfitId);
  if (!outfit) return;
  const beingSaved = outfitsBeingSaved[outfit.id];
  const form = formFromOutfit({ ...outfit, ...beingSaved });
  openOutfitCanvas(app, {
    canvasPresentation: 'community',
    editingOutfitId: outfit.id,
    openedForm: beingSaved ? null : form,
    ...form,
  });
}

export const createOutfit = (app: App) => openOutfitCanvas(app);

export const openAllFavorites = ({ navigate }: App) => navigate('clothesFavoriteAll');

export function selectWardrobeKind({ cells, navigate }: App, kind: 'cloud' | 'physical') {
  if (kind === 'cloud') return;
  cells.set({ physicalPlaceholderOrigin: 'clothesHome' });
  navigate('clothesPhysicalPlaceholder');
}

export function openImportSheet({ cells }: App) {
  cells.set({ filterSheetVisible: false, importModalVisible: true });
}

export function closeImportSheet({ cells }: App) {
  cells.set({ importModalVisible: false });
}

/** The sheet's physical section offers the same sources behind a prefix. */
export async function chooseImportSource(app: App, key: string) {
  const importActiveKey = key.endsWith('camera') ? 'camera' : 'album';
  app.cells.set({ importModalVisible: false, importActiveKey });
  await startGarmentUpload(app, importActiveKey);
}
