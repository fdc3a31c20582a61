/** The cells of one subject. */
export interface Slice<Cells extends object> {
  initial: () => Cells;
  /** What the end of a session puts back. */
  reset: () => Partial<Cells>;
  countdowns: readonly string[];
}

type NumberCell<Cells> = { [Cell in keyof Cells]: Cells[Cell] extends number ? Cell : never }[keyof Cells] &
  string;

/**
 * `keep` names the cells that outlive a session; all others are reset with it. `countdowns` names cells of seconds:
 * setting one starts it, and it ends at 0.
 */
export function slice<Cells extends object>(
  initial: () => Cells,
  keep: readonly (keyof Cells)[] | 'all' = [],
  countdowns: readonly NumberCell<Cells>[] = [],
): Slice<Cells> {
  return {
    initial,
    reset() {
      if (keep === 'all') return {};
      const cells: Partial<Cells> = initial();
      for (const cell of keep) delete cells[cell];
      return cells;
    },
    countdowns,
  };
}

type AllCells<Slices, Seen = object> = Slices extends readonly [Slice<infer Cells>, ...infer Rest]
  ? AllCells<Rest, Seen & Cells>
  : Seen;

type DeclaredTwice<Slices, Seen = never, Twice = never> = Slices extends readonly [
  Slice<infer Cells>,
  ...infer Rest,
]
  ? DeclaredTwice<Rest, Seen | keyof Cells, Twice | (keyof Cells & Seen)>
  : Twice;

type WithoutTwice<Slices> = [DeclaredTwice<Slices>] extends [never]
  ? unknown
  : { declaredTwice: DeclaredTwice<Slices> };

/** Many slices as one. A cell name that two of them declare doesn't compile. */
export function joinSlices<const Slices extends readonly Slice<object>[]>(
  slices: Slices & WithoutTwice<Slices>,
): Slice<AllCells<Slices>> {
  return {
    initial: () => Object.assign({}, ...slices.map(({ initial }) => initial())),
    reset: () => Object.assign({}, ...slices.map(({ reset }) => reset())),
    countdowns: slices.flatMap(({ countdowns }) => countdowns),
  };
}
