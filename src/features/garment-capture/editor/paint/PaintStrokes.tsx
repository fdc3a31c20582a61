/*
 * Shows the dabs of the draft over the preview. Their places and sizes are stored as fractions of
 * the picture, so they are worked out in points here for whatever size is shown.
 */
import { useCallback } from 'react';
import { parseHexColor } from '../../../../design/color/parseHexColor';
import type { Size } from '../../../../design/geometry/containFrame';
import { DabLayer } from '../../../../design/image/DabLayer';
import type { PaintStroke } from '../draft';
import type { EditorHistory } from '../history';
import { useDraftField } from '../useDraftField';
import { dabShape } from './brush';

/** The dabs on a picture that is shown at this size, the later ones on top. */
export function PaintStrokes({ history, width, height }: Size & { history: EditorHistory }) {
  const dabs = useDraftField(history, 'paintStrokes');
  // Stays the same function until the size changes, so a new dab alone changes only the items.
  const toDab = useCallback((dab: PaintStroke) => placeDab(dab, { width, height }), [width, height]);
  return <DabLayer items={dabs} width={width} height={height} toDab={toDab} />;
}

/**
 * On a picture 150 wide, an x of 0.1 becomes 15. Each capsule is a fraction of the dab's outer
 * box.
 */
function placeDab(dab: PaintStroke, picture: Size) {
  const { width, height, layers } = dabShape(dab, picture);
  const { r, g, b } = parseHexColor(dab.color);
  return {
    x: picture.width * dab.x,
    y: picture.height * dab.y,
    rotation: dab.rotation,
    capsules: layers.map(({ name, size, opacity }) => ({
      name,
      width: width * size,
      height: height * size,
      color: `rgba(${r}, ${g}, ${b}, ${opacity.toFixed(3)})`,
    })),
  };
}
