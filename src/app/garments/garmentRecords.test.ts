import { expect, it } from 'vitest';
import { noteCall } from '../../services/lists/writes';
import { createCells } from '../coordinator/cells';
import {
  addGarmentToCurrentCloset,
  createReplyMerge,
  mergeGarments,
  mergeGarmentUpdate,
  removeGarments,
} from './garmentRecords';
import { favoriteGarments, garments, selectedGarment } from './garments';

it('one record serves every list, and keeps what a reply is silent about', () => {
  const cells = createCells();
  cells.set({ currentClosetId: 5, closetGarmentIds: [1, 2], favoriteGarmentIds: [1] });
  mergeGarments(cells, [
    { id: 1, closetId: 5, favoriteStatus: 1 },
    { id: 2, closetId: 5, name: '围巾', size: 'M' },
  ]);
  mergeGarmentUpdate(cells, { id: 2, favoriteStatus: 1, size: undefined });
  const scarf = { id: 2, closetId: 5, name: '围巾', size: undefined, favoriteStatus: 1 };
  expect(garments(cells.get())[1]).toEqual(scarf);
  expect(favoriteGarments(cells.get()).map(({ id }) => id)).toEqual([2, 1]);

  addGarmentToCurrentCloset(cells, { id: 2, closetId: 5 });
  expect(garments(cells.get()).map(({ id }) => id)).toEqual([2, 1]);
  expect(selectedGarment(cells.get())).toEqual(scarf);

  removeGarments(cells, [2]);
  expect(favoriteGarments(cells.get())).toEqual(garments(cells.get()));
  expect(selectedGarment(cells.get())).toBeNull();
});

it('a reply that a write has overtaken undoes neither a change nor a deletion', () => {
  const cells = createCells();
  const rows = [1, 2, 3].map((id) => ({ id, closetId: 5, name: '围巾' }));
  mergeGarments(cells, rows.slice(0, 2));
  const merge = createReplyMerge(cells);
  noteCall('PUT', '/wardrobe_new/garments');
  mergeGarments(cells, [{ id: 1, name: '披肩' }]);
  removeGarments(cells, [2]);
  merge(rows);
  expect(Object.values(cells.get().garmentsById)).toEqual([{ ...rows[0], name: '披肩' }, rows[2]]);
});
