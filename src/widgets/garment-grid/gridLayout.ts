/** What a grid looks like. Lengths are in design units, ratios are fractions of a cell's width. */
export interface GridShape {
  columns?: number;
  paddingHorizontal?: number;
  gapRatio?: number;
  /** As `gapRatio` unless given. */
  rowGapRatio?: number;
  itemRatio?: number;
}

/** In points. */
export interface GridLayout {
  columns: number;
  padding: number;
  cellWidth: number;
  cellHeight: number;
  columnGap: number;
  rowGap: number;
}

/** The place of one cell, for the view that draws it. */
export interface CellLayout {
  width: number;
  height: number;
  style: { position: 'absolute'; left: number; top: number };
}

export function calcGridLayout(
  containerWidth: number,
  scale: number,
  {
    columns = 3,
    paddingHorizontal = 30,
    gapRatio = 1 / 7,
    rowGapRatio = gapRatio,
    itemRatio = 22 / 21,
  }: GridShape,
): GridLayout {
  const padding = Math.round(paddingHorizontal * scale);
  const innerWidth = Math.max(containerWidth - 2 * padding, 1);
  const cellWidth = Math.max(Math.floor(innerWidth / (columns + (columns - 1) * gapRatio)), 1);
  return {
    columns,
    padding,
    cellWidth,
    cellHeight: Math.max(Math.round(cellWidth * itemRatio), 1),
    columnGap: Math.round(cellWidth * gapRatio),
    rowGap: Math.round(cellWidth * rowGapRatio),
  };
}

export function placeCell(grid: GridLayout, index: number): CellLayout {
  const column = index % grid.columns;
  const row = Math.floor(index / grid.columns);
  return {
    width: grid.cellWidth,
    height: grid.cellHeight,
    style: {
      position: 'absolute',
      left: grid.padding + column * (grid.cellWidth + grid.columnGap),
      top: row * (grid.cellHeight + grid.rowGap),
    },
  };
}

export function calcGridHeight(grid: GridLayout, count: number, trimBottomGap: boolean): number {
  const rows = Math.ceil(count / grid.columns);
  if (rows === 0) return 0;
  return rows * (grid.cellHeight + grid.rowGap) - (trimBottomGap ? grid.rowGap : 0);
}
