/*
 * Checks which day the calendar shows and where back leads, for each way into it. The tests run on
 * a bare app without a session or a service, and read the outcome from the cells.
 */
import { expect, test } from 'vitest';
import { type App, createApp } from '../coordinator/app';
import { handleHardwareBack } from '../navigation/back';
import { selectOutfitDate } from '../outfits/outfitForm';
import {
  openOutfitCalendarFromProfile,
  openOutfitCalendarWeek,
  openOutfitRecord,
  showSavedOutfitDay,
} from './openOutfitCalendar';

const week = 'communityOutfitCalendarWeek';

// A save leaves its day and its origin behind in the cells. Both ways in must clear the day, and
// back must still fit the way that was taken.
test.each([
  ['the community', openOutfitCalendarWeek, 'communityFeed'],
  ['the profile', (app: App) => openOutfitCalendarFromProfile(app, week), 'profile'],
])('after a save for another week, %s still opens this week', (_, open, backTo) => {
  const app = createApp();
  showSavedOutfitDay(app, '2031-05-20');
  expect(app.cells.get()).toMatchObject({ currentScreen: week, weekInitialDateValue: '2031-05-20' });

  open(app);
  expect(app.cells.get()).toMatchObject({ currentScreen: week, weekInitialDateValue: '' });
  handleHardwareBack(app);
  expect(app.cells.get().currentScreen).toBe(backTo);
});

// Only a record opened from the week view hands its day on; from the month view the week's day
// stays empty.
test.each([
  [week, '2031-05-20'],
  ['communityOutfitCalendarMonth', ''],
] as const)('the record screen returns to %s', (origin, weekInitialDateValue) => {
  const app = createApp();
  openOutfitRecord(app, origin, '2031-05-20');
  expect(app.cells.get()).toMatchObject({ recordDate: '2031-05-20', outfitDate: '2031-05-20' });
  handleHardwareBack(app);
  expect(app.cells.get()).toMatchObject({ currentScreen: origin, weekInitialDateValue });
});

// The day chosen last wins: the record begins on 2031-05-20, but the week opens on 2031-06-01.
test('the week opens on the day that was chosen on the outfit form', () => {
  const app = createApp();
  openOutfitRecord(app, week, '2031-05-20');
  selectOutfitDate(app, '2031-06-01');
  handleHardwareBack(app);
  expect(app.cells.get()).toMatchObject({ currentScreen: week, weekInitialDateValue: '2031-06-01' });
});
