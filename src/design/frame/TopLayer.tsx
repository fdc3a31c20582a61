import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { GestureResponderEvent } from 'react-native';
import { type Spot, useTapGuard } from './useTapGuard';

interface TopLayerState {
  layer: ReactNode;
  tapGuard: ReactNode;
  topWindow: number | undefined;
  openWindow: (order: number) => () => void;
  guardSpot: (spot: Spot) => void;
}

const TopLayerContext = createContext<TopLayerState>({
  layer: null,
  tapGuard: null,
  topWindow: undefined,
  openWindow: () => () => {},
  guardSpot: () => {},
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
  const { tapGuard, guardSpot } = useTapGuard();
  const state = useMemo(
    () => ({ layer, tapGuard, topWindow, openWindow, guardSpot }),
    [layer, tapGuard, topWindow, openWindow, guardSpot],
  );

  return (
    <TopLayerContext value={state}>
      {children}
      {topWindow === undefined && layer}
      {topWindow === undefined && tapGuard}
    </TopLayerContext>
  );
}

let windowsOpened = 0;

/** What an open modal window draws as its last child. */
export function useTopLayer(): ReactNode {
  const { layer, tapGuard, topWindow, openWindow } = useContext(TopLayerContext);
  // Counted while drawing, where an outer window comes before the one inside it.
  const [order] = useState(() => ++windowsOpened);
  useLayoutEffect(() => openWindow(order), [openWindow, order]);
  return (
    topWindow === order && (
      <>
        {layer}
        {tapGuard}
      </>
    )
  );
}

/**
 * A double tap that closes a window must not press what lies beneath it, nor the next window. The window passes
 * each of its touches to the result; once it closes, the spot of the last one is guarded for a moment.
 */
export function useClosingTapGuard(closing: boolean): (event: GestureResponderEvent) => boolean {
  const { guardSpot } = useContext(TopLayerContext);
  const touched = useRef<Spot>(null);
  useLayoutEffect(() => {
    if (closing) return;
    return () => {
      if (touched.current) guardSpot(touched.current);
    };
  }, [closing, guardSpot]);

  return ({ nativeEvent }) => {
    touched.current = { x: nativeEvent.pageX, y: nativeEvent.pageY };
    // The touch is only noted, not claimed.
    return false;
  };
}
