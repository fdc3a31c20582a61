/*
 * Plays the closet actions against a local test service: adding, renaming, ordering, clearing and
 * deleting. Many changes show in the cells before the service has answered, so tests often check
 * twice, once right after the call and once after awaiting it. Loading the closets again then
 * shows whether the service holds the same. Faults are scripted per phone number, and several
 * tests start an action twice to show that the second does no harm.
 */
import { expect, it, vi } from 'vitest';
import { connectTestService } from '../../services/localService.testing';
import { pause } from '../../services/pause';
import { signedInApp } from '../app.testing';
import { closet, closetSwitcherItems, moveTargetOptions } from '../closets/closets';
import { refreshClosets } from '../closets/loadClosets';
import type { App } from '../coordinator/app';
import { openGarmentDetail } from '../garment-detail/openGarmentDetail';
import { favoriteGarments, garments, selectedGarment } from '../garments/garments';
import { loadAllFavoriteGarments } from '../garments/loadFavorites';
import {
  clearCurrentCloset,
  deleteCurrentCloset,
  openClosetAddForm,
  openClosetEditForm,
  renameCurrentCloset,
  saveClosetOrder,
  switchCloset,
} from './closetActions';
import { submitClosetForm } from './closetForm';
import { loadWardrobe } from './wardrobeData';

const service = await connectTestService();

const CLOSETS = '/wardrobe_new/space/*/closets';

/**
 * Gives a signed-in app with its wardrobe loaded. `more` replaces the default failure as a whole,
 * so a fault given only a method and a delay is not a refusal.
 */
async function openWardrobe() {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  const fault = (path: string, more: object = { status: 500, message: '服务开小差了' }) =>
    service.control('POST', '/faults', { path, phone, ...more });
  return { app, fault };
}

const names = (app: App) => app.cells.get().closets.map(({ name }) => name);
const toastOf = (app: App) => app.cells.get().toastMessage;

it('a new closet is there at once, and stays when only the list fails to come again', async () => {
  const { app, fault } = await openWardrobe();
  const former = names(app);
  await fault(CLOSETS);
  openClosetAddForm(app);
  const saving = submitClosetForm(app, '旅行');
  // A second press while the first is under way; the name must still appear only once in the list.
  void submitClosetForm(app, '旅行');
  // Checked before anything is awaited: the closet is listed, it is the current one, and the form
  // has been left.
  expect(names(app)).toEqual([...former, '旅行']);
  expect(closet(app.cells.get())?.name).toBe('旅行');
  expect(app.cells.get().currentScreen).toBe('clothesHome');

  await saving;
  expect(toastOf(app)).toBe('衣橱创建成功');
  expect(closet(app.cells.get())).toMatchObject({ name: '旅行', id: expect.any(Number) });
  // The saving can settle before the closets count as loaded, so that is waited for before they
  // are read again.
  await expect.poll(() => app.cells.get().closetsStatus).toBe('loaded');
  await loadWardrobe(app);
  expect(names(app)).toEqual([...former, '旅行']);
  expect(closet(app.cells.get())?.name).toBe('旅行');
});

it('a closet whose name is taken goes again, and its form is back with the name', async () => {
  const { app } = await openWardrobe();
  const { closets, currentClosetId } = app.cells.get();
  openClosetAddForm(app);
  // The second closet's name, which the service refuses to give twice.
  const taken = closets[1]?.name ?? '';
  await submitClosetForm(app, taken);
  expect(toastOf(app)).toContain('已存在');
  // The closet that was shown early is gone, and the list and the current closet are what they
  // were before the form was opened.
  expect(app.cells.get()).toMatchObject({ closets, currentClosetId, isCreatingWardrobe: false });
  const form = { currentScreen: 'clothesWardrobeAdd', refusedClosetName: taken };
  expect(app.cells.get()).toMatchObject({ ...form, closetFormEditing: false });

  // The same refusal when editing: the form has to come back in the mode it was sent from, or the
  // next attempt would add a closet instead of renaming one.
  openClosetEditForm(app);
  await submitClosetForm(app, taken);
  expect(app.cells.get()).toMatchObject({ ...form, closetFormEditing: true });
});

it('a changed name counts though the cover is refused', async () => {
  const { app, fault } = await openWardrobe();
  const { coverUrl } = closet(app.cells.get()) ?? {};
  openClosetEditForm(app);
  app.cells.set({ closetCoverFile: { uri: 'data:image/png;base64,AAAA', name: 'a.png', type: 'image/png' } });
  // Only the upload is refused. The name goes through on its own, and the closet keeps its former
  // `coverUrl`.
  await fault('/wardrobe_new/space/uploadClosetCover');
  const count = names(app).length;
  // An unchanged count shows that neither submission added a closet.
  await Promise.all([submitClosetForm(app, '新名字'), submitClosetForm(app, '新名字')]);
  expect(names(app)).toHaveLength(count);
  expect(closet(app.cells.get())).toMatchObject({ name: '新名字', coverUrl });
  expect(toastOf(app)).toContain('封面图上传失败');

  await renameCurrentCloset(app, '又一个名字');
  expect(closet(app.cells.get())).toMatchObject({ name: '又一个名字', coverUrl });
  const taken = app.cells.get().closets[1]?.name ?? '';
  // Called directly, a refused renaming rejects with the service's reason, which leaves telling it
  // to the caller.
  await expect(renameCurrentCloset(app, taken)).rejects.toThrow('已存在');
});

it('a new order shows at once and is kept, or restored when it was refused', async () => {
  const { app, fault } = await openWardrobe();
  const former = names(app);
  const reversed = closetSwitcherItems(app.cells.get()).toReversed();
  const saving = saveClosetOrder(app, reversed);
  // Already reversed before the service has answered; loading the wardrobe again below shows that
  // it was stored as well.
  expect(names(app)).toEqual(former.toReversed());
  await saving;
  await loadWardrobe(app);
  expect(names(app)).toEqual(former.toReversed());

  // One of the places is refused.
  await fault('/wardrobe_new/space');
  // Tries to go back to the first order. After the refusal the list shows the last order that was
  // stored, and reading it again proves that the service holds that one and not a mixture.
  await saveClosetOrder(app, reversed.toReversed());
  expect(toastOf(app)).toBe('服务开小差了');
  expect(names(app)).toEqual(former.toReversed());
  await refreshClosets(app);
  expect(names(app)).toEqual(former.toReversed());
});

it.each([
  ['taken', {}, null],
  ['refused', { status: 500, message: '服务开小差了' }, '服务开小差了'],
])('of two orders the last one counts, also when the first is %s late', async (_fate, fate, toast) => {
  const { app, fault } = await openWardrobe();
  const former = closetSwitcherItems(app.cells.get());
  const [first, second, third] = former;
  // With closets A, B and C, the first order is C, B, A and the wanted one B, A, C. `flatMap`
  // drops a missing item, which also satisfies the type checker.
  const wanted = [second, first, third].flatMap((item) => item ?? []);
  await fault('/wardrobe_new/space', { method: 'PUT', times: 2, ...fate });
  // The requests of the first order are long on their way.
  const { fetch } = globalThis;
  // The first two PUT requests wait 200 ms before they are sent. Whatever the second order sent
  // without waiting for them would arrive earlier and be overwritten. Other methods don't use up
  // the count, as `late` is lowered only for a PUT.
  let late = 2;
  const fetches = vi.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    if (init?.method === 'PUT' && late-- > 0) await pause(200);
    return fetch(address, init);
  });
  const saving = saveClosetOrder(app, former.toReversed());
  // A list that is read meanwhile comes in the stored order.
  await Promise.all([saving, saveClosetOrder(app, wanted), refreshClosets(app)]);
  fetches.mockRestore();
  expect(names(app)).toEqual(wanted.map(({ label }) => label));
  expect(toastOf(app)).toBe(toast);
  // Read once more, to show that the service ended with the wanted order and not just the cells.
  await refreshClosets(app);
  expect(names(app)).toEqual(wanted.map(({ label }) => label));
});

it('what a closet held goes with it, everywhere', async () => {
  const { app, fault } = await openWardrobe();
  // Loaded beforehand, as the favourites span closets and must lose the cleared garments too.
  await loadAllFavoriteGarments(app);
  const first = closet(app.cells.get());
  const others = names(app).slice(1);

  // The first clearing is refused and must leave the garments in place; the second goes through.
  await fault('/wardrobe_new/space/clear');
  await clearCurrentCloset(app);
  expect(garments(app.cells.get()).length).toBeGreaterThan(0);
  await clearCurrentCloset(app);
  expect(garments(app.cells.get())).toEqual([]);
  expect(favoriteGarments(app.cells.get()).some(({ closetId }) => closetId === first?.id)).toBe(false);

  // Once the first closet is gone the next becomes current. A second press that was not ignored
  // would delete that one too, and `others` would no longer match.
  await Promise.all([deleteCurrentCloset(app), deleteCurrentCloset(app)]);
  expect(names(app)).toEqual(others);
  expect(closet(app.cells.get())?.name).toBe(others[0]);
  expect(app.cells.get()).toMatchObject({ toastMessage: '衣橱已删除', toastStyle: 'delete' });
});

it("the open page of another closet's garment outlasts the deletion of the current closet", async () => {
  const { app } = await openWardrobe();
  await loadAllFavoriteGarments(app);
  const { currentClosetId } = app.cells.get();
  // The favourites supply a garment from outside the current closet. Its page must keep its
  // garment when the current closet's are dropped.
  const other = favoriteGarments(app.cells.get()).find(({ closetId }) => closetId !== currentClosetId);
  openGarmentDetail(app, other?.id ?? 0);
  await deleteCurrentCloset(app);
  expect(selectedGarment(app.cells.get())).toEqual(other);
});

it('a second closet is deleted while the first still is, and neither takes garments meanwhile', async () => {
  const { app, fault } = await openWardrobe();
  const [, second, ...others] = app.cells.get().closets;
  // The delay keeps the first deletion under way while the second closet is chosen and deleted.
  await fault('/wardrobe_new/space', { method: 'DELETE', delayMs: 300 });
  const first = deleteCurrentCloset(app);
  switchCloset(app, String(second?.id));
  const deletions = Promise.all([first, deleteCurrentCloset(app)]);
  // Read before either deletion has ended: neither closet may be offered as a target, though both
  // could still be with the service.
  const targets = moveTargetOptions(app.cells.get()).map(({ label }) => label);
  await deletions;
  expect(names(app)).toEqual(others.map(({ name }) => name));
  expect(targets).toEqual(names(app));
});

it('a closet whose deletion got no answer goes at the next try', async () => {
  const { app, fault } = await openWardrobe();
  const others = names(app).slice(1);
  // The connection is cut without an answer, so the app can't know whether the closet is gone. No
  // success is told, and a second try must succeed either way.
  await fault('/wardrobe_new/space', { method: 'DELETE', cut: true });
  await deleteCurrentCloset(app);
  expect(toastOf(app)).not.toBe('衣橱已删除');
  await deleteCurrentCloset(app);
  expect(toastOf(app)).toBe('衣橱已删除');
  expect(names(app)).toEqual(others);
});
