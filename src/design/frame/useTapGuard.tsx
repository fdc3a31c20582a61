import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** A point of the app's window. */
export interface Spot {
  x: number;
  y: number;
}

/** Android's 300 ms between the taps of a double tap, and the second tap itself. */
export const DOUBLE_TAP_MS = 400;
/** How far from the first the second tap may land, in points. */
const REACH = 40;

/** After `guardSpot`, `tapGuard` is a clear view that takes the second tap of a double tap there. */
export function useTapGuard(): { tapGuard: ReactNode; guardSpot: (spot: Spot) => void } {
  const [spot, setSpot] = useState<Spot | null>(null);
  useEffect(() => {
    if (!spot) return;
    const timer = setTimeout(() => setSpot(null), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, [spot]);

  return {
    guardSpot: setSpot,
    tapGuard: spot && (
      <View
        collapsable={false}
        onStartShouldSetResponder={() => true}
        style={[styles.guard, { left: spot.x - REACH, top: spot.y - REACH }]}
      />
    ),
  };
}

const styles = StyleSheet.create({
  guard: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
});
