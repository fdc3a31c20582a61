import { clamp } from '../../../../design/geometry/clamp';
import type { Frame, Size } from '../../../../design/geometry/containFrame';
import type { ClothesEditorDraft, PaintStroke } from '../draft';
import type { EditorHistory } from '../history';
import { currentPaintColor } from './palette';

/** In points, from the window's top left corner. */
interface Point {
  x: number;
  y: number;
}

/** The window that takes the touches, and the picture's place in it. */
interface PaintSurface {
  window: Size;
  frame: Frame;
}

/** As a fraction of the window. */
const dabSize = ({ brushSize }: ClothesEditorDraft) => 0.02 + 0.025 * brushSize;

function createPaintStroke(
  draft: ClothesEditorDraft,
  { window, frame }: PaintSurface,
  { x, y }: Point,
  number: number,
): PaintStroke {
  const withinWindow = (place: number, side: number) => clamp(place / side, 0.08, 0.92) * side;
  return {
    id: `paint-stroke-${number}`,
    color: currentPaintColor(draft),
    x: (withinWindow(x, window.width) - frame.left) / frame.width,
    y: (withinWindow(y, window.height) - frame.top) / frame.height,
    width: (dabSize(draft) * window.width) / frame.width,
    height: (dabSize(draft) * window.height) / frame.height,
    hardness: draft.brushHardness,
    opacity: clamp(0.25 + 0.08 * draft.brushHardness, 0.25, 1),
    rotation: ((x + y) % 26) - 13,
  };
}

/** Lays the first dab of a stroke, and returns what continues it. The stroke stays a working draft until committed. */
export function startPaintStroke(history: EditorHistory, surface: PaintSurface, start: Point) {
  const addDabs = (points: Point[]) =>
    history.updateWorkingDraft((draft) => ({
      paintStrokeCount: draft.paintStrokeCount + points.length,
      paintStrokes: draft.paintStrokes.concat(
        points.map((point, i) => createPaintStroke(draft, surface, point, draft.paintStrokeCount + i + 1)),
      ),
    }));
  let lastPaintPoint = start;
  addDabs([start]);

  return function appendInterpolatedPaintDabs(point: Point) {
    const { x, y } = lastPaintPoint;
    const [dx, dy] = [point.x - x, point.y - y];
    const diameter = dabSize(history.draft()) * Math.min(surface.window.width, surface.window.height);
    const steps = Math.hypot(dx, dy) / Math.max(1.5, 0.12 * diameter);
    // The last point stays where it is, so that the short moves of a slow finger add up.
    if (steps < 1) return;
    const count = Math.ceil(steps);
    lastPaintPoint = point;
    addDabs(
      Array.from({ length: count }, (_, i) => ({
        x: x + (dx * (i + 1)) / count,
        y: y + (dy * (i + 1)) / count,
      })),
    );
  };
}
