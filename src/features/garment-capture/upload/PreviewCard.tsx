import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ImageSource } from '../../../assets/imageSource';
import { FigmaImage } from '../../../design/image/FigmaImage';

interface PreviewCardProps {
  picture: ImageSource;
  /** In points. */
  width: number;
  height: number;
  /** Clockwise, in quarter turns. */
  degrees: number;
  /** Shows all of the picture, with so much room around it. */
  margin?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A picture over the whole card. One that lies on its side is shown in full, too. */
export function PreviewCard({
  picture,
  width,
  height,
  degrees,
  margin = 0,
  style,
  children,
}: PreviewCardProps) {
  const isSideways = degrees % 180 !== 0;
  const room = { width: width - 2 * margin, height: height - 2 * margin };
  const box = isSideways ? { width: room.height, height: room.width } : room;
  return (
    <View style={[styles.card, { width, height }, style]}>
      <FigmaImage
        steady
        source={picture}
        resizeMode={isSideways || margin > 0 ? 'contain' : 'cover'}
        style={{ ...box, position: 'absolute', transform: [{ rotate: `${degrees}deg` }] }}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
