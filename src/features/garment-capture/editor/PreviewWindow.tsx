/*
 * Centres the picture in a rounded window and lets a caller turn it or draw on it.
 * usePreviewWindow works out both rectangles from the screen scale and the picture's aspect, and
 * PreviewWindow spreads them into its styles. The hook is exported, so a caller that needs the
 * picture's place can get the same numbers. Children sit inside the transformed view and therefore
 * turn with the picture.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { containFrame, type Frame, type Size } from '../../../design/geometry/containFrame';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { pictureFill } from '../../../design/image/pictureFill';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { EDITOR_COLORS } from './editorColors';
import { previewCardSize } from './editorLayout';
import type { EditedPicture } from './useEditedPicture';

interface PreviewWindowProps extends ViewProps {
  picture: EditedPicture;
  borderColor: string;
  /** About the picture's centre. */
  imageTransform?: ViewStyle['transform'];
  /** Drawn on the picture, and cut off at its edges as in the saved file. */
  children?: ReactNode;
}

const PICTURE_SHARE = 0.94;

/** The window's size, and where the picture stands in it. */
export function usePreviewWindow(aspect: number): { window: Size; frame: Frame } {
  const card = previewCardSize(useScreenScale());
  // Whole points: a card 686 wide gives 562.52, which becomes 563.
  const window = { width: Math.round(card.width * 0.82), height: Math.round(card.height * 0.72) };
  const box = { width: window.width * PICTURE_SHARE, height: window.height * PICTURE_SHARE };
  // Only the size is taken, because an offset within the smaller box would be wrong in the window.
  // In a window of 500 by 400 the box is 470 by 376; a square picture of 376 then stands at left
  // 62, top 12.
  const { width, height } = containFrame(box, aspect);
  return {
    window,
    frame: { left: (window.width - width) / 2, top: (window.height - height) / 2, width, height },
  };
}

/** The white window in which the picture is turned or painted. */
export function PreviewWindow({
  picture,
  borderColor,
  imageTransform = [],
  style,
  children,
  ...view
}: PreviewWindowProps) {
  const styles = useStyles(createStyles);
  const { window, frame } = usePreviewWindow(picture.aspect);
  // The caller's style comes last, so it can override the size. The border is a later sibling and
  // lies over the picture. Neither takes touches, which therefore reach the outer view and the
  // handlers spread on it.
  return (
    <View {...view} style={[styles.window, window, style]}>
      <View pointerEvents="none" style={[styles.picture, frame, { transform: imageTransform }]}>
        <FigmaImage source={picture.source} resizeMode="contain" style={pictureFill} />
        {children}
      </View>
      <View pointerEvents="none" style={[styles.border, { borderColor }]} />
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    window: { overflow: 'hidden', borderRadius: s(24), backgroundColor: EDITOR_COLORS.white },
    picture: { position: 'absolute', overflow: 'hidden' },
    border: { ...StyleSheet.absoluteFill, borderRadius: s(24), borderWidth: s(2) },
  });
