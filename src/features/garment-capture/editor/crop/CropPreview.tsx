/*
 * Shows the picture with a crop window on it and four dark bands around that window. The draft
 * holds the window in fractions; useCropWindow turns them into animated edges in points, using the
 * frame computed here. The outline and the corner handles build their handlers with the same
 * gesture function, each giving it the geometry function for its kind of drag. The edges move
 * during a drag, and the draft changes at its end. The ratio key sets what is possible: 'origin'
 * can be neither moved nor pulled, and 'free' shows no guide lines.
 */
import { useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { containFrame } from '../../../../design/geometry/containFrame';
import { FigmaImage } from '../../../../design/image/FigmaImage';
import { pictureFill } from '../../../../design/image/pictureFill';
import type { ScreenScale } from '../../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../../design/scale/useScreenScale';
import { useStyles } from '../../../../design/scale/useStyles';
import { dragSurface } from '../../../../design/touch/dragSurface';
import { usePanGesture } from '../../../../design/touch/usePanGesture';
import { EDITOR_COLORS } from '../editorColors';
import { previewCardSize } from '../editorLayout';
import type { EditorHistory } from '../history';
import { useDraftField } from '../useDraftField';
import type { EditedPicture } from '../useEditedPicture';
import { CropHandle } from './CropHandle';
import { getCropAspectRatio, moveCropRect, resizeCropRectFromCorner } from './cropGeometry';
import { useCropWindow } from './useCropWindow';

const CORNERS = ['lt', 'rt', 'lb', 'rb'] as const;

/**
 * Both the picture's frame and the surface's style use this size. They must agree, since the frame
 * is positioned within the surface and the bands run to its edges.
 */
function cropSurfaceSize(screen: ScreenScale) {
  const { width, height } = previewCardSize(screen);
  return { width: width - 2 * screen.s(42), height: height - 2 * screen.s(48) };
}

/** The picture, darkened outside a window that can be moved and pulled by its corners. */
export function CropPreview({ history, picture }: { history: EditorHistory; picture: EditedPicture }) {
  const screen = useScreenScale();
  const styles = useStyles(createStyles);
  const ratioKey = useDraftField(history, 'cropRatioKey');
  // A new frame object makes useCropWindow lay out the committed window again. Without the memo, a
  // render in the middle of a drag would throw the window back to where the drag began.
  const frame = useMemo(
    () => containFrame(cropSurfaceSize(screen), picture.aspect),
    [screen, picture.aspect],
  );
  const { left, top, width, height, right, bottom, gesture } = useCropWindow(history, frame);
  const isFixed = ratioKey === 'origin';
  // Each move is worked out from the window as it was at the start, so the pan must be the whole
  // travel so far. On a frame 300 wide, a dx of 30 shifts x by 0.1.
  const move = usePanGesture({
    ...gesture((start, pan) => moveCropRect(start, pan, frame)),
    disabled: isFixed,
  });

  // The upper and lower bands span the full width and the side bands only the window's height, so
  // no two overlap and darken the picture twice. On a surface 300 wide, a window from 40 to 240
  // leaves side bands of 40 and 60. With box-none the window's own view takes no touches but its
  // children do. The handles come after the outline, so they win at the corners. For 'free' the
  // ratio is undefined, and both sides follow the finger separately.
  return (
    <View style={styles.surface}>
      <View pointerEvents="none" style={StyleSheet.absoluteFill}>
        <View style={[styles.picture, frame]}>
          <FigmaImage source={picture.source} resizeMode="contain" style={pictureFill} />
        </View>
        <Animated.View style={[styles.mask, { top: 0, height: top, left: 0, right: 0 }]} />
        <Animated.View style={[styles.mask, { top, height, left: 0, width: left }]} />
        <Animated.View style={[styles.mask, { top, height, left: right, right: 0 }]} />
        <Animated.View style={[styles.mask, { top: bottom, bottom: 0, left: 0, right: 0 }]} />
      </View>
      <Animated.View pointerEvents="box-none" style={[styles.window, { left, top, width, height }]}>
        <View role="group" aria-label="裁剪框" style={[styles.outline, dragSurface]} {...move}>
          {ratioKey !== 'free' && (
            <View pointerEvents="none" style={StyleSheet.absoluteFill}>
              <View style={[styles.upright, { left: '33.33%' }]} />
              <View style={[styles.upright, { right: '33.33%' }]} />
              <View style={[styles.level, { top: '33.33%' }]} />
              <View style={[styles.level, { bottom: '33.33%' }]} />
            </View>
          )}
        </View>
        {!isFixed &&
          CORNERS.map((corner) => (
            <CropHandle
              key={corner}
              corner={corner}
              {...gesture((start, pan) =>
                resizeCropRectFromCorner(start, corner, pan, frame, getCropAspectRatio(ratioKey)),
              )}
            />
          ))}
      </Animated.View>
    </View>
  );
}

function createStyles(screen: ScreenScale) {
  const { s } = screen;
  const guide = { position: 'absolute', backgroundColor: 'rgba(15, 14, 17, 0.08)' } as const;
  // The guide lines stop as far from the window's edges as its corner radius, which keeps them
  // clear of the curves.
  return StyleSheet.create({
    // A shade darker than the picture's ground, to show where a cut-out's clear margin ends.
    surface: { ...cropSurfaceSize(screen), backgroundColor: EDITOR_COLORS.pageBottom },
    picture: { position: 'absolute', backgroundColor: EDITOR_COLORS.white },
    mask: { position: 'absolute', backgroundColor: 'rgba(15, 14, 17, 0.42)' },
    window: { position: 'absolute' },
    outline: { flex: 1, borderRadius: s(24), borderWidth: s(2), borderColor: 'rgba(255, 255, 255, 0.9)' },
    upright: { ...guide, top: s(24), bottom: s(24), width: 1 },
    level: { ...guide, left: s(24), right: s(24), height: 1 },
  });
}
