import { useState } from 'react';
import { type App, createApp } from './coordinator/app';
import { CellsContext } from './coordinator/cells';
import { AppContext } from './coordinator/useFlow';
import { RootView } from './overlays/RootView';
import { startCoordinator } from './start';

let running: App | undefined;

/**
 * Started once and never stopped: Android takes all components down and puts them up again within the same process,
 * as after a change of the font size or the wallpaper.
 */
function runningApp(): App {
  if (!running) {
    running = createApp();
    startCoordinator(running);
  }
  return running;
}

/** Owns everything that outlives a screen: state, navigation, session. It lives as long as the process. */
export function AppCoordinator() {
  const [app] = useState(runningApp);
  return (
    <AppContext value={app}>
      <CellsContext value={app.cells}>
        <RootView />
      </CellsContext>
    </AppContext>
  );
}
