import { useEffect } from 'react';
import { ClothesOutfitCanvasScreen } from '../../features/outfits/canvas/ClothesOutfitCanvasScreen';
import { GarmentDrawer } from '../../features/outfits/canvas/GarmentDrawer';
import { CommunityOutfitEditScreen } from '../../features/outfits/edit/CommunityOutfitEditScreen';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { useFollowedList } from '../coordinator/useFollowedList';
import { selectedGarment } from '../garments/garments';
import { useGoBack } from '../navigation/useGoBack';
import * as wardrobeHome from '../wardrobe/wardrobeHome';
import {
  canvasCategoryTabs,
  canvasChosenItems,
  canvasDrawerItems,
  canvasPlacedItems,
  canvasPlacedStatus,
} from './canvasItems';
import * as loadCanvasGarments from './loadCanvasGarments';
import * as outfitCanvas from './outfitCanvas';
import * as outfitForm from './outfitForm';
import { renewOpenOutfit } from './renewOpenOutfit';
import * as saveOutfit from './saveOutfit';
import { useDictionaries } from './useDictionaries';

export function OutfitCanvasScene() {
  useDictionaries();
  const shown = useCells((state) => ({
    presentation: state.canvasPresentation,
    placedItems: canvasPlacedItems(state),
    placedStatus: canvasPlacedStatus(state),
    drawerCollapsed: state.drawerCollapsed,
    limitHint: state.duplicateToastVisible ? state.duplicateToastLabel : '',
    exitConfirmVisible: state.exitConfirmVisible,
    importModalVisible: state.importModalVisible,
    importActiveKey: state.importActiveKey,
  }));
  const canvas = useFlow(outfitCanvas);
  const { chooseImportSource, closeImportSheet } = useFlow(wardrobeHome);
  const { loadPlacedGarments } = useFlow(loadCanvasGarments);
  useEffect(loadPlacedGarments, [loadPlacedGarments]);
  useFollowedList(renewOpenOutfit);

  return (
    <ClothesOutfitCanvasScreen
      {...shown}
      drawer={drawer}
      onBackPress={canvas.pressCanvasBack}
      onSavePress={canvas.submitOutfitCanvas}
      onSaveError={canvas.tellCanvasExportFailure}
      onAddPress={canvas.openCanvasDrawer}
      onReloadPress={loadPlacedGarments}
      onAutoLayoutPress={canvas.toggleCanvasAutoLayout}
      onItemDragEnd={canvas.dropCanvasItem}
      onItemRemove={canvas.removeCanvasItem}
      onExitConfirmCancelPress={canvas.cancelCanvasExit}
      onExitConfirmConfirmPress={canvas.leaveOutfitCanvas}
      onImportOptionPress={chooseImportSource}
      onImportClose={closeImportSheet}
    />
  );
}

/** One element for good: it picks its own cells, and a garment that is dropped doesn't redraw it. */
const drawer = <Drawer />;

function Drawer() {
  const shown = useCells((state) => ({
    presentation: state.canvasPresentation,
    categoryTabs: canvasCategoryTabs(state),
    activeCategoryKey: state.activeCategoryKey,
    drawerItems: canvasDrawerItems(state),
    drawerStatus: state.canvasPoolStatus,
    selectedItems: canvasChosenItems(state),
  }));
  const canvas = useFlow(outfitCanvas);
  const { loadCanvasDrawerGarments } = useFlow(loadCanvasGarments);
  useFollowedList(loadCanvasGarments.loadCanvasDrawerGarments);

  return (
    <GarmentDrawer
      {...shown}
      onCategoryPress={canvas.selectCanvasCategory}
      onDrawerItemPress={canvas.toggleCanvasGarment}
      onDrawerClosePress={canvas.closeCanvasDrawer}
      onEmptyDrawerActionPress={canvas.openCanvasImport}
      onReloadPress={loadCanvasDrawerGarments}
    />
  );
}

export function OutfitEditScene() {
  useDictionaries();
  useFollowedList(renewOpenOutfit);
  const { renderedFile, garment, placedItems, day, dateDraftValue, ...shown } = useCells((state) => ({
    title: state.editingOutfitId === null ? '新衣服' : '编辑搭配',
    renderedFile: state.renderedFile,
    garment: selectedGarment(state),
    placedItems: canvasPlacedItems(state),
    relatedItems: canvasChosenItems(state),
    occasionOptions: outfitForm.outfitOccasionOptions(state),
    noteValue: state.outfitNote,
    saving: state.outfitSaving,
    day: outfitForm.outfitDay(state),
    dateDraftValue: state.dateDraftValue,
    datePickerVisible: state.datePickerVisible,
    addSceneVisible: state.addSceneVisible,
    addSceneValue: state.addSceneValue,
  }));
  const form = useFlow(outfitForm);
  const { removeCanvasItem } = useFlow(outfitCanvas);
  const { saveOutfitEntry } = useFlow(saveOutfit);
  const garmentImage = garment ? resolveGarmentImageSource(garment) : undefined;

  return (
    <CommunityOutfitEditScreen
      {...shown}
      previewImage={renderedFile ? { uri: renderedFile.uri } : garmentImage}
      previewItems={renderedFile ? [] : placedItems}
      dateValues={[day]}
      dateDraftValue={dateDraftValue || day}
      onBackPress={useGoBack()}
      onSavePress={saveOutfitEntry}
      onRelatedRemovePress={removeCanvasItem}
      onOccasionPress={form.toggleOutfitOccasion}
      onNoteChangeText={form.editOutfitNote}
      onAddDatePress={form.openOutfitDatePicker}
      onDatePillPress={form.openOutfitDatePicker}
      onDateSelect={form.selectOutfitDate}
      onDateClearPress={form.resetOutfitDateToToday}
      onDateClearSelectionPress={form.resetOutfitDateToToday}
      onDateTodayPress={form.resetOutfitDateToToday}
      onDateCancelPress={form.cancelOutfitDatePicker}
      onAddSceneChangeText={form.editAddedScene}
      onAddSceneConfirm={form.confirmAddScene}
      onAddSceneCancel={form.cancelAddScene}
    />
  );
}
