import { log } from '../../platform/log/log';
import { prefetch } from '../../platform/picture/prefetch';
import { resolveGarmentImageSource } from '../../services/garments/garmentFields';
import type { AppState } from '../appState';
import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import { inBackground } from '../coordinator/loadList';
import { garments } from '../garments/garments';
import { loadScene } from '../navigation/lateScenes';
import { isTabRoot } from '../navigation/tabs';
import { shouldRouteToProfileOnboarding } from '../session/user';
import { wardrobeRoutes } from './routes';

/** As many as fill a phone. */
const FIRST_PICTURES = 18;

/**
 * Brings the wardrobe's code and data ahead, so that it opens at once: at a start while the start-up picture
 * still shows, else with the first tab.
 */
export const startWarmingWardrobe = (app: App): (() => void) =>
  watch(
    app.cells,
    (state) =>
      [state.storedSession === 'stored' && (isTabRoot(state.currentScreen) || leadsToTabs(state))] as const,
    ([isReady]) => {
      if (isReady) void warmWardrobe(app);
    },
  );

const leadsToTabs = ({ currentScreen, userAnswer, currentUser }: AppState) =>
  currentScreen === 'authStartup' &&
  userAnswer === 'answered' &&
  !shouldRouteToProfileOnboarding(currentUser);

async function warmWardrobe(app: App) {
  const alive = app.begin();
  try {
    const [{ loadWardrobe }] = await Promise.all([
      import('./wardrobeData'),
      loadScene(wardrobeRoutes.clothesHome.scene),
      loadScene(wardrobeRoutes.clothesSearch.scene),
    ]);
    if (!alive()) return;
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
