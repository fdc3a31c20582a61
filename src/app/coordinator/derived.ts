import type { AppState } from '../appState';

/** Works a value out of cells and keeps it until one of them changes, so that `useCells` can pick it. */
export function derived<Inputs extends readonly unknown[], Value>(
  pick: (state: AppState) => Inputs,
  work: (inputs: Inputs) => Value,
): (state: AppState) => Value {
  let last: { inputs: Inputs; value: Value } | undefined;
  return (state) => {
    const inputs = pick(state);
    if (!last?.inputs.every((input, index) => Object.is(input, inputs[index]))) {
      last = { inputs, value: work(inputs) };
    }
    return last.value;
  };
}
