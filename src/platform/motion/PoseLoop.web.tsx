/*
 * Plays the poses as a keyframe animation on the view's own element, started after drawing and
 * cancelled on a pause, a change or the end.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type * as types from './types';

/** `Animated` would redraw at every frame here; the browser's own animations need no script. */
export const PoseLoop: types.PoseLoop = ({ poses, durationMs, paused, style, children }) => {
  const view = useRef<View>(null);

  useEffect(() => {
    // Asked only when the effect runs, so a changed setting counts from the next start.
    if (paused || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const frames = poses.map(({ x, y, turn, scaleY }) => ({
      transform: `translate(${x}px, ${y}px) rotate(${turn}deg) scaleY(${scaleY})`,
    }));
    // On the web the ref holds the page's element, which is what has `animate`.
    const element = view.current as unknown as HTMLElement;
    const loop = element.animate(frames, { duration: durationMs, iterations: Number.POSITIVE_INFINITY });
    return () => loop.cancel();
  }, [poses, durationMs, paused]);

  return (
    <View ref={view} style={style}>
      {children}
    </View>
  );
};
