/*
 * Draws garments as a grid of square-like cards with a check circle in the corner. The grid's
 * measures are derived from the screen scale, CellGrid gives each card its cell, and a press goes
 * up with the garment's key. Whether a card is selected or dimmed is decided by the caller, so a
 * press changes nothing here until new items arrive.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { wardrobeClothesAssets } from '../../../assets/figma/wardrobe-clothes/wardrobeClothesAssets';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import { calcContentWidth, type ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import { CellGrid } from '../../../widgets/garment-grid/CellGrid';
import type { CellLayout } from '../../../widgets/garment-grid/gridLayout';
import { tileGrid } from '../../../widgets/garment-grid/tileGrid';
import type { Thumbnail } from '../../../widgets/outfit-picker/thumbnail';

export interface LookbookItem extends Thumbnail {
  selected: boolean;
  /** Dimmed. It still takes presses, so that the person can be told why. */
  disabled: boolean;
}

interface CommunityOutfitLookbookGridProps {
  items: readonly LookbookItem[];
  /**
   * Also called for dimmed items, so the receiver has to refuse them itself.
   */
  onItemPress: (key: string) => void;
  onEndReached: () => void;
}

/** Garments to pick from, three to a row. It belongs directly inside a `GridScrollView`. */
export function CommunityOutfitLookbookGrid({
  items,
  onItemPress,
  onEndReached,
}: CommunityOutfitLookbookGridProps) {
  // useStyles serves here for the grid's measures instead of a style sheet.
  const grid = useStyles(createGrid);
  return (
    <CellGrid
      grid={grid}
      data={items}
      renderItem={({ key, ...item }, cell) => (
        <Card key={key} {...item} itemKey={key} cell={cell} onPress={onItemPress} />
      )}
      onEndReached={onEndReached}
    />
  );
}

interface CardProps extends Omit<LookbookItem, 'key'> {
  /**
   * The garment's key under another name, because React keeps "key" to itself and doesn't pass it
   * on as a prop.
   */
  itemKey: string;
  cell: CellLayout;
  onPress: (key: string) => void;
}

/**
 * The item's fields arrive as separate props, so a rebuilt list redraws just the cards whose
 * fields differ. This works as long as cell and onPress stay the same objects from one render to
 * the next.
 */
const Card = memo(function Card({ itemKey, label, uri, selected, disabled, cell, onPress }: CardProps) {
  const styles = useStyles(createStyles);
  const { style, ...size } = cell;
  // The order of the styles matters: the selected circle comes after the dimmed one, so a card
  // that is both keeps the dark border. In a dimmed card the opacities multiply, which leaves the
  // picture at 0.4 × 0.5 = 0.2.
  return (
    <PressArea
      role="checkbox"
      aria-checked={selected}
      label={label}
      style={[styles.card, size, style, disabled && styles.dimmedCard]}
      pressedStyle={disabled ? null : undefined}
      onPress={() => onPress(itemKey)}
    >
      <FigmaImage
        source={{ uri }}
        resizeMode="contain"
        style={[styles.picture, disabled && styles.dimmedPicture]}
      />
      <View style={[styles.circle, disabled && styles.dimmedCircle, selected && styles.selectedCircle]}>
        {selected && <FigmaImage source={wardrobeClothesAssets.selectCheck} style={styles.check} />}
      </View>
    </PressArea>
  );
});

function createGrid({ s, scale, layoutWidth }: ScreenScale) {
  // Rounded down so that three cards and two gaps fit. With a content width of 360 and s(8) at 4,
  // (360 - 8) / 3 gives 117, and the row takes 359; cards of 118 would need 362.
  const width = Math.floor((calcContentWidth(layoutWidth, scale, 16) - 2 * s(8)) / 3);
  // The room is the whole layout width, while the cards were measured from the narrower content
  // width.
  return tileGrid({ room: layoutWidth, columns: 3, width, height: Math.round(width * 1.001), gap: s(8) });
}

/**
 * The circle's border never gets thinner than 1, however small the scale. Its radius s(18) is half
 * its size.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    card: {
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(12),
      backgroundColor: appPalette.white,
    },
    picture: { width: '72%', height: '72%' },
    circle: {
      position: 'absolute',
      top: s(10),
      right: s(10),
      width: s(36),
      height: s(36),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: Math.max(1, s(2)),
      borderColor: appPalette.fill,
      borderRadius: s(18),
      backgroundColor: 'rgba(255,255,255,0.9)',
    },
    selectedCircle: { borderColor: appPalette.ink, backgroundColor: appPalette.ink },
    check: { width: s(22), height: s(22) },
    dimmedCard: { opacity: 0.4 },
    dimmedPicture: { opacity: 0.5 },
    dimmedCircle: { borderColor: '#D0D0D0' },
  });
