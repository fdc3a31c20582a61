import type { ComponentType, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** `x` and `y` in points, `turn` in degrees. */
export interface Pose {
  x: number;
  y: number;
  turn: number;
  scaleY: number;
}

export interface PoseLoopProps {
  /** Evenly spaced in time. The same list at every drawing, or the loop starts afresh. */
  poses: readonly Pose[];
  durationMs: number;
  paused: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Moves its content through the poses again and again, without running any script for it. */
export type PoseLoop = ComponentType<PoseLoopProps>;
