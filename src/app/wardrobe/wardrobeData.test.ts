/*
 * Runs the loading of closets, garments, outfits and favourites against a test service and checks
 * what ends up in the cells. Tests steer the service by posting faults, which are used up by
 * matching requests: data replaces the answer, status makes it fail, and held keeps it back until
 * release. A second load asks only for what has changed or failed, so many tests load twice and
 * compare the number of requests.
 */
import { expect, it } from 'vitest';
import { createCalendarOutfit } from '../../services/api/calendar';
import { deleteWardrobeGarment, updateWardrobeGarment } from '../../services/api/wardrobe';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import type { AppState } from '../appState';
import { closet } from '../closets/closets';
import { addGarmentToCurrentCloset, removeGarments } from '../garments/garmentRecords';
import { favoriteGarments, garmentListStatus, garments } from '../garments/garments';
import { loadAllFavoriteGarments } from '../garments/loadFavorites';
import { loadGarments } from '../garments/loadGarments';
import { signOut } from '../session/signOut';
import { DEFAULT_CLOTHES_FILTER_STATE } from './filterState';
import { loadWardrobe, startWardrobeData } from './wardrobeData';
import { selectOutfitList } from './wardrobeHome';

/**
 * The tests share one service, so faults and request logs are told apart by the phone of the
 * account.
 */
const service = await connectTestService();

const GARMENT_PAGE = '/wardrobe_new/garments/page';

/**
 * The log of one account. Its length before and after a step tells how many requests the step
 * made.
 */
const requestsOf = (phone: string): Promise<{ path: string; body: unknown }[]> =>
  service.control('GET', `/requests?phone=${phone}`);

it('loads what the wardrobe shows, and asks again only for what has changed', async () => {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  const state = app.cells.get();
  expect(closet(state)).toBe(state.closets[0]);
  expect(garments(state)).toHaveLength(closet(state)?.clothesCount ?? 0);
  expect(favoriteGarments(state)).toHaveLength(10);
  expect(state.categoryTags[0]?.children?.length).toBeGreaterThan(0);
  expect(state.sizeTags.length).toBeGreaterThan(0);
  expect(state.calendarOutfits.length).toBeGreaterThan(0);

  const known = await requestsOf(phone);
  await loadWardrobe(app);
  // The same number of requests means that the second load found everything known.
  expect(await requestsOf(phone)).toHaveLength(known.length);

  await loadAllFavoriteGarments(app);
  expect(favoriteGarments(app.cells.get()).length).toBeGreaterThan(10);

  const stop = startWardrobeData(app);
  const other = state.closets[1];
  // No load is called here: while startWardrobeData is running, the change of the closet alone
  // must bring the new garments.
  app.cells.set({ currentClosetId: other?.id });
  // Right after the switch the grid is empty rather than showing the former closet's garments
  // under the new name.
  expect(garments(app.cells.get())).toEqual([]);
  await expect.poll(() => garments(app.cells.get())).toHaveLength(other?.clothesCount ?? 0);
  stop();
});

/** One page of a closet that holds 250 garments. */
const bigClosetPage = (phone: string, closetId: number | null, pageNo: number) => ({
  path: GARMENT_PAGE,
  phone,
  data: {
    total: 250,
    records: Array.from({ length: Math.min(100, 350 - pageNo * 100) }, (_, index) => ({
      id: pageNo * 1000 + index,
      closetId,
    })),
  },
});

it('shows the first page at once, keeps what has arrived when a later page fails, and then tries again', async () => {
  const { app, phone } = await signedInApp(service, 'empty');
  await loadWardrobe(app);
  const { currentClosetId } = app.cells.get();
  const fault = (body: object) => service.control('POST', '/faults', body);
  // The keyword makes this another list than the one just loaded, so loadGarments has to ask the
  // service.
  app.cells.set({ appliedSearchKeyword: '外套' });
  await fault(bigClosetPage(phone, currentClosetId, 1));
  // Held back, so that the state after the first page can be looked at before the second arrives.
  await fault({ ...bigClosetPage(phone, currentClosetId, 2), held: true });
  await fault({ path: GARMENT_PAGE, phone, status: 500, message: '服务开小差了' });

  const loading = loadGarments(app);
  await expect.poll(() => garments(app.cells.get())).toHaveLength(100);
  expect(app.cells.get().garmentsStatus).toBe('loading');
  await service.release();
  await loading;
  // Pages one and two brought 100 garments each. The failed third adds none, takes none away and
  // shows its message.
  expect(garments(app.cells.get())).toHaveLength(200);
  expect(app.cells.get().toastMessage).toBe('服务开小差了');

  // The page size is the smaller of 100 and 350 - pageNo * 100, so the pages bring 100, 100 and 50
  // garments, with ids from 1000, 2000 and 3000. No id comes twice, and the sum is 250.
  for (const pageNo of [1, 2, 3]) await fault(bigClosetPage(phone, currentClosetId, pageNo));
  await loadGarments(app);
  expect(garments(app.cells.get())).toHaveLength(250);
});

it('a closet of several pages ends in the order of the service, without losing what changed meanwhile', async () => {
  const { app, phone } = await signedInApp(service, 'empty');
  await loadWardrobe(app);
  const { cells } = app;
  const { currentClosetId: closetId } = cells.get();
  const ids = () => garments(cells.get()).map(({ id }) => id);
  // With a total of 6 and two records in each answer, the loader has to ask for three pages.
  const answer = (records: number[], more: object = {}) =>
    service.control('POST', '/faults', {
      path: GARMENT_PAGE,
      phone,
      data: { total: 6, records: records.map((id) => ({ id, closetId })) },
      ...more,
    });
  // Without forgetting the status, the list would count as loaded and no request would be made.
  const load = () => {
    app.forget(['garmentsStatus']);
    return loadGarments(app);
  };
  const loadSix = async () => {
    await answer([1, 2]);
    await answer([3, 4]);
    await answer([5, 6]);
    await load();
    return cells.get().closetGarmentIds;
  };
  // toBe asks for the same array, not just an equal one: an unchanged answer must not replace the
  // list.
  expect(await loadSix()).toBe(await loadSix());

  // Another device has moved 7 into the closet, and 5 out of it.
  await answer([1, 2]);
  await answer([7, 3], { held: true });
  await answer([4, 6]);
  const asked = (await requestsOf(phone)).length;
  const loading = load();
  // Two more requests mean that the first page is in and the second is being held, so the changes
  // below fall into the middle of the load.
  await expect.poll(() => requestsOf(phone)).toHaveLength(asked + 2);
  addGarmentToCurrentCloset(cells, { id: 8, closetId: closetId ?? 0 });
  removeGarments(cells, [3]);
  await service.release();
  await loading;
  // The pages name 1, 2, 7, 3, 4, 6. Garment 3 was removed here meanwhile and stays away though a
  // late page names it, 8 was added here and stays in front, and 5 is gone because no page names
  // it.
  expect(ids()).toEqual([8, 1, 2, 7, 4, 6]);
});

it('a closet that could not be loaded does not count as empty', async () => {
  const { app, phone } = await signedInApp(service);
  const fault = (path: string) => service.control('POST', '/faults', { path, phone, status: 500 });
  // The closets fail here, not the garments, and still the garment list has to count as failed.
  await fault('/wardrobe_new/space/*/closets');
  await loadWardrobe(app);
  expect(garmentListStatus(app.cells.get())).toBe('failed');

  // This time the closets arrive and only the page of garments fails. The third load finds no
  // fault left and recovers.
  await fault(GARMENT_PAGE);
  await loadWardrobe(app);
  expect(garmentListStatus(app.cells.get())).toBe('failed');

  await loadWardrobe(app);
  expect(garmentListStatus(app.cells.get())).toBe('loaded');
  expect(garments(app.cells.get())).not.toEqual([]);
});

it('outfits and favourites that could not be loaded do not count as none, and are asked for again', async () => {
  const { app, phone } = await signedInApp(service);
  for (const path of ['/calendar_new/outfits', '/wardrobe_new/garments/favorites']) {
    await service.control('POST', '/faults', { path, phone, status: 500 });
  }
  await loadWardrobe(app);
  expect(app.cells.get()).toMatchObject({ outfitsStatus: 'failed', favoritesStatus: 'failed' });

  // Nothing is reset in between: the failed status alone must make both lists be asked for again.
  await loadWardrobe(app);
  const { calendarOutfits, favoriteGarmentIds, ...state } = app.cells.get();
  expect(state).toMatchObject({ outfitsStatus: 'loaded', favoritesStatus: 'loaded' });
  expect([calendarOutfits.length > 0, favoriteGarmentIds.length > 0]).toEqual([true, true]);
});

it('outfits on show stay in silence when they cannot be read again, but another list says why it is missing', async () => {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  const { calendarOutfits: shown } = app.cells.get();
  // Limited to GET, so that only reading the outfits fails.
  const fail = () =>
    service.control('POST', '/faults', { method: 'GET', path: '/calendar_new/outfits', phone, status: 500 });

  // Each saved outfit makes the list on show out of date, so the next load reads it again and
  // fails. The old cards and the success message must both survive, also when the reading before
  // has failed too.
  for (const saved of ['2021-05-20', '2021-05-21']) {
    await createCalendarOutfit({ outfitDate: saved });
    app.showToast('穿搭保存成功', 'success');
    await fail();
    await loadWardrobe(app);
    expect(app.cells.get()).toMatchObject({ calendarOutfits: shown, toastMessage: '穿搭保存成功' });
  }
  await loadWardrobe(app);
  // Without a fault the list catches up with both outfits saved above.
  expect(app.cells.get().calendarOutfits).toHaveLength(shown.length + 2);

  await fail();
  // The cards on show don't belong to the newly chosen list, so here a failure has to empty the
  // grid and be told.
  selectOutfitList(app, 'my');
  await expect.poll(() => app.cells.get().outfitsStatus).toBe('failed');
  expect(app.cells.get()).toMatchObject({ calendarOutfits: [], toastMessage: '服务开小差了，请稍后重试' });
});

it('a closet seen before is there at once, and then as the service has it now', async () => {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  const [first, second] = app.cells.get().closets;
  const before = garments(app.cells.get());
  // Another closet is loaded in between, so that going back to the first shows what was kept of
  // it.
  app.cells.set({ currentClosetId: second?.id });
  await loadGarments(app);

  const [gone, ...left] = before;
  await deleteWardrobeGarment(gone?.id ?? 0);
  // With the request failing, the grid can only show the remembered list, which still has the
  // deleted garment. The load after that succeeds and drops it.
  await service.control('POST', '/faults', { path: GARMENT_PAGE, phone, status: 500 });
  app.cells.set({ currentClosetId: first?.id });
  await loadGarments(app);
  expect(garments(app.cells.get())).toEqual(before);
  await loadGarments(app);
  expect(garments(app.cells.get()).map(({ id }) => id)).toEqual(left.map(({ id }) => id));

  await service.control('POST', '/faults', { path: GARMENT_PAGE, phone, status: 500 });
  // A search that fails must not fall back on the closet's remembered garments, as they may not
  // match the keyword.
  app.cells.set({ appliedSearchKeyword: '裙' });
  await loadGarments(app);
  expect(garments(app.cells.get())).toEqual([]);
});

it('a load that outlives the session leaves nothing behind', async () => {
  const { app, phone } = await signedInApp(service);
  await service.control('POST', '/faults', { path: GARMENT_PAGE, phone, held: true });
  const loading = loadWardrobe(app);
  // Signing out must wait until the garments are being loaded, or there would be no late reply to
  // test.
  await expect.poll(() => app.cells.get().garmentsStatus).toBe('loading');
  await signOut(app);
  await service.release();
  await loading;
  // Neither the late data nor an error message may reach the cells after the sign-out.
  expect(app.cells.get()).toMatchObject({
    closets: [],
    garmentsById: {},
    garmentsStatus: 'idle',
    toastMessage: null,
  });
});

it('several choices of one kind are all found, though the service takes one', async () => {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  const all = garments(app.cells.get());
  // Each choice starts from the default filter, so the colour below isn't combined with the
  // categories and the season before it.
  const choose = async (choice: Partial<AppState['appliedFilter']>) => {
    app.cells.set({ appliedFilter: { ...DEFAULT_CLOTHES_FILTER_STATE, ...choice } });
    await loadGarments(app);
    return garments(app.cells.get());
  };
  const { categoryTags, seasonTags } = app.cells.get();
  const [tops, bottoms] = categoryTags.map(({ id }) => id);

  const found = await choose({ categoryKeys: [String(tops), String(bottoms)], seasonKeys: ['summer'] });
  // What is expected is worked out from the unfiltered list, so the comparison also covers the
  // order. A garment must be in either category and have the season.
  expect(found).toEqual(
    all.filter(
      ({ categoryL1TagId: category, seasonTagIds }) =>
        (category === tops || category === bottoms) && seasonTagIds?.includes(seasonTags[1]?.id ?? 0),
    ),
  );
  // Guards against a comparison of lists too short to prove anything.
  expect(found.length).toBeGreaterThan(1);
  // The single season is sent along to the service as the id of its tag.
  expect((await requestsOf(phone)).at(-1)?.body).toMatchObject({
    searchRequest: { seasonTagIds: [seasonTags[1]?.id], sort: 0 },
  });

  const white = await choose({ colorKeys: ['白色'] });
  expect(white).toEqual(all.filter(({ primaryColor }) => primaryColor === '白色'));
});

it("a late reply for the former closet doesn't touch the next closet's grid", async () => {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  const [first, second] = app.cells.get().closets;
  const before = garments(app.cells.get());
  const asked = (await requestsOf(phone)).length;
  await service.control('POST', '/faults', { path: GARMENT_PAGE, phone, held: true });
  app.cells.set({ currentClosetId: second?.id });
  const late = loadGarments(app);
  // It must be this request that is held, not the next.
  await expect.poll(() => requestsOf(phone)).toHaveLength(asked + 1);
  app.cells.set({ currentClosetId: first?.id });
  await loadGarments(app);
  const shown = app.cells.get().closetGarmentIds;
  await service.release();
  await late;
  // One request is the held one for the second closet, the other the reload of the first.
  expect(await requestsOf(phone)).toHaveLength(asked + 2);
  // The very same array shows that the late reply hasn't written to the grid at all, not even
  // equal content.
  expect(app.cells.get().closetGarmentIds).toBe(shown);
  expect(garments(app.cells.get())).toEqual(before);
});

it("the next account doesn't get what was loaded for the former", async () => {
  const { app } = await signedInApp(service);
  await loadWardrobe(app);
  const former = app.cells.get().closets.map(({ id }) => id);
  await signOut(app);
  await signedInApp(service, 'empty');
  await loadWardrobe(app);
  const { closets, ...state } = app.cells.get();
  // The empty account has one closet of its own, whose id tells it apart from those of the former
  // account.
  expect(closets).toHaveLength(1);
  expect(former).not.toContain(closets[0]?.id);
  expect(state).toMatchObject({ outfitsStatus: 'loaded', calendarOutfits: [], favoriteGarmentIds: [] });
});

it('at the next look every list shows what was written without the coordinator, and only those ask again', async () => {
  const { app, phone } = await signedInApp(service);
  await loadWardrobe(app);
  await loadAllFavoriteGarments(app);
  const [favorite] = favoriteGarments(app.cells.get());
  const id = favorite?.id ?? 0;

  // Written straight through the service's API, so the cells learn of it only at the next load.
  const outfit = await createCalendarOutfit({
    outfitDate: '2026-05-01',
    garmentIds: String(id),
    note: '新的',
  });
  const asked = (await requestsOf(phone)).length;
  await loadWardrobe(app);
  expect(app.cells.get().calendarOutfits.map(({ id }) => id)).toContain(outfit.id);
  // One more request: the outfits are read again, while garments and favourites are left as they
  // are.
  expect(await requestsOf(phone)).toHaveLength(asked + 1);

  // This garment is a favourite, so it has to leave both the closet's list and the list of
  // favourites.
  await deleteWardrobeGarment(id);
  await loadWardrobe(app);
  await loadAllFavoriteGarments(app);
  const { closetGarmentIds, favoriteGarmentIds } = app.cells.get();
  expect([...closetGarmentIds, ...favoriteGarmentIds]).not.toContain(id);
});

it('a list on screen follows a write that ends later, without going back to "loading"', async () => {
  const { app } = await signedInApp(service);
  await loadWardrobe(app);
  const stop = startWardrobeData(app);
  const statuses = new Set<string>();
  // Notes the status at each change of the cells, so even a brief 'loading' would end up in the
  // set and fail the check below.
  app.cells.subscribe(() => statuses.add(app.cells.get().garmentsStatus));
  await updateWardrobeGarment({ id: garments(app.cells.get())[0]?.id ?? 0, name: '改过的' });
  await expect.poll(() => garments(app.cells.get())[0]?.name).toBe('改过的');
  expect([...statuses]).toEqual(['loaded']);
  stop();
});
