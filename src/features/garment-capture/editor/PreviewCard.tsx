/*
 * Shows the picture in a card, using one of three preview components picked by the active tool.
 * The chosen preview gets the same history and picture whatever the tool. While the picture is
 * loading or has failed, a cover lies over the preview, which stays mounted beneath it.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { MISSING_SIGN_SIZE } from '../../../design/image/BitmapPicture';
import { announced } from '../../../design/notice/announced';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { CropPreview } from './crop/CropPreview';
import type { EditorTool } from './draft';
import { EDITOR_COLORS } from './editorColors';
import { previewCardSize } from './editorLayout';
import type { EditorHistory } from './history';
import { PaintPreview } from './paint/PaintPreview';
import { RotatePreview } from './rotate/RotatePreview';
import type { EditedPicture } from './useEditedPicture';

interface PreviewCardProps {
  tool: EditorTool;
  history: EditorHistory;
  picture: EditedPicture;
}

/**
 * Each EditorTool needs an entry, or the lookup by tool no longer type-checks under strict
 * settings, and each component must accept the same history and picture props.
 */
const previews = { crop: CropPreview, rotate: RotatePreview, paint: PaintPreview };

/** The picture with the edits of one tool. */
export function PreviewCard({ tool, history, picture }: PreviewCardProps) {
  const styles = useStyles(createStyles);
  // The capital letter makes JSX treat this as a component rather than a tag name. A change of
  // tool changes the component type, so React unmounts the old preview and drops its local state;
  // edits that must survive the switch belong in the history.
  const Preview = previews[tool];
  // The covers follow the preview so that they lie on top. The loading one has the card's colour
  // and hides the preview; the failed one has no background and lets touches through, so what the
  // preview draws stays visible around the message.
  return (
    <View style={[styles.card, tool === 'rotate' && styles.rotateBackdrop]}>
      <Preview history={history} picture={picture} />
      {picture.status === 'loading' && (
        <View style={[styles.cover, styles.blank]}>
          <ActivityIndicator accessibilityLabel="图片加载中" color={EDITOR_COLORS.accent} />
        </View>
      )}
      {picture.status === 'failed' && (
        <View pointerEvents="none" style={styles.cover}>
          <Text role="alert" {...announced} style={styles.failure}>
            图片加载失败
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Takes the whole screen rather than just s because previewCardSize needs it. In the failure
 * text's offset only the gap of 8 is scaled; half of MISSING_SIGN_SIZE is added as it is.
 */
function createStyles(screen: ScreenScale) {
  const { s } = screen;
  return StyleSheet.create({
    card: {
      ...previewCardSize(screen),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: s(24),
      backgroundColor: EDITOR_COLORS.card,
      boxShadow: `0px ${s(6)}px ${s(24)}px ${EDITOR_COLORS.cardShadow}`,
    },
    rotateBackdrop: { backgroundColor: EDITOR_COLORS.rotateBackdrop },
    cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
    blank: { backgroundColor: EDITOR_COLORS.card },
    // Below the sign of the missing picture, which stands in the card's middle.
    failure: {
      position: 'absolute',
      top: '50%',
      marginTop: MISSING_SIGN_SIZE / 2 + s(8),
      fontSize: s(28),
      lineHeight: s(40),
      color: EDITOR_COLORS.mutedText,
    },
  });
}
