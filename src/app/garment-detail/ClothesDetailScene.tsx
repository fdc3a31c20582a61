/*
 * Connects the garment detail page, its similar garments sheet and its delete dialog to the app's
 * cells and actions. selectedGarmentId leads: without one, a garment to show is looked for, and
 * with one its details are loaded. Stepping to a neighbour and the other actions go through flows,
 * and the page redraws from the cells they change. The sheet and the dialog read their own cells,
 * so the page passes them nothing.
 */
import { useEffect, useLayoutEffect } from 'react';
import { ClothesDetailScreen } from '../../features/garment-detail/ClothesDetailScreen';
import { ClothesSimilarModal } from '../../features/garment-detail/sheets/ClothesSimilarModal';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import { ClothesConfirmModal } from '../../widgets/dialogs/ClothesConfirmModal';
import { useCells } from '../coordinator/cells';
import { useApp, useFlow } from '../coordinator/useFlow';
import { garments, isFavoriteGarment } from '../garments/garments';
import { useGoBack } from '../navigation/useGoBack';
import { useWardrobeData } from '../wardrobe/useWardrobeData';
import * as detailActions from './detailActions';
import { detailDictionaries, detailTexts, shownGarment, statusOptions } from './detailView';
import * as garmentChanges from './garmentChanges';
import * as garmentDetail from './garmentDetail';
import { recommendModes } from './recommendations';
import * as similarGarments from './similarGarments';

export function ClothesDetailScene() {
  useWardrobeData();
  // The garment is split off because the screen gets only values worked out from it, while the
  // rest is spread as props. A step button is disabled when there is no neighbour on that side, as
  // at either end of the list.
  const { garment, ...shown } = useCells((state) => ({
    garment: shownGarment(state),
    garmentId: state.selectedGarmentId,
    ...detailTexts(state),
    statusOptions: statusOptions(state),
    dictionaries: detailDictionaries(state),
    recommendModes: recommendModes(state),
    activeRecommendModeKey: state.activeRecommendModeKey,
    previousGarmentDisabled: !garmentDetail.findNeighbour(state, -1),
    nextGarmentDisabled: !garmentDetail.findNeighbour(state, 1),
  }));
  // Selected as a plain id, so the effect below runs again when the list arrives or gets another
  // first garment. It is undefined while the list is empty.
  const firstGarmentId = useCells((state) => garments(state)[0]?.id);
  const { loadGarmentDetail, findGarmentToShow, stepGarmentDetail } = useFlow(garmentDetail);
  const { commitGarmentField, changeGarmentStatus } = useFlow(garmentChanges);
  const actions = useFlow(detailActions);
  const goBack = useGoBack();
  const { stop } = useApp();
  const { garmentId } = shown;

  // Before anything is drawn of a page without a garment.
  useLayoutEffect(() => {
    if (garmentId === null) findGarmentToShow(firstGarmentId);
  }, [garmentId, firstGarmentId, findGarmentToShow]);
  // React runs the cleanup before the effect for the next id, so the old garment's load is stopped
  // before the new one begins. Leaving the page stops it too.
  useEffect(() => {
    if (garmentId !== null) loadGarmentDetail(garmentId);
    return () => stop(garmentDetail.DETAIL_RUN);
  }, [garmentId, loadGarmentDetail, stop]);

  // The category falls back to the top level when the finer id is missing or 0. A field commit
  // without a selected garment does nothing, so a change is not sent without an id.
  return (
    <>
      <ClothesDetailScreen
        {...shown}
        mainImage={garment ? resolveGarmentImageSource(garment) : undefined}
        favorite={!!garment && isFavoriteGarment(garment)}
        categoryId={garment?.categoryL2TagId || garment?.categoryL1TagId}
        aiMatchingLoading={false}
        onBackPress={goBack}
        onActionPress={actions.handleGarmentDetailAction}
        onStatusPress={changeGarmentStatus}
        onPreviousGarmentPress={() => stepGarmentDetail(-1)}
        onNextGarmentPress={() => stepGarmentDetail(1)}
        onSheetOpen={actions.completeDictionaries}
        onFieldCommit={(payload) => garmentId !== null && commitGarmentField(garmentId, payload)}
        onRecommendModePress={actions.selectRecommendMode}
        onRecommendCardPress={actions.pressRecommendCard}
      />
      <SimilarSheet />
      <DeleteConfirm />
    </>
  );
}

function SimilarSheet() {
  // Status and items are read together with visibility, so the open sheet follows a search that is
  // still running.
  const shown = useCells((state) => ({
    visible: state.similarModalVisible,
    status: state.similarStatus,
    items: similarGarments.similarModalItems(state),
  }));
  const { openSimilarGarment, closeSimilarSheet } = useFlow(similarGarments);
  return <ClothesSimilarModal {...shown} onItemPress={openSimilarGarment} onClosePress={closeSimilarSheet} />;
}

function DeleteConfirm() {
  const { visible, deleting } = useCells((state) => ({
    visible: state.deleteModalVisible,
    deleting: state.garmentDeleting,
  }));
  const { cancelDelete, deleteSelectedGarment } = useFlow(garmentDetail);
  // While the deletion runs, the confirm button is disabled, which keeps a second press from
  // starting another one. The cancel button and the backdrop share one handler, so both ways out
  // behave alike.
  return (
    <ClothesConfirmModal
      visible={visible}
      title="删除衣物"
      message="删除后，和该衣物相关的搭配也将同步删除"
      confirmLabel={deleting ? '删除中...' : undefined}
      confirmDisabled={deleting}
      onCancelPress={cancelDelete}
      onConfirmPress={deleteSelectedGarment}
      onBackdropPress={cancelDelete}
    />
  );
}
