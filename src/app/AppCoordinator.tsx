import { useEffect, useState } from 'react';
import { createApp } from './coordinator/app';
import { CellsContext } from './coordinator/cells';
import { AppContext } from './coordinator/useFlow';
import { RootView } from './overlays/RootView';
import { startCoordinator } from './start';

/** Owns everything that outlives a screen: state, navigation, session. It lives as long as the process. */
export function AppCoordinator() {
  const [app] = useState(createApp);
  useEffect(() => startCoordinator(app), [app]);
  return (
    <AppContext value={app}>
      <CellsContext value={app.cells}>
        <RootView />
      </CellsContext>
    </AppContext>
  );
}
