import { type ReactNode, useContext } from 'react';
import { PoseLoop } from '../../platform/motion/PoseLoop';
import type { Pose } from '../../platform/motion/types';
import { SceneVisible } from '../frame/SceneVisible';

const HALF_CYCLE_MS = 2800;
/** Close enough together to catch the short squash in the middle. */
const STEPS = 140;

const SWAY = [0, 0.25, 0.5, 0.75, 1];
const SQUASH = [0, 0.46, 0.5, 0.54, 1];

function between(stops: number[], values: number[], at: number): number {
  const end = stops.findIndex((stop, index) => index > 0 && stop >= at);
  const [from = 0, to = 1] = stops.slice(end - 1);
  const [first = 0, second = 0] = values.slice(end - 1);
  return first + ((second - first) * (at - from)) / (to - from);
}

const poses = Array.from({ length: STEPS + 1 }, (_, step): Pose => {
  // From 0 to 1 and back, slowly at both ends.
  const at = (1 - Math.cos((2 * Math.PI * step) / STEPS)) / 2;
  return {
    x: between(SWAY, [0, -2, 0, 2, 0], at),
    y: between(SWAY, [0, -3, 0, 2, 0], at),
    turn: between(SWAY, [0, -5, 0, 5, 0], at),
    scaleY: between(SQUASH, [1, 1, 0.92, 1, 1], at),
  };
});

/** Lets a figure sway gently while its scene is shown. */
export function IdleMotion({ children }: { children: ReactNode }) {
  const visible = useContext(SceneVisible);
  return (
    <PoseLoop poses={poses} durationMs={2 * HALF_CYCLE_MS} paused={!visible}>
      {children}
    </PoseLoop>
  );
}
