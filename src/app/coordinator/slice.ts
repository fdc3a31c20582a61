/** The cells of one flow. */
export interface Slice<Cells extends object> {
  initial: () => Cells;
  /** What the end of a session puts back. */
  reset: () => Partial<Cells>;
}

/** `keep` names the cells that outlive a session; all others are reset with it. */
export function slice<Cells extends object>(
  initial: () => Cells,
  keep: readonly (keyof Cells)[] | 'all' = [],
): Slice<Cells> {
  return {
    initial,
    reset() {
      if (keep === 'all') return {};
      const cells: Partial<Cells> = initial();
      for (const cell of keep) delete cells[cell];
      return cells;
    },
  };
}
