import { useEffect } from 'react';
import { onWrite } from '../../services/lists/writes';
import type { App } from './app';
import { inBackground } from './loadList';
import { useApp } from './useFlow';

/** Loads a list for a scene at first, and whenever it may have changed while the scene is there. */
export function useFollowedList(load: (app: App) => Promise<unknown>) {
  const app = useApp();
  useEffect(() => {
    void load(app);
    return onWrite(() => void load(inBackground(app)));
  }, [app, load]);
}
