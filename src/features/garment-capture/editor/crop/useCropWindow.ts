import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import type { Frame } from '../../../../design/geometry/containFrame';
import type { Pan } from '../../../../design/touch/usePanGesture';
import type { EditorHistory } from '../history';
import { useDraftField } from '../useDraftField';
import type { CropRect } from './cropGeometry';

const createNumbers = () => ({
  left: new Animated.Value(0),
  top: new Animated.Value(0),
  width: new Animated.Value(0),
  height: new Animated.Value(0),
  right: new Animated.Value(0),
  bottom: new Animated.Value(0),
});

/**
 * The crop window's edges in points, and the gestures that move them. A drag sets the numbers directly, without
 * a redraw, and changes the draft once, at its end. `frame` is the picture's place, and must keep its identity.
 */
export function useCropWindow(history: EditorHistory, frame: Frame) {
  const committedCropRect = useDraftField(history, 'cropRect');
  const liveCropRect = useRef<CropRect>(undefined);
  const [numbers] = useState(createNumbers);

  const applyCropWindowLayout = useCallback(
    ({ x, y, width, height }: CropRect) => {
      // Whole points: a hairline of light would show between the bands of the mask.
      const left = Math.round(frame.left + frame.width * x);
      const top = Math.round(frame.top + frame.height * y);
      const right = Math.round(frame.left + frame.width * (x + width));
      const bottom = Math.round(frame.top + frame.height * (y + height));
      numbers.left.setValue(left);
      numbers.top.setValue(top);
      numbers.right.setValue(right);
      numbers.bottom.setValue(bottom);
      numbers.width.setValue(right - left);
      numbers.height.setValue(bottom - top);
    },
    [frame, numbers],
  );
  useLayoutEffect(() => applyCropWindowLayout(committedCropRect), [applyCropWindowLayout, committedCropRect]);

  /** `follow` says what the finger's travel makes of the window that it took hold of. */
  const gesture = (follow: (start: CropRect, pan: Pan) => CropRect) => ({
    onMove(pan: Pan) {
      liveCropRect.current = follow(committedCropRect, pan);
      applyCropWindowLayout(liveCropRect.current);
    },
    onEnd() {
      if (liveCropRect.current) history.commitDraftChange({ cropRect: liveCropRect.current });
      liveCropRect.current = undefined;
    },
  });

  return { ...numbers, gesture };
}
