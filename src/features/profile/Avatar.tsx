/*
 * Draws a picture, or the default silhouette, in a circle of the given size.
 */
import { StyleSheet, View } from 'react-native';
import { profileAssets } from '../../assets/figma/profile/profileAssets';
import type { ImageSource } from '../../assets/imageSource';
import { FigmaImage } from '../../design/image/FigmaImage';
import { pictureFill } from '../../design/image/pictureFill';
import { appPalette } from '../../design/palette';
import { useScreenScale } from '../../design/scale/useScreenScale';

interface AvatarProps {
  /** Without one, a silhouette. */
  source: ImageSource | undefined;
  /** In design units. */
  size: number;
}

/** The person's picture, cropped to a circle. */
export function Avatar({ source = profileAssets.avatar, size }: AvatarProps) {
  // The side is scaled first and then halved for the radius, which makes the square a circle at
  // any scale. The default source steps in for undefined only.
  const { s } = useScreenScale();
  return (
    <View style={[styles.circle, { width: s(size), height: s(size), borderRadius: s(size) / 2 }]}>
      <FigmaImage steady source={source} resizeMode="cover" style={pictureFill} />
    </View>
  );
}

/**
 * Without overflow hidden the picture would keep its square corners.
 */
const styles = StyleSheet.create({
  circle: { overflow: 'hidden', backgroundColor: appPalette.fill },
});
