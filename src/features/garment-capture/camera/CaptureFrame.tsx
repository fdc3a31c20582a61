/*
 * Lays an inset frame over its parent, with an optional picture stretched to fill it and a bracket
 * in each corner. Touches pass through the whole overlay to whatever lies beneath, and the
 * brackets come last so that they are drawn over the picture.
 */
import { StyleSheet, View } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/** Four corners that show where the garment belongs. */
export function CaptureFrame({ picture }: { picture?: ImageSource }) {
  const styles = useStyles(createStyles);
  return (
    <View pointerEvents="none" style={styles.frame}>
      {picture && <FigmaImage source={picture} resizeMode="stretch" style={styles.picture} />}
      <View style={[styles.corner, styles.topLeft]} />
      <View style={[styles.corner, styles.topRight]} />
      <View style={[styles.corner, styles.bottomLeft]} />
      <View style={[styles.corner, styles.bottomRight]} />
    </View>
  );
}

/**
 * Offsets rather than a size place the frame, so it follows its parent: in a parent 690 wide, 65
 * on each side leaves 560. Each corner is a square of 74 that gets widths for just two borders and
 * a radius where they meet, which makes an L with a rounded bend.
 */
const createStyles = ({ s }: ScreenScale) => {
  // One thickness and one radius serve all four corners, so the marks stay alike.
  const line = s(4);
  const radius = s(22);
  return StyleSheet.create({
    frame: { position: 'absolute', top: s(118), bottom: s(97), left: s(65), right: s(65) },
    picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
    corner: { position: 'absolute', width: s(74), height: s(74), borderColor: 'rgba(255,255,255,0.9)' },
    topLeft: { top: 0, left: 0, borderTopWidth: line, borderLeftWidth: line, borderTopLeftRadius: radius },
    topRight: {
      top: 0,
      right: 0,
      borderTopWidth: line,
      borderRightWidth: line,
      borderTopRightRadius: radius,
    },
    bottomLeft: {
      bottom: 0,
      left: 0,
      borderBottomWidth: line,
      borderLeftWidth: line,
      borderBottomLeftRadius: radius,
    },
    bottomRight: {
      bottom: 0,
      right: 0,
      borderBottomWidth: line,
      borderRightWidth: line,
      borderBottomRightRadius: radius,
    },
  });
};
