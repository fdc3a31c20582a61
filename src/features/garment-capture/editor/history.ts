import { createStore } from 'zustand/vanilla';
import { buildInitialDraft, type ClothesEditorDraft, isDraftEqual } from './draft';

interface HistoryState {
  stack: readonly ClothesEditorDraft[];
  index: number;
  /** While a slider is dragged or a stroke is painted. It becomes one entry when the finger lifts. */
  workingDraft: ClothesEditorDraft | undefined;
}

/** The fields that change, or how they follow from the displayed draft. */
type DraftChange = Partial<ClothesEditorDraft> | ((draft: ClothesEditorDraft) => Partial<ClothesEditorDraft>);

const committedDraft = ({ stack, index }: HistoryState) => stack[index] ?? buildInitialDraft();

export const displayedDraft = (state: HistoryState) => state.workingDraft ?? committedDraft(state);
export const canUndo = ({ index }: HistoryState) => index > 0;
export const canRedo = ({ stack, index }: HistoryState) => index < stack.length - 1;

export type EditorHistory = ReturnType<typeof createEditorHistory>;

/** The drafts of one visit, of all tools in one sequence. It lies outside React: a drag redraws only what it moves. */
export function createEditorHistory() {
  const store = createStore<HistoryState>(() => ({
    stack: [buildInitialDraft()],
    index: 0,
    workingDraft: undefined,
  }));
  const draft = () => displayedDraft(store.getState());

  const changed = (change: DraftChange) => ({
    ...draft(),
    ...(typeof change === 'function' ? change(draft()) : change),
  });

  /** A new entry cuts off what could be redone. One that changes nothing is no entry. */
  const commit = (next: ClothesEditorDraft) =>
    store.setState((state) => {
      if (isDraftEqual(committedDraft(state), next)) return { workingDraft: undefined };
      const index = state.index + 1;
      return { stack: [...state.stack.slice(0, index), next], index, workingDraft: undefined };
    });

  const step = (by: 1 | -1, isPossible: (state: HistoryState) => boolean) =>
    store.setState((state) => ({
      index: state.index + (isPossible(state) ? by : 0),
      workingDraft: undefined,
    }));

  return {
    store,
    draft,
    commitDraftChange: (change: DraftChange) => commit(changed(change)),
    updateWorkingDraft: (change: DraftChange) => store.setState({ workingDraft: changed(change) }),
    commitWorkingDraft: () => commit(draft()),
    undoDraft: () => step(-1, canUndo),
    redoDraft: () => step(1, canRedo),
  };
}
