import type { PreselectedGarment } from '../../features/body-profile/try-on/tryonMaterials';
import type { AiTryonTask } from '../../services/api/tryon';
import type { App } from '../coordinator/app';

type StageVisit =
  | { origin: 'dnaProfile' }
  | { origin: 'clothesDetail'; garment: PreselectedGarment }
  | { origin: 'dnaTryOnHistory'; task: AiTryonTask; previewImageUri: string };

/** The way in for every visit to the stage. Nothing of an earlier visit stays. */
export function openTryOnStage({ cells, navigate }: App, visit: StageVisit) {
  const result = visit.origin === 'dnaTryOnHistory' ? visit : null;
  cells.set({
    dnaTryOnOrigin: visit.origin,
    dnaTryOnPreviewImageUri: result?.previewImageUri ?? null,
    dnaTryOnInitialTask: result?.task ?? null,
    dnaTryOnInitialGarment: visit.origin === 'clothesDetail' ? visit.garment : null,
    // What the stage saves is named after the open garment, and this visit has none.
    ...(visit.origin !== 'clothesDetail' && { selectedGarmentId: null }),
  });
  navigate('dnaTryOn');
}

/** The stage with the avatar alone. */
export const openDnaTryOn = (app: App) => openTryOnStage(app, { origin: 'dnaProfile' });
