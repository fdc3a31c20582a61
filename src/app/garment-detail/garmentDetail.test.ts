/*
 * Exercises the garment detail page against a local test service, from pressed actions and typed
 * fields to the stored result. Before each test a new app signs in, loads the wardrobe and opens
 * the cardigan. The tests then call the app's functions directly and read the outcome from its
 * state, from the derived views or from the service. Faults set through the service's control
 * calls delay, refuse or replace replies, which makes the races between changes repeatable.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import type { FieldKey } from '../../features/garment-detail/fields/fieldRules';
import { deleteWardrobeGarment, getWardrobeGarmentDetail } from '../../services/api/wardrobe';
import { connectTestService } from '../../services/localService.testing';
import { signedInApp } from '../app.testing';
import type { App } from '../coordinator/app';
import { addGarmentToCurrentCloset, mergeGarments, removeGarments } from '../garments/garmentRecords';
import { favoriteGarments, garments, selectedGarment } from '../garments/garments';
import { handleHardwareBack } from '../navigation/back';
import { leaveOutfitCanvas } from '../outfits/outfitCanvas';
import { openDnaTryOn } from '../try-on/openTryOnStage';
import { loadWardrobe } from '../wardrobe/wardrobeData';
import { handleGarmentDetailAction, pressRecommendCard } from './detailActions';
import { detailTexts, shownGarment, statusOptions } from './detailView';
import { changeGarmentStatus, commitGarmentField, toggleFavorite } from './garmentChanges';
import {
  askToDelete,
  deleteSelectedGarment,
  findGarmentToShow,
  findNeighbour,
  loadGarmentDetail,
  stepGarmentDetail,
} from './garmentDetail';
import { openGarmentDetail } from './openGarmentDetail';
import { closeSimilarSheet, showSimilarGarments, similarModalItems } from './similarGarments';

/** A favourite of the demo account: 米白针织开衫, ¥459. */
const CARDIGAN = 101;
/**
 * Spread into a fault to pick the calls it applies to; REFUSED adds the answer they get.
 */
const UPDATE = { method: 'PUT', path: '/wardrobe_new/garments' };
const ONE_GARMENT = `/wardrobe_new/garments/${CARDIGAN}`;
const REFUSED = { status: 503, message: '服务繁忙' };

/**
 * One service serves the whole file, so the faults and the request list are told apart by the
 * phone of the signed-in account.
 */
const service = await connectTestService();

let app: App;
let phone: string;
beforeEach(async () => {
  ({ app, phone } = await signedInApp(service));
  await loadWardrobe(app);
  openGarmentDetail(app, CARDIGAN);
});

const state = () => app.cells.get();
const commit = (key: FieldKey, value: string) => commitGarmentField(app, CARDIGAN, { key, value });
const fault = (details: object) => service.control('POST', '/faults', { phone, ...details });
const stored = () => getWardrobeGarmentDetail(CARDIGAN);
/**
 * Reads the option marked as selected, so it includes a status change still on its way.
 */
const status = () => statusOptions(state()).find(({ selected }) => selected)?.label;

/**
 * Searches both cards, so a test need not know which of them holds the field.
 */
function row(key: FieldKey) {
  const { tagItems, attributeItems } = detailTexts(state());
  return [...tagItems, ...attributeItems].find((item) => item.key === key)?.value;
}

async function sent(method: string) {
  const requests: { method: string }[] = await service.control('GET', `/requests?phone=${phone}`);
  return requests.filter((request) => request.method === method);
}

describe('a field', () => {
  // Columns are the field, the typed text, the text shown and the toast. An emptied name is stored
  // as such, and the row falls back to the category path. An emptied price means 0, while "¥1,299"
  // loses its sign and comma and is shown without grouping.
  it.each<[FieldKey, string, string, string]>([
    ['name', ' 旧开衫 ', '旧开衫', '名称已更新'],
    ['name', '', '上装 / 针织衫', '名称已更新'],
    ['color', '酒红', '酒红', '颜色已更新'],
    ['style', '复古', '复古', '风格已更新'],
    ['season', '冬季', '冬季', '季节已更新'],
    ['scene', '通勤', '通勤', '场合已更新'],
    ['material', '棉', '棉', '材质已更新'],
    ['size', 'XL', 'XL', '尺码已更新'],
    ['price', '¥1,299', '¥1299', '价格已更新'],
    ['price', '12.5', '¥12.50', '价格已更新'],
    ['price', '', '¥0', '价格已更新'],
  ])('%s "%s" is stored and reads %s', async (key, value, shown, toast) => {
    await commit(key, value);
    expect([row(key), state().toastMessage]).toEqual([shown, toast]);
    // The merged reply must leave the app's record equal to a fresh copy from the service, not
    // just the one row right.
    expect(selectedGarment(state())).toEqual(await stored());
  });

  // "1.2.3" passes the character filter but is not a number. "很贵" is filtered down to nothing,
  // which would read as 0, so the missing digit rejects it. Neither price leaves a draft, so the
  // row keeps ¥459; the other three rows show the typed text.
  it.each<[FieldKey, string, string, string]>([
    ['price', '1.2.3', '¥459', '请输入正确的价格'],
    ['price', '很贵', '¥459', '请输入正确的价格'],
    ['style', '朋克风', '朋克风', '未匹配到风格字典，已先更新当前显示'],
    ['season', '雨季', '雨季', '季节已更新当前显示'],
    ['category', '上装', '上装', '分类数据不完整，已先更新当前显示'],
  ])(
    '%s "%s" is not sent and reads %s until the garment is next opened',
    async (key, value, shown, toast) => {
      const before = row(key);
      await commit(key, value);
      expect([row(key), state().toastMessage, await sent('PUT')]).toEqual([shown, toast, []]);
      // Opening the same garment again drops the draft, and the stored label returns.
      openGarmentDetail(app, CARDIGAN);
      expect(row(key)).toBe(before);
    },
  );

  it('takes a numeric size by its name, not as the id of another', async () => {
    // The second size gets the first one's id as its name, so the text matches one entry by name
    // and another by id. The name has to win.
    const [first = { id: 0 }, second = { id: 0 }] = state().sizeTags;
    const name = String(first.id);
    app.cells.set({
      sizeTags: [
        { id: first.id, name: 'XS' },
        { id: second.id, name },
      ],
    });
    await commit('size', name);
    expect((await stored()).sizeTagId).toBe(second.id);
  });
});

describe('a change on its way', () => {
  it('shows at once, and goes back with the reason when it is refused', async () => {
    // Three refusals, one for each of the changes started below.
    await fault({ ...UPDATE, ...REFUSED, times: 3 });
    const shown = () => [row('name'), status(), shownGarment(state())?.favoriteStatus];
    const idle = String(state().statusTags[1]?.id);
    // Not awaited yet: each call runs up to its first wait, so the next check sees all three
    // changes before any reply.
    const changes = [commit('name', '旧开衫'), changeGarmentStatus(app, idle), toggleFavorite(app)];
    expect(shown()).toEqual(['旧开衫', '闲置', 0]);
    await Promise.all(changes);
    expect(shown()).toEqual(['米白针织开衫', '正常', 1]);
    expect(state()).toMatchObject({ toastMessage: '服务繁忙', toastVariant: 'error' });
  });

  it('stays with its garment when the next one is opened', async () => {
    // Taken before the edit, to compare with the garment shown after stepping on.
    const next = findNeighbour(state(), 1);
    const saving = commit('name', '旧开衫');
    stepGarmentDetail(app, 1);
    expect(shownGarment(state())).toEqual(next);
    await saving;
    // Checked again after the reply, which must reach the cardigan's record without touching the
    // garment now open.
    expect(shownGarment(state())).toEqual(next);
    expect(state().garmentsById[CARDIGAN]?.name).toBe('旧开衫');
  });

  // Each case delays a different reply. Another field's reply still holds the old price, so only
  // the sent fields may be merged. For the same field, 88 has to wait until 1 is answered. The
  // whole garment, loaded before the change, may only fill gaps.
  it.each([
    ['another field', UPDATE, () => commit('name', '旧开衫')],
    ['the same field', UPDATE, () => commit('price', '1')],
    ['the whole garment', { method: 'GET', path: ONE_GARMENT }, () => loadGarmentDetail(app, CARDIGAN)],
  ])('is not undone by a slow reply for %s', async (_, call, begin) => {
    await fault({ ...call, delayMs: 400 });
    const slow = begin();
    // A head start, so that the slow reply holds the old price.
    await new Promise((resolve) => setTimeout(resolve, 100));
    // The price is sent about 100 ms into a delay of 400, so in the first and third cases its
    // answer can overtake the slow one.
    await Promise.all([commit('price', '88'), slow]);
    expect([row('price'), (await stored()).purchasePrice]).toEqual(['¥88', 88]);
  });

  it('ignores a second press on status or favourite', async () => {
    const idle = String(state().statusTags[1]?.id);
    // Makes four calls: favourite, status, then both again. The second pair finds the first still
    // pending and returns, which leaves two requests.
    await Promise.all([1, 2].flatMap(() => [toggleFavorite(app), changeGarmentStatus(app, idle)]));
    expect(await sent('PUT')).toHaveLength(2);
    expect(favoriteGarments(state()).map(({ id }) => id)).not.toContain(CARDIGAN);
  });

  it('does not bring a deleted garment back', async () => {
    // The delay lets the deletion finish first. The late reply then finds no record, so it neither
    // merges nor replaces the toast of the deletion.
    await fault({ ...UPDATE, delayMs: 300, data: { favoriteStatus: 1 } });
    await Promise.all([commit('name', '旧开衫'), deleteSelectedGarment(app)]);
    expect(state().garmentsById[CARDIGAN]).toBeUndefined();
    expect(state().toastMessage).toBe('删除成功');
  });

  it('says nothing once the session has ended', async () => {
    const saving = commit('name', '旧开衫');
    // Ends the session while the request is under way. The change is still taken off the queue, so
    // the old name shows again, but no toast appears.
    app.endSession();
    await saving;
    expect([state().toastMessage, row('name')]).toEqual([null, '米白针织开衫']);
  });
});

describe('deleting', () => {
  it('asks the service once, and leads back to a wardrobe without the garment', async () => {
    askToDelete(app);
    // The second call comes while the first is still waiting for its answer and must not send a
    // request of its own.
    await Promise.all([deleteSelectedGarment(app), deleteSelectedGarment(app)]);
    expect(await sent('DELETE')).toHaveLength(1);
    expect(state()).toMatchObject({ currentScreen: 'clothesHome', deleteModalVisible: false });
    expect([...garments(state()), ...favoriteGarments(state())].map(({ id }) => id)).not.toContain(CARDIGAN);
  });

  it('keeps the garment and the question when it is refused, but not when it is gone already', async () => {
    await fault({ method: 'DELETE', path: ONE_GARMENT, ...REFUSED });
    askToDelete(app);
    await deleteSelectedGarment(app);
    expect(state()).toMatchObject({
      deleteModalVisible: true,
      toastMessage: '服务繁忙',
      selectedGarmentId: CARDIGAN,
    });
    // Deletes behind the app's back, so that its own attempt meets a garment already gone. That
    // counts as success, unlike the refusal before.
    await deleteWardrobeGarment(CARDIGAN);
    await deleteSelectedGarment(app);
    expect(state().toastMessage).toBe('删除成功');
  });
});

it('stays the open garment on every way on from its page, and not on the way back', () => {
  // Screen and garment are compared as a pair, since either could be right while the other is
  // stale.
  const open = () => [state().currentScreen, state().selectedGarmentId];
  handleGarmentDetailAction(app, 'edit');
  handleHardwareBack(app);
  expect(open()).toEqual(['clothesDetail', CARDIGAN]);
  handleGarmentDetailAction(app, 'free-match');
  // A new garment joins the closet while the canvas is open; coming back must still lead to the
  // cardigan.
  addGarmentToCurrentCloset(app.cells, { id: 9001 });
  leaveOutfitCanvas(app);
  expect(open()).toEqual(['clothesDetail', CARDIGAN]);
  handleGarmentDetailAction(app, 'try-on');
  expect(open()).toEqual(['dnaTryOn', CARDIGAN]);
  // Another try-on, as from the history.
  openDnaTryOn(app);
  // A try-on not started from the garment lets go of it, though the screen stays the same.
  expect(open()).toEqual(['dnaTryOn', null]);

  openGarmentDetail(app, CARDIGAN);
  handleHardwareBack(app);
  expect(open()).toEqual(['clothesHome', null]);
});

it('is found again by a page without a garment, which shows the wardrobe when it is gone', () => {
  const [first] = garments(state());
  // Goes to the page without opening a garment, then lets it find one, with the first of the list
  // as the last resort.
  const reopen = () => {
    app.navigate('clothesDetail');
    findGarmentToShow(app, first?.id);
    return [state().currentScreen, state().selectedGarmentId];
  };
  handleHardwareBack(app);
  // The garment that was left is preferred to the first of the list, which is another one here.
  expect(reopen()).toEqual(['clothesDetail', CARDIGAN]);
  removeGarments(app.cells, [CARDIGAN]);
  // The id that was left is still remembered but has no record any more, so the wardrobe opens
  // instead of the first garment.
  expect(reopen()).toEqual(['clothesHome', null]);
});

it('steps through the favourites alone on their tab, and nowhere from a garment outside the list', () => {
  const ids = garments(state()).map(({ id }) => id);
  app.cells.set({ activePrimaryTabKey: 'favorite' });
  const previous = findNeighbour(state(), -1);
  expect(previous?.favoriteStatus).toBe(1);
  // Two places apart in the full list means that the garment between them, not a favourite, was
  // skipped.
  expect(ids.indexOf(CARDIGAN) - ids.indexOf(previous?.id ?? 0)).toBe(2);
  // No longer a favourite, the open garment is missing from the list being stepped through.
  // Without a position there is no neighbour in either direction.
  mergeGarments(app.cells, [{ id: CARDIGAN, favoriteStatus: 0 }]);
  expect([findNeighbour(state(), -1), findNeighbour(state(), 1)]).toEqual([undefined, undefined]);
});

it('steps on from a garment that a change has taken out of the filter', async () => {
  const [normal, idle] = state().statusTags.map(({ id }) => String(id));
  // Filters by the normal status, so that setting the open garment to idle removes it at the next
  // load.
  app.cells.set(({ appliedFilter }) => ({ appliedFilter: { ...appliedFilter, statusKeys: [normal ?? ''] } }));
  await loadWardrobe(app);
  const [first, second, third] = garments(state());
  // The second garment has a neighbour on both sides, so both directions can be checked.
  openGarmentDetail(app, second?.id ?? 0);
  await changeGarmentStatus(app, idle ?? '');
  await loadWardrobe(app);
  // Confirms that the grid has closed the gap. The neighbours must then come from the list the
  // garment was opened among.
  expect(garments(state()).slice(0, 2)).toEqual([first, third]);
  expect([findNeighbour(state(), -1), findNeighbour(state(), 1)]).toEqual([first, third]);
});

it('lists similar garments without the garment itself, and tells a failure from none', async () => {
  const similar = { method: 'GET', path: '/wardrobe_new/garments/similar' };
  // The reply contains the open garment, which must be left out, and one without a name. The
  // latter gets a numbered title, counted after the omission and hence 1.
  await fault({ ...similar, data: [{ id: CARDIGAN }, { id: 9001, name: null }] });
  const loading = showSimilarGarments(app);
  // Closes the sheet before the reply; the sheet is nevertheless visible once loading ends.
  closeSimilarSheet(app);
  await loading;
  expect(state().similarModalVisible).toBe(true);
  expect(similarModalItems(state())).toEqual([{ key: '9001', title: '类似衣物 1', subtitle: '当前衣橱' }]);
  await fault({ ...similar, ...REFUSED });
  await showSimilarGarments(app);
  // An empty list alone would look like no matches, so the status has to carry the failure.
  expect(state()).toMatchObject({ similarStatus: 'failed', similarGarmentIds: [] });
});

it('tries on no picture that only the device has, and opens no card but a look', () => {
  // Leaves the garment a cutout with a device path and an empty image address, neither of which
  // can be used for a try-on.
  mergeGarments(app.cells, [{ id: CARDIGAN, cutoutImageUrl: 'file:///a.png', imageUrl: '' }]);
  handleGarmentDetailAction(app, 'try-on');
  expect(state().toastMessage).toBe('当前衣物缺少可试穿图片');
  // This key belongs to no look, so the card answers with a toast and the page stays. The key
  // below is a look's, and pressing its try-on part opens the canvas.
  pressRecommendCard(app, 'calendar-1', 'card');
  expect(state()).toMatchObject({ currentScreen: 'clothesDetail', toastMessage: '当前搭配暂不可查看详情' });
  pressRecommendCard(app, 'party-air', 'try-on');
  expect(state()).toMatchObject({ currentScreen: 'clothesOutfitCanvas', canvasOrigin: 'clothesDetail' });
});
