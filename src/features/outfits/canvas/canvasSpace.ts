import type { Size } from '../../../design/geometry/containFrame';

/** "default" is a square card above its drawer, "community" a tall one on a black page. */
export type CanvasPresentation = 'default' | 'community';

export interface Point {
  x: number;
  y: number;
}

/** What the places of the garments are measured in. The card stretches it over itself. */
export const CANVAS_SPACES: Record<CanvasPresentation, Size> = {
  default: { width: 686, height: 686 },
  community: { width: 692, height: 1265 },
};
