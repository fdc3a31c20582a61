import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';

interface CoverTileProps {
  uri: string | undefined;
  /** Of the tile without a picture. */
  label: string;
  onPress: () => void;
}

export function CoverTile({ uri, label, onPress }: CoverTileProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea label={uri ? '更换封面照片' : label} style={styles.tile} onPress={onPress}>
      {uri ? (
        <FigmaImage source={{ uri }} resizeMode="cover" style={styles.picture} />
      ) : (
        <View style={styles.placeholder}>
          <FigmaImage source={wardrobeClothesAssets.wardrobeAddCoverIcon} style={styles.icon} />
          <Text style={styles.label}>{label}</Text>
        </View>
      )}
    </PressArea>
  );
}

const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    tile: { width: s(302), height: s(302) },
    picture: { width: '100%', height: '100%', borderRadius: s(28) },
    placeholder: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: s(44),
      borderWidth: 2,
      borderStyle: 'dashed',
      borderColor: '#DDD7D0',
      borderRadius: s(28),
    },
    icon: { width: s(60), height: s(60), tintColor: 'rgba(15, 14, 17, 0.4)' },
    label: { fontSize: s(26), lineHeight: s(36), color: appPalette.mutedCool },
  });
