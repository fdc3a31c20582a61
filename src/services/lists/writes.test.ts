/*
 * Checks which lists go out of date after a call, judged by its method and path alone.
 */
import { expect, it } from 'vitest';
import { type ListKind, noteCall, writeCount } from './writes';

const kinds: ListKind[] = ['closets', 'garments', 'outfits'];

// `garments_recommend` must not pass for `garments`, and an import counts only once it is
// confirmed.
it.each<[string, string, ListKind[]]>([
  ['GET', '/calendar_new/outfits?page=1', []],
  ['POST', '/wardrobe_new/garments/page', []],
  ['POST', '/wardrobe_new/garments/favorites?pageNo=1', []],
  ['POST', '/wardrobe_new/garments_recommend/page', []],
  ['POST', '/calendar_new/outfits/location', []],
  ['POST', '/wardrobe_new/imports/addGarments', []],
  ['POST', '/wardrobe_new/imports/addGarments/confirm', ['closets', 'garments']],
  ['PUT', '/wardrobe_new/garments', ['closets', 'garments']],
  ['DELETE', '/wardrobe_new/garments/7', kinds],
  ['PUT', '/wardrobe_new/space', ['closets']],
  ['DELETE', '/wardrobe_new/space/clear', kinds],
  ['PUT', '/calendar_new/outfits/7', ['outfits']],
])('%s %s puts %j out of date', (method, path, changed) => {
  // The counts are kept by the module and grow from row to row, so only the difference tells.
  const before = kinds.map(writeCount);
  noteCall(method, path);
  expect(kinds.filter((kind, index) => writeCount(kind) !== before[index])).toEqual(changed);
});
