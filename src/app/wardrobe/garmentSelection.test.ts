/*
 * Exercises selecting, deleting, moving and unfavouriting garments in a whole app that talks to a
 * local test service. Each test signs in through openWardrobe, plants faults at the service where
 * it needs them, calls the flows as the screens would, and then reads the cells. Much of it is
 * about partial failure and overlapping requests: what succeeded has to stay done, and what failed
 * has to stay available for another try.
 */
import { expect, it } from 'vitest';
import { connectTestService } from '../../services/localService.testing';
import { getCachedCurrentUser } from '../../services/session';
import { signedInApp } from '../app.testing';
import type { App } from '../coordinator/app';
import { inBackground } from '../coordinator/loadList';
import { favoriteGarments, garments } from '../garments/garments';
import { loadAllFavoriteGarments } from '../garments/loadFavorites';
import {
  changeMultiSelectKeys,
  confirmBatchDelete,
  confirmBatchMove,
  keepSelectionWithin,
  removeFavorites,
  requestBatchDelete,
  requestMultiSelectMove,
  selectMoveTarget,
  toggleSelectKey,
} from './garmentSelection';
import { loadWardrobe } from './wardrobeData';
import { openSavedOutfit, pressHomeItem, selectPrimaryTab } from './wardrobeHome';

const service = await connectTestService();

/**
 * Signs in and loads the wardrobe, and returns a refuse helper that plants a 500 for one method
 * and path. Such a fault is spent on a single request, which is why the tests can simply try again
 * afterwards.
 */
async function openWardrobe() {
  const { app, phone } = await signedInApp(service);
  // The user is put in from the session's cache before anything loads; the move test checks that
  // no request for /users/me is made.
  app.cells.set({ currentUser: getCachedCurrentUser() });
  await loadWardrobe(app);
  const refuse = (method: string, path: string) =>
    service.control('POST', '/faults', { method, path, phone, status: 500, message: '服务开小差了' });
  return { app, phone, refuse };
}

const idsOf = (app: App) => garments(app.cells.get()).map(({ id }) => id);

/** The keys of the first garments, selected. */
function selectFirst(app: App, count: number) {
  // Selection keys are text while garment ids are numbers, so ids are converted here and compared
  // as numbers elsewhere.
  const keys = idsOf(app).slice(0, count).map(String);
  app.cells.set({ multiSelectMode: true });
  changeMultiSelectKeys(app, keys);
  return keys;
}

// The status alone doesn't settle it. A 404 with the service's own message means the garment no
// longer exists, so the deletion counts as done; a bare text from a gateway says nothing about the
// garment and counts as a failure.
it.each([
  { from: 'the service', fault: { message: '衣物不存在' }, gone: true },
  { from: 'a gateway', fault: { raw: '404 page not found' }, gone: false },
])('a 404 of $from means that the garment is gone: $gone', async ({ fault, gone }) => {
  const { app, phone } = await openWardrobe();
  const keys = selectFirst(app, 1);
  await service.control('POST', '/faults', { method: 'DELETE', path: '*', phone, status: 404, ...fault });
  requestBatchDelete(app, keys);
  await confirmBatchDelete(app);
  expect(app.cells.get().toastMessage).toBe(gone ? '删除成功' : '请求失败');
});

it('a press selects while something is selected, and opens again once the last has left', async () => {
  const { app } = await openWardrobe();
  // The empty defaults only satisfy the type; the test needs at least two garments.
  const [first = '', second = ''] = idsOf(app).map(String);
  toggleSelectKey(app, first);
  pressHomeItem(app, second);
  expect(app.cells.get()).toMatchObject({
    multiSelectSelectedKeys: [first, second],
    selectedGarmentId: null,
  });

  // The first garment isn't in the list that is handed over, so it leaves the selection. The mode
  // stays on because the second is still selected.
  keepSelectionWithin(app, [{ key: second }], [first, second]);
  expect(app.cells.get()).toMatchObject({ multiSelectMode: true, multiSelectSelectedKeys: [second] });

  // This press takes out the last selected key and ends the mode, so the next press opens a
  // garment instead of selecting it.
  pressHomeItem(app, second);
  pressHomeItem(app, first);
  expect(app.cells.get()).toMatchObject({
    multiSelectMode: false,
    currentScreen: 'clothesDetail',
    selectedGarmentId: Number(first),
  });
});

it('deletes what it can, and keeps the rest selected for another try', async () => {
  const { app, refuse } = await openWardrobe();
  const all = idsOf(app);
  const keys = selectFirst(app, 8);
  // Only the third of eight deletions is refused. Seven garments go, which leaves all[2] followed
  // by everything from the ninth on.
  await refuse('DELETE', `/wardrobe_new/garments/${keys[2]}`);
  requestBatchDelete(app, keys);
  await confirmBatchDelete(app);
  expect(idsOf(app)).toEqual([all[2], ...all.slice(8)]);
  expect(app.cells.get()).toMatchObject({
    multiSelectMode: true,
    multiSelectSelectedKeys: [keys[2]],
    toastMessage: '服务开小差了',
  });

  // The fault is used up by now, so the same garment goes through and the selection mode ends.
  requestBatchDelete(app, [keys[2] ?? '']);
  await confirmBatchDelete(app);
  expect(idsOf(app)).toEqual(all.slice(8));
  expect(app.cells.get()).toMatchObject({ multiSelectMode: false, toastMessage: '删除成功' });
});

it('moves what it can, and keeps the rest in the open dialog', async () => {
  const { app, phone, refuse } = await openWardrobe();
  const all = idsOf(app);
  const keys = selectFirst(app, 3);
  const target = app.cells.get().closets[2];
  // The first key is passed twice on purpose; the counts below hold only if it is moved once.
  requestMultiSelectMove(app, [...keys, keys[0] ?? '']);
  selectMoveTarget(app, String(target?.id));
  // The path names no garment, so any of the three moves may be the one refused. That is why the
  // check below accepts any number as the id left over.
  await refuse('PUT', '/wardrobe_new/garments');
  await confirmBatchMove(app);
  const { moveRequest } = app.cells.get();
  expect(moveRequest).toMatchObject({ visible: true, garmentIds: [expect.any(Number)] });
  expect(idsOf(app)).toHaveLength(all.length - 2);

  // The dialog still holds the one garment that failed, so confirming again needs no new request
  // or target.
  await confirmBatchMove(app);
  expect(idsOf(app)).toEqual(all.slice(3));
  expect(app.cells.get()).toMatchObject({
    moveRequest: { visible: false },
    multiSelectMode: false,
    toastMessage: '衣物已移动',
  });
  // The other closet shows them with all the rest, not ahead of it.
  app.cells.set({ currentClosetId: target?.id });
  // The list is empty although three garments have just arrived: they must not pass for the whole
  // content of a closet that hasn't been loaded.
  expect(idsOf(app)).toEqual([]);
  const asked: { path: string }[] = await service.control('GET', `/requests?phone=${phone}`);
  expect(asked.filter(({ path }) => path.endsWith('/users/me'))).toEqual([]);
});

it('on the outfits tab the same press deletes outfits, and garments stay', async () => {
  const { app } = await openWardrobe();
  const [outfit, ...others] = app.cells.get().calendarOutfits;
  const all = idsOf(app);
  selectPrimaryTab(app, 'outfit');
  // One key of each kind goes in. On this tab only the prefixed key counts, and its id comes out
  // as a number: 'outfit-7' would give 7.
  requestBatchDelete(app, [`outfit-${outfit?.id}`, String(all[0])]);
  expect(app.cells.get().batchDeleteRequest).toEqual({
    visible: true,
    garmentIds: [],
    outfitIds: [outfit?.id],
  });
  await confirmBatchDelete(app);
  expect(app.cells.get().calendarOutfits).toEqual(others);
  expect(idsOf(app)).toEqual(all);

  // An outfit stores its garments as text separated by commas, so '3,5' has to reach the canvas as
  // [3, 5].
  openSavedOutfit(app, others[0]?.id ?? 0);
  expect(app.cells.get()).toMatchObject({
    currentScreen: 'clothesOutfitCanvas',
    canvasPresentation: 'community',
    editingOutfitId: others[0]?.id,
    canvasGarmentIds: others[0]?.garmentIds?.split(',').map(Number),
  });
});

it('removed favourites leave the favourites and stay in the closet', async () => {
  const { app, refuse } = await openWardrobe();
  await loadAllFavoriteGarments(app);
  const ids = favoriteGarments(app.cells.get()).map(({ id }) => id);
  // One of the three removals below fails. The favourites shrink by two, and the message tells of
  // the failure.
  await refuse('PUT', '/wardrobe_new/garments');
  await removeFavorites(app, ids.slice(0, 3).map(String));
  expect(favoriteGarments(app.cells.get())).toHaveLength(ids.length - 2);
  expect(app.cells.get().toastMessage).toBe('服务开小差了');

  const closetSize = idsOf(app).length;
  // Takes the next two ids, clear of the one that failed before. The closet's size is measured
  // just ahead of this, so the check covers this removal alone.
  await removeFavorites(app, ids.slice(3, 5).map(String));
  expect(app.cells.get().toastMessage).toBe('成功移除 2 件单品');
  expect(idsOf(app)).toHaveLength(closetSize);
});

it('favourites that are being read again while some are removed do not bring them back', async () => {
  const { app, phone } = await openWardrobe();
  await loadAllFavoriteGarments(app);
  const [removed, ...others] = favoriteGarments(app.cells.get());
  const records = [removed, ...others];
  const path = '/wardrobe_new/garments/favorites';
  // The held answer still contains the garment that is about to be removed, as a list read before
  // the removal would.
  await service.control('POST', '/faults', { path, phone, held: true, data: { records } });
  // Forgets that the favourites were loaded, so that the next call really reads them again.
  app.forget(['allFavoritesStatus']);
  const reading = loadAllFavoriteGarments(inBackground(app));
  // The removal has to finish before the release; only then does the outdated list arrive last.
  await removeFavorites(app, [String(removed?.id)]);
  await service.release();
  await reading;
  expect(favoriteGarments(app.cells.get())).toHaveLength(others.length);
});

it('a deletion shows on its cards, and leaves a second one and a new selection alone', async () => {
  const { app, phone } = await openWardrobe();
  const [slow = '', quick = '', next = '', ...rest] = idsOf(app).map(String);
  // Selects one garment and confirms twice at once, like a double press. The second confirmation
  // must not send another request.
  const remove = (key: string) => {
    toggleSelectKey(app, key);
    requestBatchDelete(app, app.cells.get().multiSelectSelectedKeys);
    return Promise.all([confirmBatchDelete(app), confirmBatchDelete(app)]);
  };
  const path = `/wardrobe_new/garments/${slow}`;
  // The delay keeps the first deletion running while the second one starts and finishes.
  await service.control('POST', '/faults', { method: 'DELETE', path, phone, delayMs: 300 });
  const deletions = [remove(slow), remove(quick)];
  // Read before anything is awaited, while both deletions are still under way.
  const { deletingKeys } = app.cells.get();
  // Selected in the middle of both deletions; their endings may clear only their own keys.
  toggleSelectKey(app, next);
  await Promise.all(deletions);

  expect(idsOf(app).map(String)).toEqual([next, ...rest]);
  expect(deletingKeys).toEqual([slow, quick]);
  expect(app.cells.get()).toMatchObject({ deletingKeys: [], multiSelectSelectedKeys: [next] });
  const asked: { method: string }[] = await service.control('GET', `/requests?phone=${phone}`);
  // Four confirmations were made for two garments, and just two requests may come of them.
  expect(asked.filter(({ method }) => method === 'DELETE')).toHaveLength(2);
});
