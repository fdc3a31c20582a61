/*
 * Connects the camera and the upload screen to the cells and flows of one garment upload. The
 * camera hands its picture to showAdjust, and the upload screen then shows the step that
 * uploadMode names, such as adjusting, processing or the form. Both scenes keep no state of their
 * own, so moving between them loses nothing. Both also watch for being left, so that an upload
 * ends when neither screen is current.
 */
import { useEffect, useMemo } from 'react';
import { ClothesCameraScreen } from '../../features/garment-capture/camera/ClothesCameraScreen';
import { ClothesUploadScreen } from '../../features/garment-capture/upload/ClothesUploadScreen';
import type { UploadFieldRow } from '../../features/garment-capture/upload/UploadRows';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import { useWardrobeData } from '../wardrobe/useWardrobeData';
import * as leaving from './back';
import * as garmentUpload from './garmentUpload';
import * as garmentUploadForm from './garmentUploadForm';
import type { UploadFieldKey } from './state';
import { fieldSheet, uploadPreviewUri } from './uploadForm';

/** A browser's own buttons lead away from an upload, too. */
function useEndWhenLeft() {
  const { endUploadIfLeft } = useFlow(leaving);
  // The effect does nothing at first and returns the flow as its cleanup, so the flow runs when
  // the scene unmounts. Going from the camera to the upload unmounts a scene, too, but
  // endUploadIfLeft looks at currentScreen and then ends nothing. The flow has to keep its
  // identity between renders, for React also runs the cleanup when a dependency changes.
  useEffect(() => endUploadIfLeft, [endUploadIfLeft]);
}

export function GarmentCameraScene() {
  const captureTarget = useCells((state) => state.captureTarget);
  const { showAdjust, openUploadImageSource } = useFlow(garmentUpload);
  const goBack = useGoBack();
  useEndWhenLeft();
  return (
    <ClothesCameraScreen
      showAlbumButton={captureTarget === 'purchaseChannel'}
      onBackPress={goBack}
      onCapture={showAdjust}
      onAlbumPress={() => openUploadImageSource('album', captureTarget)}
    />
  );
}

/**
 * Each key names a value in uploadForm as well as the sheet that edits it, so a new row needs
 * both. The satisfies check holds the keys to UploadFieldKey and still keeps their literal types
 * for the lookup.
 */
const formRows = [
  { key: 'category', label: '分类', placeholder: '请选择分类' },
  { key: 'season', label: '季节', placeholder: '请选择季节' },
  { key: 'channel', label: '购物渠道', placeholder: '请选择渠道' },
  { key: 'date', label: '购物日期', placeholder: '请选择日期' },
] as const satisfies (UploadFieldRow & { key: UploadFieldKey })[];

export function GarmentUploadScene() {
  // The cells taken out by name are needed in this scene. The rest stays in shown and is spread
  // into the screen, so those keys have to match the screen's props.
  const { uploadMode, uploadForm, previewUri, isForCanvas, ...shown } = useCells((state) => ({
    uploadMode: state.uploadMode,
    uploadForm: state.uploadForm,
    previewUri: uploadPreviewUri(state),
    previewIsCutOut: Boolean(state.importedGarment?.cutoutImageUrl),
    isForCanvas: state.uploadReturnScreen === 'clothesOutfitCanvas',
    fieldSheet: fieldSheet(state),
    categorySheetVisible: state.uploadFieldSheet === 'category',
    categories: state.categoryTags,
    successOverlayVisible: state.successOverlayVisible,
  }));
  const upload = useFlow(garmentUpload);
  const form = useFlow(garmentUploadForm);
  const { leaveEmptyUpload } = useFlow(leaving);
  const goBack = useGoBack();
  useWardrobeData();
  useEndWhenLeft();
  // Leaving waits for an effect because navigation changes state and must not happen during a
  // render.
  useEffect(() => {
    if (!uploadMode) leaveEmptyUpload();
  }, [uploadMode, leaveEmptyUpload]);

  // Rows are rebuilt only when the form or its flows change. The whole uploadForm is the
  // dependency, so an edited name rebuilds them as well.
  const fields = useMemo(
    () =>
      formRows.map((row) => ({
        ...row,
        value: uploadForm[row.key],
        onPress: () => form.openUploadFieldSheet(row.key),
      })),
    [uploadForm, form],
  );
  // Stands after the hooks, so the effect above still runs and can lead away while nothing is
  // shown.
  if (!uploadMode) return null;
  // An upload that began at the outfit canvas gets a close button and a way back to the canvas
  // after success; others get a back button and the way to the wardrobe.
  return (
    <ClothesUploadScreen
      {...shown}
      mode={uploadMode}
      subtitle={
        uploadMode === 'processing' ? 'NABRO正在识别图片并提取衣物信息...' : '识别完成后可补充衣物信息'
      }
      headerAction={isForCanvas ? 'close' : 'back'}
      previewImage={previewUri ? { uri: previewUri } : undefined}
      nameValue={uploadForm.name}
      fields={fields}
      selectedCategoryId={Number(uploadForm.categoryKey)}
      successButtonLabel={isForCanvas ? '回到画布' : '去看看衣柜'}
      onBackPress={goBack}
      onAdjustLeftActionPress={goBack}
      onAdjustCenterActionPress={upload.confirmAdjustedPicture}
      onNameChange={form.editUploadName}
      onUploadPress={form.confirmGarmentUpload}
      onFieldSheetOptionPress={form.pressUploadFieldSheetOption}
      onFieldSheetValueChange={form.changeUploadFieldSheetValue}
      onFieldSheetConfirm={form.confirmUploadFieldSheet}
      onFieldSheetSecondaryActionPress={form.closeUploadFieldSheet}
      onFieldSheetClose={form.closeUploadFieldSheet}
      onCategoryConfirm={form.confirmUploadCategory}
      onCategoryEditPress={form.closeUploadFieldSheet}
      onCategoryBackdropPress={form.closeUploadFieldSheet}
      onConfirmSubmit={upload.finishGarmentUpload}
      onConfirmCancel={upload.restartAlbumUpload}
      onConfirmBackdrop={form.hideSuccessOverlay}
    />
  );
}
