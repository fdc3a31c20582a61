/*
 * Shows the picture as the displayed draft turns and mirrors it. The three fields are read apart,
 * so edits to other fields cause no redraw from here.
 */
import { EDITOR_COLORS } from '../editorColors';
import type { EditorHistory } from '../history';
import { PreviewWindow } from '../PreviewWindow';
import { useDraftField } from '../useDraftField';
import type { EditedPicture } from '../useEditedPicture';

export function RotatePreview({ history, picture }: { history: EditorHistory; picture: EditedPicture }) {
  const rotationAngle = useDraftField(history, 'rotationAngle');
  const flipHorizontal = useDraftField(history, 'flipHorizontal');
  const flipVertical = useDraftField(history, 'flipVertical');
  // Flips follow the picture's own axes: at 90° a horizontal one swaps what stands at top and
  // bottom.
  return (
    <PreviewWindow
      role="img"
      aria-label="旋转预览"
      picture={picture}
      borderColor={EDITOR_COLORS.rotateWindowBorder}
      // The last step of a transform acts first: the picture is mirrored, then turned.
      imageTransform={[
        { rotate: `${rotationAngle}deg` },
        { scaleX: flipHorizontal ? -1 : 1 },
        { scaleY: flipVertical ? -1 : 1 },
      ]}
    />
  );
}
