/*
 * Checks that joined slices reset together without the kept cells, and that a cell declared twice
 * fails to compile.
 */
import { expect, it } from 'vitest';
import { joinSlices, slice } from './slice';

it('joins slices, unless two of them declare one cell', () => {
  const draft = slice(() => ({ note: '', step: 0 }), ['step']);
  const search = slice(() => ({ keyword: '' }));
  expect(joinSlices([draft, search]).reset()).toEqual({ note: '', keyword: '' });
  // @ts-expect-error: "note" is declared twice
  joinSlices([draft, search, slice(() => ({ note: '' }))]);
});
