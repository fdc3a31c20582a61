/*
 * Shows an outfit in a white card, either as a reduced copy of its canvas or, with no items, as a
 * single picture. Each item's frame is calculated with the same reduction that sizes the canvas
 * box, so the arrangement keeps its proportions.
 */
import { StyleSheet, View } from 'react-native';
import { iotAssets } from '../../../assets/figma/iot/iotAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { centred } from '../../../design/geometry/centred';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { garmentPicture } from '../../../widgets/outfit-picker/thumbnail';
import { CANVAS_SPACES } from '../canvas/canvasSpace';
import { itemFrame, type OutfitCanvasItem } from '../canvas/itemFrame';

interface PreviewCardProps {
  /** Laid out as a small canvas. Without any, the picture shows. */
  items: readonly OutfitCanvasItem[];
  /**
   * Undefined brings in the default photo through the parameter's default value.
   */
  image: ImageSource | undefined;
}

/**
 * Applies both to the items' frames and to the canvas box. Changing it in one place alone would
 * move the garments out of their places.
 */
const REDUCTION = 0.62;

export function PreviewCard({ items, image = iotAssets.recordPhoto }: PreviewCardProps) {
  const { scale } = useScreenScale();
  const styles = useStyles(createStyles);
  // The same factor both ways, so nothing is stretched. With a scale of 0.5 it is 0.31.
  const factor = { x: scale * REDUCTION, y: scale * REDUCTION };
  // A screen reader meets the card as one labelled image. Overlaps follow each item's zIndex
  // rather than the order of the list, and the rotation turns an item about the centre of its
  // frame.
  return (
    <View accessible role="img" aria-label="搭配预览" style={styles.card}>
      {items.length === 0 ? (
        <FigmaImage source={image} resizeMode="contain" style={styles.picture} />
      ) : (
        <View style={styles.canvas}>
          {items.map((item) => (
            <FigmaImage
              key={item.key}
              source={garmentPicture(item.uri)}
              resizeMode="contain"
              style={[
                styles.item,
                itemFrame(item, factor),
                { zIndex: item.zIndex, transform: [{ rotate: `${item.rotation}deg` }] },
              ]}
            />
          ))}
        </View>
      )}
      <View style={styles.more}>
        <View style={styles.dot} />
        <View style={styles.dot} />
        <View style={styles.dot} />
      </View>
    </View>
  );
}

const createStyles = ({ s }: ScreenScale) => {
  const { width, height } = CANVAS_SPACES.community;
  // The dots' size, gap and radius all come from this. With s(48) at 48 it is round(6.24) = 6;
  // with s(48) at 16 it would be 2, so the minimum of 3 applies.
  const dot = Math.max(3, Math.round(0.13 * s(48)));
  // The card cuts off whatever reaches over its rounded edge, such as a turned garment near the
  // border.
  return StyleSheet.create({
    card: {
      ...centred,
      height: s(844),
      overflow: 'hidden',
      borderRadius: s(24),
      backgroundColor: appPalette.white,
    },
    picture: { width: '86%', height: '86%' },
    canvas: { width: s(width * REDUCTION), height: s(height * REDUCTION) },
    item: { position: 'absolute' },
    more: {
      ...centred,
      position: 'absolute',
      top: s(22),
      right: s(22),
      flexDirection: 'row',
      gap: dot,
      width: s(54),
      height: s(54),
    },
    dot: { width: dot, height: dot, borderRadius: dot / 2, backgroundColor: appPalette.ink },
  });
};
