import { clamp } from '../../../../design/geometry/clamp';
import type { Size } from '../../../../design/geometry/containFrame';
import type { PaintStroke } from '../draft';

export const MIN_BRUSH_VALUE = 1;
export const MAX_BRUSH_VALUE = 10;

/** A capsule in the middle of a dab. */
export interface DabLayer {
  name: 'feather' | 'middle' | 'core';
  /** As a fraction of the dab's outer box. */
  size: number;
  opacity: number;
}

/** How a dab looks on a picture of this size. The preview and the saved file are both drawn from it. */
export function dabShape(dab: PaintStroke, picture: Size): Size & { layers: DabLayer[] } {
  const hard = clamp(dab.hardness / MAX_BRUSH_VALUE, 0, 1);
  const soft = 1 - hard;
  const spread = 1.6 - 0.55 * hard;
  return {
    width: picture.width * dab.width * spread,
    height: picture.height * dab.height * spread,
    layers: [
      { name: 'feather', size: 1, opacity: clamp(dab.opacity * (0.08 + 0.38 * soft), 0.06, 0.5) },
      {
        name: 'middle',
        size: 0.5 + 0.4 * hard,
        opacity: clamp(dab.opacity * (0.18 + 0.26 * soft), 0.1, 0.55),
      },
      { name: 'core', size: 0.18 + 0.82 * hard, opacity: clamp(dab.opacity * (0.32 + 0.68 * hard), 0.18, 1) },
    ],
  };
}
