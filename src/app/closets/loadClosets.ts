/*
 * Fetches the person's closets and merges them with what the app knows better than the service:
 * closets still being created, closets already deleted and an order still being saved. The same
 * step settles which closet is current.
 */
import { getWardrobeClosets, type WardrobeCloset } from '../../services/api/wardrobe';
import type { App } from '../coordinator/app';
import { inBackground, loadList } from '../coordinator/loadList';
import { getLastSelectedClosetId } from '../navigation/webState';
import { inOrder, isBeingCreated } from './closets';

export const loadClosets = (app: App, preferredId?: number) =>
  loadList(
    app,
    { status: 'closetsStatus', follows: 'closets', fallback: '获取衣橱列表失败，请稍后重试' },
    async (alive) => {
      const closets = await getWardrobeClosets(app.cells.get().currentUser?.userId);
      if (alive()) showClosets(app, closets, preferredId);
    },
  );

/** Asks again at once. A failure is not told: it doesn't undo the write that went before. */
export function refreshClosets(app: App, preferredId?: number) {
  app.forget(['closetsStatus']);
  return loadClosets(inBackground(app), preferredId);
}

function showClosets({ cells }: App, reply: WardrobeCloset[], preferredId?: number) {
  // Works on the state at the moment of writing, because closets may have been added or deleted
  // while the request ran.
  cells.set((state) => {
    const listed = [
      ...reply.filter(({ id }) => !state.deletedClosetIds.includes(id)),
      ...state.closets.filter(isBeingCreated),
    ];
    const closets = state.closetOrder ? inOrder(listed, state.closetOrder) : listed;
    const wanted = [preferredId, state.currentClosetId, getLastSelectedClosetId()];
    // The first wanted id that is still listed wins: with 7, 3 and 5 wanted and only 3 and 5
    // listed, it is 3. Without a match the first closet is taken, and an empty list gives null.
    const current = wanted.find((id) => closets.some((closet) => closet.id === id)) ?? closets[0]?.id;
    return { closets, currentClosetId: current ?? null };
  });
}
