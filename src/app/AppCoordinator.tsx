import { useEffect, useState } from 'react';
import { createApp } from './coordinator/app';
import { CellsContext } from './coordinator/cells';
import { AppContext } from './coordinator/useFlow';
import { RootView } from './overlays/RootView';
import { startCoordinator } from './start';

/**
 * Started once and never stopped: Android takes all components down and puts them up again within the same process,
 * as after a change of the font size or the wallpaper.
 */
const coordinator = { app: createApp(), isStarted: false };

/** Owns everything that outlives a screen: state, navigation, session. It lives as long as the process. */
export function AppCoordinator() {
  // Held here as well, since hot reloading runs this file again.
  const [running] = useState(coordinator);
  const { app } = running;
  useEffect(() => {
    // Not while drawing, where it would hold up the first picture.
    if (!running.isStarted) startCoordinator(running.app);
    running.isStarted = true;
  }, [running]);
  return (
    <AppContext value={app}>
      <CellsContext value={app.cells}>
        <RootView />
      </CellsContext>
    </AppContext>
  );
}
