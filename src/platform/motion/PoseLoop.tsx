/*
 * Drives a single value from 0 to 1 over and over and derives each part of the transform from it,
 * so that position, turn and stretch stay in step.
 */
import { useEffect, useMemo } from 'react';
import { Animated, Easing, useAnimatedValue } from 'react-native';
import type * as types from './types';

export const PoseLoop: types.PoseLoop = ({ poses, durationMs, paused, style, children }) => {
  const progress = useAnimatedValue(0);

  useEffect(() => {
    if (paused) return;
    const timing = { toValue: 1, duration: durationMs, easing: Easing.linear, useNativeDriver: true };
    const loop = Animated.loop(Animated.timing(progress, timing));
    // A loop that was stopped midway left its value there; each start begins at the first pose.
    progress.setValue(0);
    loop.start();
    return () => loop.stop();
  }, [progress, durationMs, paused]);

  const transform = useMemo(() => {
    // Five poses give 0, 0.25, 0.5, 0.75 and 1. It takes at least two, as a single one would
    // divide 0 by 0.
    const inputRange = poses.map((_, index) => index / (poses.length - 1));
    const through = (outputRange: number[] | string[]) => progress.interpolate({ inputRange, outputRange });
    return [
      { translateX: through(poses.map(({ x }) => x)) },
      { translateY: through(poses.map(({ y }) => y)) },
      { rotate: through(poses.map(({ turn }) => `${turn.toFixed(2)}deg`)) },
      { scaleY: through(poses.map(({ scaleY }) => scaleY)) },
    ];
  }, [progress, poses]);

  return <Animated.View style={[style, { transform }]}>{children}</Animated.View>;
};
