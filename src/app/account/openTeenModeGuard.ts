import type { App } from '../coordinator/app';
import { noTeenModeEntries } from './state';

export function openTeenModeGuard({ cells, navigate }: App) {
  cells.set(({ teenModeEnabled }) => ({
    teenModeStep: teenModeEnabled ? 'enabled' : 'intro',
    ...noTeenModeEntries,
  }));
  navigate('teenModeGuard');
}

/** From the guardian notice of the AI screens. The conversation is left for the AI home. */
export function openTeenModeGuardFromAi(app: App) {
  openTeenModeGuard(app);
  app.cells.set({ aiView: 'chat' });
}
