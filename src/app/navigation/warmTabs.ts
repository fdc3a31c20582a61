import { log } from '../../platform/log/log';
import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import { loadScene } from './lateScenes';
import { routes } from './routes';

/**
 * Brings the code of the home and the feed as soon as there is a session: at a start, while the start-up picture
 * still shows.
 */
export const startWarmingTabs = (app: App): (() => void) =>
  watch(
    app.cells,
    ({ storedSession }) => [storedSession === 'stored'] as const,
    ([isSignedIn]) => {
      if (!isSignedIn) return;
      loadScene(routes.ai.scene)
        .then(() => loadScene(routes.communityFeed.scene))
        .catch((error: unknown) => log.info('navigation', 'not loaded ahead', { error }));
    },
  );
