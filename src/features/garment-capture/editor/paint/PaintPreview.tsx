/*
 * Turns a drag over the preview into paint. The start opens a stroke, the moves extend it in the
 * working draft, and the end commits it as one undo step. The dabs are drawn from the same
 * history.
 */
import { useRef } from 'react';
import { dragSurface } from '../../../../design/touch/dragSurface';
import { type Pan, usePanGesture } from '../../../../design/touch/usePanGesture';
import type { EditorHistory } from '../history';
import { PreviewWindow, usePreviewWindow } from '../PreviewWindow';
import type { EditedPicture } from '../useEditedPicture';
import { PaintStrokes } from './PaintStrokes';
import { startPaintStroke } from './painter';

export function PaintPreview({ history, picture }: { history: EditorHistory; picture: EditedPicture }) {
  const surface = usePreviewWindow(picture.aspect);
  // Carries the stroke from one touch event to the next without a redraw. Each start replaces it.
  const continueStroke = useRef<(pan: Pan) => void>(undefined);
  const pan = usePanGesture({
    onStart(start) {
      continueStroke.current = startPaintStroke(history, surface, start);
    },
    onMove: (point) => continueStroke.current?.(point),
    onEnd: history.commitWorkingDraft,
  });
  return (
    <PreviewWindow
      role="img"
      aria-label="涂抹区域"
      picture={picture}
      borderColor="rgba(15, 14, 17, 0.08)"
      style={dragSurface}
      {...pan}
    >
      <PaintStrokes history={history} width={surface.frame.width} height={surface.frame.height} />
    </PreviewWindow>
  );
}
