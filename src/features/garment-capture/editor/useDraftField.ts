import { useStore } from 'zustand';
import type { ClothesEditorDraft } from './draft';
import { displayedDraft, type EditorHistory } from './history';

/** One field of the displayed draft. The caller redraws when that one changes. */
export const useDraftField = <Field extends keyof ClothesEditorDraft>(history: EditorHistory, field: Field) =>
  useStore(history.store, (state) => displayedDraft(state)[field]);
