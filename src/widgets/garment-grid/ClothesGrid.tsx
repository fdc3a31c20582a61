import { type ReactNode, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useScreenScale } from '../../design/scale/useScreenScale';
import {
  type CellLayout,
  calcGridHeight,
  calcGridLayout,
  type GridLayout,
  type GridShape,
  placeCell,
} from './gridLayout';
import { useNearRows } from './useNearRows';

interface ClothesGridProps<Item> extends GridShape {
  /** The room for the grid and its own side padding, in points. */
  containerWidth: number;
  data: readonly Item[];
  /** No gap under the last row. */
  trimBottomGap?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Draws one cell, with the item's key and the given size and style: a `ClothesItemCard`, mostly. As cards redraw
   * only when a prop changes, give them the same callbacks each time; they hand over the item's key.
   */
  renderItem: (item: Item, cell: CellLayout, index: number) => ReactNode;
}

/** Equal cells in rows. Directly inside a `GridScrollView` it draws only the rows near the window. */
export function ClothesGrid<Item>({
  containerWidth,
  data,
  columns,
  paddingHorizontal,
  gapRatio,
  rowGapRatio,
  itemRatio,
  trimBottomGap = false,
  style,
  renderItem,
}: ClothesGridProps<Item>) {
  const { scale } = useScreenScale();
  const grid = useMemo(
    () =>
      calcGridLayout(containerWidth, scale, { columns, paddingHorizontal, gapRatio, rowGapRatio, itemRatio }),
    [containerWidth, scale, columns, paddingHorizontal, gapRatio, rowGapRatio, itemRatio],
  );
  const cellAt = useMemo(() => rememberCells(grid), [grid]);
  const rowCount = Math.ceil(data.length / grid.columns);
  const { start, end, onLayout } = useNearRows(rowCount, grid.cellHeight + grid.rowGap);
  const firstIndex = start * grid.columns;

  return (
    <View onLayout={onLayout} style={[{ height: calcGridHeight(grid, data.length, trimBottomGap) }, style]}>
      {data
        .slice(firstIndex, end * grid.columns)
        .map((item, index) => renderItem(item, cellAt(firstIndex + index), firstIndex + index))}
    </View>
  );
}

/** A cell's layout has to be the same record each time, or every card would redraw. */
function rememberCells(grid: GridLayout) {
  const cells: CellLayout[] = [];
  return (index: number) => {
    cells[index] ??= placeCell(grid, index);
    return cells[index];
  };
}
