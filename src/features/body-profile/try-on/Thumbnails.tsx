import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { TRYON_ITEM_LIMIT } from './tryonMaterials';

interface ThumbnailsProps {
  urls: readonly string[];
  /** One box, in design units. The boxes shrink where the row is too narrow for them. */
  box: { width: number; height: number; padding: number; radius: number };
  /** Five boxes, however few pictures there are. */
  fillsUp?: boolean;
  style: StyleProp<ViewStyle>;
}

/** The first five garments of a try-on, each in a grey box. */
export function Thumbnails({ urls, box, fillsUp = false, style }: ThumbnailsProps) {
  const { s } = useScreenScale();
  const size = {
    width: s(box.width),
    height: s(box.height),
    padding: s(box.padding),
    borderRadius: s(box.radius),
  };
  const boxes = [];
  for (let place = 0; place < TRYON_ITEM_LIMIT && (fillsUp || place < urls.length); place += 1) {
    const uri = urls[place];
    boxes.push(
      <View key={place} style={[styles.box, size]}>
        {uri && <FigmaImage source={{ uri }} resizeMode="contain" style={styles.picture} />}
      </View>,
    );
  }
  return <View style={[styles.row, style]}>{boxes}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  box: { flexShrink: 1, backgroundColor: '#F6F6F6' },
  picture: { width: '100%', height: '100%' },
});
