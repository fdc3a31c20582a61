/*
 * Checks the rules of the undo history through its public methods: what counts as a step, when the
 * redo entries are lost and what a reset touches. Each test works on a history of its own, so the
 * order of the tests doesn't matter.
 */
import { expect, it } from 'vitest';
import { buildInitialDraft, INITIAL_TOOL_FIELDS } from './draft';
import { canRedo, canUndo, createEditorHistory, type EditorHistory } from './history';

const entries = ({ store }: EditorHistory) => store.getState().stack.length;

it('a drag is one step, and one that ends where it began is none', () => {
  const history = createEditorHistory();
  // The last value equals the initial angle, so the commit has nothing to add, whatever came
  // between.
  for (const rotationAngle of [10, 20, 0]) history.updateWorkingDraft({ rotationAngle });
  history.commitWorkingDraft();
  expect(canUndo(history.store.getState())).toBe(false);

  for (const rotationAngle of [10, 20, 30]) history.updateWorkingDraft({ rotationAngle });
  expect(history.draft().rotationAngle).toBe(30);
  history.commitWorkingDraft();
  history.undoDraft();
  // One undo more than there are steps: it has to stay at the first entry, as the second redo
  // below stays at the last.
  history.undoDraft();
  expect(history.draft()).toEqual(buildInitialDraft());
  history.redoDraft();
  history.redoDraft();
  expect(history.draft().rotationAngle).toBe(30);
});

it('a change cuts off what could be redone, unless it changes nothing', () => {
  const history = createEditorHistory();
  history.commitDraftChange({ flipVertical: true });
  history.undoDraft();
  // A new object with the same values: drafts have to be compared by content, not by identity.
  history.commitDraftChange(({ cropRect }) => ({ cropRect: { ...cropRect } }));
  expect(canRedo(history.store.getState())).toBe(true);
  history.commitDraftChange(({ cropRect }) => ({ cropRect: { ...cropRect, x: 0 } }));
  expect(canRedo(history.store.getState())).toBe(false);
  expect(history.draft().flipVertical).toBe(false);
});

it('a reset is one step that leaves the other tools alone', () => {
  const history = createEditorHistory();
  history.commitDraftChange({ rotationAngle: 30, flipHorizontal: true, brushSize: 2, cropRatioKey: '1:1' });
  history.commitDraftChange(INITIAL_TOOL_FIELDS.rotate);
  history.commitDraftChange(INITIAL_TOOL_FIELDS.rotate);
  expect(history.draft()).toEqual({ ...buildInitialDraft(), brushSize: 2, cropRatioKey: '1:1' });
  // The initial draft, the change and the first reset. The second reset changes nothing and adds
  // no entry.
  expect(entries(history)).toBe(3);
});
