import { log } from '../../platform/log/log';
import { prefetch } from '../../platform/picture/prefetch';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import type { App } from '../coordinator/app';
import { after, watch } from '../coordinator/cells';
import { inBackground } from '../coordinator/loadList';
import { garments } from '../garments/garments';
import { loadScene } from '../navigation/lateScenes';
import { isTabRoot } from '../navigation/tabs';
import { wardrobeRoutes } from './routes';

/** So long, in milliseconds, the first tab has the processor and the network to itself. */
const HEAD_START_MS = 1000;

/** As many as fill a phone. */
const FIRST_PICTURES = 18;

/** Brings the wardrobe's code and data while the person looks at the first tab, so that it opens at once. */
export const startWarmingWardrobe = (app: App): (() => void) =>
  watch(
    app.cells,
    ({ currentScreen, storedSession }) => [storedSession === 'stored' && isTabRoot(currentScreen)] as const,
    ([isReady], signal) => {
      if (isReady) after(HEAD_START_MS, signal, () => void warmWardrobe(app));
    },
  );

async function warmWardrobe(app: App) {
  try {
    const [{ loadWardrobe }] = await Promise.all([
      import('./wardrobeData'),
      loadScene(wardrobeRoutes.clothesHome.scene),
      loadScene(wardrobeRoutes.clothesSearch.scene),
    ]);
    await loadWardrobe(inBackground(app));
    const shown = garments(app.cells.get()).slice(0, FIRST_PICTURES);
    await Promise.all(
      shown
        .map((garment) => resolveGarmentImageSource(garment))
        .map((source) => source && prefetch(source.uri)),
    );
  } catch (error) {
    log.info('wardrobe', 'not loaded ahead', { error });
  }
}
