/*
 * Puts a white bracket in one corner of its parent and reports the drags that start on it. The
 * corner's name selects the label, the position and the mirroring, so one drawing serves all four.
 * The handle computes no rectangle and doesn't move itself: it passes the pan to onMove and
 * follows when the parent's edges change.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { dragSurface } from '../../../../design/touch/dragSurface';
import { type Pan, usePanGesture } from '../../../../design/touch/usePanGesture';
import { EDITOR_COLORS } from '../editorColors';
import type { CropCorner } from './cropGeometry';

interface CropHandleProps {
  corner: CropCorner;
  onMove: (pan: Pan) => void;
  onEnd: () => void;
}

const labels = { lt: '左上角', rt: '右上角', lb: '左下角', rb: '右下角' };

/** A bracket that points into its corner of the crop window. */
export function CropHandle({ corner, onMove, onEnd }: CropHandleProps) {
  const styles = useStyles(createStyles);
  const pan = usePanGesture({ onMove, onEnd });
  // The bars are drawn for the top left corner and mirrored for the others: 'rt' gives scaleX -1
  // and scaleY 1, which brings the upright bar to the right.
  const transform = [{ scaleX: corner.startsWith('l') ? 1 : -1 }, { scaleY: corner.endsWith('t') ? 1 : -1 }];
  return (
    <View
      role="group"
      aria-label={`裁剪框${labels[corner]}`}
      style={[styles.area, styles[corner], dragSurface]}
      {...pan}
    >
      <View pointerEvents="none" style={[styles.bracket, { transform }]}>
        <View style={[styles.bar, styles.upright, styles.shadow]} />
        <View style={[styles.bar, styles.level, styles.shadow]} />
        <View style={[styles.bar, styles.upright]} />
      </View>
    </View>
  );
}

function createStyles({ s }: ScreenScale) {
  const margin = s(18);
  // The padding widens the touch area around the bracket, and this offset takes it back out. At a
  // scale of 1, the area starts at 6 - 18 = -12, so the bracket itself begins 6 inside the
  // parent's corner.
  const edge = s(6) - margin;
  return StyleSheet.create({
    area: { position: 'absolute', padding: margin },
    lt: { left: edge, top: edge },
    rt: { right: edge, top: edge },
    lb: { left: edge, bottom: edge },
    rb: { right: edge, bottom: edge },
    bracket: { width: s(56), height: s(56) },
    bar: { position: 'absolute', left: 0, top: 0, borderRadius: s(3), backgroundColor: EDITOR_COLORS.white },
    upright: { width: s(6), bottom: s(10) },
    level: { height: s(6), right: s(10) },
    // A cut-out lies on white. The upright bar is drawn once more, over the shadow in the joint.
    shadow: { boxShadow: `0px 0px 1px 1px ${EDITOR_COLORS.quietGlyph}` },
  });
}
