import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';

interface TopLayerState {
  layer: ReactNode;
  topWindow: number | undefined;
  openWindow: (order: number) => () => void;
}

const TopLayerContext = createContext<TopLayerState>({
  layer: null,
  topWindow: undefined,
  openWindow: () => () => {},
});

/**
 * Keeps `layer` (toast, permission banner) above everything. Modal windows cover the app's own view, so the
 * topmost open window draws the layer, and the app itself only while none is open.
 */
export function TopLayer({ layer, children }: { layer: ReactNode; children: ReactNode }) {
  const [windows, setWindows] = useState<number[]>([]);
  const topWindow = windows.length > 0 ? Math.max(...windows) : undefined;

  const openWindow = useCallback((order: number) => {
    setWindows((open) => [...open, order]);
    return () => setWindows((open) => open.filter((other) => other !== order));
  }, []);
  const state = useMemo(() => ({ layer, topWindow, openWindow }), [layer, topWindow, openWindow]);

  return (
    <TopLayerContext value={state}>
      {children}
      {topWindow === undefined && layer}
    </TopLayerContext>
  );
}

let windowsOpened = 0;

/** What an open modal window draws as its last child. */
export function useTopLayer(): ReactNode {
  const { layer, topWindow, openWindow } = useContext(TopLayerContext);
  // Counted while drawing, where an outer window comes before the one inside it.
  const [order] = useState(() => ++windowsOpened);
  useLayoutEffect(() => openWindow(order), [openWindow, order]);
  return topWindow === order && layer;
}
