import { log } from '../../platform/log/log';
import type { App } from '../coordinator/app';
import { watch } from '../coordinator/cells';
import { loadScene } from '../navigation/lateScenes';
import { aiRoutes } from './routes';

/** Brings the home's code as soon as there is a session: at a start, while the start-up picture still shows. */
export const startWarmingAiHome = (app: App): (() => void) =>
  watch(
    app.cells,
    ({ storedSession }) => [storedSession === 'stored'] as const,
    ([isSignedIn]) => {
      if (!isSignedIn) return;
      loadScene(aiRoutes.ai.scene).catch((error: unknown) => log.info('ai', 'not loaded ahead', { error }));
    },
  );
