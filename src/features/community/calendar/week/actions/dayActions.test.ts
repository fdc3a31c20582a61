/*
 * Runs the day actions against the calendar calls of a test account, and checks both the week as
 * it is shown and the outfits as they are stored. openWeek fills the account, reads the week and
 * gives createDayActions a local copy to change. The tests then open a layer with handleDayAction,
 * confirm or close it, and compare. Several leave promises pending on purpose, since the order of
 * presses and replies is what they are about.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import {
  createCalendarOutfit,
  deleteCalendarOutfit,
  getCalendarOutfitDetail,
  getCalendarOutfitsByDate,
  getCalendarWeekView,
  updateCalendarOutfit,
} from '../../../../../services/api/calendar';
import { request } from '../../../../../services/http/request';
import { accountForEachTest } from '../../../../../services/localService.testing';
import { onOutfitSaved } from '../../../../../services/outfits/outfitSaves';
import { mapCalendarDayResponsesToWeekLogDays, type WeekLogDay } from '../weekDays';
import { createDayActions } from './dayActions';

const account = await accountForEachTest('empty');
/**
 * Prepares a bad answer for a matching request. The tests count on it being used up by one
 * request, so the same press works the next time.
 */
const fault = (method: string, path: string, answer: object) => account.fault({ method, path, ...answer });
/**
 * Three days of one week, so a single read of the week covers them. Wednesday is left empty for
 * the replacements.
 */
const [MONDAY, TUESDAY, WEDNESDAY] = ['2025-03-03', '2025-03-04', '2025-03-05'];
const AN_OUTFIT = '/calendar_new/outfits/*';

/** Monday has two outfits, Tuesday one. */
async function openWeek() {
  // The outfits differ only in date and picture, so the picture's name tells which of them is
  // left.
  const worn = { occasionTagId: 47, note: '看展', garmentIds: '1,2', moodTagId: 1003, tempMax: 9 };
  await createCalendarOutfit({ ...worn, outfitDate: MONDAY, imageUrl: 'morning.jpg' });
  await createCalendarOutfit({ ...worn, outfitDate: MONDAY, imageUrl: 'evening.jpg' });
  await createCalendarOutfit({ ...worn, outfitDate: TUESDAY, imageUrl: 'tuesday.jpg' });
  // Plays the part of the screen's own state. changeDays replaces it, so shown sees a change at
  // once, whether or not the service has it yet.
  let days = await getCalendarWeekView(MONDAY);
  const onDeleted = vi.fn();
  const actions = createDayActions({
    changeDays: (change) => {
      days = change(days);
    },
    onDeleted,
  });
  // Passes on outfits saved elsewhere in the app. The value returned is run when the test ends, so
  // that no listener stays behind for the next one.
  onTestFinished(onOutfitSaved(actions.showSaved));
  const shown = (date: string) =>
    mapCalendarDayResponsesToWeekLogDays(days).find((day) => day.date === date) as WeekLogDay;
  return { ...actions, shown, onDeleted, opened: () => actions.store.getState().opened };
}

/**
 * Asks the service and not the local week, so it tells what was really stored.
 */
const stored = async (date: string) => (await getCalendarOutfitsByDate(date)).map(({ imageUrl }) => imageUrl);

test('a favourite shows at once, is sent once, and leaves the rest of the outfit alone', async () => {
  const { handleDayAction, shown } = await openWeek();
  const { id = 0, ...before } = shown(MONDAY).outfit ?? {};
  const presses = [handleDayAction('favorite', shown(MONDAY))];
  // Checked before anything is awaited, because the star has to change ahead of the reply.
  expect(shown(MONDAY).outfit?.favoriteStatus).toBe(1);
  // Monday's second press comes while the first is still being sent. If it counted, the status
  // would end at 0. Tuesday's press must go through all the same.
  presses.push(handleDayAction('favorite', shown(MONDAY)), handleDayAction('favorite', shown(TUESDAY)));
  await Promise.all(presses);
  expect(await getCalendarOutfitDetail(id)).toMatchObject({ ...before, favoriteStatus: 1 });
  expect(await getCalendarOutfitsByDate(TUESDAY)).toMatchObject([{ favoriteStatus: 1 }]);

  // This press would take the star away, but the refused request has to bring it back to 1.
  await fault('PUT', AN_OUTFIT, { status: 500 });
  await handleDayAction('favorite', shown(MONDAY));
  expect(shown(MONDAY).outfit?.favoriteStatus).toBe(1);
});

test('a favourite undoes nothing that the form of its outfit has saved meanwhile', async () => {
  const { handleDayAction, shown } = await openWeek();
  const { id = 0 } = shown(MONDAY).outfit ?? {};
  // This save names no garments. A favourite that sent the outfit as first read would bring back
  // "1,2".
  await updateCalendarOutfit(id, { outfitDate: MONDAY, note: '改过' });
  await handleDayAction('favorite', shown(MONDAY));
  expect(await getCalendarOutfitDetail(id)).toMatchObject({
    note: '改过',
    garmentIds: '',
    favoriteStatus: 1,
  });
});

test('nor anything that another device has saved since the week was read', async () => {
  const { handleDayAction, shown } = await openWeek();
  const { id = 0 } = shown(MONDAY).outfit ?? {};
  // Without the app's own calls, it hears nothing of this.
  const elsewhere = (method: 'PUT' | 'DELETE', body?: object) =>
    request({ method, path: `/calendar_new/outfits/${id}`, body, authRefresh: false });
  const changed = { note: '改过', imageUrl: 'new.jpg', outfitDate: MONDAY };
  await elsewhere('PUT', changed);
  await handleDayAction('favorite', shown(MONDAY));
  expect(await getCalendarOutfitDetail(id)).toMatchObject({ ...changed, favoriteStatus: 1 });
  // The other device's save had no occasion, so finding one here would mean that the old week was
  // written over it.
  expect(await getCalendarOutfitDetail(id)).not.toHaveProperty('occasionTagId');

  // Even when reading the outfit yields nothing, the press has to turn 1 into 0 and keep what the
  // other device saved.
  await fault('GET', AN_OUTFIT, { data: {} });
  await handleDayAction('favorite', shown(MONDAY));
  expect(await getCalendarOutfitDetail(id)).toMatchObject({ ...changed, favoriteStatus: 0 });

  await elsewhere('DELETE');
  // The outfit is gone by now, so the press has to drop it from the week, and the day falls back
  // to the morning one.
  await handleDayAction('favorite', shown(MONDAY));
  expect(shown(MONDAY).coverImageUrl).toBe('morning.jpg');
});

test("a day's outfits are deleted one by one, and only the last empties it", async () => {
  const { handleDayAction, confirmDelete, shown, opened, onDeleted } = await openWeek();
  await handleDayAction('delete', shown(MONDAY));
  // Two presses at once count as one. Otherwise the morning outfit could go as well.
  await Promise.all([confirmDelete(), confirmDelete()]);
  expect(onDeleted).toHaveBeenCalledOnce();
  expect(opened()).toBeUndefined();
  expect(shown(MONDAY)).toMatchObject({ hasOutfits: true, coverImageUrl: 'morning.jpg' });

  await handleDayAction('delete', shown(MONDAY));
  await fault('DELETE', AN_OUTFIT, { status: 500 });
  // After a failure the dialog stays open and the outfit stays shown, so the next confirmDelete
  // needs no new opening.
  await confirmDelete();
  expect(opened()?.layer).toBe('delete');
  expect(shown(MONDAY).hasOutfits).toBe(true);

  // Another device is quicker.
  await deleteCalendarOutfit(shown(MONDAY).outfit?.id ?? 0);
  // An outfit that is already gone counts as deleted, and as it was the last one, the day is now
  // empty.
  await confirmDelete();
  expect(shown(MONDAY)).toMatchObject({ hasOutfits: false, coverImageUrl: undefined });
  expect(await stored(TUESDAY)).toEqual(['tuesday.jpg']);
});

test("late replies for one day leave another day's dialog to its own outfit", async () => {
  const { handleDayAction, confirmDelete, close, shown, opened } = await openWeek();
  // Not awaited, so that the replies for Monday can arrive once Tuesday's dialog is open.
  const favoring = handleDayAction('favorite', shown(MONDAY));
  await handleDayAction('delete', shown(MONDAY));
  const deleting = confirmDelete();
  close();
  await handleDayAction('delete', shown(TUESDAY));
  await Promise.all([favoring, deleting]);
  // Monday's finished deletion must not close the dialog that now belongs to Tuesday.
  expect(opened()?.day.date).toBe(TUESDAY);
  await confirmDelete();
  expect([await stored(MONDAY), await stored(TUESDAY)]).toEqual([['morning.jpg'], []]);
});

test('a replacement is added to its day once, and its sheet stays until it is saved', async () => {
  const { handleDayAction, confirmReplace, close, shown, opened } = await openWeek();
  // The outfit comes from Tuesday and is copied to Wednesday, so Tuesday must still have its own
  // at the end.
  const chosen = await getCalendarOutfitDetail(shown(TUESDAY).outfit?.id ?? 0);
  await handleDayAction('replace', shown(WEDNESDAY));
  await fault('POST', '/calendar_new/outfits', { status: 500 });
  await confirmReplace(chosen, '杭州西湖');
  expect(shown(WEDNESDAY).hasOutfits).toBe(false);

  const presses = [confirmReplace(chosen, '杭州西湖'), confirmReplace(chosen, '杭州西湖')];
  // Closing has no effect while the replacement is being saved, unlike in the delete dialog above.
  close();
  expect(opened()?.layer).toBe('replace');
  await Promise.all(presses);
  expect(opened()).toBeUndefined();
  expect(shown(WEDNESDAY)).toMatchObject({ hasOutfits: true, coverImageUrl: 'tuesday.jpg' });
  // A single entry shows that the two presses stored one outfit, and its id must be the one that
  // the week shows.
  expect(await getCalendarOutfitsByDate(WEDNESDAY)).toMatchObject([
    { id: shown(WEDNESDAY).outfit?.id, note: '看展', garmentIds: '1,2', tempMax: 9, sourceType: '1' },
  ]);
  expect(await stored(TUESDAY)).toEqual(['tuesday.jpg']);
});

test('a replacement whose answer was lost is not stored again by the next press', async () => {
  const { handleDayAction, confirmReplace, shown, opened } = await openWeek();
  const chosen = await getCalendarOutfitDetail(shown(TUESDAY).outfit?.id ?? 0);
  await handleDayAction('replace', shown(WEDNESDAY));
  await fault('POST', '/calendar_new/outfits', { cut: true });
  await confirmReplace(chosen, undefined);
  expect(opened()?.layer).toBe('replace');

  // The first attempt did reach the service and only its answer was cut off. This press has to end
  // with that one outfit shown, where a second entry would mean it was stored twice.
  await confirmReplace(chosen, undefined);
  expect(await stored(WEDNESDAY)).toEqual(['tuesday.jpg']);
  expect(shown(WEDNESDAY).coverImageUrl).toBe('tuesday.jpg');
  expect(opened()).toBeUndefined();
});
