/*
 * Draws the white band that heads both AI look screens: a back button, the title and a grey tile
 * with the garment that the looks are built around. It keeps no state and only passes the back
 * press on. Its offsets start from the top inset, so the white also fills that strip while the
 * content stays below it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import type { ImageSource } from '../../../assets/imageSource';
import { WardrobeBackButton } from '../../../design/frame/WardrobeBackButton';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useScreenScale } from '../../../design/scale/useScreenScale';
import { useStyles } from '../../../design/scale/useStyles';

/**
 * An undefined picture falls back to the thumbnail asset, so both screens can hand theirs through
 * without a check.
 */
export interface AiOutfitTopPanelProps {
  /** The garment that the looks are built around. */
  garmentImage: ImageSource | undefined;
  onBackPress: () => void;
}

/** Spans the window above both pages of looks. */
export function AiOutfitTopPanel({
  garmentImage = wardrobeClothesAssets.aiOutfitThumbnail,
  onBackPress,
}: AiOutfitTopPanelProps) {
  const { s, insets } = useScreenScale();
  const styles = useStyles(createTopPanelStyles);
  return (
    <View style={styles.panel}>
      <WardrobeBackButton top={insets.top + s(28)} onPress={onBackPress} />
      <Text role="heading" style={styles.title}>
        AI搭配
      </Text>
      <View style={styles.tile}>
        <FigmaImage source={garmentImage} resizeMode="contain" style={styles.garment} />
      </View>
    </View>
  );
}

/**
 * Inset aside, the paddings, title, gap and tile add up to 30 + 48 + 57 + 165 + 56 = 356 design
 * units. The minimum of 395 therefore sets the height until the top inset passes about s(39);
 * beyond that the band grows with its content.
 */
const createTopPanelStyles = ({ s, insets }: ScreenScale) =>
  StyleSheet.create({
    panel: {
      alignItems: 'center',
      gap: s(57),
      minHeight: s(395),
      paddingTop: insets.top + s(30),
      paddingBottom: s(56),
      borderBottomWidth: 1,
      borderColor: '#ECECEC',
      backgroundColor: appPalette.white,
    },
    title: { fontSize: s(34), lineHeight: s(48), fontWeight: '500', color: appPalette.ink },
    tile: {
      width: s(165),
      height: s(165),
      alignItems: 'center',
      justifyContent: 'center',
      overflow: 'hidden',
      borderRadius: s(24),
      backgroundColor: appPalette.pageGrey,
    },
    garment: { width: s(108), height: s(162) },
  });
