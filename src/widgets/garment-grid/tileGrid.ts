import type { GridLayout } from './gridLayout';

/** In points. */
interface Tiles {
  room: number;
  columns: number;
  width: number;
  height?: number;
  gap: number;
}

/** Tiles of a given size, square by default, in the middle of their room. */
export const tileGrid = ({ room, columns, width, height = width, gap }: Tiles): GridLayout => ({
  columns,
  padding: Math.floor((room - columns * width - (columns - 1) * gap) / 2),
  cellWidth: width,
  cellHeight: height,
  columnGap: gap,
  rowGap: gap,
});
