/*
 * Shows two screens under one route, chosen by the cell dnaProfileView: the steps that make an
 * avatar, or the avatar itself. Changing between them sets that cell and doesn't navigate, so
 * going back from the route is left to the result screen.
 */
import { DnaResultScreen } from '../../features/body-profile/avatar/DnaResultScreen';
import { DnaProfileFlowScreen } from '../../features/body-profile/create/DnaProfileFlowScreen';
import { useCells } from '../coordinator/cells';
import { useApp } from '../coordinator/useFlow';
import { useGoBack } from '../navigation/useGoBack';
import { openDnaTryOn } from '../try-on/openTryOnStage';

export function DnaProfileScene() {
  const { view } = useCells((state) => ({ view: state.dnaProfileView }));
  const app = useApp();
  const goBack = useGoBack();
  // Back and exit both end on the result, even if the steps were opened straight from the
  // profile's offer.
  const showResult = () => app.cells.set({ dnaProfileView: 'result' });

  if (view === 'flow')
    return (
      <DnaProfileFlowScreen
        onBackPress={showResult}
        onExitPress={showResult}
        onRequestFeedback={app.showToast}
      />
    );
  return (
    <DnaResultScreen
      onBackPress={goBack}
      onTryOnPress={() => openDnaTryOn(app)}
      onChangePhotoPress={() => app.cells.set({ dnaProfileView: 'flow' })}
    />
  );
}
