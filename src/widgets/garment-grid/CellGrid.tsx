import { type ReactNode, useEffect, useMemo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type CellLayout, calcGridHeight, type GridLayout, placeCell } from './gridLayout';
import { useNearRows } from './useNearRows';

export interface CellGridProps<Item> {
  /** The same record at every drawing. */
  grid: GridLayout;
  data: readonly Item[];
  /** No gap under the last row. */
  trimBottomGap?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * Draws one cell, with the item's key and the given size and style: a `ClothesItemCard`, mostly. As cards redraw
   * only when a prop changes, give them the same callbacks each time; they hand over the item's key.
   */
  renderItem: (item: Item, cell: CellLayout, index: number) => ReactNode;
  /** The last row is near the window. Raised again for new `data`, so keep both the same between drawings. */
  onEndReached?: () => void;
}

/** Equal cells in rows. Directly inside a `GridScrollView` it draws only the rows near the window. */
export function CellGrid<Item>({
  grid,
  data,
  trimBottomGap = false,
  style,
  renderItem,
  onEndReached,
}: CellGridProps<Item>) {
  const cellAt = useMemo(() => rememberCells(grid), [grid]);
  const rowCount = Math.ceil(data.length / grid.columns);
  const { start, end, onLayout } = useNearRows(rowCount, grid.cellHeight + grid.rowGap);
  const firstIndex = start * grid.columns;

  const endedData = end === rowCount ? data : undefined;
  useEffect(() => {
    if (endedData) onEndReached?.();
  }, [endedData, onEndReached]);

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
