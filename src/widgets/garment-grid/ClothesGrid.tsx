import { useMemo } from 'react';
import { useScreenScale } from '../../design/scale/useScreenScale';
import { CellGrid, type CellGridProps } from './CellGrid';
import { calcGridLayout, type GridShape } from './gridLayout';

interface ClothesGridProps<Item> extends GridShape, Omit<CellGridProps<Item>, 'grid'> {
  /** The room for the grid and its own side padding, in points. */
  containerWidth: number;
}

/** A `CellGrid` whose cells share out a width. */
export function ClothesGrid<Item>({
  containerWidth,
  columns,
  paddingHorizontal,
  gapRatio,
  rowGapRatio,
  itemRatio,
  ...cells
}: ClothesGridProps<Item>) {
  const { scale } = useScreenScale();
  const grid = useMemo(
    () =>
      calcGridLayout(containerWidth, scale, { columns, paddingHorizontal, gapRatio, rowGapRatio, itemRatio }),
    [containerWidth, scale, columns, paddingHorizontal, gapRatio, rowGapRatio, itemRatio],
  );
  return <CellGrid {...cells} grid={grid} />;
}
