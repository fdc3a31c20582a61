/*
 * Draws one garment of the drawer's grid as a checkbox. The tile holds no state: whether it is
 * chosen comes in through `selected`, and a press only hands the garment's key back to the parent,
 * which answers with new props. Its place and size come from the grid's cell, the other styles
 * from the screen's scale.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FigmaImage } from '../../../design/image/FigmaImage';
import { appPalette } from '../../../design/palette';
import type { ScreenScale } from '../../../design/scale/createScreenScale';
import { useStyles } from '../../../design/scale/useStyles';
import { PressArea } from '../../../design/touch/PressArea';
import type { CellLayout } from '../../../widgets/garment-grid/gridLayout';
import { garmentPicture, type Thumbnail } from '../../../widgets/outfit-picker/thumbnail';

/**
 * React keeps `key` for itself and doesn't pass it to a component, so the garment's key travels a
 * second time as `itemKey`.
 */
interface DrawerTileProps extends Omit<Thumbnail, 'key'> {
  itemKey: string;
  cell: CellLayout;
  selected: boolean;
  /** In the tall drawer: less round, and ticked when chosen. */
  large: boolean;
  onPress: (key: string) => void;
}

export const DrawerTile = memo(function DrawerTile({
  itemKey,
  label,
  uri,
  cell,
  selected,
  large,
  onPress,
}: DrawerTileProps) {
  const styles = useStyles(createStyles);
  // These go last in the tile's style list, so the grid's measures win over the tile's own.
  const { width, height, style } = cell;
  // The picture's box is a square of 86 % of the cell's width: a cell of 170 gives 146.2, rounded
  // to 146.
  const side = Math.round(0.86 * width);
  return (
    <PressArea
      role="checkbox"
      aria-checked={selected}
      label={label}
      style={[styles.tile, large && styles.large, selected && styles.selected, style, { width, height }]}
      onPress={() => onPress(itemKey)}
    >
      <FigmaImage source={garmentPicture(uri)} resizeMode="contain" style={{ width: side, height: side }} />
      {large && selected && (
        <View style={styles.mark}>
          <Text style={styles.tick}>✓</Text>
        </View>
      )}
    </PressArea>
  );
});

/**
 * Unchosen tiles have a border too, a transparent one, so choosing a tile changes only a colour
 * and the picture doesn't shift.
 */
const createStyles = ({ s }: ScreenScale) =>
  StyleSheet.create({
    tile: {
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: 'transparent',
      borderRadius: s(12),
      backgroundColor: appPalette.white,
    },
    large: { borderRadius: s(8) },
    selected: { borderColor: appPalette.ink },
    mark: {
      position: 'absolute',
      top: s(12),
      right: s(12),
      width: s(34),
      height: s(34),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: s(17),
      backgroundColor: appPalette.ink,
    },
    tick: { fontSize: s(22), lineHeight: s(28), color: appPalette.white },
  });
