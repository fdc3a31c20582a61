/*
 * Joins the picture editor's screen to the app: cells supply the picture and the busy state,
 * confirming runs the save flow, and closing goes back.
 */
import { ClothesImageEditorScreen } from '../../features/garment-capture/editor/ClothesImageEditorScreen';
import { useCells } from '../coordinator/cells';
import { useFlow } from '../coordinator/useFlow';
import { resolveEditableGarmentImageTarget } from '../garments/garmentPictures';
import { selectedGarment } from '../garments/garments';
import { useGoBack } from '../navigation/useGoBack';
import * as editorSave from './editorSave';

export function PictureEditorScene() {
  // Without a selected garment the empty object is resolved instead. Whenever no address comes of
  // it, the screen gets no preview rather than a source with an undefined `uri`.
  const { uri, confirmLoading } = useCells((state) => ({
    // The very picture that the save will edit, which needn't be the one that the detail shows.
    uri: resolveEditableGarmentImageTarget(selectedGarment(state) ?? {})?.uri,
    confirmLoading: state.editorConfirmLoading,
  }));
  const { saveEditedGarmentPicture } = useFlow(editorSave);
  const leavePictureEditor = useGoBack();
  return (
    <ClothesImageEditorScreen
      previewImage={uri ? { uri } : undefined}
      confirmLoading={confirmLoading}
      onClosePress={leavePictureEditor}
      onConfirmPress={saveEditedGarmentPicture}
    />
  );
}
