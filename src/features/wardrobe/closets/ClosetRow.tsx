import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { WardrobeListItem } from './wardrobeListItem';

/** In design units. All rows are equally high, so that a drag can tell their places. */
export const ROW_HEIGHT = 200;

interface ClosetRowProps {
  label: string;
  count?: WardrobeListItem['count'];
  cover: ReactNode;
  onPress: () => void;
  /** What stands at the right end. */
  children?: ReactNode;
}

/** A row of the closet list: cover, name and number of garments. */
export function ClosetRow({ label, count, cover, onPress, children }: ClosetRowProps) {
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <PressArea style={styles.press} onPress={onPress}>
        <View style={styles.tile}>
          <View style={styles.picture}>{cover}</View>
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.label}>
            {label}
          </Text>
          {count !== undefined && <Text style={styles.count}>{count}个</Text>}
        </View>
      </PressArea>
      {children}
    </View>
  );
}

const { topItem1, topItem2, topItem3, topItem4, topItem5 } = wardrobeClothesAssets;
const sampleCovers = [topItem1, topItem2, topItem3, topItem4, topItem5];

/** The closet's own cover, or up to six pictures side by side. */
export function ClosetCover({
  coverUrl,
  coverImages = sampleCovers,
}: Pick<WardrobeListItem, 'coverUrl' | 'coverImages'>) {
  const styles = useStyles(createStyles);
  if (coverUrl) return <FigmaImage source={{ uri: coverUrl }} resizeMode="cover" style={styles.cover} />;
  return coverImages.slice(0, 6).map((picture, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the pictures never change places
    <FigmaImage key={index} source={picture} resizeMode="cover" style={styles.sixth} />
  ));
}

export function AddCover() {
  const styles = useStyles(createStyles);
  const { clothesHomeAddNewImage } = wardrobeClothesAssets;
  return <FigmaImage source={clothesHomeAddNewImage} resizeMode="contain" style={styles.cover} />;
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', height: s(ROW_HEIGHT), paddingVertical: s(12) },
    press: { flex: 1, flexDirection: 'row', alignItems: 'center' },
    tile: { width: s(176), height: s(176), padding: s(20), borderRadius: s(24), backgroundColor: '#F7F4F1' },
    picture: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden', borderRadius: s(16) },
    cover: { width: '100%', height: '100%' },
    sixth: { width: `${100 / 3}%`, height: '50%' },
    texts: { flex: 1, marginLeft: s(46), marginRight: s(24) },
    label: { fontSize: s(32), lineHeight: s(44), fontWeight: '500', color: appPalette.ink },
    count: { marginTop: s(8), fontSize: s(26), lineHeight: s(36), color: appPalette.mutedWarm },
  });
