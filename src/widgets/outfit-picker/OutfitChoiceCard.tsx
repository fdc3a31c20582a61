/*
 * Draws one outfit as a tile that acts as a checkbox: its picture, or a short text where there is
 * none, with a circle in the corner that turns dark and gets a tick when selected. It holds no
 * state. A press is only reported through onPress, and the tick changes when the parent renders
 * again with another value of selected.
 */
import { StyleSheet, Text, View } from 'react-native';
import { wardrobeClothesAssets } from '../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { centred } from '../../design/geometry/centred';
import { FigmaImage } from '../../design/image/FigmaImage';
import { appPalette } from '../../design/palette';
import type { ScreenScale } from '../../design/scale/createScreenScale';
import { useStyles } from '../../design/scale/useStyles';
import { PressArea } from '../../design/touch/PressArea';
import type { CellLayout } from '../garment-grid/gridLayout';
import type { Thumbnail } from './thumbnail';

interface OutfitChoiceCardProps {
  outfit: Thumbnail;
  /**
   * Split in two by the component: style goes in last and wins over the rest, which is itself used
   * as a style object, so each field of the cell ends up on the card.
   */
  cell: CellLayout;
  selected: boolean;
  /**
   * Gives the picture 88% of the card both ways instead of 76% by 78%; its proportions stay as
   * they are.
   */
  largePicture?: boolean;
  onPress: () => void;
}

/** A saved outfit in a grid from which one is picked. */
export function OutfitChoiceCard({
  outfit: { label, uri },
  cell: { style, ...size },
  selected,
  largePicture,
  onPress,
}: OutfitChoiceCardProps) {
  const styles = useStyles(createStyles);
  return (
    <PressArea
      role="checkbox"
      aria-checked={selected}
      label={label}
      style={[styles.card, size, style]}
      onPress={onPress}
    >
      {uri ? (
        <FigmaImage
          source={{ uri }}
          resizeMode="contain"
          style={largePicture ? styles.largePicture : styles.picture}
        />
      ) : (
        <Text style={styles.noPicture}>暂无图片</Text>
      )}
      <View style={[styles.circle, selected && styles.selected]}>
        {selected && <FigmaImage source={wardrobeClothesAssets.selectCheck} style={styles.tick} />}
      </View>
    </PressArea>
  );
}

/**
 * The circle is positioned absolutely, so it takes no part in the layout and the picture or text
 * stays centred in the card.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: { ...centred, borderRadius: s(24), backgroundColor: appPalette.white },
    picture: { width: '76%', height: '78%' },
    largePicture: { width: '88%', height: '88%' },
    noPicture: { fontSize: s(24), lineHeight: s(34), color: appPalette.hintLight },
    circle: {
      ...centred,
      position: 'absolute',
      top: s(16),
      right: s(16),
      width: s(38),
      height: s(38),
      borderWidth: 1,
      borderColor: '#D8D8D8',
      borderRadius: s(19),
      backgroundColor: 'rgba(255,255,255,0.92)',
    },
    selected: { borderColor: appPalette.ink, backgroundColor: appPalette.ink },
    tick: { width: s(24), height: s(24) },
  });
