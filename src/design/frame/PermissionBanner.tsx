/*
 * Shows the notice held by an outside store as a bar over the screen. The store's snapshot drives
 * both the rendering and the animation: a notice slides and fades in, the same notice marked
 * `isLeaving` slides out, and null draws nothing. One animated value serves position and opacity,
 * and it outlives the single notice.
 */
import { useLayoutEffect, useSyncExternalStore } from 'react';
import { Animated, Easing, StatusBar, StyleSheet, Text, useAnimatedValue } from 'react-native';
import { useInsets } from '../../platform/window/window';
import { nativeDriver } from '../motion/nativeDriver';
import { appPalette } from '../palette';

interface Notice {
  message: string;
  isLeaving: boolean;
}

interface PermissionBannerProps {
  /**
   * `getSnapshot` has to return the same object until the notice changes, and a new one when
   * `isLeaving` turns true: the effect runs by identity.
   */
  banner: { subscribe: (listener: () => void) => () => void; getSnapshot: () => Notice | null };
}

const ENTER = { toValue: 1, duration: 300, easing: Easing.out(Easing.cubic), useNativeDriver: nativeDriver };
const LEAVE = { toValue: 0, duration: 250, easing: Easing.in(Easing.cubic), useNativeDriver: nativeDriver };

/** Tells why the app is about to ask for a permission. It slides in before the system's own question. */
export function PermissionBanner({ banner }: PermissionBannerProps) {
  const notice = useSyncExternalStore(banner.subscribe, banner.getSnapshot);
  const insets = useInsets();
  const shown = useAnimatedValue(0);

  useLayoutEffect(() => {
    if (!notice) return;
    // Only an entrance starts from 0. A leaving notice goes on from where it stands, so one
    // dismissed halfway doesn't jump.
    if (!notice.isLeaving) shown.setValue(0);
    Animated.timing(shown, notice.isLeaving ? LEAVE : ENTER).start();
  }, [notice, shown]);

  if (!notice) return null;
  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [-120, 0] });
  // A height of 0 falls through to the next as a missing one does.
  const top = StatusBar.currentHeight || insets.top || 24;
  return (
    <Animated.View style={[styles.banner, { top, opacity: shown, transform: [{ translateY }] }]}>
      <Text style={styles.message}>{notice.message}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 9999,
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: 'rgba(25,25,28,0.78)',
  },
  message: { fontSize: 14, lineHeight: 20, color: appPalette.white, textAlign: 'center' },
});
